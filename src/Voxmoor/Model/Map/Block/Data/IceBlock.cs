/*
 * Sets the material, light opacity and slipperiness that distinguish ice.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class IceBlock : Block
{
    public IceBlock(short id) : base(id, BlockMaterial.PackedIce)
    {
        LightOpacity = 3;
        Slipperiness = 0.98f;
    }
}
