using GameEngine.Injection;
using Voxmoor.Controller.Game;
using Zorv.Inject;

namespace Voxmoor.Service;

/// <summary>Leads code outside the map's container to the map's objects while one is joined.</summary>
public class SharedMapContext : ILazyDisposable
{
    private readonly Container _container;

    public SharedMapContext(Container container)
    {
        _container = container;
        Instance = this;
    }

    /// <summary>None between maps.</summary>
    public static SharedMapContext? Instance { get; set; }

    public T Resolve<T>() where T : class => _container.Resolve<T>();

    public void Dispose() => Instance = null;

    public class Factory : Factory<IGameInitializer, GameType, SharedMapContext>;
}
