/*
 * Moves the player and decides how far the body follows the head. SetRotation stores just the
 * wanted look; OnLateUpdate puts it on the head, while TurnBody lets the body catch up frame by
 * frame. The update runs bow tension, body turn and walk parameters in that order, as the flight
 * direction is measured against the turned body. Gliding, swimming and steering a mount each
 * replace the usual turning.
 */
using GameEngine.Timing;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

// Steps, and where head and body look.
public abstract partial class EnemyView
{
    private const float BodyTurnTime = 0.25f;
    private const float ForwardAngle = 45;

    /// <summary>
    /// Wanted look as Euler angles in degrees. It drives the head, the body's turning and the
    /// direction of a steered mount.
    /// </summary>
    private Vector3 _headRotation;
    /// <summary>
    /// Seconds spent on the current turn towards the head; back to 0 whenever the player stops
    /// moving forward.
    /// </summary>
    private float _turnBodyTime;

    private float BodyYaw
    {
        get => Rotations.ToEuler(CurrentPlayerBody.GetRotation()).Y;
        // Writing the yaw also sets pitch and roll to 0, which brings the body upright again after
        // gliding or swimming.
        set => CurrentPlayerBody.SetRotation(Rotations.FromEuler(0, value, 0));
    }

    public void OnLateUpdate()
    {
        // Sets the world rotation, so the look doesn't depend on where the body faces. For the
        // dead it would undo the head position chosen in Die.
        if (!Dead)
            CurrentPlayerBody.Head.Rotation = Rotations.FromEuler(_headRotation);
    }

    public override bool MoveTo(EntityMove move)
    {
        if (!IsInitialized)
            return false;
        // A dead player is placed, not walked, to a new position.
        move = move.SetInstant(move.IsInstant || Dead);
        switch (Enemy.RidingState)
        {
            case RidingState.None:
                SpreadWings(move.Pitch);
                break;
            case RidingState.ControlledBoat:
                // In a steered boat the head yaw is relative to the move's yaw: 90 and 20 give a
                // look towards 110.
                move.MapPosition = move.MapPosition with { Rotation = new Vector3(move.Pitch, move.Yaw + move.HeadYaw, 0) };
                break;
            default:
                // The remaining riding states imply a mount, so its view must be set by the time
                // they are reported.
                Enemy.RidingEntityView!.PlayJumpAnimation(Enemy.IsRidingEntityJumping);
                break;
        }

        return base.MoveTo(move);
    }

    /// <summary>Only the head follows at once.</summary>
    public override void SetRotation(Vector3 eulerAngles) => _headRotation = eulerAngles;

    protected override void EngineEventServiceOnUpdate()
    {
        base.EngineEventServiceOnUpdate();
        if (!Enabled || Dead)
            return;
        DrawRangeWeapon();
        TurnBody();
        UpdateWalkAnimationSpeed();
    }

    protected override void OnMovementStarted() => UpdateWalkAnimationSpeed();

    protected override void OnMovementCompleted()
    {
        StopWalkAnimation();
        base.OnMovementCompleted();
    }

    protected override void UpdateWalkAnimationSpeed()
    {
        // With the elytra active the walk is left alone here, as TurnBody holds it still.
        if (!Animator.IsActiveAndEnabled || Enemy.IsElytraActivated)
            return;
        base.UpdateWalkAnimationSpeed();
        Animator.SetBool(AnimatorParams.IsSwimming, Enemy.IsSwimming && IsMoving);
        Animator.SetBool(AnimatorParams.IsSprinting, Enemy.IsSprinting);
        UpdateSittingAnimation();
        Animator.SetBool(AnimatorParams.IsFlying, Enemy.IsFlying);
        SetParticles(EntityParticleType.Flight, Enemy.IsFlying);
        if (Enemy.IsFlying)
            UpdateForwardAndStrafing();
    }

    private void StopWalkAnimation()
    {
        if (Animator.IsActiveAndEnabled)
            Animator.SetFloat(AnimatorParams.MovementSpeedMultiplier, 0);
    }

