/*
 * Wraps a star's scene object, with its scale and mesh open to the code that builds the star
 * field; place and direction come from EnvironmentSceneObject.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;

namespace Voxmoor.View.Environment;

/// <summary>A star while the star field is made.</summary>
public interface IStarSceneObject : IEnvironmentSceneObject
{
    Vector3 LocalScale { get; set; }

    Mesh Mesh { get; }

    void Destroy();
}

public class StarSceneObject([Resource("Environment/Star")] TestableSceneObject obj) : EnvironmentSceneObject(obj), IStarSceneObject
{
    [Specify] private readonly MeshRenderer _meshRenderer = null!;

    /// <summary>
    /// Expects the renderer to have a mesh.
    /// </summary>
    public Mesh Mesh => _meshRenderer.Mesh!;

    public Vector3 LocalScale
    {
        get => Obj.Transform.LocalScale;
        set => Obj.Transform.LocalScale = value;
    }
}
