/*
 * Decides whether a refusal, given as a message type and an error, counts as ordinary play.
 * Contains first looks the error up in a set that holds for all message types, then in the list
 * kept for that one type. Both tables are filled once, when the class is first used, and only read
 * after that, so calls from several threads need no lock as long as nothing starts to change them.
 * A pair that is in neither table is simply not expected, and no lookup throws for an unknown
 * type.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Service.Network;

/// <summary>
/// Refusals that happen in normal play: two players reach for one thing, a name is taken, a chest is full.
/// </summary>
internal static class ExpectedRefusals
{
    /// <summary>
    /// These two errors are accepted with whatever message type comes along, even one without an
    /// entry in ByAction. An error added here is therefore expected everywhere; one that is normal
    /// for a single request belongs in ByAction.
    /// </summary>
    private static readonly HashSet<ActionError> OfAnyAction =
        [ActionError.InvalidVitalStatus, ActionError.NewbieRestriction];

    /// <summary>
    /// The keys are both requests (…Action) and the server's failure events (…FailedEvent), and the
    /// two are not linked. MoveItemsAction accepts StaleClientData and ItemStackValidationFailed,
    /// while MoveItemsFailedEvent accepts only NotEnoughInventorySpace, so an error that can arrive
    /// under both types must be listed under both. The entries are set through the indexer: a key
    /// written twice raises no error, and the later list silently replaces the earlier one. Extend
    /// the existing list instead of adding a second entry.
    /// </summary>
    private static readonly Dictionary<MessageType, ActionError[]> ByAction = new()
    {
        [MessageType.PlayerMoveAction] = [ActionError.MapNotJoined],
        [MessageType.JoinMapAction] = [ActionError.StaleClientData],
        [MessageType.HandAction] = [ActionError.MapNotJoined],
        [MessageType.UseBlockAction] = [ActionError.MapNotJoined],
        [MessageType.CreateClanAction] =
        [
            ActionError.DuplicateClanTag,
            ActionError.BadWord,
            ActionError.DuplicateClanName,
        ],
        [MessageType.HitEntityAction] =
        [
            ActionError.MapNotJoined,
            ActionError.NeighbourNotOnMap,
            ActionError.TooManyRequests,
        ],
        [MessageType.JoinClanAction] = [ActionError.AccountLimitReached],
        [MessageType.SetClanRoleAction] =
        [
            ActionError.PermissionDenied,
            ActionError.AccountLimitReached,
            ActionError.ClanLimitReached,
        ],
        [MessageType.SetChunkTitleAction] = [ActionError.BadWord],
        [MessageType.ApplyItemToBlockAction] = [ActionError.StaleClientData, ActionError.GameModeRestriction],
        [MessageType.ApplyItemToEntityAction] =
        [
            ActionError.EntityNotFound,
            ActionError.StaleClientData,
            ActionError.VoidItemActionResult,
        ],
        [MessageType.ShootAction] =
        [
            ActionError.StaleClientData,
            ActionError.NotEnoughInventoryItems,
            ActionError.ItemStackValidationFailed,
            ActionError.GameModeRestriction,
        ],
        [MessageType.FriendshipRequestAction] = [ActionError.StaleClientData, ActionError.AccountLimitReached],
        [MessageType.FriendshipReplyAction] = [ActionError.StaleClientData, ActionError.AccountLimitReached],
        [MessageType.CancelFriendshipAction] = [ActionError.StaleClientData],
        [MessageType.FriendChatAction] =
        [
            ActionError.InvalidChatMessage,
            ActionError.BadWord,
            ActionError.StaleClientData,
        ],
        [MessageType.DeactivatePlayerAction] = [ActionError.InBattleRestriction],
        [MessageType.EntityCommandAction] = [ActionError.EntityNotFound, ActionError.ForbiddenPatrolArea],
        [MessageType.ChangePasswordAction] =
        [
            ActionError.BadCredentials,
            ActionError.EmailNotConfirmed,
            ActionError.EmailAndPasswordMissmatch,
        ],
        [MessageType.ResetPasswordAction] =
        [
            ActionError.BadCredentials,
            ActionError.EmailNotConfirmed,
            ActionError.EmailAndPasswordMissmatch,
        ],
        [MessageType.CreateRoomAction] = [ActionError.BadWord, ActionError.InvalidRoomName],
        [MessageType.EditRoomAction] = [ActionError.InsufficientFunds],
        [MessageType.MixItemsAction] = [ActionError.NotEnoughInventorySpace],
        [MessageType.FindRoomsAction] = [ActionError.BadWord, ActionError.InvalidRoomName],
        [MessageType.MoveItemsAction] = [ActionError.StaleClientData, ActionError.ItemStackValidationFailed],
        [MessageType.ChangeFriendshipAction] = [ActionError.StaleClientData],
        [MessageType.UpdateUserAccountAction] =
        [
            ActionError.BadWord,
            ActionError.InsufficientFunds,
            ActionError.DuplicateNickname,
        ],
        [MessageType.TradeAction] =
        [
            ActionError.UserNotFound,
            ActionError.StaleClientData,
            ActionError.NotEnoughInventorySpace,
        ],
        [MessageType.SetHomePointsAction] =
        [
            ActionError.BadWord,
            ActionError.ItemStackValidationFailed,
            ActionError.AccountLimitReached,
        ],
        [MessageType.SetWayPointsAction] = [ActionError.AccountLimitReached],
        [MessageType.LoginFailedEvent] = [ActionError.EmailNotConfirmed],
        [MessageType.JoinMapFailedEvent] = [ActionError.StaleClientData, ActionError.RoomNotAccessible],
        [MessageType.RegisterFailedEvent] = [ActionError.EmailAndPasswordMissmatch],
        [MessageType.SubscribeChunksFailedEvent] = [ActionError.MapNotJoined, ActionError.SubscribeRadiusExceeded],
        [MessageType.HandActionFailedEvent] = [ActionError.MapNotJoined, ActionError.NonsubscribedChunk],
        [MessageType.PutBlockFailedEvent] = [ActionError.PermissionDenied, ActionError.GameModeRestriction],
        [MessageType.UploadChunkFailedEvent] = [ActionError.StaleClientData],
        [MessageType.UseBlockFailedEvent] = [ActionError.MapNotJoined],
        [MessageType.TeleportFailedEvent] = [ActionError.NeighbourNotOnMap, ActionError.TooManyRequests],
        [MessageType.UnsubscribeChunksFailedEvent] = [ActionError.MapNotJoined],
        [MessageType.PickItemFailedEvent] = [ActionError.NotEnoughInventorySpace],
        [MessageType.CraftingFailedEvent] = [ActionError.NotEnoughInventorySpace],
        [MessageType.LeaveMapFailedEvent] = [ActionError.InBattleRestriction],
        [MessageType.MoveItemsFailedEvent] = [ActionError.NotEnoughInventorySpace],
        [MessageType.PurchaseFailedEvent] = [ActionError.NotEnoughInventorySpace],
    };

    /// <summary>
    /// TryGetValue keeps a type without an entry from throwing; the answer is then false unless the
    /// error is in OfAnyAction. For example, HandActionFailedEvent with NonsubscribedChunk gives
    /// true from its own list, HandAction with the same error gives false, and HandAction with
    /// NewbieRestriction gives true before ByAction is even read. The lists are scanned from start
    /// to end, which costs little, as none has more than four errors.
    /// </summary>
    public static bool Contains(MessageType type, ActionError error) => OfAnyAction.Contains(error) ||
        (ByAction.TryGetValue(type, out var errors) && errors.Contains(error));
}
