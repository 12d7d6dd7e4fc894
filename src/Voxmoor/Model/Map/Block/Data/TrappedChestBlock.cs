/*
 * A chest that differs in its front tile, set after the base call so that it replaces whatever
 * that registered.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class TrappedChestBlock(short id, BlockMaterial material) : ChestBlock(id, material)
{
    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        TextureFront = materialResources.GetBlockTextureRect("TrappedChestFront");
    }
}
