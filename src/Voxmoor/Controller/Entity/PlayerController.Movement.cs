/*
 * Turns input and outside forces into the state of _player: its motion, its flags and its speed
 * modifiers. Steering, flying, sneaking and sprinting store what the player wants, while pushes
 * write Motion directly. Riding changes the meaning of the input, so SetForwardAndStrafing and
 * FlyUp look at RidingState first. Die and Resurrect switch the camera mode before they animate,
 * since that can replace the view.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Persistence;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

// Walking, flying, sneaking and sprinting; pushes; life and death.
public partial class PlayerController
{
    private const float BackwardSpeed = 0.25f;
    private const float MountStrafing = 0.5f;
    private const float SprintSpeed = 1.3f;
    private const float SprintFOV = 10;
    private const float SmallestDistance = 0.00001f;
    private const float CloseAsCanBe = 0.01f;
    private const float EntityPush = 0.05f;

    public void SetForwardAndStrafing(Vector2 joystick)
    {
        // On foot these go on as they are; only a boat or a ridden mob is slowed when going
        // backward, where a joystick at -1 becomes -0.25.
        var (x, y) = (joystick.X, joystick.Y);
        var forward = y < 0 ? y * BackwardSpeed : y;
        switch (RidingState)
        {
            case RidingState.ControlledBoat:
                (Mount as IBoatEntityView)?.UpdateForwardAndStrafing(forward, x);
                y = forward;
                break;
            case RidingState.ControlledRidingMob:
                // A ridden pig follows the carrot, so it always runs forward.
                (x, y) = Mount is IPigMobView ? (0, 1) : (x * MountStrafing, forward);
                break;
            case RidingState.UncontrolledRiding:
                (x, y) = (0, 0);
                break;
        }

        // Standing still and stepping straight sideways end a sprint, too, not only going
        // backward.
        if (y <= 0)
            StopSprinting();
        _player.MoveForward = y;
        // The model counts strafing the other way round: a joystick at X = 1 is stored as -1.
        _player.MoveStrafing = -x;
        View.PlayWalkAnimation();
        View.UpdateForwardAndStrafing();
        if (RidingState == RidingState.ControlledRidingMob)
            Mount!.PlayWalkAnimation(_player.IsMoving);
    }

    /// <summary>
    /// Vertical motion is kept, so a player stopped in the air still falls.
    /// </summary>
    public void Stop()
    {
        _player.Motion = _player.Motion with { X = 0, Z = 0 };
        SetForwardAndStrafing(Vector2.Zero);
        FlyUp(false);
        _player.IsMoveDown = false;
    }

    public void FlyUp(bool state)
    {
        // A double jump keeps IsJumping set after the button is released, until landing clears it.
        // The riding states are one pattern, so both of them need state to be true.
        _player.IsJumping = _player.IsDoubleJumping ||
                            state && RidingState is RidingState.None or RidingState.ControlledRidingMob;
        if (_player.IsJumping && RidingState == RidingState.ControlledRidingMob)
            Mount!.PlayJumpAnimation(true);
    }

    public void FlyDown(bool state) => _player.IsMoveDown = state;

    public void SetFlyMode(bool isFlying)
    {
        _player.IsGravity = !isFlying;
        if (isFlying && IsElytraActivated)
            DeactivateElytra();
        View.PlayFlyingAnimation(isFlying);
    }

    public void SetSneakMode(bool isSneaking)
    {
        if (_player.IsSneaking == isSneaking)
            return;
        _player.IsSneaking = isSneaking;
        // Otherwise a player who releases all keys at an edge would slide over it.
        if (!isSneaking && _player.IsGrounded)
            _player.Motion = _player.Motion with { X = 0, Z = 0 };
        _sneakModifierMovementSpeed = isSneaking ? SlowedSpeed : 1;
        UpdateSpeed();
        View.PlayWalkAnimation();
        StopSprinting();
        // Has to follow the change of IsSneaking, which decides whether a shield may be raised.
        UpdateShieldAnimations();
    }

    public void SetHorizontalMovementMode() => _player.HorizontalMovementMode = Prefs.HorizontalMovementMode.Value;

    public void StartSprinting()
    {
        if (_player.IsSprinting || IsSneaking || RidingState != RidingState.None || FoodPoints < MinFoodPointsForSprinting)
            return;
        SetSprinting(true, 0.5f);
        View.PlayWalkAnimation();
    }

    /// <summary>
    /// slot is -1 unless the jump takes place; then it is the index of the stack that was found.
    /// Nothing is taken from the inventory here.
    /// </summary>
    public void TryDoubleJump(ItemStack stack, out int slot)
    {
        slot = -1;
        if (!IsAlive || _player.IsDoubleJumping)
            return;
        slot = Inventory.GetFirstStackIndex(stack, true);
        if (slot == -1)
            return;
        _player.IsDoubleJumping = true;
        View.ResetJumpTicks();
        Sound(PlayerAudioType.DoubleJump);
    }

    /// <summary>
    /// Uses v = sqrt(2 * distance * -g), the speed that gravity g brings to rest after that
    /// distance. With g = -9 and a distance of 2 it is sqrt(36) = 6. The acceleration has to be
    /// negative, or the root is NaN. Earlier motion is replaced, unlike in AddVelocity.
    /// </summary>
    public void SetEntityImpulse(Vector3 direction, float distance) => _player.Motion =
        direction * MathF.Sqrt(2 * distance * -_toolsService.SetupProtocolSettings.GravityAcceleration);

    public void AddVelocity(float x, float y, float z) => _player.Motion += new Vector3(x, y, z);

    /// <summary>
    /// Sets a motion of length 1 toward the target plus 1 downward, however far it is. For a target
    /// 3 along X and 4 along Z that is (0.6, -1, 0.8). At the target itself only the downward part
    /// is left, as dividing by a distance of 0 would give NaN.
    /// </summary>
    public void MoveTo(Vector3 target)
    {
        var way = target - Position;
        var distance = way.Length();
        _player.Motion = (distance > SmallestDistance ? way / distance : Vector3.Zero) - Vector3.UnitY;
    }

    public void CollideWithEntity(IEntity entity)
    {
        var way = new Vector3(entity.Position.X - Position.X, 0, entity.Position.Z - Position.Z);
        var distance = MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Z));
        if (distance < CloseAsCanBe)
            return;
        // The push is away from the entity and never vertical. An entity 0.25 away along X gives
        // 0.25 / 0.5 * 1 * 0.05 = 0.025. From a distance of 1 on, the root and its inverse cancel
        // out and it stays at 0.05.
        distance = MathF.Sqrt(distance);
        _player.Motion -= way / distance * MathF.Min(1 / distance, 1) * EntityPush;
    }

    public void Look(Vector3 rotation)
    {
        _player.Rotation = rotation;
        TurnSteeredMob();
    }

    public void SetRotation(int pitch, int yaw)
    {
        _player.Rotation = new Vector3(pitch, yaw, 0);
        ResetRidingMobRotation();
    }

    public void SetPosition(Vector3 position)
    {
        // The mount is placed before its rider, and only when the player steers it.
        if (RidingState is RidingState.ControlledRidingMob or RidingState.ControlledBoat)
            PlaceMount(Mount!, position);
        _player.SetPositionAndBounds(position);
        _player.InitializeInterpolator();
        View.ResetSceneObjectPosition();
    }

    public void ForgetFall()
    {
        _player.FallDistance = 0;
        _player.SetLastFallDistance(0);
    }

    public void Die()
    {
        SetPosition(FindGround());
        Stop();
        ResetFOV();
        var isCameraBlocked = IsCameraCollidingWithSurroundingBlocks;
        // With blocks in the way of the camera the view is hidden, and there is neither a change
        // of camera nor a death animation.
        View.Enabled = !isCameraBlocked;
        if (isCameraBlocked)
            return;
        SetCameraMode(CameraMode.ThirdPerson);
        View.StartDieAnimation();
    }

    public void Resurrect()
    {
        ForgetFall();
        _player.ResetBodyContacts();
        SetCameraMode(Prefs.CameraMode.Value);
        View.Resurrect();
    }

    private void StopSprinting()
    {
        if (!_player.IsSprinting)
            return;
        // Returns the field of view in half the time that starting takes.
        SetSprinting(false, 0.25f);
        // Not forced: without room to stand the body stays lying.
        ResetPitchAngle(false);
    }

    private void SetSprinting(bool isSprinting, float fovSeconds)
    {
        _player.IsSprinting = isSprinting;
        _sprintedModifierMovementSpeed = isSprinting ? SprintSpeed : 1;
        _sprintedModifierFOV = isSprinting ? SprintFOV : 0;
        UpdateSpeed();
        SetFOVWithDuration(fovSeconds);
    }

    /// <summary>The ground below, where the body of a player who died in the air lies.</summary>
    private Vector3 FindGround()
    {
        var box = BoundingBox;
        if (_player.IsGrounded)
            return box.Center with { Y = box.Center.Y - box.Extents.Y };
        // Goes down cell by cell to the first block whose Id isn't 0, and returns its top. From
        // (4, 20, 7) with such a block at height 12 that is (4, 13, 7).
        var cell = Position3I;
        while (_player.Map.GetBlockData(cell).Id == 0)
            cell += Vector3i.Down;
        return new Vector3(cell.X, cell.Y + 1, cell.Z);
    }
}
