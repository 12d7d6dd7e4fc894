/*
 * A torch whose metadata, set from the clicked side, names the block that carries it. CanBePlaced
 * checks that block first, and GetMetadata then gives the value to store. SupportOf turns the
 * value back into a direction for the flame, while the selection box switches on the value itself.
 * A change next to the torch makes it check its hold again.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Leans on a wall, 1 west, 2 east, 3 south, 4 north of it; otherwise it stands on the floor.</summary>
public class TorchBlock(short id) : CrossBlock(id, BlockMaterial.Circuits)
{
    /// <summary>How far the flame of a leaning torch is from the middle.</summary>
    private const float Lean = 0.19f;

    /// <summary>
    /// Indexed by metadata. Value 5, a torch placed on top of a block, has no entry and reaches
    /// Bottom through the fallback in SupportOf.
    /// </summary>
    private static readonly CardinalDirections[] Supports =
    [
        CardinalDirections.Bottom, CardinalDirections.West, CardinalDirections.East, CardinalDirections.South,
        CardinalDirections.North,
    ];

    public override bool IsPlacedRelativePlayer => false;

    public override bool MetadataIsAvailable => true;

    protected virtual ParticleType Flame => ParticleType.Torch;

    /// <summary>
    /// Wider than the test for walls: a torch may stand on glass, fences and cobblestone walls.
    /// </summary>
    public static bool CanPlaceOn(Block block) =>
        block.IsFullyOpaque || IsGlass(block) || block is FenceBlock or CobbleStoneWallBlock;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 6;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        if (!base.CanBePlaced(side, hitPosition, out interactionResult))
            return false;
        var support = Map.GetBlock(hitPosition);
        // A side needs a cube, a top needs CanPlaceOn, and a click on an underside is refused.
        return Decide(
            side.IsHorizontal() ? support.IsCube : side == CardinalDirections.Top && CanPlaceOn(support),
            out interactionResult);
    }

    /// <summary>By the clicked side.</summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.East => 1,
        CardinalDirections.West => 2,
        CardinalDirections.North => 3,
        CardinalDirections.South => 4,
        CardinalDirections.Top => 5,
        _ => 0,
    });

    public override ParticleProperty GetParticleProperty(Vector3i pos)
    {
        // A subclass whose Flame is None gives off no particles, and the map is not read.
        if (Flame == ParticleType.None)
            return ParticleProperty.Empty;
        var support = SupportOf(Map.GetBlockData(pos).Metadata);
        // Metadata 1 leans on the west, so the flame moves 0.19 towards −x. Bottom is singled out
        // because its vector would lower the flame instead.
        var lean = support == CardinalDirections.Bottom ? Vector3.Zero : (Vector3)(Vector3i)support * Lean;
        return new ParticleProperty { Type = Flame, Position = (Vector3)pos + lean + new Vector3(0, 0.1f, 0) };
    }

    /// <summary>
    /// Boxes of leaning torches touch the wall that carries them and start 0.1 above the floor:
    /// metadata 1 spans x from 0 to 0.325. Both 0 and 5 give the upright box in the middle.
    /// </summary>
    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
    [
        metadata switch
        {
            1 => BoxInCell(position, 0, 0.1f, 0.325f, 0.325f, 0.8f, 0.675f),
            2 => BoxInCell(position, 0.675f, 0.1f, 0.325f, 1, 0.8f, 0.675f),
            3 => BoxInCell(position, 0.325f, 0.1f, 0, 0.675f, 0.8f, 0.325f),
            4 => BoxInCell(position, 0.325f, 0.1f, 0.675f, 0.675f, 0.8f, 1),
            _ => BoxInCell(position, 0.325f, 0, 0.325f, 0.675f, 0.7f, 0.675f),
        },
    ];

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        BlockBuilder = blockBuilderFactory.CreateTorchBuilder();

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The torch is at position + direction, so a downward direction means the change was above
        // it. No torch hangs from above, so that case is skipped.
        if (direction.Y >= 0)
            DropIfLoose(position + direction);
    }

    private static CardinalDirections SupportOf(byte metadata) =>
        metadata < Supports.Length ? Supports[metadata] : CardinalDirections.Bottom;
}
