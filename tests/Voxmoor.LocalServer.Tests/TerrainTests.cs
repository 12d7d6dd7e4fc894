using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Tests;

public class TerrainTests
{
    [Fact]
    public void TheSameSeedGivesTheSameLandInAnyOrder()
    {
        var first = new Generator(7);
        var second = new Generator(7);
        var places = Enumerable.Range(0, 16).Select(i => new ChunkPos((i % 4) - 2, (i / 4) - 2)).ToArray();
        var forward = places.Select(first.Make).ToArray();
        var backward = places.Reverse().Select(second.Make).Reverse().ToArray();

        for (var i = 0; i < places.Length; i++)
        {
            Assert.Equal(forward[i].Ids, backward[i].Ids);
            Assert.Equal(forward[i].Data, backward[i].Data);
        }
        Assert.NotEqual(forward[0].Ids, new Generator(8).Make(places[0]).Ids);
    }

    [Fact]
    public void EveryCellHoldsAKnownBlockWithAllowedData()
    {
        foreach (var seed in (long[])[1, 4])
        {
            var generator = new Generator(seed);
            Parallel.For(0, 100, i =>
            {
                var column = generator.Make(new ChunkPos((i % 10 * 6) - 30, (i / 10 * 6) - 30));
                for (var index = 0; index < Column.CellCount; index++)
                {
                    var kind = BlockKinds.Find(column.Ids[index]);
                    Assert.True(kind != null && column.Data[index] <= kind.MaxMetadata, $"Block {column.Ids[index]}:{column.Data[index]}");
                }
            });
        }
    }

    [Fact]
    public void TheDrawnMapShowsWaterWhereWaterIs()
    {
        var (shape, pixels) = (new Shape(4), new MapPicture(4).Draw());
        var wet = 0;
        for (var x = -500; x < 500; x += 37)
            for (var z = -500; z < 500; z += 41)
            {
                var at = (((z + Shape.Reach) * MapPicture.Size) + x + Shape.Reach) * 4;
                var isWet = (short)shape.HeightAt(x, z) < Shape.SeaLevel - 1;
                Assert.Equal(isWet, pixels[at + 2] > pixels[at] + 60);
                wet += isWet ? 1 : 0;
            }

        Assert.InRange(wet, 20, 600);
    }

    [Fact]
    public void PlayersArriveOnFirmGroundInTheOpen()
    {
        for (var seed = 1; seed <= 6; seed++)
        {
            var generator = new Generator(seed);
            var spawn = generator.Spawn;
            var column = generator.Make(ChunkPos.OfBlock(spawn.X, spawn.Z));
            int At(int y) => column.Ids[Column.IndexOf(spawn.X & 15, y, spawn.Z & 15)];
            Assert.Equal(0, At(spawn.Y));
            Assert.Equal(0, At(spawn.Y + 1));
            Assert.Equal(BlockShape.Cube, BlockKinds.Find(At(spawn.Y - 1))!.Shape);
        }
    }
}
