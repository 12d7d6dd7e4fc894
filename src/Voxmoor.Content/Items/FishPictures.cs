/*
 * Paints the fish items. Add registers the painters; Swimmer draws the shared fish from two ramps
 * and a few switches, while the pufferfish is built in place from spines around a disc. Swimmer
 * lays down its fins, and the pufferfish its spines, before the body, so that the body covers
 * their roots.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

internal static class FishPictures
{
    public static void Add(PictureBook book)
    {
        Ramp silver = Ramp.Of(0x7FA0B8, 1.2f), red = Ramp.Of(0xC8604C, 1.2f), baked = Ramp.Of(0xC08848, 1.2f), roast = Ramp.Of(0xD8744C, 1.2f);
        book.Add("fish", () => Swimmer(silver, Ramp.Of(0x5C7C98, 1.2f)));
        book.Add("salmon", () => Swimmer(red, Ramp.Of(0x6E8858, 1.2f), slim: true));
        book.Add("clownfish", () => Swimmer(Stuff.Orange, Stuff.Orange, bands: true));
        book.Add("cooked_fish", () => Swimmer(baked, baked, cooked: true));
        book.Add("cooked_salmon", () => Swimmer(roast, roast, cooked: true, slim: true));
        book.Add("pufferfish", () =>
        {
            Tile tile = Tile.Sprite();
            for (int i = 0; i < 12; i++)
            {
                // Spines stand 30 degrees apart and run from radius 8 to 12.6. The body of radius
                // 9.6 then hides the inner 1.6, which leaves 3 pixels showing.
                float a = i * MathF.PI / 6;
                tile.Form(Stuff.Orange,
                    Rod(16 + MathF.Cos(a) * 8, 16 + MathF.Sin(a) * 8, 16 + MathF.Cos(a) * 12.6f, 16 + MathF.Sin(a) * 12.6f, 1.4f, 0.5f), 1, 1.4f);
            }
            return tile.Form(Stuff.Yellow, Disc(16, 16, 9.6f), 6, 2.4f, grain: (_, y) => y > 19 ? 1.6f : 0)
                .Form(Stuff.Orange, Poly(24, 16, 30, 12, 29, 20), 1.4f, 2)
                .Flat(Stuff.White[6], Disc(11.4f, 13, 2.3f)).Flat(Stuff.Black[0], Disc(11, 13, 1.2f)).Flat(Stuff.Orange[0], Box(7, 17, 3, 1.6f)).Outlined();
        });
    }

    private static Tile Swimmer(Ramp body, Ramp fins, bool slim = false, bool bands = false, bool cooked = false)
    {
        float thick = slim ? 5.2f : 6.8f;
        // Shapes are written for a level fish facing left and get the same turn of 30 degrees. The
        // trunk already holds its turn, so bands and grill marks are turned first and cut to it
        // afterwards; the other order would turn the trunk twice.
        Shape trunk = Oval(13.5f, 16, 12, thick).Turned(30);
        Tile tile = Tile.Sprite()
            .Form(fins, Poly(22, 16, 30.5f, 9.5f, 29, 16, 30.5f, 22.5f).Turned(30), 1.6f, 2)
            .Form(fins, Poly(9, 11, 13, 5.5f, 19, 11).Or(Poly(12, 20, 15, 25.5f, 18, 20)).Turned(30), 1.6f, 2)
            .Form(body, trunk, thick * 0.8f, 2.4f, grain: (x, y) => cooked ? 0 : Dice.At(81, (int)x, (int)y) > 0.86f ? 0.8f : 0);
        if (bands)
        {
            tile.Flat(Stuff.White[5], Box(8.4f, 5, 2.8f, 22).Or(Box(16, 5, 2.8f, 22)).Turned(30).And(trunk))
                .Flat(Stuff.Black[2], Box(11.2f, 5, 0.9f, 22).Or(Box(18.8f, 5, 0.9f, 22)).Turned(30).And(trunk));
        }

        // Shrinking the trunk by 1 keeps the grill marks off its edge.
        if (cooked)
            tile.Flat(body[0], Box(9, 11, 1.4f, 10).Or(Box(13, 11, 1.4f, 10), Box(17, 11, 1.4f, 10)).Turned(30).And(trunk.Grow(-1)));
        return tile.Flat(Stuff.White[6], Disc(5.6f, 14.8f, 1.9f).Turned(30)).Flat(Stuff.Black[0], Disc(5.3f, 14.8f, 1.05f).Turned(30)).Outlined();
    }
}
