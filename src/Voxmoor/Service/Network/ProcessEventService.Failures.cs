/*
 * Handles the events by which the server refuses a request. ProcessActionFailedEvent does what
 * most refusals share: it logs, raises ActionFailed, calls the friends listener and publishes
 * ActionFailedSignal, and its result tells whether the connection's state was the reason. Fail
 * builds on it and raises the refusal's own event only when that result is false, while
 * FailToLogIn lets one error bypass it. Joining and leaving a map use FailAlone, and a few methods
 * go their own way, so the choice of helper decides who hears of a refusal.
 */
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Signals.Network.Navigation;

namespace Voxmoor.Service.Network;

// What the server refuses. Most refusals share one handling, after which their own notification follows; it doesn't when
// the connection itself is the reason.
public sealed partial class ProcessEventService
{
    /// <summary>
    /// A hand action refused with one of these errors is logged but not reported, because its
    /// handler then passes false for sendProblemReport.
    /// </summary>
    private static readonly HashSet<ActionError> UnreportedHandErrors =
        [ActionError.NonsubscribedChunk, ActionError.InvalidVitalStatus, ActionError.NotReadyForChunkActions];

    /// <summary>Whether a refusal is expected in normal play and not worth a problem report.</summary>
    public static bool SkipActionProblemReport(MessageType actionType, ActionError error) =>
        ExpectedRefusals.Contains(actionType, error);

    /// <summary>The common handling of refusals.</summary>
    /// <returns>True when the connection's state is the reason; then nothing else should react.</returns>
    public bool ProcessActionFailedEvent(MessageType actionType, ActionError error, bool sendProblemReport)
    {
        // Looked up before any subscriber runs, so the listener set at this point gets the call
        // even if a subscriber replaces it.
        var friendsHandler = FriendsHandler(actionType);
        var isConnectionProblem = error is ActionError.UserNotLoggedIn or ActionError.ProtocolSetupRequired;
        // A connection problem is reported whatever the caller asked for. Otherwise all three
        // conditions must hold: a crafting refusal passes true and is reported unless
        // ExpectedRefusals has the pair, while a friend action isn't reported even with true.
        var isReported = isConnectionProblem || (sendProblemReport && !IsFriendAction(actionType) &&
                                                 !SkipActionProblemReport(actionType, error));
        Log.ErrOrWarn(isReported, $"ActionFailedEvent: [error: {error}, actionType: {actionType}]");
        ActionFailed?.Invoke(error, actionType);
        friendsHandler?.Invoke(error);
        signals.Publish(new ActionFailedSignal(actionType, error));
        return isConnectionProblem;
    }

    public void ProcessSetupProtocolFailed(ActionError error, string marketUrl) =>
        SetupProtocolFailed?.Invoke(error, marketUrl);

    public void ProcessLoginFailed(LoginFailedEvent e) => FailToLogIn(e.Type, e.Event.ErrorCode, LoginFailed);

    public void ProcessRegisterFailed(RegisterFailedEvent e) => FailToLogIn(e.Type, e.Event.ErrorCode, RegisterFailed);

    public void ProcessRestoreSessionFailedEvent(RestoreSessionFailedEvent e) => FailToLogIn(e.Type, e.Event.ErrorCode, RestoreSessionFailed);

    public void ProcessJoinMapFailed(JoinMapFailedEvent e) => FailAlone(e.Type, e.Event.ErrorCode, JoinMapFailed);

    public void ProcessLeaveMapFailed(LeaveMapFailedEvent e) => FailAlone(e.Type, e.ErrorCode, LeaveMapFailed);

    public void ProcessSubscribeChunksFailedEvent(SubscribeChunksFailedEvent e)
    {
        // Raised before the common handling, so subscribers learn of the chunks even when the
        // connection is the reason. The list is built only when somebody subscribes, since ?.
        // skips the arguments otherwise.
        SubscribeChunksFailed?.Invoke(
            e.Event.ErrorCode,
            e.Event.SubscribedChunks.Select(chunk => offset.ApplyOffset(ProtoFactory.ToVector2i(chunk))).ToList());
        ProcessActionFailedEvent(e.Type, e.Event.ErrorCode, true);
    }

    public void ProcessUnsubscribeChunksFailedEvent(UnsubscribeChunksFailedEvent e) =>
        ProcessActionFailedEvent(e.Type, e.Event.ErrorCode, true);

    public void ProcessHandActionFailedEvent(HandActionFailedEvent e) =>
        ProcessActionFailedEvent(e.Type, e.Event.ErrorCode, !UnreportedHandErrors.Contains(e.Event.ErrorCode));

    public void ProcessPutBlockFailedEvent(PutBlockFailedEvent e)
    {
        // That error answers a block that was put just before the player left the map.
        if (e.Event.ErrorCode != ActionError.MapNotJoined)
            Fail(e.Type, e.Event.ErrorCode, PutBlockFailedEvent);
    }

    public void ProcessUseBlockFailedEvent(UseBlockFailedEvent e) => Fail(e.Type, e.Event.ErrorCode, UseBlockFailed);

