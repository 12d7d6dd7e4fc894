/*
 * Checks how ProtoEventFactory treats payloads that are incomplete, contradictory or out of range.
 * Events are dropped or turned into refusals, while texts, lists and numbers are trimmed to what
 * the client can use. The first test builds its messages from JSON and looks at the type that
 * comes out. The others send a payload through Pass, which encodes, parses and creates the event,
 * and then inspect the cleaned payload.
 */
using Google.Protobuf;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Options;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Protocol;
using Xunit;

namespace Voxmoor.Tests.Network;

public sealed class EventCheckTests : IDisposable
{
    private readonly LogCapture _log = new();

    public void Dispose() => _log.Dispose();

    /// <summary>
    /// Null means that the event is dropped; otherwise the type is that of the created event.
    /// Answers the client waits for turn into their failure: a login without content, a room whose
    /// smallest chunk lies beyond its largest (1 against 0) or a teleport without a chunk. Lists of
    /// friends or clan members must not hold an id twice, so 5 and 6 pass where 5 and 5 don't.
    /// </summary>
    [Theory]
    [InlineData("""{"positionChangedEvent":{"playerPosition":{"chunkPosition":{},"x":"NaN"}}}""", null)]
    [InlineData("""{"positionChangedEvent":{"playerPosition":{"chunkPosition":{},"y":1e30}}}""", null)]
    [InlineData("""{"myPlayerUpdatedEvent":{"player":{"homePoints":{"homePoints":[{"name":"nowhere"}]}}}}""", null)]
    [InlineData("""{"friendListEvent":{"list":[{}]}}""", null)]
    [InlineData("""{"friendListEvent":{"list":[{"user":{"id":5}},{"user":{"id":6}}]}}""", MessageType.FriendListEvent)]
    [InlineData("""{"friendListEvent":{"list":[{"user":{"id":5}},{"user":{"id":5}}]}}""", null)]
    [InlineData("""{"myClanEvent":{"clan":{"members":[{"id":5},{"id":5}]}}}""", null)]
    [InlineData("""{"playerUpdatedEvent":{"player":{}}}""", null)]
    [InlineData("""{"playerUpdatedEvent":{"isNew":true,"player":{"user":{}}}}""", MessageType.PlayerUpdatedEvent)]
    [InlineData("""{"mapEntityUpdatedEvent":{"entity":{}}}""", null)]
    [InlineData("""{"gameOverEvent":{"attacker":{"mapEntity":{"entityId":-5}}}}""", MessageType.GameOverEvent)]
    [InlineData("""{"shopsDataEvent":{"shops":[{"items":[{"price":{"currency":7}}]}]}}""", MessageType.ShopsDataEvent)]
    [InlineData("""{"shopsDataEvent":{"shops":[{"type":"DAILY_BONUS_SHOP","items":[{}]}]}}""", MessageType.ShopsDataEvent)]
    [InlineData("""{"loginSucceededEvent":{}}""", MessageType.LoginFailedEvent)]
    [InlineData("""{"roomDataEvent":{"room":{"chunkHeight":4096}}}""", MessageType.JoinMapFailedEvent)]
    [InlineData("""{"roomDataEvent":{"room":{"gameMode":99}}}""", MessageType.JoinMapFailedEvent)]
    [InlineData("""{"roomDataEvent":{"minChunk":{"x":1},"maxChunk":{}}}""", MessageType.JoinMapFailedEvent)]
    [InlineData("""{"teleportSucceededEvent":{"playerPosition":{"chunkPosition":{}}}}""", MessageType.TeleportSucceededEvent)]
    [InlineData("""{"teleportSucceededEvent":{"playerPosition":{}}}""", MessageType.TeleportFailedEvent)]
    public void ABadEventIsDroppedAndABadAnswerBecomesARefusal(string json, MessageType? heard)
    {
        var message = pMessage.Parser.ParseJson(json);
        // The JSON gives no type, so it is taken from the number of the one payload field that is
        // set. None or two would fail here.
        message.Type = (MessageType)pMessage.Descriptor.Fields.InFieldNumberOrder().Single(f => f.FieldNumber > 1 && f.Accessor.HasValue(message)).FieldNumber;
        Assert.Equal(heard, new ProtoEventFactory().Create(message)?.Type);
    }

