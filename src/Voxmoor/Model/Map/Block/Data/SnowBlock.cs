/*
 * Defines a block of crafted snow with a light opacity of 0.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class SnowBlock : Block
{
    public SnowBlock(short id) : base(id, BlockMaterial.CraftedSnow) => LightOpacity = 0;
}
