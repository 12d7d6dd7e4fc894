using System.Numerics;

namespace GameEngine.Maths;

/// <summary>A rectangle from its lower left corner. The width may be negative: a mirrored picture whose X is its right edge.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public static readonly Rect Unit = new(0, 0, 1, 1);

    public float XMin => X;
    public float YMin => Y;
    public float XMax => X + Width;
    public float YMax => Y + Height;
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);
    public Vector2 Size => new(Width, Height);
    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(XMax, YMax);

    public static Rect FromMinMax(float xMin, float yMin, float xMax, float yMax) => new(xMin, yMin, xMax - xMin, yMax - yMin);

    public bool Contains(Vector2 p) => p.X >= XMin && p.X < XMax && p.Y >= YMin && p.Y < YMax;

    public bool Overlaps(Rect other) => XMin < other.XMax && XMax > other.XMin && YMin < other.YMax && YMax > other.YMin;

    /// <summary>The common part; empty when there is none.</summary>
    public Rect Intersect(Rect other)
    {
        var xMin = Math.Max(XMin, other.XMin);
        var yMin = Math.Max(YMin, other.YMin);
        return new Rect(xMin, yMin, Math.Max(0, Math.Min(XMax, other.XMax) - xMin), Math.Max(0, Math.Min(YMax, other.YMax) - yMin));
    }
}
