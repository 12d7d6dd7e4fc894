/*
 * Sugar cane, with one rule, CanBlockStay, for both placing and survival. CanBePlaced passes it to
 * CanStackOn for the cell next to the clicked one, and OnNeighborBlockChange applies it again when
 * something beside the cane changes.
 */
using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Stands on soil beside water, or on itself.</summary>
public class SugarCaneBlock(short id) : CrossBlock(id, BlockMaterial.Plants)
{
    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 16;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        CanStackOn(hitPosition + side, CanBlockStay, out interactionResult);

    public bool CanBlockStay(Vector3i position)
    {
        var ground = position + Vector3i.Down;
        var groundId = Map.GetBlockData(ground).Id;
        // Cane on cane needs no water itself.
        if (groundId == Id)
            return true;
        // Water must touch the ground block, one level below the cane, on at least one of its four
        // sides.
        return groundId is BlockFactory.DirtWithGrassId or BlockFactory.DirtId or BlockFactory.SandId
            && Vector3i.HorizontalDirections.Any(
                direction => Map.GetBlockMaterial(ground + direction) == BlockMaterial.Water);
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, 0.125f, 0, 0.125f, 0.875f, 1, 0.875f)];

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The cane's own cell is position + direction, not position.
        if (!CanBlockStay(position + direction))
            BreakBlock(position + direction, sendEvent: true);
    }
}
