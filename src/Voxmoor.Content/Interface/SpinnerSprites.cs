using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;

namespace Voxmoor.Content.Interface;

/// <summary>The frames of the waiting sign: eight blocks in a ring, lit one after the other.</summary>
internal static class SpinnerSprites
{
    private const int Blocks = 8;

    public static SpriteSheet Sheet()
    {
        var sheet = new SpriteSheet("Spinner/Spinner");
        for (int i = 0; i < Blocks; i++)
        {
            int head = i;
            sheet.Add($"Spinner{head}", () => Frame(head));
        }
        return sheet;
    }

    private static Tile Frame(int head)
    {
        Tile tile = Tile.Sprite(48, 48);
        for (int i = 0; i < Blocks; i++)
        {
            int behind = (head - i + Blocks) % Blocks;
            float angle = i * MathF.Tau / Blocks, size = 9 - behind * 0.45f;
            float x = MathF.Round(24 + MathF.Sin(angle) * 17), y = MathF.Round(24 - MathF.Cos(angle) * 17);
            tile.Form(Stuff.Steel.Mix(Stuff.Yellow, MathF.Max(0, 1 - behind * 0.22f)), Shapes.Box(x - size / 2, y - size / 2, size, size), 1.6f, 2);
        }
        return tile.Outlined();
    }
}
