namespace Voxmoor.Content.Drawing;

/// <summary>Strokes that plants are drawn with. The lit side of a leaf is the one that faces up or left.</summary>
public static class Botany
{
    /// <summary>A blade of grass: rises from its foot, bends over towards its tip and gets thinner on the way.</summary>
    public static Tile Blade(this Tile tile, Ramp ramp, float footX, float footY, float tipX, float tipY, float width = 2)
    {
        int steps = (int)MathF.Max(4, MathF.Abs(footY - tipY) * 2);
        for (int i = 0; i <= steps; i++)
        {
            float t = i / (float)steps;
            float x = footX + (tipX - footX) * t * t, y = footY + (tipY - footY) * t;
            int wide = (int)MathF.Max(1, MathF.Round(width * (1 - t * 0.85f)));
            for (int k = 0; k < wide; k++)
                tile[(int)MathF.Round(x) + k, (int)MathF.Round(y)] = ramp[1.2f + t * 3.2f + (k == 0 ? 0.7f : -0.8f)];
        }
        return tile;
    }

    /// <summary>A stalk of even width between two points.</summary>
    public static Tile Stalk(this Tile tile, Ramp ramp, float x0, float y0, float x1, float y1, int width = 2)
    {
        int steps = (int)MathF.Max(1, MathF.Max(MathF.Abs(y1 - y0), MathF.Abs(x1 - x0)));
        bool upright = MathF.Abs(y1 - y0) >= MathF.Abs(x1 - x0);
        for (int i = 0; i <= steps; i++)
        {
            float t = i / (float)steps;
            int x = (int)MathF.Round(x0 + (x1 - x0) * t), y = (int)MathF.Round(y0 + (y1 - y0) * t);
            for (int k = 0; k < width; k++)
            {
                Rgba color = ramp[width == 1 ? 3 : k == 0 ? 4 : k == width - 1 ? 1 : 3];
                if (upright)
                    tile[x + k, y] = color;
                else
                    tile[x, y + k] = color;
            }
        }
        return tile;
    }

    /// <summary>A leaf from its foot in a direction (degrees, 0 to the right, 90 upwards), with a midrib.</summary>
    public static Tile Leaf(this Tile tile, Ramp ramp, float x, float y, float degrees, float length, float width)
    {
        float dx = MathF.Cos(degrees * MathF.PI / 180), dy = -MathF.Sin(degrees * MathF.PI / 180);
        // Which side of the midrib faces the light.
        float side = -dy - dx >= 0 ? 1 : -1;
        if (MathF.Abs(dx) > MathF.Abs(dy))
            side = dx > 0 ? -1 : 1;
        for (int j = (int)(y - length - 1); j <= y + length + 1; j++)
        {
            for (int i = (int)(x - length - 1); i <= x + length + 1; i++)
            {
                float along = ((i - x) * dx + (j - y) * dy) / length, across = (i - x) * -dy + (j - y) * dx;
                if (along is < -0.02f or > 1.02f)
                    continue;
                float half = width / 2 * MathF.Pow(MathF.Sin(MathF.PI * Math.Clamp(0.08f + along * 0.9f, 0, 1)), 0.75f);
                if (MathF.Abs(across) > half)
                    continue;
                float tone = MathF.Abs(across) < 0.4f && width > 4 ? 2 : across * -side > 0 ? 4.4f : 2.6f;
                tile[i, j] = ramp[tone + (along > 0.75f ? 0.6f : along < 0.25f ? -0.7f : 0)];
            }
        }

        return tile;
    }

    /// <summary>A ball: fruit, buds, round crowns.</summary>
    public static Tile Ball(this Tile tile, Ramp ramp, float x, float y, float radius, float squash = 1)
    {
        for (int j = (int)(y - radius - 1); j <= y + radius + 1; j++)
        {
            for (int i = (int)(x - radius - 1); i <= x + radius + 1; i++)
            {
                float dx = (i - x) / radius, dy = (j - y) / (radius * squash), d = dx * dx + dy * dy;
                if (d > 1)
                    continue;
                float light = -(dx + dy) * 0.9f;
                tile[i, j] = ramp[3 + light * 2.1f - (d > 0.7f && light < 0.2f ? 1 : 0)];
            }
        }

        return tile;
    }

    /// <summary>Darkens the lower and right rim of everything drawn, so that it stands out from what lies behind.</summary>
    public static Tile Rimmed(this Tile tile, float factor = 0.72f)
    {
        Tile before = tile.Copy();
        return tile.Each((x, y, c) =>
            c.A != 0 && (before[x, y + 1].A == 0 && y < tile.Height - 1 || before[x + 1, y].A == 0) ? c.Times(factor) : c);
    }
}
