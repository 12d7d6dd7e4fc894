/*
 * Starts and ends gliding, and times the rocket that speeds it up. Other parts of the controller
 * end a glide on landing, in water, when flying starts or when the elytra is lost.
 */
using GameEngine.Tweening;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;

namespace Voxmoor.Controller.Entity;

// Gliding, and rockets that help it.
public partial class PlayerController
{
    public void ActivateElytra()
    {
        // Only a falling player can start: at the top of a jump, with Motion.Y at 0, it is still
        // refused.
        if (!Inventory.IsUnbrokenElytraEquipped || _player.IsGrounded || _player.Motion.Y >= 0 || !_player.IsGravity || IsInWater ||
            RidingState != RidingState.None)
        {
            return;
        }

        _player.IsElytraActivated = true;
        Sound(PlayerAudioType.FlyingWithElytra, loop: true);
    }

    public void DeactivateElytra()
    {
        Silence(PlayerAudioType.FlyingWithElytra);
        View.RotateElytra(0);
        _player.IsElytraActivated = false;
        // Forced, so the body stands up even without room for its full height.
        ResetPitchAngle(true);
    }

    public bool TryActivateFireworkRocket()
    {
        // A second rocket is refused until the first has burned out.
        if (!IsAlive || !IsElytraActivated || _player.IsFireworkRocketActivated || !IsHolding(Ids.FireworkRocketId))
            return false;
        _player.IsFireworkRocketActivated = true;
        // The rocket may be used up before it has burned out.
        var seconds = CurrentItem.Metadata switch { 1 => 1.2f, 2 => 1.4f, _ => 1 };
        PlayAttackAnimation();
        Tweens.Call(seconds, () => _player.IsFireworkRocketActivated = false).SetId(this);
        return true;
    }
}
