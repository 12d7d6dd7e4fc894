/*
 * Supplies the two bone tiles to AlongSideBlock, whose GetFace chooses between ends and sides by
 * the axis; RegisterTexture has to fill both fields first.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class BoneBlock(short id, BlockMaterial material) : AlongSideBlock(id, material)
{
    private Rect _sideTexture;
    private Rect _topTexture;

    protected override Rect TopTexture => _topTexture;

    protected override Rect SideTexture => _sideTexture;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _sideTexture = materialResources.GetBlockTextureRect("bone_side");
        _topTexture = materialResources.GetBlockTextureRect("bone_top");
    }
}
