/*
 * Builds two meshes in code: a unit cube and a flat arrow. Cube puts its six faces together once
 * and keeps the result, while ArrowMesh makes a new mesh at each call. Both hand their arrays to
 * Shape.Make, which fills the engine's mesh and works out its bounds.
 */
using GameEngine.Graphics;

namespace Voxmoor.Templates.View.Game;

/// <summary>A cube of one block around its middle.</summary>
internal static class Cube
{
    private static Mesh? _mesh;

    /// <summary>
    /// Built on first use and again once the kept mesh is no longer alive, so callers should ask
    /// here each time and not hold on to the mesh.
    /// </summary>
    public static Mesh Mesh => _mesh is { IsAlive: true } mesh ? mesh : _mesh = Make();

    private static Mesh Make()
    {
        var (vertices, normals, uvs, triangles) = (new List<Vector3>(), new List<Vector3>(), new List<Vector2>(), new List<int>());
        foreach (var (normal, right) in new[]
                 {
                     (Vector3.UnitZ, -Vector3.UnitX), (-Vector3.UnitZ, Vector3.UnitX), (Vector3.UnitX, Vector3.UnitZ),
                     (-Vector3.UnitX, -Vector3.UnitZ), (Vector3.UnitY, Vector3.UnitX), (-Vector3.UnitY, -Vector3.UnitX),
                 })
        {
            // Faces are drawn from the side that their corners run clockwise on.
            var up = Vector3.Cross(right, normal);
            // Faces share no corners, so that each keeps its own normal; the indices below count
            // from the face's first corner.
            var first = vertices.Count;
            foreach (var (u, v) in new[] { (0, 0), (0, 1), (1, 1), (1, 0) })
            {
                // For normal +Z, right is −X and up comes out as +Y, so corner (0, 0) lies at
                // (0.5, −0.5, 0.5).
                vertices.Add(normal / 2 + right * (u - 0.5f) + up * (v - 0.5f));
                normals.Add(normal);
                uvs.Add(new Vector2(u, v));
            }

            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }

        return Shape.Make([.. vertices], [.. normals], [.. uvs], [.. triangles]);
    }
}

/// <summary>A flat arrow that points along −x while it stands upright.</summary>
internal static class ArrowMesh
{
    public static Mesh Make()
    {
        Vector3[] outline =
            [new(-1, 0, 0), new(-0.1f, 0.75f, 0), new(-0.1f, 0.3f, 0), new(0.9f, 0.3f, 0), new(0.9f, -0.3f, 0), new(-0.1f, -0.3f, 0), new(-0.1f, -0.75f, 0)];
        // Triangle 0, 6, 1 is the head; the other two make the shaft.
        int[] top = [0, 6, 1, 2, 5, 4, 2, 4, 3];
        // Seen from both sides.
        int[] both = [.. top, .. top.Reverse()];
        return Shape.Make(outline, [.. outline.Select(static _ => Vector3.UnitZ)], new Vector2[outline.Length], both);
    }
}

internal static class Shape
{
    public static Mesh Make(Vector3[] vertices, Vector3[] normals, Vector2[] uvs, int[] triangles)
    {
        var mesh = new Mesh();
        mesh.SetVertices(vertices);
        mesh.SetNormals(normals);
        mesh.SetUVs(0, uvs);
        mesh.SetColors([.. vertices.Select(static _ => Color32.White)]);
        mesh.SetTriangles(triangles);
        mesh.RecalculateBounds();
        return mesh;
    }
}
