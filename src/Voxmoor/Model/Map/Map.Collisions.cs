/*
 * Finds the cells of the map that a box touches and asks their blocks about collision or liquid.
 * CollidedWithBlocks and GetCollidingBoundingBoxes both run IterateBlockCollisions, which walks
 * the cells and hands each block that isn't empty to a callback; the callback's answer decides
 * whether the walk goes on. IsSearchable guards that walk and the one in IsAnyLiquid, so a refused
 * box counts as touching nothing.
 */
using System.Diagnostics;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map;

// What bodies and boxes meet.
public partial class Map
{
    private const int MaxCollisionSpan = 16, MaxSearchedSpan = 128;
    private const float MaxCoordinate = 1e9f;

    /// <summary>
    /// Filled by Collect and handed out by GetCollidingBoundingBoxes itself, not as a copy: the
    /// next call empties it, so a caller that keeps the boxes must copy them.
    /// </summary>
    private readonly List<Bounds> _collidingBoundingBoxes = [];

    /// <summary>Called for each cell that isn't empty; true ends the search.</summary>
    public delegate bool Func(Block.Block block, IMap map, int x, int y, int z, BlockData blockData, Bounds box);

    private static readonly Func HasCollision = static (block, _, x, y, z, cell, box) => block.HasCollision(x, y, z, cell, box);

    private static readonly Func Collect = static (block, map, x, y, z, cell, box) =>
    {
        block.AddCollisionBoxesToList(x, y, z, cell, box, ((Map)map)._collidingBoundingBoxes);
        return false;
    };

    public bool CollidedWithBlocks(Bounds box) => IterateBlockCollisions(box, HasCollision);

    public List<Bounds> GetCollidingBoundingBoxes(Bounds box)
    {
        _collidingBoundingBoxes.Clear();
        IterateBlockCollisions(box, Collect);
        return _collidingBoundingBoxes;
    }

    /// <summary>
    /// True when one of the cell's boxes has sides of at least 1 on average: a full 1 x 1 x 1 cube
    /// passes, while a 1 x 0.5 x 1 slab gives 0.83 and doesn't.
    /// </summary>
    public bool CheckAverageLength(int x, int y, int z)
    {
        var cell = GetBlockData(x, y, z);
        if (cell.IsEmpty)
            return false;
        foreach (var box in GetBlock(cell.Id).GetCollisionBoundingBoxes(new Vector3i(x, y, z), cell.Metadata))
        {
            if ((box.Size.X + box.Size.Y + box.Size.Z) / 3 >= 1)
                return true;
        }

        return false;
    }

    public bool IsAnyLiquid(Bounds box)
    {
        if (!IsSearchable(box))
            return false;
        var (min, max) = (box.Min, box.Max);
        for (var x = Lower(min.X); x <= MathU.RoundToInt(max.X); x++)
        {
            for (var z = Lower(min.Z); z <= MathU.RoundToInt(max.Z); z++)
            {
                for (var y = Lower(min.Y); y <= MathU.RoundToInt(max.Y); y++)
                {
                    if (GetBlock(x, y, z).IsLiquid)
                        return true;
                }
            }
        }

        return false;

        static int Lower(float value) => MathU.RoundToInt(value) - (value < 0 ? 1 : 0);
    }

    /// <summary>Complains of a large box. False for one that would stop the game, is too far away to count its cells, or is not a number.</summary>
    private bool IsSearchable(Bounds box)
    {
        // Up to 16 on each side passes silently, up to 128 is logged and still searched, and a
        // longer box is refused. NaN fails the comparisons, so it is refused too.
        if (IsWithin(MaxCollisionSpan))
            return true;
        Log.Error($"You are trying to iterate a lot of block collisions {box} {new StackTrace()}");
        return IsWithin(MaxSearchedSpan);

        bool IsWithin(int span) => box.Size.X <= span && box.Size.Y <= span && box.Size.Z <= span && box.Min.Length() <= MaxCoordinate;
    }

    private bool IterateBlockCollisions(Bounds box, Func callback)
    {
        if (!IsSearchable(box))
            return false;
        // One cell below too: fences and gates are higher than their cell.
        var min = new Vector3i(
            MathU.FastFloor(box.Min.X), MathU.FastFloor(box.Min.Y) - 1, MathU.FastFloor(box.Min.Z));
        // The upper ends are inclusive: X from 0.3 to 0.9 visits cells 0 and 1.
        var max = new Vector3i(
            MathU.FastFloor(box.Max.X + 1), MathU.FastFloor(box.Max.Y + 1), MathU.FastFloor(box.Max.Z + 1));
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
            {
                var chunk = ColumnOf(x, z);
                for (var y = min.Y; y <= max.Y; y++)
                {
                    // The mask gives the place inside the column for negative positions too: x =
                    // -1 becomes 15.
                    var cell = chunk.GetBlockData(x & 15, y, z & 15);
                    var block = _blockSet[cell.Id];
                    if (!block.IsEmpty && callback(block, this, x, y, z, cell, box))
                        return true;
                }
            }
        }

        return false;
    }
}
