/*
 * Differs from Block only in providing power, so wires beside it join.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class RedstoneBlock : Block
{
    public RedstoneBlock(short id, BlockMaterial material) : base(id, material) => CanProvidePower = true;
}
