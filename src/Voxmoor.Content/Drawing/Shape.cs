namespace Voxmoor.Content.Drawing;

/// <summary>An outline as a distance: below zero inside, in pixels. Shapes are combined first and painted once.</summary>
public delegate float Shape(float x, float y);

public static class Shapes
{
    private static readonly float Half = MathF.Sqrt(0.5f);

    public static Shape Disc(float cx, float cy, float radius) =>
        (x, y) => MathF.Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy)) - radius;

    public static Shape Oval(float cx, float cy, float rx, float ry) => (x, y) =>
    {
        float dx = (x - cx) / rx, dy = (y - cy) / ry;
        return (MathF.Sqrt(dx * dx + dy * dy) - 1) * MathF.Min(rx, ry);
    };

    public static Shape Box(float left, float top, float width, float height, float round = 0) => (x, y) =>
    {
        float dx = MathF.Abs(x - left - width / 2) - width / 2 + round, dy = MathF.Abs(y - top - height / 2) - height / 2 + round;
        float ox = MathF.Max(dx, 0), oy = MathF.Max(dy, 0);
        return MathF.Sqrt(ox * ox + oy * oy) + MathF.Min(MathF.Max(dx, dy), 0) - round;
    };

    /// <summary>A stick between two points, with its half widths at both ends.</summary>
    public static Shape Rod(float x0, float y0, float x1, float y1, float width0, float? width1 = null) => (x, y) =>
    {
        float ax = x1 - x0, ay = y1 - y0;
        float t = Math.Clamp(((x - x0) * ax + (y - y0) * ay) / MathF.Max(ax * ax + ay * ay, 0.001f), 0, 1);
        float dx = x - x0 - ax * t, dy = y - y0 - ay * t;
        return MathF.Sqrt(dx * dx + dy * dy) - (width0 + ((width1 ?? width0) - width0) * t);
    };

    /// <summary>A closed outline; the numbers are x and y in turn.</summary>
    public static Shape Poly(params float[] p) => (x, y) =>
    {
        float best = float.MaxValue;
        bool inside = false;
        int n = p.Length / 2;
        for (int i = 0, j = n - 1; i < n; j = i++)
        {
            float ex = p[j * 2] - p[i * 2], ey = p[j * 2 + 1] - p[i * 2 + 1], wx = x - p[i * 2], wy = y - p[i * 2 + 1];
            float t = Math.Clamp((wx * ex + wy * ey) / MathF.Max(ex * ex + ey * ey, 0.0001f), 0, 1);
            float bx = wx - ex * t, by = wy - ey * t;
            best = MathF.Min(best, bx * bx + by * by);
            if (p[i * 2 + 1] > y != p[j * 2 + 1] > y && x < (p[j * 2] - p[i * 2]) * (y - p[i * 2 + 1]) / (p[j * 2 + 1] - p[i * 2 + 1]) + p[i * 2])
                inside = !inside;
        }
        return inside ? -MathF.Sqrt(best) : MathF.Sqrt(best);
    };

    /// <summary>A ring segment; degrees run from the right upwards.</summary>
    public static Shape Arc(float cx, float cy, float radius, float width, float from, float to)
    {
        float middle = (from + to) / 2, reach = (to - from) / 2;
        return (x, y) =>
        {
            float away = (MathF.Atan2(cy - y, x - cx) * 180 / MathF.PI - middle) % 360;
            if (away > 180)
                away -= 360;
            if (away < -180)
                away += 360;
            float d = MathF.Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy));
            return MathF.Max(MathF.Abs(d - radius) - width / 2, (MathF.Abs(away) - reach) * MathF.PI / 180 * d);
        };
    }

    public static Shape Star(float cx, float cy, float outer, float inner, int points, float turn = 90)
    {
        var p = new float[points * 4];
        for (int i = 0; i < points * 2; i++)
        {
            float a = (turn + i * 180f / points) * MathF.PI / 180, r = i % 2 == 0 ? outer : inner;
            (p[i * 2], p[i * 2 + 1]) = (cx + MathF.Cos(a) * r, cy - MathF.Sin(a) * r);
        }
        return Poly(p);
    }

    public static Shape Or(this Shape a, params Shape[] others) => (x, y) =>
    {
        float d = a(x, y);
        foreach (Shape b in others)
            d = MathF.Min(d, b(x, y));
        return d;
    };

    public static Shape And(this Shape a, Shape b) => (x, y) => MathF.Max(a(x, y), b(x, y));

    public static Shape Without(this Shape a, params Shape[] others) => (x, y) =>
    {
        float d = a(x, y);
        foreach (Shape b in others)
            d = MathF.Max(d, -b(x, y));
        return d;
    };

    public static Shape Grow(this Shape a, float by) => (x, y) => a(x, y) - by;

    public static Shape Moved(this Shape a, float dx, float dy) => (x, y) => a(x - dx, y - dy);

    public static Shape Mirrored(this Shape a, float axis = 16) => (x, y) => a(2 * axis - x, y);

    public static Shape Turned(this Shape a, float degrees, float cx = 16, float cy = 16)
    {
        float c = MathF.Cos(degrees * MathF.PI / 180), s = MathF.Sin(degrees * MathF.PI / 180);
        return (x, y) => a(cx + (x - cx) * c - (y - cy) * s, cy + (x - cx) * s + (y - cy) * c);
    }

    /// <summary>Enlarges a shape that was made round the origin and puts it at a place.</summary>
    public static Shape At(this Shape a, float cx, float cy, float size) => (x, y) => a((x - cx) / size, (y - cy) / size) * size;

    /// <summary>
    /// For things that are held: drawn upright, they come to lie from the lower left to the upper right.
    /// x counts from the middle line (left of it is the lit side), y from the lower end upwards, to about 38.
    /// </summary>
    public static Shape Held(this Shape a) => (x, y) => a(Across(x, y), Along(x, y));

    public static float Across(float x, float y) => (x - 2.5f - (29.5f - y)) * Half;

    public static float Along(float x, float y) => (x - 2.5f + (29.5f - y)) * Half;
}
