/*
 * Gives stairs a smooth cap by overriding the texture lookups of StairsBlock; faces other than the
 * cap go to the base class. RegisterTexture cuts the cap once into the sizes that GetFace and
 * GetTopFace return.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>With a smooth top on the step.</summary>
public class SandStoneStairs(short id, BlockMaterial material) : StairsBlock(id, material)
{
    private const byte AlongZ = 2;

    private Rect _topTexture;
    private Rect _topTextureScaleX;
    private Rect _topTextureScaleXY;
    private Rect _topTextureScaleY;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        IsCap(face, metadata) ? _topTexture : base.GetFace(face, dir, metadata);

    public override Rect GetTopFace(CubeFace face, BlockData blockData, bool isScaleXY)
    {
        if (!IsCap(face, blockData.Metadata))
            return base.GetTopFace(face, blockData, isScaleXY);
        if (isScaleXY)
            return _topTextureScaleXY;
        // Steps to the north or south (2 and 3) are a full block wide but half as deep, so they
        // take the half-height cut.
        return blockData.Metadata.IsFlagEnabled(AlongZ) ? _topTextureScaleY : _topTextureScaleX;
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        // TextureName must be set and contain "side"; without that word Replace changes nothing
        // and the cap looks like the sides.
        _topTexture = materialResources.GetBlockTextureRect(TextureName!.Replace("side", "smooth"));
        _topTextureScaleY = Cut(_topTexture, 1, 0.5f);
        _topTextureScaleX = Cut(_topTexture, 0.5f, 1);
        _topTextureScaleXY = Cut(_topTexture, 0.5f, 0.5f);
    }

    /// <summary>
    /// Upside-down stairs hang their step below the slab, so the cap is then the bottom face.
    /// </summary>
    private static bool IsCap(CubeFace face, byte metadata) =>
        face == (metadata.IsFlagEnabled(BlocksDataValue.StairsTop) ? CubeFace.Bottom : CubeFace.Top);
}
