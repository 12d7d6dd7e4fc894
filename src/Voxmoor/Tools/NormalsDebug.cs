/*
 * Draws one line per vertex from its transformed position along its transformed direction. Draw
 * reads the mesh and calls DrawNormals once for normals and, if asked, again for tangents.
 */
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>Draws directions at the vertices of a mesh as debug lines, for one frame.</summary>
public static class NormalsDebug
{
    public const float DefaultLength = 0.1f;

    public static void DrawNormals(ReadOnlySpan<Vector3> vertices, ReadOnlySpan<Vector3> normals, Transform transform, float normalLength, Color color)
    {
        // The shorter span sets the count, so a mesh without normals draws nothing.
        for (var i = 0; i < Math.Min(vertices.Length, normals.Length); i++)
        {
            var from = transform.TransformPoint(vertices[i]);
            DebugLines.Line(from, from + transform.TransformDirection(normals[i]) * normalLength, color);
        }
    }

    /// <summary>Normals are green, tangents red.</summary>
    internal static void Draw(Mesh mesh, Transform transform, float normalLength, bool drawTangents)
    {
        DrawNormals(mesh.Vertices, mesh.Normals, transform, normalLength, new Color(0, 1, 0));
        // Tangents are cut to their first three components, because DrawNormals takes plain
        // directions.
        if (drawTangents)
            DrawNormals(mesh.Vertices, [.. mesh.Tangents.ToArray().Select(Vector.AsVector3)], transform, normalLength, new Color(1, 0, 0));
    }
}