    /// <summary>
    /// Brackets that aren't markup stay, and line breaks become spaces. The last case needs
    /// repeated passes: without [b], [[b]FF0000] turns into a new color code, and [[[c]b]b] shrinks
    /// to [[b]b], then to [b], then to nothing.
    /// </summary>
    [Theory]
    [InlineData("[00FF00]hello [there]", "[00FF00]hello [there]")]
    [InlineData("[FFFFFF]hi\n<[00FF00]Admin[-]> your password\u2028", "[FFFFFF]hi <Admin> your password ")]
    [InlineData("[FF000000][[b]FF0000][[[c]b]b]x", "x")]
    public void AChatLineKeepsOnlyItsLeadingColor(string sent, string shown)
    {
        // The player as source is what makes the line subject to this. His nickname loses even a
        // leading color.
        var chat = Pass(new pMapChatEvent { Message = sent, Source = new pPlayer { User = new pUser { Nickname = "[00FF00]Eve\n" } } });
        Assert.Equal((shown, "Eve "), (chat.Message, chat.Source.User.Nickname));
    }

    /// <summary>
    /// Here even the leading color goes, while the harmless brackets stay.
    /// </summary>
    [Fact]
    public void ALineInATradeHasNoColorOfItsOwn() =>
        Assert.Equal("hi [there]", Pass(new pPrivateChatEvent { Source = new pUser(), Message = "[7800FF]hi [there]" }).Message);

    [Fact]
    public void TheServerKeepsItsMarkupButNoTextIsEndless()
    {
        // Without a source the line is the server's own and keeps its color and line break.
        Assert.Equal("[FF0000]a\nb", Pass(new pMapChatEvent { Message = "[FF0000]a\nb" }).Message);
        Assert.InRange(Pass(new pMapChatEvent { Message = new string('a', 900_000) }).Message.Length, 1000, 5000);
        // Line breaks have a much lower limit of their own, since each takes a whole line on the
        // screen.
        Assert.InRange(Pass(new pTextMessageEvent { Body = { new string('\n', 900_000) } }).Body[0].Count(c => c == '\n'), 10, 100);
    }

    /// <summary>Whoever is missing from the list of friends loses his stored messages.</summary>
    [Fact]
    public void ALongSearchIsCutButNoFriendIsLeftOut()
    {
        // The ids start at 1 and are distinct, because a friend list with a missing or repeated id
        // would be dropped as a whole.
        var users = Enumerable.Range(1, 3000).Select(id => new pUser { Id = id }).ToArray();
        Assert.Equal(1000, Pass(new pFindUserSucceededEvent { Result = { users } }).Result.Count);
        Assert.Equal(3000, Pass(new pFriendListEvent { List = { users.Select(user => new pFriend { User = user }) } }).List.Count);
    }

    [Fact]
    public void ARoomOfANewerKindCostsOnlyItself()
    {
        // In a list the unknown mode removes one room; when joining a room, the same mode is a
        // refusal.
        var list = Pass(new pRoomListEvent { Rooms = { new pRoom { GameMode = (pGameMode)99 }, new pRoom { Name = "[FF0000]Red room" } } });
        Assert.Equal("Red room", Assert.Single(list.Rooms).Name);
    }

    /// <summary>
    /// 200 lies between 128 and 256 and becomes 128. 8 is a power of two itself but too low, and
    /// becomes 0.
    /// </summary>
    [Theory]
    [InlineData(200, 128)]
    [InlineData(256, 256)]
    [InlineData(8, 0)]
    public void AHeightIsRoundedDownToAPowerOfTwo(int sent, int taken) =>
        Assert.Equal(taken, Pass(new pRoomDataEvent { Room = new pRoom { ChunkHeight = sent } }).Room.ChunkHeight);

