/*
 * Feeds protobuf messages through ProtoEventFactory into ProcessEventService and checks what comes
 * out: events, log lines, signals and converted positions. Receive wraps a payload in a pMessage,
 * has the factory create the event and lets it process itself on the dispatcher. Most listeners
 * write to _heard, so that list shows both what was notified and in which order. Signals go
 * through a main-thread executor and are heard only after a frame has run. Empty and Receive find
 * payloads by protobuf reflection, relying on a message type having the same number as its
 * payload's field.
 */
using Google.Protobuf;
using Voxmoor.Core.Tasks;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Network.Protobuf.Event.Friendship;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Tools.Map;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Network;

public sealed class DispatcherTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();
    private readonly CoordinatesOffsetService _offset = new();
    /// <summary>
    /// Shared by signal and event handlers, so the order between them can be checked too.
    /// </summary>
    private readonly List<string> _heard = [];
    private readonly ProcessEventService _dispatcher;

    public DispatcherTests()
    {
        var signals = new SignalBus();
        signals.Initialize(new MainThreadExecutor());
        // Writes the error as a number, so the expected text can be built from the test data.
        signals.Subscribe<ActionFailedSignal>(signal => _heard.Add($"signal {signal.ActionType} {(int)signal.Error}"));
        _dispatcher = new ProcessEventService(_offset, signals);
        // The origin that server positions are counted from: chunk (5, 5) becomes (5 - 3, 5 + 2) =
        // (2, 7) for the client.
        _offset.Initialize(new pChunkPosition { X = 3, Z = -2 }, true);
    }

    public void Dispose() => _log.Dispose();

    [Fact]
    public void EveryTypeWithAnEventIsDispatchedOrDroppedWithAWarning()
    {
        // Types that the client knows but doesn't act on.
        MessageType[] ignored =
        [
            MessageType.UploadChunkSucceededEvent, MessageType.UploadChunkFailedEvent, MessageType.PlayerTestEvent,
            MessageType.DialogEvent, MessageType.OpenBrowserEvent, MessageType.ShopUpdateMessage, (MessageType)222,
        ];
        foreach (var type in ignored)
        {
            // No event at all comes back, so nothing would reach the dispatcher.
            Assert.Null(new ProtoEventFactory().Create(new pMessage { Type = type }));
            // The undefined type 222 has no name, so its number is what the warning must contain.
            Assert.Contains(_log.Warnings, line => line.Contains(type.ToString()));
        }

        // All others take an empty payload without harm, or drop it when it lacks what it is about.
        var events = Enum.GetValues<MessageType>().Where(type => (int)type > 128).Except(ignored).ToList();
        // Types above 128 come from the server. A newly added one changes this count and has to be
        // sorted into one of the two groups.
        Assert.Equal(90, events.Count);
        foreach (var type in events)
            Receive(Empty(type));
    }

    /// <summary>
    /// The type alone decides which payload is read, so a block that comes with the type of a move
    /// is not used in its place.
    /// </summary>
    [Fact]
    public void AMissingPayloadCostsTheEventEvenWhenAnotherIsThere() => Assert.Null(
        new ProtoEventFactory().Create(new pMessage
        {
            Type = MessageType.PlayerMoveEvent,
            PutBlockEvent = new pPutBlockEvent(),
        }));

    // Handled in common: a log line, ActionFailed and the signal, then the event's own notification.
    [Theory]
    [InlineData(MessageType.ActionFailedEvent, 1, "Error", "common")]
    [InlineData(MessageType.ActionFailedEvent, 64, "Error", "common")]
    [InlineData(MessageType.ActionFailedEvent, 63, "Warn", "common")]
    [InlineData(MessageType.LoginFailedEvent, 7, "Warn", "common own")]
    [InlineData(MessageType.LoginFailedEvent, 56, "Error", "common")]
    [InlineData(MessageType.LoginFailedEvent, 1, "", "own")]
    [InlineData(MessageType.RegisterFailedEvent, 1, "", "own")]
    [InlineData(MessageType.TeleportFailedEvent, 63, "Warn", "common own")]
    [InlineData(MessageType.CraftingFailedEvent, 66, "Error", "common own")]
    [InlineData(MessageType.CraftingFailedEvent, 68, "Warn", "common own")]
    [InlineData(MessageType.HandActionFailedEvent, 12, "Warn", "common")]
    [InlineData(MessageType.HandActionFailedEvent, 5, "Error", "common")]
    [InlineData(MessageType.PutBlockFailedEvent, 8, "", "")]
    [InlineData(MessageType.PutBlockFailedEvent, 28, "Warn", "common own")]
    [InlineData(MessageType.PlayerMoveFailedEvent, 63, "", "")]
    [InlineData(MessageType.RestoreUserSessionFailedEvent, 1, "", "own")]
    [InlineData(MessageType.JoinMapFailedEvent, 93, "", "own")]
    [InlineData(MessageType.JoinMapFailedEvent, 10, "Error", "own")]
    [InlineData(MessageType.ChatFailedEvent, 15, "", "signal")]
    [InlineData(MessageType.UnsubscribeChunksFailedEvent, 71, "Warn", "common")]
    public void RefusalsAreHandledByTheTable(MessageType type, int error, string level, string expected)
    {
        _dispatcher.ActionFailed += (_, _) => _heard.Add("ActionFailed");
        _dispatcher.LoginFailed += Own;
        _dispatcher.RegisterFailed += Own;
        _dispatcher.TeleportFailed += Own;
        _dispatcher.CraftingFailed += Own;
        _dispatcher.PutBlockFailedEvent += Own;
        _dispatcher.RestoreSessionFailed += Own;
        _dispatcher.JoinMapFailed += Own;
        var payload = Empty(type);
        // Sets the error by field name, which lets one line serve every kind of failure. It needs
        // a payload with a field called error_code.
        payload.Descriptor.FindFieldByName("error_code").Accessor.SetValue(payload, (ActionError)error);
        // The general failure names the refused action in its payload, and the signal reports that
        // action instead of ActionFailedEvent.
        if (payload is pActionFailedEvent failed)
            failed.ActionType = (int)MessageType.HitEntityAction;
        Receive(payload);
        // The signal waits for the main thread; without this frame it would be missing from
        // _heard.
        _mainThread.Frame();

        var shown = type == MessageType.ActionFailedEvent ? MessageType.HitEntityAction : type;
        var signal = $"signal {shown} {error}";
        // The order matters: ActionFailed, then the event's own notification, then the signal. A
        // refused login with error 7 gives "ActionFailed", "own 7" and "signal LoginFailedEvent
        // 7".
        string[] heard = expected switch
        {
            "" => [],
            "own" => [$"own {error}"],
            "signal" => [signal],
            "common" => ["ActionFailed", signal],
            _ => ["ActionFailed", $"own {error}", signal],
        };
        Assert.Equal(heard, _heard);
        // Joining the levels checks the number of lines as well: two warnings would read
        // "WarnWarn", and an empty level means that nothing was logged.
        Assert.Equal(level, string.Concat(_log.Lines.Select(line => line.Level)));

        void Own(ActionError reason) => _heard.Add($"own {(int)reason}");
    }

    [Fact]
    public void AFailedFriendActionGoesToTheFriendList()
    {
        var friends = new Friends();
        _dispatcher.FriendsEventListener = friends;
        // The refused action selects the listener's method, here the one for chat.
        _dispatcher.ProcessActionFailedEvent(MessageType.FriendChatAction, ActionError.DoubleLogin, true);
        Assert.Equal(ActionError.DoubleLogin, friends.ChatError);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void PositionsBecomeTheClientsOnce()
    {
        pMapPosition? heard = null;
        _dispatcher.MyPlayerUpdated += player => heard = player.Position;
        Receive(new pMyPlayerUpdatedEvent { Player = new pPlayer { Position = Place(5, 5) } });
        // Chunk (5, 5) is moved by the origin once; a second time would give (-1, 9). The angles
        // 64 and 128 become 89 and 179, while the heading stays as sent.
        Assert.Equal(new pMapPosition { ChunkPosition = new() { X = 2, Z = 7 }, Yaw = 89, Pitch = 179, Heading = 30 }, heard);

        // The origin may have to move first, so only the angles are the client's.
        _dispatcher.TeleportSucceeded += position => heard = position;
        Receive(new pTeleportSucceededEvent { PlayerPosition = Place(10, 10) });
        // Still the server's chunk (10, 10); converted it would be (7, 12).
        Assert.Equal(new pMapPosition { ChunkPosition = new() { X = 10, Z = 10 }, Yaw = 89, Pitch = 179, Heading = 30 }, heard);

        PlayerMoveEvent? move = null;
        _dispatcher.EnemyMoved += e => move = e;
        Receive(new pPlayerMoveEvent { PlayerPosition = Place(5, 5) });
        // Chunk 2 times 16 blocks, as Place leaves the position inside the chunk at zero.
        Assert.Equal(32, move!.Move.WorldPosition.X);
        Assert.Equal((179f, 89f, 30, true), (move.Move.Pitch, move.Move.Yaw, move.Move.HeadYaw, move.Move.IsInstant));

        BlockInfo block = default;
        _dispatcher.ModifiedBlock += (info, _) => block = info;
        // The index 2434 is 1 * 2048 + 3 * 128 + 2, which gives x = 1, z = 3 and y = 2. Of the
        // packed value the low bits give 17 and the bits from 16 on give 3; the 15 from bit 24 on
        // doesn't show up in the BlockInfo.
        Receive(new pPutBlockEvent
        {
            ChunkPosition = new() { X = 5, Z = 5 },
            BlockIndex = 2434,
            BlockTdl = 17 | 3 << 16 | 15 << 24,
        });
        Assert.Equal(new BlockInfo(new Vector3i(1, 2, 3), new Vector2i(2, 7), 17, 3), block);

        pChunkDataEvent? chunk = null;
        _dispatcher.ChunkDataEvent += (position, data) =>
        {
            Assert.Equal(new Vector2i(2, 7), position);
            chunk = data;
        };
        // A block entity carries a chunk position of its own, which must be converted along with
        // that of the chunk.
        Receive(new pChunkDataEvent
        {
            ChunkPosition = new() { X = 5, Z = 5 },
            OpenBlockEntities = { new pBlockEntity { ChunkPosition = new() { X = 5, Z = 5 } } },
        });
        Assert.Equal(new pChunkPosition { X = 2, Z = 7 }, chunk!.OpenBlockEntities[0].ChunkPosition);
    }

    [Fact]
    public void APickedUpEntityIsNotRemoved()
    {
        _dispatcher.MapEntityRemoved += id => _heard.Add($"removed {id}");
        _dispatcher.ItemPickedUp += (id, consumer) => _heard.Add($"{consumer} took {id}");
        Receive(new pMapEntityRemovedEvent { Id = 5 });
        // A consumer turns the removal into a pick-up, and the plain removal is then not reported.
        Receive(new pMapEntityRemovedEvent { Id = 6, ConsumerId = 42 });
        Assert.Equal(["removed 5", "42 took 6"], _heard);
    }

    /// <summary>
    /// Takes the chunk as the server counts it. The angles are raw values from the wire, not
    /// degrees.
    /// </summary>
    private static pMapPosition Place(int x, int z) =>
        new() { ChunkPosition = new pChunkPosition { X = x, Z = z }, Yaw = 64, Pitch = 128, Heading = 30 };

    /// <summary>
    /// Parsing no bytes gives a message with all fields at their defaults. The type must have a
    /// payload field in pMessage, or the lookup finds nothing and this throws.
    /// </summary>
    private static IMessage Empty(MessageType type) =>
        pMessage.Descriptor.FindFieldByNumber((int)type).MessageType.Parser.ParseFrom([]);

    private void Receive(IMessage payload)
    {
        // Field 1 is the type and not a message, and asking it for its MessageType would throw, so
        // the number is checked first. Single requires that no two fields share a payload class.
        var field = pMessage.Descriptor.Fields.InFieldNumberOrder().Single(f =>
            f.FieldNumber > 1 && f.MessageType == payload.Descriptor);
        var message = new pMessage { Type = (MessageType)field.FieldNumber };
        field.Accessor.SetValue(message, payload);
        // A dropped event is null and simply reaches nobody.
        new ProtoEventFactory().Create(message)?.ProcessEvent(_dispatcher);
    }

    /// <summary>
    /// Remembers just the chat error; the other members exist to satisfy the interface.
    /// </summary>
    private sealed class Friends : IFriendsEventListener
    {
        public ActionError ChatError { get; private set; }

        public void Process(FriendshipRequestEvent e) { }
        public void Process(FriendshipReplyEvent e) { }
        public void Process(FriendUpdatedEvent e) { }
        public void Process(FriendshipCancelledEvent e) { }
        public void Process(FriendListEvent e) { }
        public void Process(FriendChatEvent e) { }
        public void Process(FindUserSucceededEvent e) { }
        public void ProcessCancelFriendshipFailed(ActionError error) { }
        public void ProcessChatFailed(ActionError error) => ChatError = error;
        public void ProcessFindUserFailed(ActionError error) { }
        public void ProcessReplyFailed(ActionError error) { }
        public void ProcessRequestFailed(ActionError error) { }
    }
}
