/*
 * Asks the player a question with two checkboxes and hands the answer to the one handler of
 * Closed. Both public methods build their texts and go through Show, which stores the shouldClose
 * check and fills the view. A click on a button, or a change of the friend list that makes the
 * check true, ends in OnAnswered, which closes the view and calls the handler.
 */
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Enums.View;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.View.Friendship;

namespace Voxmoor.Controller.Friendship;

public interface IFriendshipTwoCheckboxDialogController
{
    /// <summary>With the state of both boxes.</summary>
    event Action<WindowButtonType, bool, bool>? Closed;

    /// <param name="shouldClose">Asked when the list of friends changes: whether the question is out of date.</param>
    void ShowPermissionsRequestReceived(string username, bool allowEdit, bool allowTeleport, Func<bool>? shouldClose);

    void ShowFriendshipRequestReceived(string username, bool allowEdit, bool allowTeleport, string? message, Func<bool>? shouldClose);
}

/// <summary>Answers what another player asks: to be friends, or to be allowed more.</summary>
public sealed class FriendshipFriendshipTwoCheckboxDialogController : LegacyDialogController<ITwoCheckboxDialog>, IFriendshipTwoCheckboxDialogController
{
    private Func<bool>? _shouldClose;
    private Action<WindowButtonType, bool, bool>? _closed;

    /// <summary>Has one handler at a time: a question that was closed without an answer must not get the answer to the next one.</summary>
    public event Action<WindowButtonType, bool, bool>? Closed
    {
        // Replaces the handler instead of adding to it. It also stays after an answer, until it is
        // removed or the next one takes its place.
        add => _closed = value;
        remove => _closed -= value;
    }

    public void ShowPermissionsRequestReceived(string username, bool allowEdit, bool allowTeleport, Func<bool>? shouldClose) =>
        Show(string.Format(LangResources.Friendship.PermissionsChangeRequested, username), LangResources.Friendship.PermissionsChange,
            allowEdit, allowTeleport, shouldClose);

    /// <summary>
    /// Only null selects the text without a message; an empty one is still formatted as a message.
    /// </summary>
    public void ShowFriendshipRequestReceived(string username, bool allowEdit, bool allowTeleport, string? message, Func<bool>? shouldClose) =>
        Show(message == null
                ? string.Format(LangResources.Friendship.FriendshipRequestReceivedPermissions, username)
                : string.Format(LangResources.Friendship.FriendshipRequestWithMessageReceivedPermissions, username, message),
            LangResources.Friendship.FriendshipRequest, allowEdit, allowTeleport, shouldClose);

    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<FriendListUpdatedSignal>(_ =>
        {
            // Without a check the result is null, which counts as no, and the question stays open.
            if (_shouldClose?.Invoke() != true)
                return;
            Loggers.Friendship.Info(() => "Closing TwoCheckboxDialog due to _shouldClose");
            // The handler hears of this as well: Neutral with both boxes false, whatever was
            // ticked.
            OnAnswered(WindowButtonType.Neutral, false, false);
        });
    }

    protected override void Init(ITwoCheckboxDialog view)
    {
        base.Init(view);
        view.ButtonClicked += OnAnswered;
    }

    private void Show(string title, string message, bool allowEdit, bool allowTeleport, Func<bool>? shouldClose)
    {
        _shouldClose = shouldClose;
        View.SetParameters(title, message, LangResources.Windows.Accept, LangResources.Windows.Decline,
            allowEdit, LangResources.Friendship.AllowEditPermission, allowTeleport, LangResources.Friendship.AllowTeleportPermission);
        ShowView();
    }

    private void OnAnswered(WindowButtonType button, bool first, bool second)
    {
        // Clearing and closing come before the call, because the handler may ask the next question
        // at once. Done afterwards, they would drop its check and close its window.
        _shouldClose = null;
        CloseView();
        _closed?.Invoke(button, first, second);
    }
}
