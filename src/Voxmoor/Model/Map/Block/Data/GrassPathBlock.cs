/*
 * Gives a path its three pictures: GetFace picks by face alone, without regard to direction or
 * metadata, from the rects that RegisterTexture has filled.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class GrassPathBlock(short id) : Block(id, BlockMaterial.Dirt)
{
    private Rect _grassBottom;
    private Rect _grassSide;
    private Rect _grassTop;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => _grassTop,
        CubeFace.Bottom => _grassBottom,
        _ => _grassSide,
    };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The underside is the plain dirt tile, the same one that farmland uses.
        _grassBottom = materialResources.GetBlockTextureRect("dirt");
        _grassSide = materialResources.GetBlockTextureRect("grass_path");
        _grassTop = materialResources.GetBlockTextureRect("grass_path_top");
    }
}
