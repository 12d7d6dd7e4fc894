using Voxmoor.Data;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Land of one's own on the creative map.</summary>
public class RentTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task OnlyTheRenterBuildsOnRentedLand()
    {
        await using var tenant = await RawClient.LogInAsync(fixture.Server, "tenant");
        await using var neighbour = await RawClient.LogInAsync(fixture.Server, "neighbour");
        var place = (await tenant.JoinAsync(1)).Player.Position;
        await neighbour.JoinAsync(1);
        var rent = new pRentChunksAction { Days = 2, ChunkPositions = { place.ChunkPosition } };

        await tenant.Send(rent);
        Assert.Equal(place.ChunkPosition, (await neighbour.Expect<pChunkDataEvent>(e => e.RenterId != 0)).ChunkPosition);
        Assert.InRange((await tenant.Expect<pRentedChunksEvent>(e => e.RentedChunks.Count > 0)).RentedChunks[0].RentTimeLeft, 47 * 3_600_000, 48 * 3_600_000);
        await tenant.Expect<pRentChunksSucceededEvent>();

        var cell = new pPutBlockAction { ChunkPosition = place.ChunkPosition, BlockIndex = Column.IndexOf((int)place.X, (int)place.Y + 2, (int)place.Z), BlockTdl = Ids.StoneId };
        await neighbour.Send(cell);
        Assert.Equal(ActionError.PrivateChunkRestriction, (await neighbour.Expect<pPutBlockFailedEvent>()).ErrorCode);
        await neighbour.Send(rent);
        Assert.Equal(ActionError.PrivateChunkRestriction, (await neighbour.Expect<pRentChunksFailedEvent>()).ErrorCode);
        await tenant.Send(cell);
        await neighbour.Expect<pPutBlockEvent>(e => e.BlockTdl == Ids.StoneId);
    }
}
