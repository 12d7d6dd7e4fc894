/*
 * Paints shields, horse armour and elytra, and enters them in a PictureBook by name. Most shields
 * start from Plate, which gives a rim and a field, then lay their emblem on top and call Outlined
 * last so that the outline follows the finished picture. Barding and Wings return tiles that are
 * outlined already. The small functions passed as grain take a position in the tile and return a
 * shift in shade, positive for lighter and negative for darker.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Shields, wings and armour for horses.</summary>
internal static class ShieldPictures
{
    private static readonly Shape Heater = Poly(5, 4, 27, 4, 27, 16, 24.5f, 22, 16, 29.6f, 7.5f, 22, 5, 16);
    private static readonly Shape Round = Disc(16, 16, 13.2f);
    private static readonly Shape Tall = Poly(8, 6, 16, 3, 24, 6, 25.5f, 16, 24, 26, 16, 29.5f, 8, 26, 6.5f, 16);
    private static readonly Shape Hex = Poly(16, 2.6f, 27, 8, 27, 22, 16, 29.6f, 5, 22, 5, 8);

    public static void Add(PictureBook book)
    {
        book.Add("Shield", () => Plate(Heater, Stuff.Wood, Stuff.Steel, Boards).Form(Stuff.Iron, Disc(16, 15, 3.6f), 3, 2.4f).Outlined());
        book.Add("ColoredShield", () => Plate(Heater, Stuff.Grey, Stuff.DarkGrey, Boards).Form(Stuff.Grey, Disc(16, 15, 3.6f), 3, 2.4f, 4).Outlined());
        // Each rod of the crack starts where the one before it ends, at 13, 13 and then 19, 17, so
        // the line has no breaks.
        book.Add("ObsidianShield", () => Plate(Hex, Ramp.Of(0x34284E, 1.2f), Stuff.Violet, Chips)
            .Flat(Stuff.Violet[6], Rod(16, 7, 13, 13, 0.7f).Or(Rod(13, 13, 19, 17, 0.7f), Rod(19, 17, 15, 25, 0.7f))).Outlined());
        book.Add("MarsShield",
            () => Plate(Round, Stuff.Red, Stuff.Gold)
                .Form(Stuff.Gold, Star(16, 16, 8.6f, 3.4f, 4), 1.4f, 2)
                .Form(Stuff.Red, Disc(16, 16, 2.4f), 1.4f, 2)
                .Outlined());
        // The grain fans out from 16, 30 at the foot of the shell. The sine changes sign every 180
        // / 16 = 11.25 degrees, which makes alternating light and dark ribs.
        book.Add("DeepSeaShield",
            () => Plate(Poly(16, 29, 4, 17, 3.4f, 10, 7, 9, 8, 5, 12, 6, 16, 3, 20, 6, 24, 5, 25, 9, 28.6f, 10, 28, 17), Ramp.Of(0x2E6CB8, 1.2f), Stuff.Teal,
            (x, y) => MathF.Sin(MathF.Atan2(x - 16, 30 - y) * 16) > 0 ? 0.9f : -0.8f).Form(Stuff.White, Disc(16, 22.5f, 3), 3, 2).Outlined());
        // The wing tips reach x 5 and 27, beyond the shield's own edge, so they are cut to a shape
        // 2.4 inside it and stay off the 2.2 wide rim.
        book.Add("ImhotepShield",
            () => Plate(Tall, Stuff.Black, Stuff.Gold)
                .Form(Stuff.Gold, Poly(16, 8, 19, 13, 27, 11, 22, 18, 16, 16, 10, 18, 5, 11, 13, 13).And(Tall.Grow(-2.4f)), 1.2f, 2)
            .Form(Stuff.Teal, Oval(16, 19, 3.2f, 4.4f), 2, 2).Outlined());
        // Comparison binds tighter than ==, so the test asks whether "left half" equals "upper
        // half". At 10, 10 both hold and at 20, 20 neither does, so those quarters turn red; at
        // 20, 10 only one holds and the white stays.
        book.Add("MedievalShield",
            () => Plate(Heater, Stuff.White, Stuff.Steel, (x, y) => 0)
                .Onto((x, y, c) => x > 6 && x < 25 && y > 5 && Heater(x + .5f, y + .5f) < -2 && x < 16 == y < 15 ? Stuff.Red[x < 16 ? 4 : 2] : c)
            .Form(Stuff.Gold, Star(16, 14.5f, 5, 2.2f, 5), 1.2f, 1.8f).Outlined());
        book.Add("FrostShield", () =>
        {
            Tile tile = Plate(Hex, Ramp.Of(0x8CC8F0, 1f), Stuff.White, Chips);
            // The bar has barbs at both ends, so three turns of 60 degrees give all six arms of
            // the snowflake.
            for (int i = 0; i < 3; i++)
            {
                tile.Flat(Rgba.Grey(255),
                    Rod(16, 7.5f, 16, 24.5f, 0.75f)
                        .Or(Rod(13, 8.5f, 16, 11.5f, 0.6f), Rod(19, 8.5f, 16, 11.5f, 0.6f), Rod(13, 23.5f, 16, 20.5f, 0.6f), Rod(19, 23.5f, 16, 20.5f, 0.6f))
                        .Turned(i * 60));
            }

            return tile.Outlined();
        });
        // The eye is the overlap of two discs, one starting at y 12 and the other ending at y 18,
        // which leaves a lens 6 high.
        book.Add("EgyptianShield", () => Plate(Tall, Ramp.Of(0x2C58A8, 1.2f), Stuff.Gold, (x, y) => (int)y % 6 < 3 ? 0.5f : -0.6f)
            .Form(Stuff.Cream, Disc(16, 20, 8).And(Disc(16, 10, 8)), 1.2f, 1.4f)
            .Flat(Stuff.Black[1], Disc(16, 15, 2.2f).Or(Rod(16, 18, 15, 22, 0.7f), Rod(19, 17.5f, 22, 22, 0.7f))).Outlined());
        book.Add("CaptainShield", () => Plate(Round, Ramp.Of(0x28406E, 1.2f), Ramp.Of(0xA87C42, 1.2f), rim: 3)
            .Form(Stuff.Gold,
                Rod(16, 10, 16, 23, 1.1f).Or(Arc(16, 9, 2.3f, 1.6f, 0, 360), Rod(12, 13, 20, 13, 0.9f), Arc(16, 17.2f, 6, 2, 190, 350)), 1.1f, 1.8f)
            .Outlined());

        book.Add("HorseArmorLeather", () => Barding(Stuff.Grey, (x, y) => (int)(x + y) % 6 == 0 ? -1.2f : 0));
        // Row 14 gives 14 % 5 = 4, a dark seam, and row 15 gives 0, a lit upper edge, so the
        // plates are 5 high.
        book.Add("HorseArmorIron", () => Barding(Stuff.Grey, (x, y) => (int)y % 5 == 4 ? -1.6f : (int)y % 5 == 0 ? 0.8f : 0));
        // Distance from x 16 is added to y, which bends the lines into a V. The star comes after
        // Barding's outline and gets none of its own.
        book.Add("HorseArmorGold",
            () => Barding(Stuff.Grey, (x, y) => (int)(y + MathF.Abs(x - 16)) % 7 == 0 ? -1.4f : 0.3f).Form(Stuff.DarkGrey, Star(19, 19, 4, 2, 6), 1.2f, 2));
        // Adding 64 keeps x - y positive; below zero, division would round towards zero and the
        // checks would be uneven. At 20, 10 the sum is 30 / 4 + 74 / 4 = 7 + 18 = 25, odd, so
        // dark.
        book.Add("HorseArmorDiamond", () => Barding(Stuff.Grey, (x, y) => ((int)(x + y) / 4 + (int)(x - y + 64) / 4) % 2 == 0 ? 0.9f : -0.6f));
        book.Add("elytra", () => Wings(false));
        book.Add("elytra_broken", () => Wings(true));
    }

    /// <summary>
    /// Boards are 6 wide: x 4 gives 6 % 6 = 0, a dark joint, and x 5 the lit edge beside it.
    /// </summary>
    private static float Boards(float x, float y) => (int)(x + 2) % 6 == 0 ? -1.8f : (int)(x + 2) % 6 == 1 ? 0.8f : 0;

    /// <summary>
    /// Two slanted grids are added and checked for odd or even, which gives skewed chips. The 30
    /// keeps the second grid positive across a tile 32 wide.
    /// </summary>
    private static float Chips(float x, float y) => ((int)(x * 0.8f + y * 0.5f) / 4 + (int)(y * 0.7f - x * 0.4f + 30) / 5) % 2 == 0 ? 0.8f : -0.6f;

    /// <summary>
    /// The metal fills the whole form and the field covers all but a margin of the given rim width.
    /// The result is not outlined, because callers still add to it.
    /// </summary>
    private static Tile Plate(Shape form, Ramp field, Ramp metal, Func<float, float, float>? grain = null, float rim = 2.2f) =>
        Tile.Sprite().Form(metal, form, 1.6f, 2.2f).Form(field, form.Grow(-rim), 3, 1.2f, grain: grain);

    /// <summary>
    /// The head piece is painted after the body and overlaps its front. Both take the same grain in
    /// tile coordinates, so the pattern runs on from one to the other.
    /// </summary>
    private static Tile Barding(Ramp ramp, Func<float, float, float> grain) => Tile.Sprite()
        .Form(ramp, Poly(11, 12, 28, 10, 29.4f, 20, 28.5f, 27, 22.5f, 27, 21, 22, 17, 22, 15.5f, 28.5f, 9, 28.5f, 9, 20), 2, 2, grain: grain)
        .Form(Stuff.DarkGrey, Box(17, 8, 7, 3.6f, 1), 1.4f, 2)
        .Form(ramp, Poly(2, 13, 7, 4, 8, 2, 10, 4.5f, 14.5f, 8, 15, 15, 9, 14.5f, 5, 17.5f, 2.5f, 17), 2, 2, 3.6f, grain: grain)
        .Flat(Stuff.DarkGrey[0], Disc(8, 9.4f, 1.3f)).Outlined();

    private static Tile Wings(bool broken)
    {
        Shape wing = Poly(15.2f, 4, 9, 4, 4, 9, 2.6f, 18, 4, 28, 9, 23, 13, 17, 15.2f, 10);
        Tile tile = Tile.Sprite();
        foreach (bool right in new[] { false, true })
        {
            Shape side = right ? wing.Mirrored() : wing;
            tile.Form(Stuff.Grey, side, 2, 2, right ? 2.4f : 3.2f, grain: (x, y) =>
            {
                // Feathers spread from 16, 2, each a ninth of a radian wide. Taking the distance
                // from x 16 without its sign makes both wings match: x 6 and x 26 at y 12 both
                // give 7, a dark feather.
                float fan = MathF.Atan2(y - 2, MathF.Abs(x - 16)) * 9;
                return (int)fan % 2 == 0 ? 0.5f : -0.9f;
            });
        }
        if (broken)
        {
            // The holes differ from left to right. They are cut before the clasp, which stays
            // whole, and before Outlined, so that the outline follows the torn edges.
            tile.Flat(Rgba.Clear,
                Disc(8, 15, 2.4f)
                    .Or(Disc(22.5f, 10, 2), Disc(25, 19, 2.2f), Poly(2, 20, 7, 22, 3, 25), Poly(28, 29, 24, 22, 22, 28), Poly(10, 30, 9, 18, 13, 22)));
        }

        return tile.Form(Stuff.DarkGrey, Box(12.4f, 3, 7.2f, 3.4f, 1), 1.2f, 2).Outlined();
    }
}
