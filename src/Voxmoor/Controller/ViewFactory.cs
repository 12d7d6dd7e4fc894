using GameEngine.Injection;
using Zorv.Inject;

namespace Voxmoor.Controller;

/// <summary>Builds each view in a sub-container of its own and tears that down with it.</summary>
public class ViewFactory<TView>(Factory<TView> factory) : IViewFactory<TView>, IOptionalViewFactory where TView : class
{
    private readonly Factory<TView> _factory = factory;

    /// <summary>Where the present view lives.</summary>
    public Container? Container { get; set; }

    public TView Create() => _factory.Create();

    public void Dispose(TView view)
    {
        Container = null;
        _factory.Dispose(view);
    }
}
