/*
 * Dresses one piece on a body: mesh, material, light, outline and texture part go to Renderer,
 * while a second renderer for particles gets its own mesh and material where there is one. The
 * main material is looked up by material type and feature mask, so a change to either through its
 * setter ends in UpdateMaterial. That needs the resources from Construct; before the injection it
 * does nothing and the values are only stored.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Scene;
using Voxmoor.View.Materials;
using Zorv.View;

namespace Voxmoor.View.Game.Toolbox.ArmorWindow.Components;

/// <summary>A piece of armour or a tool on a body. Its renderer's name tells which mesh belongs there.</summary>
public class ArmorModelTemplate : BaseTemplate
{
    private IMaterialResources? _materialResources;
    private MaterialFeature _materialFeature;
    private EntityMaterialType _materialType;

    public MeshRenderer Renderer = null!;

    /// <summary>What glows around the piece; not all have it.</summary>
    public MeshRenderer? ParticleRenderer;

    public SceneObject Obj => SceneObject;

    public EntityMaterialType MaterialType
    {
        get => _materialType;
        set
        {
            _materialType = value;
            UpdateMaterial();
        }
    }

    [Inject]
    public void Construct(IMaterialResources materialResources)
    {
        _materialResources = materialResources;
        // Goes through the setter, so that features set before the injection take effect now; a
        // type set earlier gives way to Opaque.
        MaterialType = EntityMaterialType.Opaque;
        SetLight(Color.White);
    }

    public void SetMaterialFeatureMask(MaterialFeature mask, bool state)
    {
        _materialFeature.SetMask(mask, state);
        UpdateMaterial();
    }

    public void UpdateMaterial()
    {
        if (_materialResources is { } resources)
            Renderer.SharedMaterial = resources.GetToolArmorMaterial(_materialType, _materialFeature);
    }

    public void SetLight(Color light) => Renderer.SetColor(light);

    public void SetColor(Color color) => Renderer.SetAddColor(color);

    public void SetOutlineColor(Color color) => Renderer.SetOutlineColor(color);

    public void SetOutlineWidth(float width) => Renderer.SetOutlineWidth(width);

    /// <summary>A zero rectangle changes nothing.</summary>
    public void SetTextureRect(Rect rect)
    {
        // Scale goes first, then offset: a rectangle at (0.5, 0.25) sized 0.125 by 0.125 gives
        // (0.125, 0.125, 0.5, 0.25).
        if (rect != default)
            Renderer.SetTextureScaleOffset(new Vector4(rect.Width, rect.Height, rect.X, rect.Y));
    }

    /// <summary>
    /// Without a ParticleRenderer the second mesh is ignored.
    /// </summary>
    public void SetMesh(Mesh? mesh, Mesh? particleMesh)
    {
        Renderer.Mesh = mesh;
        if (ParticleRenderer is { } particles)
            particles.Mesh = particleMesh;
    }

    public void SetParticleMaterial(Material? material)
    {
        if (ParticleRenderer is { } particles)
            particles.SharedMaterial = material;
    }

    public void SetLayer(int layer)
    {
        SceneObject.Layer = layer;
        if (ParticleRenderer is { } particles)
            particles.SceneObject.Layer = layer;
    }
}
