/*
 * Works out the seconds that a block takes to dig from its hardness, the item in hand and the
 * water around the player.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Entity;

// How long blocks resist.
public partial class Player
{
    /// <summary>How much longer it takes under water.</summary>
    public const float DigTimeScalePenalty = 5;

    private const float SmallestHardness = 0.1f;

    public float GetCurrentToolDigTime(Block block)
    {
        var water = IsInWater && Inventory.GetItemEnchantmentLevelBySlot(pEnchantment.AquaAffinity, ArmorType.Helmet) == 0
            ? DigTimeScalePenalty
            : 1;
        // Hardness 2 and a modifier of 4 give 2 * 30 / 4 = 15 ticks for a block that can be
        // harvested, 50 for one that can't. The lower bound keeps hardness 0 from taking no time.
        var effort = MathU.Max(block.BlockHardness, SmallestHardness) * (CanHarvestBlock(block) ? 30 : 100);
        return water * (effort / GetCurrentToolDigModifier(block)) / TimeController.TickPerSecond;
    }

    public bool CanHarvestBlock(Block block) =>
        !block.Material.RequiresTool || Inventory.CurrentItem.CanHarvestBlock(block);

    public float GetCurrentToolDigModifier(Block block) => Inventory.CurrentItem.GetStrengthVsBlock(block);
}
