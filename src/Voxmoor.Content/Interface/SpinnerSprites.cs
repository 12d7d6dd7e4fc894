/*
 * Builds a sheet of 32 frames in which a bright head runs once around eight blocks, with a tail
 * that shrinks and fades behind it.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;

namespace Voxmoor.Content.Interface;

/// <summary>The frames of the waiting sign: eight blocks in a ring, lit one after the other.</summary>
internal static class SpinnerSprites
{
    private const int Blocks = 8, Frames = 32;

    public static SpriteSheet Sheet()
    {
        var sheet = new SpriteSheet("Spinner/Spinner");
        for (int i = 0; i < Frames; i++)
        {
            // The head moves a quarter of a block per frame: frame 5 has it at 1.25.
            float head = (float)i * Blocks / Frames;
            sheet.Add($"Spinner{i:00}", () => Frame(head));
        }
        return sheet;
    }

    private static Tile Frame(float head)
    {
        Tile tile = Tile.Sprite(48, 48);
        for (int i = 0; i < Blocks; i++)
        {
            // Adding Blocks keeps the remainder from going negative: head 1.25 and block 3 give
            // 6.25.
            float behind = (head - i + Blocks) % Blocks;
            float angle = i * MathF.Tau / Blocks, size = 9 - behind * 0.45f;
            float x = MathF.Round(24 + MathF.Sin(angle) * 17), y = MathF.Round(24 - MathF.Cos(angle) * 17);
            // The yellow is gone from about 4.5 blocks behind the head.
            tile.Form(Stuff.Steel.Mix(Stuff.Yellow, MathF.Max(0, 1 - behind * 0.22f)), Shapes.Box(x - size / 2, y - size / 2, size, size), 1.6f, 2);
        }
        return tile.Outlined();
    }
}
