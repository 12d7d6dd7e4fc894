/*
 * Turns a received envelope into the event object that the rest of the client works with. Create
 * looks up the envelope's type in one static table of constructors, has EventCheck look for a
 * fault in the content, and only then builds the event and stamps the type on it. A faulty message
 * is replaced by a refusal if EventCheck has one for its type, and that refusal takes the same
 * path through Create. In the other cases the message is logged and dropped, and the caller gets
 * null. The table is filled once and only read afterwards, and the factory keeps no state between
 * calls.
 */
using Voxmoor.Model.Network.Protobuf.Checks;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Network.Protobuf.Event.Clans;
using Voxmoor.Model.Network.Protobuf.Event.Friendship;
using Voxmoor.Model.Network.Protobuf.Event.Trading;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>
/// To support a new event, add an entry that pairs its MessageType with the payload property of the
/// same kind. A wrong pairing still compiles if the constructor accepts that payload's type, and
/// the property of an absent payload yields null. The table is filled through the indexer, so a
/// type entered twice raises no error: the later entry silently replaces the earlier one. Class
/// names don't always follow the type's name, as with FoundRoomListEvent, which becomes
/// FoundRoomsEvent, or RestoreUserSessionFailedEvent, which becomes RestoreSessionFailedEvent.
/// </summary>
public sealed class ProtoEventFactory : IProtoEventFactory
{
    // Only the payload that the type names is read, whatever else the envelope holds.
    private static readonly Dictionary<MessageType, Func<pMessage, ProtoEvent>> Creators = new()
    {
        [MessageType.PlayerMoveEvent] = m => new PlayerMoveEvent(m.PlayerMoveEvent),
        [MessageType.PutBlockEvent] = m => new PutBlockEvent(m.PutBlockEvent),
        [MessageType.ChunkDataEvent] = m => new ChunkDataEvent(m.ChunkDataEvent),
        [MessageType.SetupProtocolSucceededEvent] = m => new SetupProtocolSucceededEvent(m.SetupProtocolSucceededEvent),
        [MessageType.SetupProtocolFailedEvent] = m => new SetupProtocolFailedEvent(m.SetupProtocolFailedEvent),
        [MessageType.LoginSucceededEvent] = m => new LoginSucceededEvent(m.LoginSucceededEvent),
        [MessageType.LoginFailedEvent] = m => new LoginFailedEvent(m.LoginFailedEvent),
        [MessageType.JoinMapFailedEvent] = m => new JoinMapFailedEvent(m.JoinMapFailedEvent),
        [MessageType.ActionFailedEvent] = m => new ActionFailedEvent(m.ActionFailedEvent),
        [MessageType.LeaderBoardEvent] = m => new LeaderboardEvent(m.LeaderBoardEvent),
        [MessageType.PlayerUpdatedEvent] = m => new PlayerUpdatedEvent(m.PlayerUpdatedEvent),
        [MessageType.PlayerRemovedEvent] = m => new PlayerRemovedEvent(m.PlayerRemovedEvent),
        [MessageType.PingEvent] = m => new PingEvent(m.PingEvent),
        [MessageType.RegisterSucceededEvent] = m => new RegisterSucceededEvent(m.RegisterSucceededEvent),
        [MessageType.RegisterFailedEvent] = m => new RegisterFailedEvent(m.RegisterFailedEvent),
        [MessageType.MapChatEvent] = m => new MapChatEvent(m.MapChatEvent),
        [MessageType.ChatFailedEvent] = m => new ChatFailedEvent(m.ChatFailedEvent),
        [MessageType.SubscribeChunksFailedEvent] = m => new SubscribeChunksFailedEvent(m.SubscribeChunksFailedEvent),
        [MessageType.HandActionFailedEvent] = m => new HandActionFailedEvent(m.HandActionFailedEvent),
        [MessageType.PositionChangedEvent] = m => new PositionChangedEvent(m.PositionChangedEvent),
        [MessageType.PutBlockFailedEvent] = m => new PutBlockFailedEvent(m.PutBlockFailedEvent),
        [MessageType.PlayerMoveFailedEvent] = m => new PlayerMoveFailedEvent(m.PlayerMoveFailedEvent),
        [MessageType.LogoutSucceededEvent] = m => new LogoutSucceededEvent(m.LogoutSucceededEvent),
        [MessageType.RemoteLogoutEvent] = m => new RemoteLogoutEvent(m.RemoteLogoutEvent),
        [MessageType.RestoreUserSessionSucceededEvent] =
            m => new RestoreSessionSucceededEvent(m.RestoreUserSessionSucceededEvent),
        [MessageType.RestoreUserSessionFailedEvent] =
            m => new RestoreSessionFailedEvent(m.RestoreUserSessionFailedEvent),
        [MessageType.UserAccountUpdatedEvent] = m => new UserAccountUpdatedEvent(m.UserAccountUpdatedEvent),
        [MessageType.MapLeftEvent] = m => new MapLeftEvent(m.MapLeftEvent),
        [MessageType.RentChunksSucceededEvent] = m => new RentChunksSucceededEvent(m.RentChunksSucceededEvent),
        [MessageType.RentChunksFailedEvent] = m => new RentChunksFailedEvent(m.RentChunksFailedEvent),
        [MessageType.NotificationEvent] = m => new NotificationEvent(m.NotificationEvent),
        [MessageType.MixItemsHintEvent] = m => new MixItemsHintEvent(m.MixItemsHintEvent),
        [MessageType.ImageLoadedEvent] = m => new ImageLoadedEvent(m.ImageLoadedEvent),
        [MessageType.ClanInvitationsEvent] = m => new ClanInvitationsEvent(m.ClanInvitationsEvent),
        [MessageType.UseBlockFailedEvent] = m => new UseBlockFailedEvent(m.UseBlockFailedEvent),
        [MessageType.TeleportSucceededEvent] = m => new TeleportSucceededEvent(m.TeleportSucceededEvent),
        [MessageType.TeleportFailedEvent] = m => new TeleportFailedEvent(m.TeleportFailedEvent),
        [MessageType.ClansListEvent] = m => new ClansListEvent(m.ClansListEvent),
        [MessageType.ChooseInventoryItemEvent] = m => new ChooseInventoryItemEvent(m.ChooseInventoryItemEvent),
        [MessageType.TextMessageEvent] = m => new TextMessageEvent(m.TextMessageEvent),
        [MessageType.ExplosionEvent] = m => new ExplosionEvent(m.ExplosionEvent),
        [MessageType.UnsubscribeChunksFailedEvent] =
            m => new UnsubscribeChunksFailedEvent(m.UnsubscribeChunksFailedEvent),
        [MessageType.TaskRewardedEvent] = m => new TaskRewardedEvent(m.TaskRewardedEvent),
        [MessageType.NicknameCorrectedEvent] = m => new NicknameCorrectedEvent(m.NicknameCorrectedEvent),
        [MessageType.FindUserSucceededEvent] = m => new FindUserSucceededEvent(m.FindUserSucceededEvent),
        [MessageType.FriendshipRequestEvent] = m => new FriendshipRequestEvent(m.FriendshipRequestEvent),
        [MessageType.FriendshipReplyEvent] = m => new FriendshipReplyEvent(m.FriendshipReplyEvent),
        [MessageType.FriendshipCancelledEvent] = m => new FriendshipCancelledEvent(m.FriendshipCancelledEvent),
        [MessageType.FriendUpdatedEvent] = m => new FriendUpdatedEvent(m.FriendUpdatedEvent),
        [MessageType.FriendListEvent] = m => new FriendListEvent(m.FriendListEvent),
        [MessageType.FriendChatEvent] = m => new FriendChatEvent(m.FriendChatEvent),
        [MessageType.PrivateChestUpdatedEvent] = m => new PrivateChestUpdatedEvent(m.PrivateChestUpdatedEvent),
        [MessageType.MyClanEvent] = m => new MyClanEvent(m.MyClanEvent),
        [MessageType.BlockEntityOpenedEvent] = m => new BlockEntityOpenedEvent(m.BlockEntityOpenedEvent),
        [MessageType.InventoryUpdatedEvent] = m => new InventoryUpdatedEvent(m.InventoryUpdatedEvent),
        [MessageType.OpenBlockEntityFailedEvent] = m => new OpenBlockEntityFailedEvent(m.OpenBlockEntityFailedEvent),
        [MessageType.TradeEvent] = m => new TradeEvent(m.TradeEvent),
        [MessageType.RoomDataEvent] = m => new RoomDataEvent(m.RoomDataEvent),
        [MessageType.MapEntityRemovedEvent] = m => new MapEntityRemovedEvent(m.MapEntityRemovedEvent),
        [MessageType.MapEntityUpdatedEvent] = m => new MapEntityUpdatedEvent(m.MapEntityUpdatedEvent),
        [MessageType.MyPlayerUpdatedEvent] = m => new MyPlayerUpdatedEvent(m.MyPlayerUpdatedEvent),
        [MessageType.EntityDamagedEvent] = m => new EntityDamagedEvent(m.EntityDamagedEvent),
        [MessageType.ClanChatEvent] = m => new ClanChatEvent(m.ClanChatEvent),
        [MessageType.BlockEntityUpdatedEvent] = m => new BlockEntityUpdatedEvent(m.BlockEntityUpdatedEvent),
        [MessageType.PickItemFailedEvent] = m => new PickItemFailedEvent(m.PickItemFailedEvent),
        [MessageType.ClanMateEvent] = m => new ClanMateEvent(m.ClanMateEvent),
        [MessageType.CraftingSucceededEvent] = m => new CraftingSucceededEvent(m.CraftingSucceededEvent),
        [MessageType.PlayerListEvent] = m => new PlayerListEvent(m.PlayerListEvent),
        [MessageType.ShopsDataEvent] = m => new ShopsDataEvent(m.ShopsDataEvent),
        [MessageType.CraftingFailedEvent] = m => new CraftingFailedEvent(m.CraftingFailedEvent),
        [MessageType.SetChunkTitleSucceededEvent] = m => new SetChunkTitleSucceededEvent(m.SetChunkTitleSucceededEvent),
        [MessageType.SetChunkTitleFailedEvent] = m => new SetChunkTitleFailedEvent(m.SetChunkTitleFailedEvent),
        [MessageType.LeaveMapFailedEvent] = m => new LeaveMapFailedEvent(m.LeaveMapFailedEvent),
        [MessageType.MoveItemsFailedEvent] = m => new MoveItemsFailedEvent(m.MoveItemsFailedEvent),
        [MessageType.SplashEvent] = m => new SplashEvent(m.SplashEvent),
        [MessageType.MapRegionsEvent] = m => new MapRegionsEvent(m.MapRegionsEvent),
        [MessageType.BulkBlockUpdatesEvent] = m => new BulkBlockUpdatesEvent(m.BulkBlockUpdatesEvent),
        [MessageType.RoomCreatedEvent] = m => new RoomCreatedEvent(m.RoomCreatedEvent),
        [MessageType.AchievementEvent] = m => new AchievementEvent(m.AchievementEvent),
        [MessageType.RoomListEvent] = m => new RoomListEvent(m.RoomListEvent),
        [MessageType.FoundRoomListEvent] = m => new FoundRoomsEvent(m.FoundRoomListEvent),
        [MessageType.PrivateChatEvent] = m => new PrivateChatEvent(m.PrivateChatEvent),
        [MessageType.ActionSucceededEvent] = m => new ActionSucceededEvent(m.ActionSucceededEvent),
        [MessageType.FestEvent] = m => new FestEvent(m.FestEvent),
        [MessageType.PurchaseSucceededEvent] = m => new PurchaseSucceededEvent(m.PurchaseSucceededEvent),
        [MessageType.PurchaseFailedEvent] = m => new PurchaseFailedEvent(m.PurchaseFailedEvent),
        [MessageType.RentedChunksEvent] = m => new RentedChunksEvent(m.RentedChunksEvent),
        [MessageType.LogEvent] = m => new LogEvent(m.LogEvent),
        [MessageType.DailyTaskEvent] = m => new DailyTaskEvent(m.DailyTaskEvent),
        [MessageType.GameOverEvent] = m => new GameOverEvent(m.GameOverEvent),
    };

