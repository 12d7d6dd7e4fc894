using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Model.Map;

namespace Voxmoor.Controller.Map;

// Meshes and materials.
public partial interface IChunkletsController : IReleasable
{
    /// <summary>A chunklet shows its present cells. On the main thread.</summary>
    event Action<Vector3i>? ChunkletBuilt;

    /// <summary>Whether a chunklet shows everything that it has to show.</summary>
    event Action<Vector3i, bool>? ChunkletVisibilityChanged;

    /// <summary>Has a chunklet built again. Any thread may call it.</summary>
    void SetChunkletDirty(IChunklet chunklet, DirtyStatus dirtyStatus);

    /// <summary>
    /// A block came or went that hides what is behind it. Where chunklets meet at it, they keep their meshes until all of them
    /// have new ones. On the main thread.
    /// </summary>
    /// <returns>For the call that ends the change; empty within a chunklet.</returns>
    IReadOnlyList<IChunklet> BeginBorderChange(Vector3i worldPosition);

    /// <summary>After the chunklets around the change have been marked.</summary>
    void EndBorderChange(IReadOnlyList<IChunklet> chunklets);

    /// <summary>Forgets all builds that wait or were cut off.</summary>
    void ClearBuildQueue();

    /// <summary>Begins a map.</summary>
    void Initialize(int loadRadius, Vector3i playerChunkletPosition);

    /// <summary>Ends the map.</summary>
    void Destroy();

    void ResizeMap(uint loadDiameter);

    void DisposeChunklet(IChunklet chunklet);

    Mesh? GetChunkletMesh(Vector3i chunkletPosition);

    /// <summary>Chooses simpler materials for what is far from the player.</summary>
    void UpdateLOD(Vector3i playerChunkletPosition);

    /// <summary>After a column's danger or renter has changed.</summary>
    void SetChunkMaterial(IChunk chunk);

    /// <summary>Turns all columns gray that the player hasn't rented, or back.</summary>
    void HighlightPlayersRentedChunks(bool enable);
}
