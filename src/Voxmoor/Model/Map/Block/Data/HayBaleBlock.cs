/*
 * Supplies AlongSideBlock with the pictures for the ends and the sides of a bale. GetFace first
 * turns metadata 1 into 4 and 2 into 8, the values the base expects for a lying bale, and passes
 * others on unchanged.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class HayBaleBlock(short id) : AlongSideBlock(id, BlockMaterial.Grass)
{
    private Rect _sideTexture;
    private Rect _topTexture;

    protected override Rect TopTexture => _topTexture;

    protected override Rect SideTexture => _sideTexture;

    /// <summary>Old maps hold 1 and 2 for the two horizontal axes.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        base.GetFace(face, dir, metadata is 1 or 2 ? (byte)(metadata * 4) : metadata);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _sideTexture = materialResources.GetBlockTextureRect("hay_bale_side");
        _topTexture = materialResources.GetBlockTextureRect("hay_bale_top");
    }
}
