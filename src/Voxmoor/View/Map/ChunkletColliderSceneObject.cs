/*
 * Gives a pooled scene object a collider that uses a mesh made elsewhere. SetMesh assigns the mesh
 * and moves the object to the chunklet's corner.
 */
using GameEngine.Graphics;
using GameEngine.Physics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

public class ChunkletColliderSceneObject : RuntimeInstantiatedItem, IChunkletColliderSceneObject
{
    private readonly MeshCollider _meshCollider;
    private readonly ITransform? _defaultParent;

    public ChunkletColliderSceneObject(TestableSceneObject obj) : base(obj)
    {
        _meshCollider = ((EngineSceneObject)obj).obj.AddComponent<MeshCollider>();
        _defaultParent = obj.Transform.Parent;
    }

    public void SetMesh(Mesh colliderMesh, Vector3i chunkletPosition)
    {
        _meshCollider.Mesh = colliderMesh;
        // Chunklet positions count chunklets, not blocks, so all three axes are scaled by the same
        // edge length.
        Obj.Transform.Position = (System.Numerics.Vector3)(chunkletPosition * Chunklet.SizeX);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Only the reference is dropped: the mesh is shared and isn't this object's to destroy.
        _meshCollider.Mesh = null;
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
