using Voxmoor.Content.Drawing;
using Voxmoor.Content.Packs;

namespace Voxmoor.Content.World;

/// <summary>
/// Water, lava and fire: sixteen frames each that run in a circle. Flowing fluids stream to the right; the game moves
/// those pictures as well. Water is grey and clear in part, since the climate gives it its colour.
/// </summary>
public static class AnimatedBlocks
{
    public const int Frames = 16;

    private static readonly Ramp Water = Ramp.Grey(205, 14);
    private static readonly Ramp Lava = new(Rgba.Hex(0x9A2A0C), Rgba.Hex(0xC24010), Rgba.Hex(0xDC5C12), Rgba.Hex(0xEE7C1A), Rgba.Hex(0xF89C2A),
        Rgba.Hex(0xFFC04A), Rgba.Hex(0xFFE488));
    private static readonly Ramp Fire = new(Rgba.Hex(0xB23410), Rgba.Hex(0xD85414), Rgba.Hex(0xF07A1C), Rgba.Hex(0xFA9E2A), Rgba.Hex(0xFFC444),
        Rgba.Hex(0xFFE27A), Rgba.Hex(0xFFF8D2));

    public static IEnumerable<ContentFile> Files() => Moving().Concat(Pack.All.Select(pack =>
        new ContentFile($"Images/AnimatedBlocks/{pack.Name}/Book.png", () => pack.Recolour(Book()).ToPng())));

    private static IEnumerable<ContentFile> Moving() =>
        from pack in Pack.All
        from kind in new (string Name, Func<int, Tile> Draw)[]
        {
            ("Water", StillWater), ("WaterFlow", FlowingWater), ("Lava", StillLava), ("LavaFlow", FlowingLava), ("Fire", Flames),
        }
        from frame in Enumerable.Range(0, Frames)
        select new ContentFile($"Images/AnimatedBlocks/{pack.Name}/{kind.Name}/{frame}.png",
            () => (kind.Name.StartsWith("Water") ? pack.Water(kind.Draw(frame)) : pack.Fire(kind.Draw(frame))).ToPng());

    public static Tile StillWater(int frame)
    {
        Field swell = Turning(501, 4, 5, frame), ripple = Turning(503, 7, 9, frame);
        return new Tile().Each((x, y, _) =>
        {
            // Where two waves meet runs a thin bright line.
            float wave = swell[x, y] + ripple[x, y] * 0.7f, crest = MathF.Abs(wave);
            float tone = 2.6f + wave * 1.2f + (crest < 0.1f ? 2.6f : crest < 0.2f ? 1.1f : 0);
            return Water[tone].WithAlpha(crest < 0.1f ? 205 : 178);
        });
    }

    public static Tile FlowingWater(int frame)
    {
        Field strand = Turning(511, 3, 10, frame), foam = Turning(513, 6, 16, frame);
        return new Tile().Each((x, y, _) =>
        {
            float wave = strand[x, y] + foam[x, y] * 0.6f, crest = MathF.Abs(wave - 0.15f);
            return Water[2.6f + wave * 1.4f + (crest < 0.09f ? 2.4f : 0)].WithAlpha(crest < 0.09f ? 210 : 182);
        });
    }

    public static Tile StillLava(int frame)
    {
        Field crust = Turning(521, 5, 5, frame), heat = Turning(523, 8, 8, frame);
        return StoneTiles(Field.Of((x, y) => 3.1f + crust[x, y] * 3f + heat[x, y] * 1.2f), Lava);
    }

    public static Tile FlowingLava(int frame)
    {
        Field crust = Turning(531, 3, 8, frame), heat = Turning(533, 6, 16, frame);
        return StoneTiles(Field.Of((x, y) => 3.1f + crust[x, y] * 2.4f + heat[x, y] * 1.2f), Lava);
    }

    /// <summary>Flames rise two or four pixels a frame, so that they are back where they began after the last one.</summary>
    public static Tile Flames(int frame)
    {
        Field slow = Field.Noise(541, 6, 4), fast = Field.Noise(543, 11, 8);
        Field heat = Field.Of((x, y) =>
        {
            float up = (31 - y) / 31f;
            float lick = slow[x, y + frame * 2] * 0.75f + fast[x, y + frame * 4] * 0.45f;
            return 5.7f - up * 6.4f + lick * (1.8f + up * 4f);
        }).Steps(1);
        return Tile.Sprite().Each((x, y, _) => heat[x, y] < 0 ? Rgba.Clear : Fire[heat[x, y]]);
    }

    /// <summary>The skin of the book that floats over an enchanting table: the left half is its cover, the right half a page.</summary>
    private static Tile Book()
    {
        Ramp leather = Ramp.Of(0x7A3A2A, 0.9f), gold = Ramp.Of(0xE2B44A, 1f), paper = Ramp.Of(0xE8DCC0, 0.6f), ink = Ramp.Of(0x6A4C7E, 0.9f);
        Tile book = Tile.Sprite().Each((x, y, _) => x < 16
            ? leather[x == 0 || y == 0 ? 5 : x == 15 || y == 31 ? 1 : 3]
            : paper[x == 16 ? 1 : x == 17 ? 2 : y == 0 ? 6 : 4]);
        book.Rect(2, 2, 12, 1, gold[4]).Rect(2, 29, 12, 1, gold[2]).Rect(2, 2, 1, 28, gold[4]).Rect(13, 2, 1, 28, gold[2]);
        book.Stamp(5, 12, gold, "..55..\n.5443.\n54..43\n54..43\n.4433.\n..32..");
        for (int line = 4; line < 28; line += 3)
        {
            for (int x = 19; x < 30; x++)
            {
                if (Dice.At(547, x / 2, line) > 0.25f)
                    book[x, line] = ink[3];
            }
        }

        return book;
    }

    private static Tile StoneTiles(Field tones, Ramp ramp) => Blocks.StoneTiles.Paint(tones.Steps(1), ramp);

    /// <summary>Noise that changes from frame to frame and closes the circle: four still pictures blend into each other.</summary>
    private static Field Turning(int seed, int columns, int rows, int frame)
    {
        const int keys = 4;
        int first = frame * keys / Frames;
        float t = frame * keys / (float)Frames - first;
        Field a = Field.Noise(seed * 31 + first, columns, rows), b = Field.Noise(seed * 31 + (first + 1) % keys, columns, rows);
        // Blended noise is flatter; the divisor gives it back its height.
        float height = MathF.Sqrt((1 - t) * (1 - t) + t * t);
        return Field.Of((x, y) => (a[x, y] * (1 - t) + b[x, y] * t) / height).Even(0.9f);
    }
}
