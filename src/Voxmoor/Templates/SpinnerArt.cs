/*
 * Draws eight small pictures, one for each position of the brightest block, and packs them into
 * one atlas on first use, which is then kept in a static field.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

/// <summary>The frames of the waiting sign: a block of light that runs round a ring of eight.</summary>
internal static class SpinnerArt
{
    /// <summary>
    /// The farthest corner is 19, and 19 + 6 = 25 still fits.
    /// </summary>
    private const int Side = 26;
    private const int BlockSide = 6;

    /// <summary>Lower left corners of the blocks, clockwise from the top.</summary>
    private static readonly (int X, int Y)[] Places = [(10, 19), (17, 17), (19, 10), (17, 3), (10, 1), (3, 3), (1, 10), (3, 17)];

    private static Atlas? _atlas;

    public static Atlas Atlas => _atlas.OrNull() ??
        (_atlas = Atlas.Pack("Spinner", [.. Enumerable.Range(0, Places.Length).Select(i => ($"Spinner{i}", Frame(i), default(SpriteBorder)))]));

    private static Texture2D Frame(int head)
    {
        var picture = new Texture2D(Side, Side);
        for (var i = 0; i < Places.Length; i++)
        {
            // Steps behind the head. Adding the length keeps the remainder from going negative:
            // head 1 and block 7 give 2.
            var behind = (head - i + Places.Length) % Places.Length;
            // Light falls from 1 through 0.76, 0.52 and 0.28 to 0.04; the remaining three blocks
            // stay at 0.
            var light = Math.Max(0, 1 - behind * 0.24f);
            Paint(picture, Places[i], Color.Lerp(ThemeColors.Disabled, ThemeColors.Accent, light));
        }

        return picture;
    }

    private static void Paint(Texture2D picture, (int X, int Y) at, Color color)
    {
        for (var y = 0; y < BlockSide; y++)
        {
            for (var x = 0; x < BlockSide; x++)
            {
                var edge = x == 0 || y == 0 || x == BlockSide - 1 || y == BlockSide - 1;
                // Inside the dark edge, the lowest row is darker and the highest lighter, which
                // makes the block look raised.
                var shade = y == 1 ? 0.78f : y == BlockSide - 2 ? 1.18f : 1;
                picture.SetPixel(at.X + x, at.Y + y, edge ? new Color32(20, 24, 28) : (Color32)color.Lighter(shade));
            }
        }
    }
}
