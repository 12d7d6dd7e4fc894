/*
 * Fills a sheet with the icons of the HUD, the drop-down menu, the empty inventory slots and a few
 * popups. Add is the way in: it pairs each sprite path with a function that draws the picture,
 * either from an item in the book or from shapes laid over one another. The helpers below it cover
 * the motifs that come back, such as parcels of land, people and framed plates. Within a picture
 * the order of the calls matters, as later shapes cover earlier ones.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using static Voxmoor.Content.Drawing.Shapes;
using static Voxmoor.Content.Interface.InterfaceSprites;

namespace Voxmoor.Content.Interface;

internal static class HudSprites
{
    /// <summary>
    /// These shapes are drawn around 0, 0 and reach about 1 to each side; At moves them into place
    /// and scales them.
    /// </summary>
    private static readonly Shape Flag = Box(-0.75f, -0.95f, 0.22f, 1.9f).Or(Poly(-0.55f, -0.9f, 0.85f, -0.45f, -0.55f, 0.1f));
    private static readonly Shape Parcel = Poly(-0.95f, 0.1f, 0, -0.45f, 0.95f, 0.1f, 0, 0.7f);
    private static readonly Shape Cup = Poly(-0.6f, -0.9f, 0.6f, -0.9f, 0.45f, 0, 0.15f, 0.25f, 0.15f, 0.6f, 0.45f, 0.9f, -0.45f, 0.9f, -0.15f, 0.6f,
        -0.15f, 0.25f, -0.45f, 0)
        .Or(Arc(-0.6f, -0.5f, 0.3f, 0.16f, 60, 300), Arc(0.6f, -0.5f, 0.3f, 0.16f, -120, 120));
    /// <summary>
    /// The lines of writing are holes cut into the sheet, not shapes on top, so whatever lies
    /// behind shows through.
    /// </summary>
    private static readonly Shape Scroll = Box(-0.65f, -0.85f, 1.3f, 1.7f, 0.1f)
        .Without(Box(-0.4f, -0.5f, 0.8f, 0.16f), Box(-0.4f, -0.1f, 0.8f, 0.16f), Box(-0.4f, 0.3f, 0.5f, 0.16f));

    public static void Add(SpriteSheet sheet, PictureBook book)
    {
        sheet.Add("HUD/NoneIcon", () => Icon(Stuff.Steel, Signs.Question));
        // The sword and its mirror image, one over the other, make a crossed pair.
        sheet.Add("HUD/BattleModeIcon", () => Tile.Sprite().Over(book["DefaultIronSword"]).Over(book["DefaultIronSword"].FlipX()));
        sheet.Add("HUD/LockIcon", () => Icon(Stuff.Gold, Signs.Lock));
        sheet.Add("HUD/TopButtons/Quests", () => Icon(Stuff.Cream, Scroll).Form(Stuff.Red, Disc(25, 25, 4), 2, 2).Outlined());

        sheet.Add("HUD/DropDown/Friends", () => People(Stuff.Green, Stuff.Blue));
        sheet.Add("HUD/DropDown/SpawnPoints", () => book["home_point"]);
        sheet.Add("HUD/DropDown/WayPoints", () => Icon(Stuff.Violet, Flag));
        sheet.Add("HUD/DropDown/Achievements", () => Icon(Stuff.Gold, Cup));
        sheet.Add("HUD/DropDown/Bosses", () => Icon(Stuff.Bone, Signs.Skull));
        sheet.Add("HUD/DropDown/MyChunks", () => Land(Stuff.Green, null));
        sheet.Add("HUD/DropDown/ShowMyChunks", () => Land(Stuff.Green, Signs.Eye));
        sheet.Add("HUD/DropDown/HideMyChunks", () => Land(Stuff.Steel, Signs.Cross));
        sheet.Add("HUD/DropDown/AutoHideMyChunks", () => Land(Stuff.Steel, Signs.Hourglass));
        sheet.Add("HUD/DropDown/RentChunks", () => Land(Stuff.Green, Signs.Plus));
        sheet.Add("HUD/BossHealthBar/BeeQueenIcon", () => book["BeeQueenHelmet"]);

        // What belongs into an empty slot, as a shadow.
        (string Name, string Item)[] slots =
        [
            ("Saddle", "Saddle"), ("HorseArmor", "HorseArmorIron"), ("Chest", "chest"), ("Helmet", "DefaultIronHelmet"),
            ("ChestPlate", "DefaultIronChestPlate"),
            ("Leggings", "DefaultIronLeggins"), ("Boots", "DefaultIronBoots"), ("Shield", "Shield"), ("Bottle", "bottle_empty"),
            ("Ingredient", "nether_wart"), ("Fuel", "blaze_powder"),
            ("Smeltable", "iron_ore"), ("Coal", "coal"), ("Tool", "iron_pickaxe"), ("Ingot", "iron_ingot"),
        ];
        // The second name is a key in the book, except "chest", which is put together by Chest.
        foreach ((string name, string item) in slots)
        {
            sheet.Add("Inventory/" + name,
                () => (item == "chest" ? Chest(book) : book[item]).Map(c => Rgba.Grey((int)(c.Luma * 150) + 40).WithAlpha(c.A * 3 / 5)));
        }

        sheet.Add("Inventory/05_ButExit", () => Icon(Stuff.Red, Signs.Cross));

        sheet.Add("BadConnection", () =>
        {
            Tile tile = Tile.Sprite();
            for (int i = 0; i < 4; i++)
                tile.Form(i == 0 ? Stuff.White : Stuff.Steel, Box(4 + i * 6, 22 - i * 5, 4.4f, 6 + i * 5), 1.2f, 1.8f, i == 0 ? 4 : 2);
            return tile.Form(Stuff.Red, Signs.Cross.At(10, 9, 7), 1.4f, 2).Outlined();
        });
        sheet.Add("CompassIcon", () => book["Compass"]);
        sheet.Add("Popup/Chat", () => Icon(Stuff.White, Signs.Bubble));
        sheet.Add("Popup/Exclamation", () => Badge(Stuff.Orange, Signs.Exclamation));
        sheet.Add("Shared/GiftBox",
            () => Tile.Sprite()
                .Form(Stuff.Violet, Box(5, 14, 22, 15), 2, 2)
                .Form(Stuff.Violet, Box(3, 9.6f, 26, 6), 1.6f, 2, 4)
                .Form(Stuff.Yellow, Box(13.6f, 10, 4.8f, 19), 1.2f, 1.8f)
            .Form(Stuff.Yellow, Arc(11, 7, 3.6f, 2.6f, -20, 300), 1.4f, 2).Form(Stuff.Yellow, Arc(21, 7, 3.6f, 2.6f, -120, 200), 1.4f, 2).Outlined());
        sheet.Add("DotTranslucent", () => Tile.Sprite(12, 12).Flat(new Rgba(255, 255, 255, 110), Disc(6, 6, 5.2f)));
        sheet.Add("BlueBackgroundWithWhiteBorder", () => Plate(0x2C5C94, 0xF0F4F8, true), 5);
        // Dividing by 15, the last row, lets the gradient reach both end colours exactly.
        sheet.Add("BlueGradient", () => Tile.Sprite(16, 16).Each((_, y, _) => Rgba.Hex(0x4C94D8).Mix(Rgba.Hex(0x234C80), y / 15f)));
        sheet.Add("BlackWithFrame", () => Plate(0x16181C, 0x6C7884, false), 5);
    }

    /// <summary>
    /// The person behind is drawn first and a little smaller, so the front one overlaps it.
    /// </summary>
    public static Tile People(Ramp front, Ramp behind) =>
        Tile.Sprite().Form(behind, Signs.Person.At(21, 14, 9.4f), 2, 2, 2.6f).Form(front, Signs.Person.At(12, 17, 11), 2, 2, 3.6f).Outlined();

    /// <summary>A chest from the front, as it stands in a room.</summary>
    public static Tile Chest(PictureBook book)
    {
        Tile front = book["chest_front"], tile = Tile.Sprite();
        for (int y = 0; y < 26; y++)
        {
            // Shrinks the 32 × 32 front to 28 × 26 by picking the nearest earlier texel, which
            // skips some rows and columns: x = 7 reads column 8. The offset leaves a margin for
            // the outline.
            for (int x = 0; x < 28; x++)
                tile[x + 2, y + 4] = front[x * 32 / 28, y * 32 / 26];
        }

        return tile.Outlined();
    }

    /// <summary>
    /// The same parcel is drawn twice, earth first and turf four pixels higher, so a strip of earth
    /// shows below as thickness. Without a sign a red flag marks the land.
    /// </summary>
    private static Tile Land(Ramp turf, Shape? sign)
    {
        Tile tile = Tile.Sprite().Form(Ramp.Of(0x8C6036, 1.1f), Parcel.At(16, 19, 14), 1.4f, 1.6f, 2.4f).Form(turf, Parcel.At(16, 15, 14), 1.6f, 1.8f, 4);
        if (sign is not null)
            tile.Form(Stuff.White, sign.At(16, 13, 8), 1.2f, 1.4f, 5);
        else
            tile.Form(Stuff.Red, Flag.At(18, 10, 8), 1.4f, 2);
        return tile.Outlined();
    }

    private static Tile Plate(int ground, int rim, bool round) => Tile.Sprite(16, 16).Each((x, y, _) =>
    {
        // Distance to the nearest side, from 0 at the border; 0 and 1 make a rim two pixels wide.
        int edge = Math.Min(Math.Min(x, 15 - x), Math.Min(y, 15 - y));
        // Takes three pixels at each corner, for example 0, 0 and 1, 0 and 0, 1. They are cleared
        // only on a round plate.
        bool corner = x + y < 2 || 15 - x + y < 2 || x + 15 - y < 2 || 30 - x - y < 2;
        return round && corner ? Rgba.Clear : edge < 2 ? Rgba.Hex(rim) : Rgba.Hex(ground);
    });
}
