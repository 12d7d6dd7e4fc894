/*
 * Runs the player's movement on two clocks. The physics tick settles the motion, handles jumping
 * and descending, then hands over to boat, fluid, elytra or ordinary movement, which moves the
 * player; Player.Motion carries what is left to the next tick. The frame update places the view at
 * the player's position and then checks whether the move should be reported. _sendingJumpMovement
 * links the two: a new jump clears it here so that the report can announce it.
 */
namespace Voxmoor.View.Entity;

// One tick of 50 ms: what the player wants becomes motion, and the model moves by it. The order of the steps is what running,
// jumping and sliding feel like.
public abstract partial class PlayerView
{
    /// <summary>
    /// Friction only shrinks a speed and would never end it, so anything smaller is cut to zero.
    /// </summary>
    private const float SmallestMotion = 0.005f;
    /// <summary>
    /// A slipperiness of 0.6 times 0.91.
    /// </summary>
    private const float UsualFriction = 0.546f;
    private const float FrictionOfSlipperiness = 0.91f;

    /// <summary>The usual friction to the third power: on usual ground the factor is the player's own.</summary>
    private const float GroundAcceleration = 0.16277136f;

    private const int TicksBetweenJumps = 10;
    private const int TicksBetweenDoubleJumps = 20;
    private const float RiseInFluid = 0.04f;
    private const float RiseAtSurface = 0.01f;
    private const float ClimbingSpeed = 0.2f;
    private const float LadderSpeed = 0.15f;

    private readonly IWaterPush _waterPush;

    /// <summary>Ticks until the next jump from the ground.</summary>
    private int _jumpTicks;

    /// <summary>Where a walk leads: the camera's angles in 0..360.</summary>
    public virtual Vector3 GetForwardMotion => Rotations.ToEuler(CameraContainer.Rotation);

    public virtual Vector3 LookVector => CameraContainer.Forward;

    /// <summary>
    /// Allows a jump from the ground on the next tick without waiting for the countdown.
    /// </summary>
    public void ResetJumpTicks() => _jumpTicks = 0;

    /// <summary>Once a frame.</summary>
    protected virtual void EngineEventServiceOnUpdate()
    {
        if (!Player.Enabled)
        {
            // Keeps the clock going, so that the disabled time isn't counted into the next move's
            // duration.
            _lastCheckPositionChangeTime = _toolsService.TimeController.ServerTimeMilliseconds;
            return;
        }

        // MoveNext stands first so that it runs while riding too; only the placing of the view is
        // skipped then.
        if (Player.MoveNext() && Player.RidingState == RidingState.None)
            PlayerEntityView.SetPosition(Player.Position);
        CheckPositionChange();
    }

    private void TimeControllerOnPlayerPhysicsTick()
    {
        if (!_isInitialized)
            return;
        // These countdowns stand before the guard below, so they go on for a passenger or a
        // disabled player.
        if (Player.CurrentAttackTicks > 0)
            Player.CurrentAttackTicks--;
        if (Player.TileEntityInteractionDelayInTicks > 0)
            Player.TileEntityInteractionDelayInTicks--;
        if (Player.RidingState == RidingState.UncontrolledRiding || !Player.Enabled)
            return;
        Player.Motion = new Vector3(Settle(Player.Motion.X), Settle(Player.Motion.Y), Settle(Player.Motion.Z));
        ProcessJump();
        ProcessMovingDownWhenFlying();
        MoveEntityWithHeading();

        static float Settle(float speed) => MathU.Abs(speed) < SmallestMotion ? 0 : speed;
    }

    private void ProcessJump()
    {
        // The double jump lasts until its countdown runs out; the flag has to go before it is used
        // below.
        if (_jumpTicks > 0 && --_jumpTicks == 0 && Player.IsDoubleJumping)
            Player.IsDoubleJumping = false;
        if (!Player.IsJumping)
        {
            // Letting go of the key drops the wait, so pressing again jumps at once, while holding
            // it repeats every 10 ticks.
            _jumpTicks = 0;
            return;
        }

        var isAtSurface = Player is { IsInWater: true, IsHeadInWater: false, IsSwimming: false };
        // Against a wall a real jump leads out of the water.
        if ((Player.IsInWater || Player.IsInLava) && !Player.IsCollidedHorizontally)
        {
            AddVertical(isAtSurface ? RiseAtSurface : RiseInFluid);
            return;
        }

        // A rider jumps with the mount, so the mount's footing counts. A riding state other than
        // None requires a RidingEntityView here.
        var isGrounded = Player.RidingState == RidingState.None
            ? Player.IsGrounded
            : Player.RidingEntityView!.RidingEntity.IsGrounded;
        var canJump = (isGrounded || Player.IsDoubleJumping) && _jumpTicks == 0;
        // Without gravity the wait doesn't apply, so holding the key while flying keeps rising.
        // The same goes for a swimmer at the surface against a wall.
        if (!isAtSurface && !canJump && Player.IsGravity)
            return;
        if (Player is { IsGravity: true, IsDoubleJumping: false })
            OnJumped();
        _sendingJumpMovement = false;
        // Set, not added, so earlier falling doesn't weaken the jump.
        Player.Motion = Player.Motion with { Y = Player.JumpVelocity * Model.Entity.Player.MaxWalkSpeedMultiplier };
        _jumpTicks = Player.IsDoubleJumping ? TicksBetweenDoubleJumps : TicksBetweenJumps;
    }

