using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Data.Blocks;

/// <summary>Which neighbours fences, walls and panes reach out to.</summary>
public static class BlockJoins
{
    /// <param name="neighbour">The cell beside the fence.</param>
    /// <param name="isAlongX">It lies east or west of the fence.</param>
    public static bool WithFence(BlockCell neighbour, bool isAlongX) => BlockKinds.Find(neighbour.Id) switch
    {
        null => false,
        // A gate is only joined at its ends.
        { Shape: BlockShape.FenceGate } => (neighbour.Data & ~Open) is var gate && (isAlongX ? gate is 0 or 2 : gate is 1 or 3),
        { Shape: BlockShape.Fence } => true,
        var kind => kind.JoinsFences ?? (kind.IsSolid && kind.Shape == BlockShape.Cube),
    };

    public static bool WithWall(int neighbour) => BlockKinds.Find(neighbour) switch
    {
        null => false,
        { Shape: BlockShape.FenceGate or BlockShape.Wall } => true,
        var kind => kind.JoinsWalls ?? (kind is { IsSolid: true, Shape: BlockShape.Cube, Material.IsOpaque: true }),
    };

    public static bool WithPane(int pane, int neighbour) => neighbour == pane || BlockKinds.Find(neighbour) is { IsSolid: true };
}
