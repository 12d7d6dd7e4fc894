using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Needs soil below it.</summary>
public abstract class PlantBlock(short id, BlockMaterial material) : CrossBlock(id, material)
{
    /// <summary>Whether the server hears of a plant that has lost its soil; it finds out by itself about most.</summary>
    protected virtual bool SendsLossOfSoil => false;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        interactionResult = InteractionResult.Failed;
        return IsSoil(Map.GetBlock(hitPosition + side + Vector3i.Down))
            && base.CanBePlaced(side, hitPosition, out interactionResult);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction, sendEvent: SendsLossOfSoil);

    protected static bool IsSoil(Block ground) =>
        ground.Material == BlockMaterial.Dirt || ground.Material == BlockMaterial.Grass;

    /// <summary>Trees and tall plants take no paths and no mycelium.</summary>
    protected static bool IsTilled(Block ground) =>
        ground.Id is BlockFactory.DirtWithGrassId or BlockFactory.DirtId or BlockFactory.FarmlandId;

    /// <summary>Crops are sown from above.</summary>
    protected bool IsOnFarmland(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(
            side == CardinalDirections.Top && Map.GetBlockData(hitPosition).Id == BlockFactory.FarmlandId,
            out interactionResult);
}
