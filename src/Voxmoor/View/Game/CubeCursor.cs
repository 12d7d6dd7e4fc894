/*
 * A pooled cube that looks like whatever material it is given, and lets go of it on return to the
 * pool.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Game;

public sealed class CubeCursor([Resource("Map/CubeCursor")] TestableSceneObject obj) : RuntimeInstantiatedItem(obj), ICubeCursor
{
    [Specify] private readonly MeshRenderer _meshRenderer = null!;

    /// <summary>
    /// The material is shared, so later changes to its texture offset show here too.
    /// </summary>
    public void SetMaterial(Material? material) => _meshRenderer.SharedMaterial = material;

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        SetMaterial(null);
    }
}
