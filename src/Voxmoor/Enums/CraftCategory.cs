namespace Voxmoor.Enums;

/// <summary>The tabs of the crafting window.</summary>
public enum CraftCategory
{
    Block = 0,
    Tool = 1,
    Other = 2,
    Armor = 3,
    Food = 4,
    None = 5,
}
