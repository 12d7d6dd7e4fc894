using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>
/// Triangles. Every vertex stream has a buffer of its own: replacing only colours and light leaves the rest as it is.
/// Set positions first; streams that are missing read as white, full light and no texture offset. Memory comes
/// from a pool, so that refilling a mesh allocates nothing. Front faces wind clockwise.
/// </summary>
public sealed class Mesh : EngineObject
{
    internal readonly VertexStream<Vector3> PositionStream = new();
    internal readonly VertexStream<Color32> ColorStream = new();
    internal readonly VertexStream<Vector2>[] UvStreams = [new(), new(), new()];
    internal readonly VertexStream<Vector3> NormalStream = new();
    internal readonly VertexStream<Vector4> TangentStream = new();
    internal readonly VertexStream<float> BoneStream = new();
    internal readonly VertexStream<int> IndexStream = new();
    private SubMesh[] _subMeshes = [default];
    private bool _holdsQuads;

    /// <summary>A mesh that nothing refers to any more gives its buffers on the device back.</summary>
    ~Mesh() => Gl.Graveyard.AddMesh(this);

    internal readonly record struct SubMesh(int Start, int Count, MeshTopology Topology);

    public int VertexCount => PositionStream.Count;

    public bool IsEmpty => VertexCount == 0;

    /// <summary>The box around all vertices; follows them by itself.</summary>
    public Bounds Bounds { get; set; }

    /// <summary>Turn it off for large meshes that nobody reads back: their memory is freed after the first drawing.</summary>
    public bool IsReadable { get; set; } = true;

    public int SubMeshCount { get; private set; } = 1;

    public ReadOnlySpan<Vector3> Vertices => PositionStream.Values;
    public ReadOnlySpan<Color32> Colors => ColorStream.Values;
    public ReadOnlySpan<Vector3> Normals => NormalStream.Values;
    public ReadOnlySpan<Vector4> Tangents => TangentStream.Values;
    public ReadOnlySpan<float> Bones => BoneStream.Values;

    internal uint VertexArray { get; set; }

    internal int DeviceStamp { get; set; }

    /// <summary>Something waits to be copied to the device.</summary>
    internal bool Changed { get; set; }

    /// <summary>Grows whenever the bounds may have changed.</summary>
    internal int BoundsVersion { get; private set; }

    public void Clear()
    {
        PositionStream.Clear();
        ColorStream.Clear();
        foreach (var uv in UvStreams)
            uv.Clear();
        NormalStream.Clear();
        TangentStream.Clear();
        BoneStream.Clear();
        if (!_holdsQuads)
            IndexStream.Clear();
        SubMeshCount = 1;
        _subMeshes[0] = default;
        Bounds = default;
        BoundsVersion++;
        Changed = true;
    }

    public void SetVertices(ReadOnlySpan<Vector3> vertices)
    {
        PositionStream.Set(vertices);
        RecalculateBounds();
        Changed = true;
    }

    public void SetColors(ReadOnlySpan<Color32> colors) => Set(ColorStream, colors);

    /// <param name="channel">0: picture, 1: light, 2: a third set for effects.</param>
    public void SetUVs(int channel, ReadOnlySpan<Vector2> uvs) => Set(UvStreams[channel], uvs);

    public ReadOnlySpan<Vector2> GetUVs(int channel) => UvStreams[channel].Values;

    public void SetNormals(ReadOnlySpan<Vector3> normals) => Set(NormalStream, normals);

    public void SetTangents(ReadOnlySpan<Vector4> tangents) => Set(TangentStream, tangents);

    /// <summary>The number of the bone that moves each vertex.</summary>
    public void SetBones(ReadOnlySpan<float> bones) => Set(BoneStream, bones);

    /// <summary>New parts are empty; those beyond the new number are dropped.</summary>
    public void SetSubMeshCount(int count)
    {
        if (_subMeshes.Length < count)
            Array.Resize(ref _subMeshes, count);
        var end = SubMeshCount == 0 ? 0 : _subMeshes[SubMeshCount - 1].Start + _subMeshes[SubMeshCount - 1].Count;
        for (var i = SubMeshCount; i < count; i++)
            _subMeshes[i] = new SubMesh(end, 0, MeshTopology.Triangles);
        SubMeshCount = count;
    }

    public void SetTriangles(ReadOnlySpan<int> indices, int subMesh = 0) => SetIndices(indices, MeshTopology.Triangles, subMesh);

    /// <summary>Replaces the indices of one part. Cheapest when the parts are filled in their order.</summary>
    public void SetIndices(ReadOnlySpan<int> indices, MeshTopology topology, int subMesh = 0)
    {
        _holdsQuads = false;
        if (subMesh >= SubMeshCount)
            SetSubMeshCount(subMesh + 1);
        var old = _subMeshes[subMesh];
        var last = _subMeshes[SubMeshCount - 1];
        var used = last.Start + last.Count;
        var behind = used - old.Start - old.Count;
        var tail = behind > 0 ? IndexStream.Values.Slice(old.Start + old.Count, behind).ToArray() : [];
        var head = IndexStream.Values.Length < old.Start ? [] : IndexStream.Values[..old.Start];
        var all = Grow(head, old.Start + indices.Length + behind);
        indices.CopyTo(all[old.Start..]);
        tail.CopyTo(all[(old.Start + indices.Length)..]);
        _subMeshes[subMesh] = new SubMesh(old.Start, indices.Length, topology);
        var shift = indices.Length - old.Count;
        for (var i = subMesh + 1; i < SubMeshCount; i++)
            _subMeshes[i] = _subMeshes[i] with { Start = _subMeshes[i].Start + shift };
        Changed = true;
    }

