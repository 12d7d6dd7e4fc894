/*
 * Hangs a thin, half-high board with text on the side of a block. The clicked side becomes
 * metadata, from which GetDirection finds the wall again; the rotation, the offset and the
 * selection plate all follow from that direction. RegisterTexture cuts the three face textures out
 * of one and has to run before GetFace is of use. Texts go through SignTexts, which is asked on
 * placing and written to on activation.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A board against a wall: 2 north, 3 south, 4 east, 5 west of it.</summary>
public class WallSignBlock : AsymmetricBlock, ISignBlock
{
    /// <summary>
    /// Bits 0, 1, 4 and 5 are set before the base looks at the faces; bits 2 and 3 come only from
    /// initResult and the base.
    /// </summary>
    private const byte ForcedFaces = 0b110011;

    private Rect _frontTexture;
    private Rect _sideTexture;
    private Rect _topTexture;

    public WallSignBlock(short id, BlockMaterial material) : base(id, material) => MakeOpenShape();

    /// <summary>
    /// The texture cuts in RegisterTexture repeat these numbers, so a new size has to be entered
    /// there too.
    /// </summary>
    public override Vector3 DefaultSize => new(1, 0.5f, 0.083f);

    public override bool IsPlacedRelativePlayer => false;

    public Vector3 TextPositionOffset => HalfOne;

    public float TextOffsetZ => 0.393f;

    public float GetRotationAngle(byte metadata) => GetDirection(metadata) switch
    {
        CardinalDirections.South => 180,
        CardinalDirections.East => 90,
        CardinalDirections.West => -90,
        _ => 0,
    };

    /// <summary>
    /// Here the base decides first and its refusal stands. Otherwise Decide overwrites the result,
    /// demanding an upright side and a block at hitPosition that SignTexts accepts.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        base.CanBePlaced(side, hitPosition, out interactionResult)
        && Decide(
            side is not (CardinalDirections.Top or CardinalDirections.Bottom)
                && SignTexts.CanHold(Map.GetBlock(hitPosition)),
            out interactionResult);

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [PlateOnWall(position, GetDirection(metadata), 0.25f, 0.75f)];

    /// <summary>
    /// The whole value is compared, without a mask. 2 and unlisted values, such as the 0 that
    /// GetMetadata gives for a top or bottom, read as north.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => metadata switch
    {
        3 => CardinalDirections.South,
        4 => CardinalDirections.East,
        5 => CardinalDirections.West,
        _ => CardinalDirections.North,
    };

    /// <summary>By the clicked side.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.South => 2,
        CardinalDirections.North => 3,
        CardinalDirections.West => 4,
        CardinalDirections.East => 5,
        _ => 0,
    });

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Front or CubeFace.Back => _frontTexture,
        CubeFace.Right or CubeFace.Left => _sideTexture,
        _ => _topTexture,
    };

    /// <summary>
    /// Goes with the angle that GetRotationAngle gives for the same direction, so change both
    /// together. The 0.25 centres the half-high board: it reaches from 0.25 to 0.75, as the
    /// selection plate does. 0.897 is 1 - 0.103, the same distance measured from the opposite side.
    /// </summary>
    public override Vector3 GetOffset(byte metaData, Vector3i position) => GetDirection(metaData) switch
    {
        CardinalDirections.South => new Vector3(1, 0.25f, 0.103f),
        CardinalDirections.East => new Vector3(0.897f, 0.25f, 1),
        CardinalDirections.West => new Vector3(0.103f, 0.25f, 0),
        _ => new Vector3(0, 0.25f, 0.897f),
    };

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult) =>
        base.GetVisibleFaces(blockData, worldPos, out vertexCount, (byte)(initResult | ForcedFaces));

    public override Vector3i? OnBlockActivated(
        Vector3i position, BlockData blockData, CardinalDirections playerDirection, string text)
    {
        SignTexts.Write(Map, blockData, position, text);
        return null;
    }

    /// <summary>
    /// The board hangs on a side, so changes above or below are ignored.
    /// </summary>
    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        if (direction.Y == 0)
            DropIfLoose(position + direction);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // The cuts below read the inherited _texture, so the base comes first.
        base.RegisterTexture(materialResources);
        _frontTexture = Cut(_texture, 1, 0.5f);
        _sideTexture = Cut(_texture, 0.083f, 0.5f);
        _topTexture = Cut(_texture, 1, 0.083f);
    }
}
