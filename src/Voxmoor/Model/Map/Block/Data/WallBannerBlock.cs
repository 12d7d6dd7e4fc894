/*
 * Hangs a banner flat on the side of a block. The clicked side is turned into metadata, which
 * later gives back the direction of the wall and so the place of the selection plate. A banner
 * that has lost its hold is dropped after a change beside it.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bits 0 to 3 tell which wall carries it: 1 north, 2 south, 3 east, 4 west.</summary>
public class WallBannerBlock(short id) : BannerBlock(id)
{
    private const float Height = 0.78125f;

    /// <summary>
    /// The side is judged first: on a top or bottom the &amp;&amp; stops, so the refusal from
    /// Decide stays in interactionResult. On other sides the base has the last word.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(side is not (CardinalDirections.Top or CardinalDirections.Bottom), out interactionResult)
        && base.CanBePlaced(side, hitPosition, out interactionResult);

    /// <summary>
    /// Gives the side on which the wall lies, opposite to the clicked one: a click on a south side
    /// stores 1, which reads as north. Higher bits are masked off, so 19 reads as 3, east.
    /// </summary>
    public override CardinalDirections GetDirection(int metadata) => (metadata & 15) switch
    {
        2 => CardinalDirections.South,
        3 => CardinalDirections.East,
        4 => CardinalDirections.West,
        _ => CardinalDirections.North,
    };

    /// <summary>By the clicked side.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.South => 1,
        CardinalDirections.North => 2,
        CardinalDirections.West => 3,
        CardinalDirections.East => 4,
        _ => 0,
    });

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [PlateOnWall(position, GetDirection(metadata), 0, Height)];

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // Neither the neighbours nor initResult matter: six face bits and 48 vertices are reported
        // for each banner.
        vertexCount = 48;
        return 0b111111;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateWallBannerBuilder());

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        if (direction.Y == 0)
            DropIfLoose(position + direction);
    }
}
