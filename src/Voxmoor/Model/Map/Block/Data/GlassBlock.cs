/*
 * Marks the block as transparent and leaves the rest to Block.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class GlassBlock : Block
{
    public GlassBlock(short id, BlockMaterial material) : base(id, material) => IsTransparent = true;
}
