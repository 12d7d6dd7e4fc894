/*
 * Paints the helmet, chest plate, leggings and boots of each armour look as front views built from
 * layered shapes. Add registers one painting callback per piece, and the callback carries the look
 * it needs. Each painter starts from an empty sprite, lays the large form in the main ramp, puts
 * trim, glow and sign over it, and outlines the result last. Layer order matters, since later
 * shapes cover earlier ones. The basic cuts are shared fields, and most paired details are drawn
 * for the left side and mirrored.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Armour from the front. All sets share the cut, each has its crest, face, sign and weave.</summary>
internal static class ArmourPictures
{
    /// <summary>
    /// The box spans x 6.4 to 25.6, exactly the width of the disc (16 plus or minus 9.6), so the
    /// cheeks run straight down from the round top.
    /// </summary>
    private static readonly Shape Dome = Disc(16, 15, 9.6f).Or(Box(6.4f, 14, 19.2f, 13, 2.5f));
    /// <summary>
    /// The trunk runs from x 7.4 to 24.6 below the sleeves; the hem in ChestPlate uses the same
    /// left edge and width, so change them together.
    /// </summary>
    private static readonly Shape Torso = Poly(3, 9, 9, 4, 12, 4, 13.5f, 8, 18.5f, 8, 20, 4, 23, 4, 29, 9, 29, 16, 24.6f, 16, 24.6f, 28.5f, 7.4f,
        28.5f, 7.4f, 16, 3, 16);
    /// <summary>
    /// The legs part at y 14. The cuffs in Leggins are clipped to this shape, so they follow its
    /// slanted sides.
    /// </summary>
    private static readonly Shape Trousers = Poly(7, 4, 25, 4, 26.5f, 29, 18, 29, 16.8f, 14, 15.2f, 14, 14, 29, 5.5f, 29);
    /// <summary>
    /// Only the left boot, with its toe towards x 2; Boots mirrors it for the other foot.
    /// </summary>
    private static readonly Shape Boot = Poly(6, 5, 14, 5, 14.5f, 27, 2, 27, 2, 22, 6, 19);

    public static void Add(PictureBook book)
    {
        foreach (ArmourLook look in ArmourLook.All)
        {
            // Skin and Material together form the key, for example "TravelerLeatherHelmet".
            // Several looks share the skin "Default", so the skin alone would not tell them apart.
            // The suffixes, "Leggins" included, are part of the picture names and must keep their
            // spelling.
            string name = look.Skin + look.Material;
            book.Add(name + "Helmet", () => Helmet(look));
            // A look without a material is a helmet only, so the other three pieces are not
            // registered.
            if (look.Material == "")
                continue;
            book.Add(name + "ChestPlate", () => ChestPlate(look));
            book.Add(name + "Leggins", () => Leggins(look));
            book.Add(name + "Boots", () => Boots(look));
        }
    }

    private static Tile Helmet(ArmourLook a)
    {
        Tile tile = Tile.Sprite();
        // These go down before the dome so that it hides their roots. Ears and antennae belong to
        // the body of the helmet and take the main ramp; the others take the trim.
        Both(Behind(a.Crest), a.Crest is Crest.Feathers ? a.Trim : a.Crest is Crest.Horns or Crest.Wings or Crest.Halo or Crest.Spikes ? a.Trim : a.Main);
        if (a.Crest == Crest.Feathers)
        {
            Ramp[] colours = [Stuff.Red, a.Trim, Stuff.Green, a.Trim, Stuff.Red];
            // Fans five feathers from 150 down to 30 degrees in steps of 30. The sine is
            // subtracted because y grows downwards: the middle one, at 90 degrees, ends at (16,
            // 3), the first near (5.6, 8.3).
            for (int i = 0; i < 5; i++)
            {
                float angle = (150 - i * 30) * MathF.PI / 180;
                tile.Form(colours[i], Rod(16, 12, 16 + MathF.Cos(angle) * 12, 13.5f - MathF.Sin(angle) * 10.5f, 1.2f, 2), 1.5f, 2);
            }
        }
        // Other crests need headroom, so they lower the dome by 1.5. The face details hang from
        // top, which moves by the same amount (14 to 15.5); changing only one of the two would
        // slide the face off the dome.
        bool tall = a.Crest is Crest.None or Crest.Brim or Crest.Hood;
        Shape dome = tall ? Dome : Dome.Moved(0, 1.5f);
        tile.Form(a.Main, dome, 4, 2, grain: a.Grain);
        float top = tall ? 14 : 15.5f;
        switch (a.Face)
        {
            case FaceGuard.Open:
                tile.Flat(Forms.Ink(a.Main[1]), Box(10, top, 12, 16)).Form(a.Trim, Box(8.5f, top - 2.6f, 15, 2.6f), 1, 1.4f, apart: false);
                break;
            case FaceGuard.Cross:
                tile.Flat(Forms.Ink(a.Main[1]), Box(9.5f, top, 13, 4).Or(Box(14.4f, top, 3.2f, 12)))
                    .Form(a.Trim, Box(8, top - 2.6f, 16, 2.6f), 1, 1.4f, apart: false);
                break;
            case FaceGuard.Slit:
                tile.Form(a.Trim, Box(7, top - 1, 18, 5.4f), 1, 1.4f, apart: false).Flat(Forms.Ink(a.Main[1]), Box(9, top + 0.6f, 14, 2.2f));
                // Breathing slots below the eye slit, each 1.2 wide and spaced 3 apart.
                foreach (int x in new[] { 12, 15, 18 })
                    tile.Flat(Forms.Ink(a.Main[1]), Box(x + 0.1f, top + 6.8f, 1.2f, 4));
                // Default sets keep a dark, empty slit; other skins get two glowing eyes inside
                // it.
                if (a.Skin != "Default")
                    tile.Flat(a.Glow, Box(11, top + 0.8f, 2.4f, 1.4f).Or(Box(18.6f, top + 0.8f, 2.4f, 1.4f)));
                break;
            case FaceGuard.Visor:
                // Built from the outside in: the ink box is one unit larger than the glowing pane
                // on the left, right and top, which leaves a dark frame. A light streak and a
                // dimmer lower strip then make the pane look like glass.
                tile.Flat(Forms.Ink(a.Trim[1]), Box(8, top - 1, 16, 7.6f, 2)).Flat(a.Glow, Box(9, top, 14, 5.4f, 1.6f))
                    .Flat(a.Glow.Mix(Rgba.Grey(255), 0.65f), Rod(11, top + 1.5f, 14.5f, top + 1.5f, 0.7f))
                    .Flat(a.Glow.Times(0.7f), Box(9.6f, top + 4, 12.8f, 1.4f));
                tile.Form(a.Trim, Box(12, 24, 8, 2.8f), 1, 1.4f);
                break;
            case FaceGuard.Eye:
                tile.Form(a.Trim, Box(7, top - 1, 18, 5.6f), 1, 1.4f)
                    .Flat(Forms.Ink(a.Glow), Disc(16, top + 1.8f, 3.4f))
                    .Flat(a.Glow, Disc(16, top + 1.8f, 2.4f))
                    .Flat(Rgba.Grey(255), Disc(15.4f, top + 1, 0.8f));
                break;
            // Mask lands here: two glowing eyes in a dark band, and a tapering plate that starts
            // at top + 5, right where the band ends.
            default:
                tile.Flat(Forms.Ink(a.Main[1]), Box(9, top, 14, 5)).Flat(a.Glow, Box(11, top + 1.4f, 2.4f, 2).Or(Box(18.6f, top + 1.4f, 2.4f, 2)))
                    .Form(a.Trim, Poly(9, top + 5, 23, top + 5, 20, 27.4f, 12, 27.4f), 1.2f, 1.6f, apart: false);
                break;
        }
        // Runs after the face so that a brim, crown or hood overlaps the brow band instead of
        // being cut by it.
        InFront(tile, a);
        // Stripes the finished colours on rows 8, 9, 12 and 13. Clear pixels pass through
        // unchanged, otherwise the bands would run out into the background and be outlined with
        // it.
        if (a.Skin == "BeeQueen")
            tile.Onto((x, y, c) => y is > 7 and < 14 && y % 4 < 2 && c != Rgba.Clear ? Stuff.Black[x < 14 ? 4 : 2] : c);
        return tile.Outlined();

        // Takes the left half only and adds its mirror image; a crest without a part behind the
        // dome passes null and paints nothing.
        void Both(Shape? shape, Ramp ramp)
        {
            if (shape is not null)
                tile.Form(ramp, shape, 1.6f, 2).Form(ramp, shape.Mirrored(), 1.6f, 2);
        }
    }

    /// <summary>The left half of what stands out behind the dome.</summary>
    private static Shape? Behind(Crest crest) => crest switch
    {
        Crest.Horns => Poly(8, 16, 4, 14, 1.6f, 9, 2.6f, 2, 5, 7, 9, 10),
        Crest.Ears => Poly(6, 14, 5.4f, 2, 14, 8),
        Crest.Wings => Poly(8, 18, 1.5f, 12, 4, 11, 1.5f, 7, 4.2f, 7, 2.6f, 2, 9, 8),
        Crest.Antennae => Rod(11, 9, 7.4f, 3.6f, 0.75f).Or(Disc(7, 3.6f, 2)),
        Crest.Spikes => Poly(7, 13, 3, 6, 10, 9).Or(Poly(11, 9, 11, 1.5f, 15.5f, 7)),
        Crest.Halo => Arc(16, 10, 8.6f, 2, 20, 200),
        _ => null,
    };

    /// <summary>
    /// Adds crests that sit on or across the dome and are drawn whole, without mirroring. Crests
    /// handled elsewhere match no case and leave the tile as it is.
    /// </summary>
    private static void InFront(Tile tile, ArmourLook a)
    {
        switch (a.Crest)
        {
            case Crest.Comb:
                tile.Form(a.Trim, Box(14.2f, 3, 3.6f, 11, 1), 1.2f, 2);
                break;
            case Crest.Plume:
                // Two skins override the feather colour; the rest use their trim.
                Ramp plume = a.Skin == "Hunter" ? Stuff.Orange : a.Skin == "Aegis" ? Stuff.Blue : a.Trim;
                tile.Form(plume, Poly(15, 10, 13, 3.5f, 18, 1.6f, 25, 3, 29, 9, 29.5f, 14, 26, 9.5f, 20, 7.5f), 1.8f, 2.2f,
                    grain: (x, y) => (int)(x + y * 0.6f) % 3 == 0 ? -1 : 0.3f);
                break;
            case Crest.Brim:
                tile.Form(a.Main, Poly(8, 12, 24, 12, 30, 17, 29, 18.8f, 3, 18.8f, 2, 17), 1.5f, 2, 3.4f)
                    .Form(a.Trim, Box(7.4f, 10, 17.2f, 2.6f), 1, 1.4f, apart: false);
                break;
            case Crest.Crown:
                // A default crown keeps the main ramp, in line with the plain sets being dyed by
                // the game; fixed gold would ignore that. Other skins get gold whatever their
                // trim.
                Ramp metal = a.Skin == "Default" ? a.Main : Stuff.Gold;
                tile.Form(metal, Poly(6, 13.4f, 5, 4, 9.5f, 8, 12.4f, 3, 16, 7.6f, 19.6f, 3, 22.5f, 8, 27, 4, 26, 13.4f), 1.3f, 2)
                    .Flat(a.Glow, Disc(16, 10.6f, 1.3f).Or(Disc(10, 10.6f, 0.9f), Disc(22, 10.6f, 0.9f)));
                break;
            case Crest.Hood:
                tile.Form(a.Trim, Arc(16, 16, 9, 3.6f, -20, 200), 1.6f, 2);
                break;
        }
    }

    private static Tile ChestPlate(ArmourLook a)
    {
        Tile tile = Tile.Sprite().Form(a.Main, Torso, 2.6f, 2, grain: a.Grain);
        // Shoulders, hem and collar.
        Shape shoulder = a.Crest switch
        {
            Crest.Spikes or Crest.Horns => Poly(2, 12, 3, 3.5f, 7, 7, 10.5f, 4, 11, 11),
            Crest.Wings or Crest.Feathers or Crest.Plume => Oval(6.4f, 8.6f, 5, 4.4f),
            _ => Poly(3, 9, 9, 4, 11.4f, 4, 11, 7.6f, 6, 12, 3, 12),
        };
        tile.Form(a.Trim, shoulder, 1.6f, 2).Form(a.Trim, shoulder.Mirrored(), 1.6f, 2);
        // Ring weave goes down to the edge without a hem.
        if (a.Weave is not Weave.Rings)
            tile.Form(a.Trim, Box(7.4f, 25.6f, 17.2f, 3), 1, 1.4f, apart: false);
        tile.Flat(Forms.Ink(a.Main[1]), Poly(12.6f, 8, 19.4f, 8, 17.6f, 10.6f, 14.4f, 10.6f));
        Emblem(tile, a, 16, 17);
        return tile.Outlined();
    }

    /// <summary>
    /// Paints the chest sign around the centre (x, y). Belt and Buckles ignore that centre and use
    /// fixed positions fitted to Torso, so moving the emblem would leave them behind. Sign.None
    /// matches no case and adds nothing.
    /// </summary>
    private static void Emblem(Tile tile, ArmourLook a, float x, float y)
    {
        Rgba ink = Forms.Ink(a.Main[1]);
        void Raised(Ramp ramp, Shape shape) => tile.Form(ramp, shape, 1.2f, 1.8f);
        switch (a.Sign)
        {
            case Sign.Belt:
                // The strap is a rod running past the body, so it is cut to Torso; otherwise it
                // could widen the silhouette that gets outlined.
                tile.Form(a.Trim, Rod(9, 10, 24, 24, 1.4f).And(Torso), 1, 1.4f);
                Raised(a.Main, Box(14.6f, 15.4f, 3.8f, 3.8f));
                break;
            case Sign.Buckles:
                // The strip ends at y 25.6, the top of the hem, so it meets the trim without
                // crossing it.
                tile.Flat(ink, Box(15.4f, 10, 1.2f, 15.6f));
                foreach (float row in new[] { 13f, 17, 21 })
                    tile.Flat(a.Glow, Box(13, row, 6, 1.7f));
                break;
            case Sign.Core:
                tile.Flat(Forms.Ink(a.Glow), Disc(x, y, 4.1f)).Flat(a.Glow, Disc(x, y, 3.1f))
                    .Flat(a.Glow.Mix(Rgba.Grey(255), 0.7f), Disc(x - 0.6f, y - 0.8f, 1.2f));
                break;
            case Sign.Star: Raised(Stuff.Gold, Star(x, y, 5.4f, 2.2f, 5)); break;
            case Sign.Sun:
                Raised(a.Trim, Star(x, y, 5.8f, 3.4f, 8));
                tile.Flat(a.Glow, Disc(x, y, 2));
                break;
            case Sign.Cross: Raised(a.Trim, Box(x - 1.5f, y - 5, 3, 11).Or(Box(x - 4.5f, y - 2, 9, 3))); break;
            case Sign.Chevron:
                // Two stacked V shapes, each made of two rods that meet at x: with the centre (16,
                // 17) their points lie at y 19 and 23.
                tile.Flat(a.Glow,
                    Rod(x - 5, y - 3, x, y + 2, 0.8f)
                        .Or(Rod(x + 5, y - 3, x, y + 2, 0.8f), Rod(x - 4, y + 2, x, y + 6, 0.7f), Rod(x + 4, y + 2, x, y + 6, 0.7f)));
                break;
            case Sign.Paw:
                tile.Flat(a.Trim[4],
                    Oval(x, y + 2, 3.2f, 2.5f)
                        .Or(Disc(x - 4, y - 1, 1.3f), Disc(x + 4, y - 1, 1.3f), Disc(x - 1.5f, y - 3, 1.3f), Disc(x + 1.5f, y - 3, 1.3f)));
                break;
            case Sign.Shield:
                Raised(a.Trim, Poly(x - 4, y - 4, x + 4, y - 4, x + 4, y + 1, x, y + 6, x - 4, y + 1));
                tile.Flat(a.Glow, Disc(x, y - 0.4f, 1.6f));
                break;
            case Sign.Skull:
                Raised(Stuff.Bone, Disc(x, y, 4.2f).Or(Box(x - 2.4f, y + 2, 4.8f, 4)));
                tile.Flat(ink, Disc(x - 1.8f, y + 0.4f, 1.1f).Or(Disc(x + 1.8f, y + 0.4f, 1.1f), Box(x - 0.5f, y + 4, 1, 2)));
                break;
        }
    }

    private static Tile Leggins(ArmourLook a)
    {
        Tile tile = Tile.Sprite().Form(a.Main, Trousers, 2.6f, 2, grain: a.Grain).Form(a.Trim, Box(6.6f, 4, 18.8f, 3.4f), 1, 1.5f);
        tile.Flat(a.Glow, Box(14.4f, 4.6f, 3.2f, 2.2f));
        Shape knee = a.Crest switch
        {
            Crest.Spikes or Crest.Horns => Poly(6.4f, 18, 10, 13.5f, 13.6f, 18, 10, 22),
            Crest.Wings or Crest.Feathers or Crest.Plume or Crest.Halo => Oval(10, 18, 3.2f, 3.6f),
            _ => Box(7, 16, 6.2f, 5, 1),
        };
        // Soft weaves, Rings and Folds, carry no knee guards; the cuffs further down take their
        // place.
        if (a.Weave is not (Weave.Rings or Weave.Folds))
            tile.Form(a.Trim, knee, 1.2f, 1.8f).Form(a.Trim, knee.Mirrored(), 1.2f, 1.8f);
        // Tested apart from the knee guards, so a ring-weave look with Sign.Core still gets its
        // two lights, straight on the cloth. They sit at x 10 and 22, the centres of the two
        // knees.
        if (a.Sign is Sign.Core or Sign.Chevron or Sign.Paw)
            tile.Flat(a.Glow, Disc(10, 18.4f, 1.2f).Or(Disc(22, 18.4f, 1.2f)));
        if (a.Weave is Weave.Folds or Weave.Rings)
            tile.Form(a.Trim, Box(5, 26, 9.2f, 3).Or(Box(17.8f, 26, 9.2f, 3)).And(Trousers), 1, 1.4f);
        return tile.Outlined();
    }

    private static Tile Boots(ArmourLook a)
    {
        Tile tile = Tile.Sprite();
        foreach (bool right in new[] { false, true })
        {
            // Each shape in the loop has to pass through here. One that skipped it would be
            // painted twice on the left boot and be missing from the right.
            Shape Side(Shape s) => right ? s.Mirrored() : s;
            tile.Form(a.Main, Side(Boot), 2.2f, 2, grain: a.Grain);
            tile.Form(a.Trim,
                Side(a.Crest is Crest.Spikes or Crest.Horns ? Poly(4.4f, 3, 10, 6, 15, 3, 14.4f, 9, 5.6f, 9) : Box(5, 5, 9.6f, 3.4f, 0.8f)), 1.2f,
                1.8f);
            // The sole mixes part of the trim into a dark ramp, so it stays apart from the upper
            // yet suits the set.
            tile.Form(Stuff.Dark.Mix(a.Trim, 0.4f), Side(Box(1.8f, 25.4f, 12.8f, 2.6f, 0.6f)), 1, 1.4f, apart: false);
            if (a.Crest is Crest.Wings or Crest.Halo or Crest.Feathers)
                tile.Form(a.Trim, Side(Poly(6, 18, 1.5f, 9, 6, 11)), 1.2f, 1.8f);
            // Belt gets a strap instead of the glowing buckle, and None gets neither.
            if (a.Sign is not (Sign.None or Sign.Belt))
                tile.Flat(a.Glow, Side(Box(8.6f, 12, 2.6f, 2.6f)));
            if (a.Sign == Sign.Belt)
                tile.Flat(a.Trim[1], Side(Box(6, 16, 8, 1.6f)));
        }
        return tile.Outlined();
    }
}
