/*
 * Draws a block as a small cube by going through the 32 × 32 target pixels and working back to the
 * texel each one shows. A pixel is tried on the lid first, then on the left or right wall, and
 * stays empty if it hits none.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Packs;

namespace Voxmoor.Content.Interface;

/// <summary>A block seen from a corner, for buttons.</summary>
internal static class Cube
{
    public static Tile Draw(PictureBook book, string top, string side, Pack? pack = null)
    {
        Tile lid = Face(top), wall = Face(side), tile = Tile.Sprite();
        for (int y = 0; y < 32; y++)
        {
            for (int x = 0; x < 32; x++)
            {
                // The lid is a rhomb, twice as wide as high; under it are the two walls.
                float px = x + 0.5f - 16, py = y + 0.5f - 1.5f, u = px / 28 + py / 14, v = py / 14 - px / 28;
                if (u is >= 0 and < 1 && v is >= 0 and < 1)
                {
                    tile[x, y] = lid[(int)(u * 32), (int)(v * 32)].WithAlpha(255);
                    continue;
                }
                // The wall begins where the lid ends: at px -7 it is half way along and starts at
                // 10.5.
                float along = px < 0 ? (px + 14) / 14 : px / 14, roof = px < 0 ? 7 + along * 7 : 14 - along * 7;
                float down = (py - roof) / 15;
                if (along is < 0 or >= 1 || down is < 0 or >= 1)
                    continue;
                tile[x, y] = wall[(int)(along * 32), (int)(down * 32)].Times(px < 0 ? 0.86f : 0.62f).WithAlpha(255);
            }
        }

        return tile.Outlined();

        Tile Face(string name) => Tints.Apply(name, (pack ?? Pack.Classic).Draw(book, name));
    }
}