    private Vector3 UpdateForwardAndStrafing()
    {
        if (!Animator.IsInitialized)
            return Vector3.Zero;
        var speed = Velocity.Length();
        // Close to standstill the direction is zero, which avoids dividing by a speed near 0.
        var way = speed > 0.00001f ? Velocity / speed : Vector3.Zero;
        // Turns the world direction into the body's own: someone facing and moving along X gets a
        // full Z, so Forward equals the walking speed and Strafe is 0.
        way = Vector3.Transform(way, Quaternion.Inverse(CurrentPlayerBody.GetRotation())) * MathU.Abs(WalkAnimationSpeed);
        Animator.SetFloat(AnimatorParams.Forward, way.Z);
        Animator.SetFloat(AnimatorParams.Strafe, way.X);
        return way;
    }

    private void TurnBody()
    {
        if (Enemy.IsElytraActivated || Enemy.IsSwimming)
        {
            // Gliding or swimming, the whole body points along the look and the head lies straight
            // on it.
            CurrentPlayerBody.SetRotation(Rotations.FromEuler(_headRotation));
            CurrentPlayerBody.Head.LocalRotation = Quaternion.Identity;
            _turnBodyTime = 0;
            if (Enemy.IsElytraActivated)
                StopWalkAnimation();
            return;
        }

        // The angle is first taken as a signed difference from 0, so that a pitch of 350 is
        // clamped as -10 and not as a large positive one.
        _headRotation.X = MathU.Clamp(MathU.DeltaAngle(0, _headRotation.X), -GameConstants.ThirdPersonMaxHeadAngle, GameConstants.ThirdPersonMaxHeadAngle);
        // Here UpdateRidingMobRotation turns the body together with the mount.
        if (Enemy.RidingState is RidingState.ControlledRidingMob or RidingState.ControlledBoat)
            return;
        var yaw = _headRotation.Y;
        var behind = MathU.DeltaAngle(BodyYaw, yaw);
        // Aiming turns the body fully to the look. Otherwise it is dragged along once the head has
        // turned too far: with a limit of 60, a body at 0 and a look at 100, the body goes to 40.
        if (Enemy.CurrentHandGesture == HandGesture.StartAiming)
            BodyYaw = yaw;
        else if (MathU.Abs(behind) >= GameConstants.ThirdPersonMaxHeadAngle)
            BodyYaw = yaw - GameConstants.ThirdPersonMaxHeadAngle * MathU.Sign(behind);

        if (!IsMovingForward())
        {
            _turnBodyTime = 0;
            return;
        }

        // Starts from the present yaw each frame, so the fraction applies to the angle still left:
        // after 0.125 seconds a step covers half of it. The first frame has a fraction of 0.
        BodyYaw = Rotations.LerpAngle(BodyYaw, yaw, _turnBodyTime / BodyTurnTime);
        _turnBodyTime += FrameTime.DeltaTime;
    }

    private bool IsMovingForward()
    {
        if (Velocity.Length() <= VelocityThreshold)
            return false;
        var view = Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(_headRotation));
        var (a, b) = (new Vector2(Velocity.X, Velocity.Z), new Vector2(view.X, view.Z));
        var lengths = a.Length() * b.Length();
        // Compares horizontal directions. If either has no length, as in a straight fall, the
        // motion counts as forward. Clamping keeps rounding errors out of Acos, which would give
        // NaN beyond 1. Looking along Z, a velocity of (1, 0, 2) is about 27 degrees off and
        // passes; a pure sidestep doesn't.
        return lengths < 1e-15f || MathF.Acos(MathU.Clamp(Vector2.Dot(a, b) / lengths, -1, 1)) * Rotations.ToDegrees < ForwardAngle;
    }

    /// <summary>The steeper the dive, the closer the wings.</summary>
    private void SpreadWings(float pitch)
    {
        if (Enemy.IsElytraActivated)
        {
            CurrentPlayerBody.RotateElytra(PlayerBody.ElytraMaxRotationAngle -
                MathU.Clamp(MathU.DeltaAngle(0, pitch - 90), 0, PlayerBody.ElytraMaxRotationAngle));
        }
        else if (Enemy.IsEquipElytra)
        {
            // Wings worn but not in use return to zero, clearing the angle left by the last glide.
            CurrentPlayerBody.RotateElytra(0);
        }
    }
}
