using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Interface.Pictures;

/// <summary>
/// What hangs and stands at the edges of the main menu and the loading screen during a season. A season is a garland,
/// its things, and a heap on which they lie.
/// </summary>
internal static class SeasonalPictures
{
    private static readonly (string Name, Ramp Rope, Ramp Heap, string[] Things)[] Seasons =
    [
        ("Halloween", Ramp.Of(0x6C4A8C, 1.1f), Ramp.Of(0x8C4C24, 1.1f), ["Store/Pumpkin", "bat_spawn_egg", "witch_spawn_egg", "Store/Pumpkin", "bone"]),
        ("Christmas", Ramp.Of(0x2E8C3C, 1.1f), Ramp.Of(0xE4ECF4, 0.9f), ["Store/Snowflake", "Shared/GiftBox", "cookie", "Store/Snowflake", "Store/Sun"]),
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
            yield return new(folder + "MainMenu/Top.png", () => Garland(rope, Thing).Enlarged(3).ToPng());
            yield return new(folder + "MainMenu/Bottom.png", () => Heap(heap, Thing, 200, 44, 5).Enlarged(3).ToPng());
            yield return new(folder + "MainMenu/Left.png", () => Chain(rope, Thing, 0).Enlarged(3).ToPng());
            yield return new(folder + "MainMenu/Right.png", () => Chain(rope, Thing, 2).Enlarged(3).ToPng());
            yield return new(folder + "ProgressBar/BottomLeft.png", () => Heap(heap, Thing, 84, 56, 2).Enlarged(3).ToPng());
            yield return new(folder + "ProgressBar/BottomRight.png", () => Heap(heap, i => Thing(i + 2), 84, 56, 2).Enlarged(3).ToPng());
        }
    }

    /// <summary>Hangs in bows, with a thing on each end of a bow.</summary>
    private static Tile Garland(Ramp rope, Func<int, Tile> thing)
    {
        const int bow = 44, bows = 5;
        Tile tile = Tile.Sprite(bow * bows + 12, 56);
        for (int x = 2; x < tile.Width - 2; x++)
        {
            float t = (x - 6 + bow) % bow / (float)bow, y = 4 + MathF.Sin(t * MathF.PI) * 10;
            tile.Form(rope, Disc(x + 0.5f, y, 2.4f), 2, 2, 3, false, (i, _) => (int)i % 4 < 2 ? 0.8f : -0.8f);
        }
        tile.Outlined();
        for (int i = 0; i < bows; i++) tile.Form(rope, Box(6 + i * bow + bow / 2 - 0.5f, 14, 1.4f, 6), 1, 1).Over(thing(i), 6 + i * bow + bow / 2 - 16, 19);
        return tile;
    }

    private static Tile Chain(Ramp rope, Func<int, Tile> thing, int from)
    {
        Tile tile = Tile.Sprite(40, 124).Form(rope, Box(18.6f, 0, 2.8f, 112), 1.2f, 1.6f, grain: (_, y) => (int)y % 4 < 2 ? 0.8f : -0.8f).Outlined();
        for (int i = 0; i < 3; i++) tile.Over(thing(from + i), 4, 12 + i * 37);
        return tile;
    }

    private static Tile Heap(Ramp ramp, Func<int, Tile> thing, int width, int height, int count)
    {
        Tile tile = Tile.Sprite(width, height);
        for (int i = 0; i < count; i++) tile.Over(thing(i), (int)((i + 0.5f) * width / count) - 16, height - 44 + i % 2 * 5);
        Shape hills = Box(0, height - 7, width, 9);
        for (int i = 0; i <= count * 2; i++) hills = hills.Or(Disc(i * width / (count * 2f), height + 3, 12 + i * 7 % 5));
        return tile.Form(ramp, hills, 3, 2, 3.4f, grain: (x, y) => Dice.At(61, (int)x / 2, (int)y) > 0.82f ? 0.9f : 0).Outlined();
    }
}
