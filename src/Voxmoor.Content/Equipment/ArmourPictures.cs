using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using Voxmoor.Content.Skins;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Equipment;

/// <summary>
/// Armour, unfolded like a skin. Leggings lie where the right leg is and boots where the left one is, and ornaments beside the
/// head. The plain looks are grey: whoever wears them gives the colour.
/// </summary>
public static class ArmourPictures
{
    public static Tile Draw(string name)
    {
        if (name == "Elytra") return Wings();
        // On a body it has the colours of its picture in the hotbar.
        ArmourLook look = ArmourLook.All.FirstOrDefault(l => l.Skin + l.Material == name)
            ?? ArmourLook.All.FirstOrDefault(l => l.Skin != "Default" && name.StartsWith(l.Skin, StringComparison.Ordinal)) ?? ArmourLook.All[0];
        return Draw(look, name.Length);
    }

    private static Tile Draw(ArmourLook look, int seed)
    {
        (Ramp main, Ramp trim) = (look.Main, look.Trim);
        // The plain sets are grey throughout, darker at the rims.
        if (look.Skin == "Default") trim = Ramp.Grey(148, 15);
        Rgba glow = look.Skin == "Default" ? Rgba.Grey(240) : look.Glow;
        var canvas = new SkinCanvas(seed);
        foreach (Box part in new[] { Head, Chest, RightArm, RightLeg, LeftLeg })
        {
            canvas.Around(part, 0, part.Height * 2, main, 0.5f).Top(part, main, 0.5f).Bottom(part, main.Shift(-1), 0.5f);
            for (int y = 0; y < part.Height * 2; y++)
                for (int x = 0; x < part.Around * 2; x++)
                    if (Tone(look, x, y) is var tone and not 0)
                        canvas.Dot(part, x, y, main[Ramp.Middle + tone]);
        }

        // The helmet leaves the face free, with a guard over the nose.
        for (int y = 6; y < 16; y++)
            for (int x = 2; x < 14; x++)
                canvas.Dot(Head, x, y, Rgba.Clear);
        canvas.Rect(Head, 7, 6, 2, 3, trim[4]).Around(Head, 4, 6, trim, 0.4f).Rect(Head, 7, 2, 2, 3, glow);
        canvas.Around(Head, 14, 16, trim, 0.4f);
        for (int y = 14; y < 16; y++)
            for (int x = 2; x < 14; x++)
                canvas.Dot(Head, x, y, Rgba.Clear);
        canvas.Area(Head, 1, 6, 1, 10, trim).Area(Head, 14, 6, 1, 10, trim);

        canvas.Around(Chest, 0, 2, trim, 0.4f).Around(Chest, 21, 24, trim, 0.4f).Rect(Chest, 7, 2, 2, 19, trim[3]);
        canvas.Rect(Chest, 6, 5, 4, 4, trim[5]).Rect(Chest, 7, 6, 2, 2, glow).Rect(Chest, 7, 21, 2, 3, glow);
        canvas.Around(RightArm, 8, 10, trim, 0.4f).Around(RightArm, 20, 22, trim, 0.4f);
        canvas.Around(RightLeg, 0, 3, trim, 0.4f).Area(RightLeg, 1, 9, 6, 5, trim, 0.4f);
        canvas.Around(LeftLeg, 12, 14, trim, 0.4f).Around(LeftLeg, 22, 24, trim.Shift(-2), 0.4f).Rect(LeftLeg, 3, 15, 2, 6, trim[4]);

        // Horns, crests and pads are cut from one piece.
        Tile picture = canvas.Picture;
        for (int y = 0; y < 32; y++)
            for (int x = 64; x < 128; x++)
                picture[x, y] = trim[Ramp.Middle + 1 + (Dice.At(seed, x / 2, y / 2) - 0.5f) * 2 - (y > 20 ? 1 : 0)];
        return picture;
    }

    private static float Tone(ArmourLook look, int x, int y) =>
        look.Skin == "BeeQueen" ? (y % 8 < 3 ? -3 : 0) : look.Grain(x + 0.5f, y + 0.5f);

    /// <summary>Grey wings with ribs; their owner's colour falls on them.</summary>
    private static Tile Wings()
    {
        Ramp skin = Ramp.Grey(190, 12);
        Tile tile = Tile.Sprite(UsedSize * 2, UsedSize * 2);
        return tile.Each((x, y, _) =>
        {
            float rib = MathF.Abs((x - 4 + y * 0.35f) % 8) < 1.2f ? -2 : 0;
            return skin[Ramp.Middle + rib + (Dice.At(9, x, y) - 0.5f) + (y > 36 ? 1 : 0)];
        });
    }
}
