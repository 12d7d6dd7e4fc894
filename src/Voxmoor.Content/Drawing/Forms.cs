namespace Voxmoor.Content.Drawing;

/// <summary>Paints shapes as solid things under a light from the top left.</summary>
public static class Forms
{
    /// <summary>
    /// Fills a shape. Within <paramref name="bevel"/> pixels of its edge it turns away, which makes the upper left side
    /// lighter and the lower right side darker; a bevel as wide as the shape makes it round.
    /// </summary>
    /// <param name="apart">Draws a dark seam where the shape lies over others.</param>
    /// <param name="grain">Tones added at a place.</param>
    public static Tile Form(this Tile tile, Ramp ramp, Shape shape, float bevel = 1.6f, float depth = 2, float tone = 3,
        bool apart = true, Func<float, float, float>? grain = null)
    {
        Tile before = tile.Copy();
        for (int j = 0; j < tile.Height; j++)
        {
            for (int i = 0; i < tile.Width; i++)
            {
                float x = i + 0.5f, y = j + 0.5f, d = shape(x, y);
                if (d >= 0)
                {
                    if (apart && d < 0.95f && before[i, j].A != 0)
                        tile[i, j] = Ink(ramp[1]).Mix(before[i, j], 0.25f);
                    continue;
                }
                float nx = shape(x + 0.4f, y) - shape(x - 0.4f, y), ny = shape(x, y + 0.4f) - shape(x, y - 0.4f);
                float length = MathF.Max(MathF.Sqrt(nx * nx + ny * ny), 0.001f);
                float edge = Math.Clamp(1 + d / bevel, 0, 1), light = -(nx * 0.62f + ny * 0.78f) / length;
                tile[i, j] = ramp[tone + light * depth * edge + (grain?.Invoke(x, y) ?? 0)];
            }
        }

        return tile;
    }

    /// <summary>One plain tone, without a seam: marks, eyes, shine.</summary>
    public static Tile Flat(this Tile tile, Rgba color, Shape shape)
    {
        for (int j = 0; j < tile.Height; j++)
        {
            for (int i = 0; i < tile.Width; i++)
            {
                if (shape(i + 0.5f, j + 0.5f) < 0)
                    tile[i, j] = color;
            }
        }

        return tile;
    }

    /// <summary>Paints only where something is already.</summary>
    public static Tile Onto(this Tile tile, Func<int, int, Rgba, Rgba> change) => tile.Each((x, y, c) => c.A == 0 ? c : change(x, y, c));

    /// <summary>Puts a line round everything, in a dark shade of what it borders.</summary>
    public static Tile Outlined(this Tile tile)
    {
        Tile before = tile.Copy();
        return tile.Each((x, y, c) =>
        {
            if (c.A != 0)
                return c;
            foreach ((int dx, int dy) in new[] { (0, -1), (-1, 0), (1, 0), (0, 1) })
            {
                if ((uint)(x + dx) >= (uint)tile.Width || (uint)(y + dy) >= (uint)tile.Height)
                    continue;
                Rgba near = before[x + dx, y + dy];
                if (near.A > 100)
                    return Ink(near);
            }
            return c;
        });
    }

    public static Rgba Ink(Rgba c)
    {
        Lch own = Lch.From(c);
        return (own with { L = 0.14f + own.L * 0.18f, C = MathF.Min(own.C, 0.16f) * 0.6f }).Towards(300, own.C < 0.02f ? 0 : 18).ToRgba();
    }

    /// <summary>A few pixels of light, for gems, glass and magic.</summary>
    public static Tile Spark(this Tile tile, int x, int y, Rgba color, int size = 1)
    {
        for (int i = -size; i <= size; i++)
            tile[x + i, y] = tile[x, y + i] = Math.Abs(i) == size && size > 1 ? color.Mix(tile[x, y], 0.35f) : color;
        return tile;
    }
}
