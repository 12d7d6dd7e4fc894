/*
 * Turns the game's requests into protocol actions and passes them to Send. Most methods are a
 * single line: they build the action, converting a chunk position from the client's to the
 * server's by ToServer where needed. Methods that return bool hand on the answer of Send, while
 * the void ones drop it, so their callers do not learn whether the request left. A few also split
 * a large request, change the caller's list or report to analytics.
 */
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Action;
using Voxmoor.Model.Network.Protobuf.Action.Clans;
using Voxmoor.Model.Network.Protobuf.Action.Friendship;
using Voxmoor.Model.Network.Protobuf.Action.OwnedRooms;
using Voxmoor.Model.Network.Protobuf.Action.Trading;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Network;

public sealed partial class ProcessActionService
{
    /// <summary>
    /// Only the chunk goes through ToServer; the block position is passed on as it came.
    /// </summary>
    public void ApplyItemToBlockAction(Vector2i chunkPosition, Vector3i blockPosition, pItem handItem, int tdl) =>
        Send(new ApplyItemToBlockAction(ToServer(chunkPosition), blockPosition, handItem, tdl));

    public void ApplyItemToEntityAction(
        long entityId, Vector2i chunkPosition, pItem handItem, string? entityName = null) =>
        Send(new ApplyItemToEntityAction(entityId, ToServer(chunkPosition), handItem, entityName));

    public void CancelFriendship(long targetUserId) => Send(new CancelFriendshipAction(targetUserId));

    /// <summary>
    /// Fills the permissions and leaves the favorite state null; the next method does the opposite.
    /// Passing both would make one request change two things.
    /// </summary>
    public void ChangeFriendPermissions(long targetUserId, FriendPermissions friendPermissions) =>
        Send(new ChangeFriendshipAction(targetUserId, friendPermissions, null));

    public void ChangeFriendshipFavoriteState(long targetUserId, bool isFavorite) =>
        Send(new ChangeFriendshipAction(targetUserId, null, isFavorite));

    public void ChangePasswordAction(string oldPassword, string newPassword) =>
        Send(new ChangePasswordAction(oldPassword, newPassword));

    /// <summary>
    /// Must not call ToServer: the position is already the server's, and a second removal of the
    /// offset would name another chunk.
    /// </summary>
    public void ChangeRentedChunkTitle(Vector2i position, string title) =>
        Send(new ChangeRentedChunkTitleAction(position, title));

    /// <summary>
    /// A blank message answers true without calling Send, so the caller treats it as dealt with and
    /// not as a failure. False comes only from Send.
    /// </summary>
    public bool ChatAction(string? message, long? clanId = null, long? targetUserId = null) =>
        string.IsNullOrWhiteSpace(message) || Send(new ChatAction(message, clanId, targetUserId));

    /// <summary>
    /// Chunk keeps the order and fills each part before it starts the next: with a limit of 100,
    /// 250 positions would go out as 100, 100 and 50. An empty collection sends nothing. The parts
    /// are separate requests, so one may be dropped while others leave.
    /// </summary>
    public void CleanupRentedChunksAction(IReadOnlyCollection<Vector2i> chunkPositions)
    {
        // Over the years more land can have expired than one request may name.
        foreach (var part in chunkPositions.Chunk(Limits.MaxRequestEntries))
            Send(new CleanupRentedChunksAction(part));
    }

    public void CloseEntityAction(int blockIndex, Vector2i chunkPosition) =>
        Send(new CloseBlockEntityAction(blockIndex, ToServer(chunkPosition)));

    public void ConsumeHandItemAction() => Send(new ConsumeHandItemAction());

    public void CraftItemAction(int recipeId, bool isBulk) => Send(new CraftItemAction(recipeId, isBulk));

    public void CreateClanAction(pClan clan) => Send(new CreateClanAction(clan));

    /// <summary>
    /// The report follows whatever Send answers, so the analytics count attempts and not rooms that
    /// exist. Deleting, editing and finding rooms work the same way.
    /// </summary>
    public void CreateRoomAction(pRoom room)
    {
        Send(new CreateRoomAction(room));
        ReportRoom("Owned Room Create", room);
    }

