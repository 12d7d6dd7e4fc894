using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace GameEngine.Physics;

/// <summary>
/// A ground made of a mesh's upward faces: loose parts come to rest on it, and particles notice when they fall through.
/// Players and mobs don't use it; they move by boxes of blocks.
/// </summary>
public sealed class MeshCollider : Behaviour
{
    private static readonly List<MeshCollider> Active = [];
    private readonly Dictionary<(int, int), List<(Vector3 A, Vector3 B, Vector3 C)>> _cells = [];
    private Mesh? _built;
    private int _builtVersion;

    public Mesh? Mesh { get; set; }

    /// <summary>Lets things pass; for particles only.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The highest solid ground at or below a point of the world, or null.</summary>
    public static float? GroundBelow(Vector3 point)
    {
        float? best = null;
        foreach (var collider in Active)
        {
            if (!collider.IsTrigger && collider.HeightBelow(point) is { } height && (best == null || height > best))
                best = height;
        }

        return best;
    }

    /// <summary>The highest face of this mesh at or below a point of the world, or null.</summary>
    public float? HeightBelow(Vector3 point)
    {
        Build();
        var origin = Transform.Position;
        var local = point - origin;
        if (!_cells.TryGetValue(((int)MathF.Floor(local.X), (int)MathF.Floor(local.Z)), out var triangles))
            return null;
        float? best = null;
        foreach (var (a, b, c) in triangles)
        {
            var area = (b.Z - c.Z) * (a.X - c.X) + (c.X - b.X) * (a.Z - c.Z);
            var u = ((b.Z - c.Z) * (local.X - c.X) + (c.X - b.X) * (local.Z - c.Z)) / area;
            var v = ((c.Z - a.Z) * (local.X - c.X) + (a.X - c.X) * (local.Z - c.Z)) / area;
            if (u < -0.001f || v < -0.001f || u + v > 1.001f)
                continue;
            var height = u * a.Y + v * b.Y + (1 - u - v) * c.Y;
            if (height <= local.Y + 0.001f && (best == null || height > best))
                best = height;
        }

        return best + origin.Y;
    }

    protected internal override void OnEnabled() => Active.Add(this);

    protected internal override void OnDisabled() => Active.Remove(this);

    private void Build()
    {
        if (_built == Mesh && (Mesh == null || _builtVersion == Mesh.BoundsVersion))
            return;
        _built = Mesh;
        _cells.Clear();
        if (Mesh is not { IsAlive: true } mesh)
            return;
        _builtVersion = mesh.BoundsVersion;
        var vertices = mesh.Vertices;
        for (var part = 0; part < mesh.SubMeshCount; part++)
        {
            var triangles = mesh.GetTriangles(part);
            for (var i = 0; i + 2 < triangles.Length; i += 3)
            {
                var (a, b, c) = (vertices[triangles[i]], vertices[triangles[i + 1]], vertices[triangles[i + 2]]);
                if (Vector3.Cross(b - a, c - a).Y > 1e-5f)
                    Add(a, b, c);
            }
        }
    }

    private void Add(Vector3 a, Vector3 b, Vector3 c)
    {
        var (min, max) = (Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
        for (var x = (int)MathF.Floor(min.X); x <= (int)MathF.Floor(max.X - 1e-4f); x++)
        {
            for (var z = (int)MathF.Floor(min.Z); z <= (int)MathF.Floor(max.Z - 1e-4f); z++)
            {
                if (!_cells.TryGetValue((x, z), out var cell))
                    _cells[(x, z)] = cell = [];
                cell.Add((a, b, c));
            }
        }
    }
}
