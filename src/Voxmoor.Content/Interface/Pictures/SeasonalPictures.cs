using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Interface.Pictures;

/// <summary>
/// What hangs and stands at the edges of the main menu and the loading screen during a season. A season is a garland
/// with lamps, its things, and a heap on which they lie. The first thing also floats at the sides. All of it stays small: it frames
/// the menu and must not compete with the cards and buttons.
/// </summary>
internal static class SeasonalPictures
{
    /// <summary>A wide screen, in the interface's units.</summary>
    private const int Width = 852;

    private static readonly Ramp[] Lamps = [Ramp.Of(0xF0483C, 1f), Ramp.Of(0xFFD040, 1f), Ramp.Of(0x48A8F8, 1f), Ramp.Of(0xFF9838, 1f)];

    private static readonly (string Name, Ramp Rope, Ramp Heap, string[] Things)[] Seasons =
    [
        ("Halloween", Ramp.Of(0x6C4A8C, 1.1f), Ramp.Of(0x8C4C24, 1.1f), ["Store/Pumpkin", "bat_spawn_egg", "witch_spawn_egg", "Store/Pumpkin", "bone"]),
        ("Christmas", Ramp.Of(0x2E8C3C, 1.1f), Ramp.Of(0xE4ECF4, 0.9f), ["Store/Snowflake", "Shared/GiftBox", "cookie", "Shared/GiftBox", "cake"]),
        ("SaintPatricksDay", Ramp.Of(0x3CA83C, 1.1f), Ramp.Of(0x4C9C34, 1.1f),
        [
            "Store/Clover", "gold_ingot", "Store/Clover", "Store/CoinIcon", "golden_apple"
        ]),
        ("ValentinesDay", Ramp.Of(0xE0607C, 1.1f), Ramp.Of(0xF0A0B0, 1f), ["Store/Heart", "rose_red", "Store/Heart", "cake", "Store/Heart"]),
    ];

    public static IEnumerable<ContentFile> Files(PictureBook book)
    {
        var sprites = new Lazy<Dictionary<string, Tile>>(() => InterfaceSprites.Shared(book).Drawn.ToDictionary(s => s.Name, s => s.Tile));
        foreach ((string name, Ramp rope, Ramp heap, string[] things) in Seasons)
        {
            Tile Thing(int i) => sprites.Value.TryGetValue(things[i % things.Length], out Tile? sprite) ? sprite : book[things[i % things.Length]].Copy(false);
            string folder = $"Images/Seasonal/{name}/";
            yield return new(folder + "MainMenu/Top.png", () => Garland(rope).ToPng());
            yield return new(folder + "MainMenu/Bottom.png", () => Heap(heap, i => Thing(i + 1), Width, 374, 410, 446, 482).ToPng());
            yield return new(folder + "MainMenu/Left.png", () => Floating(Thing(0), (118, 14), (160, 104), (112, 196)).ToPng());
            yield return new(folder + "MainMenu/Right.png", () => Floating(Thing(0), (44, 0), (10, 120), (52, 226)).ToPng());
            yield return new(folder + "ProgressBar/BottomLeft.png", () => Heap(heap, Thing, 140, 30, 66, 102).ToPng());
            yield return new(folder + "ProgressBar/BottomRight.png", () => Heap(heap, i => Thing(i + 2), 140, 38, 74, 110).ToPng());
        }
    }

    /// <summary>Hangs in flat bows, with a lamp below each.</summary>
    private static Tile Garland(Ramp rope)
    {
        const int bows = 18;
        const float bow = Width / (float)bows;
        Tile tile = Tile.Sprite(Width, 20);
        for (int i = 0; i < bows; i++)
            tile.Form(Lamps[i % Lamps.Length], Disc((i + 0.5f) * bow, 12.5f, 4), 2, 2, 3.4f);
        Shape line = (x, y) => MathF.Abs(y - MathF.Abs(MathF.Sin(x / bow * MathF.PI)) * 6) - 2.6f;
        return tile.Form(rope, line, 2, 2, 3, false, (x, _) => (int)x % 4 < 2 ? 0.8f : -0.8f).Outlined();
    }

    private static Tile Floating(Tile thing, params (int X, int Y)[] places)
    {
        Tile tile = Tile.Sprite(196, 260);
        foreach ((int x, int y) in places)
            tile.Over(thing, x, y);
        return tile;
    }

    /// <summary>Low hills that run out at both ends, with a thing on each of the given places.</summary>
    private static Tile Heap(Ramp ramp, Func<int, Tile> thing, int width, params int[] places)
    {
        const int height = 40, radius = 26;
        Tile tile = Tile.Sprite(width, height);
        for (int i = 0; i < places.Length; i++)
            tile.Over(thing(i), places[i] - 16, 1 + i % 2 * 3);
        Shape hills = Disc(radius - 6, height + radius - 8, radius);
        for (int x = radius; x <= width - radius + 6; x += 17)
            hills = hills.Or(Disc(x, height + radius - 7 - x * 7 % 5, radius));
        return tile.Form(ramp, hills, 3, 2, 3.4f, grain: (x, y) => Dice.At(61, (int)x / 2, (int)y) > 0.82f ? 0.9f : 0).Outlined();
    }
}