    /// <summary>
    /// Makes one part of quads: each four vertices, from the lower right corner counter-clockwise over the upper ones.
    /// Cheap when the number changes often.
    /// </summary>
    public void SetQuads(int count)
    {
        if (IndexStream.Count < count * 6 || !_holdsQuads)
        {
            var capacity = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(count, 16));
            var indices = IndexStream.Resize(capacity * 6);
            ReadOnlySpan<int> quad = [2, 1, 0, 3, 2, 0];
            for (var i = 0; i < indices.Length; i++)
                indices[i] = i / 6 * 4 + quad[i % 6];
            _holdsQuads = true;
        }

        SubMeshCount = 1;
        _subMeshes[0] = new SubMesh(0, count * 6, MeshTopology.Triangles);
        Changed = true;
    }

    public ReadOnlySpan<int> GetTriangles(int subMesh = 0)
    {
        var part = _subMeshes[subMesh];
        return IndexStream.Values.Length == 0 ? default : IndexStream.Values.Slice(part.Start, part.Count);
    }

    public MeshTopology GetTopology(int subMesh) => _subMeshes[subMesh].Topology;

    public void RecalculateBounds()
    {
        var vertices = PositionStream.Values;
        BoundsVersion++;
        if (vertices.Length == 0)
        {
            Bounds = default;
            return;
        }

        var (min, max) = (vertices[0], vertices[0]);
        foreach (var vertex in vertices)
        {
            min = Vector3.Min(min, vertex);
            max = Vector3.Max(max, vertex);
        }

        Bounds = Bounds.FromMinMax(min, max);
    }

    /// <summary>Normals from the triangles, averaged where they share a vertex.</summary>
    public void RecalculateNormals()
    {
        var vertices = PositionStream.Values;
        var normals = NormalStream.Resize(vertices.Length);
        normals.Clear();
        for (var part = 0; part < SubMeshCount; part++)
        {
            if (_subMeshes[part].Topology != MeshTopology.Triangles)
                continue;
            var indices = GetTriangles(part);
            for (var i = 0; i + 2 < indices.Length; i += 3)
            {
                var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
                var normal = Vector3.Cross(vertices[b] - vertices[a], vertices[c] - vertices[a]);
                normals[a] += normal;
                normals[b] += normal;
                normals[c] += normal;
            }
        }

        foreach (ref var normal in normals)
            normal = normal.LengthSquared() < 1e-20f ? Vector3.Zero : Vector3.Normalize(normal);
        Changed = true;
    }

    /// <summary>Replaces this mesh by many others, each with its placement, as one part. For things that never move apart.</summary>
    public void Combine(ReadOnlySpan<(Mesh Mesh, Matrix4x4 Placement)> meshes)
    {
        List<Vector3> vertices = [];
        List<Vector2> uvs = [];
        List<Color32> colors = [];
        List<int> triangles = [];
        foreach (var (mesh, placement) in meshes)
        {
            var first = vertices.Count;
            foreach (var vertex in mesh.Vertices)
                vertices.Add(Vector3.Transform(vertex, placement));
            AddOrFill(uvs, mesh.GetUVs(0), vertices.Count, default);
            AddOrFill(colors, mesh.Colors, vertices.Count, Color32.White);
            for (var part = 0; part < mesh.SubMeshCount; part++)
            {
                foreach (var index in mesh.GetTriangles(part))
                    triangles.Add(first + index);
            }
        }

        Clear();
        SetVertices([.. vertices]);
        SetUVs(0, [.. uvs]);
        SetColors([.. colors]);
        SetTriangles([.. triangles]);
    }

    internal ref readonly SubMesh Part(int index) => ref _subMeshes[index];

    /// <summary>For the device: everything was copied.</summary>
    internal void MarkUploaded()
    {
        Changed = false;
        if (IsReadable)
            return;
        PositionStream.Release();
        ColorStream.Release();
        foreach (var uv in UvStreams)
            uv.Release();
        NormalStream.Release();
        TangentStream.Release();
        BoneStream.Release();
        IndexStream.Release();
    }

    protected override void CleanUp()
    {
        Gl.Graveyard.AddMesh(this);
        IsReadable = false;
        MarkUploaded();
    }

    private void Set<T>(VertexStream<T> stream, ReadOnlySpan<T> values) where T : unmanaged
    {
        if (values.Length != 0 && values.Length != VertexCount)
            throw new ArgumentException($"{values.Length} values don't fit {VertexCount} vertices.");
        stream.Set(values);
        Changed = true;
    }

    private static void AddOrFill<T>(List<T> all, ReadOnlySpan<T> values, int count, T missing)
    {
        if (values.Length > 0)
            all.AddRange(values);
        while (all.Count < count)
            all.Add(missing);
    }

    private Span<int> Grow(ReadOnlySpan<int> keep, int count)
    {
        if (IndexStream.HasRoomFor(count))
            return IndexStream.Resize(count);
        var kept = keep.ToArray();
        var all = IndexStream.Resize(count);
        kept.CopyTo(all);
        return all;
    }
}
