using Testables;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Game.Shared;

/// <summary>A view that waits in a pool while nobody needs it: active in use, inactive and parked in between.</summary>
public abstract class RuntimeInstantiatedItem(TestableSceneObject obj) : TestableComponent(obj), IPoolable, IReleasable
{
    /// <summary>Places it anew.</summary>
    public void Initialize(ITransform? parent, string objectName)
    {
        var transform = Obj.Transform;
        transform.Parent = parent;
        transform.LocalPosition = Vector3.Zero;
        transform.Rotation = Quaternion.Identity;
        transform.LocalScale = Vector3.One;
        Obj.name = objectName;
        Enabled = true;
    }

    public virtual void OnGetFromPool() => Enabled = true;

    public virtual void OnPutToPool()
    {
        Enabled = false;
        Obj.Transform.Parent = GetPoolParent();
    }

    public virtual IList<IReleasable> Release()
    {
        Obj.Destroy();
        return [];
    }

    /// <summary>Where it waits; none for the top of the scene.</summary>
    protected virtual ITransform? GetPoolParent() => null;
}
