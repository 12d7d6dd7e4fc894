/*
 * Builds the item pictures for drinks and tipped arrows and enters them in a PictureBook by name,
 * each as a lambda that paints one Tile. Add walks Brews.All for the coloured variants and then
 * adds the few pictures that belong to no brew. Bottle paints whatever vessel outline it is given,
 * and Arrow paints both the plain and the dipped arrow, so a null Ramp means "empty" in one and
 * "undipped" in the other.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Round flasks to drink from, pointed ones to throw, and arrows dipped in both.</summary>
internal static class PotionPictures
{
    private static readonly Ramp Glass = Ramp.Of(0xC4DCE8, 1f);
    private static readonly Ramp Cork = Ramp.Of(0xB07C48, 1.1f);
    /// <summary>
    /// The neck runs from y 7.5 to 15.5 and the belly starts at y 11, so the two overlap and join
    /// without a gap.
    /// </summary>
    private static readonly Shape Flask = Disc(16, 20.2f, 9.2f).Or(Box(12.8f, 7.5f, 6.4f, 8));
    private static readonly Shape Thrown = Poly(13, 8, 19, 8, 19, 12, 26.5f, 19, 26.5f, 22, 20, 29.4f, 12, 29.4f, 5.5f, 22, 5.5f, 19, 13, 12);

    public static void Add(PictureBook book)
    {
        foreach ((string name, int color, Shape? sign) in Brews.All)
        {
            book.Add("potion_" + name, () => Bottle(Flask, Ramp.Of(color, 1.25f), sign, 14.5f).Outlined());
            book.Add("splash_" + name, () => Bottle(Thrown, Ramp.Of(color, 1.25f), sign, 15)
                .Form(Stuff.Cream, Box(12.4f, 8.4f, 7.2f, 2), 1, 1.4f, apart: false).Outlined());
            // Water gets no dipped arrow; the undipped one is added after the loop.
            if (name != "water")
                book.Add("arrow_" + name, () => Arrow(Ramp.Of(color, 1.25f)));
        }
        book.Add("arrow_arrow", () => Arrow(null));
        book.Add("bottle_empty", () => Bottle(Flask, null, null, 0).Outlined());
        book.Add("HoneyBottle",
            () => Bottle(Poly(9, 11, 23, 11, 25, 14, 25, 29, 7, 29, 7, 14).Or(Box(11, 8, 10, 5)), Ramp.Of(0xF2A020, 1.2f), null, 13).Outlined());
        book.Add("inventory_protection_potion", () => Bottle(Box(6.5f, 13, 19, 16, 4).Or(Box(12.8f, 7.5f, 6.4f, 8)), Ramp.Of(0x30B8C8, 1.2f), Signs.Lock, 15.5f)
            .Form(Stuff.Gold, Box(6, 25.6f, 20, 3), 1, 1.4f, apart: false).Outlined());
    }

    /// <summary>
    /// Level is the y of the liquid's surface, and y grows downwards, so a larger level means less
    /// drink. Without a drink, both sign and level are ignored.
    /// </summary>
    private static Tile Bottle(Shape form, Ramp? drink, Shape? sign, float level)
    {
        Tile tile = Tile.Sprite().Form(Cork, Box(13.4f, 3.4f, 5.2f, 5, 0.6f), 1.2f, 2).Form(Glass, form, 1.2f, 1.6f, 4.2f);
        // A shape is negative inside its outline. Shrinking by 1.5 leaves a wall of glass around
        // the contents.
        Shape inside = form.Grow(-1.5f);
        if (drink == null)
        {
            tile.Each((x, y, c) => inside(x + 0.5f, y + 0.5f) < 0 ? Glass[3].WithAlpha(90) : c);
        }
        else
        {
            // The whole inside is tinted first, so the part above the surface still shows a hint
            // of the drink.
            tile.Flat(Glass[2].Mix(drink[5], 0.35f), inside);
            Shape filled = inside.And(Box(0, level, 32, 32));
            tile.Form(drink, filled, 5, 1.5f, 2.8f, apart: false).Flat(drink[6], inside.And(Box(0, level, 32, 1)));
            if (sign is not null)
            {
                Rgba light = drink[6].Mix(Rgba.Grey(255), 0.65f);
                // The dark copy lies half a pixel right and 0.6 down, and must come first to show
                // as a shadow behind the light one.
                tile.Flat(drink[0], sign.At(16.5f, 21.6f, 4.7f).And(inside)).Flat(light, sign.At(16, 21, 4.7f).And(inside));
            }
        }
        tile.Flat(Rgba.Grey(255), Rod(10.4f, 17.5f, 10.4f, 20, 0.6f).And(form)).Form(Glass, Box(11.8f, 6.8f, 8.4f, 2.2f, 0.6f), 1, 1.8f, 4);
        return tile;
    }

    private static Tile Arrow(Ramp? dip)
    {
        // Undipped, the head falls back to iron and the second feather to red; the first feather
        // is white either way.
        Ramp head = dip ?? Stuff.Iron;
        Tile tile = Tile.Sprite().Form(Stuff.Wood, Box(-0.8f, 3, 1.6f, 27).Held(), 1, 1.2f)
            .Form(Stuff.White, Poly(-0.6f, 9.5f, -4, 7, -4, 0.5f, -0.6f, 3).Held(), 1.2f, 1.6f)
            .Form(dip ?? Stuff.Red, Poly(0.6f, 9.5f, 4, 7, 4, 0.5f, 0.6f, 3).Held(), 1.2f, 1.6f)
            .Form(head, Poly(0, 37, 4.6f, 27.5f, -4.6f, 27.5f).Held(), 1.6f, 2.2f);
        if (dip is not null)
            tile.Form(dip, Box(-0.9f, 20, 1.8f, 7).Held(), 1, 1.2f, apart: false).Flat(dip[5], Signs.Drop.At(25.5f, 17, 3)).Flat(dip[6], Disc(25, 17.4f, 0.8f));
        return tile.Outlined();
    }
}
