using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Tools.Performance;
using Zorv.View;
using IView = Voxmoor.View.IView;

namespace Voxmoor.Controller;

/// <summary>Owns a window that the view stack shows; the back key closes it.</summary>
public abstract partial class ViewController<TView> : UIElementController<TView>, IViewController where TView : class, IView
{
    private const long MinInteractIntervalTicks = 100 * TimeSpan.TicksPerMillisecond;

    private IViewStack _viewStack = null!;
    private long _lastInteractIntervalCheckAtTicks;

    /// <summary>The window is closed, by the player or by what happened in the game.</summary>
    public event Action? LeftStack;

    /// <summary>True at most every 100 ms: asked before something that must not happen twice by a hasty click.</summary>
    protected bool IsSufficientInteractIntervalPassed
    {
        get
        {
            var now = CurrentFrame.NowTicks;
            if (now - _lastInteractIntervalCheckAtTicks <= MinInteractIntervalTicks)
                return false;
            _lastInteractIntervalCheckAtTicks = now;
            return true;
        }
    }

    [Inject]
    public void Init(IViewStack viewStack) => _viewStack = viewStack;

    public override void ShowView() => _viewStack.Show(View);

    public override void CloseView()
    {
        if (IsViewInitialized())
            _viewStack.Close(View);
    }

    public override IList<IReleasable> Release()
    {
        if (IsViewInitialized())
        {
            View.EscapePressed -= OnEscapePressed;
            _viewStack.Close(View);
        }

        return base.Release();
    }

    public override void Dispose()
    {
        base.Dispose();
        DestroyView();
    }

    protected override void Init(TView view)
    {
        base.Init(view);
        view.EscapePressed += OnEscapePressed;
        view.LeftStack += OnLeftStack;
        view.LeftStack += () => LeftStack?.Invoke();
    }

    /// <summary>For windows that store something when they close: a death or a lost connection closes them too, without <see cref="CloseView"/>.</summary>
    protected virtual void OnLeftStack()
    {
    }

    protected bool IsVisible(Type view) => _viewStack.VisibleViews().Any(view.IsInstanceOfType);

    protected virtual void OnEscapePressed()
    {
        if (!IsViewInitialized())
            return;
        if (_viewStack.IsOnTop(View))
            CloseView();
        else
            Log.Error($"OnBackButtonClicked from view not on top of the stack; view = {View}; stack = {_viewStack}");
    }
}