    public void DeleteAccountAction()
    {
        Send(new DeleteAccountAction());
        AnalyticsWrapper.LogEvent("Account Delete");
    }

    public void DeleteRoomAction(long roomId)
    {
        Send(new DeleteRoomAction(roomId));
        AnalyticsWrapper.LogEvent("Owned Room Delete");
    }

    public void EditRoomAction(pRoom room)
    {
        Send(new EditRoomAction(room));
        ReportRoom("Owned Room Edit", room);
    }

    /// <summary>
    /// The action wants its arguments in another order: identifier, language, nickname, email,
    /// password. All of them are strings, so the compiler would not notice a swap.
    /// </summary>
    public void EmailRegisterAction(
        string? email, string language, string uniqueIdentifier, string? nickname, string? password) =>
        Send(new RegisterAction(pCredentialsType.Email, uniqueIdentifier, language, nickname, email, password));

    public void EntityCommandAction(long entityId, Vector2i chunkPosition, pEntityCommand commandType) =>
        Send(new EntityCommandAction(entityId, ToServer(chunkPosition), commandType));

    public void FacebookRegisterAction(
        string fbId, string fbName, string accessToken, string deviceId, string language) =>
        Send(new RegisterAction(fbId, fbName, accessToken, deviceId, language));

    public void FindRoomsAction(string name)
    {
        Send(new FindRoomsAction(name));
        AnalyticsWrapper.LogEvent("Owned Room Find");
    }

    public void FindUser(string nickname) => Send(new FindUserAction(nickname));

    /// <summary>
    /// Shares its action with InviteFriendToPlay; the last argument alone tells them apart, false
    /// for a chat message and true for an invitation.
    /// </summary>
    public bool FriendChat(long targetUserId, string message) =>
        Send(new FriendChatAction(targetUserId, message, false));

    public void FriendshipReply(long targetUserId, bool isAccepted, FriendPermissions friendPermissions) =>
        Send(new FriendshipReplyAction(targetUserId, isAccepted, friendPermissions));

    public bool FriendshipRequest(long targetUserId, string? message, FriendPermissions friendPermissions) =>
        Send(new FriendshipRequestAction(targetUserId, message, friendPermissions));

    public void GetLeaderBoardAction(long roomId) => Send(new GetLeaderboardAction(roomId));

    public void GetMapRegionsAction() => Send(new GetMapRegionsAction());

    public void GetMyClanAction() => Send(new GetMyClanAction());

    /// <summary>
    /// The three nulls stand where EmailRegisterAction passes nickname, email and password.
    /// </summary>
    public void GuestRegisterAction(string deviceUniqueIdentifier, string language) =>
        Send(new RegisterAction(pCredentialsType.Guest, deviceUniqueIdentifier, language, null, null, null));

    public void HandAction(int slotId) => Send(new HandAction(slotId));

    public void HandAction(HandGesture handGesture) => Send(new HandAction(handGesture));

    public void HitEntityAction(long entityId, Vector2i chunkPosition) =>
        Send(new HitEntityAction(entityId, ToServer(chunkPosition)));

    public bool InviteFriendToPlay(long userId, string invitationMessage) =>
        Send(new FriendChatAction(userId, invitationMessage, true));

    public bool JoinClanAction(long clanId, string? message) => Send(new JoinClanAction(clanId, message));

    public void JoinMapAction(long roomId) => Send(new JoinMapAction(roomId));

    public void LeaveMapAction() => Send(new LeaveMapAction());

    /// <summary>
    /// Goes straight to the connection manager instead of through Send, which drops requests that
    /// do not fit the state. Use LeaveMapAction wherever that check is wanted.
    /// </summary>
    public void LeaveMapActionIgnoringAppState() => connectionManager.SendAction(new LeaveMapAction());

    public void ListClansAction() => Send(new ListClansAction());

