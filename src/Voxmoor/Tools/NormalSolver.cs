using System.Runtime.InteropServices;
using GameEngine.Graphics;

namespace Voxmoor.Tools;

/// <summary>Smooths the normals of a mesh across its split vertices.</summary>
public static class NormalSolver
{
    private const float ToRadians = 0.017453292f;

    /// <summary>
    /// Writes the fully smoothed normals into the tangents, with 1 as the fourth number, for shaders that want one
    /// direction for each position.
    /// </summary>
    public static void CalculateAdditionalNormals(Mesh mesh)
    {
        var normals = RecalculateNormals(mesh, 180);
        mesh.SetTangents([.. normals.Select(normal => new Vector4(normal, 1))]);
    }

    /// <summary>One normal for each vertex, merged from the faces that meet at its position within an angle in degrees.</summary>
    public static Vector3[] RecalculateNormals(Mesh mesh, float angle)
    {
        var cosThreshold = MathF.Cos(angle * ToRadians);
        var vertices = mesh.Vertices;
        var corners = new Dictionary<VertexKey, List<VertexEntry>>(vertices.Length);
        for (var part = 0; part < mesh.SubMeshCount; part++)
        {
            var indices = mesh.GetTriangles(part);
            for (var i = 0; i + 2 < indices.Length; i += 3)
            {
                var normal = Normalize(Vector3.Cross(
                    vertices[indices[i + 1]] - vertices[indices[i]], vertices[indices[i + 2]] - vertices[indices[i]]));
                foreach (var vertex in indices.Slice(i, 3))
                {
                    ref var entries = ref CollectionsMarshal.GetValueRefOrAddDefault(corners, new VertexKey(vertices[vertex]), out _);
                    (entries ??= new List<VertexEntry>(4)).Add(new VertexEntry(vertex, normal));
                }
            }
        }

        var normals = new Vector3[vertices.Length];
        foreach (var entries in corners.Values)
        {
            foreach (var left in entries)
            {
                var sum = Vector3.Zero;
                foreach (var right in entries)
                {
                    if (right.VertexIndex == left.VertexIndex || Vector3.Dot(left.Normal, right.Normal) >= cosThreshold)
                        sum += right.Normal;
                }

                normals[left.VertexIndex] = Normalize(sum);
            }
        }

        return normals;
    }

    private static Vector3 Normalize(Vector3 v) => v.Length() is var length and > 1e-5f ? v / length : Vector3.Zero;

    private readonly record struct VertexEntry(int VertexIndex, Vector3 Normal);

    /// <summary>A position to 1/100,000 of a unit.</summary>
    private readonly record struct VertexKey(long X, long Y, long Z)
    {
        private const float Tolerance = 100_000;

        public VertexKey(Vector3 position)
            : this(Quantize(position.X), Quantize(position.Y), Quantize(position.Z))
        {
        }

        private static long Quantize(float coordinate) => (long)MathF.Round(coordinate * Tolerance);
    }
}
