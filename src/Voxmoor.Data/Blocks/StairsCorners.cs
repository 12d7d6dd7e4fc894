using System.Numerics;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Data.Blocks;

/// <summary>
/// How stairs go round corners. Their data: the step is east 0, west 1, north 2 or south 3; upside down 4. Stairs across the high side leave
/// a quarter of the step, stairs across the low side add one. A corner is +1 or -1 by the side to which the other run rises, 0 for none.
/// </summary>
public static class StairsCorners
{
    private const int SideMask = 3;
    private const int AlongZ = 2;

    /// <summary>The corner that stairs behind the high side make.</summary>
    public static int Outer(int data, BlockCell left, BlockCell right, BlockCell back, BlockCell forward) =>
        Crossing(data, HighSide(data, left, right, back, forward));

    /// <summary>The corner that stairs before the low side make, unless the run goes on sideways.</summary>
    public static int Inner(int data, BlockCell left, BlockCell right, BlockCell back, BlockCell forward)
    {
        var before = HighSide(data ^ 1, left, right, back, forward);
        var crossing = Crossing(data, before);
        if (crossing == 0)
            return 0;
        var beside = HighSide(before.Data, left, right, back, forward);
        return IsStairs(beside) && ((beside.Data ^ data) & SideMask) == 0 ? 0 : crossing;
    }

    /// <summary>The slab is part 0, the step 1, the quarter of an inner corner 2.</summary>
    public static SolidBox Part(int data, int part, int outer, int inner)
    {
        var level = (data & StairsTop) != 0 ? 0 : 0.5f;
        if (part == 0)
            return new SolidBox(new Vector3(0, 0.5f - level, 0), new Vector3(1, 1 - level, 1));
        var (side, corner) = part == 1 ? (data & SideMask, outer) : (data & SideMask ^ 1, inner);
        var isAlongZ = (side & AlongZ) != 0;
        // The axis on which the step takes half of the cell, and the one on which a corner leaves half of it.
        var across = side is 0 or 2 ? 0.5f : 0;
        var along = (isAlongZ ? corner > 0 : corner < 0) ? 0.5f : 0;
        var length = part == 1 && corner == 0 ? 1 : 0.5f;
        var min = isAlongZ ? new Vector3(along, level, across) : new Vector3(across, level, along);
        return new SolidBox(min, min + (isAlongZ ? new Vector3(length, 0.5f, 0.5f) : new Vector3(0.5f, 0.5f, length)));
    }

    /// <summary>The corner that these make with what stands beside them: none unless that is stairs across them, the same way up.</summary>
    public static int Crossing(int data, BlockCell other)
    {
        if (!IsStairs(other) || ((data ^ other.Data) & StairsTop) != 0 || ((data ^ other.Data) & AlongZ) == 0)
            return 0;
        return (other.Data & SideMask) is 0 or 3 ? 1 : -1;
    }

    private static bool IsStairs(BlockCell cell) => BlockKinds.Find(cell.Id)?.Shape == BlockShape.Stairs;

    private static BlockCell HighSide(int data, BlockCell left, BlockCell right, BlockCell back, BlockCell forward) =>
        (data & SideMask) switch { 0 => right, 1 => left, 2 => forward, _ => back };
}