    public void ProcessOpenBlockEntityFailedEvent(OpenBlockEntityFailedEvent e) =>
        Fail(e.Type, e.Event.ErrorCode, OpenBlockEntityFailed);

    /// <summary>
    /// Subscribers get no error, only the position to return to, which is converted after the
    /// common handling and only if somebody listens.
    /// </summary>
    public void ProcessPlayerMoveFailedEvent(PlayerMoveFailedEvent e) => Fail(e.Type, e.Event.ErrorCode, _ =>
        PlayerMoveFailedReceived?.Invoke(e.Event.RollbackPosition.UnpackRotationAndApplyOffset(offset)));

    public void ProcessTeleportFailedEvent(TeleportFailedEvent e) => Fail(e.Type, e.Event.ErrorCode, TeleportFailed);

    public void ProcessItemPickUpFailedEvent(PickItemFailedEvent e) =>
        Fail(e.Type, e.Event.ErrorCode, error => ItemPickUpFailed?.Invoke(error, e.Event.EntityId));

    public void ProcessMoveInventoryItemFailedEvent(MoveItemsFailedEvent e) =>
        Fail(e.Type, e.Event.ErrorCode, MoveInventoryItemFailed);

    /// <summary>
    /// The only caller of Fail that asks for a report; the others are reported for connection
    /// problems alone.
    /// </summary>
    public void ProcessCraftingFailedEvent(CraftingFailedEvent e) =>
        Fail(e.Type, e.Event.ErrorCode, CraftingFailed, sendProblemReport: true);

    public void ProcessRentChunksFailedEvent(RentChunksFailedEvent e) =>
        Fail(e.Type, e.Event.ErrorCode, RentChunksFailed);

    public void ProcessSetChunkTitleFailedEvent(SetChunkTitleFailedEvent e) =>
        Fail(e.Type, e.Event.ErrorCode, SetChunkTitleFailed);

    public void ProcessPurchaseFailedEvent(PurchaseFailedEvent e)
    {
        // Off the map the refusal goes to the shop alone, with no log entry, ActionFailed or
        // signal. Any other error takes the common handling first.
        if (e.ErrorCode == ActionError.MapNotJoined)
            ShopEventListener?.Process(e);
        else
            Fail(e.Type, e.ErrorCode, _ => ShopEventListener?.Process(e));
    }

    /// <summary>
    /// A chat refusal reaches only the signal bus: it isn't logged and raises no event here.
    /// </summary>
    public void ProcessProtoChatFailedEvent(ChatFailedEvent e) =>
        signals.Publish(new ActionFailedSignal(e.Type, e.Event.ErrorCode));

    // Who wants to log in isn't logged in yet: the usual answer when the server has forgotten a session, and no problem.
    private void FailToLogIn(MessageType type, ActionError error, Action<ActionError>? notify)
    {
        // The common handling would take this error for a connection problem and return true, so
        // notify would not run. ProtocolSetupRequired still goes that way and is withheld from the
        // login events.
        if (error == ActionError.UserNotLoggedIn)
            notify?.Invoke(error);
        else
            Fail(type, error, notify);
    }

    /// <summary>
    /// An event passed as notify is read before the common handling runs. A handler added or
    /// removed meanwhile by a subscriber of ActionFailed makes no difference to this call.
    /// </summary>
    private void Fail(MessageType type, ActionError error, Action<ActionError>? notify, bool sendProblemReport = false)
    {
        if (!ProcessActionFailedEvent(type, error, sendProblemReport))
            notify?.Invoke(error);
    }

    // Without the common handling: the subscriber handles it.
    private static void FailAlone(MessageType type, ActionError error, Action<ActionError>? notify)
    {
        // An expected refusal isn't logged at all here, whereas the common handling still writes a
        // warning. The subscriber is told in both cases.
        if (!SkipActionProblemReport(type, error))
            Log.Error($"{type}: [error: {error}]");
        notify?.Invoke(error);
    }

    /// <summary>
    /// Compares the enum's numeric values, so every type numbered between these two counts as a
    /// friend action. A new type placed there loses its problem reports.
    /// </summary>
    private static bool IsFriendAction(MessageType type) =>
        type is >= MessageType.FindUserAction and <= MessageType.FriendChatAction;

    /// <summary>
    /// Null when no listener is set or the type has no method of its own; the caller then skips
    /// this step.
    /// </summary>
    private Action<ActionError>? FriendsHandler(MessageType actionType) => FriendsEventListener is not { } listener
        ? null
        : actionType switch
        {
            MessageType.FindUserAction => listener.ProcessFindUserFailed,
            MessageType.FriendshipRequestAction => listener.ProcessRequestFailed,
            MessageType.FriendshipReplyAction => listener.ProcessReplyFailed,
            MessageType.CancelFriendshipAction => listener.ProcessCancelFriendshipFailed,
            MessageType.FriendChatAction => listener.ProcessChatFailed,
            _ => null,
        };
}
