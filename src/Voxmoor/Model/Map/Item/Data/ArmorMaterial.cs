using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>What all pieces of armour of one material share.</summary>
public class ArmorMaterial
{
    public static readonly ArmorMaterial Leather = new(ArmorMaterialType.Leather, 5, [1, 3, 2, 1], 15, BlockFactory.LeatherId);
    public static readonly ArmorMaterial Chain = new(ArmorMaterialType.Chain, 15, [2, 5, 4, 1], 12, BlockFactory.IronIngotId);
    public static readonly ArmorMaterial Iron = new(ArmorMaterialType.Iron, 15, [2, 6, 5, 2], 9, BlockFactory.IronIngotId);
    public static readonly ArmorMaterial Gold = new(ArmorMaterialType.Gold, 7, [2, 5, 3, 1], 25, BlockFactory.GoldIngotId);
    public static readonly ArmorMaterial Diamond = new(ArmorMaterialType.Diamond, 33, [3, 8, 6, 3], 10, BlockFactory.DiamondId);
    public static readonly ArmorMaterial Unknown = new(ArmorMaterialType.Unknown, 0, [0, 0, 0, 0], 1, short.MaxValue);
    public static readonly ArmorMaterial BeeQueen = new(ArmorMaterialType.BeeQueen, 33, [3, 8, 6, 3], 10, BlockFactory.DiamondId);

    private ArmorMaterial(
        ArmorMaterialType type, short maxDamageFactor, byte[] damageReduction, int enchantability, short repairItemId)
    {
        Type = type;
        MaxDamageFactor = maxDamageFactor;
        DamageReductionAmountArray = damageReduction;
        Enchantability = enchantability;
        RepairItemId = repairItemId;
    }

    public ArmorMaterialType Type { get; }

    public short MaxDamageFactor { get; }

    /// <summary>Points of protection of helmet, chest plate, leggings and boots.</summary>
    public byte[] DamageReductionAmountArray { get; }

    public int Enchantability { get; }

    /// <summary>The largest number stands for none.</summary>
    public short RepairItemId { get; }

    /// <summary>How many hits a piece endures.</summary>
    public short this[ArmorType type] => (short)(MaxDamageFactor * ItemArmor.MaxDamageArray[(int)type]);
}
