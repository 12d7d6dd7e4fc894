/*
 * Plays one bolt of lightning as a particle effect, shaped by the server's record. Initialize
 * limits the stroke count and the ticks, chooses the part of the picture and starts the particles.
 * DelayTimeBeforeRemoval is read from the lifetime set there, so it holds for this bolt only after
 * Initialize.
 */
using GameEngine.Particles;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Its picture has up to four strokes above each other, in two kinds.</remarks>
public sealed class LightningEntityView(
    [Resource("Entity/Lightning", ScenePath = MapEntityViewManager.LightningEntitiesHolderName)] TestableSceneObject obj, ILightningEntity model,
    IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
    : MapEntityView(obj, model, eventService, movementInterpolator, materialResources), ILightningEntityView
{
    private const int MaxStrikes = 4;
    private const int MaxTicks = 200;

    [Specify("Lightning")] private readonly ParticleSystem _lightningParticleSystem = null!;
    [Specify("Lightning")] private readonly ParticleRenderer _lightningRenderer = null!;

    /// <summary>
    /// In milliseconds: a factor of 0.5 gives 500.
    /// </summary>
    public override int DelayTimeBeforeRemoval => (int)(_lightningParticleSystem.LifetimeFactor * 1000);

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        Renderer = _lightningRenderer;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        var lightning = mapEntity.Lightning ?? new pLightning();
        // The picture has no more than four strokes and needs at least one, so 0 becomes 1 and 9
        // becomes 4.
        var strikes = Math.Clamp(lightning.StrikesCount, 1, MaxStrikes);
        var ticks = Math.Clamp(lightning.Ttl, 1, MaxTicks);
        _lightningRenderer.SheetRows = strikes;
        // Half the width and a quarter of the height for each stroke: 3 strokes show 0.75 of the
        // height. Even ticks take the left half, odd ones the right.
        _lightningRenderer.Properties.SetVector(
            GameEngine.Graphics.ShaderProperty.MainTexScaleOffset, new Vector4(0.5f, strikes * 0.25f, ticks % 2 == 0 ? 0 : 0.5f, 0));
        _lightningParticleSystem.LifetimeFactor = (float)ticks / TimeController.TickPerSecond;
        _lightningParticleSystem.Play();
    }

    /// <summary>
    /// The bolt stays where it was placed, so moves are refused.
    /// </summary>
    public override bool MoveTo(EntityMove move) => false;

    public override void SetLight(Color color)
    {
    }
}
