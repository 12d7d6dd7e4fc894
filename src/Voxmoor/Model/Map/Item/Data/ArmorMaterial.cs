/*
 * Turns an ArmorTier into the numbers that ItemArmor reads when a piece is made. The constructor
 * is private, so the static instances here are the ones there are. Durability isn't stored: the
 * indexer multiplies the material's factor by the piece's own number from
 * ItemArmor.MaxDamageArray.
 */
using Voxmoor.Data.Items;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>What all pieces of armour of one material share.</summary>
public class ArmorMaterial
{
    public static readonly ArmorMaterial Leather = new(ArmorMaterialType.Leather, ArmorTier.Leather);
    public static readonly ArmorMaterial Chain = new(ArmorMaterialType.Chain, ArmorTier.Chain);
    public static readonly ArmorMaterial Iron = new(ArmorMaterialType.Iron, ArmorTier.Iron);
    public static readonly ArmorMaterial Gold = new(ArmorMaterialType.Gold, ArmorTier.Gold);
    public static readonly ArmorMaterial Diamond = new(ArmorMaterialType.Diamond, ArmorTier.Diamond);
    /// <summary>
    /// Its four zeros protect nothing, and short.MaxValue is the repair id that stands for none.
    /// </summary>
    public static readonly ArmorMaterial Unknown = new(ArmorMaterialType.Unknown, new ArmorTier(0, [0, 0, 0, 0], 1, short.MaxValue, 0));
    public static readonly ArmorMaterial BeeQueen = new(ArmorMaterialType.BeeQueen, ArmorTier.BeeQueen);

    private ArmorMaterial(ArmorMaterialType type, ArmorTier tier)
    {
        Type = type;
        MaxDamageFactor = tier.DurabilityFactor;
        // The spread makes a new array, so a write to this one doesn't reach the tier.
        DamageReductionAmountArray = [.. tier.Protection];
        Enchantability = tier.Enchantability;
        RepairItemId = tier.RepairItemId;
    }

    public ArmorMaterialType Type { get; }

    /// <summary>
    /// The indexer casts its product with the piece's number to short, so that product has to stay
    /// within 32767.
    /// </summary>
    public short MaxDamageFactor { get; }

    /// <summary>Points of protection of helmet, chest plate, leggings and boots.</summary>
    public byte[] DamageReductionAmountArray { get; }

    public int Enchantability { get; }

    /// <summary>The largest number stands for none.</summary>
    public short RepairItemId { get; }

    /// <summary>How many hits a piece endures.</summary>
    public short this[ArmorType type] => (short)(MaxDamageFactor * ItemArmor.MaxDamageArray[(int)type]);
}
