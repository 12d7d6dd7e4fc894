/*
 * Keeps the open windows in a list and drives their visibility, depth and callbacks. Calls that
 * change the stack first pass through Requeued, which moves them to the main thread, as the list
 * has no lock. They take a snapshot of the state before the change, and PublishUpdates compares it
 * with the state afterwards to decide which events to raise. The engine's frame events go to the
 * top window alone.
 */
using GameEngine.Input;
using GameEngine.Ui.Events;
using Testables.Impl;
using Zorv.Logger;
using Zorv.Tools;

namespace Zorv.View;

public class ViewStack : IViewStack
{
    /// <summary>Each window owns this many depths for its panels and widgets.</summary>
    public const int MaxChildDepth = 100;

    private static readonly Log Log = ZorvLogGroup.GUI.GetLogger();

    private readonly IMainThreadExecutor _mainThread;
    private readonly IViewVisibilityChangeAnimator _visibilityAnimator;

    // The top is the last one.
    private readonly List<IView> _stack = [];

    public ViewStack(IEngineEventService eventService, IMainThreadExecutor mainThread, IViewVisibilityChangeAnimator visibilityAnimator)
    {
        _mainThread = mainThread;
        _visibilityAnimator = visibilityAnimator;
        eventService.Update += OnEngineUpdate;
        eventService.LateUpdate += OnEngineLateUpdate;
    }

    public event Action<IView?>? TopViewUpdated;
    public event Action? OnUpdated;

    private readonly record struct StackState(int ViewsCount, IView? TopView);

    private StackState State => new(_stack.Count, OptionalPeek());

    /// <summary>
    /// Throws on an empty stack, where OptionalPeek gives null.
    /// </summary>
    public IView Peek() => _stack[^1];

    public IView? OptionalPeek() => _stack.Count == 0 ? null : _stack[^1];

    public bool IsOnTop(IView view) => OptionalPeek() == view;

    /// <summary>
    /// Matches subclasses and implementers of the type too, not just the exact class.
    /// </summary>
    public bool Has(Type type) => _stack.Exists(type.IsInstanceOfType);

    /// <summary>
    /// Runs over the live list while it is enumerated, so a caller that shows or closes windows in
    /// its loop needs a copy first.
    /// </summary>
    public IEnumerable<IView> VisibleViews() => _stack.Where(view => view.RootSceneObject.ActiveInHierarchy);

    public void Show(IView newView)
    {
        // Showing the window that is already on top does nothing; its OnVisible isn't called
        // again.
        if (Requeued(() => Show(newView)) || IsOnTop(newView))
            return;
        var before = State;
        if (newView.IsFullScreen())
        {
            // Goes from the top down to the first full-screen window. With A, F, B in the stack
            // and only F full-screen, B and F are hidden and the loop stops, as A has been hidden
            // since F opened.
            for (var i = _stack.Count - 1; i >= 0; i--)
            {
                var covered = _stack[i];
                Hide(covered);
                if (covered.IsFullScreen())
                    break;
            }
        }
        else if (before.TopView is { } top)
        {
            Background(top);
        }

        // Integer division rounds the top's depth down to a multiple of 100, and the new window
        // starts at the next one: a top at 0 or 42 gives 100, one at 230 gives 300. The first
        // window gets 0.
        newView.Depth = before.TopView is { } below ? below.Depth / MaxChildDepth * MaxChildDepth + MaxChildDepth : 0;
        // A window from deeper in the stack moves to the top instead of being there twice. The
        // count then stays the same, so OnUpdated isn't raised.
        _stack.RemoveAll(view => view == newView);
        _stack.Add(newView);
        Log.Info(() => $"Pushed {newView}. Stack = {this}");
        UiEvents.OnNewWindow();
        MakeVisible(newView);
        _visibilityAnimator.Show(newView);
        PublishUpdates(before);
    }

    public void Close(IView view)
    {
        if (Requeued(() => Close(view)) || !_stack.Contains(view))
            return;
        var before = State;
        // Read now, because the animator may call back later, when the object's state can differ.
        var wasVisible = view.RootSceneObject.ActiveSelf;
        if (_stack.Count < 2 && wasVisible)
            Log.Warn($"Close last visible view {view}");
        // The window stays in the stack until the animator invokes the callback; an animator that
        // drops it leaves the window open.
        _visibilityAnimator.Hide(view, IsOnTop(view), () =>
        {
            DoClose(view, wasVisible);
            PublishUpdates(before);
        });
    }

    public void CloseAll()
    {
        if (Requeued(CloseAll))
            return;
        var before = State;
        Log.Info(() => $"viewStack before clear = {this}");
        // Loops over a copy, because a window's callback may change the stack meanwhile.
        foreach (var view in _stack.ToArray())
        {
            Leave(view);
            Hide(view);
        }

        _stack.Clear();
        Log.Info(() => $"viewStack after clear = {this}");
        PublishUpdates(before);
    }