    private void ProcessMovingDownWhenFlying()
    {
        // Clearing the wish under gravity means that the descent in fluids, too, is just for those
        // who fly.
        if (Player.IsGravity)
            Player.IsMoveDown = false;
        if (Player is { IsMoveDown: true, IsInLava: false, IsInWater: false })
            Player.Motion = Player.Motion with { Y = -Player.JumpVelocity * Model.Entity.Player.MaxWalkSpeedMultiplier };
    }

    private void MoveEntityWithHeading()
    {
        // The current is added to the keys, so it moves a player who presses nothing.
        var push = _waterPush.TryToPushByWater(0, 1, Player.Map, Player.Position3I, Player.Rotation.Y);
        var (forward, strafe) = (Player.MoveForward + push.Y, Player.MoveStrafing + push.X);
        if (Player.RidingState == RidingState.ControlledBoat)
        {
            ProcessBoatMovement(forward);
            return;
        }

        // Fluids come before the elytra: an open elytra under water still swims.
        if (Player.IsInWater || Player.IsInLava)
        {
            ProcessMovementInFluids(forward, strafe);
            return;
        }

        if (Player.IsElytraActivated)
        {
            ProcessElytraMovement();
            return;
        }

        MoveFlying(forward, strafe, GetMovementFactor(), GetForwardMotion);
        // Read before the move, which can change whether the player is grounded, so this tick's
        // friction belongs to the ground it started on.
        var friction = GetSlipperiness();
        // Before the ladder step, whose limit must hold for gravity's share as well.
        if (Player.IsGravity)
            AddVertical(_protocolSettings.GravityAcceleration);
        if (Player.IsOnLadderOrOnVines)
            ProcessMotionOnLadderOrVines();
        MoveByMotion();
        // Without a key pressed, flying stops at once.
        if (!Player.IsGravity && MathU.Abs(forward) < MathU.Epsilon && MathU.Abs(strafe) < MathU.Epsilon)
            friction = 0;
        // Under gravity the vertical speed isn't damped, so a fall keeps accelerating.
        Player.Motion *= new Vector3(friction, Player.IsGravity ? 1 : friction, friction);
    }

    /// <summary>Adds what the player wants to the motion.</summary>
    /// <param name="forwardMotion">The heading in degrees.</param>
    private void MoveFlying(float forward, float strafe, float scale, Vector3 forwardMotion)
    {
        var square = forward * forward + strafe * strafe;
        if (square < 0.0001f)
            return;
        // Both keys together are no faster than one.
        scale /= MathU.Max(MathU.Sqrt(square), 1);
        if (Player.IsGravity)
        {
            var (sin, cos) = (MathU.Sin(forwardMotion.Y * MathU.Deg2Rad), MathU.Cos(forwardMotion.Y * MathU.Deg2Rad));
            // At heading 0 forward adds to +Z and strafe to -X; at 90 forward adds to +X and
            // strafe to +Z.
            Player.Motion += new Vector3(forward * sin - strafe * cos, 0, strafe * sin + forward * cos) * scale;
            return;
        }

        // Flying follows the camera's pitch as well, unless the mode keeps it level.
        var angles = Player.HorizontalMovementMode ? new Vector3(0, forwardMotion.Y, 0) : forwardMotion;
        Player.Motion += Vector3.Transform(new Vector3(-strafe, 0, forward) * scale, Rotations.FromEuler(angles));
    }

    /// <summary>
    /// Gives the share of horizontal speed kept each tick, not the bare slipperiness. In the air,
    /// or over an empty cell, it is the usual one; otherwise the block 0.1 below the feet decides.
    /// </summary>
    private float GetSlipperiness()
    {
        if (!Player.IsGrounded)
            return UsualFriction;
        var box = Player.BoundingBox;
        var block = Player.Map.GetBlock(Vector3i.Engine2MapPosition(
            Player.Position with { Y = box.Center.Y - box.Extents.Y - 0.1f }));
        return block.IsEmpty ? UsualFriction : block.Slipperiness * FrictionOfSlipperiness;
    }

    private float GetMovementFactor()
    {
        var friction = GetSlipperiness();
        // Slippery ground gives less grip: a slipperiness of 0.98 makes the friction 0.8918 and
        // the factor about 0.23 of the player's own.
        return GroundAcceleration / (friction * friction * friction) * Player.LandMovementFactor;
    }

    private void ProcessMotionOnLadderOrVines()
    {
        Player.FallDistance = 0;
        var motion = Player.Motion;
        // Off the ground the limited speed is also halved: 0.3 becomes 0.15 and then 0.075.
        var share = Player.IsGrounded ? 1 : 0.5f;
        motion.X = MathU.Clamp(motion.X, -LadderSpeed, LadderSpeed) * share;
        motion.Z = MathU.Clamp(motion.Z, -LadderSpeed, LadderSpeed) * share;
        motion.Y = MathU.Max(motion.Y, -LadderSpeed);
        if (Player.IsSneaking && motion.Y < 0)
            motion.Y = 0;
        // Comes after sneaking, so pushing against the wall climbs even while sneaking.
        if (Player.IsCollidedHorizontally)
            motion.Y = ClimbingSpeed;
        Player.Motion = motion;
    }

    // The motion keeps its full precision; only the step is rounded.
    private void MoveByMotion() => Player.MoveEntity(MathU.Round(Player.Motion, 2));

    private void AddVertical(float speed) => Player.Motion = Player.Motion with { Y = Player.Motion.Y + speed };
}
