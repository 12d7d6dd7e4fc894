/*
 * Gives each kind of server event one operation to call, and through the inherited
 * IServerNotifications the events by which the game hears of it. Control runs one way: an event
 * calls its operation here with the data already unpacked, and the implementation passes the news
 * on to subscribers or to one of the two listeners. Code that only listens can depend on
 * IServerNotifications alone and never see the operations. The listeners are nullable and can come
 * and go during a session, so they have to be checked at the time of use.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Network;

/// <summary>
/// The dispatcher of the server's events. The game listens to its notifications; each event calls one of its operations.
/// </summary>
public interface IProcessEventService : IServerNotifications
{
    /// <summary>Set by whoever keeps the friend list, while it exists.</summary>
    IFriendsEventListener? FriendsEventListener { get; set; }

    /// <summary>Set by whoever keeps the shops, while they exist.</summary>
    IShopEventListener? ShopEventListener { get; set; }

    void ChooseInventoryItemEvent();
    void ProcessAchievementEvent(pTask task);
    /// <summary>
    /// The type comes before the error here, but ActionFailed hands its subscribers the error
    /// first. It is also the one operation that returns a value, so its caller gets an answer as
    /// well as the subscribers their news.
    /// </summary>
    bool ProcessActionFailedEvent(MessageType actionType, ActionError error, bool sendProblemReport);
    void ProcessActionSucceededEvent(MessageType actionType);
    void ProcessBlockEntityOpenedEvent(pBlockEntity blockEntity);
    void ProcessBlockEntityUpdatedEvent(pBlockEntity blockEntity);
    /// <summary>
    /// Takes a pChunkPosition, as BulkBlockUpdates does, while chunk data comes with a Vector2i;
    /// code that matches the two has to convert one of them.
    /// </summary>
    void ProcessBulkBlockUpdatesEvent(pChunkPosition chunkPosition, bool isStopped);
    void ProcessChunkDataEvent(Vector2i chunkPosition, pChunkDataEvent e);
    void ProcessClanChatReceivedEvent(pUser source, string message);
    void ProcessClanInvitationsEvent(IReadOnlyList<pClan> clans);
    void ProcessClanMateUpdatedEvent(pUser mate);
    void ProcessClansListReceivedEvent(IReadOnlyList<pClan> clans, bool isFiltered);
    void ProcessCraftingFailedEvent(CraftingFailedEvent e);
    void ProcessCraftingSucceededEvent();
    void ProcessDailyTaskEvent(pTask task);
    void ProcessEnemyUpdatedEvent(pPlayer player);
    void ProcessEntityDamagedEvent(EntityDamagedEvent e);
    void ProcessExplosionEvent(pExplosionEvent e);
    /// <summary>
    /// Null is a valid argument and FestEvent passes it on as such, so both the implementation and
    /// the subscribers must be ready for it.
    /// </summary>
    void ProcessFestEvent(pFest? fest);
    void ProcessFoundRoomsEvent(IReadOnlyList<pRoom> rooms);
    void ProcessGameOverEvent(pGameOverEvent? e);
    /// <summary>
    /// IServerNotifications has no event for this failure, nor for failed chats, purchases and
    /// chunk unsubscriptions or for log events. Game code that listens only there doesn't learn of
    /// them.
    /// </summary>
    void ProcessHandActionFailedEvent(HandActionFailedEvent e);
    void ProcessImageLoadedEvent(ulong imageId, byte[] data);
    /// <summary>
    /// Nothing in the signature ties the two lists together, so code that pairs slots with stacks
    /// by index relies on the caller for equal counts.
    /// </summary>
    void ProcessInventoryUpdatedEvent(IReadOnlyList<int> slots, IReadOnlyList<pItemStack> stacks, bool breakingHappened);
    void ProcessItemPickUpFailedEvent(PickItemFailedEvent e);
    /// <summary>
    /// Both arguments are long, so the compiler won't notice a swap: the item's id comes first,
    /// then the consumer's, and ItemPickedUp has the same two types.
    /// </summary>
    void ProcessItemPickedUpEvent(long id, long consumerId);
    void ProcessJoinMapFailed(JoinMapFailedEvent e);
    void ProcessLeaderboardEvent(pLeaderBoardEvent e);
    void ProcessLeaveMapFailed(LeaveMapFailedEvent e);
    void ProcessLogEvent(pLogEvent e);
    void ProcessLoginFailed(LoginFailedEvent e);
    void ProcessLoginSucceeded(pLoginSucceededEvent e);
    void ProcessLogoutSucceeded();
    void ProcessMapEntityRemovedEvent(long id);
    void ProcessMapEntityUpdatedEvent(MapEntityUpdatedEvent e);
    void ProcessMapLeftEvent(MapLeftEvent e);
    void ProcessMapRegionsEvent(IReadOnlyList<pMapRegion> regions);
    void ProcessMixItemsHintEvent(pMixItemsHintEvent e);
    void ProcessMoveInventoryItemFailedEvent(MoveItemsFailedEvent e);
    void ProcessMyClanUpdatedEvent(pClan clan);
    void ProcessMyPlayerUpdatedEvent(pPlayer player);
    void ProcessNicknameCorrectedEvent(string oldValue, string newValue);
    void ProcessNotificationEvent(pNotificationEvent e);
    void ProcessOpenBlockEntityFailedEvent(OpenBlockEntityFailedEvent e);
    /// <summary>
    /// PingReceived is among the notifications that may be raised off the main thread, so nothing
    /// done here may count on being there.
    /// </summary>
    void ProcessPingEvent(PingEvent e);
    void ProcessPlayerListEvent(IReadOnlyList<pPlayer> players);
    void ProcessPlayerMoveEvent(PlayerMoveEvent e);
    void ProcessPlayerMoveFailedEvent(PlayerMoveFailedEvent e);
    void ProcessPlayerRemovedEvent(long userId);
    void ProcessPositionChangedEvent(pMapPosition position);
    void ProcessPrivateChatEvent(pUser source, long targetUserId, string message);
    void ProcessPrivateChestUpdatedEvent(int slot, pItemStack stack);
    void ProcessProtoChatFailedEvent(ChatFailedEvent e);
    /// <summary>
    /// The source may be null, unlike that of private and clan chat, so a message can arrive
    /// without a player to name.
    /// </summary>
    void ProcessProtoMapChatEvent(pPlayer? source, string message);
    void ProcessPurchaseFailedEvent(PurchaseFailedEvent e);
    void ProcessPutBlockEvent(BlockInfo block, long userId);
    void ProcessPutBlockFailedEvent(PutBlockFailedEvent e);
    void ProcessRegisterFailed(RegisterFailedEvent e);
    void ProcessRegisterSucceeded(pLoginCredentials credentials);
    void ProcessRemoteLogoutEvent(pRemoteLogoutReason reason);
    void ProcessRentChunksFailedEvent(RentChunksFailedEvent e);
    void ProcessRentChunksSucceededEvent();
    void ProcessRentedChunksEvent(IReadOnlyList<pRentedChunk> chunks);
    void ProcessRestoreSessionFailedEvent(RestoreSessionFailedEvent e);
    /// <summary>
    /// Unlike a login, which arrives as one event object, a restored session comes in parts, and
    /// isOnMap tells the game whether the player is still on a map or has to join one.
    /// </summary>
    void ProcessRestoreSessionSucceededEvent(pUserAccount account, bool isOnMap, long sessionSecret);
    void ProcessRoomCreatedEvent(pRoom room);
    void ProcessRoomDataEvent(RoomDataEvent e);
    void ProcessRoomListEvent(pRoomListType type, IReadOnlyList<pRoom> rooms);
    void ProcessSetChunkTitleFailedEvent(SetChunkTitleFailedEvent e);
    void ProcessSetChunkTitleSucceededEvent();
    void ProcessSetupProtocolFailed(ActionError error, string marketUrl);
    void ProcessSetupProtocolSucceededEvent(pProtocolSettings settings);
    void ProcessSplashEvent(pSplashEvent e);
    /// <summary>
    /// Takes the whole event because SubscribeChunksFailed needs the positions as well as the
    /// error; most other failures are passed on as the error alone.
    /// </summary>
    void ProcessSubscribeChunksFailedEvent(SubscribeChunksFailedEvent e);
    void ProcessTaskRewardedEvent(pTaskRewardedEvent e);
    void ProcessTeleportFailedEvent(TeleportFailedEvent e);
    void ProcessTeleportSucceededEvent(pMapPosition position);
    void ProcessTextMessageEvent(TextMessageEvent e);
    void ProcessTradeContractChangedEvent(pTradeEvent e);
    void ProcessUnsubscribeChunksFailedEvent(UnsubscribeChunksFailedEvent e);
    void ProcessUseBlockFailedEvent(UseBlockFailedEvent e);
    void ProcessUserAccountUpdatedEvent(pUserAccount account);
}
