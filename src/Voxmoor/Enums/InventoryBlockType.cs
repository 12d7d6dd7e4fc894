namespace Voxmoor.Enums;

/// <summary>The shape in which an item's picture is drawn.</summary>
public enum InventoryBlockType
{
    Cube = 0,
    Flat = 1,
    Stairs = 2,
    Other = 3,
}
