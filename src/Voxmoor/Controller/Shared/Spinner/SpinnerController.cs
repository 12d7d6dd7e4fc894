/*
 * Shows a waiting sign with a title, an optional cancel button and an optional countdown, and
 * keeps what is needed to end the right wait later. Show looks up the wait by its type, stores
 * type, priority and request, and fills the view. The public ways to close, the refusal signal and
 * the escape key meet in the Close that takes a priority, which resets that priority. The type
 * stays stored after a close, because the interruption events still depend on it.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View.Shared.SpinnerView;

namespace Voxmoor.Controller.Shared.Spinner;

public sealed class SpinnerController : ViewController<ISpinnerView>, ISpinnerController
{
    private bool _closedByEscape;
    private SpinnerPriority _spinnerPriority;
    private WaitingType _waitingType;
    private MessageType? _request;

    public event Action<WaitingType>? Interrupted;
    public event Action? CountdownInterrupted;

    private sealed record Wait(Func<string> Title, Func<string>? CancelButton = null, bool IsFullscreen = false);

    /// <summary>
    /// The texts are functions, so they are read at each Show and not once when this table is
    /// built. A type without an entry can't be shown.
    /// </summary>
    private static readonly Dictionary<WaitingType, Wait> Waits = new()
    {
        [WaitingType.None] = new Wait(() => ""),
        [WaitingType.Connecting] = new Wait(() => LangResources.Common.Connecting),
        [WaitingType.Teleporting] = new Wait(() => LangResources.Common.Teleportation, () => LangResources.Common.QuitToTitle),
        [WaitingType.Restoration] = new Wait(() => LangResources.Common.Restoration),
        [WaitingType.Saving] = new Wait(() => LangResources.Common.Saving),
        [WaitingType.Respawning] = new Wait(() => LangResources.Common.Respawn, IsFullscreen: true),
        [WaitingType.RespawningWithCountdown] = new Wait(() => LangResources.Common.RespawnIn),
        [WaitingType.Trading] = new Wait(() => LangResources.Trading.WaitingForThePartnerApproval),
        [WaitingType.LeavingGame] = new Wait(() => LangResources.Common.Connecting),
    };

    public void Show(WaitingType waitingType, int delayCancelSeconds, SpinnerPriority spinnerPriority, MessageType? request = null)
    {
        // Checked before anything changes, so that an unknown type leaves the present wait and its
        // events untouched.
        if (!Waits.TryGetValue(waitingType, out var wait))
            throw new ArgumentOutOfRangeException(nameof(waitingType), waitingType, null);
        // Also when the sign was closed before: a lost connection closes all windows first.
        if (_waitingType == WaitingType.RespawningWithCountdown)
            CountdownInterrupted?.Invoke();
        // Closed before it changes between full screen and window: the view stack uncovers what lies below by the kind that it has
        // when it closes.
        if (IsShown && Waits.TryGetValue(_waitingType, out var last) && last.IsFullscreen != wait.IsFullscreen)
            base.CloseView();
        _spinnerPriority = spinnerPriority;
        _waitingType = waitingType;
        _request = request;
        // The last number is the countdown: ShowCountdown(10) passes 10 both here and as the
        // cancel delay, while other types pass 0.
        View.SetParameters(wait.Title(), delayCancelSeconds, wait.CancelButton?.Invoke(),
            waitingType == WaitingType.RespawningWithCountdown ? delayCancelSeconds : 0, wait.IsFullscreen);
        Loggers.GUI.Info(() => $"Spinner show [waitingType:{waitingType}; priority: {spinnerPriority}]");
        base.ShowView();
    }

    public void ShowCountdown(int countdownSeconds) => Show(WaitingType.RespawningWithCountdown, countdownSeconds, SpinnerPriority.None);

    public void Close(SpinnerPriority spinnerPriority)
    {
        // A wait shown with High stays when asked to close with a lower priority. With equal
        // priority it closes.
        if (spinnerPriority < _spinnerPriority || !IsShown)
            return;
        Loggers.GUI.Info(() => $"Spinner Close [waitingType: {_waitingType} spinnerPriority: {_spinnerPriority} closedByEscape/Cancel: {_closedByEscape}]");
        CancellableTaskProvider.CancelTasks();
        base.CloseView();
        // The place that the player has left may have used resources that the new one doesn't need.
        if (_waitingType is WaitingType.Teleporting or WaitingType.Respawning or WaitingType.RespawningWithCountdown)
            ResourceLibrary.UnloadUnused();
        _spinnerPriority = SpinnerPriority.None;
        _closedByEscape = false;
    }

    public void Close(WaitingType waitingType, MessageType? request = null)
    {
        // The type still has to pass the priority check with None, so a match alone doesn't end a
        // wait that was shown with a higher priority.
        if (waitingType == _waitingType && (request == null || request == _request))
            Close(SpinnerPriority.None);
    }

    /// <summary>
    /// Outside calls go through the priority check and the cleanup too. Close itself calls
    /// base.CloseView, as calling this override would recurse.
    /// </summary>
    public override void CloseView() => Close(SpinnerPriority.None);

    public void SetClearFlags(CameraClear flags)
    {
        if (View.Camera is { } camera)
            camera.Clear = flags;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<ActionFailedSignal>(signal =>
        {
            if (signal.ActionType == _request)
                Close(SpinnerPriority.High);
        });
    }

    protected override void OnEscapePressed()
    {
        // Set before Close, which logs the flag and then clears it. The event follows the close,
        // so a listener can show another wait at once.
        _closedByEscape = true;
        Close(SpinnerPriority.High);
        Interrupted?.Invoke(_waitingType);
    }
}
