/*
 * Draws a jukebox with one tile on top and another on the remaining faces, and allows metadata 0
 * and 1. A disc doesn't change the look, since GetFace ignores the metadata. RegisterTexture has
 * to load both tiles first.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>1 while a disc lies in it.</summary>
public class JukeboxBlock(short id) : ContainerBlock(id, BlockMaterial.Wood)
{
    private Rect _jukeboxSide;
    private Rect _jukeboxTop;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 2;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face == CubeFace.Top ? _jukeboxTop : _jukeboxSide;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _jukeboxSide = materialResources.GetBlockTextureRect("music_block");
        _jukeboxTop = materialResources.GetBlockTextureRect("jukebox_top");
    }
}
