/*
 * A trapdoor whose metadata holds its direction, whether it is open and which half of the cell it
 * fills. Faces are named on the closed, unturned model; GetTransformFace maps them to the sides of
 * the world, and GetVisibleFaces uses that to find the neighbour that may cover each one.
 * GetUsageEffect compares old and new metadata to pick a sound, and RegisterTexture cuts the
 * narrow edge out of the board's tile.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A board that swings up. Metadata: direction in bits 0 and 1, open 4, in the upper half of the cell 8.</summary>
public class TrapDoorBlock : DirectionalBlock
{
    private const byte DirectionMask = 3;
    /// <summary>
    /// The two large faces, drawn in every state whatever lies next to them.
    /// </summary>
    private const byte BoardFaces = (1 << (int)CubeFace.Top) | (1 << (int)CubeFace.Bottom);

    /// <summary>
    /// Indexed by metadata bits 0 and 1; GetMetadata is the reverse and must change along with it.
    /// </summary>
    private static readonly CardinalDirections[] Directions =
        [CardinalDirections.West, CardinalDirections.North, CardinalDirections.East, CardinalDirections.South];

    private Rect _board;
    private Rect _side;

    public TrapDoorBlock(short id, BlockMaterial material) : base(id, material)
    {
        MakeOpenShape();
        IconLocalYScale = SolidHeight;
    }

    public override int MaxAllowedMetadataValue => 47;

    public override Vector3 DefaultSize => new(1, SolidHeight, 1);

    public override bool IsInteractive => true;

    public override bool IsPlacedRelativePlayer => false;

    /// <summary>
    /// Bit 16 must be clear: 0 to 15 and 32 to 47 pass, 16 to 31 do not.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) =>
        metadata <= MaxAllowedMetadataValue && metadata is < 16 or >= 32;

    /// <summary>The side of the world that a face of the model shows.</summary>
    public CubeFace GetTransformFace(CubeFace face, BlockData blockData)
    {
        var metadata = blockData.Metadata;
        var turned = TransformFace(face, GetDirection(metadata));
        // A closed board only turns about the vertical axis, so the turned face is the answer.
        if (!metadata.IsFlagEnabled(Open))
            return turned;
        var isTop = metadata.IsFlagEnabled(TrapDoorTop);
        // Odd values are North and South, whose boards swing along the other axis from West and
        // East.
        var isAlongX = (metadata & 1) == 1;
        // Example: metadata 5 is open, North and in the lower half, so Front shows upwards and Top
        // shows Back; with 13, in the upper half, they become Bottom and Front. Left and Right
        // keep the turned face.
        return face switch
        {
            CubeFace.Front => isTop ? CubeFace.Bottom : CubeFace.Top,
            CubeFace.Back => isTop ? CubeFace.Top : CubeFace.Bottom,
            CubeFace.Top when isAlongX => isTop ? CubeFace.Front : CubeFace.Back,
            CubeFace.Top => isTop ? CubeFace.Left : CubeFace.Right,
            CubeFace.Bottom when isAlongX => isTop ? CubeFace.Back : CubeFace.Front,
            CubeFace.Bottom => isTop ? CubeFace.Right : CubeFace.Left,
            _ => turned,
        };
    }

    public override Vector3i GetAlphaCoords(CubeFace face, byte metadata)
    {
        var isAlongX = (metadata & 1) == 1;
        // Closed, the top and bottom use the trapdoor's own cell; open, they use the neighbour.
        // For the edges the choice depends on the axis alone.
        var isLitByOwnCell = face switch
        {
            CubeFace.Front or CubeFace.Back => isAlongX,
            CubeFace.Right or CubeFace.Left => !isAlongX,
            _ => !metadata.IsFlagEnabled(Open),
        };
        // An offset from the trapdoor: zero is its own cell, otherwise the cell that the face
        // looks into.
        return isLitByOwnCell ? Vector3i.Zero : face;
    }

    public override CardinalDirections GetDirection(int metadata) => Directions[metadata & DirectionMask];

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face is CubeFace.Top or CubeFace.Bottom ? _board : _side;

    /// <summary>
    /// Any direction other than the three named, a click on top or underneath included, gives 2,
    /// East.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.North => 1,
        CardinalDirections.South => 3,
        CardinalDirections.West => 0,
        _ => 2,
    });

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Four vertices for each of the two board faces; every edge added below brings four more,
        // up to 24.
        vertexCount = 8;
        var mask = (byte)(initResult | BoardFaces);
        for (var i = 0; i < 6; i++)
        {
            var bit = (byte)(1 << i);
            if ((mask & bit) != 0)
                continue;
            // The neighbour is sought on the side of the world where the face ends up, but the
            // mask keeps the bit of the model's face.
            var neighbour = Map.GetBlockData(worldPos + (Vector3i)GetTransformFace((CubeFace)i, blockData));
            if (neighbour.IsStub)
            {
                // An edge towards a stub is not drawn; the flag records that the neighbour was not
                // known.
                mask |= StubNeighbour;
                continue;
            }

            // Two trapdoors in the same state lie flush, so the edges between them are hidden; one
            // open and one closed keep theirs.
            if (HidesFaces(Map.GetBlock(neighbour.Id))
                || (neighbour.Id == blockData.Id && neighbour.Metadata == blockData.Metadata))
            {
                continue;
            }

            mask |= bit;
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateTrapBlockBuilder());

    public override UsageEffect GetUsageEffect(Vector3i position, byte newMetadata)
    {
        // The map must still hold the old metadata here, or no bit would differ. From 1 to 5 the
        // Open bit changes and gives a sound; from 1 to 9 only the half changes and gives none.
        if (((newMetadata ^ Map.GetBlockData(position).Metadata) & Open) == 0)
            return default;
        return UsageEffect.Sound(
            newMetadata.IsFlagEnabled(Open) ? PlayerAudioType.TrapDoorOpen : PlayerAudioType.TrapDoorClose);
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        _board = materialResources.GetBlockTextureRect(TextureName!);
        // The edge is as high as the board is thick, so its strip is cut to SolidHeight to keep
        // the tile from being squeezed.
        _side = Cut(_board, SolidHeight, 0.1f);
    }
}
