using System.Numerics;
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.World;

public class SolidBoxesTests
{
    private static readonly Vector3i Cell = new(5, 64, 5);

    [Fact]
    public void TheSharedTableHasTheBoxesOfEveryBlockWhateverStandsBesideIt()
    {
        var world = new TestWorld();
        var random = new Random(1);
        var ids = BlockKinds.All.Select(kind => kind.Id).Append((short)27).Append((short)700).Append((short)-3).ToArray();
        var differences = new List<string>();
        foreach (var id in ids)
        {
            var block = world.Blocks[id];
            for (var data = 0; data < 256; data++)
            {
                for (var round = 0; round < (SolidBoxes.LooksAround(id) ? 200 : 1); round++)
                {
                    world[Cell] = (id, (byte)data);
                    var around = new[] { Vector3i.Left, Vector3i.Right, Vector3i.Back, Vector3i.Forward }.Select(side =>
                    {
                        // Often something that it joins or goes round a corner with.
                        var neighbour = (Id: random.Next(3) == 0 ? id : ids[random.Next(ids.Length)], Data: (byte)random.Next(random.Next(2) == 0 ? 8 : 256));
                        world[Cell + side] = neighbour;
                        return new BlockCell(neighbour.Id, neighbour.Data);
                    }).ToArray();
                    var shift = (Vector3)Cell + CrossBuilder.GetRandomOffsetByPosition(id == BlockFactory.BambooId ? OffsetType.XZ : OffsetType.None, Cell);
                    var own = block.GetCollisionBoundingBoxes(Cell, (byte)data).Select(box => (Min: box.Min - shift, Max: box.Max - shift)).ToArray();
                    var table = SolidBoxes.Of(new BlockCell(id, data), around[0], around[1], around[2], around[3]);
                    if (!SolidBoxes.LooksAround(id))
                        Assert.Same(table, SolidBoxes.Of(id, data));
                    if (own.Length != table.Length || own.Zip(table).Any(pair => !IsNear(pair.First.Min, pair.Second.Min) || !IsNear(pair.First.Max, pair.Second.Max)))
                        differences.Add($"{block.GetType().Name} {id}:{data} beside {string.Join(" ", around)}: {string.Join(" ", own)} but {string.Join(" ", table)}");
                }
            }
        }

        Assert.True(differences.Count == 0, $"{differences.Count}\n{string.Join("\n", differences.Take(20))}");

        static bool IsNear(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 0.0001f;
    }
}
