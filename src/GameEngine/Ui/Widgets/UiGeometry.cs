using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Ui.Widgets;

/// <summary>
/// What a widget draws: quads in its own space, four vertices each (bottom left, top left, top right, bottom right).
/// Refilling allocates nothing once it has grown.
/// </summary>
public sealed class UiGeometry
{
    internal Vector3[] Positions = [];
    internal Vector2[] Uvs = [];
    internal Color32[] Colors = [];

    /// <summary>The same vertices in the panel's space, on whole pixels, with the alpha of all rects above.</summary>
    internal Vector3[] Placed = [];
    internal Color32[] PlacedColors = [];

    public int VertexCount { get; private set; }

    public void Clear() => VertexCount = 0;

    public void AddQuad(Rect place, Rect uv, Color32 color) => AddQuad(place, uv, color, color);

    /// <summary>A quad with a vertical colour gradient.</summary>
    public void AddQuad(Rect place, Rect uv, Color32 bottom, Color32 top) =>
        AddQuad(place.XMin, place.YMin, place.XMax, place.YMax, uv.XMin, uv.YMin, uv.XMax, uv.YMax, bottom, top);

    public void AddQuad(float x0, float y0, float x1, float y1, float u0, float v0, float u1, float v1, Color32 bottom, Color32 top)
    {
        var i = Grow(4);
        Positions[i] = new Vector3(x0, y0, 0);
        Positions[i + 1] = new Vector3(x0, y1, 0);
        Positions[i + 2] = new Vector3(x1, y1, 0);
        Positions[i + 3] = new Vector3(x1, y0, 0);
        Uvs[i] = new Vector2(u0, v0);
        Uvs[i + 1] = new Vector2(u0, v1);
        Uvs[i + 2] = new Vector2(u1, v1);
        Uvs[i + 3] = new Vector2(u1, v0);
        Colors[i] = Colors[i + 3] = bottom;
        Colors[i + 1] = Colors[i + 2] = top;
    }

    /// <summary>Any quadrangle, its corners clockwise.</summary>
    public void AddQuad(ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> uvs, Color32 color)
    {
        var i = Grow(4);
        for (var k = 0; k < 4; k++)
        {
            Positions[i + k] = new Vector3(corners[k], 0);
            Uvs[i + k] = uvs[k];
            Colors[i + k] = color;
        }
    }

    private int Grow(int by)
    {
        var start = VertexCount;
        VertexCount += by;
        if (Positions.Length >= VertexCount)
            return start;
        var size = Math.Max(VertexCount, Positions.Length * 2);
        Array.Resize(ref Positions, size);
        Array.Resize(ref Uvs, size);
        Array.Resize(ref Colors, size);
        Placed = new Vector3[size];
        PlacedColors = new Color32[size];
        return start;
    }

    /// <summary>Carries the vertices into the panel's space.</summary>
    /// <param name="snap">Panel units to pixels and the part of a pixel at which the panel's origin lies; zero: don't snap.</param>
    internal void Place(in Matrix4x4 toPanel, float alpha, float snap, Vector2 fraction)
    {
        for (var i = 0; i < VertexCount; i++)
        {
            var p = Vector3.Transform(Positions[i], toPanel);
            if (snap > 0)
            {
                p.X = (MathF.Floor(p.X * snap + fraction.X + 0.501f) - fraction.X) / snap;
                p.Y = (MathF.Floor(p.Y * snap + fraction.Y + 0.501f) - fraction.Y) / snap;
            }

            Placed[i] = p;
            var c = Colors[i];
            PlacedColors[i] = alpha >= 1 ? c : c with { A = (byte)(c.A * alpha + 0.5f) };
        }
    }
}
