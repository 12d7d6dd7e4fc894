/*
 * A cobweb is two crossed sheets with a light opacity of 1.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class CobwebBlock : CrossBlock
{
    public CobwebBlock(short id, BlockMaterial material) : base(id, material) => LightOpacity = 1;
}
