/*
 * Handles snow that lies in layers, with the thickness in the metadata. For placing, CanBePlaced
 * judges the ground and GetMetadata starts a layer or thickens the one in the target cell.
 * GetHeight turns metadata into the visible height, which the selection box and the side textures
 * share, and IsCovered compares thicknesses to decide which faces are hidden.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A layer of snow: 0 is an eighth of a block high, 7 a whole one. Bodies sink in by one eighth.</summary>
public class SnowPlateBlock : PartlyFilledBlock
{
    private const float MinHeight = 0.125f;

    public SnowPlateBlock(short id, BlockMaterial material) : base(id, material)
    {
        IconLocalYScale = MinHeight;
        LightOpacity = 0;
    }

    public override bool IsPlacedRelativePlayer => false;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// The solid box ends an eighth below the visible top, so that eighth is added back: metadata 3
    /// is solid up to 0.375 and looks 0.5 high.
    /// </summary>
    public static float GetHeight(byte metaData) => SolidBoxes.Of(BlockFactory.SnowId, metaData)[0].Max.Y + MinHeight;

    public override bool IsAllowedMetadata(byte metadata) => metadata <= BlocksDataValue.SnowPlateMaxHeight;

    /// <summary>
    /// Only the thinnest layer gives way to another block.
    /// </summary>
    public override bool IsReplaceable(byte metadata) => metadata == 0;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // The cell under the one to be filled, which need not be the block that was hit.
        var ground = Map.GetBlockData(hitPosition + side + Vector3i.Down);
        var block = Map.GetBlock(ground.Id);
        // Bed, ice and packed ice are refused whatever their material. Leaves pass even when not
        // solid, and snow of this kind carries more snow once it is at full height. The base class
        // is not asked, so this alone decides.
        var carriesSnow = ground.Id is not (BlockFactory.BedBlockId or BlockFactory.IceId or BlockFactory.PackedIceId)
            && (block.Material == BlockMaterial.Leaves || block.IsSolid
                || (ground.Id == Id && ground.Metadata == BlocksDataValue.SnowPlateMaxHeight));
        interactionResult = carriesSnow ? InteractionResult.Success : InteractionResult.Failed;
        return carriesSnow;
    }

    /// <summary>The top lies within the cell.</summary>
    public override Vector3i GetAlphaCoords(CubeFace face, byte metadata) => face == CubeFace.Top ? Vector3i.Zero : face;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, 0, 0, 0, 1, GetHeight(metadata), 1)];

    /// <summary>
    /// Sides are cut to the height of the layer so that the texture is not squeezed: metadata 3
    /// uses half of it.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom || metadata >= BlocksDataValue.SnowPlateMaxHeight
            ? _texture
            : Cut(_texture, 1, GetHeight(metadata));

    /// <summary>Thickens the layer that is already there.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos)
    {
        var cell = Map.GetBlockData(cursorPos + direction);
        // The limit keeps the metadata within IsAllowedMetadata: 2 becomes 3, but a full layer
        // stays full. A cell without this snow starts at 0.
        return new BlockMetadata(cell.Id == Id ? (byte)Math.Min(cell.Metadata + 1, BlocksDataValue.SnowPlateMaxHeight) : (byte)0);
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
        BlockBuilder = blockBuilderFactory.CreateSnowPlateBuilder();
        Vertices = Builder.BlockBuilder.Bounds2Vertices(1, MinHeight, 1);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    protected override bool IsCovered(CubeFace face, BlockData blockData, BlockData cell, Block neighbour)
    {
        // A top below the ceiling of the cell stays in view even under an opaque block.
        var isLowTop = face == CubeFace.Top && blockData.Metadata != BlocksDataValue.SnowPlateMaxHeight;
        // A thinner neighbour leaves a strip of this side open, so 5 beside 3 is drawn, while 3
        // beside 5 is hidden.
        var isAboveNeighbour = neighbour.Id == Id && cell.Metadata < blockData.Metadata;
        return (HidesFaces(neighbour) || neighbour.Id == blockData.Id) && !isLowTop && !isAboveNeighbour;
    }
}
