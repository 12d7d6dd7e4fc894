/*
 * Paints the armour texture for a name, at two pixels to each unit of a body part. The public Draw
 * sends the elytra to Wings and otherwise finds an ArmourLook, which the private Draw paints in
 * layers on a SkinCanvas: base and grain, helmet, chest, arms and legs, then the ornament area.
 * Later layers cover earlier ones, so the order of calls is part of the result. Looks whose skin
 * is "Default" are plain: they get their colours from PlainColours, gleams from Gleams, and a cut
 * sleeve.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using Voxmoor.Content.Skins;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Equipment;

/// <summary>
/// Armour, unfolded like a skin. Leggings lie where the right leg is and boots where the left one is, and ornaments beside the
/// head. The plain looks are grey: whoever wears them gives the colour.
/// </summary>
public static class ArmourSkins
{
    /// <summary>
    /// An exact skin and material wins; next the first look, in the order of All, whose skin begins
    /// the name; last All[0]. "Default" is kept out of the second step, so an unknown plain name
    /// falls through to All[0].
    /// </summary>
    public static Tile Draw(string name)
    {
        if (name == "Elytra")
            return Wings();
        // On a body it has the colours of its picture in the hotbar.
        ArmourLook look = ArmourLook.All.FirstOrDefault(l => l.Skin + l.Material == name)
            ?? ArmourLook.All.FirstOrDefault(l => l.Skin != "Default" && name.StartsWith(l.Skin, StringComparison.Ordinal)) ?? ArmourLook.All[0];
        // The length of the name seeds the noise, so a name gives the same picture each time, and
        // names of equal length share their grain.
        return Draw(look, name.Length);
    }

    private static Tile Draw(ArmourLook look, int seed)
    {
        bool isPlain = look.Skin == "Default";
        (Ramp main, Ramp trim, Rgba glow) = isPlain ? PlainColours(look) : (look.Main, look.Trim, look.Glow);
        var canvas = new SkinCanvas(seed);
        foreach (Box part in new[] { Head, Chest, RightArm, RightLeg, LeftLeg })
        {
            canvas.Around(part, 0, part.Height * 2, main, 0.5f).Top(part, main, 0.5f).Bottom(part, main.Shift(-1), 0.5f);
            for (int y = 0; y < part.Height * 2; y++)
            {
                for (int x = 0; x < part.Around * 2; x++)
                {
                    // A gleam replaces the grain at its pixel. A tone of 0 is skipped so that the
                    // base painted above stays.
                    if (isPlain && Gleams(look, x, y))
                        canvas.Dot(part, x, y, glow);
                    else if (Tone(look, x, y) is var tone and not 0)
                        canvas.Dot(part, x, y, main[Ramp.Middle + tone]);
                }
            }
        }

        Helmet(canvas, look, main, trim, glow);
        canvas.Around(Chest, 0, 2, trim, 0.4f).Around(Chest, 21, 24, trim, 0.4f).Rect(Chest, 7, 2, 2, 19, trim[3]);
        canvas.Rect(Chest, 6, 5, 4, 4, trim[5]).Rect(Chest, 7, 6, 2, 2, glow).Rect(Chest, 7, 21, 2, 3, glow);
        // The lower band survives only on looks that are not plain, as the cut below clears rows
        // 10 to 23.
        canvas.Around(RightArm, 8, 10, trim, 0.4f).Around(RightArm, 20, 22, trim, 0.4f);
        // Plain armour covers only the upper arm, so that its wearer shows.
        if (isPlain)
            Cut(canvas, RightArm, 10, 24).Bottom(RightArm, new Ramp(Rgba.Clear));
        canvas.Around(RightLeg, 0, 3, trim, 0.4f).Area(RightLeg, 1, 9, 6, 5, trim, 0.4f);
        canvas.Around(LeftLeg, 12, 14, trim, 0.4f).Around(LeftLeg, 22, 24, trim.Shift(-2), 0.4f).Rect(LeftLeg, 3, 15, 2, 6, trim[4]);

        // Horns, crests and pads are cut from one piece.
        Tile picture = canvas.Picture;
        // Halving x and y gives each block of 2 × 2 pixels one throw of the dice. From row 21 down
        // the tone is one step darker.
        for (int y = 0; y < 32; y++)
        {
            for (int x = 64; x < 128; x++)
                picture[x, y] = trim[Ramp.Middle + 1 + (Dice.At(seed, x / 2, y / 2) - 0.5f) * 2 - (y > 20 ? 1 : 0)];
        }

        return picture;
    }

    /// <summary>Light grey that takes the wearer's dye, with straps and gleams that keep their own colours.</summary>
    private static (Ramp Main, Ramp Trim, Rgba Glow) PlainColours(ArmourLook look)
    {
        (int trim, int glow) = look.Material switch
        {
            "Leather" => (0xD8BC88, 0xF4E4BC),
            "Chain" => (0x8A5A34, 0xE8ECF0),
            "Iron" => (0x56627A, 0xFFFFFF),
            "Gold" => (0xB8402E, 0xFFF0A0),
            _ => (0x2A4C86, 0xB4FAF4),
        };
        // The greys keep full alpha, while trim and glow carry the Untinted alpha that sets them
        // apart from the dyed part. Greys clamp at white: from 222 in steps of 17 the tones above
        // the middle are 239, 255 and 255.
        return (Ramp.Grey(look.Material is "Gold" or "Diamond" ? 244 : 222, 17), Ramp.Of(trim).WithAlpha(EarthTiles.Untinted),
            Rgba.Hex(glow).WithAlpha(EarthTiles.Untinted));
    }

    /// <summary>
    /// Gold has diagonal stripes, three pixels wide and then one, repeating every 16. Diamond has
    /// small facets between crossing diagonals; the 64 keeps x - y from going negative, where %
    /// would give a negative remainder. Iron has single dots, every fourth column and seventh row.
    /// </summary>
    private static bool Gleams(ArmourLook look, int x, int y) => look.Material switch
    {
        "Gold" => (x + y) % 16 is 3 or 4 or 5 or 7,
        "Diamond" => (x + y) % 8 < 4 && (x - y + 64) % 8 < 4 && (x + y) % 8 + (x - y + 64) % 8 < 5,
        "Iron" => y % 7 == 1 && x % 4 == 1,
        _ => false,
    };

    /// <summary>As in the hotbar: a cap, a crown, a closed visor, or a helmet that leaves the face free.</summary>
    private static void Helmet(SkinCanvas canvas, ArmourLook look, Ramp main, Ramp trim, Rgba glow)
    {
        bool isPlain = look.Skin == "Default";
        Rgba dark = Rgba.Hex(0x1A1C24).WithAlpha(EarthTiles.Untinted);
        if (isPlain && look.Crest == Crest.Crown)
        {
            // A ramp of one clear tone answers every index with Clear, so painting with it erases
            // the top and bottom.
            Cut(canvas, Head, 7, 16).Top(Head, new Ramp(Rgba.Clear)).Bottom(Head, new Ramp(Rgba.Clear)).Around(Head, 6, 7, main.Shift(-2));
            // Each step of four leaves a point two pixels wide with a glowing tip, and cuts a
            // notch three rows deep beside it.
            for (int x = 0; x < Head.Around * 2; x += 4)
                canvas.Rect(Head, x + 3, 0, 2, 3, Rgba.Clear).Rect(Head, x + 1, 0, 2, 1, glow);
            for (int x = 7; x < Head.Around * 2; x += 8)
                canvas.Rect(Head, x, 4, 2, 2, trim[4]);
        }
        else if (isPlain && look.Weave == Weave.Stitched)
        {
            Cut(canvas, Head, 7, 16).Bottom(Head, new Ramp(Rgba.Clear)).Around(Head, 5, 7, trim, 0.8f);
            // The flaps mirror each other about the middle of the face, 7.5: columns 21 to 26
            // answer to -11 to -6.
            canvas.Area(Head, 21, 7, 6, 5, main).Area(Head, -11, 7, 6, 5, main);
        }
        else if (look.Face == FaceGuard.Slit)
        {
            canvas.Around(Head, 14, 16, trim, 0.4f).Area(Head, -2, 6, 20, 5, trim, 0.4f).Rect(Head, 2, 8, 12, 2, dark).Rect(Head, 7, 0, 2, 6, trim[4]);
            // Adding x / 8 moves the right half by one, giving columns 4, 6, 9 and 11, which are
            // symmetric about 7.5.
            for (int x = 4; x < 12; x += 2)
                canvas.Rect(Head, x + x / 8, 12, 1, 2, dark);
            if (!isPlain)
                canvas.Rect(Head, 4, 8, 2, 1, glow).Rect(Head, 10, 8, 2, 1, glow);
        }
        else
        {
            // The face is cleared after the rim, which it interrupts, and before the nose guard,
            // which would otherwise be erased.
            canvas.Around(Head, 14, 16, trim, 0.4f).Rect(Head, 2, 6, 12, 10, Rgba.Clear);
            canvas.Rect(Head, 7, 6, 2, 3, trim[4]).Around(Head, 4, 6, trim, 0.4f).Rect(Head, 7, 2, 2, 3, glow);
            canvas.Area(Head, 1, 6, 1, 10, trim).Area(Head, 14, 6, 1, 10, trim);
        }
    }

    /// <summary>
    /// Clears the rows from the first up to, but not including, the last, all round the part; top
    /// and bottom need their own call.
    /// </summary>
    private static SkinCanvas Cut(SkinCanvas canvas, Box part, int from, int to) => canvas.Rect(part, 0, from, part.Around * 2, to - from, Rgba.Clear);

    /// <summary>
    /// For the bee queen, three rows in eight drop to the darkest tone, as Middle - 3 is 0. Other
    /// looks sample their grain at the pixel's centre.
    /// </summary>
    private static float Tone(ArmourLook look, int x, int y) =>
        look.Skin == "BeeQueen" ? (y % 8 < 3 ? -3 : 0) : look.Grain(x + 0.5f, y + 0.5f);

    /// <summary>Grey wings with ribs; their owner's colour falls on them.</summary>
    private static Tile Wings()
    {
        Ramp skin = Ramp.Grey(190, 12);
        Tile tile = Tile.Sprite(UsedSize * 2, UsedSize * 2);
        return tile.Each((x, y, _) =>
        {
            // The ribs slant, moving left by 0.35 pixels a row; in row 0 one covers columns 12 and
            // 13, the next 20 and 21.
            float rib = MathF.Abs((x - 4 + y * 0.35f) % 8) < 1.2f ? -2 : 0;
            return skin[Ramp.Middle + rib + (Dice.At(9, x, y) - 0.5f) + (y > 36 ? 1 : 0)];
        });
    }
}
