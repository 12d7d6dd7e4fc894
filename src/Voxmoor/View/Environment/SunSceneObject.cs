using GameEngine.Graphics;
using GameEngine.Maths;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.View.Environment;

public interface ISunSceneObject : IEnvironmentSceneObject
{
    Vector3 LocalScale { get; set; }

    MeshRenderer MeshRenderer { get; }

    void SetColor(Color32 color);
}

public class SunSceneObject([Resource("Environment/Sun", ScenePath = SkyPath.Root)] TestableSceneObject obj)
    : EnvironmentSceneObject(obj), ISunSceneObject
{
    [Specify] public MeshRenderer MeshRenderer { get; private set; } = null!;

    public Vector3 LocalScale
    {
        get => Obj.Transform.LocalScale;
        set => Obj.Transform.LocalScale = value;
    }

    public void SetColor(Color32 color) => MeshRenderer.SharedMaterial!.Color = color;

    public override IList<IReleasable> Release()
    {
        Obj.Destroy();
        return base.Release();
    }
}
