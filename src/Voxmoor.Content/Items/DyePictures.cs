/*
 * Paints dyes and offers two helpers, Heap and Facet, that other pictures can use. Add registers
 * mixed dyes from a table, all through Powder, while dyes with a natural source get their own
 * drawing or share Petals. Each picture is layered from back to front and outlined at the end.
 * Heap is the exception: it returns its tile without an outline, so a caller that wants one must
 * add it.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Dyes that come from something show it; mixed ones are powder in a paper twist.</summary>
internal static class DyePictures
{
    private static readonly (string Name, int Color)[] Mixed =
    [
        ("purple_dye", 0x8740D8), ("cyan_dye", 0x2EDABC), ("light_gray_dye", 0xAFAFAF), ("gray_dye", 0x727272), ("pink_dye", 0xEF6998),
        ("lime_dye", 0xB9E33A), ("light_blue_dye", 0x4DAFED), ("magenta_dye", 0xD551D0), ("orange_dye", 0xEB902F),
    ];

    private static readonly Ramp Sacking = Ramp.Of(0xA8865A, 1.1f);

    public static void Add(PictureBook book)
    {
        foreach ((string name, int color) in Mixed)
            book.Add(name, () => Powder(Ramp.Of(color, 1.2f)));
        // The key "inc_sac" is the picture's name and has to be requested in just this spelling.
        book.Add("inc_sac", () => Tile.Sprite().Form(Ramp.Of(0x3A3C52, 1.2f), Oval(15, 19, 9.6f, 9.4f).Or(Box(17, 6.5f, 5, 7, 1.6f)), 5, 2.4f)
            .Form(Stuff.Steel, Rod(16, 10.5f, 23, 11.5f, 1.1f), 1, 1.4f)
            .Flat(Stuff.White[5], Rod(9.5f, 16, 12, 13.4f, 0.8f))
            .Flat(Stuff.Black[0], Disc(25.5f, 25, 1.9f))
            .Outlined());
        book.Add("rose_red", () => Petals(Stuff.Red, Stuff.Green));
        book.Add("dandelion_yellow", () => Petals(Stuff.Yellow, Stuff.Green));
        book.Add("cactus_green", () => Tile.Sprite().Form(Stuff.Green, Box(12, 4, 8, 25, 3.6f), 3, 2, grain: (x, _) => (int)x % 3 == 0 ? -1 : 0.3f)
            .Form(Stuff.Green, Rod(8, 12, 8, 16, 2.2f).Or(Rod(8, 17, 13, 17, 2)), 2, 2)
            .Form(Stuff.Green, Rod(24, 9, 24, 13, 2.2f).Or(Rod(24, 14, 19, 14, 2)), 2, 2)
            .Flat(Stuff.Cream[6], Box(14, 8, 1, 1).Or(Box(17, 12, 1, 1), Box(14, 18, 1, 1), Box(17, 23, 1, 1), Box(7, 13, 1, 1), Box(24, 10, 1, 1)))
            .Form(Stuff.Pink, Disc(16, 4.6f, 2), 1.4f, 2).Outlined());
        book.Add("cocoa_beans", () =>
        {
            Ramp bean = Ramp.Of(0x8C5228, 1.2f);
            Tile tile = Tile.Sprite();
            // Each bean and its crease turn by the same angle about the bean's own centre, so the
            // crease stays along its length. Later beans overlap earlier ones.
            foreach ((float x, float y, float turn) in new[] { (11f, 11f, 30f), (21f, 14f, -35f), (14f, 22f, 70f) })
                tile.Form(bean, Oval(x, y, 6.2f, 4.4f).Turned(turn, x, y), 3.4f, 2.2f).Flat(bean[0], Rod(x - 4, y, x + 4, y, 0.5f).Turned(turn, x, y));
            return tile.Outlined();
        });
        book.Add("lapis_lazuli",
            () => Tile.Sprite().Form(Ramp.Of(0x2C50C8, 1.35f), Poly(7, 12, 13, 5, 22, 6, 27, 13, 25.5f, 23, 17, 28, 8, 25, 5, 18), 4, 2.2f, grain: Facet)
            .Flat(Stuff.Yellow[5], Box(12, 11, 2, 1).Or(Box(19, 16, 2, 2), Box(11, 20, 1, 2), Box(21, 10, 1, 1))).Outlined());
        // The white mound comes first so that the sack and its rolled lip cover its lower part,
        // and the powder seems to rise out of the opening.
        book.Add("bone_meal", () => Tile.Sprite()
            .Form(Stuff.White, Oval(16, 8, 7, 4.6f), 3, 2, 4.4f)
            .Form(Sacking, Poly(9, 10, 23, 10, 26.5f, 20, 26, 29, 6, 29, 5.5f, 20), 3.4f, 2)
            .Form(Sacking, Box(7, 8.6f, 18, 4, 1.8f), 1.4f, 2, 4)
            .Flat(Stuff.White[6], Rod(12, 21, 20, 21, 1.3f).Or(Disc(11, 19.6f, 1.7f), Disc(11, 22.4f, 1.7f), Disc(21, 19.6f, 1.7f), Disc(21, 22.4f, 1.7f)))
            .Outlined());
    }

    /// <summary>
    /// A checker on two slanted axes with cells five units wide. The 30 keeps the second sum
    /// positive across a 32-wide picture, where a negative one would upset division and remainder.
    /// At (10, 10) the cells are 2 and 6, an even sum, giving 0.8; at (12, 12) they are 3 and 6,
    /// giving -0.7.
    /// </summary>
    public static float Facet(float x, float y) => ((int)(x * 0.9f + y * 0.5f) / 5 + (int)(y * 0.8f - x * 0.5f + 30) / 5) % 2 == 0 ? 0.8f : -0.7f;

    /// <summary>A loose heap: powders of all kinds.</summary>
    public static Tile Heap(Ramp ramp) => Tile.Sprite()
        .Form(ramp, Poly(2.5f, 28, 5, 23, 10, 17.5f, 14, 13, 18, 13, 22, 17, 26, 22, 29.5f, 28, 25, 29.4f, 7, 29.4f), 4, 2,
            grain: (x, y) => Dice.At(77, (int)x / 2, (int)y) > 0.76f ? 1.2f : Dice.At(78, (int)x, (int)y / 2) > 0.8f ? -1.2f : 0);

    /// <summary>
    /// The paper is laid over the lower half of the powder, leaving the top visible, and a label in
    /// the same ramp repeats the colour. Halving x makes neighbouring columns ask for the same
    /// roll, so flecks come out two wide.
    /// </summary>
    private static Tile Powder(Ramp ramp) => Tile.Sprite()
        .Form(ramp, Oval(16, 15, 10.5f, 7), 5, 2, 3.4f, grain: (x, y) => Dice.At(79, (int)x / 2, (int)y) > 0.78f ? 1.2f : 0)
        .Form(Stuff.Cream, Poly(3.5f, 14, 9, 19, 16, 20.5f, 23, 19, 28.5f, 14, 25, 25, 19, 29.4f, 13, 29.4f, 7, 25), 2, 1.8f)
        .Form(ramp, Box(12.6f, 22.4f, 6.8f, 3.4f), 1, 1.4f).Outlined();

    /// <summary>
    /// Leaves go down first, then the petals, then the heart, which hides the place where the
    /// petals meet.
    /// </summary>
    private static Tile Petals(Ramp ramp, Ramp leaf)
    {
        Tile tile = Tile.Sprite().Form(leaf, Poly(4, 27, 7, 19, 14, 20).Or(Poly(28, 27, 25, 19, 18, 20)), 1.4f, 2);
        for (int i = 0; i < 6; i++)
        {
            // Six petals at 60 degree steps, turned by half a radian so that none points straight
            // sideways; the first has its centre near (21.6, 18).
            float a = i * MathF.PI / 3 + 0.5f;
            tile.Form(ramp, Disc(16 + MathF.Cos(a) * 6.4f, 15 + MathF.Sin(a) * 6.2f, 4.8f), 3, 2);
        }
        return tile.Form(ramp, Disc(16, 15, 4.6f), 3.6f, 2.4f, 3.6f).Flat(ramp[1], Arc(16, 15, 2, 1, 200, 420)).Outlined();
    }
}
