/*
 * Declares the events through which the rest of the client hears what the server sent. The Process
 * methods of this class raise them, mostly one event for each kind of message, and do nothing
 * further when nobody has subscribed. Payload objects are often converted in place and then handed
 * to all subscribers of the event, so a change made by one is seen by the next.
 * NotificationMessage differs from the others in that it holds a single handler.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Network;

public sealed partial class ProcessEventService
{
    /// <summary>
    /// Holds the one handler of NotificationMessage, or null; ProcessNotificationEvent calls it
    /// directly.
    /// </summary>
    private Action<pNotificationEvent>? _notificationMessage;

    public event Action<pProtocolSettings>? SetupProtocolSucceeded;
    public event Action<ActionError, string>? SetupProtocolFailed;
    public event Action<pUserAccount, long>? LoginSucceeded;
    /// <summary>
    /// Also raised for UserNotLoggedIn, and then without ActionFailed. ProtocolSetupRequired raises
    /// only ActionFailed. Registering and restoring a session follow the same rule.
    /// </summary>
    public event Action<ActionError>? LoginFailed;
    public event Action<pLoginCredentials>? RegisterSucceeded;
    public event Action<ActionError>? RegisterFailed;
    public event Action<pUserAccount, bool, long>? RestoreSessionSucceeded;
    public event Action<ActionError>? RestoreSessionFailed;
    public event Action? LogoutSucceeded;
    public event Action<pRemoteLogoutReason>? RemoteLogout;
    public event Action<pUserAccount>? UserAccountUpdated;
    public event Action<string, string>? NicknameCorrected;
    public event Action<PingEvent>? PingReceived;
    public event Action<MessageType>? ActionSucceeded;
    /// <summary>
    /// Comes before the refusal's own event, and also when that one is withheld because of the
    /// connection. Refusals to join or leave a map, and chat refusals, don't raise it.
    /// </summary>
    public event Action<ActionError, MessageType>? ActionFailed;
    /// <summary>
    /// Raised for every error and without ActionFailed, so the subscriber has to deal with
    /// connection problems too.
    /// </summary>
    public event Action<ActionError>? JoinMapFailed;
    public event Action<RoomDataEvent>? RoomDataEvent;
    public event Action<MapLeftEvent>? MapLeft;
    public event Action<ActionError>? LeaveMapFailed;
    public event Action<IReadOnlyList<pMapRegion>>? MapRegionsReceived;
    public event Action<pRoom>? RoomCreated;
    public event Action<pRoomListType, IReadOnlyList<pRoom>>? RoomList;
    public event Action<IReadOnlyList<pRoom>>? FoundRooms;
    public event Action<Vector2i, pChunkDataEvent>? ChunkDataEvent;
    /// <summary>
    /// Precedes ActionFailed for the same refusal. The chunks are in the client's coordinates.
    /// </summary>
    public event Action<ActionError, IReadOnlyList<Vector2i>>? SubscribeChunksFailed;
    public event Action<BlockInfo, long>? ModifiedBlock;
    public event Action<pChunkPosition, bool>? BulkBlockUpdates;
    public event Action<ActionError>? PutBlockFailedEvent;
    public event Action<ActionError>? UseBlockFailed;
    public event Action<pBlockEntity>? BlockEntityOpened;
    public event Action<pBlockEntity>? BlockEntityUpdated;
    public event Action<ActionError>? OpenBlockEntityFailed;
    public event Action<pExplosionEvent>? Explosion;
    public event Action? RentChunksSucceeded;
    public event Action<ActionError>? RentChunksFailed;
    /// <summary>
    /// The chunks are passed on as they came, without the offset.
    /// </summary>
    public event Action<IReadOnlyList<pRentedChunk>>? RentedChunksUpdated;
    public event Action? SetChunkTitleSucceeded;
    public event Action<ActionError>? SetChunkTitleFailed;
    public event Action<pPlayer>? MyPlayerUpdated;
    /// <summary>
    /// Angles are unpacked but the chunk is still the server's, as with TeleportSucceeded.
    /// PlayerMoveFailedReceived, of the same type, has the offset applied already.
    /// </summary>
    public event Action<pMapPosition>? PositionChangedEventReceived;
    public event Action<pMapPosition>? PlayerMoveFailedReceived;
    public event Action<pMapPosition>? TeleportSucceeded;
    public event Action<ActionError>? TeleportFailed;
    public event Action<PlayerMoveEvent>? EnemyMoved;
    public event Action<pPlayer>? EnemyUpdated;
    public event Action<long>? EnemyRemoved;
    public event Action<IReadOnlyList<pPlayer>>? PlayerListEvent;
    public event Action<MapEntityUpdatedEvent>? MapEntityUpdated;
    public event Action<long>? MapEntityRemoved;
    public event Action<long, long>? ItemPickedUp;
    public event Action<ActionError, long>? ItemPickUpFailed;
    public event Action<EntityDamagedEvent>? EntityDamaged;
    public event Action<pSplashEvent>? Splash;
    public event Action<IReadOnlyList<int>, IReadOnlyList<pItemStack>, bool>? InventoryUpdated;
    public event Action<int, pItemStack>? PrivateChestUpdated;
    public event Action<ActionError>? MoveInventoryItemFailed;
    public event Action? ChooseInventoryItem;
    public event Action? CraftingSucceeded;
    public event Action<ActionError>? CraftingFailed;
    public event Action<pMixItemsHintEvent>? MixItemsHintReceived;
    public event Action<pTradeEvent>? TradingContractReceived;
    public event Action<pPlayer?, string>? ChatMessageReceived;
    public event Action<pUser, long, string>? PrivateChatMessageReceived;
    public event Action<pUser, string>? ClanChatReceived;
    public event Action<pClan>? MyClanUpdated;
    public event Action<pUser>? ClanMateUpdated;
    public event Action<IReadOnlyList<pClan>>? ClansInvitationsReceived;
    public event Action<IReadOnlyList<pClan>, bool>? ClansListReceived;
    public event Action<ulong, byte[]>? ImageLoaded;
    public event Action<pTask>? AchievementEvent;
    public event Action<pTask>? DailyTaskEvent;
    public event Action<pTaskRewardedEvent>? TaskRewardedEvent;
    /// <summary>
    /// Null is passed on to subscribers, as it is with GameOverEvent.
    /// </summary>
    public event Action<pFest?>? FestEvent;
    public event Action<pLeaderBoardEvent>? LeaderboardEvent;
    public event Action<pGameOverEvent?>? GameOverEvent;
    public event Action<TextMessageEvent>? TextMessageEvent;

    public event Action<pNotificationEvent>? NotificationMessage
    {
        // Replaces the handler instead of adding to it: after A and then B subscribe, only B is
        // called.
        add => _notificationMessage = value;
        remove
        {
            // Only the current handler can remove itself. If B has replaced A, a late removal of A
            // leaves B in place. Delegates are equal when they have the same target and method, so
            // a newly made delegate for the same method matches.
            if (_notificationMessage == value)
                _notificationMessage = null;
        }
    }
}