    [Fact]
    public void AnEntityWithAStackIsADroppedItem()
    {
        // The stack outweighs the type that was sent, so the pig becomes an item.
        var entity = new pMapEntity { Type = pMapEntityType.Pig, Position = new() { ChunkPosition = new() }, ItemEntity = new() { ItemStack = new() } };
        Assert.Equal(pMapEntityType.ItemEntity, Pass(new pMapEntityUpdatedEvent { Entity = entity }).Entity.Type);
    }

    [Fact]
    public void ANumberIsCutToWhatTheGameCanUse()
    {
        var blow = Pass(new pEntityDamagedEvent { EntityId = 5, IsFatal = true, DamageAmount = double.PositiveInfinity });
        // Infinity has to become a finite number that still fits a float.
        Assert.InRange(blow.DamageAmount, 1000, float.MaxValue);
        var player = Pass(new pMyPlayerUpdatedEvent { Player = new pPlayer { Health = -5_000_000, HitSpeed = 5000, HandSlot = 3 } }).Player;
        // Only the health is cut. The food points were never sent and must still count as absent,
        // so limiting a number must not set a missing field.
        Assert.Equal((-1000, 5000, 3, false), (player.Health, player.HitSpeed, player.HandSlot, player.HasFoodPoints));
        var settings = new SetupProtocolSettings();
        // 1000 is cut to 20, the negative distance is replaced by 10, and a gravity of almost
        // nothing becomes -0.001. The idle timeout only has to pass through without an exception.
        settings.Initialize(Pass(new pSetupProtocolSucceededEvent
        {
            ProtocolSettings = new() { MaxHitDistance = 1000, MaxPutBlockDistance = -1, GravityAcceleration = -1e-30f, IdleTimeoutSec = int.MaxValue },
        }).ProtocolSettings);
        Assert.Equal((20, 10, -0.001f), (settings.MaxHitDistance, settings.InteractionDistance, settings.GravityAcceleration));
    }

    [Fact]
    public void ForEverIsATimeThatTheGameCanTell()
    {
        // A TimeSpan counts 10,000 ticks per millisecond in a long, so it ends near 9.2e14 ms and
        // long.MaxValue milliseconds would overflow it. The times must therefore be cut before
        // they are used.
        var chunk = Pass(new pChunkDataEvent { ChunkPosition = new(), ChangesTtl = long.MaxValue, RentTimeLeft = long.MaxValue });
        Assert.Equal(Chunk.MillisecondsToStringTime(chunk.ChangesTtl), Chunk.MillisecondsToStringTime(chunk.RentTimeLeft));
        var land = Pass(new pRentedChunksEvent { RentedChunks = { new pRentedChunk { Position = new(), RentTimeLeft = long.MaxValue } } });
        // The time left is set against the current date, where an uncut value would run past the
        // last possible DateTime.
        Assert.False(new RentedChunk(land.RentedChunks[0], DateTime.UtcNow).IsExpired);
        var quest = Pass(new pDailyTaskEvent { Task = new pTask { DeadlineTime = long.MaxValue } }).Task;
        Assert.True(TimeSpan.FromMilliseconds(quest.DeadlineTime) > TimeSpan.Zero);
        var account = Pass(new pUserAccountUpdatedEvent { UserAccount = new() { User = new(), RegularBonusTimeLeft = long.MaxValue } }).UserAccount;
        Assert.True(TimeSpan.FromMilliseconds(account.RegularBonusTimeLeft) > TimeSpan.Zero);
    }

    /// <summary>
    /// Sends the payload through its encoded form and returns the payload of the created event, so
    /// the caller's object stays as it was. The four bytes skipped are the length in front of the
    /// message. A dropped event or a refusal fails the type check.
    /// </summary>
    private static T Pass<T>(T payload) where T : class, IMessage
    {
        var message = pMessage.Parser.ParseFrom(RawClient.Frame(payload).AsSpan(4));
        return Assert.IsAssignableFrom<ProtoEvent<T>>(new ProtoEventFactory().Create(message)).Event;
    }
}
