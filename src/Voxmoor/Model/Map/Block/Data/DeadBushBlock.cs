/*
 * Limits where this flower may be placed and narrows its selection box; CanBePlaced decides by
 * itself, without asking the base class.
 */
using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Grows on dirt, sand and hardened clay.</summary>
public class DeadBushBlock(short id) : FlowerBlock(id)
{
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        interactionResult = InteractionResult.Failed;
        var target = hitPosition + side;
        // Floor and fluid are tested before the spawn chunk, so a bad spot inside one reports
        // Failed, not SpawnZone.
        if (Map.GetBlock(target + Vector3i.Down).Id
                is not (BlockFactory.DirtId or BlockFactory.SandId or BlockFactory.HardenedClayId)
            || IsFlowing(target))
        {
            return false;
        }

        // If neither branch is taken, the result stays Failed.
        if (Map.GetChunk(Chunk.ToChunkPosition(target)).IsSpawnChunk)
            interactionResult = InteractionResult.SpawnZone;
        else if (Map.GetBlock(target).IsReplaceable(target))
            interactionResult = InteractionResult.Success;
        return interactionResult == InteractionResult.Success;
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        [ShiftedBox(position, new Vector3(0.1f, 0, 0.1f), new Vector3(0.9f, 1, 0.9f))];
}
