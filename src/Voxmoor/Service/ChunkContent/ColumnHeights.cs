using Voxmoor.Model.Map.Block;

namespace Voxmoor.Service.ChunkContent;

/// <summary>What counts for the two height maps of a column, when it is loaded and whenever a cell changes.</summary>
public static class ColumnHeights
{
    public static bool StopsLight(BlockData cell, Block block) => cell.IsFluid || block.LightOpacity != 0;

    public static bool StopsRain(Block block) => block.Material.BlocksMovement || block.IsLiquid;
}
