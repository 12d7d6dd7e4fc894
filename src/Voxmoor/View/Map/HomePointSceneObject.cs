/*
 * Marks a point in the world with a pooled object, which Init moves to the point plus
 * Block.HalfOne and then enables.
 */
using Testables;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

public class HomePointSceneObject([Resource("Game/HomePoint")] TestableSceneObject obj)
    : RuntimeInstantiatedItem(obj), IHomePointSceneObject
{
    /// <summary>
    /// Read at construction, before the object can be moved under another parent.
    /// </summary>
    private readonly ITransform? _defaultParent = obj.Transform.Parent;

    public void Init(Vector3 point)
    {
        Obj.Transform.Position = point + Block.HalfOne;
        Enabled = true;
    }

    // Enabled by its initialization.
    public override void OnGetFromPool()
    {
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
