/*
 * Describes a hopper as three boxes in a fixed order: bowl, middle piece, spout. The bounds
 * methods index the collision boxes in that order, and GetFace takes the same number in place of
 * the block's metadata. GetMetadata stores the spout's direction on placing, and IsAllowedMetadata
 * accepts the numbers it can give. RegisterTexture has to run before a face is asked for.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A bowl, a middle piece and a spout. Bits 0 to 2 tell where the spout points.</summary>
public class HopperBlock : Block
{
    /// <summary>
    /// A face's bit is its number in CubeFace, the layout of the mask that GetVisibleFaces returns.
    /// </summary>
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _bottomTexture;
    private Rect _itemTexture;
    private Rect _topTexture;
    private Rect _topBottomTexture;
    private Rect _middleBottomTexture;
    private Rect _topSideTexture;
    private Rect _middleSideTexture;

    public HopperBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override bool CanBeOpened => true;

    public override bool HasComparatorInputOverride => true;

    public override bool IsPlacedRelativePlayer => false;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// A sideways spout is raised by 0.25 and pushed 0.375 towards its side, where north is +Z and
    /// east is +X. A spout that points down stays where it is.
    /// </summary>
    public static Vector3 GetBottomPartOffset(CardinalDirections directions) => directions switch
    {
        CardinalDirections.North => new Vector3(0, 0.25f, 0.375f),
        CardinalDirections.South => new Vector3(0, 0.25f, -0.375f),
        CardinalDirections.West => new Vector3(-0.375f, 0.25f, 0),
        CardinalDirections.East => new Vector3(0.375f, 0.25f, 0),
        _ => Vector3.Zero,
    };

    /// <summary>
    /// Bit 3 is ignored, so 10 counts as 2 and passes. 1 and 9 fail because no spout direction has
    /// the number 1, and from 16 up the higher bits remain and fail too.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => (metadata & ~8) is 0 or (>= 2 and <= 5);

    /// <summary>
    /// Relies on the spout being the third collision box.
    /// </summary>
    public Bounds GetBottomPartBounds(Vector3i position, byte metadata) => GetCollisionBoundingBoxes(position, metadata)[2];

    /// <summary>Bodies find the bowl hollow.</summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
    [
        BoxInCell(position, GetSolidBoxes(position, metadata)[0].Min, Vector3.One),
        .. GetCollisionBoundingBoxes(position, metadata)[1..3],
    ];

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    /// <param name="metadata">The part: 0 the bowl, 1 the middle piece, 2 the spout.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => (metadata, face) switch
    {
        (0, CubeFace.Top) => _topTexture,
        (0, CubeFace.Bottom) => _topBottomTexture,
        (0, _) => _topSideTexture,
        (1, CubeFace.Top) => _bottomTexture,
        (1, CubeFace.Bottom) => _middleBottomTexture,
        (1, _) => _middleSideTexture,
        _ => _bottomTexture,
    };

    /// <summary>By the clicked side: the spout points back to the block behind it.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.South => 2,
        CardinalDirections.North => 3,
        CardinalDirections.East => 4,
        CardinalDirections.West => 5,
        _ => 0,
    });

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var mask = base.GetVisibleFaces(blockData, worldPos, out _, initResult);
        // A hopper above must not hide the bowl's top, so its face is put back even if the base
        // class left it out.
        if (Map.GetBlockData(worldPos + Vector3i.Up).Id == Id)
            mask |= TopBit;
        // The same holds for the underside when another hopper stands below.
        if (Map.GetBlockData(worldPos + Vector3i.Down).Id == Id)
            mask |= BottomBit;
        // The count is fixed, whatever the mask holds, which is why the base class's count is
        // thrown away.
        vertexCount = 80;
        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateHopperBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _itemTexture = materialResources.GetBlockTextureRect(TextureName!);
        _topTexture = materialResources.GetBlockTextureRect("cauldron_top");
        // Has to be loaded before the next three lines, which cut their pieces out of it.
        _topBottomTexture = materialResources.GetBlockTextureRect("Hopper");
        _bottomTexture = Cut(_topBottomTexture, 0.25f, 0.25f);
        _middleBottomTexture = Cut(_topBottomTexture, 0.5f, 0.5f, 8, 8);
        _middleSideTexture = Cut(_topBottomTexture, 0.5f, 0.375f, 8, 8);
        _topSideTexture = Cut(materialResources.GetBlockTextureRect("HopperSide"), 1, 0.375f, 0, 20);
    }
}
