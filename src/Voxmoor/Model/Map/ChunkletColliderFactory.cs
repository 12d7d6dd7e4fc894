/*
 * Lends out pooled colliders: CreateChunkletCollider takes one and gives it a mesh and a position,
 * PutChunkletCollider brings it back, and Release puts back all that are still out before it hands
 * the pool over.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

public class ChunkletColliderFactory(Container kernel) : IChunkletColliderFactory
{
    /// <summary>
    /// The look radius is read once, here, and counts as a square of columns: radius 2 gives 5 * 5
    /// = 25.
    /// </summary>
    private readonly SceneObjectPool<IChunkletColliderSceneObject> _chunkletColliderPool =
        new(kernel, 0, (uint)Math.Pow(2 * Prefs.ChunkletLookRadius.Value + 1, 2));

    public IChunkletColliderSceneObject CreateChunkletCollider(Mesh mesh, Vector3i chunkletPosition)
    {
        var chunkletCollider = _chunkletColliderPool.Get()!;
        chunkletCollider.SetMesh(mesh, chunkletPosition);
        return chunkletCollider;
    }

    public void PutChunkletCollider(IChunkletColliderSceneObject chunkletCollider) =>
        _chunkletColliderPool.Put(chunkletCollider);

    public IList<IReleasable> Release()
    {
        _chunkletColliderPool.PutAll();
        return [_chunkletColliderPool];
    }
}
