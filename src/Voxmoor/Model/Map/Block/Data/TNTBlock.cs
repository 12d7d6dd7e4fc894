/*
 * A cube with separate tiles for top and bottom and one tile shared by its four sides, all loaded
 * by RegisterTexture before GetFace can serve them.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class TNTBlock(short id) : Block(id, BlockMaterial.TNT)
{
    private Rect _textureBottom;
    private Rect _textureSide;
    private Rect _textureTop;

    /// <summary>
    /// Neither direction nor metadata changes the result, so the block looks the same however it is
    /// placed.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => _textureTop,
        CubeFace.Bottom => _textureBottom,
        _ => _textureSide,
    };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureTop = materialResources.GetBlockTextureRect("tnt_top");
        _textureBottom = materialResources.GetBlockTextureRect("tnt_bottom");
        _textureSide = materialResources.GetBlockTextureRect("tnt_side");
    }
}
