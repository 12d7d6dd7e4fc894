/*
 * Draws the logo into a texture, pixel by pixel, on the first use of Texture and keeps it for
 * later calls. Draw joins the letter patterns into one grid of dots, then asks for each pixel
 * whether it belongs to the front, the side below or the outline, and takes the colour from Face,
 * Side or Outline. Coordinates count from the lower left corner of the letters, while the patterns
 * list their top row first.
 */
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Templates;

/// <summary>The game's name in letters of stone with a glow of embers below, each dot of a letter a small block.</summary>
internal static class LogoArt
{
    private const int Dot = 6;
    private const int Depth = 5;
    /// <summary>
    /// Serves both as the margin and as the reach of the outline, so the outline is never cut off
    /// at the edge.
    /// </summary>
    private const int Border = 2;
    private const int LetterHeight = 7;

    /// <summary>
    /// A pattern needs LetterHeight rows of equal length, and each character of the drawn text
    /// needs an entry, or the lookup throws.
    /// </summary>
    private static readonly Dictionary<char, string[]> Letters = new()
    {
        ['V'] = ["#...#", "#...#", "#...#", "#...#", ".#.#.", ".#.#.", "..#.."],
        ['O'] = [".###.", "#...#", "#...#", "#...#", "#...#", "#...#", ".###."],
        ['X'] = ["#...#", "#...#", ".#.#.", "..#..", ".#.#.", "#...#", "#...#"],
        ['M'] = ["#...#", "##.##", "#.#.#", "#.#.#", "#...#", "#...#", "#...#"],
        ['R'] = ["####.", "#...#", "#...#", "####.", "#.#..", "#..#.", "#...#"],
        ['F'] = ["#####", "#....", "#....", "####.", "#....", "#....", "#...."],
        ['G'] = [".###.", "#...#", "#....", "#.###", "#...#", "#...#", ".###."],
        ['E'] = ["#####", "#....", "#....", "####.", "#....", "#....", "#####"],
        [' '] = ["...", "...", "...", "...", "...", "...", "..."],
    };

    private static Texture2D? _texture;

    public static Texture2D Texture => _texture.OrNull() ?? (_texture = Draw("VOXMOOR FORGE"));

    private static Texture2D Draw(string text)
    {
        // One empty column parts neighbouring characters. The 13 characters make 63 columns and 12
        // gaps, 75 in all, and so a picture of 454 by 51 pixels.
        var dots = Enumerable.Range(0, LetterHeight).Select(row => string.Join('.', text.Select(letter => Letters[letter][row]))).ToArray();
        var (columns, rows) = (dots[0].Length, LetterHeight);
        var (width, height) = (columns * Dot + 2 * Border, rows * Dot + Depth + 2 * Border);
        var picture = new Texture2D(width, height) { Filter = TextureFilter.Bilinear };
        // The range is checked before dividing, because -3 / 6 is 0 in whole numbers and would
        // count as the first dot.
        bool IsSolid(int x, int y) =>
            x >= 0 && y >= 0 && x < columns * Dot && y < rows * Dot && dots[rows - 1 - y / Dot][x / Dot] == '#';
        bool IsBody(int x, int y)
        {
            // A pixel belongs to the body if the front lies at most Depth pixels above it, which
            // pulls the letters downwards.
            for (var deep = 0; deep <= Depth; deep++)
            {
                if (IsSolid(x, y + deep))
                    return true;
            }

            return false;
        }

        for (var py = 0; py < height; py++)
        {
            for (var px = 0; px < width; px++)
            {
                var (x, y) = (px - Border, py - Border - Depth);
                picture.SetPixel(px, py,
                    IsSolid(x, y) ? Face(x, y, rows * Dot, text, columns) : IsBody(x, y) ? Side(x, y) : Outline(x, y, IsBody));
            }
        }

        picture.Apply();
        return picture;
    }

    private static Color32 Face(int x, int y, int height, string text, int columns)
    {
        // Estimates where the second word starts: 75 × 7 / 13 gives 40, the last column of the R,
        // so the embers begin in the gap after it. Check this again when the text changes.
        var isForge = x / Dot > columns * text.IndexOf(' ') / text.Length;
        var part = y / (float)height;
        var (low, high) = isForge ? (new Color(0.93f, 0.42f, 0.1f), new Color(1, 0.87f, 0.4f)) : (new Color(0.66f, 0.72f, 0.77f), new Color(1, 1, 1));
        var color = Color.Lerp(low, high, part);
        // The joints between the blocks, and a few worn stones.
        var (dx, dy) = (x % Dot, y % Dot);
        var light = dx == 0 || dy == 0 ? 0.86f : dx == Dot - 1 || dy == Dot - 1 ? 1.06f : 1;
        // Gives each block a fixed factor of 0.94, 1 or 1.06 by its column and row, so every
        // drawing looks the same.
        light *= 0.94f + 0.06f * ((x / Dot * 31 + y / Dot * 17) % 3);
        // A bright block can exceed 1, as 1.06 × 1.06 is about 1.12, hence the cap.
        return (Color32)new Color(Math.Min(color.R * light, 1), Math.Min(color.G * light, 1), Math.Min(color.B * light, 1));
    }

    private static Color32 Side(int x, int y) => (x / Dot + y / Dot) % 2 == 0 ? new Color32(74, 58, 52) : new Color32(86, 68, 60);

    private static Color32 Outline(int x, int y, Func<int, int, bool> isBody)
    {
        for (var dy = -Border; dy <= Border; dy++)
        {
            for (var dx = -Border; dx <= Border; dx++)
            {
                if (isBody(x + dx, y + dy))
                    return new Color32(22, 17, 16);
            }
        }

        return Color32.Clear;
    }
}
