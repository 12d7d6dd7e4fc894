using System.Text.RegularExpressions;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.Enums;

namespace Voxmoor.Data.Texts;

/// <summary>
/// What the crafting and furnace windows say about a recipe, and the names of groups of results. A recipe without a text
/// here isn't offered.
/// </summary>
public static partial class RecipeTexts
{
    private static readonly Dictionary<ItemGroup, string> Descriptions = new()
    {
        [ItemGroup.Planks] = "The beginning of nearly everything.",
        [ItemGroup.Slabs] = "Half a block high, for smooth steps and flat roofs.",
        [ItemGroup.Stairs] = "Walk up without jumping. They turn corners too.",
        [ItemGroup.Fences] = "Too high to jump over. Connects to its neighbours.",
        [ItemGroup.FenceGates] = "Lets you through a fence, and keeps the sheep in.",
        [ItemGroup.Doors] = "Keeps the night outside.",
        [ItemGroup.TrapDoor] = "A door for floors and ceilings.",
        [ItemGroup.Buttons] = "Gives a short pulse when pressed.",
        [ItemGroup.PressurePlates] = "Gives power while someone stands on it.",
        [ItemGroup.WorkBench] = "Makes everything that is too big for your pockets.",
        [ItemGroup.Chest] = "Holds 27 stacks of whatever you can't leave behind.",
        [ItemGroup.Furnace] = "Smelts ore and cooks food. Needs fuel.",
        [ItemGroup.Ladder] = "Climb straight up a wall.",
        [ItemGroup.Sign] = "Says what you write on it.",
        [ItemGroup.Torch] = "Light for caves and houses. Monsters dislike it.",
        [ItemGroup.BrickBlock] = "Solid walls that look the part.",
        [ItemGroup.Stones] = "Building stone with a character of its own.",
        [ItemGroup.Sand] = "Sand that stays where you put it.",
        [ItemGroup.OreBlock] = "Nine in one. Saves space, and shows off.",
        [ItemGroup.GlassPane] = "A thin window that joins its neighbours.",
        [ItemGroup.IronBars] = "Strong, and you can see through.",
        [ItemGroup.Wool] = "Soft, warm, and any colour you like.",
        [ItemGroup.CarpetBlock] = "A thin layer of wool for cold floors.",
        [ItemGroup.ClayBlock] = "Calm, even colours for large walls.",
        [ItemGroup.StainedGlassBlock] = "Coloured light.",
        [ItemGroup.Banner] = "Shows your colours from afar.",
        [ItemGroup.Swords] = "For everything that wants to bite you.",
        [ItemGroup.Pickaxes] = "Digs stone and ore.",
        [ItemGroup.Axes] = "Fells trees and chops wood.",
        [ItemGroup.Shovels] = "Digs earth, sand and snow.",
        [ItemGroup.Hoes] = "Turns soil into farmland.",
        [ItemGroup.BowAndArrows] = "Hits from a safe distance.",
        [ItemGroup.Crossbow] = "Slow to load, hard to stop.",
        [ItemGroup.Helmets] = "Protects your head.",
        [ItemGroup.Chestplates] = "The best protection of the whole suit.",
        [ItemGroup.Leggings] = "Protects your legs.",
        [ItemGroup.Boots] = "Protects your feet.",
        [ItemGroup.Shield] = "Blocks what would hurt you.",
        [ItemGroup.WoolDyes] = "Colours wool, clay, glass and sheep.",
        [ItemGroup.Boats] = "Carries you over water.",
        [ItemGroup.BedBlock] = "Sleep through the night and wake up here.",
        [ItemGroup.Bucket] = "Carries water, lava or milk.",
        [ItemGroup.Shears] = "Takes wool without harming the sheep.",
        [ItemGroup.TNT] = "Light it, then run.",
        [ItemGroup.EnchantmentTable] = "Gives tools and armour special powers.",
        [ItemGroup.Anvil] = "Repairs and renames.",
        [ItemGroup.BrewingStand] = "Turns water and odd ingredients into potions.",
    };

    public static readonly TextSheet Sheet = new("Recipes", Build());

    private static Dictionary<string, string> Build()
    {
        var texts = new Dictionary<string, string>();
        foreach (var result in CraftingRecipes.All.Select(recipe => recipe.Result.ItemId).Distinct())
            texts[$"CraftRecipe_{result}"] = Describe(result);
        foreach (var result in SmeltingRecipes.All.Select(recipe => recipe.Result.ItemId).Distinct())
            texts[$"FurnaceRecipe_{result}"] = $"Gives {EnglishTexts.NameOf(result)}";
        foreach (var group in Enum.GetNames<ItemGroup>())
            texts[group] = WordStart().Replace(group, " ").Replace(" And ", " and ").Replace("Cobble Stone", "Cobblestone");
        return texts;
    }

    private static string Describe(short itemId)
    {
        var group = ItemKinds.Find(itemId)?.Group ?? BlockKinds.Find(itemId)?.Group ?? ItemGroup.Unknown;
        if (Descriptions.TryGetValue(group, out var text))
            return text;
        if (Food.PointsOf(itemId) is > 0 and var points)
            return points >= 6 ? "A proper meal." : "A bite in between.";
        return ItemKinds.Find(itemId) is { BlockId: 0 } ? "Needed to make other things." : "Place it and see what it does.";
    }

    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordStart();
}
