using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Interface;

namespace Voxmoor.View.SFX;

/// <summary>Particles that show a tiny part of a block's picture.</summary>
public abstract class CrumbsView : TestableComponent, IReleasable
{
    private readonly Vector2 _size;

    /// <param name="size">How much of the atlas each shows, in both directions.</param>
    protected CrumbsView(TestableSceneObject obj, float size) : base(obj)
    {
        var sceneObject = ((EngineSceneObject)obj).obj;
        System = sceneObject.GetComponent<ParticleSystem>()!;
        Renderer = sceneObject.GetComponent<ParticleRenderer>()!;
        Transform = sceneObject.Transform;
        _size = new Vector2(size);
    }

    protected ParticleSystem System { get; }
    protected Transform Transform { get; }
    private ParticleRenderer Renderer { get; }

    public void UpdateMaterial(Material material) => Renderer.SharedMaterial = material;

    public IList<IReleasable> Release()
    {
        Obj.Destroy();
        return [];
    }

    protected void Show(Vector2 textureOffset, Color color)
    {
        // For this renderer alone: the material belongs to all.
        Renderer.Properties.SetVector("_MainTex_ST", new Vector4(_size, textureOffset.X, textureOffset.Y));
        System.StartColor = color;
    }
}
