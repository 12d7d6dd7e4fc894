/*
 * Registers one spawn egg per row of a table, and a plain egg besides. Add reads a row, turns its
 * hex colours into ramps and hands the book a painter that calls Egg, where the row's two enums
 * pick the shapes. Later shapes cover earlier ones, so Egg works from back to front: ears, shell,
 * coat marks, eyes, face, hat, outline. Some details hang on the mob's name instead, so a renamed
 * row can lose its nose or its eye colour without an error.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>A spawn egg wears the colours, the eyes and the ears of what comes out of it.</summary>
internal static class EggPictures
{
    private enum Ears { None, Flaps, Points, Long, Horns, Curled, Feelers, Tuft, Hat, Wings, Trunk }

    private enum Coat { Plain, Patches, Spots, Stripes, Belly, Bones, Mask, Hair }

    /// <summary>
    /// A field like a distance, centred on (16, 18.2): below zero inside the shell, zero on its
    /// edge, above zero outside. The half-width grows by 0.13 a row, from about 8 at the top (y =
    /// 7.2) to about 10.9 at the bottom (y = 29.2), which makes the egg narrower above.
    /// </summary>
    private static readonly Shape Shell = (x, y) =>
    {
        float dx = (x - 16) / (9.4f + (y - 18) * 0.13f), dy = (y - 18.2f) / 11;
        return (MathF.Sqrt(dx * dx + dy * dy) - 1) * 10;
    };

    /// <summary>
    /// The name is both the start of the book key and the value Egg compares, so "pig" gives
    /// "pig_spawn_egg" and also the snout.
    /// </summary>
    private static readonly (string Mob, int Coat, int Marks, int Eyes, Coat Pattern, Ears Ears)[] All =
    [
        ("pig", 0xF0A0A0, 0xD87C84, 0x2C2030, Coat.Belly, Ears.Flaps), ("sheep", 0xEAE4DA, 0xC8A488, 0x2C2030, Coat.Mask, Ears.Flaps),
        ("cow", 0x6E4A34, 0xE8E0D4, 0x201820, Coat.Patches, Ears.Horns), ("zombie", 0x5C9A50, 0xC8B48A, 0x181820, Coat.Belly, Ears.None),
        ("spider", 0x42363C, 0x6A5258, 0xE82C2C, Coat.Spots, Ears.Feelers), ("creeper", 0xB8482E, 0xF4E8CC, 0x2A1A1E, Coat.Spots, Ears.None),
        ("chicken", 0xF0ECE4, 0xD83C30, 0x201820, Coat.Plain, Ears.Tuft), ("rabbit", 0xB08C66, 0xE4D4BC, 0x201820, Coat.Belly, Ears.Long),
        ("slime", 0x7CD060, 0xA8EC8C, 0x24401C, Coat.Spots, Ears.None), ("skeleton", 0xD0CCC0, 0x8C8A84, 0x1C1C22, Coat.Bones, Ears.None),
        ("witch", 0xB89078, 0x5C3A7C, 0x3C8C34, Coat.Plain, Ears.Hat), ("ocelot", 0xE8BC5C, 0x8C5A28, 0x3C8C34, Coat.Spots, Ears.Points),
        ("wolf", 0xC4C0BC, 0x8C8680, 0x201820, Coat.Mask, Ears.Points), ("silverfish", 0x8C949C, 0x5E666E, 0x14161A, Coat.Stripes, Ears.Feelers),
        ("iron_golem", 0x7A8696, 0xD0A04A, 0xFFA53A, Coat.Belly, Ears.None), ("enderman", 0x24484A, 0x7E9C88, 0xF8C850, Coat.Spots, Ears.None),
        ("camel", 0xD8A860, 0xB07C3C, 0x2C2030, Coat.Hair, Ears.Flaps), ("goat", 0xE0DCD0, 0xA89880, 0x2C2030, Coat.Belly, Ears.Curled),
        ("ostrich", 0x3E3A44, 0xE8A8A0, 0x14141A, Coat.Belly, Ears.Tuft), ("scorpion", 0xB86A30, 0x7C3C1C, 0x1C1014, Coat.Stripes, Ears.Trunk),
        ("evoker", 0x98A0A0, 0x34343C, 0x2C8C64, Coat.Belly, Ears.None), ("vex", 0x9CB8CC, 0xD4E4EC, 0xD83838, Coat.Plain, Ears.Wings),
        ("vindicator", 0x98A0A0, 0x3C5C6C, 0x2C2030, Coat.Hair, Ears.None), ("horse", 0x9C6438, 0x3C2418, 0x1C1014, Coat.Hair, Ears.Points),
        ("donkey", 0x8C7C70, 0xD8CCC0, 0x1C1418, Coat.Mask, Ears.Long), ("mule", 0x5C3C28, 0xB89478, 0x1C1014, Coat.Mask, Ears.Long),
        ("fox", 0xE8843C, 0xF4ECE0, 0x2C1C14, Coat.Mask, Ears.Points), ("bat", 0x5C4838, 0x7C6450, 0x14100E, Coat.Belly, Ears.Wings),
        ("phantom", 0x4858A0, 0x8CA0D8, 0x98F03C, Coat.Stripes, Ears.Wings), ("panda", 0xECE8E4, 0x2C2A30, 0x101014, Coat.Spots, Ears.Flaps),
        ("bee", 0xF4B830, 0x3C2820, 0x1C1418, Coat.Stripes, Ears.Feelers),
    ];

    public static void Add(PictureBook book)
    {
        // The painter captures this pass's own row, so it paints the right mob whenever it is run.
        foreach (var egg in All)
            book.Add(egg.Mob + "_spawn_egg", () => Egg(egg.Mob, Ramp.Of(egg.Coat, 1.1f), Ramp.Of(egg.Marks, 1.1f), Rgba.Hex(egg.Eyes), egg.Pattern, egg.Ears));
        book.Add("egg",
            () => Tile.Sprite().Form(Ramp.Of(0xECD8B8, 1f), Shell.Moved(0, -1), 8, 2.6f).Flat(Stuff.White[6], Oval(12.4f, 12, 1.4f, 2.4f)).Outlined());
    }

    private static Tile Egg(string mob, Ramp coat, Ramp marks, Rgba eyes, Coat pattern, Ears ears)
    {
        // The shapes in this switch are the left ear, and its mirror image gives the right one.
        // Trunk, Tuft and Hat fall to the default and get null because branches of their own paint
        // them: the first two before the shell, which covers them where they meet it, the hat
        // after the face.
        Tile tile = Tile.Sprite();
        (Shape? ear, Ramp ramp) = ears switch
        {
            Ears.Flaps => (Disc(8.4f, 10.4f, 3.6f), mob is "panda" ? marks : coat),
            Ears.Points => (Poly(7, 14, 7.6f, 3.5f, 14, 8.5f), coat),
            Ears.Long => (Oval(11.5f, 7, 2.5f, 6).Turned(12, 11.5f, 7), coat),
            Ears.Horns => (Poly(9, 12, 4.6f, 8, 6, 3.4f, 8, 7.4f, 12, 9), Stuff.Bone),
            Ears.Curled => (Arc(8, 8.4f, 3.8f, 2.8f, 0, 250), marks),
            Ears.Feelers => (Rod(13, 9, 9, 3.6f, 0.8f).Or(Disc(8.6f, 3.8f, 1.7f)), marks),
            Ears.Wings => (Poly(8, 20, 1.6f, 13, 1.6f, 22, 4, 20.5f, 5, 25, 8, 22), marks),
            _ => (null, coat),
        };
        if (ear is not null)
            tile.Form(ramp, ear, 1.8f, 2).Form(ramp, ear.Mirrored(), 1.8f, 2);
        if (ears == Ears.Trunk)
            tile.Form(marks, Rod(22, 10, 25, 5, 1.8f).Or(Rod(25, 5, 20, 3.4f, 1.6f, 0.8f)), 1.6f, 2);
        if (ears == Ears.Tuft)
            tile.Form(mob == "chicken" ? marks : coat, Disc(13, 7.6f, 2.4f).Or(Disc(16.4f, 6, 2.6f), Disc(19.6f, 7.8f, 2.2f)), 2, 2);
        tile.Form(coat, Shell, 7, 2.3f);
        // Marks are cut to a shape slightly inside the shell, since several overrun it: the
        // stripes span x = 4 to 28 and the panda's lower box reaches y = 33.
        Shape inside = Shell.Grow(-0.4f);
        // The panda case must stand before the general Spots case, which matches it too. Plain
        // yields null and leaves the shell bare.
        Shape? worn = pattern switch
        {
            Coat.Patches => Disc(9, 12, 4.6f).Or(Disc(24, 20, 4.4f), Disc(13, 27.5f, 4)),
            Coat.Spots when mob == "panda" => Oval(12, 16.6f, 3.3f, 3.6f).Or(Oval(20, 16.6f, 3.3f, 3.6f), Box(4, 25, 24, 8)),
            Coat.Spots => Disc(10, 23, 1.9f).Or(Disc(21, 25, 2.2f), Disc(16, 10, 1.9f), Disc(24, 18, 1.6f), Disc(15.5f, 27, 1.4f), Disc(9, 12.5f, 1.5f)),
            Coat.Stripes => Box(4, 9, 24, 2.6f).Or(Box(4, 21.6f, 24, 2.8f), Box(4, 26.6f, 24, 2)),
            Coat.Belly => Oval(16, 27, 7, 5.6f),
            Coat.Bones => Box(12, 22, 8, 1.4f).Or(Box(11, 25, 10, 1.4f), Box(15.2f, 21, 1.6f, 9)),
            Coat.Mask => Oval(16, 21, 5.6f, 5),
            Coat.Hair => Disc(16, 8, 5.6f).Or(Box(14, 8, 4, 5)),
            _ => null,
        };
        if (worn is not null)
            tile.Form(marks, worn.And(inside), 1.5f, 0.8f, apart: false);
        // An eye spans x - 1.2 to x + 1.2 from row 15 down. For x = 12 that is 10.8 to 13.2, and
        // the white glint lands on pixel (11, 15).
        foreach (float x in mob == "spider" ? [8.6f, 12.4f, 18.4f, 22.2f] : new[] { 12f, 20 })
        {
            tile.Flat(mob is "enderman" or "vex" or "phantom" ? eyes.Mix(Rgba.Grey(255), 0.3f) : eyes,
                Box(x - 1.2f, 15, 2.4f, 3.4f, 0.6f));
            // Set after the eye, whose fill would otherwise cover the glint.
            if (mob is not ("enderman" or "creeper" or "skeleton"))
                tile[(int)(x - 0.6f), 15] = Rgba.Grey(255);
        }
        // Names missing here, such as spider or witch, keep a face of eyes alone.
        switch (mob)
        {
            case "pig": tile.Form(marks, Oval(16, 21, 3.7f, 2.6f), 1.4f, 1.6f).Flat(marks[0], Box(14, 20.2f, 1, 1.8f).Or(Box(17, 20.2f, 1, 1.8f))); break;
            case "chicken" or "ostrich": tile.Form(Stuff.Orange, Poly(13, 19, 19, 19, 16, 23.6f), 1.2f, 1.8f); break;
            case "creeper" or "zombie" or "skeleton" or "slime": tile.Flat(eyes, Box(13, 20, 6, 1.4f)); break;
            case "panda" or "fox" or "wolf" or "ocelot" or "rabbit": tile.Flat(Stuff.Black[1], Box(15, 19.6f, 2, 1.6f)); break;
            case "horse" or "donkey" or "mule" or "camel" or "cow" or "goat" or "sheep":
                tile.Flat(marks[0],
                Box(13.2f, 21.6f, 1.4f, 1.6f).Or(Box(17.4f, 21.6f, 1.4f, 1.6f))); break;
            case "phantom" or "bat" or "vex": tile.Flat(Stuff.White[6], Box(13.4f, 20, 1.3f, 2.2f).Or(Box(17.4f, 20, 1.3f, 2.2f))); break;
        }
        // The brim ends at y = 13.4 and the eyes begin at 15, so the hat can go on last without
        // hiding them.
        if (ears == Ears.Hat)
        {
            tile.Form(marks, Poly(5, 13.4f, 27, 13.4f, 24, 10.4f, 20.5f, 10, 18, 1.8f, 12, 4.5f, 11, 10, 8, 10.4f), 1.8f, 2)
                .Form(Stuff.Gold, Box(14, 9, 4, 3), 1, 1.6f);
        }

        return tile.Outlined();
    }
}
