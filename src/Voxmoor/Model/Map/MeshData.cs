/*
 * Collects vertices, colours, light and triangle indices of a mesh under construction and uploads
 * them in one go. Builders add to the public lists and to the index list that GetIndices gives
 * them for a material; SetMaterials or SetGrayscaleMaterials may then swap the materials. ToMesh
 * either fills the mesh or, when there are no vertices, updates only its colours and light, and
 * then raises Disposing, after which the object belongs to whoever listens. Clear makes it ready
 * for the next build.
 */
using System.Runtime.InteropServices;
using GameEngine.Graphics;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Map;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map;

/// <remarks>Its lists are made once and then only emptied: a warm build allocates nothing.</remarks>
public class MeshData(
    IGameConfigurationService? gameConfigurationService = null, ICoordinatesOffsetService? coordinatesOffsetService = null)
    : IMeshData
{
    /// <summary>A vertex in all lists.</summary>
    public const int VertexSize = 32;

    /// <summary>
    /// Has to stand above Empty: static fields are set in the order of the text, and Empty sizes
    /// its material array with this. The type also serves as an index, so its values must run from
    /// 0 without gaps.
    /// </summary>
    private static readonly int MaterialTypesCount = Enum.GetValues<ChunkletMaterialType>().Length;

    // By material type: the ascending order comes by itself.
    private readonly MaterialIndices?[] _materialIndices = new MaterialIndices?[MaterialTypesCount];
    /// <summary>
    /// The index lists of the materials in use, in order of type; place i becomes part i of the
    /// mesh. These are the entries' own lists, not copies.
    /// </summary>
    private readonly List<List<int>> _indices = [];
    private bool _isInitialized;
    private bool _isPrepared;
    /// <summary>
    /// The expected number of vertices. More are accepted, but the lists have to grow and Prepare
    /// may warn.
    /// </summary>
    private int _size;

    /// <summary>What builders answer when there is nothing to draw. Never written.</summary>
    public static readonly IMeshData Empty = CreateEmpty();

    public event Action<IMeshData>? Disposing;

    public List<Vector3> Vertices { get; private set; } = [];

    public List<Vector2> Uv { get; private set; } = [];

    public List<Vector2> Uv1 { get; } = [];

    public List<Color32> Colors { get; private set; } = [];

    public int PoolIndex { get; private set; }

    public int Shape { get; set; }

    private sealed class MaterialIndices
    {
        public readonly List<int> Indices = [];
        public IChunkletMaterial? ChunkletMaterial;
        public Material? Material;
    }

    /// <summary>
    /// Works once; later calls change neither size nor pool index. It replaces three lists, so
    /// references taken earlier no longer lead to the data.
    /// </summary>
    public void Initialize(int size, int poolIndex)
    {
        if (_isInitialized)
            return;
        _isInitialized = true;
        _size = size;
        PoolIndex = poolIndex;
        Vertices = new List<Vector3>(size);
        Uv = new List<Vector2>(size);
        Colors = new List<Color32>(size);
    }

    public List<int> GetIndices(IChunkletMaterial chunkletMaterial)
    {
        var entry = _materialIndices[(int)chunkletMaterial.Type] ??= new MaterialIndices();
        // The first material named for a type since Clear stays; another of the same type shares
        // its list. Naming one is enough to give the mesh a part, even if no index follows.
        if (entry.ChunkletMaterial == null)
        {
            entry.ChunkletMaterial = chunkletMaterial;
            entry.Material = chunkletMaterial.Material;
        }

        return entry.Indices;
    }

    /// <summary>
    /// Counts the room reserved, not the vertices present, at 12 + 8 + 8 + 4 bytes each: a capacity
    /// of 1000 gives 32000.
    /// </summary>
    public int GetSize() => Vertices.Capacity * VertexSize;

    /// <summary>
    /// Reaches only materials already named through GetIndices, so it belongs after the building
    /// and before ToMesh.
    /// </summary>
    public void SetMaterials(IMaterialResources materialResources, ChunkDangerType dangerType)
    {
        if (dangerType == ChunkDangerType.Safe)
            return;
        ReplaceMaterials(dangerType == ChunkDangerType.Dangerous
            ? static material => material.DangerousMaterial
            : static material => material.WarnMaterial);
    }

    public void SetGrayscaleMaterials(IMaterialResources materialResources) =>
        ReplaceMaterials(static material => material.GrayscaleMaterial);

    /// <summary>
    /// May be called ahead of ToMesh, whose own call then does nothing until Clear. Materials must
    /// all be named before, as later ones would be missing from the parts. The position serves only
    /// the warning.
    /// </summary>
    public void Prepare(Vector3i? position = null)
    {
        if (_isPrepared)
            return;
        if (_size < Vertices.Count)
            WarnAboutGrowth(position ?? new Vector3i(-1, -1, -1));
        _isPrepared = true;
        _indices.Clear();
        foreach (var entry in _materialIndices)
        {
            if (entry?.ChunkletMaterial != null)
                _indices.Add(entry.Indices);
        }
    }

    public bool ToMesh(Mesh mesh, Renderer? renderer, out int chunkletMaterialTypes)
    {
        chunkletMaterialTypes = 0;
        // Some builders name their material also when they only change the light: that says nothing about the mesh's parts.
        for (var type = 0; type < _materialIndices.Length && Vertices.Count > 0; type++)
        {
            // One bit for each type: types 0 and 2 give 5. Collected before the upload, since that
            // ends in Dispose and a listener may clear the entries.
            if (_materialIndices[type]?.ChunkletMaterial != null)
                chunkletMaterialTypes |= 1 << type;
        }

        return ToMesh(mesh, renderer);
    }

    public bool ToMesh(Mesh mesh, Renderer? renderer)
    {
        var fits = Vertices.Count == 0 ? TryUpdateLight(mesh) : Fill(mesh, renderer);
        // Hands the object back whether or not the data fitted, so the caller must not use it
        // afterwards.
        Dispose();
        return fits;
    }

    /// <summary>
    /// Turns around the origin, so the order with Translate matters. For (1, 0, 0), half a turn
    /// about Y and an offset of (1, 0, 0), rotating first gives (0, 0, 0), translating first (-2,
    /// 0, 0).
    /// </summary>
    public void Rotate(Quaternion rotation)
    {
        foreach (ref var vertex in CollectionsMarshal.AsSpan(Vertices))
            vertex = Vector3.Transform(vertex, rotation);
    }

    public void Translate(Vector3 offset)
    {
        foreach (ref var vertex in CollectionsMarshal.AsSpan(Vertices))
            vertex += offset;
    }

    /// <summary>
    /// Keeps the capacity of the lists and the entries themselves. An entry without a
    /// ChunkletMaterial counts as unused, which is why that field is reset too.
    /// </summary>
    public void Clear()
    {
        _isPrepared = false;
        Shape = 0;
        Vertices.Clear();
        Uv.Clear();
        Uv1.Clear();
        Colors.Clear();
        _indices.Clear();
        foreach (var entry in _materialIndices)
        {
            if (entry == null)
                continue;
            entry.Indices.Clear();
            entry.ChunkletMaterial = null;
            entry.Material = null;
        }
    }

    /// <summary>
    /// Frees nothing itself; what happens to the object is up to the listeners.
    /// </summary>
    public void Dispose() => Disposing?.Invoke(this);

    private static MeshData CreateEmpty()
    {
        var empty = new MeshData();
        empty.Initialize(16, 0);
        return empty;
    }

    private bool Fill(Mesh mesh, Renderer? renderer)
    {
        mesh.Clear();
        Prepare();
        mesh.SetVertices(CollectionsMarshal.AsSpan(Vertices));
        // The vertices must be set by now, because VertexCount is the measure for colours and
        // light. Colours that don't match are left out, and logged if a renderer is there to name.
        if (Colors.Count == mesh.VertexCount)
        {
            mesh.SetColors(CollectionsMarshal.AsSpan(Colors));
        }
        else if (Colors.Count > 0 && renderer != null)
        {
            Loggers.Map.Error(
                $"mesh.vertexCount: {mesh.VertexCount} Colors.Count: {Colors.Count} name: {renderer.SceneObject.Name}");
        }

        mesh.SetUVs(0, CollectionsMarshal.AsSpan(Uv));
        if (Uv1.Count == mesh.VertexCount)
            mesh.SetUVs(1, CollectionsMarshal.AsSpan(Uv1));
        // The parts must exist before SetTriangles can address them by number.
        mesh.SetSubMeshCount(_indices.Count);
        if (renderer != null)
            renderer.SharedMaterials = CollectMaterials();
        for (var i = 0; i < _indices.Count; i++)
            mesh.SetTriangles(CollectionsMarshal.AsSpan(_indices[i]), i);
        return true;
    }

    /// <summary>Both or none: colours and light belong together.</summary>
    private bool TryUpdateLight(Mesh mesh)
    {
        // Neither shape nor light means that nothing is to be seen, so the old mesh is emptied.
        if (Colors.Count == 0 && Uv1.Count == 0)
        {
            mesh.Clear();
            return true;
        }

        // Both counts are checked before anything is written: with 24 vertices, 24 colours and 20
        // light values the mesh stays as it was and the answer is false.
        if ((Colors.Count > 0 && Colors.Count != mesh.VertexCount) || (Uv1.Count > 0 && Uv1.Count != mesh.VertexCount))
            return false;
        if (Colors.Count > 0)
            mesh.SetColors(CollectionsMarshal.AsSpan(Colors));
        if (Uv1.Count > 0)
            mesh.SetUVs(1, CollectionsMarshal.AsSpan(Uv1));
        return true;
    }

    private void ReplaceMaterials(Func<IChunkletMaterial, Material> choose)
    {
        foreach (var entry in _materialIndices)
        {
            // Chooses from the ChunkletMaterial, not from the present Material, so the last
            // replacement wins.
            if (entry?.ChunkletMaterial != null)
                entry.Material = choose(entry.ChunkletMaterial);
        }
    }

    /// <summary>The renderer keeps the array, so every mesh gets one of its own.</summary>
    private Material[] CollectMaterials()
    {
        var materials = new Material[_indices.Count];
        var i = 0;
        // The same walk and condition as in Prepare, so that material i belongs to part i.
        foreach (var entry in _materialIndices)
        {
            if (entry?.ChunkletMaterial != null)
                materials[i++] = entry.Material!;
        }

        return materials;
    }

    private void WarnAboutGrowth(Vector3i position)
    {
        if (gameConfigurationService?.Configuration is not { LogMeshErrors: true })
            return;
        // Logged in the server's positions, like the map's own borders.
        var serverPosition = coordinatesOffsetService?.RemoveOffset(position) ?? position;
        Loggers.Map.Error(
            $"Increase MeshData: {serverPosition} size [initialize size: {_size} current size: {Vertices.Count}]");
    }
}
