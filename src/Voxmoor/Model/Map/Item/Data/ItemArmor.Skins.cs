/*
 * Holds the tables that ItemArmor looks up by material and by piece. The place of a look in
 * SkinTypes is the number in the top byte of an item's colour: 2 on iron means Quant. New looks
 * therefore belong at the end of a row, since moving one changes items that already carry its
 * number. DefaultArmorColors has to follow the numbers of ArmorMaterialType in the same way.
 */
using Voxmoor.Data.Items;

using static Voxmoor.Enums.ArmorSkinType;

namespace Voxmoor.Model.Map.Item.Data;

public partial class ItemArmor
{
    /// <summary>The looks of each material, in the order that colours count them.</summary>
    public static readonly IReadOnlyDictionary<ArmorMaterialType, ArmorSkinType[]> SkinTypes =
        new Dictionary<ArmorMaterialType, ArmorSkinType[]>
        {
            [ArmorMaterialType.Leather] = [ArmorSkinType.Default, Traveler, Lord, Hunter, Fisherman],
            [ArmorMaterialType.Chain] = [ArmorSkinType.Default, Mistweave, Archon],
            [ArmorMaterialType.Iron] = [ArmorSkinType.Default, Cyborg, Quant, Nano, Gothic, Invader],
            [ArmorMaterialType.Gold] = [ArmorSkinType.Default, Aegis, Celestial, Maya, Aztek],
            [ArmorMaterialType.Diamond] = [ArmorSkinType.Default, Sentinel, Guardian, Feline, Warden, Imperium],
            [ArmorMaterialType.Unknown] = [ArmorSkinType.Default],
            [ArmorMaterialType.BeeQueen] = [BeeQueen],
        };

    /// <summary>By <see cref="ArmorMaterialType"/>.</summary>
    public static readonly Color32[] DefaultArmorColors =
    [
        new(195, 108, 73), new(202, 229, 217), new(255, 255, 255), new(255, 182, 0), new(0, 203, 255), new(255, 255, 255),
        new(255, 255, 255),
    ];

    /// <summary>
    /// Indexed by ArmorType; ArmorMaterial multiplies the entry by its own factor to get a piece's
    /// durability.
    /// </summary>
    public static readonly IReadOnlyList<byte> MaxDamageArray = ArmorTier.PieceDurability;
}
