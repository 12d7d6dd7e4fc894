/*
 * Builds the sheet of achievement pictures from things the game already draws. Groups get their
 * item on a blue medal and tasks get theirs on a gold one, while a few tasks show a block through
 * Cube instead. Pictures are passed as functions, so the book is asked for an item when its
 * function is called and not while the list is built.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;

namespace Voxmoor.Content.Interface;

/// <summary>Achievements show what they are about.</summary>
internal static class AchievementSprites
{
    public static SpriteSheet Sheet(PictureBook book)
    {
        var sheet = new SpriteSheet("Achievements/Achievements");
        sheet.Add("Skins", () => book["LordLeatherChestPlate"]);
        (string Name, string Item)[] groups =
        [
            ("Root", "enchanted_golden_apple"), ("Survival", "apple"), ("Bosses", "BeeQueenHelmet"), ("Mining", "iron_pickaxe"),
            ("Crafting", "shears"), ("Hunting", "DefaultIronSword"),
            ("Farming", "wheat"), ("BeeQueen", "BeeQueenHelmet"), ("Building", "brick_item"), ("Cooking", "cake"), ("Travelling", "boat_oak"),
            ("Magic", "enchanted_book"),
        ];
        // The loop variables are new in each round, so every function keeps its own item.
        foreach ((string name, string item) in groups)
            sheet.Add("Groups/" + name, () => Framed(book[item], Stuff.Blue));
        (string Name, string Item)[] tasks =
        [
            ("Mining/coal_miner", "coal"), ("Mining/get_diamond", "diamond_ingot"), ("Mining/iron_miner", "iron_ingot"),
            ("Crafting/craft_pickaxe_stone", "stone_pickaxe"), ("Crafting/craft_sword_steel", "DefaultIronSword"),
            ("Hunting/kill_zombie", "zombie_spawn_egg"), ("Hunting/kill_skeleton", "skeleton_spawn_egg"), ("Hunting/kill_creeper", "creeper_spawn_egg"),
            ("Farming/harvest_wheat", "wheat"), ("Farming/craft_bread", "bread"), ("Bee_queen/bq_fight_boss", "BeeQueenSword"),
        ];
        // These names already carry their folder, unlike the groups, which get "Groups/" in front.
        foreach ((string name, string item) in tasks)
            sheet.Add(name, () => Framed(book[item], Stuff.Gold));
        // Blocks stand without a medal; the two names are the lid and the wall.
        sheet.Add("Mining/first_stone", () => Cube.Draw(book, "cobble", "cobble"));
        sheet.Add("Crafting/craft_workbench", () => Cube.Draw(book, "workbench_top", "workbench_front"));
        sheet.Add("Crafting/craft_furnace", () => Cube.Draw(book, "furnace_top", "furnace_front"));
        return sheet;
    }

    /// <summary>On a medal, a little larger than the item.</summary>
    private static Tile Framed(Tile item, Ramp ramp) => Tile.Sprite(44, 44)
        .Form(ramp, Shapes.Star(22, 22, 21, 18.6f, 12), 2, 2).Form(Stuff.Black, Shapes.Disc(22, 22, 16.8f), 2, -1.4f, 4).Over(item, 6, 6).Outlined();
}
