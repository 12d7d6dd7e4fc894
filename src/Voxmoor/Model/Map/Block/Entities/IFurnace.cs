namespace Voxmoor.Model.Map.Block.Entities;

public interface IFurnace : IBlockEntity
{
    bool HasTimers();

    /// <summary>0 to 1.</summary>
    float GetCookingProgress();

    /// <summary>0 to 1.</summary>
    float GetBurningProgress();

    /// <summary>What the ingredient becomes; empty when nothing is to be said.</summary>
    string GetRecipeDescription();
}
