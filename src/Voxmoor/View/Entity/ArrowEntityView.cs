/*
 * Shows an arrow from launch until it goes back to the pool. Initialize takes the item stack that
 * the arrow yields when collected and starts the potion and trail particles, while
 * UpdateEntityInfo applies later changes from the server. The stuck and pickable flags live in the
 * model and not in the view. When the flight ends, OnMovementCompleted decides whether the arrow
 * stays visible and whether the base completion runs, and OnPutToPool clears what the next arrow
 * must not inherit.
 */
using GameEngine.Graphics;
using GameEngine.Particles;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Sticks in blocks. May burn, trail and carry a potion.</remarks>
public sealed class ArrowEntityView : ProjectileEntityView, IArrowEntityView
{
    [Specify("Model")] private readonly Renderer _modelRenderer = null!;
    [Specify("Particles/BurningQuad")] private readonly SceneObject _burningQuad = null!;
    [Specify("Particles/EffectParticle")] private readonly ParticleSystem _effectParticle = null!;
    [Specify("Particles/TrailParticle")] private readonly ParticleSystem _trailParticle = null!;

    private readonly IArrowEntity _arrowEntity;

    public ArrowEntityView(
        [Resource("Entity/Arrow", ScenePath = MapEntityViewManager.ArrowItemsHolderName)] TestableSceneObject obj, IArrowEntity model,
        IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
        : base(obj, model, eventService, movementInterpolator, materialResources)
    {
        _arrowEntity = model;
        // Has to follow the base constructor call: field initialisers run before that call, so the
        // null set there cannot overwrite anything the base constructor puts in the field.
        Renderer = _modelRenderer;
    }

    protected override bool IsStuck
    {
        get => _arrowEntity.IsStuck;
        set => _arrowEntity.IsStuck = value;
    }

    public void Initialize(pMapEntity mapEntity, ItemStack itemStack, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        Initialize(mapEntity, movesIntervalMs, soundPlayer);
        CheckVisibility();
        _arrowEntity.PickableItem.ItemStack = itemStack;
        // Zero metadata means no potion, and a value missing from the colour table is passed over,
        // so such an arrow flies without effect particles.
        if (mapEntity.Metadata != 0 && PotionHelper.InfoPotionColors.TryGetValue((short)mapEntity.Metadata, out var color))
        {
            _effectParticle.StartColor = color;
            _effectParticle.Play();
        }

        if (mapEntity.ProjectileEntity is { IsFast: true, IsStuck: false })
            _trailParticle.Play();
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        // An update without projectile data leaves the pickable flag as it was.
        if (mapEntity.ProjectileEntity is { } shot)
            _arrowEntity.IsPickable = shot.IsPickable;
        base.UpdateEntityInfo(mapEntity);
        if (mapEntity.HasIsBurning)
            _burningQuad.SetActive(mapEntity.IsBurning);
    }

    public override void SetHitTime(float hitTime, bool shouldBeHidden)
    {
        // The sound depends on HitTime still being empty, so the test has to come before the base
        // call that receives the new time. A second hit time for the same flight is then silent.
        if (!HitTime.HasValue)
            PlaySound(MobSpecificAudioType.ArrowStuck);
        base.SetHitTime(hitTime, shouldBeHidden);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _arrowEntity.IsPickable = false;
        _arrowEntity.PickableItem.Reset();
        _burningQuad.SetActive(false);
        foreach (var particles in new[] { _effectParticle, _trailParticle })
        {
            particles.Stop();
            particles.Clear();
        }
    }

    protected override void OnMovementCompleted()
    {
        // A movement may end on a view that is not initialised, and such a view must not be made
        // visible again.
        if (!IsInitialized)
            return;
        Enabled = !ShouldBeHidden;
        _trailParticle.Stop();
        // Whoever stands near may collect it, but not before the server says that it lies still.
        if (IsStuck)
            base.OnMovementCompleted();
    }
}
