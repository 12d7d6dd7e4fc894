/*
 * Drives a mob's animator, its movement flags and its death. Wishes are kept in _poses and
 * CurrentMovementType and reach the animator only while it is active, so RestorePoses can replay
 * them when the body returns. Movement events from the base class set or clear flags through
 * SetMovement and UpdateMovementState. Die either hands the body to the physics animation or tips
 * it over with a tween that ends in AnimationEventHandlerOnDied.
 */
using GameEngine.Tweening;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

// How the body moves, and how it dies.
public abstract partial class MobEntityView
{
    /// <summary>
    /// Compared with DistanceSquared, which spares a square root: 256 is 16 * 16, so a body exactly
    /// 16 units away may still fall apart.
    /// </summary>
    private const int DeathAnimMaxSqrDistance = 256;
    private const float FallSeconds = 0.5f;

    private static readonly Quaternion OntoTheSide = Rotations.FromTo(Vector3.UnitY, Vector3.UnitX);

    /// <summary>Near the player bodies fall apart; others tip over.</summary>
    public void Die(Vector3 playerPosition)
    {
        // Goes first because OnMovementStarted and VisibilityCheckerOnVisible test it; otherwise a
        // late event could start the walk again or turn a falling body upright.
        Mob.Dead = true;
        ActiveParticles = EntityParticleType.None;
        CurrentMovementType = MobMovementType.Stop;
        UpdateMovementState();
        if (CanFallApart(playerPosition))
        {
            PlayDieAnimation();
            Mob.Skin = Renderer.GetTexture();
            ActiveParticles = EntityParticleType.Death;
            return;
        }

        var start = this.GetRotation();
        // The end rotation builds on the current one, so the body falls relative to its heading.
        // SetTarget ties the tween to this view, which lets Tweens.Kill(this) in OnPutToPool end
        // it before the body is used again.
        Tweens.To(this.GetRotation, this.SetRotation, start * OntoTheSide, FallSeconds)
            .SetEase(Ease.InCubic).SetTarget(this).OnComplete(AnimationEventHandlerOnDied);
    }

    /// <summary>Puts on what only the living wear, or takes it off.</summary>
    protected virtual void DressUp(bool isAlive)
    {
    }

    protected virtual void PlayDieAnimation()
    {
        DressUp(false);
        SetLight(Light);
        DeathAnimation.Initialize(MobSceneObject, _physicsModel);
        DeathAnimation.Play();
    }

    protected virtual void IdleAnimation()
    {
        // A state that is already Idle is left alone, since playing it again would restart it.
        if (!IsMoving && Animator.IsActiveAndEnabled && Animator.HasState(0, Idle) && Animator.GetCurrentState(0).Id != Idle)
            Animator.Play(Idle, 0);
        // Set even if nothing was played, so later idle records are skipped until NoAnimation or
        // the pool clears it.
        Mob.IsPlayingIdle = true;
    }

    /// <summary>Sets a switch of the animator, and again whenever the body comes back into view.</summary>
    protected void SetAnimationEnabled(int id, bool state)
    {
        // Stored before the animator is asked, so a pose set while the body is out of view isn't
        // lost.
        _poses[id] = state;
        if (Animator.IsActiveAndEnabled && Animator.GetBool(id) != state)
            Animator.SetBool(id, state);
    }

    /// <summary>
    /// Answers from the stored wish, not the animator; an id that was never set gives false.
    /// </summary>
    protected bool IsAnimationEnabled(int id) => _poses.GetValueOrDefault(id);

    /// <param name="from">How much of it to leave out, up to 1.</param>
    /// <returns>False while the body can't be seen to do it.</returns>
    protected bool PlayState(int state, float from = 0)
    {
        if (!Animator.IsActiveAndEnabled)
            return false;
        Animator.Play(state, normalizedTime: from);
        return true;
    }

    /// <summary>
    /// Returns true only if the flags changed, so callers can tie a sound to the change: setting
    /// Walk twice gives true, then false.
    /// </summary>
    protected bool SetMovement(MobMovementType type, bool isOn)
    {
        var before = CurrentMovementType;
        CurrentMovementType = isOn ? before | type : before & ~type;
        UpdateMovementState();
        return CurrentMovementType != before;
    }

    protected void UpdateMovementState()
    {
        if (Animator.IsActiveAndEnabled && Animator.GetInt(MovementType) != (int)CurrentMovementType)
            Animator.SetInt(MovementType, (int)CurrentMovementType);
    }

    protected override void EngineEventServiceOnUpdate()
    {
        base.EngineEventServiceOnUpdate();
        // An exact match, not a flag test: with Run or Jump set as well, the speed isn't updated
        // here.
        if (CurrentMovementType == MobMovementType.Walk)
            UpdateWalkAnimationSpeed();
    }

    protected override void OnMovementStarted()
    {
        if (!Mob.Dead)
            PlayWalkAnimation(true);
    }

    protected override void OnMovementCompleted()
    {
        // Only these two flags go, so a Jump in progress stays. They are cleared even if the
        // animator is off, and RestorePoses passes that on later.
        CurrentMovementType &= ~(MobMovementType.Walk | MobMovementType.Run);
        if (Animator.IsInitialized && Animator.IsActiveAndEnabled)
        {
            UpdateMovementState();
            Animator.SetFloat(AnimatorParams.MovementSpeedMultiplier, 1);
        }

        base.OnMovementCompleted();
    }

    protected override void OnAnimatorStateChanged(bool isEnabled)
    {
        if (!isEnabled)
            return;
        RestorePoses();
        if (IsMoving)
            PlayWalkAnimation(true);
    }

    protected override void VisibilityCheckerOnVisible()
    {
        base.VisibilityCheckerOnVisible();
        // Catches up with the model's heading. The dead are left out, as this would undo their
        // fall.
        if (!Mob.Dead)
            this.SetRotation(Rotations.FromEuler(Mob.Rotation));
    }

    /// <summary>What is left ends in a cloud.</summary>
    protected void AnimationEventHandlerOnDied()
    {
        if (!ModelContainerGO.IsAlive)
            return;
        ModelContainerGO.SetActive(false);
        ShowExplosionParticles();
    }

    protected void ShowExplosionParticles() => SetParticles(EntityParticleType.Explosion, true);

    private bool CanFallApart(Vector3 playerPosition) =>
        DeviceInfo.HardwareLevel != HardwareLevel.Weak && Vector3.DistanceSquared(playerPosition, Mob.Position) <= DeathAnimMaxSqrDistance &&
        ModelContainerGO.ActiveSelf && IsVisible && PhysicsDeathAnimation.AmountDying < PhysicsDeathAnimation.MaxNumberDying;

    // An animator forgets its poses when it is switched off.
    private void RestorePoses()
    {
        // EnableRenderer calls this right after hiding the body too, when there is no active
        // animator to write to.
        if (!Animator.IsActiveAndEnabled)
            return;
        UpdateMovementState();
        foreach (var (id, state) in _poses)
        {
            if (Animator.GetBool(id) != state)
                Animator.SetBool(id, state);
        }
    }
}