    public void CloseOtherToMakeVisible(IView viewInStackToShow)
    {
        if (Requeued(() => CloseOtherToMakeVisible(viewInStackToShow)))
            return;
        if (!_stack.Contains(viewInStackToShow))
        {
            Log.Warn($"CloseUntilIsVisible didn't found {viewInStackToShow.GetType()} in Stack = {this}");
            return;
        }

        var before = State;
        // Ends because the window is known to be in the stack and each round takes off the top
        // one. DoClose is called directly, so no animator runs, and the events are raised once for
        // all the windows closed.
        while (!IsOnTop(viewInStackToShow))
            DoClose(Peek(), Peek().RootSceneObject.ActiveSelf);
        PublishUpdates(before);
    }

    public void OnBackButtonClicked(IView view)
    {
        if (Requeued(() => OnBackButtonClicked(view)))
            return;
        if (IsOnTop(view))
            Close(view);
        else
            Log.Error($"OnBackButtonClicked from view not on top of the stack; view = {view}; stack = {this}");
    }

    /// <summary>The windows' classes from bottom to top.</summary>
    public override string ToString() => string.Join(' ', _stack.Select(view => view.GetType().Name));

    private void DoClose(IView view, bool wasVisible)
    {
        // Taken before the removal, because the loop below starts just under the place that the
        // window had.
        var position = _stack.IndexOf(view);
        var wasOnTop = IsOnTop(view);
        var removed = _stack.RemoveAll(other => other == view) > 0;
        Log.Info(() => $"Removed {view}. Was in stack = {removed} Stack = {this}");
        if (removed)
            Leave(view);
        // Closing a hidden window changes nothing on screen, so the windows below stay as they
        // are.
        if (!wasVisible)
            return;
        Hide(view);
        if (view.IsFullScreen())
        {
            // Uncovers what lies below, down to the next window that covers everything.
            for (var i = position - 1; i >= 0; i--)
            {
                // Declared inside the loop, so that each queued action keeps its own window.
                var uncovered = _stack[i];
                MakeVisible(uncovered);
                _mainThread.ExecLater(() => SafelyCall(uncovered.OnUncovered, uncovered, "view.OnUncovered for "));
                // A window that is seen again but still has another over it is told that it's in
                // the background.
                if (!IsOnTop(uncovered))
                    Background(uncovered);
                if (uncovered.IsFullScreen())
                    break;
            }
        }
        else if (wasOnTop && OptionalPeek() is { } top)
        {
            // A smaller window didn't hide those below it, so nothing has to be switched on and
            // only the new top is told.
            SafelyCall(top.OnForegrounded, top, "view.OnForegrounded() for ");
        }
    }

    private void OnEngineUpdate()
    {
        if (OptionalPeek() is not { } top)
            return;
        // In a frame where Escape is released, the top window gets the back call in place of its
        // update.
        if (Keyboard.WasReleased(Key.Escape))
            top.OnBackButtonClicked();
        else
            top.OnEngineUpdate();
    }

    private void OnEngineLateUpdate() => OptionalPeek()?.OnEngineLateUpdate();

    private static void Hide(IView view)
    {
        // Switched off first, so OnHidden already finds the root inactive.
        view.RootSceneObject.SetActive(false);
        SafelyCall(view.OnHidden, view, "view.OnHidden for ");
    }

    private static void Leave(IView view) => SafelyCall(view.OnLeftStack, view, "view.OnLeftStack for ");

    private static void MakeVisible(IView view)
    {
        view.RootSceneObject.SetActive(true);
        SafelyCall(view.OnVisible, view, "view.OnVisible for ");
    }

    private static void Background(IView view) => SafelyCall(view.OnBackgrounded, view, "view.OnBackgrounded() for ");

    /// <summary>
    /// Logs an exception instead of passing it on, so that one failing window callback doesn't
    /// leave a change of the stack half done.
    /// </summary>
    private static void SafelyCall(Action call, IView view, string name)
    {
        try
        {
            call();
        }
        catch (Exception e)
        {
            Log.Error($"Failed to handle {name}{view.GetType().Name}", e);
        }
    }

    /// <summary>
    /// Each event depends on its own part of the snapshot: closing the middle one of three windows
    /// takes the count from 3 to 2 but leaves the top, so only OnUpdated is raised.
    /// </summary>
    private void PublishUpdates(StackState before)
    {
        var now = State;
        if (now.TopView != before.TopView)
            TopViewUpdated?.Invoke(now.TopView);
        if (now.ViewsCount != before.ViewsCount)
            OnUpdated?.Invoke();
    }

    /// <summary>
    /// True means that the caller must return at once: the call has been queued and runs again on
    /// the main thread, where this answers false.
    /// </summary>
    private bool Requeued(Action call)
    {
        if (_mainThread.IsInMainThread())
            return false;
        _mainThread.ExecLater(call);
        return true;
    }
}
