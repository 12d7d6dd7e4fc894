using System.Numerics;

namespace Voxmoor.Data.Blocks;

/// <summary>The boxes with which blocks stop bodies. All are made once.</summary>
public static partial class SolidBoxes
{
    /// <summary>By shape, then by data. Shapes that look around have there what they found, as <see cref="Around"/> tells it.</summary>
    private static readonly SolidBox[][][] ByShape =
        [.. Enum.GetValues<BlockShape>().Select(shape => Enumerable.Range(0, 256).Select(data => Make(shape, data)).ToArray())];

    /// <summary>Bamboo where it stands, by the low four bits of x, then of z.</summary>
    private static readonly SolidBox[][] Stalks =
        [.. Enumerable.Range(0, 256).Select(place => Shifted(Make(BlockShape.Bamboo, 0), PlantShifts.At(place, place >> 4)))];

    /// <summary>Whether its boxes depend on the cells beside it.</summary>
    public static bool LooksAround(int id) => ShapeOf(id) is BlockShape.Fence or BlockShape.Pane or BlockShape.Stairs or BlockShape.Wall;

    /// <summary>The boxes of a cell that doesn't look around. Shared: not to be changed.</summary>
    public static SolidBox[] Of(int id, int data) => ByShape[(int)ShapeOf(id)][(byte)data];

    /// <summary>The same where the cell is: bamboo stands beside the middle.</summary>
    public static SolidBox[] Of(int id, int data, int x, int z)
    {
        var shape = ShapeOf(id);
        var boxes = ByShape[(int)shape][(byte)data];
        return shape == BlockShape.Bamboo && boxes.Length > 0 ? Stalks[(x & 15) | ((z & 15) << 4)] : boxes;
    }

    /// <summary>The boxes of any cell. Left is x - 1, right x + 1, back z - 1, forward z + 1.</summary>
    public static SolidBox[] Of(BlockCell cell, BlockCell left, BlockCell right, BlockCell back, BlockCell forward)
    {
        var shape = ShapeOf(cell.Id);
        return ByShape[(int)shape][(byte)Around(shape, cell, left, right, back, forward)];
    }

    private static SolidBox[] Shifted(SolidBox[] boxes, Vector3 by) => [.. boxes.Select(box => new SolidBox(box.Min + by, box.Max + by))];

    /// <summary>Numbers without a kind are whole cubes.</summary>
    private static BlockShape ShapeOf(int id) => BlockKinds.Find(id)?.Shape ?? BlockShape.Cube;

    private static int Around(BlockShape shape, BlockCell cell, BlockCell left, BlockCell right, BlockCell back, BlockCell forward)
    {
        return shape switch
        {
            BlockShape.Fence => Sides(
                BlockJoins.WithFence(left, isAlongX: true), BlockJoins.WithFence(right, isAlongX: true),
                BlockJoins.WithFence(back, isAlongX: false), BlockJoins.WithFence(forward, isAlongX: false)),
            BlockShape.Wall => Sides(
                BlockJoins.WithWall(left.Id), BlockJoins.WithWall(right.Id), BlockJoins.WithWall(back.Id), BlockJoins.WithWall(forward.Id)),
            BlockShape.Pane => Sides(
                BlockJoins.WithPane(cell.Id, left.Id), BlockJoins.WithPane(cell.Id, right.Id),
                BlockJoins.WithPane(cell.Id, back.Id), BlockJoins.WithPane(cell.Id, forward.Id)),
            BlockShape.Stairs => (cell.Data & 7)
                | (StairsCorners.Outer(cell.Data, left, right, back, forward) & 3) << 3
                | (StairsCorners.Inner(cell.Data, left, right, back, forward) & 3) << 5,
            _ => cell.Data,
        };

        static int Sides(bool left, bool right, bool back, bool forward) =>
            (left ? Left : 0) | (right ? Right : 0) | (back ? Back : 0) | (forward ? Forward : 0);
    }
}
