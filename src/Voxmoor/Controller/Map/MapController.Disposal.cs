using Voxmoor.Model.Map;
using Voxmoor.View.Map;

namespace Voxmoor.Controller.Map;

// How columns go, and what a lost connection leaves behind.
public partial class MapController
{
    private readonly Dictionary<Vector3i, IChunkletColliderSceneObject> _colliders = [];
    private bool _isInitialBuildInterrupted;

    public event Action<Vector3i, bool>? ChunkletDisposed;
    public event Action<Vector2i>? ChunkDisposed;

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
        if (_chunkContentProvider.PendingChunksCount > 0 || IsAllChunksBuilt)
            return;
        // All chunks had come, but not all were built. They are loaded again, and each is built when it comes.
        _isInitialBuildInterrupted = true;
        StopListeningToProvider();
        _pendingChunkletsCount = 0;
    }

    public void RestoreSessionProcess()
    {
        _isConnectionLost = false;
        // Work that the end of the connection has cut off would never be finished.
        _chunkletsController.ClearBuildQueue();
        if (_isInitialBuildInterrupted)
            ListenToProvider(isInitial: false);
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

    private void DisposeChunk(IChunk chunk, bool clearEnemy)
    {
        if (chunk.IsStub || chunk.Chunklets is not { } chunklets)
            return;
        // The player is moved while his first land is built.
        _isInitialBuildInterrupted |= !IsAllChunksBuilt && _pendingChunkletsCount > 0;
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
