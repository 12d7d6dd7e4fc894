using Voxmoor.Data.Items;

namespace Voxmoor.Model.Map.Block;

/// <summary>The colours that blocks and items share.</summary>
public static class BlockColors
{
    public static readonly Color32 DefaultCauldronWaterColor = new(102, 153, 255);

    /// <summary>The dyes, by metadata from white to black.</summary>
    public static readonly Color[] Colors = ToFloats(
        [.. Enumerable.Range(0, DyeColours.Count).Reverse().Select(DyeColours.Of).Select(rgb => new Color32((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb))]);

    /// <summary>The notes 0 to 24, around the circle of colours.</summary>
    public static readonly Color[] NoteColors = ToFloats(
    [
        new(119, 215, 0), new(149, 192, 0), new(178, 165, 0), new(204, 134, 0), new(226, 101, 0),
        new(243, 65, 0), new(252, 30, 0), new(254, 0, 15), new(247, 0, 51), new(232, 0, 90),
        new(207, 0, 131), new(174, 0, 169), new(134, 0, 204), new(91, 0, 231), new(45, 0, 249),
        new(2, 10, 254), new(0, 55, 246), new(0, 104, 224), new(0, 154, 188), new(0, 198, 141),
        new(0, 233, 88), new(0, 252, 33), new(31, 252, 0), new(89, 232, 0), new(148, 193, 0),
    ]);

    public static int ColorsCount => Colors.Length;

    public static Color GetColor(int index) => Colors[MathU.Clamp(index, 0, Colors.Length - 1)];

    public static Color GetNoteColor(int index) => NoteColors[MathU.Clamp(index, 0, NoteColors.Length - 1)];

    /// <summary>Which dye has exactly this colour; -1 for none.</summary>
    public static int GetColorIndex(Color32 color) => Array.IndexOf(Colors, (Color)color);

    /// <summary>Dark red without power, bright red at full power.</summary>
    public static Color32 GetRedstoneWireColor(int metadata) =>
        new((byte)(100 + 155 * MathU.Clamp01((metadata + 1) / 16f)), 0, 0);

    /// <summary>As messages carry colours: 0xFF, red, green, blue. The colour's own alpha is left out.</summary>
    public static int PackColor(Color32 color) => (255 << 24) | (color.R << 16) | (color.G << 8) | color.B;

    public static Color32 ExtractColor(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    private static Color[] ToFloats(Color32[] colors) => [.. colors.Select(color => (Color)color)];
}
