using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>Lets loose parts, such as the remains of mobs, lie on a chunklet. Players and mobs don't use it.</summary>
public interface IChunkletColliderSceneObject : IPoolable, ITestableComponent, IReleasable
{
    /// <param name="colliderMesh">The mesh that the chunklet shows; it stays shared.</param>
    void SetMesh(Mesh colliderMesh, Vector3i chunkletPosition);
}
