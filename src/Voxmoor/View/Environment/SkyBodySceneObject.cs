/*
 * Adds scale and a renderer to a placed sky object, for the sun and moon to build on.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;

namespace Voxmoor.View.Environment;

/// <summary>The sun or the moon.</summary>
public interface ISkyBodySceneObject : IEnvironmentSceneObject
{
    Vector3 LocalScale { get; set; }

    MeshRenderer MeshRenderer { get; }
}

public abstract class SkyBodySceneObject(TestableSceneObject obj) : EnvironmentSceneObject(obj), ISkyBodySceneObject
{
    [Specify] public MeshRenderer MeshRenderer { get; private set; } = null!;

    public Vector3 LocalScale
    {
        get => Obj.Transform.LocalScale;
        set => Obj.Transform.LocalScale = value;
    }

    /// <summary>
    /// Destroys the scene object itself and hands on the base's list, which is empty, so the caller
    /// has nothing further to release.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        Obj.Destroy();
        return base.Release();
    }
}
