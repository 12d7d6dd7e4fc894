namespace Voxmoor.Enums;

/// <summary>The armour slots begin with the shield, the types end with it.</summary>
public static class ArmorTypeExtensions
{
    public static int ToArmorSlot(this ArmorType armorType) => armorType switch
    {
        ArmorType.Shield => 0,
        >= ArmorType.Helmet and <= ArmorType.Boots => (int)armorType + 1,
        _ => throw new ArgumentOutOfRangeException(nameof(armorType), armorType, null)
    };

    public static ArmorType ToArmorType(this int slotIndex) => slotIndex switch
    {
        0 => ArmorType.Shield,
        >= 1 and <= 4 => (ArmorType)(slotIndex - 1),
        _ => throw new ArgumentOutOfRangeException(nameof(slotIndex), slotIndex, null)
    };
}
