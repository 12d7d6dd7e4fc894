/*
 * Wraps a cloud's scene object, so that its owner can place it, move it in its parent's space and
 * reach its mesh. Destroy takes the mesh along with the object.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;

namespace Voxmoor.View.Environment;

public interface ICloudSceneObject : ITestableComponent
{
    Vector3 LocalPosition { get; set; }

    Mesh Mesh { get; }

    MeshRenderer Renderer { get; }

    void Translate(float x, float y, float z);

    /// <summary>With its mesh.</summary>
    new void Destroy();
}

public class CloudSceneObject([Resource("Environment/Cloud")] TestableSceneObject obj) : TestableComponent(obj), ICloudSceneObject
{
    [Specify] public MeshRenderer Renderer { get; private set; } = null!;

    public Mesh Mesh => Renderer.Mesh!;

    public Vector3 LocalPosition
    {
        get => Obj.Transform.LocalPosition;
        set => Obj.Transform.LocalPosition = value;
    }

    public void Translate(float x, float y, float z) => LocalPosition += new Vector3(x, y, z);

    public override void Destroy()
    {
        // The mesh is reached through the renderer, so it goes first, while the renderer still
        // exists.
        Mesh.Destroy();
        base.Destroy();
    }
}
