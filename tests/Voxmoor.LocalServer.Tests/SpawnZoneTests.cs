/*
 * Checks what a spawn zone forbids and which land lies beyond it: monsters, digging and blasts,
 * fights with newcomers, treasure hints, teleports and rented land. A test lets players enter
 * through the fixture, sends requests as a client and awaits the answering event, or works on the
 * game state directly in Loop.Ask. The tests of the class share one server, so a player's name is
 * used by one test here. Outside gives the tests a place beyond the zone.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class SpawnZoneTests(SpawnZoneFixture fixture) : IClassFixture<SpawnZoneFixture>
{
    private GameThread Loop => fixture.Server.Realm.Loop;

    [Fact]
    public async Task MonstersStayOutsideAndNothingIsDugOrBlownUp()
    {
        var (client, player) = await fixture.Enter("sheltered");
        await using var _ = client;
        // The block under the player's feet right after he enters, so it lies within the zone.
        var (room, ground) = (player.Room, player.Place.Block.Down);
        await client.Send(new pPutBlockAction { ChunkPosition = ground.Chunk.ToMessage(), BlockIndex = ground.Index });
        Assert.Equal(ActionError.PermissionDenied, (await client.Expect<pPutBlockFailedEvent>()).ErrorCode);

        await Loop.Ask(() =>
        {
            var outside = Outside(room);
            var zombie = new Mob(room, MobKind.All[pMapEntityType.Zombie], outside);
            // The monster starts outside and heads for the player a hundred times. If it is still
            // outside at the end, the border held it, not a lack of steps.
            for (var step = 0; step < 100; step++)
                zombie.Walk(player.Place.X, player.Place.Z, 2);
            Assert.False(room.SpawnZone.Contains(zombie.Place));

            // A hit and then a blast at the player's own place. Full health, and ground that has
            // not become block 0, show that neither had an effect.
            player.Vitals.Hurt(5, pDamageType.Shot, zombie);
            room.Explosions.Explode(player.Place, 4, null);
            Assert.Equal((Vitals.Most, false), (player.Vitals.Health, player.IsPrey));
            Assert.NotEqual(0, room.Chunks[ground].Id);
            Assert.True(room.IsNear(player.Place, Ids.EnderChestId));
            return 0;
        });
    }

    [Fact]
    public async Task NewbiesAreNotHitUntilTheyHavePlayedAWhile()
    {
        var (client, bully) = await fixture.Enter("bully");
        var (other, newbie) = await fixture.Enter("newbie");
        await using var _ = client;
        await using var __ = other;
        await client.Expect<pPlayerUpdatedEvent>(e => e.IsNew && e.Player.User.Id == other.Id && e.Player.Level == 1);
        await client.Expect<pPlayerUpdatedEvent>(e => e.Player.Gesture == HandGesture.MapJoined);
        // The newcomer strikes first here, so the rule also binds the one it shelters. He gets a
        // text to read and then the code.
        await other.Send(new pHitEntityAction { EntityId = client.Id, ChunkPosition = bully.Place.Chunk.ToMessage() });
        await other.Expect<pTextMessageEvent>(e => e.Body.Contains("New players can't fight other players yet"));
        Assert.Equal(ActionError.NewbieRestriction, (await other.Expect<pActionFailedEvent>()).ErrorCode);
        await Loop.Ask(() =>
        {
            // Both leave the zone first. Otherwise the zone alone would forbid the fight and the
            // playing time would prove nothing.
            bully.Place = newbie.Place = Outside(bully.Room);
            bully.Account.CountStats(stats => stats.SecondsPlayed = 600);
            // 600 seconds for the bully alone are not enough: both sides need them, as the next
            // two lines show.
            Assert.False(bully.Room.MayFight(bully, newbie));
            newbie.Account.CountStats(stats => stats.SecondsPlayed = 600);
            Assert.True(bully.Room.MayFight(bully, newbie));
            // One of the two standing in the zone is enough to forbid the fight again.
            newbie.Place = bully.Room.SpawnPlace;
            Assert.False(bully.Room.MayFight(bully, newbie));
            return 0;
        });
    }

    [Fact]
    public async Task NobodyHearsOfATreasureBeforeHeHasHadTimeToMakeTools()
    {
        var (client, player) = await fixture.Enter("beginner");
        await using var _ = client;
        var treasure = player.Room.Treasure;
        // Hiding may fail, so it is tried up to 500 times. Any stops at the first success, so one
        // treasure is hidden.
        Assert.True(await Loop.Ask(() => Enumerable.Range(0, 500).Any(_ => treasure.TryToHide(player.Place))));
        await Loop.Ask(() =>
        {
            // A marker, sent before the announcement. It must be the first text to arrive below;
            // had the hiding itself been announced, the sign post would come before it.
            player.Send(new pTextMessageEvent { Body = { "ten minutes later" } });
            player.Account.CountStats(stats => stats.SecondsPlayed = 600);
            treasure.Announce(player);
            return 0;
        });
        Assert.Equal("ten minutes later", (await client.Expect<pTextMessageEvent>()).Body.Single());
        Assert.Equal(pTextMessageType.SignPost, (await client.Expect<pTextMessageEvent>()).Type);
    }

    [Fact]
    public async Task AnOnlookerIsShownTheNearerEndOfATeleport()
    {
        var (client, onlooker) = await fixture.Enter("onlooker");
        var (other, traveller) = await fixture.Enter("traveller");
        await using var _ = client;
        await using var __ = other;
        await client.Expect<pPlayerUpdatedEvent>(e => e.IsNew && e.Player.User.Id == other.Id);
        // The onlooker stays where he is. Going away, the traveller's start is the nearer end and
        // shows TeleportOut; coming back, his goal is, and it shows TeleportIn.
        foreach (var (goal, gesture) in new[] { (Outside(onlooker.Room), HandGesture.TeleportOut), (onlooker.Place, HandGesture.TeleportIn) })
        {
            await Loop.Ask(() =>
            {
                traveller.Room.Travel.Teleport(traveller, goal);
                return 0;
            });
            var shown = await client.Expect<pPlayerUpdatedEvent>(e =>
                e.Player.User.Id == other.Id && e.Player.Gesture is HandGesture.TeleportOut or HandGesture.TeleportIn);
            Assert.Equal(gesture, shown.Player.Gesture);
        }
    }

    [Fact]
    public async Task FreeLandLiesOutsideAndReturnsToNatureUnlessItIsRented()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "settler");
        await client.JoinAsync(RoomKind.Creative, radius: 0);
        var player = await Loop.Ask(() => fixture.Server.Realm.Online[client.Id].Player!);
        var room = player.Room;
        await client.Send(new pRentChunksAction { ChunkPositions = { player.Place.Chunk.ToMessage() }, Days = 1 });
        Assert.Equal(ActionError.PermissionDenied, (await client.Expect<pRentChunksFailedEvent>()).ErrorCode);

        // The chunk of arrival could not be rented, so the server is asked for one that can be,
        // and its answer tells where that is.
        await client.Send(new pTeleportAction { NeedsWritableChunk = true });
        var rented = Place.Of((await client.Expect<pTeleportSucceededEvent>()).PlayerPosition).Block;
        await client.Send(new pRentChunksAction { ChunkPositions = { rented.Chunk.ToMessage() }, Days = 1 });
        await client.Expect<pRentChunksSucceededEvent>();

        await using var stranger = await RawClient.LogInAsync(fixture.Server, "stranger");
        await stranger.JoinAsync(RoomKind.Creative, radius: 0);
        await stranger.Send(new pTeleportAction { TargetChunkPosition = rented.Chunk.ToMessage() });
        Assert.Equal(ActionError.PrivateChunkRestriction, (await stranger.Expect<pTeleportFailedEvent>()).ErrorCode);

        await Loop.Ask(() =>
        {
            // Both lie far from the spawn place. They differ only in when they are changed,
            // between the two calls of Age.
            BlockPos old = new(400, 120, 400), young = new(-400, 120, 400);
            var changes = fixture.Server.Realm.Accounts.Book.FreeLandChanges;
            room.Edits.Set(rented, Ids.GlassId, 0, player.Id);
            room.Edits.Set(old, Ids.GlassId, 0, player.Id);
            // Age moves the recorded times back instead of waiting. In all, old and rented become
            // TimeToLive + 1 day old and young 2 days. So old turns to air, young is not due yet,
            // and rented is overdue but stays because of its renter.
            Age(FreeLand.TimeToLive - Clock.Day);
            room.Edits.Set(young, Ids.GlassId, 0, player.Id);
            Age(2 * Clock.Day);
            room.FreeLand!.Renew();

            Assert.Equal([Ids.GlassId, Ids.AirId, Ids.GlassId], [room.Chunks[rented].Id, room.Chunks[old].Id, room.Chunks[young].Id]);
            // About TimeToLive - 2 days are left. The range reaches a day lower, since real time
            // passes during the test too.
            Assert.InRange(room.Describe(young.Chunk, []).ChangesTtl, FreeLand.TimeToLive - (3 * Clock.Day), FreeLand.TimeToLive - (2 * Clock.Day));
            return 0;

            void Age(long by) => changes.Keys.ToList().ForEach(key => changes[key] -= by);
        });
    }

    /// <summary>
    /// Tries the chunks one, two and three steps along X from the spawn chunk. OfType drops the
    /// chunks that offer no place, and First throws if none of the three lies outside the zone.
    /// </summary>
    private static Place Outside(Room room) =>
        Enumerable.Range(1, 3).Select(step => room.Travel.InChunk(room.SpawnPlace.Chunk with { X = room.SpawnPlace.Chunk.X + step }))
            .OfType<Place>().First(place => !room.SpawnZone.Contains(place));
}
