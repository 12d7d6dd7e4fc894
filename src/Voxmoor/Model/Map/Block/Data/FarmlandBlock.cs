/*
 * Shows soil whose metadata is its wetness. The top face alone depends on it, while the sides and
 * the bottom use plain dirt; RegisterTexture fills the rects from which GetFace chooses.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Wet from 2 on.</summary>
public class FarmlandBlock : Block
{
    private const byte Wet = 2;

    private Rect _dirt;
    private Rect _farmlandDry;
    private Rect _farmlandWet;

    public FarmlandBlock(short id) : base(id, BlockMaterial.Dirt) => LightOpacity = 15;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 8;

    /// <summary>
    /// A cell may hold up to 7, but an item goes no higher than 2, the first wet value.
    /// </summary>
    public override bool IsValidInventoryMetadata(short metadata) => metadata <= Wet;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        if (face != CubeFace.Top)
            return _dirt;
        // 1 still gives the dry picture, 2 and 7 both the wet one.
        return metadata < Wet ? _farmlandDry : _farmlandWet;
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _farmlandDry = materialResources.GetBlockTextureRect("farmland_dry");
        _farmlandWet = materialResources.GetBlockTextureRect("farmland_wet");
        _dirt = materialResources.GetBlockTextureRect("dirt");
    }
}
