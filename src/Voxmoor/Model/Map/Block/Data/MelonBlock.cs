/*
 * Shows one tile on top and the side tile on the other faces, the bottom included, whatever the
 * metadata. RegisterTexture has to load both before GetFace is asked.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class MelonBlock(short id) : Block(id, BlockMaterial.Gourd)
{
    private Rect _melonSide;
    private Rect _melonTop;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face == CubeFace.Top ? _melonTop : _melonSide;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _melonSide = materialResources.GetBlockTextureRect("melon_side");
        _melonTop = materialResources.GetBlockTextureRect("melon_top");
    }
}
