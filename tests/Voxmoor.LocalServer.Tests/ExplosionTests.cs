/*
 * Sets off explosions in running rooms and checks which blocks go and which stand. Each test gets
 * a player from the fixture, then arranges and blows up blocks inside Ask on the realm's loop,
 * whose return value carries any count out to the assertion. Only the creeper's test also reads
 * what the client is told.
 */
using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Has a map of its own: nobody else should fall into the hole.</summary>
public class ExplosionTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task ACreeperLeavesACrater()
    {
        var (client, player) = await fixture.Enter("careless");
        await using var _ = client;
        var creeper = await ServerFixture.Place(player, pMapEntityType.Creeper, 3);
        await player.Room.Realm.Loop.Ask(() =>
        {
            // Not on a tree or behind a wall, wherever the player has arrived.
            creeper.Place = player.Place with { Z = player.Place.Z - 0.25 };
            creeper.Hurt(0, pDamageType.Hit, player);
            // Blows push it to the last.
            for (var tick = 0; tick < 200 && !creeper.IsGone; tick++)
            {
                creeper.Push(player.Place, 0.01);
                // Ticking by hand spares the test the wait. The loop ends as soon as the creeper
                // is gone, and after 200 ticks at the latest.
                creeper.Tick(tick);
            }
            return true;
        });
        // The four waits follow the order that clients rely on: the explosion, the start of the
        // bulk update, at least one block that turns to 0, and the end of the bulk update.
        await client.Expect<pExplosionEvent>();
        await client.Expect<pBulkBlockUpdatesEvent>(e => !e.IsStopped);
        await client.Expect<pPutBlockEvent>(e => e.BlockTdl == 0);
        await client.Expect<pBulkBlockUpdatesEvent>(e => e.IsStopped);
        // Clients would show it again if they heard of it once more.
        await client.Send(new pPingAction());
        // Waits for whichever comes first. An update of the creeper ahead of the answer to the
        // ping has the wrong type and fails the test; the answer itself keeps the wait from going
        // on for ever.
        Assert.IsType<pPingEvent>(await client.Expect<IMessage>(
            news => news is pPingEvent || (news is pMapEntityUpdatedEvent update && update.Entity.EntityId == creeper.Id)));
    }

    [Theory]
    [InlineData(Ids.StoneId, 0)]
    [InlineData(Ids.ObsidianId, 9)]
    public async Task AWallThatWithstandsCoversWhatIsBehindIt(int wall, int left)
    {
        var (client, player) = await fixture.Enter($"behind {wall}");
        await using var _ = client;
        Assert.Equal(left, await fixture.Server.Realm.Loop.Ask(() =>
        {
            var (room, middle) = (player.Room, player.Room.SpawnPlace.Block with { Y = 100 });
            // Nine places, two blocks from the blast, with the wall between at one. The query runs
            // anew each time it is enumerated, but gives the same places, as the middle stays the
            // same.
            var behind = from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-1, 3) select middle + (x, y, 2);
            // Nine by nine, so that the wall reaches well past the three by three of glass and no
            // straight way from the blast to the glass leads round it.
            for (var x = -4; x <= 4; x++)
            {
                for (var y = -4; y <= 4; y++)
                    room.Chunks.Set(middle + (x, y, 1), wall, 0);
            }
            foreach (var at in behind)
                room.Chunks.Set(at, Ids.GlassId, 0);
            room.Explosions.Explode(Place.On(middle), 4, null);
            return behind.Count(at => room.Chunks[at].Id == Ids.GlassId);
        }));
    }

    /// <summary>Nobody could make another.</summary>
    [Fact]
    public async Task NeitherDynamiteNorAnybodyTakesAPortalAway()
    {
        var (client, player) = await fixture.Enter("vandal");
        await using var _ = client;
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            var portal = player.Place.Block + (0, 4, 0);
            player.Room.Chunks.Set(portal, Ids.NetherPortalId, 0);
            // The blast is centred on the portal itself, where nothing else can cover it.
            player.Room.Explosions.Explode(Place.On(portal), 4, null);
            var dig = new pPutBlockAction { ChunkPosition = portal.Chunk.ToMessage(), BlockIndex = portal.Index };
            // Read after both attempts, so the block must have outlived the blast as well as the
            // refused dig.
            Assert.Equal((ActionError.ImmutableBlock, Ids.NetherPortalId), (BlockRequests.Put(player, dig), (short)player.Room.Chunks[portal].Id));
            return true;
        });
    }

    [Fact]
    public async Task AnAnvilThatFallsOntoTheChargeCoversNothing()
    {
        var (client, player) = await fixture.Enter("smith");
        await using var _ = client;
        // The result is the number of stones lost. The lower bound is the point of the test: an
        // anvil that covered the ground would leave nearly all of the stone in place.
        Assert.InRange(await fixture.Server.Realm.Loop.Ask(() =>
        {
            var land = new Wilderness(player.Room.Realm, RoomKind.Survival, (_, _) => 60);
            land.Enter(player.Session);
            var charge = new BlockPos(40, 61, 40);
            land.Room.Edits.Set(charge, Ids.TNTId);
            land.Room.Edits.Set(charge.Up, Ids.AnvilId);
            land.Room.Explosions.Light(charge, null);
            // Counted before the first tick, while the charge is lit but the ground is still
            // whole.
            var before = land.Count(id => id == Ids.StoneId);
            for (var tick = 0; tick < 200; tick++)
                land.Tick();
            // Exactly one: the anvil is neither destroyed nor doubled by its fall and the blast.
            Assert.Equal(1, land.Count(id => id == Ids.AnvilId));
            return before - land.Count(id => id == Ids.StoneId);
        }), 20, 200);
    }
}
