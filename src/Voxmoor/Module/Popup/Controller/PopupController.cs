/*
 * Decides which popup the view shows, which ones wait in _linkedList and which are dropped.
 * Requests arrive as signals and pass through ShowPopup. The view reports clicks and the end of
 * its animation, and ProcessQueue then brings up the next popup, if the view is free and the queue
 * isn't stopped. The order of steps matters, because Dismiss itself processes the queue and may
 * show something new before it returns.
 */
using GameEngine.Input;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Module.Popup.View;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Module.Popup.Controller;

using Popup = Voxmoor.Module.Popup.Model.Popup;

/// <summary>What the popup on screen reports.</summary>
public interface IPopupController
{
    void OnBackgroundClicked();

    void OnNegativeButtonClicked();

    void OnNeutralButtonClicked();

    void OnPositiveButtonClicked();

    /// <summary>The popup has left the screen.</summary>
    void TweenCompleted();
}

/// <summary>Shows one popup at a time. The others wait, or are dropped when they wouldn't be news any more.</summary>
public sealed class PopupController(IEngineEventService eventService) : BaseWidgetController<IPopupView>, IPopupController
{
    public const string SignPostMetadata = "SignPost";

    private readonly LinkedList<Popup> _linkedList = [];
    private PopupLevel _currentPopupLevel = PopupLevel.Default;
    /// <summary>
    /// Isn't cleared when the popup closes, so it means the one shown last; View.IsShowingPopup
    /// tells whether one is up.
    /// </summary>
    private Popup? _currentPopup;
    /// <summary>
    /// While set, nothing is taken from the queue and new popups aren't shown directly. ResumeQueue
    /// and TweenCompleted clear it.
    /// </summary>
    private bool _isQueueProcessingStopped;

    /// <summary>
    /// Only lower levels are held back: under Critical a Default popup is forbidden, a Critical one
    /// is not.
    /// </summary>
    public bool IsPopupForbidden(PopupLevel level) => level < _currentPopupLevel;

    public void ShowPopup(Popup model)
    {
        if (IsPopupForbidden(model.PopupLevel))
            return;
        // A question replaces a notice that is shown.
        if (View.IsShowingPopup && _currentPopup is { HasAnyButton: false } && model.HasAnyButton)
        {
            // Set before Dismiss, which would otherwise show the next waiting popup ahead of the
            // question. TweenCompleted clears it once the notice has gone.
            _isQueueProcessingStopped = true;
            Dismiss(false);
        }

        // A repeat of the message on screen tells the player nothing new, so it isn't queued
        // either.
        if (View.IsShowingPopup && _currentPopup?.Message == model.Message)
            return;
        if (!View.IsShowingPopup && !_isQueueProcessingStopped)
        {
            Notify(model);
            return;
        }

        // Reached when the popup can't be shown right away. Priority puts it at the front and
        // closes the current one, Enqueue puts it at the end, and with neither it is dropped.
        if (model.Priority)
        {
            _linkedList.AddFirst(model);
            if (View.IsShowingPopup)
                Dismiss(false);
        }
        else if (model.Enqueue)
        {
            _linkedList.AddLast(model);
        }
    }

    public void Dismiss(bool withCallbacks)
    {
        View.Dismiss(withCallbacks);
        ProcessQueue();
    }

    public void ProcessQueue()
    {
        // Safe to call at any time, as it does nothing while stopped, while a popup is up or when
        // none waits.
        if (_isQueueProcessingStopped || View.IsShowingPopup || _linkedList.First is not { } next)
            return;
        _linkedList.RemoveFirst();
        Notify(next.Value);
    }

    /// <summary>
    /// Shows the popup without asking for its level or the queue; those checks are up to the
    /// caller.
    /// </summary>
    public void Notify(Popup model)
    {
        _currentPopup = model;
        View.ShowPopup(model);
        Publish(new PlayGuiAudioSignal(model.SoundKey));
    }

    public void CloseAndStopQueue()
    {
        // Stopped first, or Dismiss would bring up the next popup.
        _isQueueProcessingStopped = true;
        Dismiss(false);
    }

    public void ResumeQueue()
    {
        _isQueueProcessingStopped = false;
        ProcessQueue();
    }

    public void OnBackgroundClicked() => Answer(popup => popup.BgClick?.Invoke(popup.Metadata));

    public void OnNegativeButtonClicked() => Answer(popup => popup.NegativeAction?.Invoke());

    public void OnNeutralButtonClicked() => Answer(popup => popup.NeutralAction?.Invoke());

    public void OnPositiveButtonClicked() => Answer(popup => popup.PositiveAction?.Invoke());

    public void TweenCompleted()
    {
        if (_currentPopup?.Metadata is SignPostMetadata)
            AnalyticsWrapper.LogEventWithParameters("SignPostMessageConfirm", "button", "Timeout");
        _isQueueProcessingStopped = false;
        ProcessQueue();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowPopupSignal>(signal => ShowPopup(signal.Model));
        Subscribe<SetPopupLevelSignal>(signal => _currentPopupLevel = signal.Level);
        Subscribe<WithdrawPopupSignal>(signal =>
        {
            // The popup may be waiting, on screen or long gone. Remove does nothing if it isn't in
            // the list, and the check below covers the one shown.
            _linkedList.Remove(signal.Model);
            if (ReferenceEquals(signal.Model, _currentPopup))
                Dismiss(false);
        });
        Subscribe<DismissAllPopupsSignal>(_ =>
        {
            // Emptied first, so that Dismiss finds no successor to show.
            _linkedList.Clear();
            Dismiss(false);
        });
    }

    /// <summary>From now on the widget waits above the screen.</summary>
    protected override void OnConstructed()
    {
        base.OnConstructed();
        ShowView();
        if (DeviceInfo.IsStandalone)
            eventService.Update += ReadKeys;
    }

    /// <summary>
    /// In the game the mouse looks around, so questions are answered by the keys that their buttons name. A key that is pressed while
    /// the question still slides in was meant for something else.
    /// </summary>
    private void ReadKeys()
    {
        if (_currentPopup is not { HasAnyButton: true } popup || !View.IsInPlace)
            return;
        // A button without text isn't offered, so its key does nothing. At most one answer is
        // given per frame, with Y tried first.
        if (Keyboard.WasPressed(Key.Y) && !string.IsNullOrEmpty(popup.PositiveButtonText))
            OnPositiveButtonClicked();
        else if (Keyboard.WasPressed(Key.N) && !string.IsNullOrEmpty(popup.NegativeButtonText))
            OnNegativeButtonClicked();
        else if (Keyboard.WasPressed(Key.G) && !string.IsNullOrEmpty(popup.NeutralButtonText))
            OnNeutralButtonClicked();
    }

    private void Answer(Action<Popup> act)
    {
        // Remembered before acting, since the action may publish a signal that replaces
        // _currentPopup.
        var answered = _currentPopup;
        if (answered != null)
            act(answered);
        // The answer may have shown a notice with priority, which must stay.
        if (ReferenceEquals(answered, _currentPopup))
            Dismiss(true);
    }
}
