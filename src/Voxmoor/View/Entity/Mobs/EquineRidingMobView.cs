/*
 * Adds grazing, rearing, tail wagging and jumping to a mob that can be ridden. Records pass
 * through the base class first and then switch the extra poses here. Rearing takes precedence:
 * while it plays, idling and changes to grazing are ignored. Grazing and wagging go through
 * SetAnimationEnabled and so survive a switched-off animator, while rearing is played directly and
 * is lost if the body can't show it.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

/// <remarks>Grazes, rears up, jumps and wags its tail.</remarks>
public abstract class EquineRidingMobView(
    TestableSceneObject obj, IRidingMob mob, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IItemStackFactory itemStackFactory)
    : RidingMobView(obj, mob, eventService, materialResources, movementInterpolator, itemStackFactory)
{
    private static readonly int EatGrass = Animator.HashOf("EatGrass");
    private static readonly int RearUp = Animator.HashOf("RearUp");
    private static readonly int WagTail = Animator.HashOf("WagTail");

    [Specify("Model/root/body/Harness")] protected virtual Renderer HarnessRenderer { get; set; } = null!;
    [Specify("Model/root/body/neck/head/HarnessRopes")] protected virtual Renderer HarnessRopesRenderer { get; set; } = null!;

    protected override string HarnessName => "Harness";
    protected override IReadOnlyList<Renderer> HarnessRenderers => [HarnessRenderer, HarnessRopesRenderer];
    protected virtual MobSpecificAudioType EatAudioType => MobSpecificAudioType.EquineEat;

    /// <summary>
    /// Read from the animator each time, so it ends by itself when the state changes; an inactive
    /// animator counts as not rearing.
    /// </summary>
    private bool IsRearing => Animator.IsActiveAndEnabled && Animator.GetCurrentState(0).Id == RearUp;

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        switch (mapEntity.MobAnimation)
        {
            // The base class has already handled this value and Idle2; these calls only add the
            // equine poses. Idle1 has no case, so it leaves grazing and wagging as they were.
            case pMobAnimation.NoAnimation:
                EatGrassAnimation(false);
                WagTailAnimation(false);
                break;
            case pMobAnimation.Idle2:
                WagTailAnimation(true);
                break;
            case pMobAnimation.Jump:
                PlayRearUpAnimation();
                break;
            case pMobAnimation.Eating2:
                EatGrassAnimation(true);
                break;
        }
    }

    public override void PlayJumpAnimation(bool state)
    {
        // SetMovement returns true only on a change, so repeated calls while in the air make no
        // second sound, and landing makes none.
        if (SetMovement(MobMovementType.Jump, state) && state)
            PlaySound(MobSpecificAudioType.EquineJump);
    }

    protected virtual void WagTailAnimation(bool state) => SetAnimationEnabled(WagTail, state);

    protected override int GetInitialSkinIndex() => EntityColor;

    protected override void SetSkin(int index)
    {
        // The lower four bits of the colour pick the coat, wrapped to the skins there are: colour
        // 41 gives 41 & 15 = 9, and with a MaxSkinIndex of 6 that is 9 % 7 = 2.
        base.SetSkin((index & 15) % (MaxSkinIndex + 1));
        SetHarnessTexture();
    }

    protected override bool EatAnimation()
    {
        // The sound depends on the base result, but the method reports true in both cases.
        if (base.EatAnimation())
            PlaySound(EatAudioType);
        return true;
    }

    protected override void IdleAnimation()
    {
        // Skipping the base call also leaves IsPlayingIdle unset, so the next idle record tries
        // again.
        if (!IsRearing)
            base.IdleAnimation();
    }

    private void EatGrassAnimation(bool state)
    {
        // A change that arrives while rearing is dropped, not stored for later.
        if (!IsRearing)
            SetAnimationEnabled(EatGrass, state);
    }

    private void PlayRearUpAnimation()
    {
        if (!Animator.IsActiveAndEnabled)
            return;
        // Clears the stored pose before RearUp starts, so grazing doesn't resume afterwards. It
        // bypasses EatGrassAnimation, whose check would refuse if the mob is already rearing.
        SetAnimationEnabled(EatGrass, false);
        Animator.Play(RearUp);
        PlaySound(MobSpecificAudioType.EquineJump);
    }
}
