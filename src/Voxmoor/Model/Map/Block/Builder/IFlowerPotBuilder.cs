using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Map.Block.Builder;

public interface IFlowerPotBuilder : IBlockBuilder
{
    /// <summary>Draws the plant of a pot.</summary>
    void ContentBuild(BuildingData data, ItemStack content);
}
