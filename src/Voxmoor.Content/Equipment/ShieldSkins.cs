/*
 * Paints a shield as two panels side by side at the bottom of a sprite: the face on the left, the
 * planked back on the right. Draw looks up the colours and the emblem by name, shades both panels
 * pixel by pixel in one pass, and then lays nails, strap and emblem on top. Those last steps must
 * follow the loop, which would otherwise paint over them.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures.Tools;

namespace Voxmoor.Content.Equipment;

/// <summary>Shields with a rim and an emblem; all have planks and a strap behind.</summary>
public static class ShieldSkins
{
    private const string Sword = """
        ...55...
        ...54...
        ...54...
        ...54...
        ...54...
        ...54...
        .444443.
        ...33...
        ...22...
        """;

    private const string Star = """
        ...55...
        ...55...
        55555555
        .555555.
        ..5555..
        .555555.
        .55..55.
        .5....5.
        """;

    private const string Wave = """
        .55...55
        5..5.5..
        ....5...
        .44...44
        4..4.4..
        ....4...
        .33...33
        3..3.3..
        """;

    private const string Eye = """
        ..5555..
        .5....5.
        5..bb..5
        5.bbbb.5
        5..bb..5
        .5....5.
        ..5555..
        .5.55.5.
        """;

    private const string Flake = """
        ...5....
        .5.5.5..
        ..555...
        5555555.
        ..555...
        .5.5.5..
        ...5....
        """;

    private const string Crown = """
        5..5..5.
        55.5.55.
        5555555.
        5555555.
        4444444.
        ........
        .33333..
        """;

    /// <summary>
    /// Shields may share an emblem, as it is stamped in the emblem colour of the entry. The key is
    /// the full shield name, and Draw throws for a name that has no entry here.
    /// </summary>
    private static readonly Dictionary<string, (int Field, int Rim, int Emblem, string Art)> Looks = new()
    {
        ["Shield"] = (0x9A6A3C, 0xAAB2BA, 0xD8DEE4, Sword),
        // Dyed by whoever carries it.
        ["ColoredShield"] = (0xC8C8C8, 0xF0F0F0, 0xFFFFFF, Star),
        ["ObsidianShield"] = (0x3A2E54, 0x6E52A0, 0xB07CFF, Star),
        ["MarsShield"] = (0xB4472E, 0x5A2A26, 0xF5B46A, Sword),
        ["DeepSeaShield"] = (0x1F6E8C, 0xE8D8A0, 0x8AE8E0, Wave),
        ["ImhotepShield"] = (0xD8B04A, 0x2E5A8A, 0x3AA89A, Eye),
        ["MedievalShield"] = (0xA82E34, 0xB8C0C8, 0xF5CF5A, Crown),
        ["FrostShield"] = (0x8AC8E8, 0xE8F6FC, 0xFFFFFF, Flake),
        ["EgyptianShield"] = (0x2E6A9A, 0xF0C24A, 0xF8E8B0, Eye),
        ["CaptainShield"] = (0x2E4A8A, 0xC8343C, 0xF8F8F4, Star),
    };

    public static Tile Draw(string name)
    {
        (int field, int rim, int emblem, string art) = Looks[name];
        Ramp face = Ramp.Of(field), edge = Ramp.Of(rim), sign = Ramp.Of(emblem), plank = Ramp.Of(0x7A5230);
        Tile tile = Tile.Sprite();
        // Both panels rest on the lower edge of the tile, so every row below is counted from here.
        int top = Tile.Size - ShieldLayout.Height;
        for (int y = 0; y < ShieldLayout.Height; y++)
        {
            for (int x = 0; x < ShieldLayout.Width; x++)
            {
                bool isRim = x is 0 or 1 || y is 0 or 1 || x >= ShieldLayout.Width - 2 || y >= ShieldLayout.Height - 2;
                // Halving y gives two rows the same grain, which draws it out into short upright
                // streaks.
                float grain = (Dice.At(77, x, y / 2) - 0.5f) * 1.3f;
                // Positive left of the middle and negative right of it, so the face falls off in
                // tone from left to right as if it were curved.
                float slope = (ShieldLayout.Width / 2 - x) * 0.12f;
                // The left and top edges are tested first, so the corners they share with the
                // right and bottom edges take the raised tone.
                tile[x, top + y] = isRim
                    ? edge[Ramp.Middle + (x == 0 || y == 0 ? 1.5f : x == ShieldLayout.Width - 1 || y == ShieldLayout.Height - 1 ? -1.5f : 0) + grain * 0.5f]
                    : face[Ramp.Middle + grain + slope];
                // The back uses the same rim test and grain as the face. Every fourth column drops
                // two tones and reads as a gap between planks.
                tile[ShieldLayout.Width + x, top + y] = isRim ? edge[1] : plank[Ramp.Middle + grain - (x % 4 == 0 ? 2 : 0)];
            }
        }

        // Nails in the corners, and the strap behind.
        foreach ((int x, int y) in new[] { (2, 2), (13, 2), (2, 21), (13, 21) })
            tile[x, top + y] = edge[6];
        tile.Rect(ShieldLayout.Width + 2, top + 10, 12, 3, Rgba.Hex(0x4A2E20));
        return tile.Stamp(4, top + 7, sign, art, Ramp.Of(0x1E5A8A));
    }
}