    public void ListClansAction(string clanName, bool getAllAvailable, string? clanLanguage) =>
        Send(new ListClansAction(clanName, getAllAvailable, clanLanguage));

    public void ListPlayersAction() => Send(new ListPlayersAction());

    /// <summary>
    /// A missing list of ids is passed on as null and not replaced by an empty one.
    /// </summary>
    public void ListRoomsRequestAction(pRoomListType type, IEnumerable<long>? roomIds = null) =>
        Send(new ListRoomsAction(type, roomIds));

    public void LoadImageAction(ulong imageId) => Send(new LoadImageAction(imageId));

    public void LoginAction(
        pCredentialsType type, long authId, string authKey, string uniqueIdentifier, string? facebookId) =>
        Send(new LoginAction(type, authId, authKey, uniqueIdentifier, facebookId));

    public void LogoutAction() => Send(new LogoutAction());

    /// <summary>
    /// The with expression makes a copy, so the caller's data keeps the client's position and can
    /// be used again. Without a position the copy holds null as well.
    /// </summary>
    public void MixItemsAction(MixItemsActionData mixItemsActionData) =>
        Send(new MixItemsAction(mixItemsActionData with { ChunkPosition = ToServer(mixItemsActionData.ChunkPosition) }));

    /// <summary>
    /// Besides the chunk, the item stack needs converting: ProtoFactory turns it into its protocol
    /// form.
    /// </summary>
    public void MoveInventoryItemsAction(
        MoveItemsStack moveItemsStack) =>
        Send(new MoveItemsAction(
            moveItemsStack.MoveItems,
            moveItemsStack.EntityId,
            ToServer(moveItemsStack.ChunkPosition),
            ProtoFactory.CreatePItemStack(moveItemsStack.ItemStack)));

    public void OpenEntityAction(Vector3i blockPosition, Vector2i chunkPosition) =>
        Send(new OpenBlockEntityAction(blockPosition, ToServer(chunkPosition)));

    public void PickItemAction(long id, Vector2i chunkPosition) =>
        Send(new PickItemAction(id, ToServer(chunkPosition)));

    public void PingAction(bool isUserActive) => Send(new PingAction(isUserActive));

    public void PlayerActivatedAction() => Send(new PlayerActivatedAction());

    public void PlayerDeactivatedAction(bool force) => Send(new DeactivatePlayerAction(force));

    /// <summary>
    /// Changes a copy, as MixItemsAction does; converting moveData itself would leave its owner
    /// with a server position.
    /// </summary>
    public void PlayerMoveAction(PlayerMoveActionData moveData) =>
        Send(new PlayerMoveAction(moveData with { ChunkPosition = ToServer(moveData.ChunkPosition) }));

    /// <summary>
    /// The shop type travels as its number, so renumbering pShopType would change what the server
    /// receives. The default quantity is passed on untouched.
    /// </summary>
    public void PurchaseAction(pShopType shopType, long shopItemId, int shopVersion, int quantity = int.MinValue) =>
        Send(new PurchaseAction((int)shopType, shopItemId, shopVersion, quantity));

    public void PutBlockAction(
        Vector3i blockPosition, Vector2i chunkPosition, short blockType, byte metaData, pBlockEntity? blockEntity = null) =>
        Send(new PutBlockAction(blockPosition, ToServer(chunkPosition), blockType, metaData, blockEntity));

    public bool RateRoomAction(long roomId, int rating) => Send(new RateRoomAction(roomId, rating));

    /// <summary>
    /// Takes the chunks as they are, because they are the server's already. The action expects the
    /// days first.
    /// </summary>
    public void RentChunks(IReadOnlyCollection<Vector2i> chunks, int days) => Send(new RentChunksAction(days, chunks));

    public void ResetPasswordAction(string email) => Send(new ResetPasswordAction(email));

    public void RespawnAction(pBlockPosition? blockPosition, bool isPaid) =>
        Send(new RespawnAction(blockPosition, isPaid));

    public void RestoreSessionAction(long userId, long sessionSecret) =>
        Send(new RestoreSessionAction(userId, sessionSecret));

