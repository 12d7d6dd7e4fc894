using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.View.Environment;

public interface IMoonSceneObject : IEnvironmentSceneObject
{
    Vector3 LocalScale { get; set; }

    MeshRenderer MeshRenderer { get; }
}

public class MoonSceneObject([Resource("Environment/Moon", ScenePath = SkyPath.Root)] TestableSceneObject obj)
    : EnvironmentSceneObject(obj), IMoonSceneObject
{
    [Specify] public MeshRenderer MeshRenderer { get; private set; } = null!;

    public Vector3 LocalScale
    {
        get => Obj.Transform.LocalScale;
        set => Obj.Transform.LocalScale = value;
    }

    public override IList<IReleasable> Release()
    {
        Obj.Destroy();
        return base.Release();
    }
}
