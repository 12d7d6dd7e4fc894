/*
 * Turns boxes given in texels into one mesh. Add works out a box's center and half size and has
 * Side append its six faces to lists that run in step, one entry per vertex, with the triangles
 * pointing into them; Build copies the lists into a mesh. Nothing clears the lists, so a second
 * Build repeats the boxes of the first along with those added since.
 */
using System.Numerics;
using GameEngine.Graphics;

namespace GameEngine.Animation;

/// <summary>Makes meshes of textured boxes. Tangents hold the way out of each corner, for outlines without gaps.</summary>
public sealed class BoxMeshBuilder(int skinWidth, int skinHeight)
{
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector4> _outward = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<float> _bones = [];
    private readonly List<int> _triangles = [];

    /// <param name="offset">Added to the box's place, in texels.</param>
    public void Add(RigBox box, Vector3 offset, int bone = 0)
    {
        var center = box.Min + box.Size / 2 + offset;
        // Grow changes only the half size, about the same center: a width of 8 with Grow 0.5 spans
        // 9 texels, while the texture still follows Size.
        var half = box.Size / 2 + new Vector3(box.Grow);
        Side(box, BoxSide.Front, Vector3.UnitZ, Vector3.UnitY, center, half, bone);
        Side(box, BoxSide.Back, -Vector3.UnitZ, Vector3.UnitY, center, half, bone);
        Side(box, BoxSide.Right, Vector3.UnitX, Vector3.UnitY, center, half, bone);
        Side(box, BoxSide.Left, -Vector3.UnitX, Vector3.UnitY, center, half, bone);
        Side(box, BoxSide.Top, Vector3.UnitY, -Vector3.UnitZ, center, half, bone);
        Side(box, BoxSide.Bottom, -Vector3.UnitY, Vector3.UnitZ, center, half, bone);
    }

    public Mesh Build(string name, bool skinned)
    {
        var mesh = new Mesh { Name = name };
        mesh.SetVertices([.. _vertices]);
        mesh.SetNormals([.. _normals]);
        mesh.SetTangents([.. _outward]);
        mesh.SetUVs(0, [.. _uvs]);
        if (skinned)
            mesh.SetBones([.. _bones]);
        mesh.SetTriangles([.. _triangles]);
        return mesh;
    }

    private void Side(RigBox box, BoxSide side, Vector3 normal, Vector3 up, Vector3 center, Vector3 half, int bone)
    {
        // A negative Grow can push a side past the center: thickness 1 with Grow -1 gives -0.5,
        // and the side is left out. A flat box gives 0 and keeps both faces.
        if (half.X * Math.Abs(normal.X) + half.Y * Math.Abs(normal.Y) + half.Z * Math.Abs(normal.Z) < 0)
            return;
        // A mirrored box borrows the picture of its opposite side.
        var shown = !box.Mirrored ? side : side == BoxSide.Right ? BoxSide.Left : side == BoxSide.Left ? BoxSide.Right : side;
        var rect = box.TextureOf(shown);
        // As seen from outside, looking against the normal.
        var right = Vector3.Cross(up, -normal);
        var start = _vertices.Count;
        ReadOnlySpan<Vector2> corners = [new(1, 0), new(1, 1), new(0, 1), new(0, 0)];
        foreach (var corner in corners)
        {
            var way = normal + right * (corner.X * 2 - 1) + up * (corner.Y * 2 - 1);
            _vertices.Add((center + way * half) / Rig.TexelsPerUnit);
            _normals.Add(normal);
            // Taken before scaling by the half size, so the sides that meet in a corner share one
            // direction whatever the box's proportions.
            _outward.Add(new Vector4(Vector3.Normalize(way), 0));
            _bones.Add(bone);
            var u = box.Mirrored ? 1 - corner.X : corner.X;
            // Skin rows count from the top but v from the bottom: a picture's upper edge at row 8
            // of 64 gets v = 0.875.
            _uvs.Add(new Vector2((rect.X + u * rect.Width) / skinWidth, 1 - (rect.Y + (1 - corner.Y) * rect.Height) / skinHeight));
        }

        // Clockwise as seen from outside; another order would turn the faces inward.
        _triangles.AddRange([start + 2, start + 1, start, start + 3, start + 2, start]);
    }
}
