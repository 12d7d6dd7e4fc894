using System.Collections.Concurrent;
using GameEngine.Graphics;
using Voxmoor.Model.Particles;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

/// <summary>
/// One cube of 16 cells of a column: what is meshed, drawn and culled at once. It holds no cells. Its position counts
/// chunklets.
/// </summary>
public interface IChunklet
{
    /// <summary>Its position, and whether everything that it has to show is shown.</summary>
    event Action<Vector3i, bool>? VisibleStateChanged;

    /// <summary>None until the first build.</summary>
    IChunkletSceneObject? ChunkletGO { get; }

    int EmptyBlocksCount { get; set; }

    /// <summary>The surface of the land runs through it.</summary>
    bool HasBlockOnHeightMap { get; set; }

    /// <summary>Has so many vertices that distant creatures on it aren't animated.</summary>
    bool HasComplexMesh { get; }

    /// <summary>Has to be built again when its neighbours are loaded.</summary>
    bool HasStubNeighbor { get; set; }

    bool IsAllBlocksEmpty { get; }

    bool IsBuilding { get; set; }

    /// <summary>Counts its builds, so that the result of an old one is known.</summary>
    int BuildNumber { get; set; }

    /// <summary>Builds that have failed in a row.</summary>
    int FailedBuilds { get; set; }

    bool IsBuilt { get; }

    bool IsDisposed { get; }

    bool IsInFrustum { get; }

    /// <summary>Every cell is fully opaque.</summary>
    bool IsSolid { get; }

    bool IsStub { get; }

    Mesh? Mesh { get; }

    /// <summary>What its cells give off, by their place in the column.</summary>
    ConcurrentDictionary<Vector3i, ParticleProperty> ParticleBlocks { get; }

    Vector3i Position { get; }

    /// <summary>The build that it waits for.</summary>
    DirtyStatus QueuedDirtyStatus { get; set; }

    int SolidBlocksCount { get; set; }

    void Disable();

    void Dispose();

    void SetChunkletSceneObject(IChunkletSceneObject chunkletSceneObject);

    /// <param name="materials">One for each part of the mesh.</param>
    void SetMaterials(Material[] materials);

    bool TrySetMesh(IMeshData meshData);

    void UpdateVisibility(in Frustum frustum);
}
