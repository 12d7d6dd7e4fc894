/*
 * Gives ChestBlock its own textures and particles and changes nothing else about it.
 */
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Everybody finds their own things in it.</summary>
public class PrivateChestBlock(short id, BlockMaterial material) : ChestBlock(id, material)
{
    public override ParticleProperty GetParticleProperty(Vector3i pos) =>
        new() { Type = ParticleType.PrivateChest, Position = (Vector3)pos };

    /// <summary>
    /// Fills the inherited texture fields without calling the base method, so each field has to be
    /// set here.
    /// </summary>
    public override void RegisterTexture(IMaterialResources materialResources)
    {
        TextureSide = materialResources.GetBlockTextureRect("private_chest_side");
        TextureTop = materialResources.GetBlockTextureRect("private_chest_top");
        TextureFront = materialResources.GetBlockTextureRect("private_chest_front");
    }
}
