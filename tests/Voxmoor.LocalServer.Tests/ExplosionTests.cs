using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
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
        // Not on a tree or behind a wall, wherever the player has arrived.
        await player.Room.Realm.Loop.Ask(() => creeper.Place = player.Place with { Z = player.Place.Z - 0.25 });
        await client.Expect<pExplosionEvent>();
        await client.Expect<pBulkBlockUpdatesEvent>(e => !e.IsStopped);
        await client.Expect<pPutBlockEvent>(e => e.BlockTdl == 0);
        await client.Expect<pBulkBlockUpdatesEvent>(e => e.IsStopped);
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
            var behind = from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-1, 3) select middle + (x, y, 2);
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

    [Fact]
    public async Task AnAnvilThatFallsOntoTheChargeCoversNothing()
    {
        var (client, player) = await fixture.Enter("smith");
        await using var _ = client;
        Assert.InRange(await fixture.Server.Realm.Loop.Ask(() =>
        {
            var land = new Wilderness(player.Room.Realm, RoomKind.Survival, (_, _) => 60);
            land.Enter(player.Session);
            var charge = new BlockPos(40, 61, 40);
            land.Room.Edits.Set(charge, Ids.TNTId);
            land.Room.Edits.Set(charge.Up, Ids.AnvilId);
            land.Room.Explosions.Light(charge, null);
            var before = land.Count(id => id == Ids.StoneId);
            for (var tick = 0; tick < 200; tick++)
                land.Tick();
            Assert.Equal(1, land.Count(id => id == Ids.AnvilId));
            return before - land.Count(id => id == Ids.StoneId);
        }), 20, 200);
    }
}
