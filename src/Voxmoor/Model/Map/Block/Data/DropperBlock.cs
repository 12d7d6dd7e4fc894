/*
 * Behaves as a dispenser; after the base has loaded its textures, the two that show the mouth are
 * replaced.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class DropperBlock(short id) : DispenserBlock(id)
{
    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        TextureFront = materialResources.GetBlockTextureRect("dropper_front");
        TextureFrontTop = materialResources.GetBlockTextureRect("dropper_top");
    }
}
