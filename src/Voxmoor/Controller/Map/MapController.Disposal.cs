/*
 * Takes columns apart and keeps the colliders made from chunklet meshes. DisposeChunks picks the
 * columns that the map's array still holds and passes each to DisposeChunk, which SetChunk also
 * calls for one that arrived too late. ProcessConnectionLost drops the waiting builds and sets the
 * flag at which EndRound stops asking for missing chunks.
 */
using Voxmoor.Model.Map;
using Voxmoor.View.Map;

namespace Voxmoor.Controller.Map;

// How columns go, and what a lost connection leaves behind.
public partial class MapController
{
    private readonly Dictionary<Vector3i, IChunkletColliderSceneObject> _colliders = [];

    public event Action<Vector3i, bool>? ChunkletDisposed;
    public event Action<Vector2i>? ChunkDisposed;

    /// <summary>
    /// Does nothing while the chunklet has no mesh, so a caller that comes too early has to call
    /// again. A position that has a collider keeps it.
    /// </summary>
    public void CreateCollider(Vector3i chunkletPosition)
    {
        if (!_colliders.ContainsKey(chunkletPosition) && _chunkletsController.GetChunkletMesh(chunkletPosition) is { } mesh)
            _colliders[chunkletPosition] = _chunkletColliderFactory.CreateChunkletCollider(mesh, chunkletPosition);
    }

    public void DeleteCollider(Vector3i chunkletPosition)
    {
        if (_colliders.Remove(chunkletPosition, out var collider))
            _chunkletColliderFactory.PutChunkletCollider(collider);
    }

    public void ProcessConnectionLost()
    {
        SkipSubscriptionChunks = false;
        _isConnectionLost = true;
        _chunkletsController.ClearBuildQueue();
    }

    public void RestoreSessionProcess()
    {
        // Work that the end of the connection has cut off would never be finished.
        _chunkletsController.ClearBuildQueue();
    }

    private void DisposeChunks(IEnumerable<Vector2i> positions, bool clearEnemy)
    {
        // Also columns that wait for new cells: they may still show the old ones.
        var chunks = _map.Chunks;
        foreach (var position in positions)
        {
            if (chunks.Bounds.Contains(position) && chunks.Get(position) is { } chunk)
                DisposeChunk(chunk, clearEnemy);
        }
    }

    /// <summary>
    /// Stubs and columns without chunklets are left alone and raise no event. The chunklets go
    /// first, each with its own event; ChunkDisposed follows when the column itself has been
    /// disposed.
    /// </summary>
    private void DisposeChunk(IChunk chunk, bool clearEnemy)
    {
        if (chunk.IsStub || chunk.Chunklets is not { } chunklets)
            return;
        foreach (var chunklet in chunklets)
        {
            if (_portalBuilder.IsPortalOnChunklet(chunklet.Position))
                _portalBuilder.DeactivatePortal();
            _chunkletsController.DisposeChunklet(chunklet);
            ChunkletDisposed?.Invoke(chunklet.Position, clearEnemy);
        }

        chunk.IsReady = false;
        chunk.Dispose();
        ChunkDisposed?.Invoke(chunk.Position);
    }
}
