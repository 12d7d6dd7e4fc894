/*
 * Yields the generated PNG files for game modes, tutorial texts, tips and map templates, all cut
 * from a shared set of painted scenes. Files is the way in: it wraps every mode scene in a Lazy,
 * so that a scene is painted when the first picture needs it and reused by the later ones. Lesson
 * turns a scene and some things into a tutorial or tip picture, with Thing finding the look of
 * each name, and Map shrinks a scene to a framed thumbnail. The tables Topics and Tips pair each
 * text with a scene key and a list of names separated by spaces. Those keys must exist in
 * ModeScenes, since they are looked up without a fallback when a picture is made.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Interface;
using Voxmoor.Content.Texts;

namespace Voxmoor.Content.World.Scenes;

/// <summary>Pictures of the ways to play, and of what the tutorial and the map lists talk about: the same scenes, each painted once.</summary>
public static class ScenePictures
{
    /// <summary>
    /// The size in which each mode scene is painted, and the height of the strip that Lesson cuts
    /// from it. Lesson relies on the strip and its margin of 10 rows fitting in the painted height:
    /// 270 + 10 is within 440.
    /// </summary>
    private const int Width = 480, Height = 440, TutorialHeight = 270;

    /// <summary>The scene behind a topic, and the things in front of it.</summary>
    private static readonly Dictionary<string, (string Scene, string Things)> Topics = new()
    {
        ["FirstSteps"] = ("Survival", "dirt wood_item stone"),
        ["GameIntroduction"] = ("MiniGames", "iron_pickaxe DefaultIronSword"),
        ["Moving"] = ("HideAndSeek", "DefaultLeatherBoots Compass"),
        ["GatheringResources"] = ("Survival", "DefaultWoodAxe wood_item"),
        ["ChoosingItems"] = ("Survival", "iron_pickaxe DefaultIronAxe iron_shovel"),
        ["PlacingBlocks"] = ("CreativeRentable", "brick stone"),
        ["Inventory"] = ("OwnedRooms", "chest apple stick"),
        ["PreparingForNight"] = ("SurvivalPro", "torch bread bed_item"),
        ["FirstCrafting"] = ("Survival", "wood_item stick workbench"),
        ["RecipeBook"] = ("Survival", "book workbench"),
        ["Workbench"] = ("OwnedRooms", "workbench"),
        ["Chest"] = ("OwnedRooms", "chest"),
        ["CraftingTools"] = ("Survival", "stone_pickaxe DefaultStoneAxe stone_shovel"),
        ["CraftingWeapons"] = ("HungerGames", "DefaultWoodSword DefaultStoneSword"),
        ["ResourceMining"] = ("SurvivalPro", "coal torch wood_pickaxe"),
        ["FirstNight"] = ("SurvivalPro", "zombie_spawn_egg torch"),
        ["Nightfall"] = ("SurvivalPro", "torch zombie_spawn_egg skeleton_spawn_egg"),
        ["BuildingShelter"] = ("OwnedRooms", "wooddoor_item bed_item"),
        ["DeathAndRespawn"] = ("SurvivalGames", "bone home_point"),
        ["Equipment"] = ("HungerGames", "DefaultIronSword AegisGoldHelmet bread"),
        ["FoodAndCooking"] = ("Survival", "raw_beef furnace steak"),
        ["ImprovedToolsAndWeapons"] = ("HungerGames", "stone_pickaxe iron_pickaxe diamond_pickaxe"),
        ["MinesAndOreMining"] = ("SurvivalPro", "iron_pickaxe diamond_ingot water_bucket"),
        ["GameFeatures"] = ("MiniGames", "enchanted_book boat_oak cake"),
        ["ArmorAndItsUpgrades"] = ("SkyWars", "SentinelDiamondHelmet SentinelDiamondChestPlate SentinelDiamondBoots"),
        ["Anvil"] = ("OwnedRooms", "anvil_item DefaultIronSword"),
        ["EnchantingBooks"] = ("BossBeeQueen", "enchanted_book anvil_item DefaultIronAxe"),
        ["EnchantingTable"] = ("BossBeeQueen", "lapis_lazuli enchanted_book"),
        ["ShopAndGameCurrency"] = ("CreativeRenewable", "Store/CoinIcon Store/GemIcon"),
        ["FarmingAndGardening"] = ("OwnedRooms", "iron_hoe seeds wheat"),
        ["MobsAndTheirTypes"] = ("Survival", "pig_spawn_egg wolf_spawn_egg witch_spawn_egg"),
        ["TransportationAndVehicles"] = ("CreativeEarth", "Saddle boat_birch"),
        ["TradingWithNpcAndPlayers"] = ("HideAndSeek", "emerald bread"),
        ["ClansAndTheirBenefits"] = ("CreativeRenewable", "MedievalShield Clans/LeaderIcon"),
        ["FriendsAndSocialFeatures"] = ("CreativeRentable", "HUD/DropDown/Friends Store/Heart"),
        ["FreeCoins"] = ("CreativeRenewable", "Shared/GiftBox Store/CoinIcon"),
        ["Achievements"] = ("MiniGames", "HUD/DropDown/Achievements"),
        ["DailyQuests"] = ("MiniGames", "HUD/TopButtons/Quests iron_shovel"),
        ["SpawnZones"] = ("HungerGames", "home_point Shield"),
        ["GameModes"] = ("SkyWars", "Clans/LeaderIcon Compass"),
        ["Survival"] = ("Survival", "iron_pickaxe"),
        ["Creative"] = ("CreativeRenewable", "brick elytra"),
        ["MiniGames"] = ("Spleef", "Leaderboard/Place1"),
        ["PrivateMaps"] = ("OwnedRooms", "OptionsIcons/OptItem_ParentalControlLock home_point"),
    };

    /// <summary>The same for each tip.</summary>
    private static readonly Dictionary<string, (string Scene, string Things)> Tips = new()
    {
        ["Survival_0"] = ("SurvivalPro", "wood_pickaxe stone wooddoor_item"),
        ["Survival_1"] = ("OwnedRooms", "torch zombie_spawn_egg torch"),
        ["Survival_2"] = ("SurvivalPro", "iron_shovel dirt lava_bucket"),
        ["Survival_3"] = ("SkyWars", "bow MedievalShield"),
        ["Survival_4"] = ("HideAndSeek", "tnt DefaultLeatherBoots"),
        ["Survival_5"] = ("Survival", "cow_spawn_egg wheat cow_spawn_egg"),
        ["Creative_0"] = ("CreativeRenewable", "elytra"),
        ["Creative_1"] = ("CreativeEarth", "brick"),
        ["Creative_2"] = ("CreativeRentable", "stone brick wood_item"),
        ["CreativeRentable_0"] = ("CreativeRentable", "Store/CoinIcon dirt HUD/LockIcon"),
        ["CreativeRentable_1"] = ("CreativeRenewable", "HUD/DropDown/Friends brick"),
        ["CreativeRentable_2"] = ("CreativeEarth", "Store/CoinIcon dirt"),
        ["OwnedRooms_0"] = ("OwnedRooms", "torch DefaultIronSword bed_item"),
        ["OwnedRooms_1"] = ("CreativeRentable", "Store/Heart"),
        ["HideAndSeek_0"] = ("HideAndSeek", "workbench workbench workbench"),
        ["HideAndSeek_1"] = ("HideAndSeek", "Compass DefaultIronSword"),
        ["Spleef_0"] = ("Spleef", "DefaultLeatherBoots"),
        ["Spleef_1"] = ("Spleef", "iron_shovel"),
        ["Other_0"] = ("CreativeEarth", "home_point"),
        ["Other_1"] = ("MiniGames", "HUD/TopButtons/Quests Store/CoinIcon"),
        ["Other_2"] = ("CreativeRenewable", "OptionsIcons/OptItem_ParentalControlLock"),
        ["Other_3"] = ("CreativeEarth", "OptionsIcons/OptItem_ViewDistance"),
        ["HungerGames_0"] = ("HungerGames", "chest DefaultStoneSword"),
        ["HungerGames_1"] = ("SurvivalGames", "Compass DefaultLeatherBoots"),
        ["TntRun_0"] = ("TntRun", "tnt tnt tnt"),
        ["TntRun_1"] = ("TntRun", "tnt DefaultLeatherBoots tnt"),
        ["SkyWars_0"] = ("SkyWars", "DefaultLeatherBoots dirt"),
        ["SkyWars_1"] = ("SkyWars", "chest DefaultIronSword"),
        ["BossBeeQueen_0"] = ("BossBeeQueen", "poppy DefaultIronAxe"),
        ["BossBeeQueen_1"] = ("BossBeeQueen", "bow"),
        ["MiniGames_0"] = ("MiniGames", "Leaderboard/Place1"),
    };

    /// <summary>
    /// Being an iterator, it does nothing until it is enumerated, and even then it mostly hands out
    /// names with delegates. The painting happens when a file's delegate is called, so a wrong
    /// scene or item name shows up there and not while the files are listed.
    /// </summary>
    public static IEnumerable<ContentFile> Files(PictureBook book)
    {
        // Each Lazy keeps its tile after the first use, so a scene that serves a mode, several
        // lessons and a thumbnail is painted once. ToDictionary throws if two scenes share a key.
        var scenes = new ModeScenes(book).All.ToDictionary(s => s.Key, s => new Lazy<Tile>(() => s.Value().Paint(Width, Height)));
        // The plain mode picture is the whole 480 by 440 scene, without a shelf or a frame.
        foreach ((string mode, Lazy<Tile> picture) in scenes)
            yield return new ContentFile($"Images/GameModes/{mode}.png", () => picture.Value.ToPng());

        // Looked up by sprite name and built only when the first lesson or map sign asks for it.
        // Two sprites of the same name would make that first use throw.
        var sprites = new Lazy<Dictionary<string, Tile>>(() => InterfaceSprites.Shared(book).Drawn.ToDictionary(s => s.Name, s => s.Tile));
        // One picture for each text.
        foreach (string text in TextTables.Languages["en"].Keys.Where(k => k.StartsWith("Tutorial/", StringComparison.Ordinal) && k.Contains('_'))
            .Select(k => k["Tutorial/".Length..]))
        {
            (string scene, string things) = Topics.GetValueOrDefault(text.Split('_')[0], ("Survival", "book"));
            // The topic is the part before the first underscore: a text called Chest_2 would look
            // up Chest and get the OwnedRooms scene with a chest. A topic that is missing from the
            // table gets the Survival scene with a book, so a new tutorial text still has a
            // picture. Keys without an underscore were filtered out above.
            yield return new ContentFile($"Images/Tutorial/{text}.png", () =>
                Lesson(scenes[scene].Value, [.. things.Split(' ').Select(t => Thing(book, sprites.Value, t))]).ToPng());
        }

        // Unlike the tutorial, this loop runs over the table and not over the texts, so a tip
        // without a row here gets no picture.
        foreach ((string tip, (string scene, string things)) in Tips)
        {
            // Tips pass a zoom of 2 instead of the usual 3, which makes the things smaller and the
            // shelf lower: 76 rows instead of 108.
            yield return new ContentFile($"Images/Tips/{tip}.png", () =>
                Lesson(scenes[scene].Value, [.. things.Split(' ').Select(t => Thing(book, sprites.Value, t))], 2).ToPng());
        }

        // The thumbnails are gathered in one sheet, whose files are handed out at the end, after
        // every Add.
        var maps = new SpriteSheet("Templates/Templates");
        // These two landscapes are painted at 200 by 200, just what Map needs to fill 100 by 100
        // pixels at half size from the corner 0, 0. They don't come from the shared scenes, as no
        // other picture uses them.
        foreach ((string name, bool isFlat) in new[] { ("1", true), ("2", false) })
            maps.Add(name, () => Map(new ModeScenes(book).Land(isFlat).Paint(200, 200), 0, 0, null));
        // x and y are the upper left corner of the 200 by 200 window that Map takes out of the
        // larger scene. A window must stay inside 480 by 440; with 120 and 90 it ends before 320
        // and 290.
        foreach ((string name, string scene, int x, int y) in new[]
        {
            ("Unknown", "SkyWars", 110, 90),
            ("CurrentTemplate", "OwnedRooms", 120, 90)
        })
        {
            // Only the current template carries a sign; the unknown map is a bare thumbnail.
            maps.Add(name, () => Map(scenes[scene].Value, x, y, name == "CurrentTemplate" ? book["home_point"] : null));
        }

        // The last Map here is the tile's own method, which recolours pixel by pixel, and not the
        // one below. It runs after the lock has been placed, so scene, frame and lock are all
        // drawn towards grey together. A luma of 1 gives grey 200 rather than 255, which also dims
        // the picture.
        maps.Add("NotAvailable",
            () => Map(scenes["SurvivalPro"].Value, 100, 60, sprites.Value["HUD/LockIcon"]).Map(c => c.Mix(Rgba.Grey((int)(c.Luma * 200)), 0.7f)));
        // This must stay behind the last Add, or the sheet would be handed out without the later
        // maps.
        foreach (ContentFile file in maps.Files())
            yield return file;
    }

    /// <summary>A strip of the scene, and below, on a dark shelf, what the lesson is about.</summary>
    private static Tile Lesson(Tile scene, Tile[] things, int zoom = 3)
    {
        // The space between two neighbouring things, in pixels of the finished picture; it doesn't
        // grow with the zoom.
        const int gap = 24;
        // Room for a thing 32 pixels high after enlarging, with 12 rows to spare: 108 at zoom 3,
        // 76 at zoom 2.
        int shelf = 32 * zoom + 12;
        // The strip starts at row 160 of the scene (440 - 270 - 10), so the lowest 10 rows are
        // left out. Above the shelf the colours stay as they are. At zoom 3 the shelf begins at
        // row 162; its first 3 rows are mixed more strongly with the dark colour and form an edge,
        // while the rest lets more of the scene through.
        Tile picture = scene.Part(0, Height - TutorialHeight - 10, Width, TutorialHeight)
            .Each((_, y, c) => y < TutorialHeight - shelf ? c : c.Mix(Rgba.Hex(0x141C26), y < TutorialHeight - shelf + 3 ? 0.85f : 0.65f));
        // Centres the row of slots. Three things at zoom 3 take 3 * 120 - 24 = 336 pixels, so the
        // first slot starts at (480 - 336) / 2 = 72. Four things still fit, starting at 12; five
        // would start at -48, beyond the left edge, so at this zoom a list should hold at most
        // four names.
        int left = (Width - things.Length * (32 * zoom + gap) + gap) / 2;
        // The things stand from left to right in the order in which the table names them, and a
        // repeated name is drawn again.
        foreach (Tile thing in things)
        {
            // Each thing is centred in its slot and on the shelf, whatever its size. A 16 by 16
            // tile at zoom 3 moves 24 pixels into the slot and lands on row 270 - 108 + 2 + 30 =
            // 194. The result of Drop is ignored, so this counts on Drop drawing into the picture
            // itself.
            picture.Drop(thing.Enlarged(zoom), left + (32 - thing.Width) * zoom / 2, TutorialHeight - shelf + 2 + (shelf - thing.Height * zoom) / 2);
            // The step is a full slot, even when the thing is narrower, which keeps the distances
            // even and agrees with the width reckoned above.
            left += 32 * zoom + gap;
        }
        // The strip is ready only now, with all things dropped onto it; the callers turn it into a
        // PNG.
        return picture;
    }

    /// <summary>
    /// Turns a name from the tables into a tile. Names of some blocks are caught first and drawn as
    /// cubes from a top and a side tile, which may be called differently: wood_item uses tree_top
    /// and tree_side. Any other name is tried as an interface sprite, such as Store/CoinIcon, and
    /// only then as an item of the picture book. A sprite therefore hides an item of the same name.
    /// </summary>
    private static Tile Thing(PictureBook book, Dictionary<string, Tile> sprites, string name) => name switch
    {
        "chest" => HudSprites.Chest(book),
        "workbench" => Cube.Draw(book, "workbench_top", "workbench_front"),
        "furnace" => Cube.Draw(book, "furnace_top", "furnace_front_active"),
        "tnt" => Cube.Draw(book, "tnt_top", "tnt_side"),
        "dirt" or "brick" => Cube.Draw(book, name, name),
        "stone" => Cube.Draw(book, "Stone", "Stone"),
        "wood_item" => Cube.Draw(book, "tree_top", "tree_side"),
        _ => sprites.TryGetValue(name, out Tile? sprite) ? sprite : ItemLook(book, name),
    };

    /// <summary>
    /// The flat look of an item. The tint for its name is applied to what Copy returns and not
    /// directly to the tile from the book, which other pictures read as well.
    /// </summary>
    private static Tile ItemLook(PictureBook book, string name) => Items.ItemTints.Apply(name, book[name].Copy(false));

    /// <summary>Half as large, in a frame.</summary>
    private static Tile Map(Tile scene, int x, int y, Tile? sign)
    {
        // Works out each of the 100 by 100 pixels from its own place; the colour that was there
        // before is ignored.
        Tile map = Tile.Sprite(100, 100).Each((i, j, _) =>
        {
            // The distance to the nearest side, 0 on the outermost pixels; 99 is the last index in
            // both directions.
            int edge = Math.Min(Math.Min(i, 99 - i), Math.Min(j, 99 - j));
            // Distances 0 and 1 make a dark frame two pixels wide, leaving 96 by 96 pixels for the
            // scene.
            if (edge < 2)
                return Rgba.Hex(0x1C242C);
            // Each pixel stands for a 2 by 2 block of the scene, of which the upper left and lower
            // right pixels are read. With x = 110 and i = 2 these are columns 114 and 115. Inside
            // the frame i reaches at most 97, so the furthest column read is x + 195, and rows go
            // likewise; the scene must be large enough for that.
            Rgba a = scene[x + i * 2, y + j * 2], b = scene[x + i * 2 + 1, y + j * 2 + 1];
            // An even mix of the two samples softens the shrinking, where a single sample would
            // drop more detail.
            return a.Mix(b, 0.5f);
        });
        // A sign 32 pixels wide becomes 64, and with 18 pixels on either side it sits in the
        // middle of the 100. Without a sign the framed thumbnail is returned as it is.
        return sign == null ? map : map.Drop(sign.Enlarged(2), 18, 18, 3);
    }
}
