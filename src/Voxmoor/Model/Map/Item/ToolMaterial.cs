/*
 * Holds the digging, wear and enchanting numbers of each tool material. The static instances are
 * filled from the ToolTiers table by Create and shared, so setting a property on one changes it
 * for whoever uses that material.
 */
using Voxmoor.Data.Items;

namespace Voxmoor.Model.Map.Item;

/// <summary>The numbers that all tools of one material share. Compared by identity.</summary>
public class ToolMaterial(
    short miningLevel, short maxDurability, float efficiencyOnProperMaterial, int enchantability, string name)
{
    /// <summary>The id of no item.</summary>
    private const short Irreparable = short.MaxValue;

    public static readonly ToolMaterial BeeQueen = Create(ToolTier.BeeQueen);
    public static readonly ToolMaterial Diamond = Create(ToolTier.Diamond);
    public static readonly ToolMaterial Gold = Create(ToolTier.Gold);
    public static readonly ToolMaterial Iron = Create(ToolTier.Iron);
    public static readonly ToolMaterial Stone = Create(ToolTier.Stone);
    public static readonly ToolMaterial Wood = Create(ToolTier.Wood);

    /// <summary>
    /// Stays at 32767 for a material made with the public constructor. Item ids end at 6022, so no
    /// item in the table matches it.
    /// </summary>
    private short _repairItemId = Irreparable;

    /// <summary>Digging speed on blocks that suit the tool.</summary>
    public float EfficiencyOnProperMaterial { get; set; } = efficiencyOnProperMaterial;

    public short MaxDurability { get; set; } = maxDurability;

    /// <summary>0 wood and gold, 1 stone, 2 iron, 3 diamond.</summary>
    public int MiningLevel { get; set; } = miningLevel;

    public int Enchantability { get; set; } = enchantability;
    public string Name { get; set; } = name;

    public short GetRepairItemId() => _repairItemId;

    public override string ToString() => Name;

    private static ToolMaterial Create(ToolTier tier)
    {
        var numbers = ToolTiers.Of(tier);
        // The initializer runs after the constructor and so replaces Irreparable with the tier's
        // repair item. The name is that of the enum member, such as "Diamond".
        return new ToolMaterial(
            (short)numbers.MiningLevel, numbers.Durability, numbers.Efficiency, numbers.Enchantability, tier.ToString())
        {
            _repairItemId = numbers.RepairItemId,
        };
    }
}
