/*
 * Holds the people as data, and the painters of details for those without a full costume.
 * SkinPictures picks a Person by index and calls its Draw, which paints body and clothes and then
 * runs Details on the same canvas. The painters therefore cover what is there, and within each one
 * later calls cover earlier ones. On the chest, columns 0 to 15 are the front and the back starts
 * at 24. Several painters repeat a colour from their person's entry, and the two have to be
 * changed together.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Skins;

/// <summary>Everybody that players can be. The place in the list is the number by which the shop and the server know a skin.</summary>
public static class Wardrobe
{
    /// <summary>
    /// The index also goes into the name of the picture and into its seed, so an entry put in the
    /// middle would rename and repaint everybody after it. Properties left out keep the defaults of
    /// Person: no Belt means none is drawn, no Cut means short hair, and the bald still get brows
    /// in the default hair colour.
    /// </summary>
    public static readonly Person[] People =
    [
        // The explorer, whom everybody is at first.
        new()
        {
            // With Sleeve at 18, rows 18 to 23 of each arm stay bare as the hand.
            Hair = 0x9C4A24, Eyes = 0x3F8F4E, Shirt = 0xD8662C, Sleeve = 18, Trousers = 0x6E6248, Shoes = 0x3A4A3C, Belt = 0x4A3222,
            Details = c => Scarf(c, 0x2FA89A)
        },
        new()
        {
            Skin = 0xF2C6A4, Hair = 0xC8502C, Cut = HairCut.Long, Eyes = 0x3F8F4E, Shirt = 0xF4C430, Sleeve = 20, Trousers = 0x3D5A80,
            Shoes = 0x2F6B4F, Details = Buttons
        },
        new()
        {
            Skin = 0x8A5636, Hair = 0x241A18, Cut = HairCut.Curls, Eyes = 0x5A3A22, Shirt = 0xF2F0E6, Sleeve = 20, Trousers = 0x2F3E55,
            Shoes = 0xB33A3A, Details = c => Stripes(c, 0x2E6FB5)
        },
        new()
        {
            Skin = 0xF6D2B4, Hair = 0xEFC75E, Cut = HairCut.PonyTail, Eyes = 0x4A7DC9, Shirt = 0xF7E8EE, Sleeve = 9, Trousers = 0xD4608A,
            Shoes = 0xF2F0E6, Details = c => Overalls(c, 0xD4608A)
        },
        new()
        {
            Skin = 0xD89B6C, Hair = 0x7A4A28, Cut = HairCut.Beard, Eyes = 0x4E6E3A, Shirt = 0xB8382E, Sleeve = 21, Trousers = 0x3F5E8C,
            Shoes = 0x4A3222, Details = Farmer
        },
        new()
        {
            Skin = 0xC58A5E, Hair = 0x1E1B22, Cut = HairCut.Bob, Eyes = 0x2E2A28, Shirt = 0xF4F4F0, Sleeve = 24, Trousers = 0x4C5866,
            Shoes = 0x2A2A30, Details = Scientist
        },
        new()
        {
            Skin = 0xF0C3A0, Cut = HairCut.None, Eyes = 0x3C6E47, Shirt = 0xE08A3C, Sleeve = 24, Trousers = 0xE08A3C, Shoes = 0xF6E7CF,
            Details = c => Costumes.Cat(c, 0xE08A3C, 0xF6E7CF)
        },
        new()
        {
            Skin = 0xF0C3A0, Cut = HairCut.None, Eyes = 0x3B2A20, Shirt = 0xF4F2EC, Sleeve = 24, Trousers = 0x26262C, Shoes = 0x26262C, Details = Costumes.Panda
        },
        new()
        {
            Skin = 0x9A6440, Cut = HairCut.None, Eyes = 0x2E2A28, Shirt = 0xE9ECEF, Sleeve = 24, Trousers = 0xE9ECEF, Shoes = 0x7C8794,
            Details = Costumes.Astronaut
        },
        new()
        {
            Skin = 0xE8B690, Hair = 0xD9D6DE, Cut = HairCut.Beard, Eyes = 0x6A4FB3, Shirt = 0x4B3A9B, Sleeve = 24, Trousers = 0x3A2C7C,
            Shoes = 0x8A5A2E, Belt = 0xC99A3A, Details = Costumes.Wizard
        },
        new()
        {
            Skin = 0xE6B48C, Cut = HairCut.None, Eyes = 0x3B2A20, Shirt = 0x5DAE4B, Sleeve = 24, Trousers = 0x5DAE4B, Shoes = 0xD9E8A0, Details = Costumes.Frog
        },
        new()
        {
            Skin = 0x9FB3C2, Cut = HairCut.None, Eyes = 0x49E0E8, Shirt = 0x6F8899, Sleeve = 24, Trousers = 0x5A7080, Shoes = 0x3C4A56, Details = Costumes.Robot
        },
        new()
        {
            Skin = 0xB87A4E, Hair = 0x2A1D18, Cut = HairCut.Long, Eyes = 0x5A3A22, Shirt = 0xF0E6D2, Sleeve = 18, Trousers = 0x7C2F3A,
            Shoes = 0x2E2420, Belt = 0x2E2420, Details = Costumes.Pirate
        },
        // Whoever has reached all goals of a trade may wear its dress.
        new()
        {
            Skin = 0xD89B6C, Hair = 0x3A2A22, Cut = HairCut.Beard, Eyes = 0x3B2A20, Shirt = 0x8E9AA6, Sleeve = 20, Trousers = 0x34506E,
            Shoes = 0x2E2420, Details = Miner
        },
        new()
        {
            Skin = 0xF2C6A4, Hair = 0x5A2E1E, Cut = HairCut.Bob, Eyes = 0x3E7CB1, Shirt = 0xE8DCC2, Sleeve = 12, Trousers = 0x5E6E54,
            Shoes = 0x54382A, Details = Smith
        },
        new()
        {
            Skin = 0xC58A5E, Hair = 0x241A18, Cut = HairCut.Long, Eyes = 0x4E6E3A, Shirt = 0x4E6A3A, Sleeve = 24, Trousers = 0x6B4528,
            Shoes = 0x3A2A1E, Belt = 0x2E2016, Details = Hunter
        },
        new()
        {
            Skin = 0x8A5636, Hair = 0x2A1D18, Cut = HairCut.PonyTail, Eyes = 0x5A3A22, Shirt = 0xF0C24A, Sleeve = 10, Trousers = 0x5DAE4B,
            Shoes = 0x7A4A20, Belt = 0xB8382E, Details = Reaper
        },
    ];

    /// <summary>
    /// The scarf takes rows 0 to 2 all around; one end hangs down the front on rows 3 to 8 and
    /// closes with a lighter fringe on row 9.
    /// </summary>
    private static void Scarf(SkinCanvas c, int color) =>
        c.Around(Chest, 0, 3, Ramp.Of(color)).Area(Chest, 10, 3, 3, 6, Ramp.Of(color)).Rect(Chest, 10, 9, 3, 1, Ramp.Of(color)[5]);

    private static void Buttons(SkinCanvas c)
    {
        // This is the person's Shirt colour again, needed here for the seam and for the skirt of
        // the coat on the legs.
        Ramp coat = Ramp.Of(0xF4C430);
        c.Rect(Chest, 8, 2, 1, 22, coat[0]);
        // Buttons start on rows 4, 9, 14 and 19, each two rows high, just beside the seam in
        // column 8.
        for (int y = 4; y < 22; y += 5)
            c.Rect(Chest, 9, y, 2, 2, Rgba.Hex(0x7A4A20));
        c.Rect(Chest, 2, 15, 4, 1, coat[0]).Rect(Chest, 12, 15, 3, 1, coat[0]);
        // The coat reaches over the legs.
        foreach (Box leg in new[] { RightLeg, LeftLeg })
            c.Around(leg, 0, 5, coat);
    }

    private static void Stripes(SkinCanvas c, int color)
    {
        for (int y = 3; y < 24; y += 5)
            c.Around(Chest, y, y + 2, Ramp.Of(color));
        foreach (Box arm in new[] { RightArm, LeftArm })
        {
            // Stripes start on rows 3, 8, 13 and 18, so the last one ends on row 19, which is also
            // the last row of a sleeve of 20.
            for (int y = 3; y < 20; y += 5)
                c.Around(arm, y, y + 2, Ramp.Of(color));
        }
    }

    /// <summary>
    /// Callers pass the colour of the person's Trousers, so that bib and legs look like one
    /// garment.
    /// </summary>
    private static void Overalls(SkinCanvas c, int color)
    {
        Ramp cloth = Ramp.Of(color);
        // The bib spans rows 6 to 12 and overlaps the waist by one row, and the straps overlap the
        // bib on row 6, so no shirt shows through between the pieces.
        c.Around(Chest, 12, 24, cloth).Area(Chest, 3, 6, 10, 7, cloth).Area(Chest, 3, 0, 2, 7, cloth).Area(Chest, 11, 0, 2, 7, cloth);
        // The same two straps again, moved 24 columns on to the back, where they run down to the
        // waist.
        c.Area(Chest, 24 + 3, 0, 2, 13, cloth).Area(Chest, 24 + 11, 0, 2, 13, cloth);
        // The buckles sit where straps and bib meet, so they come after both.
        c.Rect(Chest, 3, 6, 2, 2, Rgba.Hex(0xF0D060)).Rect(Chest, 11, 6, 2, 2, Rgba.Hex(0xF0D060));
        c.Rect(Chest, 6, 9, 4, 1, cloth[1]).Rect(Chest, 6, 12, 4, 1, cloth[1]);
    }

    private static void Farmer(SkinCanvas c)
    {
        Ramp shirt = Ramp.Of(0xB8382E), straw = Ramp.Of(0xE3C266);
        foreach (Box part in new[] { Chest, RightArm, LeftArm })
        {
            // Lines go on every fourth column around the part; Dot wraps columns past the end back
            // to the start. They stop after row 20, as the sleeves of 21 do.
            for (int x = 0; x < part.Around * 2; x += 4)
                c.Rect(part, x, 0, 1, 21, shirt[1]);
        }

        // The overalls come after the lines, so the pattern shows only where the shirt does.
        Overalls(c, 0x3F5E8C);
        // From the top: three rows of straw, a band on row 3 and a darker brim on row 4, all over
        // the hair.
        c.Top(Head, straw, 2).Around(Head, 0, 3, straw, 2).Around(Head, 3, 4, Ramp.Of(0x8C2F28)).Around(Head, 4, 5, straw.Shift(-1), 2);
    }

    private static void Scientist(SkinCanvas c)
    {
        Rgba shade = Rgba.Hex(0xC2C8CE), frame = Rgba.Hex(0x2A2A30);
        // Shirt first, then the tie on it. The lapels in columns 4 and 11 frame the opening, and
        // the seam starts on row 14, where they end.
        c.Rect(Chest, 5, 0, 6, 12, Rgba.Hex(0x5FA8A0)).Rect(Chest, 7, 1, 2, 10, Rgba.Hex(0xC44B4B));
        c.Rect(Chest, 4, 0, 1, 14, shade).Rect(Chest, 11, 0, 1, 14, shade).Rect(Chest, 8, 14, 1, 10, shade);
        c.Rect(Chest, 12, 8, 3, 1, shade).Rect(Chest, 13, 6, 1, 2, Rgba.Hex(0x3A6FD0));
        // The sleeve of 24 has covered the hands, so rows 21 to 23 get the person's Skin colour
        // back.
        foreach (Box arm in new[] { RightArm, LeftArm })
            c.Around(arm, 21, 24, Ramp.Of(0xC58A5E, 0.7f));
        foreach (Box leg in new[] { RightLeg, LeftLeg })
            c.Around(leg, 0, 9, Ramp.Of(0xF4F4F0));
        // The lenses fit the eyes that Face draws at columns 2 and 11: each frame encloses three
        // columns on rows 8 and 9, and the upper bar replaces the lashes on row 7. Moving the eyes
        // means moving the glasses.
        c.Rect(Head, 1, 7, 14, 1, frame).Rect(Head, 1, 10, 5, 1, frame).Rect(Head, 10, 10, 5, 1, frame);
        c.Rect(Head, 1, 8, 1, 2, frame).Rect(Head, 5, 8, 1, 2, frame).Rect(Head, 10, 8, 1, 2, frame).Rect(Head, 14, 8, 1, 2, frame);
        // Columns below 0 and from 16 on are the sides of the head, where the glasses reach back
        // over the hair.
        c.Rect(Head, -12, 7, 13, 1, frame).Rect(Head, 16, 7, 12, 1, frame);
    }

    private static void Miner(SkinCanvas c)
    {
        Ramp helmet = Ramp.Of(0xF0B83A);
        Overalls(c, 0x34506E);
        c.Top(Head, helmet, 2).Around(Head, 0, 4, helmet, 2).Around(Head, 4, 5, helmet.Shift(-2));
        // The lamp needs the helmet beneath it; its light leaves a dark rim of one texel on each
        // side.
        c.Rect(Head, 5, 0, 6, 4, Rgba.Hex(0x4A5058)).Rect(Head, 6, 1, 4, 2, Rgba.Hex(0xFFF8D0));
        // Gloves from row 19 hide the bare hand with its finger lines, and the end of the sleeve
        // as well.
        foreach (Box arm in new[] { RightArm, LeftArm })
            c.Around(arm, 19, 24, Ramp.Of(0x7A4A28)).Bottom(arm, Ramp.Of(0x7A4A28));
    }

    private static void Smith(SkinCanvas c)
    {
        Ramp leather = Ramp.Of(0x8A5A34);
        // The belt comes last and runs around the whole body, over the apron.
        c.Area(Chest, 2, 7, 12, 17, leather).Area(Chest, 4, 0, 2, 7, leather).Area(Chest, 10, 0, 2, 7, leather).Around(Chest, 15, 17, leather.Shift(-2));
        // The tools stand on rows 8 to 10 and are drawn after the pouch, which begins on row 10.
        c.Rect(Chest, 5, 10, 6, 4, leather[1]).Rect(Chest, 6, 8, 1, 3, Rgba.Hex(0xC8D0D8)).Rect(Chest, 8, 8, 1, 3, Rgba.Hex(0xE0B050));
        c.Around(Head, 2, 4, Ramp.Of(0xB8382E));
        // The sleeve ends at 12 and the gloves begin at 17, so rows 12 to 16 stay bare.
        foreach (Box arm in new[] { RightArm, LeftArm })
            c.Around(arm, 17, 24, leather.Shift(-1)).Bottom(arm, leather);
        // Only the eight front columns of each leg are covered, so the apron stays open behind.
        foreach (Box leg in new[] { RightLeg, LeftLeg })
            c.Area(leg, 0, 0, 8, 7, leather);
    }

    private static void Hunter(SkinCanvas c)
    {
        Ramp hat = Ramp.Of(0x3E5630), fur = Ramp.Of(0x9A7650, 1.3f);
        c.Around(Chest, 0, 5, fur, 2).Top(Chest, fur, 2).Top(Head, hat).Around(Head, 0, 3, hat).Around(Head, 3, 4, Ramp.Of(0x2E2016));
        c.Rect(Head, 12, 0, 2, 4, Rgba.Hex(0xE8503C)).Rect(Head, 13, 0, 1, 3, Rgba.Hex(0xF8C8A0));
        // Each step goes one column right and one row down, from column 1, row 5 to column 14, row
        // 18. Being two columns wide, the strap has no gaps, and it ends above the belt on row 21.
        for (int i = 0; i < 14; i++)
            c.Rect(Chest, 1 + i, 5 + i, 2, 1, Rgba.Hex(0x5A3A20));
        foreach (Box arm in new[] { RightArm, LeftArm })
            c.Around(arm, 15, 21, Ramp.Of(0x6B4528));
    }

    private static void Reaper(SkinCanvas c)
    {
        Ramp leaves = Ramp.Of(0x4E9A3C, 1.3f), wheat = Ramp.Of(0xE8C45A);
        c.Around(Head, 1, 3, leaves, 2);
        // Flowers sit at -11, -6, -1 and so on up to 24. The step of 5 makes odd and even columns
        // alternate, and with them the colours. Comparing with 0 also works below zero, where the
        // remainder of an odd number is -1.
        for (int x = -11; x < 28; x += 5)
            c.Rect(Head, x, 1, 2, 2, x % 2 == 0 ? Rgba.Hex(0xF8F4E8) : Rgba.Hex(0xE8503C));
        // Four pairs of grains, from rows 3, 6, 9 and 12, form an ear that ends on row 13, clear
        // of the belt.
        for (int y = 3; y < 14; y += 3)
            c.Rect(Chest, 7, y, 2, 2, wheat[5]).Rect(Chest, 5, y + 1, 2, 1, wheat[2]).Rect(Chest, 9, y + 1, 2, 1, wheat[2]);
        foreach (Box leg in new[] { RightLeg, LeftLeg })
            c.Around(leg, 0, 8, wheat).Around(leg, 8, 9, wheat.Shift(-2));
    }
}
