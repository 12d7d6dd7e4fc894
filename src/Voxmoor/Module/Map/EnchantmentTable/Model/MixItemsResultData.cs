using Voxmoor.Model.Map.Item;

namespace Voxmoor.Module.Map.EnchantmentTable.Model;

/// <summary>An offer of the enchanting table.</summary>
/// <param name="Text">Words of a spell, for the looks.</param>
/// <param name="ResultId">Names the offer to the server.</param>
public sealed record MixItemsResultData(
    string Text, int LazuliCost, long Coins, ItemStack Result, int ResultId, string? EnchantmentsList);
