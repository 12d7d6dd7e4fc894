/*
 * Reacts to what the view reports after moving the player. PlayerViewOnTransformChanged adapts the
 * move to a mount, then to a swimming or gliding body, and only then raises TransformChanged, so
 * listeners get the adapted move. TurnBodyByPitchAxis lays the body down and sets
 * _rotatedByPitchAngle; ResetPitchAngle stands it up and clears the flag. The other handlers
 * choose sounds for steps, jumps and landings, and a landing also ends a double jump or a glide.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

// What happens when the view has moved the player.
public partial class PlayerController
{
    /// <summary>
    /// Share of the view's pitch that the body follows, so it tilts less than the camera.
    /// </summary>
    private const float TiltPerPitch = 0.75f;

    private static readonly Vector3 BelowMount = new(0, -0.1f, 0);

    private bool _rotatedByPitchAngle;

    private void PlayerViewOnTransformChanged(PlayerMove move)
    {
        FollowMount(ref move);
        // These checks are made only when the player enters another block, not on each move.
        if (move.ChangedBlock)
        {
            UpdateHandItemLightLevel();
            View.PlayWalkAnimation();
            if (!_player.IsSwimming && _player.IsCollidedHorizontally)
                StopSprinting();
            if (IsInWater && IsElytraActivated)
                DeactivateElytra();
        }

        LookDirection = CameraContainer.Forward;
        if (_player.IsSwimming)
        {
            TurnBodyByPitchAxis(ref move);
        }
        else if (IsElytraActivated && Inventory.IsUnbrokenElytraEquipped)
        {
            // Read before the body is turned, which puts the body's angle in place of the view's
            // pitch.
            var pitch = MathU.DeltaAngle(0, move.MoveData.Pitch);
            TurnBodyByPitchAxis(ref move);
            // The steeper the dive, the closer the wings.
            View.RotateElytra(PlayerBody.ElytraMaxRotationAngle - MathU.Clamp(pitch, 0, PlayerBody.ElytraMaxRotationAngle));
        }
        else if (_rotatedByPitchAngle)
        {
            // Tried again on each move while there is no room, since the flag stays set until the
            // body stands.
            ResetPitchAngle(false);
        }

        TransformChanged?.Invoke(move);
    }

    private void FollowMount(ref PlayerMove move)
    {
        switch (RidingState)
        {
            case RidingState.UncontrolledRiding when Mount is IRidingMobView mount:
                if (_player.Map.GetBlockData(Vector3i.Engine2MapPosition(mount.RidingMob.Position + BelowMount)).Id != 0)
                    Publish(new PlayMobStepSoundSignal(mount.RidingMob.FootstepsSound, mount.RidingMob.Id, mount.RidingMob.Position));
                break;
            case RidingState.ControlledBoat:
                var boatYaw = Mount!.RidingEntity.Rotation.Y;
                var data = move.MoveData;
                // In a boat the body faces where the boat does and the head turns relative to it:
                // with the boat at 90 and the player at 120, the head yaw is 30.
                data.SetHeadYaw((int)MathU.DeltaAngle(boatYaw, data.Yaw));
                data.MapPosition = data.MapPosition with { Rotation = new Vector3(data.Pitch, boatYaw, 0) };
                move.MoveData = data;
                break;
            case RidingState.ControlledRidingMob when _player.IsGrounded:
                // Landing ends the jump animation that FlyUp started on the mount.
                Mount!.PlayJumpAnimation(false);
                break;
        }
    }

    /// <summary>Lays the body along the view, as far as there is room.</summary>
    private void TurnBodyByPitchAxis(ref PlayerMove move)
    {
        _rotatedByPitchAngle = true;
        var data = move.MoveData;
        // A pitch of 60 gives an angle of 45, a height of sin 45, about 0.71 of the full one, and
        // a model pitch of 135. Looking level gives 0, and the model lies flat at 90.
        var angle = MathU.Clamp(TiltPerPitch * MathU.DeltaAngle(0, data.Pitch), -90, 90);
        var height = MathF.Abs(MathF.Sin(angle * Rotations.ToRadians));
        // A flat body still needs room for its width, hence the maximum. Without room the old
        // height stays, though the model turns all the same.
        if (HasRoom(MathF.Max(_player.Width, GameConstants.PlayerHeight * height)))
            _player.SetNormalizedHeight(height);
        View.SetModelPitchAngle(angle + 90);
        move.MoveData = new EntityMove(
            data.WorldPosition, new Vector3(angle + 90, data.Yaw, 0), data.TimestampMs, data.DurationMs, 0);
    }

    private void ResetPitchAngle(bool force)
    {
        if (!force && !HasRoom(GameConstants.PlayerHeight))
            return;
        _player.SetNormalizedHeight(1);
        View.SetModelPitchAngle(0);
        _rotatedByPitchAngle = false;
    }

    private bool HasRoom(float height)
    {
        // Tests a box with the player's own base and feet but another height: from feet at 10, a
        // height of 0.6 reaches to 10.6.
        var (min, max) = (BoundingBox.Min, BoundingBox.Max);
        return !_player.Map.CollidedWithBlocks(Bounds.FromMinMax(min, max with { Y = min.Y + height }));
    }

    private void PlayerViewOnJumped() => Sound(PlayerAudioType.JumpBegin);

    private void PlayerViewOnGrounded()
    {
        // Looks slightly below the player's cell, to get the block stood on rather than the one
        // stood in.
        var ground = _player.Map.GetBlockMaterial(Vector3i.Engine2MapPosition((Vector3)Position3I + BelowMount));
        if (ground == BlockMaterial.Clay)
            Publish(new PlayStepSoundSignal(Id, ground.MaterialType));
        else
            Sound(PlayerAudioType.JumpEnd);
        if (_player.IsDoubleJumping)
            _player.IsDoubleJumping = false;
        if (IsElytraActivated)
            DeactivateElytra();
    }

    private void PlayerViewOnPlayStepSound(BlockMaterial material)
    {
        switch (RidingState)
        {
            case RidingState.ControlledBoat:
                Publish(new PlayMobSoundSignal(
                    material == BlockMaterial.Water ? MobSpecificAudioType.BoatPaddleWater : MobSpecificAudioType.BoatPaddleLand));
                break;
            case RidingState.ControlledRidingMob:
                // The pig's view is asked first; other mounts are told apart by the type of their
                // mob, and any type not listed sounds like a horse.
                if (Mount is IPigMobView)
                {
                    Publish(new PlayMobSoundSignal(MobSpecificAudioType.PigFootsteps));
                }
                else if (Mount?.RidingEntity is IRidingMob mob)
                {
                    Publish(new PlayMobSoundSignal(mob.Type switch
                    {
                        MobType.Pig => MobSpecificAudioType.PigFootsteps,
                        MobType.Camel => MobSpecificAudioType.CamelFootsteps,
                        _ => MobSpecificAudioType.EquineFootsteps,
                    }));
                }

                break;
            default:
                // Also covers a player carried by a mount they don't steer.
                Publish(new PlayStepSoundSignal(Id, material.MaterialType));
                break;
        }
    }
}
