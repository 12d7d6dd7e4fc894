/*
 * Vines as thin sheets, one for each metadata bit, so one cell can hold several. The Sheets table
 * ties a bit to its face and its box; GetSelectedBoundingBoxes and GetVisibleFaces both walk it,
 * which keeps aiming and drawing in step. GetMetadata and GetDirection translate between a single
 * bit and a direction. Placing needs a block that blocks movement behind a side.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Sheets against the sides of a cell, one for each bit: +z, −x, −z, +x and the top.</summary>
public class VinesBlock : Block
{
    private const float Depth = 0.0625f;
    private const byte Top = 16;
    /// <summary>
    /// The sheets at −x and +x, 2 + 8 = 10; GetVisibleFaces tests them to place the top sheet.
    /// </summary>
    private const byte AlongX = 2 | 8;

    /// <summary>By bit: the face, and the corners of the sheet. Players aim at them in this order.</summary>
    private static readonly (byte Bit, CubeFace Face, Vector3 Min, Vector3 Max)[] Sheets =
    [
        (8, CubeFace.Right, new(1 - Depth, 0, 0), Vector3.One),
        (2, CubeFace.Left, Vector3.Zero, new(Depth, 1, 1)),
        (4, CubeFace.Back, Vector3.Zero, new(1, 1, Depth)),
        (1, CubeFace.Front, new(0, 0, 1 - Depth), Vector3.One),
        (Top, CubeFace.Top, new(0, 1 - Depth, 0), Vector3.One),
    ];

    private readonly IBiomeColorService _biomeColorService;

    public VinesBlock(short id, IBiomeColorService biomeColorService) : base(id, BlockMaterial.Vines)
    {
        _biomeColorService = biomeColorService;
        MakeOpenShape();
    }

    /// <summary>
    /// As thin as one sheet, not the size of the cell.
    /// </summary>
    public override Vector3 DefaultSize => new(1, 1, Depth);

    public override bool IsPlacedRelativePlayer => false;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// Four side bits in any combination; the top bit, 16, is outside the range.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata < 16;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // The sheet under a ceiling has no bit among the four that a placed cell may have.
        var isFree = side is not (CardinalDirections.Top or CardinalDirections.Bottom or CardinalDirections.None) && CanPlaceOnSide(hitPosition);
        // The base check is not called, so the result is set here and agrees with the return
        // value.
        interactionResult = isFree ? InteractionResult.Success : InteractionResult.Failed;
        return isFree;
    }

    /// <summary>
    /// Glass or leaves would pass as well, if they are cubes whose material blocks movement;
    /// opacity is not asked for.
    /// </summary>
    public bool CanPlaceOnSide(Vector3i position) =>
        Map.GetBlock(position) is { IsCube: true, Material.BlocksMovement: true };

    /// <summary>
    /// One box for each bit set, in the order of the table: 9 gives the sheet at +x, then the one
    /// at +z. With 0 the array is empty and there is nothing to aim at.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [.. Sheets.Where(sheet => (metadata & sheet.Bit) != 0).Select(sheet => BoxInCell(position, sheet.Min, sheet.Max))];

    /// <summary>
    /// The default foliage colour, the same for every metadata and place.
    /// </summary>
    public override Color GetColor(byte metadata) => _biomeColorService.GetDefaultFoliageColor();

    /// <summary>
    /// Only a single bit has a direction; a cell with two sheets, such as 3, gives None.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => metadata switch
    {
        1 => CardinalDirections.North,
        2 => CardinalDirections.West,
        4 => CardinalDirections.South,
        8 => CardinalDirections.East,
        Top => CardinalDirections.Top,
        _ => CardinalDirections.None,
    };

    /// <summary>
    /// Gives one bit only; a direction without a sheet, such as Bottom, gives 0.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.North => 1,
        CardinalDirections.West => 2,
        CardinalDirections.South => 4,
        CardinalDirections.East => 8,
        CardinalDirections.Top => Top,
        _ => 0,
    });

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        vertexCount = 0;
        // Starts from the faces already found, so their bits are kept, though they add no
        // vertices.
        var mask = initResult;
        foreach (var (bit, face, _, _) in Sheets)
        {
            if ((blockData.Metadata & bit) == 0)
                continue;
            // The builder hangs the top sheet in the bottom's place beside sheets along x.
            var drawn = bit == Top && (blockData.Metadata & AlongX) != 0 ? CubeFace.Bottom : face;
            // With 18, the sheet at −x and the top, the bits for Left and Bottom are set and the
            // count is 8; with 16 alone the top keeps its own bit and the count is 4.
            mask |= (byte)(1 << (int)drawn);
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateVinesBuilder());
}
