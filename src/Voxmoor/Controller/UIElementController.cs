using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.Signals.Core.Navigation;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.View;
using Zorv.Controller;

namespace Voxmoor.Controller;

/// <summary>Owns one element of the interface, and builds it when it's first needed.</summary>
public abstract class UIElementController<TUIElement> : BaseController, IUIElementController where TUIElement : class, IUIElement
{
    private TUIElement? _view;
    private IViewFactory<TUIElement> _viewFactory = null!;

    // After the first view, and once the controller is released, nobody should need a new one.
    private bool _logViewCreationAsError;

    /// <summary>Doesn't build the view.</summary>
    public virtual bool IsShown => _view is { IsShown: true };

    /// <summary>Built by the first read.</summary>
    protected TUIElement View
    {
        get
        {
            if (_view != null)
                return _view;
            _view = _viewFactory.Create();
            if (_logViewCreationAsError)
                Log.Error($"Creating {typeof(TUIElement)} after it has already been created or during release");
            Init(_view);
            _logViewCreationAsError = true;
            return _view;
        }
    }

    [Inject]
    public void Initialize(IViewFactory<TUIElement> viewFactory)
    {
        _viewFactory = viewFactory;
        if (viewFactory is IOptionalViewFactory)
            Subscribe<DestroyOptionalViewsSignal>(_ => DestroyView());
        OnConstructed();
    }

    public abstract void ShowView();

    public abstract void CloseView();

    public virtual void ToggleView(bool show)
    {
        if (show)
            ShowView();
        else
            CloseView();
    }

    /// <summary>Called once for every new view.</summary>
    protected virtual void Init(TUIElement view)
    {
    }

    /// <summary>Everything is injected; the view doesn't exist yet.</summary>
    protected virtual void OnConstructed()
    {
    }

    protected bool IsViewInitialized() => _view != null;

    /// <summary>Passes over signals that come while the view is hidden. A window that was only covered catches up when it is seen again.</summary>
    protected void SubscribeWhenShown<TSignal>(Action<TSignal> action) => Subscribe<TSignal>(signal =>
    {
        if (IsShown)
            action(signal);
        else
            _view?.Miss(action, signal);
    });

    /// <summary>Hears when the server refuses requests of one type.</summary>
    protected void SubscribeToActionFailed(pMessage.Types.Type type, Action<ActionFailedSignal> action, bool whenShown)
    {
        void Filter(ActionFailedSignal signal)
        {
            if (signal.ActionType == type && (IsShown || !whenShown))
                action(signal);
        }

        Subscribe<ActionFailedSignal>(Filter);
    }

    public override IList<IReleasable> Release()
    {
        _logViewCreationAsError = true;
        var next = base.Release();
        if (_view is { } view)
        {
            next.Add(view);
            _view = null;
        }

        Loggers.GUI.Info(() => $"Release [Type: {GetType()}]");
        return next;
    }

    /// <summary>The next use builds a new view.</summary>
    public void DestroyView()
    {
        if (_view is not { } view)
            return;
        CloseView();
        _logViewCreationAsError = false;
        _viewFactory.Dispose(view);
        _view = null;
    }
}
