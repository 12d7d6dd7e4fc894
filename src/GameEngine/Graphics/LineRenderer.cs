/*
 * Rebuilds a small mesh so that it faces the camera. PrepareFor turns each point into two
 * vertices, one on either side, and joins neighbouring pairs by two triangles. It must run for a
 * camera before the mesh is drawn for it, since the vertices depend on the camera's position.
 */
using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>A ribbon through points in the world that always shows its broad side.</summary>
public sealed class LineRenderer : Renderer
{
    private readonly Mesh _mesh = new() { Name = "Line" };
    private readonly Vector3[] _points = [Vector3.Zero, Vector3.UnitZ];

    public float Width { get; set; } = 0.1f;

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    public override Bounds Bounds
    {
        get
        {
            var box = new Bounds(_points[0], Vector3.Zero);
            foreach (var point in _points)
                box.Encapsulate(point);
            // The ribbon reaches only Width / 2 from its points, so this margin covers it in
            // whichever direction it turns.
            return box with { Extents = box.Extents + new Vector3(Width) };
        }
    }

    internal override Mesh DrawnMesh => _mesh;

    // The points are in the world already.
    internal override Matrix4x4 Placement => Matrix4x4.Identity;

    public void SetPosition(int index, Vector3 position) => _points[index] = position;

    internal override void PrepareFor(Camera camera)
    {
        var count = _points.Length;
        Span<Vector3> vertices = stackalloc Vector3[count * 2];
        Span<Vector2> uvs = stackalloc Vector2[count * 2];
        Span<Color32> colors = stackalloc Color32[count * 2];
        Span<int> triangles = stackalloc int[(count - 1) * 6];
        for (var i = 0; i < count; i++)
        {
            // The ends lack a neighbour and use themselves; with two points both get the same
            // direction.
            var along = _points[Math.Min(i + 1, count - 1)] - _points[Math.Max(i - 1, 0)];
            var side = Vector3.Cross(along, camera.Transform.Position - _points[i]);
            // The cross product vanishes when the points coincide or the line runs straight at the
            // camera. Normalizing it would give NaN, so the ribbon gets no width there.
            side = side.LengthSquared() < 1e-12f ? Vector3.Zero : Vector3.Normalize(side) * (Width / 2);
            var part = i / (float)(count - 1);
            (vertices[2 * i], vertices[2 * i + 1]) = (_points[i] - side, _points[i] + side);
            (uvs[2 * i], uvs[2 * i + 1]) = (new Vector2(part, 0), new Vector2(part, 1));
            colors[2 * i] = colors[2 * i + 1] = (Color32)Color.Lerp(StartColor, EndColor, part);
            if (i == count - 1)
                break;
            ReadOnlySpan<int> quad = [0, 1, 3, 0, 3, 2];
            for (var k = 0; k < 6; k++)
                triangles[i * 6 + k] = i * 2 + quad[k];
        }

        // Vertices go in first, because Mesh refuses other streams whose length differs from its
        // vertex count.
        _mesh.Clear();
        _mesh.SetVertices(vertices);
        _mesh.SetUVs(0, uvs);
        _mesh.SetColors(colors);
        _mesh.SetTriangles(triangles);
    }

    protected override void CleanUp() => _mesh.Destroy();
}
