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
}
