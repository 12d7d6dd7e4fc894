using GameEngine.Injection;

namespace Zorv.Inject;

/// <summary>Base of a feature's installer.</summary>
/// <typeparam name="T">The installer itself.</typeparam>
/// <param name="onInstantiated">Hears of every lazily disposable object that is built.</param>
public class ModuleInstaller<T>(Action<ILazyDisposable>? onInstantiated = null) : Installer
{
    private readonly Action<ILazyDisposable>? _onInstantiated = onInstantiated;

    public override void InstallBindings()
    {
    }

    /// <summary>Binds a class to itself and all its interfaces. The caller chooses its lifetime.</summary>
    public Binding Bind<TClass>() where TClass : class
    {
        var binding = Container.BindSelfAndInterfaces<TClass>();
        return typeof(ILazyDisposable).IsAssignableFrom(typeof(TClass))
            ? binding.OnInstantiated((_, instance) => OnInstantiated((ILazyDisposable)instance))
            : binding;
    }

    /// <summary>Adds a feature whose lazily disposable objects are reported to the same place.</summary>
    protected void Install<TInstaller>() where TInstaller : Installer =>
        Container.Install<TInstaller>(Argument.Of<Action<ILazyDisposable>?>(OnInstantiated));

    protected virtual void OnInstantiated(ILazyDisposable o) => _onInstantiated?.Invoke(o);
}
