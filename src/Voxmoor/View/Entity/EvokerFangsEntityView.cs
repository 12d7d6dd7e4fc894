/*
 * Shows a pooled set of fangs whose bite begins as soon as it is initialised. Initialize plays the
 * attack sound, turns on the magic particles and books a delayed call that turns them off again.
 * That call is booked under this view as its target, so OnPutToPool can cancel it before the view
 * is reused. Visibility handlers are attached in the constructor and stay through every stay in
 * the pool.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Jaws that snap out of the ground.</remarks>
public sealed class EvokerFangsEntityView : LivingMapEntityView, IEvokerFangsEntityView
{
    /// <summary>
    /// Field initialisers run before the base constructor, so these nulls don't overwrite what is
    /// set there. The constructor body already relies on the fields being filled.
    /// </summary>
    [Specify("Model")] private readonly Animator _animator = null!;
    [Specify("Model/Fang")] private readonly SkinnedRenderer _modelRenderer = null!;
    [Specify("Model/Fang")] private readonly VisibilityChecker _visibilityChecker = null!;

    public EvokerFangsEntityView(
        [Resource("Entity/EvokerFangs", ScenePath = MapEntityViewManager.EvokerFangsHolderName)] TestableSceneObject obj, IEvokerFangsEntity model,
        IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
        : base(obj, model, eventService, movementInterpolator, materialResources)
    {
        Renderer = _modelRenderer;
        _visibilityChecker.Visible += VisibilityCheckerOnVisible;
        _visibilityChecker.Invisible += VisibilityCheckerOnInvisible;
    }

    public override int DelayTimeBeforeRemoval => 500;

    protected override Animator Animator => _animator;
    protected override string TextureName => "Fangs";

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        CheckVisibility();
        PlaySound(MobSpecificAudioType.EvokerFangsAttack);
        ActiveParticles |= EntityParticleType.FangsMagic;
        // DurationMs is in milliseconds and the tween takes seconds, so 800 would become 0.8.
        // Clearing the one flag leaves other active particles alone.
        Tweens.Call(EntityParticleType.FangsMagic.DurationMs() / 1000f, () => ActiveParticles &= ~EntityParticleType.FangsMagic).SetTarget(this);
    }

    public override void OnPutToPool()
    {
        // A pending call would otherwise switch off the particles of the next fangs shown by this
        // view, perhaps too early.
        Tweens.Kill(this);
        base.OnPutToPool();
    }
}
