using GameEngine.Injection;
using GameEngine.Scene;
using Zorv.Inject;
using Zorv.Signal;

namespace Zorv.View;

/// <summary>Lies on the root of a view's template; its fields lead to the parts of the tree.</summary>
public abstract class BaseTemplate : Behaviour, ILazyDisposable
{
    private MySignals _signals = null!;

    /// <summary>Whether the object and all its parents are active.</summary>
    public bool IsShown => SceneObject.ActiveInHierarchy;

    [Inject]
    public void Construct(MySignals mySignals)
    {
        _signals = mySignals;
        OnConstructed();
        Subscribe<LanguageChangedSignal>(_ => UpdateLocalization());
        UpdateLocalization();
    }

    protected virtual void OnConstructed()
    {
    }

    /// <summary>Writes all texts in the current language. Called once at the start and after each change.</summary>
    protected virtual void UpdateLocalization()
    {
    }

    protected void Subscribe<TSignal>(Action<TSignal> action) where TSignal : IModelUpdatedSignal => _signals.Subscribe(action);

    protected void Publish(IPlaySoundSignal signal) => _signals.Publish(signal);

    public virtual void Dispose()
    {
    }

    /// <summary>For owners that release their objects themselves instead of disposing a sub-container.</summary>
    public virtual void ForceDispose() => _signals.Dispose();

    /// <summary>Whoever destroys the object: else the bus would hold all of it.</summary>
    protected override void OnDestroyed() => _signals?.Dispose();
}
