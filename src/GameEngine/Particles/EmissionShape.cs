using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;

namespace GameEngine.Particles;

public enum EmissionKind
{
    Point,
    Box,
    Sphere,

    /// <summary>From a disc, forward and a little to the sides.</summary>
    Cone,

    /// <summary>From anywhere on the triangles of a mesh.</summary>
    Mesh,
}

/// <summary>Where particles begin and which way they fly. The shape's forward axis is its direction.</summary>
public sealed class EmissionShape
{
    public EmissionKind Kind { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>Euler degrees.</summary>
    public Vector3 Rotation { get; set; }

    /// <summary>Edges of the box; factors for the other kinds.</summary>
    public Vector3 Scale { get; set; } = Vector3.One;

    public float Radius { get; set; } = 0.5f;

    /// <summary>Half the opening of the cone, in degrees.</summary>
    public float Angle { get; set; } = 25;

    /// <summary>Sets the mesh to start from; none emits nothing while the kind is <see cref="EmissionKind.Mesh"/>.</summary>
    public Mesh? Mesh { get; set; }

    internal bool CanEmit => Kind != EmissionKind.Mesh || Mesh is { IsAlive: true, VertexCount: > 0 };

    internal (Vector3 Position, Vector3 Direction) Pick(Random random)
    {
        var (place, way) = PickOwn(random);
        var turn = Rotations.FromEuler(Rotation);
        if (Kind != EmissionKind.Mesh)
            place *= Scale;
        return (Vector3.Transform(place, turn) + Position, Vector3.Transform(way, turn));
    }

    private (Vector3 Position, Vector3 Direction) PickOwn(Random random)
    {
        switch (Kind)
        {
            case EmissionKind.Box:
                return (new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) - new Vector3(0.5f), Vector3.UnitZ);
            case EmissionKind.Sphere:
                var out1 = Direction(random);
                return (out1 * Radius * MathF.Cbrt(random.NextSingle()), out1);
            case EmissionKind.Cone:
                var around = random.NextSingle() * MathF.Tau;
                var far = MathF.Sqrt(random.NextSingle());
                var side = new Vector3(MathF.Cos(around), MathF.Sin(around), 0) * far;
                return (side * Radius, Vector3.Normalize(Vector3.UnitZ + side * MathF.Tan(Angle * Rotations.ToRadians)));
            case EmissionKind.Mesh:
                return PickOnMesh(random);
            default:
                return (Vector3.Zero, Vector3.UnitZ);
        }
    }

    private (Vector3 Position, Vector3 Direction) PickOnMesh(Random random)
    {
        var vertices = Mesh!.Vertices;
        var triangles = Mesh.GetTriangles(random.Next(Mesh.SubMeshCount));
        if (triangles.Length < 3)
            return (vertices[random.Next(vertices.Length)], Vector3.UnitY);
        var first = random.Next(triangles.Length / 3) * 3;
        var (a, b, c) = (vertices[triangles[first]], vertices[triangles[first + 1]], vertices[triangles[first + 2]]);
        var (u, v) = (random.NextSingle(), random.NextSingle());
        if (u + v > 1)
            (u, v) = (1 - u, 1 - v);
        var normal = Vector3.Cross(b - a, c - a);
        return (a + (b - a) * u + (c - a) * v, normal.LengthSquared() < 1e-12f ? Vector3.UnitY : Vector3.Normalize(normal));
    }

    private static Vector3 Direction(Random random)
    {
        var z = random.NextSingle() * 2 - 1;
        var around = random.NextSingle() * MathF.Tau;
        var flat = MathF.Sqrt(1 - z * z);
        return new Vector3(flat * MathF.Cos(around), flat * MathF.Sin(around), z);
    }
}
