/*
 * Names the requests through which game code reaches the server, so that callers need not build
 * protocol actions or hold a connection. ProcessActionService has the matching methods: they build
 * an action object from the arguments, convert chunk positions where that is called for and hand
 * the action to Send. The server's reply is not returned here; a bool answer is known as soon as
 * the call ends and speaks only for the sending. What the server thinks of a request arrives
 * later, as an event from the reader.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Protobuf.Action.Trading;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Network;

/// <summary>
/// Everything that the game can ask of the server. Positions are the client's unless a request says otherwise. A request
/// that doesn't fit the state of the session is dropped; those that answer, answer false then.
/// </summary>
public interface IServerRequests
{
    void ApplyItemToBlockAction(Vector2i chunkPosition, Vector3i blockPosition, pItem handItem, int tdl);
    /// <summary>
    /// Without a name the action carries null for it, so leave the argument out when there is no
    /// name to give.
    /// </summary>
    void ApplyItemToEntityAction(long entityId, Vector2i chunkPosition, pItem handItem, string? entityName = null);
    void CancelFriendship(long targetUserId);
    /// <summary>
    /// Sets the permissions alone; the favorite state travels as null.
    /// ChangeFriendshipFavoriteState does the reverse with the same kind of action.
    /// </summary>
    void ChangeFriendPermissions(long targetUserId, FriendPermissions friendPermissions);
    void ChangeFriendshipFavoriteState(long targetUserId, bool isFavorite);
    void ChangePasswordAction(string oldPassword, string newPassword);

    /// <summary>A chunk as the server knows it.</summary>
    void ChangeRentedChunkTitle(Vector2i position, string title);

    /// <summary>Blank messages are not sent.</summary>
    bool ChatAction(string? message, long? clanId = null, long? targetUserId = null);

    /// <summary>Chunks as the server knows them.</summary>
    void CleanupRentedChunksAction(IReadOnlyCollection<Vector2i> chunkPositions);

    void CloseEntityAction(int blockIndex, Vector2i chunkPosition);
    void ConsumeHandItemAction();
    void CraftItemAction(int recipeId, bool isBulk);
    void CreateClanAction(pClan clan);
    void CreateRoomAction(pRoom room);
    void DeleteAccountAction();
    void DeleteRoomAction(long roomId);
    void EditRoomAction(pRoom room);
    /// <summary>
    /// Email, nickname and password may be null and are passed on like that; no check on this side
    /// stops an incomplete registration.
    /// </summary>
    void EmailRegisterAction(string? email, string language, string uniqueIdentifier, string? nickname, string? password);
    void EntityCommandAction(long entityId, Vector2i chunkPosition, pEntityCommand commandType);
    void FacebookRegisterAction(string fbId, string fbName, string accessToken, string deviceId, string language);
    void FindRoomsAction(string name);
    void FindUser(string nickname);
    /// <summary>
    /// False means that the message was not sent, so a caller can keep the text and let the player
    /// try again.
    /// </summary>
    bool FriendChat(long targetUserId, string message);
    void FriendshipReply(long targetUserId, bool isAccepted, FriendPermissions friendPermissions);
    bool FriendshipRequest(long targetUserId, string? message, FriendPermissions friendPermissions);
    void GetLeaderBoardAction(long roomId);
    void GetMapRegionsAction();
    void GetMyClanAction();
    /// <summary>
    /// Needs no account data: the nickname, email and password of the registration are null.
    /// </summary>
    void GuestRegisterAction(string deviceUniqueIdentifier, string language);
    void HandAction(int slotId);
    /// <summary>
    /// The argument's type picks the overload: an int names a slot, a HandGesture names a gesture.
    /// </summary>
    void HandAction(HandGesture handGesture);
    void HitEntityAction(long entityId, Vector2i chunkPosition);
    bool InviteFriendToPlay(long userId, string invitationMessage);
    bool JoinClanAction(long clanId, string? message);
    void JoinMapAction(long roomId);
    void LeaveMapAction();

    /// <summary>Also while the map is still being joined.</summary>
    void LeaveMapActionIgnoringAppState();

    void ListClansAction();
    /// <summary>
    /// The filters go to the server unchanged, and a null language is passed on as null. The
    /// overload without arguments sends the same action with no filters at all.
    /// </summary>
    void ListClansAction(string clanName, bool getAllAvailable, string? clanLanguage);
    void ListPlayersAction();
    /// <summary>
    /// The ids may be left out; the action then gets null, which is not the same as an empty list.
    /// </summary>
    void ListRoomsRequestAction(pRoomListType type, IEnumerable<long>? roomIds = null);
    void LoadImageAction(ulong imageId);
    void LoginAction(pCredentialsType type, long authId, string authKey, string uniqueIdentifier, string? facebookId);
    void LogoutAction();
    void MixItemsAction(MixItemsActionData mixItemsActionData);
    void MoveInventoryItemsAction(MoveItemsStack moveItemsStack);
    void OpenEntityAction(Vector3i blockPosition, Vector2i chunkPosition);
    void PickItemAction(long id, Vector2i chunkPosition);
    void PingAction(bool isUserActive);
    void PlayerActivatedAction();
    void PlayerDeactivatedAction(bool force);
    void PlayerMoveAction(PlayerMoveActionData moveData);
    /// <summary>
    /// A caller that names no quantity sends int.MinValue, not 0 or 1, so whoever reads the action
    /// must expect that value.
    /// </summary>
    void PurchaseAction(pShopType shopType, long shopItemId, int shopVersion, int quantity = int.MinValue);
    void PutBlockAction(
        Vector3i blockPosition, Vector2i chunkPosition, short blockType, byte metaData, pBlockEntity? blockEntity = null);
    bool RateRoomAction(long roomId, int rating);

    /// <summary>Chunks as the server knows them.</summary>
    void RentChunks(IReadOnlyCollection<Vector2i> chunks, int days);

    void ResetPasswordAction(string email);
    void RespawnAction(pBlockPosition? blockPosition, bool isPaid);
    void RestoreSessionAction(long userId, long sessionSecret);
    void RewardedActivityAction(pPayableTaskType type);
    void SendTradingAction(TradeAction action);
    /// <summary>
    /// A null role is a legal argument and reaches the action as null.
    /// </summary>
    bool SetClanRoleAction(long clanId, long targetUserId, pClanRole? clanRole);
    void SetHomePointsAction(IEnumerable<pHomePoint> homePoints);
    void SetWayPointsAction(IEnumerable<pWayPoint> wayPoints);
    void ShootAction(Vector3 shootVelocity);

    /// <summary>The list holds server positions afterwards.</summary>
    void SubscribeChunksAction(List<Vector2i> chunks);

    void SuicideAction();
    void TeleportAction(long playerId);
    void TeleportAction(bool needsWritableChunks);
    /// <summary>
    /// Three overloads share the name and the argument's type decides: TeleportAction(5) means a
    /// player id, TeleportAction(true) the writable chunk flag, and a Vector2i a chunk, with or
    /// without a block index.
    /// </summary>
    void TeleportAction(Vector2i chunkPosition, int? blockIndex = null);

    /// <summary>When the offset is removed, the list holds server positions afterwards.</summary>
    void UnsubscribeChunksAction(List<Vector2i> chunks, bool removeOffset);

    void UpdateClanAction(pClan clan);
    void UpdateFavoriteShopItem(long shopItemId, bool isFavorite);
    void UpdatePlayerTaskAction(string id, pTaskState state);
    void UpdateUserAccountAction(UpdateUserModel updateModel);
    void UseBlockAction(Vector3i blockPosition, Vector2i chunkPosition);
}
