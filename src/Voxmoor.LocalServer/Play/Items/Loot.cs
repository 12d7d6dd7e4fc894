/*
 * Draws random stacks from two fixed tables, Things for plain chests and Riches for treasure and
 * single prizes. Both public ways of filling lead to the private Fill, which scatters a few stacks
 * over an inventory, while Prize draws one stack and hands it back. The dice are seeded with the
 * caller's chance, so the order of the draws and of the table rows is part of the result.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>What somebody left in the chests of the old houses, and what robbers hoard.</summary>
internal static class Loot
{
    private static readonly (int Item, int Min, int Max)[] Things =
    [
        (Ids.BreadId, 1, 4), (Ids.AppleId, 1, 4), (Ids.CoalId, 2, 8), (Ids.TorchId, 3, 10), (Ids.StickId, 2, 6), (Ids.IronIngotId, 1, 4),
        (Ids.SeedsId, 2, 8), (Ids.StringId, 1, 4), (Ids.ArrowId, 4, 12), (Ids.StonePickId, 1, 1), (Ids.WoodSwordId, 1, 1),
        (Ids.BucketEmptyId, 1, 1), (Ids.GoldIngotId, 1, 2), (Ids.BookId, 1, 3), (Ids.SaplingId, 1, 4), (Ids.LeatherHelmet, 1, 1),
        (Ids.CarrotId, 1, 4), (Ids.PotatoId, 1, 4), (Ids.SaddleId, 1, 1), (Ids.EmeraldId, 1, 2),
        (Ids.BeetrootSeeds, 2, 6), (Ids.NetherWartItemId, 1, 3),
    ];

    /// <summary>
    /// A row that stands twice has twice the weight in the draw, as with iron and gold ingots.
    /// </summary>
    private static readonly (int Item, int Min, int Max)[] Riches =
    [
        (Ids.IronIngotId, 3, 8), (Ids.IronIngotId, 3, 8), (Ids.GoldIngotId, 2, 5), (Ids.GoldIngotId, 2, 5), (Ids.DiamondId, 1, 2), (Ids.EmeraldId, 1, 3),
        (Ids.GoldAppleId, 1, 1), (Ids.NetherWartItemId, 3, 8), (Ids.BlazeRodId, 1, 3), (Ids.EnderPearlId, 1, 3), (Ids.NameTagId, 1, 1),
        (Ids.IronHorseArmorId, 1, 1), (Ids.GoldenHorseArmorId, 1, 1), (Ids.DiamondHorseArmorId, 1, 1), (Ids.ChainChestPlate, 1, 1),
        (Ids.InventoryProtectionPotionId, 1, 1), (Ids.FireworkRocketId, 4, 12), (Ids.GhastTear, 1, 2), (Ids.SaddleId, 1, 1), (Ids.ElytraId, 1, 1),
    ];

    public static void Fill(Inventory slots, ulong chance) => Fill(slots, Things, chance);

    public static void FillTreasure(Inventory slots, ulong chance) => Fill(slots, Riches, chance);

    /// <param name="without">What is of no use where the prize is found.</param>
    public static pItemStack Prize(ulong chance, params int[] without)
    {
        var dice = new SeededRandom(chance);
        // This drops all rows of an unwanted item, doubled ones too. At least one row must remain,
        // as the next step draws an index from what is left.
        var prizes = Riches.Where(thing => !without.Contains(thing.Item)).ToList();
        var (item, min, max) = prizes[dice.Below(prizes.Count)];
        return Stacks.Make(item, dice.From(min, max));
    }

    private static void Fill(Inventory slots, (int Item, int Min, int Max)[] things, ulong chance)
    {
        var dice = new SeededRandom(chance);
        // This counts the throws, not the filled slots: two throws may hit the same slot, and the
        // later stack then replaces the earlier one.
        var count = dice.From(4, 8);
        for (var i = 0; i < count; i++)
        {
            var (item, min, max) = things[dice.Below(things.Length)];
            // The slot is drawn before the size, because C# evaluates the index before the right
            // side.
            slots[dice.Below(slots.Size)] = Stacks.Make(item, dice.From(min, max));
        }
        // Freshly laid loot is the starting state, not a change to tell.
        slots.Changed.Clear();
    }
}
