/*
 * Builds the sheet "Recipes" once, when the class is initialised, from the recipe lists and the
 * names of ItemGroup. Build walks through all crafting results, all smelting results and all
 * groups, and gives each an entry under a key of its own form. For a crafting result it asks
 * Describe, which takes the most particular text it can find: one for the item itself, then one
 * for its group, then a general sentence chosen by what the item can do. The two dictionaries are
 * only read here, so a new text needs no more than a new entry in one of them.
 */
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
    /// <summary>
    /// These constants hold sentences that several entries share, some of them across both
    /// dictionaries: NineInOne serves two groups and two single items. A change to one shows at
    /// each of those places.
    /// </summary>
    private const string Barrier = "Too high to jump over. Connects to its neighbours.";
    private const string BrightLight = "A bright light, under water too.";
    private const string Chest = "Holds 27 stacks of whatever you can't leave behind.";
    private const string NineInOne = "Nine in one. Saves space, and shows off.";
    private const string OpensWithPower = "Opens only with power, as from a button or lever.";
    private const string Seeds = "Sow them in soil that a hoe has turned.";
    private const string Thrower = "Throws out one of its items each time it gets power.";

    /// <summary>
    /// One entry speaks for every result in its group, unless OwnDescriptions has the item's id.
    /// Doors have no entry, because Describe looks for them by their block. A group that is missing
    /// here is no error; its items go on to the general sentences. A group entered twice wouldn't
    /// fail either: the later text would replace the earlier one.
    /// </summary>
    private static readonly Dictionary<ItemGroup, string> Descriptions = new()
    {
        [ItemGroup.Planks] = "The beginning of nearly everything.",
        [ItemGroup.Slabs] = "Half a block high, for smooth steps and flat roofs.",
        [ItemGroup.Stairs] = "Walk up without jumping. They turn corners too.",
        [ItemGroup.Fences] = Barrier,
        [ItemGroup.FenceGates] = "Lets you through a fence, and keeps the sheep in.",
        [ItemGroup.TrapDoor] = "A door for floors and ceilings.",
        [ItemGroup.Buttons] = "Gives a short pulse when pressed.",
        [ItemGroup.PressurePlates] = "Gives power while someone stands on it.",
        [ItemGroup.WorkBench] = "Makes everything that is too big for your pockets.",
        [ItemGroup.Chest] = Chest,
        [ItemGroup.Furnace] = "Smelts ore and cooks food. Needs fuel.",
        [ItemGroup.Ladder] = "Climb straight up a wall.",
        [ItemGroup.Sign] = "Says what you write on it.",
        [ItemGroup.Torch] = "Light for caves and houses. Monsters dislike it.",
        [ItemGroup.BrickBlock] = "Solid walls that look the part.",
        [ItemGroup.Stones] = "Building stone with a character of its own.",
        [ItemGroup.Sand] = "Sand that stays where you put it.",
        [ItemGroup.OreBlock] = NineInOne,
        [ItemGroup.GlassPane] = "A thin window that joins its neighbours.",
        [ItemGroup.IronBars] = "Strong, and you can see through.",
        [ItemGroup.Wool] = "Soft, warm, and any colour you like.",
        [ItemGroup.CarpetBlock] = "A thin layer of wool for cold floors.",
        [ItemGroup.ClayBlock] = "Calm, even colours for large walls.",
        [ItemGroup.StainedGlassBlock] = "Coloured light.",
        [ItemGroup.Banner] = "Shows your colours from afar.",
        [ItemGroup.Swords] = "For everything that wants to bite you.",
        [ItemGroup.Axes] = "Fells trees and chops wood.",
        [ItemGroup.Shovels] = "Digs earth, sand and snow.",
        [ItemGroup.Hoes] = "Turns soil into farmland.",
        [ItemGroup.BowAndArrows] = "Hits from a safe distance.",
        [ItemGroup.Crossbow] = "Slow to load, hard to stop. Needs arrows.",
        [ItemGroup.Helmets] = "Protects your head.",
        [ItemGroup.Chestplates] = "The best protection of the whole suit.",
        [ItemGroup.Leggings] = "Protects your legs.",
        [ItemGroup.Boots] = "Protects your feet.",
        [ItemGroup.Shield] = "Blocks blows and arrows while you sneak (Shift).",
        [ItemGroup.WoolDyes] = "Colours sheep, and in crafting wool, clay and glass.",
        [ItemGroup.Boats] = "Carries you over water.",
        [ItemGroup.BedBlock] = "Sleep through the night and wake up here.",
        [ItemGroup.Bucket] = "Carries water, lava or milk.",
        [ItemGroup.Shears] = "Takes wool without harming the sheep.",
        [ItemGroup.TNT] = "Flint and steel or power lights it. Then run!",
        [ItemGroup.EnchantmentTable] = "Gives tools and armour special powers, for coins and lapis lazuli.",
        [ItemGroup.Anvil] = "Repairs worn things for coins. Your inventory can do that too.",
        [ItemGroup.BrewingStand] = "Turns water and odd ingredients into potions. Needs blaze powder.",
        [ItemGroup.CobbleStoneWall] = Barrier,
        [ItemGroup.BoneBlock] = NineInOne,
        [ItemGroup.Lever] = "Switches power on and off.",
        [ItemGroup.RedstoneDust] = "Leads power along the ground, 15 blocks far.",
        [ItemGroup.RedstoneTorch] = "Gives power until the block that holds it gets some.",
        [ItemGroup.Repeater] = "Sends power on at full strength, a moment later.",
        [ItemGroup.Comparator] = "Lets power through unless more comes from the side.",
        [ItemGroup.DaylightDetector] = "Gives power by day, or by night once you click it.",
        [ItemGroup.Dispenser] = Thrower,
        [ItemGroup.Dropper] = Thrower,
        [ItemGroup.Observer] = "Gives a short pulse when the block before it changes.",
        [ItemGroup.Hopper] = "Takes in items from above and hands them on.",
        [ItemGroup.NoteBlock] = "Plays a note when it gets power. A click tunes it.",
        [ItemGroup.Jukebox] = "A fine piece of furniture. There are no records for it.",
        [ItemGroup.Lamp] = "Shines while it has power.",
        [ItemGroup.TripwireHook] = "Two of them and a string between give power when someone walks in.",
        [ItemGroup.TrappedChest] = Chest,
        [ItemGroup.GlowStone] = BrightLight,
        [ItemGroup.Bookshelf] = "Many of them near an enchanting table bring stronger spells.",
        [ItemGroup.Cake] = "Place it, then eat it piece by piece.",
        [ItemGroup.Cauldron] = "Holds water or a potion, three bottles full.",
        [ItemGroup.FlowerPot] = "Holds a flower or another small plant.",
        [ItemGroup.Slime] = "Land on it, and it throws you back up.",
        [ItemGroup.FlintAndSteel] = "Lights fires and TNT.",
        [ItemGroup.FireworkRocket] = "Makes you faster while you glide on an elytra.",
        [ItemGroup.GlassBottle] = "Fill it with water, then brew potions.",
        [ItemGroup.Lead] = "Makes your tamed mount follow you or stay.",
        [ItemGroup.HorseArmor] = "Protects your horse.",
    };

    /// <summary>What differs from the rest of its group, or shares one with things of all kinds.</summary>
    private static readonly Dictionary<short, string> OwnDescriptions = new()
    {
        [Ids.IronDoorItemId] = OpensWithPower,
        [Ids.IronTrapDoorId] = OpensWithPower,
        [Ids.WoodPickId] = "Digs stone and coal. Iron takes a stone pickaxe.",
        [Ids.StonePickId] = "Digs iron too. Gold and diamonds take an iron pickaxe.",
        [Ids.IronPickId] = "Digs gold and diamonds too.",
        [Ids.GoldPickId] = "Fast, but digs only stone and coal.",
        [Ids.DiamondPickId] = "Digs everything, even obsidian.",
        [Ids.BowId] = "Hits from a safe distance. Needs arrows.",
        [Ids.CoalId] = "Burns long in a furnace, and makes torches.",
        [Ids.CoalBlockId] = NineInOne,
        [Ids.HayBale] = NineInOne,
        [Ids.JackOLanternId] = BrightLight,
        [Ids.BeehiveId] = "Bees fill it. A bottle takes honey, shears take honeycomb.",
        [Ids.HoneyBlockId] = "Sticky. It slows whoever touches it.",
        [Ids.PumpkinSeedsId] = Seeds,
        [Ids.MelonSeedsId] = Seeds,
        [Ids.BlazePowderId] = "Fuel for the brewing stand, and an ingredient too.",
        [Ids.FireChargeId] = "A ball of fire to throw.",
        [Ids.CompassId] = "A keepsake. Your screen already tells where you look.",
        [Ids.GoldAppleId] = "Heals you, and takes some of the next damage for you.",
        [Ids.GoldenCarrot] = "A proper meal, and an ingredient for potions.",
    };

    /// <summary>
    /// Static fields are initialised from top to bottom, and Build reads both dictionaries through
    /// Describe. This field has to stay below them, or they would still be null and the class would
    /// fail to initialise.
    /// </summary>
    public static readonly TextSheet Sheet = new("Recipes", Build());

    /// <summary>
    /// The keys end in the item's number or are the group's name, so they change with the ids and
    /// the enum members, not with the English names.
    /// </summary>
    private static Dictionary<string, string> Build()
    {
        // Several recipes can lead to the same item, and Distinct has each result described just
        // once for each way of making it.
        var texts = new Dictionary<string, string>();
        foreach (var result in CraftingRecipes.All.Select(recipe => recipe.Result.ItemId).Distinct())
            texts[$"CraftRecipe_{result}"] = Describe(result);
        // Smelting has a prefix of its own, so an item that can be both crafted and smelted keeps
        // two texts. This one only names the result and never goes through Describe.
        foreach (var result in SmeltingRecipes.All.Select(recipe => recipe.Result.ItemId).Distinct())
            texts[$"FurnaceRecipe_{result}"] = $"Gives {EnglishTexts.NameOf(result)}";
        // The key stays the bare enum name, and only the text is made readable. The spaces have to
        // come first, since the replacements look for them: FlintAndSteel becomes "Flint And
        // Steel", then "Flint and Steel", and CobbleStoneWall becomes "Cobble Stone Wall", then
        // "Cobblestone Wall". HorseArmor ends as "Horse Armour".
        foreach (var group in Enum.GetNames<ItemGroup>())
            texts[group] = WordStart().Replace(group, " ").Replace(" And ", " and ").Replace("Cobble Stone", "Cobblestone").Replace("Armor", "Armour");
        return texts;
    }

    /// <summary>
    /// Always returns a sentence. The checks run from the particular to the general and the first
    /// that fits wins, so their order decides what an item with several uses is called.
    /// </summary>
    private static string Describe(short itemId)
    {
        // The id may belong to an item, to a block, or to both, so either search may come back
        // with null. The item's group is taken first, the block's only where that gives null, and
        // Unknown, which has no description, where neither has one.
        var item = ItemKinds.Find(itemId);
        var group = item?.Group ?? BlockKinds.Find(itemId)?.Group ?? ItemGroup.Unknown;
        // The item's own text is tried before its group's. When the first search fails, the second
        // one fills the same variable.
        if (OwnDescriptions.TryGetValue(itemId, out var text) || Descriptions.TryGetValue(group, out text))
            return text;
        // An item can place a block with another id, so the block is looked up by the item's
        // BlockId, and by the id itself only if there's no such item. Iron doors never get here,
        // as their own text was found above.
        if (BlockKinds.Find(item?.BlockId ?? itemId)?.Group == ItemGroup.Doors)
            return "Keeps monsters out while it's closed.";
        // The pattern holds only for more than 0 points, so anything else falls through. With 6
        // points it's a proper meal, with 5 a bite in between.
        if (Food.PointsOf(itemId) is > 0 and var points)
            return points >= 6 ? "A proper meal." : "A bite in between.";
        // Comes after food, so something that can be both eaten and brewed is described as food.
        if (item is { IsPotionIngredient: true })
            return "An ingredient for potions.";
        // An item with BlockId 0 counts as mere material. The pattern doesn't match null, so an id
        // that is only a block gets the sentence about building.
        return item is { BlockId: 0 } ? "Needed to make other things." : "For building and decorating.";
    }

    /// <summary>
    /// Matches the empty place between a small and a capital letter, so replacing it adds a space
    /// and loses no letter: WorkBench becomes "Work Bench". TNT has no such place and stays whole.
    /// </summary>
    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordStart();
}
