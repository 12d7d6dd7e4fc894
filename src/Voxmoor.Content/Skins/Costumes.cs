/*
 * Paints costumes onto a SkinCanvas, one method for each. Later strokes cover earlier ones, so
 * large areas come first and details last. Cat, Panda, Frog and Astronaut begin with Hood, which
 * wraps the head but spares the face; the others paint the head themselves. What a costume doesn't
 * cover keeps what the canvas already held. Columns count from the left edge of a box's front and
 * go on round it, and negative ones reach the side before it.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Skins;

/// <summary>Clothes that cover more than a shirt does.</summary>
public static class Costumes
{
    private static readonly Box[] Arms = [RightArm, LeftArm];
    private static readonly Box[] Legs = [RightLeg, LeftLeg];

    public static void Cat(SkinCanvas c, int fur, int belly)
    {
        Ramp coat = Ramp.Of(fur), light = Ramp.Of(belly), dark = Ramp.Of(0x9C4F1E);
        // Must come before the ears, which lie in the top rows that the hood fills.
        Hood(c, coat);
        // Ears with a pink inside, and whiskers.
        c.Rect(Head, 1, 0, 4, 3, coat[1]).Rect(Head, 2, 1, 2, 2, Rgba.Hex(0xF09AA0));
        c.Rect(Head, 11, 0, 4, 3, coat[1]).Rect(Head, 12, 1, 2, 2, Rgba.Hex(0xF09AA0));
        c.Area(Chest, 4, 4, 8, 16, light);
        // The end row isn't painted, so 20 to 24 means the last four rows. Bottom closes the paw
        // below them.
        foreach (Box arm in Arms)
            c.Around(arm, 8, 10, dark).Around(arm, 14, 16, dark).Around(arm, 20, 24, light).Bottom(arm, light);
        foreach (Box leg in Legs)
            c.Around(leg, 4, 6, dark).Around(leg, 10, 12, dark);
        // The chest's back starts at 24, after 16 columns of front and 8 of side. This strip runs
        // down its middle.
        c.Area(Chest, 24 + 7, 14, 3, 10, dark);
        // Three stripes, at rows 3, 7 and 11, on the back of the head, which starts at 32 after a
        // front and a side of 16 each.
        for (int y = 3; y < 14; y += 4)
            c.Area(Head, 32 + 3, y, 10, 2, dark);
    }

    public static void Panda(SkinCanvas c)
    {
        Ramp white = Ramp.Of(0xF4F2EC), black = Ramp.Of(0x2C2C34);
        Hood(c, white);
        c.Rect(Head, 0, 0, 5, 3, black[3]).Rect(Head, 11, 0, 5, 3, black[3]);
        // The ears go on round both sides. Columns -12 to -8 mirror 23 to 27, as each pair adds up
        // to 15.
        c.Area(Head, -12, 0, 5, 4, black).Area(Head, 16 + 7, 0, 5, 4, black);
        c.Around(Chest, 0, 7, black).Top(Chest, black);
        foreach (Box arm in Arms)
            c.Around(arm, 0, 24, black).Top(arm, black).Bottom(arm, black);
    }

    public static void Frog(SkinCanvas c)
    {
        Ramp green = Ramp.Of(0x5DAE4B), belly = Ramp.Of(0xD9E8A0);
        Hood(c, green);
        // Eyes sit on the hood above the face, so they have to follow it.
        foreach (int x in new[] { 1, 11 })
            c.Rect(Head, x, 0, 4, 3, Rgba.Hex(0xF8F8F0)).Rect(Head, x + 1, 0, 2, 2, Rgba.Hex(0x1E2A1A));
        c.Area(Chest, 3, 3, 10, 18, belly);
        foreach (Box arm in Arms)
            c.Around(arm, 21, 24, belly).Bottom(arm, belly);
        // All four spots lie within the back, columns 24 to 39.
        foreach ((int x, int y) in new[] { (26, 4), (33, 9), (28, 15), (36, 18) })
            c.Rect(Chest, x, y, 3, 3, green[1]);
    }

    public static void Astronaut(SkinCanvas c)
    {
        Ramp suit = Ramp.Of(0xE9ECEF), grey = Ramp.Of(0x9AA6B2), orange = Ramp.Of(0xF07F2E);
        Hood(c, suit);
        // A rim of one pixel frames the face: rows 3 and 15, columns 1 and 14.
        c.Rect(Head, 1, 3, 14, 1, grey[1]).Rect(Head, 1, 4, 1, 11, grey[1]).Rect(Head, 14, 4, 1, 11, grey[1]).Rect(Head, 1, 15, 14, 1, grey[1]);
        c.Area(Chest, 3, 5, 10, 8, grey)
            .Rect(Chest, 4, 6, 3, 2, Rgba.Hex(0x49C6E8))
            .Rect(Chest, 8, 6, 2, 2, Rgba.Hex(0xE8484A))
            .Rect(Chest, 11, 6, 1, 2, Rgba.Hex(0x6FD06A));
        // The belt goes right round in rows 20 and 21. The pack is 12 columns wide and leaves 2
        // free on each side of the back.
        c.Rect(Chest, 4, 10, 8, 1, grey[0]).Around(Chest, 20, 22, orange).Area(Chest, 24 + 2, 2, 12, 16, grey);
        foreach (Box arm in Arms)
            c.Around(arm, 5, 7, orange).Around(arm, 18, 24, grey).Bottom(arm, grey);
        foreach (Box leg in Legs)
            c.Around(leg, 9, 11, orange);
    }

    public static void Wizard(SkinCanvas c)
    {
        Ramp hat = Ramp.Of(0x4B3A9B), gold = Ramp.Of(0xF0C24A);
        // The hat ends with its gold band in row 4; the rest of the head isn't touched.
        c.Top(Head, hat).Around(Head, 0, 4, hat).Around(Head, 4, 5, gold);
        // Each star is a cross of five pixels around (x, y), lighter above. Nothing here fills the
        // chest, so the stars lie on what was painted before. Columns -5 and 18 are on the sides.
        foreach ((int x, int y) in new[] { (3, 5), (11, 8), (5, 14), (12, 17), (27, 4), (34, 9), (29, 16), (-5, 9), (18, 12) })
            c.Dot(Chest, x, y - 1, gold[5]).Rect(Chest, x - 1, y, 3, 1, gold[4]).Dot(Chest, x, y + 1, gold[3]);
        // The gold hem covers the last two rows of the robe and must follow it.
        foreach (Box leg in Legs)
            c.Around(leg, 0, 18, Ramp.Of(0x4B3A9B)).Around(leg, 16, 18, gold);
        foreach (Box arm in Arms)
            c.Around(arm, 18, 20, gold).Around(arm, 20, 24, Ramp.Of(0xE8B690, 0.7f));
    }

    public static void Robot(SkinCanvas c)
    {
        Ramp metal = Ramp.Of(0x8FA5B5, 0.9f), dark = Ramp.Of(0x3C4A56), light = Ramp.Of(0x49E0E8);
        // This covers the face too, so the eyes and the mouth have to come later.
        c.Around(Head, 0, 16, metal, 0.3f).Top(Head, metal, 0.3f);
        c.Area(Head, 1, 5, 14, 6, dark, 0.3f).Rect(Head, 3, 7, 3, 2, light[4]).Rect(Head, 10, 7, 3, 2, light[4]);
        c.Dot(Head, 3, 7, light[6]).Dot(Head, 10, 7, light[6]).Rect(Head, 5, 13, 6, 1, dark[2]);
        // Lights at 6, 8 and 10 fall on the mouth, which spans columns 5 to 10.
        for (int x = 6; x < 11; x += 2)
            c.Dot(Head, x, 13, light[3]);
        c.Area(Head, -10, 6, 4, 4, Ramp.Of(0xF0A030), 0.3f).Area(Head, 16 + 6, 6, 4, 4, Ramp.Of(0xF0A030), 0.3f);
        c.Area(Chest, 3, 4, 10, 9, dark, 0.3f).Rect(Chest, 5, 6, 6, 5, light[2]).Rect(Chest, 6, 7, 4, 2, light[5]);
        foreach (Box limb in new[] { RightArm, LeftArm, RightLeg, LeftLeg })
            c.Around(limb, 10, 13, dark, 0.3f).Around(limb, 4, 5, metal.Shift(-2), 0.3f);
    }

    public static void Pirate(SkinCanvas c)
    {
        Ramp red = Ramp.Of(0xC23B34), vest = Ramp.Of(0x3A2A44);
        c.Top(Head, red).Around(Head, 0, 4, red).Rect(Head, 3, 1, 2, 2, Rgba.Hex(0xF4F0E8)).Rect(Head, 11, 1, 2, 2, Rgba.Hex(0xF4F0E8));
        // One eye is covered.
        c.Rect(Head, 10, 6, 5, 4, Rgba.Hex(0x1E1A1C)).Rect(Head, 0, 5, 16, 1, Rgba.Hex(0x1E1A1C));
        // The two areas run round the sides and back and leave columns 4 to 11 of the front open,
        // where the shirt shows.
        c.Area(Chest, -8, 0, 12, 20, vest).Area(Chest, 12, 0, 28, 20, vest);
        // Gold trims the vest's two inner edges, so it is painted after the vest.
        c.Rect(Chest, 3, 3, 1, 14, Rgba.Hex(0xE0B84A)).Rect(Chest, 12, 3, 1, 14, Rgba.Hex(0xE0B84A));
    }

    /// <summary>Leaves only the face free.</summary>
    private static void Hood(SkinCanvas c, Ramp cloth)
    {
        c.Top(Head, cloth).Bottom(Head, cloth);
        // The other three sides of the head, 16 columns each.
        c.Area(Head, 16, 0, 48, 16, cloth);
        // Four strips frame the front and leave columns 1 to 14 of rows 4 to 14 free, so a face
        // painted before stays visible.
        c.Area(Head, 0, 0, 16, 4, cloth).Area(Head, 0, 4, 1, 12, cloth).Area(Head, 15, 4, 1, 12, cloth).Area(Head, 0, 15, 16, 1, cloth);
    }
}
