namespace Voxmoor.Enums;

/// <summary>The inventories that items move between.</summary>
public enum InventoryType
{
    Player = 1,
    Private = 2,
    Chunk = 3,
    Catalog = 4,
    Drop = 5,
    Remove = 6,
    Temp = 7,
}
