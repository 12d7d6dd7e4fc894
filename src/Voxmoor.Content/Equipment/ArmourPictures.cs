using Voxmoor.Content.Drawing;
using Voxmoor.Content.Skins;
using static Voxmoor.Data.Pictures.PersonLayout;

namespace Voxmoor.Content.Equipment;

/// <summary>
/// Armour, unfolded like a skin. Leggings lie where the right leg is and boots where the left one is, and ornaments beside the
/// head. The plain looks are grey: whoever wears them gives the colour.
/// </summary>
public static class ArmourPictures
{
    private static readonly Dictionary<string, Look> Looks = new()
    {
        ["Traveler"] = new(0x9A6B42, 0x5E7A3A, 0xE0C080, Weave.Leather), ["Lord"] = new(0x7A2E3A, 0xE0B050, 0xF5E0A0, Weave.Leather),
        ["Hunter"] = new(0x4E6A3A, 0x6B4528, 0xC8D890, Weave.Leather), ["Fisherman"] = new(0x3A6A8A, 0xF0C040, 0xF0F0E0, Weave.Leather),
        ["Mistweave"] = new(0x7A98A8, 0xD8E8F0, 0x8AF0E0, Weave.Chain), ["Archon"] = new(0x4A4A6A, 0xC8A040, 0xF07050, Weave.Chain),
        ["Cyborg"] = new(0x6A7888, 0xE04A3A, 0x60F0FF, Weave.Plates), ["Quant"] = new(0xE0E6EC, 0x3A5AC8, 0x7AF0F0, Weave.Plates),
        ["Nano"] = new(0x3A4450, 0x4AC87A, 0xA0FFB0, Weave.Plates), ["Gothic"] = new(0x5A5560, 0x9A2A3A, 0xE0D0D0, Weave.Plates),
        ["Invader"] = new(0x6A4A8A, 0x9AF04A, 0xE0FF90, Weave.Plates), ["Aegis"] = new(0xE8B83A, 0x3A5AA0, 0xF8F0D0, Weave.Plates),
        ["Celestial"] = new(0xF4EAD0, 0xE8B040, 0x8AD0F8, Weave.Plates), ["Maya"] = new(0xD8A03A, 0x2E9A7A, 0xE0503A, Weave.Scales),
        ["Aztek"] = new(0xC88A2E, 0xB8382E, 0x3AC0B0, Weave.Scales), ["Sentinel"] = new(0x4AA8C8, 0xE8F0F4, 0xF0D060, Weave.Plates),
        ["Guardian"] = new(0x3A7AA8, 0xE89A3A, 0xF8E0A0, Weave.Scales), ["Feline"] = new(0x4AC0B0, 0xF0F0F0, 0xF090B0, Weave.Scales),
        ["Warden"] = new(0x2E4A6A, 0x5AE0E8, 0xB0F8FF, Weave.Plates), ["Imperium"] = new(0x6A3A9A, 0xF0C850, 0xF8F0C0, Weave.Plates),
        ["BeeQueen"] = new(0xF5B82E, 0x2E2620, 0xFFF0B0, Weave.Stripes),
    };

    private enum Weave
    {
        Leather,
        Chain,
        Plates,
        Scales,
        Stripes,
    }

    public static Tile Draw(string name)
    {
        if (name == "Elytra") return Wings();
        string look = Looks.Keys.FirstOrDefault(key => name.StartsWith(key, StringComparison.Ordinal)) ?? "Default";
        if (look != "Default")
        {
            Look colors = Looks[look];
            return Draw(Ramp.Of(colors.Main), Ramp.Of(colors.Trim), Ramp.Of(colors.Gem), colors.Weave, name.Length);
        }

        Weave weave = name.EndsWith("Leather", StringComparison.Ordinal) ? Weave.Leather : name.EndsWith("Chain", StringComparison.Ordinal) ? Weave.Chain : Weave.Plates;
        return Draw(Ramp.Grey(178, 20), Ramp.Grey(222, 12), Ramp.Grey(238, 6), weave, 3);
    }

    private static Tile Draw(Ramp main, Ramp trim, Ramp gem, Weave weave, int seed)
    {
        var canvas = new SkinCanvas(seed);
        foreach (Box part in new[] { Head, Chest, RightArm, RightLeg, LeftLeg })
        {
            canvas.Around(part, 0, part.Height * 2, main, 0.5f).Top(part, main, 0.5f).Bottom(part, main.Shift(-1), 0.5f);
            for (int y = 0; y < part.Height * 2; y++)
                for (int x = 0; x < part.Around * 2; x++)
                    if (Tone(weave, x, y) is var tone and not 0)
                        canvas.Dot(part, x, y, main[Ramp.Middle + tone]);
        }

        // The helmet leaves the face free, with a guard over the nose.
        for (int y = 6; y < 16; y++)
            for (int x = 2; x < 14; x++)
                canvas.Dot(Head, x, y, Rgba.Clear);
        canvas.Rect(Head, 7, 6, 2, 3, trim[4]).Around(Head, 4, 6, trim, 0.4f).Rect(Head, 7, 2, 2, 3, gem[4]);
        canvas.Around(Head, 14, 16, trim, 0.4f);
        for (int y = 14; y < 16; y++)
            for (int x = 2; x < 14; x++)
                canvas.Dot(Head, x, y, Rgba.Clear);
        canvas.Area(Head, 1, 6, 1, 10, trim).Area(Head, 14, 6, 1, 10, trim);

        canvas.Around(Chest, 0, 2, trim, 0.4f).Around(Chest, 21, 24, trim, 0.4f).Rect(Chest, 7, 2, 2, 19, trim[3]);
        canvas.Rect(Chest, 6, 5, 4, 4, trim[5]).Rect(Chest, 7, 6, 2, 2, gem[4]).Rect(Chest, 7, 21, 2, 3, gem[5]);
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

    private static float Tone(Weave weave, int x, int y) => weave switch
    {
        Weave.Leather => x % 8 == 0 && y % 3 != 0 ? -1.4f : 0,
        Weave.Chain => (x + y / 2 % 2 * 2) % 4 < 2 == (y % 2 == 0) ? 1.2f : -1.6f,
        Weave.Plates => y % 8 == 7 ? -1.6f : y % 8 == 0 ? 1.2f : x % 8 == 1 && y % 8 == 3 ? 2 : 0,
        Weave.Scales => (x + y / 4 % 2 * 2) % 4 == 0 || y % 4 == 3 ? -1.4f : y % 4 == 0 ? 1 : 0,
        _ => y % 8 < 3 ? -3 : 0,
    };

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

    private sealed record Look(int Main, int Trim, int Gem, Weave Weave);
}
