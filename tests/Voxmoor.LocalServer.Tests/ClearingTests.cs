/*
 * Builds up one column of land layer by layer, each fill lying on the earlier ones, and checks
 * after each where Clearing lets a player arrive and whether it calls the land open.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Tests;

public sealed class ClearingTests
{
    private const int Ground = 60;

    [Fact]
    public void PlayersArriveOnTheGroundAwayFromAHouseAndNeverInWater()
    {
        var column = new Column(new ChunkPos(0, 0));
        Fill(Ids.DirtWithGrassId, 0, Ground);
        Assert.Equal(new BlockPos(7, Ground + 1, 7), Clearing.In(column)?.Block);
        Assert.True(Clearing.IsOpenLand(column));

        // Thin snow covers ground and roofs alike.
        Fill(Ids.SnowId, 0, Ground + 1);
        Assert.Equal(new BlockPos(7, Ground + 1, 7), Clearing.In(column)?.Block);
        Assert.True(Clearing.IsOpenLand(column));

        // The roof covers x 8 to 15, so the arrival must move from x 7 to 4 or less and keep a
        // distance from the wall.
        Fill(Ids.WoodenPlanksId, 8, Ground + 4);
        Assert.True(Clearing.In(column)?.Block is { X: <= 4, Y: Ground + 1 });
        Assert.False(Clearing.IsOpenLand(column));

        Fill(Ids.WaterId, 0, Ground + 5);
        Assert.Null(Clearing.In(column));

        void Fill(short id, int fromX, int y)
        {
            for (var x = fromX; x < 16; x++)
            {
                for (var z = 0; z < 16; z++)
                    column.Ids[Column.IndexOf(x, y, z)] = id;
            }
        }
    }
}
