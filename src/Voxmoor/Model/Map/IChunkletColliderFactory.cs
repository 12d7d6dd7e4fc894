/*
 * Lends out scene objects that carry a chunklet's mesh as collider, and takes them back through
 * PutChunkletCollider.
 */
using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.View.Map;

namespace Voxmoor.Model.Map;

public interface IChunkletColliderFactory : IReleasable
{
    IChunkletColliderSceneObject CreateChunkletCollider(Mesh mesh, Vector3i chunkletPosition);

    void PutChunkletCollider(IChunkletColliderSceneObject chunkletCollider);
}
