namespace Voxmoor.Enums.View;

/// <summary>The slots of the anvil.</summary>
public enum RepairButtonType
{
    Source = 0,
    Ingredient = 1,
    Result = 2,
}
