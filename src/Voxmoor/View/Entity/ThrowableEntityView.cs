/*
 * Shows a thrown thing as a flat picture cut from the block textures, and swaps it for a particle
 * burst when its movement ends. Initialize shows the picture again and gives it and the particles
 * the same material and texture. While the burst plays, the base class gets no updates.
 * OnPutToPool stops and clears the particles, so that nothing of the burst is left for the next
 * use.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>A picture that bursts where it hits.</remarks>
public abstract class ThrowableEntityView(
    TestableSceneObject obj, IMapEntity modelEntity, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator,
    IMaterialResources materialResources)
    : ProjectileEntityView(obj, modelEntity, eventService, movementInterpolator, materialResources), IThrowableEntityView
{
    [Specify("Model")] private readonly SceneObject _sceneObject = null!;
    [Specify("Model")] private readonly Renderer _modelRenderer = null!;
    [Specify("Particle")] private readonly ParticleSystem _particle = null!;
    [Specify("Particle")] private readonly ParticleRenderer _particleRenderer = null!;

    /// <summary>The flight that is still to be shown, and the burst.</summary>
    public override int DelayTimeBeforeRemoval =>
        (int)(MathU.Max(0, TicksSinceShot - ElapsedTicks) * TimeController.MillisecondsPerTick + _particle.Duration * 1000);

    /// <summary>In the block atlas.</summary>
    protected abstract string TextureName { get; }

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Chosen before base.Initialize, so the base class already has the picture's renderer to
        // work with.
        Renderer = _modelRenderer;
        // A reused view may still be hidden from its last hit, as OnMovementCompleted switches the
        // picture off.
        _sceneObject.SetActive(true);
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        SetMaterial();
        SetTexture();
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // The burst has a renderer of its own and is given the same light here.
        _particleRenderer.Properties.SetColor(ShaderProperty.Color, color);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _particle.Stop();
        _particle.Clear();
    }

    protected virtual void SetMaterial()
    {
        var material = MaterialResources.GetBlockItemsMaterial(EntityMaterialType.Transparent2Side, MaterialFeature.None);
        _modelRenderer.SharedMaterial = material;
        _particleRenderer.SharedMaterial = material;
    }

    protected virtual void SetTexture()
    {
        // Size goes into the first two numbers and position into the last two. A rect of size
        // 0.125 at (0.5, 0.25) gives the particles size 0.0625 at (0.53125, 0.28125), which is its
        // central quarter.
        var rect = MaterialResources.GetBlockTextureRect(TextureName);
        _modelRenderer.SetTextureScaleOffset(new Vector4(rect.Width, rect.Height, rect.X, rect.Y));
        // The middle of the picture.
        _particleRenderer.Properties.SetVector(
            ShaderProperty.MainTexScaleOffset,
            new Vector4(rect.Width / 2, rect.Height / 2, rect.X + rect.Width / 4, rect.Y + rect.Height / 4));
    }

    protected override void OnMovementCompleted()
    {
        base.OnMovementCompleted();
        // Checked after the base call: a view that is not initialised by then keeps its picture
        // and plays no burst.
        if (!IsInitialized)
            return;
        _sceneObject.SetActive(false);
        // A burst under way is not started again.
        if (!_particle.IsPlaying)
            _particle.Play();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        if (!_particle.IsPlaying)
            base.EngineEventServiceOnUpdate();
    }
}
