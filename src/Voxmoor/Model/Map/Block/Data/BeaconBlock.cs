/*
 * Describes a beacon built from three parts: glass outside, a core and a base plate. GetFace gets
 * the part's number as its metadata and returns the matching tile, while the item has tiles of its
 * own in GetPreviewFace. RegisterTexture has to load the five rects before either is called.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A core on a base, under glass.</summary>
public class BeaconBlock(short id, BlockMaterial material) : Block(id, material)
{
    /// <summary>
    /// These numbers are passed to GetFace as metadata; other values mean the glass.
    /// </summary>
    private const int BasePart = 1;
    private const int Core = 2;

    private Rect _bottomPartTexture;
    private Rect _centralPartTexture;
    private Rect _externalPartTexture;
    private Rect _itemSideTexture;
    private Rect _itemTopTexture;

    public override bool IsFullyOpaque => false;

    /// <summary>
    /// Crumbs come from the core's tile, not from the glass around it.
    /// </summary>
    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_centralPartTexture);

    /// <param name="metadata">The part; 0 for the glass.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => metadata switch
    {
        BasePart => Cut(_bottomPartTexture, 0.75f, face is CubeFace.Top or CubeFace.Bottom ? 0.75f : 0.1875f),
        Core => _centralPartTexture,
        _ => _externalPartTexture,
    };

    public override Rect GetPreviewFace(CubeFace face, byte metaData) =>
        face == CubeFace.Top ? _itemTopTexture : _itemSideTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // The base counts for the outer cube. Inner parts add 44 corners, eleven quads, but a
        // count of 0 stays 0, so a beacon with nothing to draw takes up no room. With 24 from the
        // base the sum is 68.
        if (vertexCount != 0)
            vertexCount += 44;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateBeaconBlockBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _bottomPartTexture = materialResources.GetBlockTextureRect("obsidian");
        _centralPartTexture = materialResources.GetBlockTextureRect("beacon");
        _externalPartTexture = materialResources.GetBlockTextureRect("glass");
        _itemTopTexture = materialResources.GetBlockTextureRect("beacon_top_item");
        _itemSideTexture = materialResources.GetBlockTextureRect("beacon_side_item");
    }
}
