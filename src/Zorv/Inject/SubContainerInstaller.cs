using Zorv.Signal;

namespace Zorv.Inject;

/// <summary>
/// Base of a sub-container's installer. Everything lazily disposable that the sub-container builds is disposed, in the
/// order of building, when its factory is told to dispose; then its bindings are removed.
/// </summary>
/// <typeparam name="T1">The installer itself.</typeparam>
/// <typeparam name="T2">What the sub-container's factory produces.</typeparam>
public abstract class SubContainerInstaller<T1, T2>(Action<ILazyDisposable>? onInstantiated = null) : ModuleInstaller<T1>(onInstantiated)
{
    private readonly TrashBin _trashBin = new();

    /// <summary>The factory that creates this sub-container.</summary>
    protected abstract ITrashBin<T2> ContainerFactory { get; }

    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Install<ZorvInstaller>();
        ContainerFactory.OnDispose += OnDispose;
        // Each object has its own, and all of them end with the sub-container.
        Bind<MySignals>().Transient();
    }

    protected override void OnInstantiated(ILazyDisposable o) => _trashBin.DisposeLater(o);

    private void OnDispose()
    {
        var factory = ContainerFactory;
        _trashBin.DisposeAll();
        Container.UnbindAll();
        factory.OnDispose -= OnDispose;
    }
}