    /// <summary>
    /// Null has two causes here, and callers must be ready for both: the type has no entry in the
    /// table, or the content is at fault and there is no refusal to stand in for it. Neither case
    /// throws, so one such message doesn't by itself end the reading of the connection. The log
    /// tells the two apart. The event that comes back may also have another type than the message
    /// that went in, namely that of the refusal.
    /// </summary>
    public ProtoEvent? Create(pMessage message)
    {
        // The lookup comes first, so a type without an entry never reaches the content check and
        // leaves a single warning. It also makes sure that a creator is at hand before any more
        // work is done on the message.
        if (!Creators.TryGetValue(message.Type, out var create))
        {
            // A type that the client leaves out on purpose and one that it has never heard of look
            // the same here. Both are logged as a warning each time such a message arrives.
            Log.Warn($"No event class is mapped to {message.Type}. The message is ignored");
            return null;
        }

        // The check has to run before the creator, because the creators hand the payload to the
        // constructor as it is, without a look at it. FindFault answers null when it has nothing
        // to object to; any other answer is the reason, and it goes into the log.
        if (EventCheck.FindFault(message) is { } fault)
        {
            Log.Warn($"{message.Type} is ignored: {fault}");
            // Code that waits for an answer would otherwise hear nothing when the answer is
            // dropped. For example, if a refusal is given in place of a faulty success event, the
            // caller receives the refusal's event and can stop waiting. The refusal needs an entry
            // in the table too and has to pass FindFault itself. It must not lead back to a faulty
            // refusal of its own kind, or the recursion would not end.
            return EventCheck.RefusalInPlaceOf(message.Type) is { } refusal ? Create(refusal) : null;
        }

        // From here on the message has a known type and no fault was found in it. An exception
        // from the event's constructor isn't caught here and reaches whoever called Create.
        var protoEvent = create(message);
        // The type is set after construction, so an event's constructor can't rely on it yet.
        // Setting it in this one place spares each entry of the table from repeating its own key.
        protoEvent.Type = message.Type;
        return protoEvent;
    }
}
