using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Tests;

public class LightingTests
{
    /// <summary>
    /// Clients only update light around edits, by this rule: a cell has the most that a neighbour passes on, less what the cell
    /// swallows. Where the server's light breaks it, the first edit spreads a visible change.
    /// </summary>
    [Fact]
    public void EveryCellAgreesWithItsNeighbours()
    {
        var generator = new Generator(4);
        var around = new Column[9];
        for (var i = 0; i < 9; i++)
            around[i] = generator.Make(new ChunkPos((i / 3) - 1, (i % 3) - 1));
        // A lit cave, a stair and a slab, so that every rule has its case.
        for (var x = 4; x < 12; x++)
        {
            for (var y = 20; y < 24; y++)
            {
                for (var z = 4; z < 12; z++)
                    around[4].Set(x, y, z, 0);
            }
        }

        around[4].Set(5, 20, 5, 50, 5);
        around[4].Set(8, 20, 8, 53);
        around[4].Set(7, 21, 7, 44);

        var light = new byte[Column.CellCount];
        new Lighting().Compute(around, light);

        for (var x = 1; x < 15; x++)
        {
            for (var z = 1; z < 15; z++)
            {
                var height = 0;
                for (var y = 1; y < Column.Height; y++)
                {
                    if (LightTable.Opacity[around[4].Ids[Column.IndexOf(x, y, z)]] > 0)
                        height = y + 1;
                }
                for (var y = 1; y < Column.Height - 1; y++)
                {
                    int id = around[4].Ids[Column.IndexOf(x, y, z)];
                    var loss = LightTable.IsGreedy[id] ? 1 : Math.Max((byte)1, LightTable.Opacity[id]);
                    int sky = 0, glow = LightTable.Glow[id];
                    foreach (var (dx, dy, dz) in (ReadOnlySpan<(int, int, int)>)[(1, 0, 0), (-1, 0, 0), (0, 1, 0), (0, -1, 0), (0, 0, 1), (0, 0, -1)])
                    {
                        var near = Column.IndexOf(x + dx, y + dy, z + dz);
                        if (LightTable.IsGreedy[around[4].Ids[near]])
                            continue;
                        sky = Math.Max(sky, (light[near] & 15) - loss);
                        glow = Math.Max(glow, (light[near] >> 4) - loss);
                    }
                    var here = light[Column.IndexOf(x, y, z)];
                    Assert.Equal((y >= height ? 15 : sky, glow), (here & 15, here >> 4));
                }
            }
        }

        Assert.Equal(14, light[Column.IndexOf(5, 20, 5)] >> 4);
        Assert.Equal(12, light[Column.IndexOf(5, 22, 5)] >> 4);
    }
}
