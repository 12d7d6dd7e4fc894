namespace Voxmoor.Enums;

/// <summary>Where a piece of armour is worn.</summary>
public enum ArmorType
{
    Helmet = 0,
    ChestPlate = 1,
    Leggins = 2,
    Boots = 3,
    Shield = 4,
}
