/*
 * Adds the pictures of the shop, its money, rewards and quests to the shared sheet. Simple signs
 * go through Icon or Badge, items come from the picture book, and money and festival things have
 * methods of their own here. One drawing function often serves several names, which keeps the same
 * thing alike wherever it is shown. The functions run when the sheet is drawn, not when Add is
 * called.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using static Voxmoor.Content.Drawing.Shapes;
using static Voxmoor.Content.Interface.InterfaceSprites;

namespace Voxmoor.Content.Interface;

/// <summary>Money, categories of the shop, rewards and quests.</summary>
internal static class StoreSprites
{
    private static readonly Shape Play = Poly(-0.6f, -0.85f, 0.9f, 0, -0.6f, 0.85f);
    /// <summary>
    /// A closed ring for the lens, with the handle starting on its lower right edge.
    /// </summary>
    private static readonly Shape Glass = Arc(-0.2f, -0.2f, 0.55f, 0.26f, 0, 360).Or(Rod(0.25f, 0.25f, 0.8f, 0.8f, 0.2f));

    /// <summary>
    /// SeasonalPictures looks up several of the Store names on this sheet and turns to the picture
    /// book when one is missing, so a renamed sign must be renamed there too.
    /// </summary>
    public static void Add(SpriteSheet sheet, PictureBook book)
    {
        // Money looks the same in the shop and in the title bars of windows.
        foreach (string name in new[] { "Store/CoinIcon", "Icon/Coin" })
            sheet.Add(name, Coin);
        foreach (string name in new[] { "Store/GemIcon", "Icon/Gem" })
            sheet.Add(name, Gem);
        sheet.Add("Icon/Lazuli", () => book["lapis_lazuli"]);
        foreach ((string name, Func<Tile> draw) in new (string, Func<Tile>)[]
        {
            ("Sun", Sun),
            ("Clover", () => Icon(Stuff.Green, Signs.Clover)),
            ("Heart", () => Icon(Stuff.Red, Signs.Heart)),
            ("Pumpkin", Pumpkin),
            ("Snowflake", Snowflake)
        })
        {
            // A festival's coupons, and its category in the shop.
            sheet.Add("Store/" + name, draw);
            // The same function under a second name, so the picture is drawn and stored twice in
            // the atlas.
            sheet.Add("Categories/" + name, draw);
        }

        (string Name, Func<Tile> Draw)[] categories =
        [
            ("DEFAULT", () => HudSprites.Chest(book)), ("FAVORITE", () => Icon(Stuff.Red, Signs.Heart)),
            ("RECENT", () => Icon(Stuff.Sky, Signs.Hourglass)), ("SEARCH", () => Icon(Stuff.White, Glass)),
            ("EVENTSYSTEM", () => Icon(Stuff.Yellow, Signs.Star5)), ("SKINS", () => book["LordLeatherChestPlate"]),
            ("BLOCKS", () => Cube.Draw(book, "grass_top", "grass_side")), ("TOOLS", () => book["iron_pickaxe"]),
            ("WEAPONS", () => book["DefaultDiamondSword"]), ("ARMOR", () => book["AegisGoldHelmet"]), ("FOOD", () => book["apple"]),
            ("MATERIALS", () => book["gold_ingot"]), ("POTIONS", () => book["potion_healing"]),
            ("CREATURES", () => book["pig_spawn_egg"]), ("RARITIES", () => book["InfernalGenesisGoldSword"]), ("COINS", Coin), ("GEMS", Gem),
            ("LEADER_BOARD", () => Icon(Stuff.Gold, Signs.Star5)), ("Achiever", () => Icon(Stuff.Gold, Signs.Star5)),
        ];
        foreach ((string name, Func<Tile> draw) in categories)
            sheet.Add("Categories/" + name, draw);
        sheet.Add("ShopItem/SkinPackDefault", () => Wardrobe("TravelerLeather", "QuantIron", "LordLeather"));
        sheet.Add("ShopItem/SkinPackAchiever", () => Wardrobe("AegisGold", "ImperiumDiamond", "CelestialGold"));

        // The last number is the count of rows, not of pieces: one, two and three rows show 2, 5
        // and 9 pieces.
        foreach ((string coins, string gems, int rows) in new[] { ("Coins200", "Gems2", 1), ("Coins1000", "Gems10", 2), ("Coins5000", "Gems50", 3) })
        {
            sheet.Add("ShopItem/" + coins, () => Heap(Coin(), rows));
            sheet.Add("ShopItem/" + gems, () => Heap(Gem(), rows));
        }

        sheet.Add("Reward/SponsoredVideo", () => Badge(Stuff.Violet, Play));
        sheet.Add("Reward/Youtube", () => Badge(Stuff.Orange, Play));
        sheet.Add("Reward/TwitterPost", () => Badge(Stuff.Teal, Signs.Bubble));
        sheet.Add("Reward/TwitterFollow", () => Badge(Stuff.Teal, Signs.Person));
        sheet.Add("Reward/FacebookPost", () => Badge(Stuff.Green, Signs.Bubble));
        sheet.Add("Reward/FacebookLike", () => Badge(Stuff.Green, Signs.Heart));
        sheet.Add("Reward/Community", () => HudSprites.People(Stuff.Orange, Stuff.Teal));

        sheet.Add("Craft", () => Cube.Draw(book, "workbench_top", "workbench_front"));
        sheet.Add("Kill", () => book["DefaultIronSword"]);
        sheet.Add("Mine", () => book["iron_pickaxe"]);
        sheet.Add("Misc", () => Icon(Stuff.Yellow, Signs.Star5));

        // Recolours the diamond pixel by pixel and passes the alpha on, so the gem keeps the
        // diamond's outline and transparency.
        Tile Gem() => book["diamond_ingot"].Map(c => Lch.From(c).Towards(320, 115).ToRgba(c.A));

        // Three shirts, one before the other.
        Tile Wardrobe(params string[] sets) =>
            Tile.Sprite(56, 40).Over(book[sets[0] + "ChestPlate"], 0, 1).Over(book[sets[2] + "ChestPlate"], 24, 1).Over(book[sets[1] + "ChestPlate"], 12, 8);
    }

    /// <summary>A pyramid of money: two pieces in the top row, one more in each row below.</summary>
    private static Tile Heap(Tile piece, int rows)
    {
        // Room for three rows at most: the third starts at x 0 and its fourth piece ends at 80.
        var heap = Tile.Sprite(80, 80);
        for (var row = 0; row < rows; row++)
        {
            // Each row starts 8 further left and has one piece more, so all stay centred on x 40.
            // The height is balanced around the middle: three rows lie at y 10, 24 and 38, one row
            // alone at 24. Lower rows are drawn later and overlap those above.
            for (var i = 0; i < row + 2; i++)
                heap = heap.Over(piece, 16 - (row * 8) + (i * 16), 24 + (((2 * row) - rows + 1) * 7));
        }

        return heap;
    }

    /// <summary>
    /// Rim, inner disc and bar share the middle (16, 16) and are laid on from large to small, so
    /// each leaves an edge of the one before.
    /// </summary>
    private static Tile Coin() => Tile.Sprite().Form(Stuff.Gold, Disc(16, 16, 13), 2.4f, 2.4f, 3.4f)
        .Form(Stuff.Gold, Disc(16, 16, 9), 1.4f, -1.8f, 2.6f, false).Form(Stuff.Gold, Box(13.4f, 9, 5.2f, 14, 1), 1.4f, 2, 4.4f).Outlined();

    /// <summary>
    /// The disc of 7.6 is smaller than the star's inner radius of 8.6, so a thin orange ring stays
    /// around it.
    /// </summary>
    private static Tile Sun() =>
        Tile.Sprite().Form(Stuff.Orange, Star(16, 16, 14, 8.6f, 8), 1.6f, 2).Form(Stuff.Yellow, Disc(16, 16, 7.6f), 3, 2.2f, 4).Outlined();

    private static Tile Snowflake()
    {
        // The bar crosses the whole tile and has twigs at both ends, so three of them, 60 degrees
        // apart, make all six points.
        Shape arm = Rod(16, 3, 16, 29, 1.3f).Or(Rod(12, 5, 16, 9, 1), Rod(20, 5, 16, 9, 1), Rod(12, 27, 16, 23, 1), Rod(20, 27, 16, 23, 1));
        return Tile.Sprite().Form(Ramp.Of(0xA8DCF8, 1), arm.Or(arm.Turned(60), arm.Turned(120)), 1.4f, 1.6f, 4).Outlined();
    }

    /// <summary>
    /// The stalk is drawn first so that the body covers its foot. Ribs are darkened where the
    /// distance from the middle is 4 to 5 or 9 to 10: x 20.5 gives 4.5 + 1, cut to 5, which divides
    /// by five. The face is flat and comes last, over the ribs.
    /// </summary>
    private static Tile Pumpkin() => Tile.Sprite().Form(Stuff.Green, Rod(16, 9, 18, 4, 1.6f), 1.4f, 2)
        .Form(Stuff.Orange, Oval(16, 18, 13, 10.4f), 6, 2.3f, grain: (x, _) => (int)(MathF.Abs(x - 16) + 1) % 5 == 0 ? -1.2f : 0)
        .Flat(Stuff.Black[1], Poly(8, 18, 11, 12.6f, 14, 18).Or(Poly(18, 18, 21, 12.6f, 24, 18), Poly(8, 21, 12, 22, 16, 21, 20, 22, 24, 21, 20, 25, 12, 25)))
        .Outlined();
}