    public void RewardedActivityAction(pPayableTaskType type) => Send(new RewardTaskAction(type));

    /// <summary>
    /// The caller brings a finished trade action, so nothing is built or converted here.
    /// </summary>
    public void SendTradingAction(TradeAction action) => Send(action);

    public bool SetClanRoleAction(long clanId, long targetUserId, pClanRole? clanRole) =>
        Send(new SetClanRoleAction(clanId, targetUserId, clanRole));

    public void SetHomePointsAction(IEnumerable<pHomePoint> homePoints) => Send(new SetHomePointsAction(homePoints));

    public void SetWayPointsAction(IEnumerable<pWayPoint> wayPoints) => Send(new SetWayPointsAction(wayPoints));

    public void ShootAction(Vector3 shootVelocity) => Send(new ShootAction(shootVelocity));

    /// <summary>
    /// Converts the caller's list in place, before the action is built from it. Passing the same
    /// list again would remove the offset twice, so callers need a fresh list or one that holds
    /// client positions again.
    /// </summary>
    public void SubscribeChunksAction(List<Vector2i> chunks)
    {
        ToServer(chunks);
        Send(new SubscribeChunksAction(chunks));
    }

    public void SuicideAction() => Send(new SuicideAction());

    public void TeleportAction(long playerId) => Send(new TeleportAction(playerId));

    public void TeleportAction(bool needsWritableChunks) => Send(new TeleportAction(needsWritableChunks));

    public void TeleportAction(Vector2i chunkPosition, int? blockIndex = null) =>
        Send(new TeleportAction(chunkPosition, blockIndex));

    /// <summary>
    /// Pass false for a list that SubscribeChunksAction has already converted, and true for client
    /// positions. A wrong flag names other chunks than those subscribed.
    /// </summary>
    public void UnsubscribeChunksAction(List<Vector2i> chunks, bool removeOffset)
    {
        if (removeOffset)
            ToServer(chunks);
        Send(new UnSubscribeChunksAction(chunks));
    }

    public void UpdateClanAction(pClan clan) => Send(new UpdateClanAction(clan));

    public void UpdateFavoriteShopItem(long shopItemId, bool isFavorite) =>
        Send(new UpdateShopFavoritesAction(shopItemId, isFavorite));

    public void UpdatePlayerTaskAction(string id, pTaskState state) => Send(new UpdatePlayerTaskAction(id, state));

    public void UpdateUserAccountAction(UpdateUserModel updateModel) => Send(new UpdateUserAccountAction(updateModel));

    public void UseBlockAction(Vector3i blockPosition, Vector2i chunkPosition) =>
        Send(new UseBlockAction(blockPosition, ToServer(chunkPosition)));

    /// <summary>
    /// The one place where the offset is removed; the other two overloads come here too. It must be
    /// applied exactly once to a client position.
    /// </summary>
    private Vector2i ToServer(Vector2i chunkPosition) => offset.RemoveOffset(chunkPosition);

    /// <summary>
    /// Null stays null, so a request without a chunk does not turn into one for a real position.
    /// </summary>
    private Vector2i? ToServer(Vector2i? chunkPosition) => chunkPosition is { } position ? ToServer(position) : null;

    /// <summary>
    /// Writes by index because a foreach loop could not replace the elements. The order and the
    /// count stay the same, and an empty list is left as it is.
    /// </summary>
    private void ToServer(List<Vector2i> chunks)
    {
        for (var i = 0; i < chunks.Count; i++)
            chunks[i] = ToServer(chunks[i]);
    }

    /// <summary>
    /// Shared by creating and editing, so that both events carry the same parameters and can be
    /// compared.
    /// </summary>
    private static void ReportRoom(string eventName, pRoom room) => AnalyticsWrapper.LogEventWithParameters(
        eventName,
        ("Game Mode", room.GameMode),
        ("Template Id", room.TemplateId),
        ("Edit Privilege", room.EditPrivilege),
        ("Join Privilege", room.JoinPrivilege));
}
