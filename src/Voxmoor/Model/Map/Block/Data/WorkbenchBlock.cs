/*
 * Describes a wooden block that can be opened and shows three textures. RegisterTexture fetches
 * them and has to run before GetFace, which would otherwise return empty rectangles.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class WorkbenchBlock(short id) : Block(id, BlockMaterial.Wood)
{
    private Rect _textureFront;
    private Rect _textureSide;
    private Rect _textureTop;

    public override bool CanBeOpened => true;

    /// <summary>
    /// The bottom repeats the top texture, and left and right share the side one; direction and
    /// metadata change nothing.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Front or CubeFace.Back => _textureFront,
        CubeFace.Top or CubeFace.Bottom => _textureTop,
        _ => _textureSide,
    };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _textureTop = materialResources.GetBlockTextureRect("workbench_top");
        _textureSide = materialResources.GetBlockTextureRect("workbench_side");
        _textureFront = materialResources.GetBlockTextureRect("workbench_front");
    }
}
