/*
 * Offers three kinds of dirt by metadata and leaves names and tiles to the base class, except for
 * podzol, whose sides and bottom differ from its top.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>0 dirt, 1 coarse dirt, 2 podzol.</summary>
public class DirtBlock(short id) : VariantBlock(
    id, BlockMaterial.Dirt, ("DIRT", "dirt"), ("COARSE_DIRT", "coarse_dirt"), ("PODZOL", "podzol_top"))
{
    private Rect _podzolSideTexture;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        if (metadata != BlocksDataValue.Podzol || face == CubeFace.Top)
            return base.GetFace(face, dir, metadata);
        // The underside asks the base for variant 0, so podzol shows plain dirt below.
        return face == CubeFace.Bottom ? base.GetFace(face, dir, 0) : _podzolSideTexture;
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        _podzolSideTexture = materialResources.GetBlockTextureRect("podzol_side");
    }
}
