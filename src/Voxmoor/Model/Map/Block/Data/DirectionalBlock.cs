/*
 * Gives blocks a front that is stored in metadata and turned at drawing time. GetMetadata writes
 * the number when the block is placed, and GetDirection reads it back. TransformFace then maps a
 * face of the unturned model to the side of the world it points at, and GetVisibleFaces uses that
 * to find the right neighbour for each face. Subclasses that also look up or down have to override
 * GetDirection, which knows the four level directions only.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A block with a front: 2 looks south, 3 north, 4 west, 5 east; some kinds also know 0 down and 1 up.</summary>
public class DirectionalBlock(short id, BlockMaterial material) : Block(id, material)
{
    public const CardinalDirections DefaultDirection = CardinalDirections.North;
    public const int Down = 0;
    public const int Up = 1;
    public const int South = 2;
    public const int North = 3;
    public const int West = 4;
    public const int East = 5;

    /// <summary>The world's side by the model's face (rows) and the block's direction (columns).</summary>
    private static readonly CubeFace[][] ConvertRotation =
    [
        [CubeFace.Front, CubeFace.Back, CubeFace.Right, CubeFace.Left, CubeFace.Top, CubeFace.Bottom],
        [CubeFace.Back, CubeFace.Front, CubeFace.Left, CubeFace.Right, CubeFace.Bottom, CubeFace.Top],
        [CubeFace.Right, CubeFace.Left, CubeFace.Back, CubeFace.Front, CubeFace.Right, CubeFace.Right],
        [CubeFace.Left, CubeFace.Right, CubeFace.Front, CubeFace.Back, CubeFace.Left, CubeFace.Left],
        [CubeFace.Top, CubeFace.Top, CubeFace.Top, CubeFace.Top, CubeFace.Back, CubeFace.Front],
        [CubeFace.Bottom, CubeFace.Bottom, CubeFace.Bottom, CubeFace.Bottom, CubeFace.Front, CubeFace.Back],
    ];

    /// <summary>
    /// IsAllowedMetadata compares with this, so a subclass can move the limit by overriding it
    /// alone.
    /// </summary>
    public virtual int MaxAllowedMetadataValue => East;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata <= MaxAllowedMetadataValue;

    /// <summary>
    /// Numbers without a case, such as 0, 1 and 3, give North.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => metadata switch
    {
        South => CardinalDirections.South,
        West => CardinalDirections.West,
        East => CardinalDirections.East,
        _ => DefaultDirection,
    };

    /// <summary>Turns the front towards the player who places it.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) =>
        new((byte)((IsPlacedRelativePlayer ? direction.Inverse() : direction) switch
        {
            CardinalDirections.North => North,
            CardinalDirections.South => South,
            CardinalDirections.East => East,
            CardinalDirections.West => West,
            _ => Down,
        }));

    /// <summary>
    /// The unturned model faces north, so North needs no lookup. Top and bottom stay where they are
    /// in a turn about the upright axis.
    /// </summary>
    public override CubeFace TransformFace(CubeFace localFace, CardinalDirections dir) =>
        localFace is CubeFace.Top or CubeFace.Bottom || dir is CardinalDirections.North or CardinalDirections.None
            ? localFace
            : Turn(localFace, dir);

    /// <summary>
    /// The numeric values of the two enums are the indexes, so the table must follow any change in
    /// their order. Unlike TransformFace, this turns top and bottom too, which matters in the last
    /// two columns, where the block is tipped over.
    /// </summary>
    protected static CubeFace Turn(CubeFace localFace, CardinalDirections dir) =>
        dir == CardinalDirections.None ? localFace : ConvertRotation[(int)localFace][(int)dir];

    /// <returns>Bits for the model's faces, not the world's sides.</returns>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        var direction = GetDirection(blockData.Metadata, worldPos);
        vertexCount = 0;
        var mask = initResult;
        for (var i = 0; i < 6; i++)
        {
            var bit = (byte)(1 << i);
            // A face the caller has already set skips the neighbour test but still counts its
            // vertices.
            if ((initResult & bit) == 0)
            {
                // The bit names the model's face, but the neighbour lies on the side that face
                // points to after the turn.
                var neighbourCell = Map.GetBlockData(worldPos + (Vector3i)TransformFace((CubeFace)i, direction));
                var neighbour = Map.GetBlock(neighbourCell.Id);
                if (neighbour.IsStub)
                {
                    // The face is left out and adds no vertices; the mark tells the caller that a
                    // stub was met.
                    mask |= StubNeighbour;
                    continue;
                }

                // Equal blocks hide the face between them only if their metadata is equal too.
                if (HidesFaces(neighbour)
                    || (neighbourCell.Id == blockData.Id && neighbourCell.Metadata == blockData.Metadata))
                {
                    continue;
                }

                mask |= bit;
            }

            // Four vertices for each face kept: with two of the six hidden, the count is 16.
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateDirectionalBlockBuilder());
}
