/*
 * Defines a bamboo stalk: where it may stand, what metadata a new piece gets and which tiles its
 * model uses. CanBePlaced and GetMetadata both look at the cell under the one to be filled, the
 * first for allowed ground and the second for a stalk to copy. GetFace gives the trunk for the
 * sides and uses the bottom as a slot for leaves or shoot, so GetVisibleFaces takes the bottom out
 * of the mask. RegisterTexture has to fill the rects before faces are asked for.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A thin stalk. Bit 0 makes it thicker, bit 1 its leaves smaller, bit 3 marks a shoot.</summary>
public class BambooBlock : Block
{
    /// <summary>
    /// The four upright sides.
    /// </summary>
    private const byte SideBits = 0b1111;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _bigBambooLeaves;
    private Rect _itemTexture;
    private Rect _sapling;
    private Rect _smallBambooLeaves;
    private Rect _thickTrunk;
    private Rect _thinTrunk;
    private Rect _topThickTexture;
    private Rect _topThinTexture;

    public BambooBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    public override OffsetType GetOffsetType => OffsetType.XZ;

    public override bool IsPlacedRelativePlayer => false;

    /// <summary>
    /// Reads as below 4, or exactly 5; 4 itself fails.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata is < 4 or 5;

    /// <summary>
    /// The cell to fill is the one next to the hit block, on the side that was hit.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        CanStackOn(hitPosition + side, CanBlockStay, out interactionResult);

    /// <summary>
    /// Tests the cell below the given position. Bamboo's own id is in the list, which lets stalks
    /// stack.
    /// </summary>
    public bool CanBlockStay(Vector3i position) =>
        Map.GetBlockData(position + Vector3i.Down).Id is BlockFactory.BambooId or BlockFactory.DirtWithGrassId
            or BlockFactory.DirtId or BlockFactory.SandId or BlockFactory.GravelId or BlockFactory.MyceliumId;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        if (!metadata.IsFlagEnabled(BambooShoot))
            return base.GetSelectedBoundingBoxes(position, metadata);
        // The inset from the cell's sides: 0.1875 leaves a box 0.625 wide, 0.3125 one 0.375 wide.
        // Both are as high as the cell.
        var edge = metadata.IsFlagEnabled(ThickBamboo) ? 0.1875f : 0.3125f;
        return [ShiftedBox(position, new Vector3(edge, 0, edge), new Vector3(1 - edge, 1, 1 - edge))];
    }

    /// <summary>The bottom is the leaves or the shoot.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var isThick = metadata.IsFlagEnabled(ThickBamboo);
        return face switch
        {
            CubeFace.Top => isThick ? _topThickTexture : _topThinTexture,
            CubeFace.Bottom when metadata.IsFlagEnabled(BambooShoot) => _sapling,
            CubeFace.Bottom => metadata.IsFlagEnabled(SmallBambooLeaves) ? _smallBambooLeaves : _bigBambooLeaves,
            _ => isThick ? _thickTrunk : _thinTrunk,
        };
    }

    /// <summary>Grows on as the stalk below, or starts as a shoot.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos)
    {
        // The hit cell plus the direction is the new piece's cell, and one down is its support.
        // All bits of a bamboo below are copied, thickness and leaves included, so the stalk goes
        // on unchanged.
        var below = Map.GetBlockData(cursorPos + direction + Vector3i.Down);
        return new BlockMetadata(below.Id == Id ? below.Metadata : BambooShoot);
    }

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _itemTexture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // The sides go in as already set, so the stalk, which doesn't fill its cell, keeps them
        // beside any neighbour.
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, (byte)(initResult | SideBits));
        // Replaces the base's count with a fixed 28 corners, seven quads, whatever the mask holds.
        vertexCount = 28;
        return (byte)(mask & ~BottomBit);
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateBambooBuilder();

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        var trunk = materialResources.GetBlockTextureRect("BambooTrunk");
        _thickTrunk = Cut(trunk, 0.1875f, 1, 13);
        _thinTrunk = Cut(trunk, 0.125f, 1, 14);
        // Cut from the trunk rects, not from the whole tile, so a width of 1 means the trunk's
        // width. The trunks must therefore be cut first.
        _topThickTexture = Cut(_thickTrunk, 1, 0.1875f);
        _topThinTexture = Cut(_thinTrunk, 1, 0.1875f);
        _bigBambooLeaves = materialResources.GetBlockTextureRect("BambooBigLeaves");
        _smallBambooLeaves = materialResources.GetBlockTextureRect("BambooSmallLeaves");
        _sapling = materialResources.GetBlockTextureRect("BambooSapling");
        _itemTexture = materialResources.GetBlockTextureRect("BambooItem");
    }
}
