/*
 * Decides where a mushroom may stand and how large its selection box is. CanBlockStay holds the
 * rule about ground and light, and both placing and changes next to the mushroom ask it.
 */
using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Likes the dark.</summary>
public class MushroomBlock(short id) : PlantBlock(id, BlockMaterial.Plants)
{
    private const int TooBright = 13;

    public bool CanBlockStay(Vector3i position)
    {
        var cell = Map.GetBlockData(position);
        var ground = Map.GetBlockData(position + Vector3i.Down);
        if (!Map.GetBlock(ground.Id).IsSolid)
            return false;
        // On ordinary solid ground the brighter of the two lights may be 12 at most. Mycelium and
        // podzol allow any light.
        return MathU.Max(cell.SkyLight, cell.BlockLight) < TooBright
            || ground.Id == BlockFactory.MyceliumId
            || (ground.Id == BlockFactory.DirtId && ground.Metadata == BlocksDataValue.Podzol);
    }

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // Set before the first return, so that unsuitable ground reports a failure.
        interactionResult = InteractionResult.Failed;
        var target = hitPosition + side;
        if (!CanBlockStay(target))
            return false;
        // Checked before the target's content, so a spawn chunk reports its own reason.
        if (Map.GetChunk(Chunk.ToChunkPosition(target)).IsSpawnChunk)
            interactionResult = InteractionResult.SpawnZone;
        else if (Map.GetBlock(target).IsReplaceable(target))
            interactionResult = InteractionResult.Success;
        return interactionResult == InteractionResult.Success;
    }

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) => Id == BlockFactory.RedMushroomId
        ? [BoxInCell(position, 0.3f, 0, 0.3f, 0.7f, 0.45f, 0.7f)]
        : [BoxInCell(position, 0.2f, 0, 0.2f, 0.8f, 0.6f, 0.8f)];

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
        // The changed block is at the position, the mushroom one step on in the direction.
        if (!CanBlockStay(position + direction))
            BreakBlock(position + direction, sendEvent: true);
    }
}
