namespace Voxmoor.Data.Recipes;

/// <summary>The tabs of the crafting window, numbered as in the messages.</summary>
public enum RecipeCategory
{
    Block = 1,
    Tool = 2,
    Armor = 3,
    Food = 4,
    Other = 5,
    Dyes = 6,
}
