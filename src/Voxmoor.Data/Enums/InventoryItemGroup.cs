namespace Voxmoor.Enums;

/// <summary>The sections of the creative catalogue.</summary>
public enum InventoryItemGroup
{
    None = 0,
    Constructions = 1,
    Equipment = 2,
    Items = 3,
    Natural = 4,
}
