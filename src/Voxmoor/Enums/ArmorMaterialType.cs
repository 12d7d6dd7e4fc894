namespace Voxmoor.Enums;

/// <summary>What a piece of armour is made of.</summary>
public enum ArmorMaterialType
{
    Leather = 0,
    Chain = 1,
    Iron = 2,
    Gold = 3,
    Diamond = 4,
    Unknown = 5,
    BeeQueen = 6,
}
