/*
 * Models a push button fixed to one of the six sides of its cell. The metadata holds the number of
 * the supporting side, 0 to 5, plus the On flag while it is pressed, so code that reads the side
 * masks On out first. GetMetadata makes that number from the clicked side, and GetDirection and
 * the selection box read it back. RegisterTexture fills both texture fields and has to run before
 * a face is asked for.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

public class ButtonBlock(short id, BlockMaterial material) : SwitchBlock(id, material)
{
    /// <summary>
    /// Indexed by the metadata without On. An entry is the side that carries the button, the
    /// opposite of the side clicked in GetMetadata: a click on an East side stores 1, and entry 1
    /// is West. Change both together.
    /// </summary>
    private static readonly CardinalDirections[] Supports =
    [
        CardinalDirections.Top, CardinalDirections.West, CardinalDirections.East, CardinalDirections.South,
        CardinalDirections.North, CardinalDirections.Bottom,
    ];

    private Rect _blockTexture;
    private Rect _iconTexture;

    public override bool IsPlacedRelativePlayer => false;

    protected override int VertexCount => 20;

    protected override PlayerAudioType Click => PlayerAudioType.BlockClick;

    public static int GetRedstoneStrength(byte metadata) =>
        metadata.IsFlagEnabled(On) ? MaxRedstonePower : MinRedstonePower;

    public override bool IsAllowedMetadata(byte metadata) => (metadata & ~On) < Supports.Length;

    public override Quaternion DirectionToRotation(CardinalDirections direction, byte metadata) => TurnOrTilt(direction);

    public override Vector2 GetCrashParticleFace(byte metaData) => _blockTexture.Min;

    public override CardinalDirections GetDirection(int metadata)
    {
        var support = metadata & ~On;
        return support < Supports.Length ? Supports[support] : CardinalDirections.North;
    }

    /// <summary>
    /// The offsets are in 32nds of the tile. The middle piece spans 10/32 = 0.3125 to 0.6875
    /// across, and the four narrow strips adjoin it: Right starts at 22/32 = 0.6875, and Left ends
    /// at 0.3125.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Front or CubeFace.Back => Cut(_blockTexture, 0.375f, 0.25f, 10, 12),
        CubeFace.Right => Cut(_blockTexture, 0.125f, 0.25f, 22, 12),
        CubeFace.Left => Cut(_blockTexture, 0.125f, 0.25f, 6, 12),
        CubeFace.Top => Cut(_blockTexture, 0.375f, 0.125f, 10, 20),
        _ => Cut(_blockTexture, 0.375f, 0.125f, 10, 8),
    };

    /// <summary>By the clicked side.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.Bottom => 0,
        CardinalDirections.East => 1,
        CardinalDirections.West => 2,
        CardinalDirections.North => 3,
        CardinalDirections.South => 4,
        _ => 5,
    });

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _iconTexture;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata)
    {
        // A pressed button sticks out half as far. With support 1 the box runs from x = 0 to
        // 0.125, or to 0.0625 when On is set.
        var depth = metadata.IsFlagEnabled(On) ? 0.0625f : 0.125f;
        return
        [
            (metadata & ~On) switch
            {
                0 => BoxInCell(position, 0.3125f, 1 - depth, 0.375f, 0.6875f, 1, 0.625f),
                1 => BoxInCell(position, 0, 0.375f, 0.3125f, depth, 0.625f, 0.6875f),
                2 => BoxInCell(position, 1 - depth, 0.375f, 0.3125f, 1, 0.625f, 0.6875f),
                3 => BoxInCell(position, 0.3125f, 0.375f, 0, 0.6875f, 0.625f, depth),
                4 => BoxInCell(position, 0.3125f, 0.375f, 1 - depth, 0.6875f, 0.625f, 1),
                5 => BoxInCell(position, 0.3125f, 0, 0.375f, 0.6875f, depth, 0.625f),
                _ => UnitBox(position),
            },
        ];
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateButtonBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _blockTexture = materialResources.GetBlockTextureRect(TextureName!);
        _iconTexture = materialResources.GetBlockTextureRect(TextureName!.ToLowerInvariant() + "_button");
    }
}
