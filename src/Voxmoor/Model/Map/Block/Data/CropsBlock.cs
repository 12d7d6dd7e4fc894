/*
 * Models crops that grow from 0 to 7 on farmland. A kind is described by a tile prefix and a list
 * of heights, whose length is its number of stages. GetStateIndex turns growth into a stage, and
 * both the texture and the selection box go through it, so an override changes them together.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Wheat, and the base of the other crops. The metadata is the growth.</summary>
public class CropsBlock : FlowerBlock
{
    private const int MaxAllowedMetadataValue = 7;

    private readonly string _tiles;
    private readonly float[] _heights;
    private readonly Rect[] _textures;

    public CropsBlock(short id) : this(id, "crops_", 0.15f, 0.2f, 0.4f, 0.5f, 0.7f, 0.88f, 0.9f, 0.98f)
    {
    }

    /// <param name="tiles">The start of the stages' tile names.</param>
    /// <param name="heights">By stage.</param>
    protected CropsBlock(short id, string tiles, params float[] heights) : base(id)
    {
        _tiles = tiles;
        _heights = heights;
        // One texture for each height, so that a stage fits both arrays.
        _textures = new Rect[heights.Length];
    }

    public override bool MetadataIsAvailable => true;

    /// <summary>The stage that a growth shows; kinds with four stages keep each for two or three steps.</summary>
    public virtual int GetStateIndex(byte metaData) => _heights.Length > MaxAllowedMetadataValue
        ? Math.Min((int)metaData, MaxAllowedMetadataValue)
        : metaData switch
        {
            < 2 => 0,
            < 4 => 1,
            < 7 => 2,
            _ => 3,
        };

    public override bool IsAllowedMetadata(byte metadata) => metadata <= MaxAllowedMetadataValue;

    public override bool IsValidInventoryMetadata(short metadata) => metadata < _heights.Length;

    /// <summary>
    /// The base class has its say first; after that the farmland decides and sets the result.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        base.CanBePlaced(side, hitPosition, out interactionResult)
        && IsOnFarmland(side, hitPosition, out interactionResult);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => _textures[GetStateIndex(metadata)];

    /// <summary>
    /// A little narrower than the cell and as high as the stage: carrots at growth 5 are in stage
    /// 2, hence 0.55 high.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
    [
        ShiftedBox(position, new Vector3(0.05f, 0, 0.05f), new Vector3(0.95f, _heights[GetStateIndex(metadata)], 0.95f)),
    ];

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, initResult);
        // Four quads, whatever the base class has counted.
        vertexCount = 16;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateGridBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (var i = 0; i < _textures.Length; i++)
            _textures[i] = materialResources.GetBlockTextureRect(_tiles + i);
    }
}
