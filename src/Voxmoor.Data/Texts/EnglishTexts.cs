namespace Voxmoor.Data.Texts;

/// <summary>All sheets whose texts belong to blocks, items and creatures.</summary>
public static class EnglishTexts
{
    public static IReadOnlyList<TextSheet> Sheets =>
    [
        BlockNames.Sheet,
        ItemNames.Sheet,
        PotionNames.Sheet,
        SplashNames.Sheet,
        StatusEffectNames.Sheet,
        EnchantmentNames.Sheet,
        MobNames.Sheet,
        DamageTexts.Sheet,
        RecipeTexts.Sheet,
    ];

    /// <summary>The English name of an item's plain form, whether it is a block or not.</summary>
    public static string NameOf(int itemId)
    {
        if (Items.ItemKinds.Find(itemId) is { } item)
            return item.Key != null && ItemNames.Sheet.Texts.TryGetValue(item.Key, out var name) ? name : Fallback(itemId);
        return Blocks.BlockKinds.Find(itemId)?.Key is { Length: > 0 } key
            && BlockNames.Sheet.Texts.TryGetValue(key, out var blockName) ? blockName : Fallback(itemId);
    }

    /// <summary>Kinds that are named by variant only.</summary>
    private static string Fallback(int itemId) => itemId switch
    {
        Ids.PotionId => "Potion",
        Ids.SplashItemId => "Splash Potion",
        Ids.BoatId => "Boat",
        Ids.InventoryProtectionPotionId => "Potion of Inventory Protection",
        Ids.StainedClayId => "Stained Clay",
        Ids.StainedGlassId => "Stained Glass",
        Ids.StainedGlassPaneId => "Stained Glass Pane",
        Ids.CarpetId => "Carpet",
        Ids.HeadItemId => "Head",
        _ => "Unknown",
    };
}
