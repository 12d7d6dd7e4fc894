/*
 * Shows the mycelium tile on top and the side tile on the other faces, the bottom included.
 * RegisterTexture sets both and has to run before GetFace is used.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class MyceliumBlock(short id) : Block(id, BlockMaterial.Grass)
{
    private Rect _textureSide;
    private Rect _textureTop;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face == CubeFace.Top ? _textureTop : _textureSide;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureTop = materialResources.GetBlockTextureRect("mycelium_top");
        _textureSide = materialResources.GetBlockTextureRect("mycelium_side");
    }
}
