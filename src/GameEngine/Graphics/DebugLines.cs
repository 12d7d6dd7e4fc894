/*
 * Collects line ends and their colours in two static lists while Enabled is on, and turns them
 * into one line mesh when Draw is called. Draw then empties the lists, so a line must be added
 * again for each picture it should appear in. The mesh and the material are made at the first
 * drawing and reused.
 */
using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>Lines for looking into the program, shown for one frame in the main camera's picture.</summary>
public static class DebugLines
{
    private static readonly List<Vector3> Points = [];
    private static readonly List<Color32> Colors = [];
    private static Mesh? _mesh;
    private static Material? _material;

    /// <summary>Lines are collected only while this is on.</summary>
    public static bool Enabled { get; set; }

    public static void Line(Vector3 from, Vector3 to, Color color)
    {
        if (!Enabled)
            return;
        // Both lists get two entries per line, one for each end, so that they stay equally long
        // and match vertex by vertex.
        Points.AddRange([from, to]);
        Colors.AddRange([(Color32)color, (Color32)color]);
    }

    public static void Box(Bounds box, Color color)
    {
        for (var corner = 0; corner < 8; corner++)
        {
            for (var axis = 0; axis < 3; axis++)
            {
                // Bits 0, 1 and 2 of a corner choose the high side in x, y and z. An edge is drawn
                // only from the end whose bit is clear, which gives 12 edges instead of 24 lines.
                if ((corner >> axis & 1) == 0)
                    Line(Corner(box, corner), Corner(box, corner | 1 << axis), color);
            }
        }
    }

    internal static void Draw(RenderContext context)
    {
        if (Points.Count == 0)
            return;
        _mesh ??= new Mesh { Name = "Lines" };
        _material ??= new Material("Unlit/Line");
        _mesh.Clear();
        _mesh.SetVertices(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Points));
        _mesh.SetColors(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Colors));
        _mesh.SetIndices([.. Enumerable.Range(0, Points.Count)], MeshTopology.Lines);
        context.DrawMesh(_mesh, 0, _material, Matrix4x4.Identity);
        Points.Clear();
        Colors.Clear();
    }

    /// <summary>
    /// Turns each bit into -1 or 1. Corner 5 has the bits 1, 0 and 4 and gives (1, -1, 1).
    /// </summary>
    private static Vector3 Corner(Bounds box, int corner) =>
        box.Center + box.Extents * new Vector3((corner & 1) * 2 - 1, (corner & 2) - 1, (corner & 4) / 2 - 1);
}
