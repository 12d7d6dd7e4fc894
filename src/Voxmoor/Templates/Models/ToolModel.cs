using GameEngine.Graphics;
using Voxmoor.Data.Pictures.Tools;

namespace Voxmoor.Templates.Models;

/// <summary>
/// Makes the mesh of a tool from the boxes of its shape. All measures are texels of its picture; the third counts towards the
/// viewer of the picture.
/// </summary>
/// <param name="up">Where the picture's upper edge points in the hand.</param>
/// <param name="viewer">From where the picture is seen.</param>
public sealed class ToolModel(Vector3 up, Vector3 viewer, Vector2 grip)
{
    private const float TexelsPerBlock = 32;
    private const float Half = 0.5f;

    private readonly Vector3 _right = Vector3.Cross(up, -viewer);
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<int> _triangles = [];

    public ToolModel Add(ToolShape shape)
    {
        foreach (var box in shape.Boxes)
            Box(box.X, box.Y, box.Width, box.Height, box.Thickness);
        return this;
    }

    /// <param name="backShift">How far to the right the picture of the back lies.</param>
    public ToolModel Box(float x, float y, float width, float height, float thickness, float backShift = 0)
    {
        var (right, top, depth) = (x + width, y + height, thickness / 2);
        // The narrow sides repeat the texels at the edge.
        var (innerX, innerRight) = (x + Half, right - Half);
        var (innerY, innerTop) = (y + Half, top - Half);
        Quad(new(x, y, depth), new(x, top, depth), new(right, top, depth), new(right, y, depth), new(x, y), new(right, top), Vector3.UnitZ);
        Quad(new(right, y, -depth), new(right, top, -depth), new(x, top, -depth), new(x, y, -depth),
            backShift == 0 ? new(right, y) : new(x + backShift, y), backShift == 0 ? new(x, top) : new(right + backShift, top), -Vector3.UnitZ);
        Quad(new(right, y, depth), new(right, top, depth), new(right, top, -depth), new(right, y, -depth), new(innerRight, y), new(innerRight, top),
            Vector3.UnitX);
        Quad(new(x, y, -depth), new(x, top, -depth), new(x, top, depth), new(x, y, depth), new(innerX, y), new(innerX, top), -Vector3.UnitX);
        Quad(new(x, top, depth), new(x, top, -depth), new(right, top, -depth), new(right, top, depth), new(x, innerTop), new(right, innerTop), Vector3.UnitY);
        Quad(new(x, y, -depth), new(x, y, depth), new(right, y, depth), new(right, y, -depth), new(x, innerY), new(right, innerY), -Vector3.UnitY);
        return this;
    }

    /// <summary>A thin rod between two points, in the colour of a swatch.</summary>
    public ToolModel Rod(Vector3 from, Vector3 to, float thickness, int swatch)
    {
        var way = Vector3.Normalize(to - from);
        var side = Vector3.Normalize(Vector3.Cross(way, MathF.Abs(way.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitY)) * thickness / 2;
        var other = Vector3.Cross(way, side);
        var color = new Vector2(swatch + Half, Half);
        foreach (var (a, b) in new[] { (side, other), (other, -side), (-side, -other), (-other, side) })
            Quad(from + a + b, from + a - b, to + a - b, to + a + b, color, color, a);
        Quad(from + side + other, from + side - other, from - side - other, from - side + other, color, color, -way);
        Quad(to + side + other, to + side - other, to - side - other, to - side + other, color, color, way);
        return this;
    }

    public Mesh Build(string name)
    {
        var mesh = new Mesh { Name = name };
        mesh.SetVertices([.. _vertices]);
        mesh.SetNormals([.. _normals]);
        mesh.SetUVs(0, [.. _uvs]);
        mesh.SetTriangles([.. _triangles]);
        return mesh;
    }

    private void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector2 uvMin, Vector2 uvMax, Vector3 normal)
    {
        var start = _vertices.Count;
        ReadOnlySpan<Vector3> corners = [a, b, c, d];
        ReadOnlySpan<Vector2> uvs = [uvMin, new(uvMin.X, uvMax.Y), uvMax, new(uvMax.X, uvMin.Y)];
        var outward = Vector3.Normalize(Turn(normal));
        for (var i = 0; i < 4; i++)
        {
            _vertices.Add(Turn(corners[i] - new Vector3(grip, 0)) / TexelsPerBlock);
            _normals.Add(outward);
            _uvs.Add(uvs[i] / ToolShape.Size);
        }

        // Seen from outside, triangles run clockwise.
        var face = Vector3.Cross(_vertices[start + 1] - _vertices[start], _vertices[start + 2] - _vertices[start]);
        _triangles.AddRange(Vector3.Dot(face, outward) > 0
            ? [start, start + 1, start + 2, start, start + 2, start + 3]
            : [start, start + 2, start + 1, start, start + 3, start + 2]);
    }

    private Vector3 Turn(Vector3 point) => _right * point.X + up * point.Y + viewer * point.Z;
}
