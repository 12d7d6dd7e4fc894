/*
 * Shows a wolf whose collar, angry eyes and tail follow its owner and mood. Map updates choose
 * wolf.TailState, which lives in the model, and UpdateTail then carries it to the animator and
 * sets the collar. UpdateTail also runs when the view or the animator is switched, because it
 * skips an inactive animator.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Wears a collar once it has an owner. Eyes and tail show its mood.</remarks>
public class WolfMobView(
    [Resource("Entity/Wolf", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IWolfMob wolf,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : TamableMobEntityView(obj, wolf, eventService, materialResources, movementInterpolator), IWolfMobView
{
    /// <summary>
    /// A hash, not a string, as Animator.SetInt is given it.
    /// </summary>
    private static readonly int TailStateStr = Animator.HashOf("TailState");

    [Specify("Model/root/hips/body/neck/head/angryEyes")] private readonly Renderer _angryEyesRenderer = null!;
    [Specify("Model/root/hips/body/neck/collar")] private readonly Renderer _collarRenderer = null!;

    public override Vector3 WorldPosition => Mob.Position + new Vector3(0, 1.1f, 0);

    public override bool Enabled
    {
        set
        {
            base.Enabled = value;
            UpdateTail();
        }
    }

    protected override string TextureName => "Wolf";
    protected override int TamedSkinAmount => 1;
    protected override IReadOnlyList<Renderer> SkinParts => [_collarRenderer, _angryEyesRenderer];

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Clears what an earlier use may have left, before the base applies the new entity.
        _collarRenderer.Enabled = _angryEyesRenderer.Enabled = false;
        wolf.TailState = TailState.Wild;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // Other animations leave the eyes as they are, so a wolf that was aiming keeps its angry
        // look until NoAnimation comes.
        if (mapEntity.MobAnimation is pMobAnimation.NoAnimation or pMobAnimation.Aiming)
            _angryEyesRenderer.Enabled = mapEntity.MobAnimation == pMobAnimation.Aiming;
        // Aiming makes the tail hostile and NoAnimation calms it. Any other animation keeps a
        // hostile tail, but otherwise picks Tamed or Wild afresh, so a wolf tamed meanwhile
        // changes at the next update.
        if (mapEntity.MobAnimation == pMobAnimation.Aiming)
            wolf.TailState = TailState.Hostile;
        else if (mapEntity.MobAnimation == pMobAnimation.NoAnimation || wolf.TailState != TailState.Hostile)
            wolf.TailState = IsTamed ? TailState.Tamed : TailState.Wild;
        UpdateTail();
    }

    protected override void OnAnimatorStateChanged(bool isEnabled)
    {
        base.OnAnimatorStateChanged(isEnabled);
        // Sends the state again, since a change made while the animator was inactive never reached
        // it.
        UpdateTail();
    }

    protected override void PlayDieAnimation()
    {
        _collarRenderer.Enabled = _angryEyesRenderer.Enabled = false;
        base.PlayDieAnimation();
    }

    private void UpdateTail()
    {
        // Sets the collar even when the animator is inactive; a disabled or dead wolf shows none.
        _collarRenderer.Enabled = Enabled && !wolf.Dead && IsTamed;
        if (!wolf.Dead && Animator.IsActiveAndEnabled)
            Animator.SetInt(TailStateStr, (int)wolf.TailState);
    }
}
