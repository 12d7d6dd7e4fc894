/*
 * Declares the events through which game code hears from the server, grouped by subject.
 * Subscribers add handlers here, and the implementation raises them when the matching operation of
 * IProcessEventService is called. An event holds a reference to its handlers, so an object that
 * lives shorter than the dispatcher must unsubscribe or it stays alive and goes on being called.
 * Handlers of one event run one after another on the raising thread, so a slow one delays the
 * rest.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Network;

/// <summary>
/// What the server tells the game, one notification for each kind of news. Positions are the client's. Raised on the
/// main thread, but for <see cref="ChunkDataEvent"/>, <see cref="PingReceived"/> and <see cref="MapLeft"/>.
/// </summary>
public interface IServerNotifications
{
    // Session and account

    event Action<pProtocolSettings>? SetupProtocolSucceeded;
    /// <summary>
    /// Besides the error it carries a string, which ProcessSetupProtocolFailed receives as
    /// marketUrl.
    /// </summary>
    event Action<ActionError, string>? SetupProtocolFailed;
    event Action<pUserAccount, long>? LoginSucceeded;
    event Action<ActionError>? LoginFailed;
    event Action<pLoginCredentials>? RegisterSucceeded;
    event Action<ActionError>? RegisterFailed;
    /// <summary>
    /// The bool tells whether the player is on a map, and the long is the session secret, in the
    /// order of ProcessRestoreSessionSucceededEvent.
    /// </summary>
    event Action<pUserAccount, bool, long>? RestoreSessionSucceeded;
    event Action<ActionError>? RestoreSessionFailed;
    event Action? LogoutSucceeded;
    event Action<pRemoteLogoutReason>? RemoteLogout;
    event Action<pUserAccount>? UserAccountUpdated;
    event Action<string, string>? NicknameCorrected;
    event Action<PingEvent>? PingReceived;
    event Action<MessageType>? ActionSucceeded;
    event Action<ActionError, MessageType>? ActionFailed;

    // Maps and rooms

    event Action<ActionError>? JoinMapFailed;
    /// <summary>
    /// Has the name of its argument type: in an implementing class the bare name means the event in
    /// an expression and the type where a type is expected.
    /// </summary>
    event Action<RoomDataEvent>? RoomDataEvent;
    /// <summary>
    /// A handler can run at the same time as one on the main thread, so state that both use needs a
    /// lock or a handover to the main thread.
    /// </summary>
    event Action<MapLeftEvent>? MapLeft;
    event Action<ActionError>? LeaveMapFailed;
    event Action<IReadOnlyList<pMapRegion>>? MapRegionsReceived;
    event Action<pRoom>? RoomCreated;
    event Action<pRoomListType, IReadOnlyList<pRoom>>? RoomList;
    event Action<IReadOnlyList<pRoom>>? FoundRooms;

    // Chunks and blocks

    event Action<Vector2i, pChunkDataEvent>? ChunkDataEvent;
    /// <summary>
    /// Names the chunks that were refused, so that a subscriber can take back just those and keep
    /// the others.
    /// </summary>
    event Action<ActionError, IReadOnlyList<Vector2i>>? SubscribeChunksFailed;
    event Action<BlockInfo, long>? ModifiedBlock;
    event Action<pChunkPosition, bool>? BulkBlockUpdates;
    event Action<ActionError>? PutBlockFailedEvent;
    event Action<ActionError>? UseBlockFailed;
    event Action<pBlockEntity>? BlockEntityOpened;
    event Action<pBlockEntity>? BlockEntityUpdated;
    event Action<ActionError>? OpenBlockEntityFailed;
    event Action<pExplosionEvent>? Explosion;
    event Action? RentChunksSucceeded;
    event Action<ActionError>? RentChunksFailed;
    event Action<IReadOnlyList<pRentedChunk>>? RentedChunksUpdated;
    event Action? SetChunkTitleSucceeded;
    event Action<ActionError>? SetChunkTitleFailed;

    // Players and entities

    event Action<pPlayer>? MyPlayerUpdated;
    event Action<pMapPosition>? PositionChangedEventReceived;
    /// <summary>
    /// The only failure here without an ActionError: a subscriber gets a position but no reason.
    /// </summary>
    event Action<pMapPosition>? PlayerMoveFailedReceived;
    event Action<pMapPosition>? TeleportSucceeded;
    event Action<ActionError>? TeleportFailed;
    event Action<PlayerMoveEvent>? EnemyMoved;
    event Action<pPlayer>? EnemyUpdated;
    event Action<long>? EnemyRemoved;
    event Action<IReadOnlyList<pPlayer>>? PlayerListEvent;
    event Action<MapEntityUpdatedEvent>? MapEntityUpdated;
    event Action<long>? MapEntityRemoved;
    event Action<long, long>? ItemPickedUp;
    /// <summary>
    /// The long tells which item the error is about, as several pick-ups may be under way.
    /// </summary>
    event Action<ActionError, long>? ItemPickUpFailed;
    event Action<EntityDamagedEvent>? EntityDamaged;
    event Action<pSplashEvent>? Splash;

    // Items

    event Action<IReadOnlyList<int>, IReadOnlyList<pItemStack>, bool>? InventoryUpdated;
    event Action<int, pItemStack>? PrivateChestUpdated;
    event Action<ActionError>? MoveInventoryItemFailed;
    event Action? ChooseInventoryItem;
    event Action? CraftingSucceeded;
    event Action<ActionError>? CraftingFailed;
    event Action<pMixItemsHintEvent>? MixItemsHintReceived;
    event Action<pTradeEvent>? TradingContractReceived;

    // Chat, clans and pictures

    event Action<pPlayer?, string>? ChatMessageReceived;
    /// <summary>
    /// Source, target user's id and text. The target is needed because the source alone doesn't
    /// tell which conversation the message belongs to when it is the player's own.
    /// </summary>
    event Action<pUser, long, string>? PrivateChatMessageReceived;
    event Action<pUser, string>? ClanChatReceived;
    event Action<pClan>? MyClanUpdated;
    event Action<pUser>? ClanMateUpdated;
    event Action<IReadOnlyList<pClan>>? ClansInvitationsReceived;
    /// <summary>
    /// The bool tells whether the list is filtered, so a subscriber can tell a search result from
    /// the full list.
    /// </summary>
    event Action<IReadOnlyList<pClan>, bool>? ClansListReceived;
    /// <summary>
    /// All handlers get the same array, not a copy each, so one that writes to it changes the
    /// picture for the others.
    /// </summary>
    event Action<ulong, byte[]>? ImageLoaded;

    // Progress and notices

    event Action<pTask>? AchievementEvent;
    event Action<pTask>? DailyTaskEvent;
    event Action<pTaskRewardedEvent>? TaskRewardedEvent;
    event Action<pFest?>? FestEvent;
    event Action<pLeaderBoardEvent>? LeaderboardEvent;
    /// <summary>
    /// The argument may be null, so a handler must check it before reading any details.
    /// </summary>
    event Action<pGameOverEvent?>? GameOverEvent;
    event Action<TextMessageEvent>? TextMessageEvent;

    /// <summary>Has one subscriber: a new one takes the place of the one before.</summary>
    event Action<pNotificationEvent>? NotificationMessage;
}
