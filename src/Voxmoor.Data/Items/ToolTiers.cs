/*
 * Looks up mining, durability, enchanting and repair numbers by tool material, from one table
 * filled once when the class is first used.
 */
namespace Voxmoor.Data.Items;

/// <summary>The numbers behind the tools of one material.</summary>
public sealed record ToolTierNumbers(
    int MiningLevel, short Durability, float Efficiency, int Enchantability, short RepairItemId);

public static class ToolTiers
{
    private static readonly Dictionary<ToolTier, ToolTierNumbers> Numbers = new()
    {
        [ToolTier.Wood] = new(0, 59, 2, 15, Ids.WoodenPlanksId),
        [ToolTier.Stone] = new(1, 131, 4, 5, Ids.CobbleId),
        [ToolTier.Iron] = new(2, 250, 6, 14, Ids.IronIngotId),
        [ToolTier.Diamond] = new(3, 1561, 8, 10, Ids.DiamondId),
        [ToolTier.Gold] = new(0, 32, 12, 22, Ids.GoldIngotId),
        [ToolTier.BeeQueen] = new(3, 1561, 8, 10, Ids.DiamondId),
    };

    /// <summary>
    /// Throws KeyNotFoundException for ToolTier.None, which has no row, so callers must rule it out
    /// first.
    /// </summary>
    public static ToolTierNumbers Of(ToolTier tier) => Numbers[tier];
}
