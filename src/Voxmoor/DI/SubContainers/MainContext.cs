using GameEngine.Injection;
using Testables.Impl;
using Zorv.Inject;
using Zorv.Tools;

namespace Voxmoor.DI.SubContainers;

/// <summary>Stands for the main container. From its creation on, the engine's events reach the program.</summary>
public sealed record MainContext : ILazyDisposable
{
    public MainContext(Container container)
    {
        Container = container;
        if (!App.IsTestMode)
            container.Resolve<IEngineEventService>().Initialize(EntryPoint.Scripts!);
    }

    public Container Container { get; }

    public void Dispose()
    {
    }

    public sealed class Factory : Factory<MainContext>;
}
