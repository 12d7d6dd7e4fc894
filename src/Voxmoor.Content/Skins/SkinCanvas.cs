using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.Skins;

/// <summary>
/// A skin to paint on, twice as fine as the layout counts. Each part of the body is one strip around it, measured from its
/// front: x = 0 is the left edge of the front as one looks at it.
/// </summary>
public sealed class SkinCanvas(int seed)
{
    public const int Fineness = 2;

    private readonly Tile _tile = Tile.Sprite(PersonLayout.UsedSize * Fineness, PersonLayout.UsedSize * Fineness);

    public Tile Picture => _tile;

    /// <summary>Cloth, hair or skin all around a part, between two heights counted from its top.</summary>
    public SkinCanvas Around(PersonLayout.Box part, int from, int to, Ramp ramp, float rough = 0.8f) =>
        Area(part, -part.Depth * Fineness, from, part.Around * Fineness, to - from, ramp, rough);

    /// <summary>A piece of the strip; x may go around the corners.</summary>
    public SkinCanvas Area(PersonLayout.Box part, int x, int y, int width, int height, Ramp ramp, float rough = 0.8f)
    {
        for (int j = 0; j < height; j++)
        {
            for (int i = 0; i < width; i++)
            {
                // Folds run down; the lower edge of each piece lies in shade.
                float fold = (Dice.At(seed, (x + i + 999) / 2, y / 3) - 0.5f) * rough;
                float grain = (Dice.At(seed + 7, x + i + 999, y + j) - 0.5f) * rough;
                float edge = j == height - 1 && height > 2 ? -0.8f : j == 0 && height > 2 ? 0.4f : 0;
                Dot(part, x + i, y + j, ramp[Ramp.Middle + fold + grain + edge]);
            }
        }

        return this;
    }

    public SkinCanvas Dot(PersonLayout.Box part, int x, int y, Rgba color)
    {
        int around = part.Around * Fineness;
        int column = ((x + part.Depth * Fineness) % around + around) % around;
        _tile[part.X * Fineness + column, (part.Y + part.Depth) * Fineness + y] = color;
        return this;
    }

    public SkinCanvas Rect(PersonLayout.Box part, int x, int y, int width, int height, Rgba color)
    {
        for (int j = 0; j < height; j++)
        {
            for (int i = 0; i < width; i++)
                Dot(part, x + i, y + j, color);
        }

        return this;
    }

    public SkinCanvas Top(PersonLayout.Box part, Ramp ramp, float rough = 0.8f) => Lid(part, part.Depth, ramp, rough);

    public SkinCanvas Bottom(PersonLayout.Box part, Ramp ramp, float rough = 0.8f) => Lid(part, part.Depth + part.Width, ramp, rough);

    /// <summary>The whole picture as the game wants it. Colours reach over the edges, which would show as dots otherwise.</summary>
    public Tile ToSkin()
    {
        Tile skin = Tile.Sprite(PersonLayout.PictureSize * Fineness, PersonLayout.PictureSize * Fineness).Over(_tile);
        for (int round = 0; round < 2; round++)
        {
            Tile old = skin.Copy();
            for (int y = 0; y < _tile.Height + 2; y++)
            {
                for (int x = 0; x < _tile.Width + 2; x++)
                {
                    if (old[x, y].A == 0)
                        skin[x, y] = new[] { old[x - 1, y], old[x + 1, y], old[x, y - 1], old[x, y + 1] }.MaxBy(c => c.A);
                }
            }
        }

        return skin;
    }

    private SkinCanvas Lid(PersonLayout.Box part, int left, Ramp ramp, float rough)
    {
        for (int j = 0; j < part.Depth * Fineness; j++)
        {
            for (int i = 0; i < part.Width * Fineness; i++)
            {
                _tile[(part.X + left) * Fineness + i, part.Y * Fineness + j] =
                    ramp[Ramp.Middle + (Dice.At(seed + 3, i / 2, j / 2) - 0.5f) * rough * 1.5f];
            }
        }

        return this;
    }
}
