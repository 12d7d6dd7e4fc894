/*
 * Adds fuel and brewing progress to a block's inventory.
 */
namespace Voxmoor.Model.Map.Block.Entities;

public interface IBrewingStand : IBlockEntity
{
    float FuelLevel { get; }

    bool HasBrewingTimer();

    /// <summary>0 to 1.</summary>
    float GetBrewingProgress();
}
