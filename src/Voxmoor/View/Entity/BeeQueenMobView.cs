/*
 * Shows the bee queen and the healing beam, a line whose two ends are moved at different times.
 * UpdateEntityInfo places the far end at the healer and decides whether the beam is visible, while
 * the engine update keeps the near end on the queen as she moves. The healer's position is held by
 * the model and is cleared when the view goes back to the pool. Death hides the beam and the angry
 * eyes, and pooling enables the eyes again for the next queen.
 */
using GameEngine.Graphics;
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
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>A beam of light ties her to the flower that heals her.</remarks>
public sealed class BeeQueenMobView(
    [Resource("Entity/BeeQueen", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IBeeQueenMob beeQueenMob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, beeQueenMob, eventService, materialResources, movementInterpolator)
{
    /// <summary>
    /// Lifts the far end of the beam above the healer's position: a healer at height 10 gives an
    /// end at 10.75.
    /// </summary>
    private static readonly Vector3 MagicFlowerFXOffset = new(0, 0.75f, 0);

    [Specify("Model/root/hipsCTRL/bodyTop/head/eyesAngry")] private readonly Renderer _evilEyesRenderer = null!;
    [Specify("HealingFX")] private readonly LineRenderer _healingFXRenderer = null!;

    protected override string TextureName => "BeeQueen";
    protected override IReadOnlyList<Renderer> SkinParts => [_evilEyesRenderer];

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        soundPlayer.Play(MobSpecificAudioType.BeeQueenSpawning, null, false);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        if (beeQueenMob.HealerPosition is { } healer)
            _healingFXRenderer.SetPosition(1, healer + MagicFlowerFXOffset);
        // Works without a healer too: the far end then keeps its old place, but the beam is
        // disabled, so the stale point is not seen. A dead queen has no beam even while a healer
        // is set.
        _healingFXRenderer.Enabled = beeQueenMob is { HealerPosition: not null, Dead: false };
        if (mapEntity.MobAnimation != pMobAnimation.CastSpell2)
            return;
        PlayState(AnimatorParams.SummonBee);
        PlaySound(MobSpecificAudioType.BeeQueenSpawnBees);
    }

    public override void VisualizeDamage(Color light)
    {
        PlayState(AnimatorParams.TookDamage);
        base.VisualizeDamage(light);
    }

    public override void OnPutToPool()
    {
        // Without this, the first update of the next queen to use this model would find the old
        // healer and light the beam.
        beeQueenMob.HealerPosition = null;
        _healingFXRenderer.Enabled = false;
        _evilEyesRenderer.Enabled = true;
        base.OnPutToPool();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        base.EngineEventServiceOnUpdate();
        // Point 0 is the queen's end, one unit above her position. It is set after the base
        // update, so a move made there is already included, and it is skipped while the beam is
        // off.
        if (_healingFXRenderer.Enabled)
            _healingFXRenderer.SetPosition(0, beeQueenMob.Position + Vector3.UnitY);
    }

    protected override void PlayDieAnimation()
    {
        _evilEyesRenderer.Enabled = false;
        _healingFXRenderer.Enabled = false;
        base.PlayDieAnimation();
    }
}
