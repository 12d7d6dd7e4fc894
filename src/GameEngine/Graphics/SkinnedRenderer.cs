using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Graphics;

/// <summary>Shows a mesh whose vertices follow bones.</summary>
public sealed class SkinnedRenderer : Renderer
{
    private Vector4[] _rows = [];
    private long _posedInFrame = -1;

    public Mesh? Mesh { get; set; }

    public Transform[] Bones { get; set; } = [];

    /// <summary>For each bone: from the mesh's space to the bone's, in the pose in which the mesh was made.</summary>
    public Matrix4x4[] BindPoses { get; set; } = [];

    internal override Mesh? DrawnMesh => Mesh is { IsAlive: true } ? Mesh : null;

    internal override ReadOnlySpan<Vector4> BoneRows
    {
        get
        {
            var frame = FrameTime.FrameCount;
            if (_posedInFrame != frame || frame == 0)
                UpdateRows();
            _posedInFrame = frame;
            return _rows;
        }
    }

    /// <summary>Writes the mesh in its present pose, in the space of this object without its scale.</summary>
    public void BakeMesh(Mesh into)
    {
        into.Clear();
        if (DrawnMesh is not { } mesh || mesh.Vertices.IsEmpty)
            return;
        var toLocal = Matrix4x4.CreateTranslation(-Transform.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Transform.Rotation));
        var pose = new Matrix4x4[Bones.Length];
        for (var i = 0; i < pose.Length; i++)
            pose[i] = BindPoses[i] * Bones[i].LocalToWorld * toLocal;
        var (vertices, normals) = (mesh.Vertices.ToArray(), mesh.Normals.ToArray());
        var bones = mesh.Bones;
        for (var i = 0; i < vertices.Length; i++)
        {
            var matrix = pose[(int)bones[i]];
            vertices[i] = Vector3.Transform(vertices[i], matrix);
            if (normals.Length > 0)
                normals[i] = Vector3.Normalize(Vector3.TransformNormal(normals[i], matrix));
        }

        into.SetVertices(vertices);
        into.SetNormals(normals);
        into.SetColors(mesh.Colors);
        into.SetUVs(0, mesh.GetUVs(0));
        for (var part = 0; part < mesh.SubMeshCount; part++)
            into.SetIndices(mesh.GetTriangles(part), mesh.GetTopology(part), part);
    }

    private protected override Bounds LocalBounds(Mesh mesh)
    {
        // The mesh lies in the model's space, even if its object hangs on a bone.
        var box = Array.IndexOf(Bones, Transform.Parent) is >= 0 and var bone ? mesh.Bounds.Transform(BindPoses[bone]) : mesh.Bounds;
        // Limbs reach out of the resting box.
        return box with { Extents = box.Extents * 1.5f + new Vector3(0.1f) };
    }

    private void UpdateRows()
    {
        if (_rows.Length != Bones.Length * 3)
            _rows = new Vector4[Bones.Length * 3];
        for (var i = 0; i < Bones.Length; i++)
        {
            var m = BindPoses[i] * Bones[i].LocalToWorld;
            _rows[i * 3] = new Vector4(m.M11, m.M21, m.M31, m.M41);
            _rows[i * 3 + 1] = new Vector4(m.M12, m.M22, m.M32, m.M42);
            _rows[i * 3 + 2] = new Vector4(m.M13, m.M23, m.M33, m.M43);
        }
    }
}
