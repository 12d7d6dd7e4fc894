/*
 * Receives the server's events, already decoded, and raises the matching notification for each.
 * Most methods only pass their arguments on; those that carry positions first unpack the rotation,
 * apply the coordinate offset, or both. Much of that conversion changes the message object itself,
 * so a message must go through here just once, or the offset would be applied again. Where the
 * conversion sits inside the ?. call or behind a null check, it is skipped when nobody listens.
 * Refusals end in the same events, but go through a common handling first.
 */
using System.Text.Json;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Zorv.Signal;

namespace Voxmoor.Service.Network;

/// <summary>
/// Turns each event from the server into one notification, with positions and angles as the client has them. Some
/// conversions are only made when somebody listens.
/// </summary>
public sealed partial class ProcessEventService(ICoordinatesOffsetService offset, SignalBus signals)
    : IProcessEventService
{
    private static readonly Log Log = LogGroup.Network.GetLogger();

    /// <summary>
    /// Holds one listener, and setting another replaces it. While it is null, refused friend
    /// actions get only the common handling.
    /// </summary>
    public IFriendsEventListener? FriendsEventListener { get; set; }
    /// <summary>
    /// Receives refused purchases. While it is null, a purchase refused with MapNotJoined leaves no
    /// trace, and other errors get only the common handling.
    /// </summary>
    public IShopEventListener? ShopEventListener { get; set; }

    // Session and account

    public void ProcessSetupProtocolSucceededEvent(pProtocolSettings settings) =>
        SetupProtocolSucceeded?.Invoke(settings);

    public void ProcessLoginSucceeded(pLoginSucceededEvent e) => LoginSucceeded?.Invoke(e.UserAccount, e.SessionSecret);

    public void ProcessRegisterSucceeded(pLoginCredentials credentials) => RegisterSucceeded?.Invoke(credentials);

    public void ProcessRestoreSessionSucceededEvent(pUserAccount account, bool isOnMap, long sessionSecret) =>
        RestoreSessionSucceeded?.Invoke(account, isOnMap, sessionSecret);

    public void ProcessLogoutSucceeded() => LogoutSucceeded?.Invoke();

    public void ProcessRemoteLogoutEvent(pRemoteLogoutReason reason) => RemoteLogout?.Invoke(reason);

    public void ProcessUserAccountUpdatedEvent(pUserAccount account) => UserAccountUpdated?.Invoke(account);

    public void ProcessNicknameCorrectedEvent(string oldValue, string newValue) =>
        NicknameCorrected?.Invoke(oldValue, newValue);

    public void ProcessPingEvent(PingEvent e) => PingReceived?.Invoke(e);

    public void ProcessActionSucceededEvent(MessageType actionType) => ActionSucceeded?.Invoke(actionType);

    /// <summary>
    /// The analytics event is sent in either case: with its parameters when they can be read,
    /// otherwise by name alone and with a warning. An empty object counts as readable and gives an
    /// empty dictionary.
    /// </summary>
    public void ProcessLogEvent(pLogEvent e)
    {
        if (ReadParameters(e.Params) is { } parameters)
        {
            AnalyticsWrapper.LogEventWithParameters(e.EventType, parameters);
            return;
        }

        AnalyticsWrapper.LogEvent(e.EventType);
        Log.Warn("Unable to parse Json : " + e.Params);
    }

    // Maps and rooms

    public void ProcessRoomDataEvent(RoomDataEvent e) => RoomDataEvent?.Invoke(e);

    public void ProcessMapLeftEvent(MapLeftEvent e) => MapLeft?.Invoke(e);

    public void ProcessMapRegionsEvent(IReadOnlyList<pMapRegion> regions) => MapRegionsReceived?.Invoke(regions);

    public void ProcessRoomCreatedEvent(pRoom room) => RoomCreated?.Invoke(room);

    public void ProcessRoomListEvent(pRoomListType type, IReadOnlyList<pRoom> rooms) => RoomList?.Invoke(type, rooms);

    public void ProcessFoundRoomsEvent(IReadOnlyList<pRoom> rooms) => FoundRooms?.Invoke(rooms);

    // Chunks and blocks

    public void ProcessChunkDataEvent(Vector2i chunkPosition, pChunkDataEvent e)
    {
        // The block entities are changed in place before the event is raised, because subscribers
        // reach them through e and expect the same origin as in the chunk position beside it.
        foreach (var blockEntity in e.OpenBlockEntities)
            Convert(blockEntity);
        ChunkDataEvent?.Invoke(offset.ApplyOffset(chunkPosition), e);
    }

    /// <summary>
    /// The with expression makes a copy, so the caller's block keeps the server's chunk position.
    /// </summary>
    public void ProcessPutBlockEvent(BlockInfo block, long userId) =>
        ModifiedBlock?.Invoke(block with { ChunkPosition = offset.ApplyOffset(block.ChunkPosition) }, userId);

    public void ProcessBulkBlockUpdatesEvent(pChunkPosition chunkPosition, bool isStopped) =>
        BulkBlockUpdates?.Invoke(offset.ApplyOffset(chunkPosition), isStopped);

    /// <summary>
    /// Convert is an argument of the ?. call, so without a subscriber the entity isn't touched.
    /// </summary>
    public void ProcessBlockEntityOpenedEvent(pBlockEntity blockEntity) =>
        BlockEntityOpened?.Invoke(Convert(blockEntity));

    public void ProcessBlockEntityUpdatedEvent(pBlockEntity blockEntity) =>
        BlockEntityUpdated?.Invoke(Convert(blockEntity));

    public void ProcessExplosionEvent(pExplosionEvent e)
    {
        // The delegate is read once, so the check and the call below use the same subscribers even
        // if one leaves in between.
        if (Explosion is not { } notify)
            return;
        e.Position.ApplyOffset(offset);
        notify(e);
    }

    public void ProcessRentChunksSucceededEvent() => RentChunksSucceeded?.Invoke();

    public void ProcessRentedChunksEvent(IReadOnlyList<pRentedChunk> chunks) => RentedChunksUpdated?.Invoke(chunks);

    public void ProcessSetChunkTitleSucceededEvent() => SetChunkTitleSucceeded?.Invoke();

    // Players and entities

    public void ProcessMyPlayerUpdatedEvent(pPlayer player)
    {
        if (MyPlayerUpdated is not { } notify)
            return;
        // A player may come without a position; the update is passed on all the same.
        player.Position?.UnpackRotationAndApplyOffset(offset);
        notify(player);
    }

    // The chunk stays the server's here: the receiver first decides whether the origin has to move there.
    public void ProcessPositionChangedEvent(pMapPosition position) =>
        PositionChangedEventReceived?.Invoke(position.UnpackRotation());

    /// <summary>
    /// As with a changed position, only the rotation is unpacked here, and the receiver gets the
    /// server's chunk.
    /// </summary>
    public void ProcessTeleportSucceededEvent(pMapPosition position) =>
        TeleportSucceeded?.Invoke(position.UnpackRotation());

    public void ProcessPlayerMoveEvent(PlayerMoveEvent e)
    {
        if (EnemyMoved is not { } notify)
            return;
        // The position inside the event is converted in place and wrapped anew, while the other
        // parts of Move stay as they were. Subscribers therefore find the converted position in
        // both Move and Event.
        e.Move = e.Move with { MapPosition = new(e.Event.PlayerPosition.UnpackRotationAndApplyOffset(offset)) };
        notify(e);
    }

    public void ProcessEnemyUpdatedEvent(pPlayer player)
    {
        // Converted whether or not somebody listens, unlike the player's own update. The same
        // holds for the player list.
        player.Position?.UnpackRotationAndApplyOffset(offset);
        EnemyUpdated?.Invoke(player);
    }

    public void ProcessPlayerRemovedEvent(long userId) => EnemyRemoved?.Invoke(userId);

    public void ProcessPlayerListEvent(IReadOnlyList<pPlayer> players)
    {
        // The whole list is converted before the event, so no subscriber sees a mixture of
        // converted and unconverted players.
        foreach (var player in players)
            player.Position?.UnpackRotationAndApplyOffset(offset);
        PlayerListEvent?.Invoke(players);
    }

    public void ProcessMapEntityUpdatedEvent(MapEntityUpdatedEvent e)
    {
        if (MapEntityUpdated is not { } notify)
            return;
        var entity = e.Event.Entity;
        // Move gets the converted position as it does for a moving player, with its other parts
        // kept.
        e.Move = e.Move with { MapPosition = new(entity.Position.UnpackRotationAndApplyOffset(offset)) };
        // A projectile also carries the place it started from. It needs the same offset as the
        // current position, or the two would lie in different coordinates. Other entities have
        // none and skip this.
        entity.ProjectileEntity?.InitialPosition?.UnpackRotationAndApplyOffset(offset);
        notify(e);
    }

    public void ProcessMapEntityRemovedEvent(long id) => MapEntityRemoved?.Invoke(id);

    public void ProcessItemPickedUpEvent(long id, long consumerId) => ItemPickedUp?.Invoke(id, consumerId);

    public void ProcessEntityDamagedEvent(EntityDamagedEvent e) => EntityDamaged?.Invoke(e);

    public void ProcessSplashEvent(pSplashEvent e)
    {
        // Changes the event itself, before it is known whether somebody listens.
        e.Position.ApplyOffset(offset);
        Splash?.Invoke(e);
    }

    // Items

    public void ProcessInventoryUpdatedEvent(
        IReadOnlyList<int> slots, IReadOnlyList<pItemStack> stacks, bool breakingHappened) =>
        InventoryUpdated?.Invoke(slots, stacks, breakingHappened);

    public void ProcessPrivateChestUpdatedEvent(int slot, pItemStack stack) => PrivateChestUpdated?.Invoke(slot, stack);

    public void ChooseInventoryItemEvent() => ChooseInventoryItem?.Invoke();

    public void ProcessCraftingSucceededEvent() => CraftingSucceeded?.Invoke();

    public void ProcessMixItemsHintEvent(pMixItemsHintEvent e) => MixItemsHintReceived?.Invoke(e);

    public void ProcessTradeContractChangedEvent(pTradeEvent e) => TradingContractReceived?.Invoke(e);

    // Chat, clans and pictures

    public void ProcessProtoMapChatEvent(pPlayer? source, string message) =>
        ChatMessageReceived?.Invoke(source, message);

    public void ProcessPrivateChatEvent(pUser source, long targetUserId, string message) =>
        PrivateChatMessageReceived?.Invoke(source, targetUserId, message);

    public void ProcessClanChatReceivedEvent(pUser source, string message) => ClanChatReceived?.Invoke(source, message);

    public void ProcessMyClanUpdatedEvent(pClan clan) => MyClanUpdated?.Invoke(clan);

    public void ProcessClanMateUpdatedEvent(pUser mate) => ClanMateUpdated?.Invoke(mate);

    public void ProcessClanInvitationsEvent(IReadOnlyList<pClan> clans) => ClansInvitationsReceived?.Invoke(clans);

    public void ProcessClansListReceivedEvent(IReadOnlyList<pClan> clans, bool isFiltered) =>
        ClansListReceived?.Invoke(clans, isFiltered);

    public void ProcessImageLoadedEvent(ulong imageId, byte[] data) => ImageLoaded?.Invoke(imageId, data);

    // Progress and notices

    public void ProcessAchievementEvent(pTask task) => Notify(AchievementEvent, task);

    public void ProcessDailyTaskEvent(pTask task) => Notify(DailyTaskEvent, task);

    public void ProcessTaskRewardedEvent(pTaskRewardedEvent e) => TaskRewardedEvent?.Invoke(e);

    public void ProcessFestEvent(pFest? fest) => FestEvent?.Invoke(fest);

    public void ProcessLeaderboardEvent(pLeaderBoardEvent e) => LeaderboardEvent?.Invoke(e);

    public void ProcessGameOverEvent(pGameOverEvent? e) => GameOverEvent?.Invoke(e);

    public void ProcessTextMessageEvent(TextMessageEvent e) => TextMessageEvent?.Invoke(e);

    /// <summary>
    /// Calls the field because an event with its own add and remove can't be raised by its name.
    /// </summary>
    public void ProcessNotificationEvent(pNotificationEvent e) => _notificationMessage?.Invoke(e);

    /// <summary>
    /// Moves the entity's chunk to the client's origin and returns the same object, not a copy,
    /// which lets callers use it inside a call or ignore the result. An entity without a chunk
    /// position is returned unchanged.
    /// </summary>
    private pBlockEntity Convert(pBlockEntity blockEntity)
    {
        if (blockEntity.ChunkPosition is { } chunk)
        {
            // Both new coordinates are worked out from the old pair before either is written back.
            var moved = offset.ApplyOffset(chunk.X, chunk.Z);
            (chunk.X, chunk.Z) = (moved.X, moved.Z);
        }

        return blockEntity;
    }

    /// <summary>
    /// Shared by achievements and daily tasks. The caller passes the event's current subscribers,
    /// or null when there are none, and then the task stays unconverted.
    /// </summary>
    private void Notify(Action<pTask>? notify, pTask task)
    {
        if (notify == null)
            return;
        // Not every task has a target; one without it is passed on as it is.
        task.Target?.ApplyOffset(offset);
        notify(task);
    }

    /// <summary>
    /// Flattens a JSON object into strings, one entry for each top-level member. {"a":1,"b":"x"}
    /// gives a = "1" and b = "x", while a nested object or array is kept as its JSON text. Null
    /// means the text was malformed or its root wasn't an object, as with [1], and the caller then
    /// logs the event without parameters.
    /// </summary>
    private static Dictionary<string, string>? ReadParameters(string json)
    {
        try
        {
            // The document is disposed on leaving, so the values are turned into strings first and
            // no JsonElement gets out.
            using var document = JsonDocument.Parse(json);
            if (document.RootElement.ValueKind != JsonValueKind.Object)
                return null;
            var parameters = new Dictionary<string, string>();
            // Assigning through the indexer lets the last of several members with the same name
            // win, where Add would throw.
            foreach (var member in document.RootElement.EnumerateObject())
                parameters[member.Name] = member.Value.ToString();
            return parameters;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
