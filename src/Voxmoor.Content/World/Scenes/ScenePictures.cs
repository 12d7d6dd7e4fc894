using Voxmoor.Content.Drawing;
using Voxmoor.Content.Interface;
using Voxmoor.Content.Texts;

namespace Voxmoor.Content.World.Scenes;

/// <summary>Pictures of the ways to play, and of what the tutorial and the map lists talk about: the same scenes, each painted once.</summary>
public static class ScenePictures
{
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

    public static IEnumerable<ContentFile> Files(PictureBook book)
    {
        var scenes = new ModeScenes(book).All.ToDictionary(s => s.Key, s => new Lazy<Tile>(() => s.Value().Paint(Width, Height)));
        foreach ((string mode, Lazy<Tile> picture) in scenes)
            yield return new ContentFile($"Images/GameModes/{mode}.png", () => picture.Value.ToPng());

        var sprites = new Lazy<Dictionary<string, Tile>>(() => InterfaceSprites.Shared(book).Drawn.ToDictionary(s => s.Name, s => s.Tile));
        // One picture for each text.
        foreach (string text in TextTables.Read().Keys.Where(k => k.StartsWith("Tutorial/", StringComparison.Ordinal) && k.Contains('_'))
            .Select(k => k["Tutorial/".Length..]))
        {
            (string scene, string things) = Topics.GetValueOrDefault(text.Split('_')[0], ("Survival", "book"));
            int step = int.Parse(text.Split('_')[1]);
            yield return new ContentFile($"Images/Tutorial/{text}.png", () =>
                Lesson(scenes[scene].Value, [.. things.Split(' ').Skip(step > 0 ? 1 : 0).DefaultIfEmpty(things).Select(t => Thing(book, sprites.Value, t))])
                    .ToPng());
        }

        var maps = new SpriteSheet("Templates/Templates");
        foreach ((string name, string scene, int x, int y) in new[]
        {
            ("1", "CreativeRentable", 60, 150),
            ("2", "Survival", 0, 90),
            ("Unknown", "SkyWars", 110, 90),
            ("CurrentTemplate", "OwnedRooms", 120, 90)
        })
            maps.Add(name, () => Map(scenes[scene].Value, x, y, name == "CurrentTemplate" ? book["home_point"] : null));
        maps.Add("NotAvailable",
            () => Map(scenes["SurvivalPro"].Value, 100, 60, sprites.Value["HUD/LockIcon"]).Map(c => c.Mix(Rgba.Grey((int)(c.Luma * 200)), 0.7f)));
        foreach (ContentFile file in maps.Files()) yield return file;
    }

    /// <summary>A strip of the scene, and below, on a dark shelf, what the lesson is about.</summary>
    private static Tile Lesson(Tile scene, Tile[] things)
    {
        const int zoom = 3, shelf = 32 * zoom + 12, gap = 24;
        Tile picture = scene.Part(0, Height - TutorialHeight - 10, Width, TutorialHeight)
            .Each((_, y, c) => y < TutorialHeight - shelf ? c : c.Mix(Rgba.Hex(0x141C26), y < TutorialHeight - shelf + 3 ? 0.85f : 0.65f));
        int left = (Width - things.Length * (32 * zoom + gap) + gap) / 2;
        foreach (Tile thing in things)
        {
            picture.Drop(thing.Enlarged(zoom), left + (32 - thing.Width) * zoom / 2, TutorialHeight - shelf + 2 + (shelf - thing.Height * zoom) / 2);
            left += 32 * zoom + gap;
        }
        return picture;
    }

    private static Tile Thing(PictureBook book, Dictionary<string, Tile> sprites, string name) => name switch
    {
        "chest" => HudSprites.Chest(book),
        "workbench" => Cube.Draw(book, "workbench_top", "workbench_front"),
        "furnace" => Cube.Draw(book, "furnace_top", "furnace_front_active"),
        "dirt" or "brick" => Cube.Draw(book, name, name),
        "stone" => Cube.Draw(book, "Stone", "Stone"),
        "wood_item" => Cube.Draw(book, "tree_top", "tree_side"),
        _ => sprites.TryGetValue(name, out Tile? sprite) ? sprite : ItemLook(book, name),
    };

    private static Tile ItemLook(PictureBook book, string name) => Items.ItemTints.Apply(name, book[name].Copy(false));

    /// <summary>Half as large, in a frame.</summary>
    private static Tile Map(Tile scene, int x, int y, Tile? sign)
    {
        Tile map = Tile.Sprite(100, 100).Each((i, j, _) =>
        {
            int edge = Math.Min(Math.Min(i, 99 - i), Math.Min(j, 99 - j));
            if (edge < 2) return Rgba.Hex(0x1C242C);
            Rgba a = scene[x + i * 2, y + j * 2], b = scene[x + i * 2 + 1, y + j * 2 + 1];
            return a.Mix(b, 0.5f);
        });
        return sign is null ? map : map.Drop(sign.Enlarged(2), 18, 18, 3);
    }
}
