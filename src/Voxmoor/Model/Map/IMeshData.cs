using GameEngine.Graphics;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map;

/// <summary>
/// The vertices that builders write and the main thread copies into a mesh. It has one owner at a time: the thread that
/// builds, then the main thread, which gives it back with <see cref="ToMesh(Mesh, Renderer?)"/> or <see cref="Dispose"/>.
/// </summary>
public interface IMeshData
{
    /// <summary>Its owner is done with it.</summary>
    event Action<IMeshData>? Disposing;

    /// <summary>In blocks, from the chunklet's corner or the mesh's own origin.</summary>
    List<Vector3> Vertices { get; }

    List<Vector2> Uv { get; }

    /// <summary>Block light and sky light, 0 to 1.</summary>
    List<Vector2> Uv1 { get; }

    /// <summary>The tint; its alpha is brightness.</summary>
    List<Color32> Colors { get; }

    /// <summary>The size class that it belongs to.</summary>
    int PoolIndex { get; }

    /// <summary>Stands for the cells that were drawn: new light fits only a mesh of the same ones.</summary>
    int Shape { get; set; }

    /// <summary>Counts only once.</summary>
    void Initialize(int size, int poolIndex);

    /// <summary>The triangles that are drawn with a material.</summary>
    List<int> GetIndices(IChunkletMaterial chunkletMaterial);

    /// <summary>In bytes, as far as it has grown.</summary>
    int GetSize();

    void SetMaterials(IMaterialResources materialResources, ChunkDangerType dangerType);

    void SetGrayscaleMaterials(IMaterialResources materialResources);

    /// <summary>Fixes the order of the mesh's parts: ascending by material type.</summary>
    /// <param name="position">Names the chunklet in a warning.</param>
    void Prepare(Vector3i? position = null);

    /// <summary>
    /// Fills a mesh and gives the data back. Without positions only the colours and the light change, and only when they
    /// fit the mesh.
    /// </summary>
    /// <returns>False when they don't: the chunklet has to be built in full.</returns>
    bool ToMesh(Mesh mesh, Renderer? renderer);

    /// <param name="chunkletMaterialTypes">
    /// Bit i for each <see cref="ChunkletMaterialType"/> i in use; 0 when only the light changes.
    /// </param>
    bool ToMesh(Mesh mesh, Renderer? renderer, out int chunkletMaterialTypes);

    void Rotate(Quaternion rotation);

    void Translate(Vector3 offset);

    void Clear();

    void Dispose();
}
