/*
 * Handles drawing and cancelling ranged weapons, and starting and stopping meals. Each action sets
 * its own speed or view modifier and then calls UpdateSpeed or SetFOVWithDuration to make it
 * count. EatingStop also starts a pause, counted down in _eatDelay by the time controller's tick,
 * which ItemCanBeEaten checks.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Entity;

// Bows, crossbows and meals.
public partial class PlayerController
{
    private const float AimingFOV = -10;
    private const int TicksBetweenMeals = 5;

    private int _eatDelay;

    /// <summary>
    /// Setting the same value again does nothing, so the gesture isn't restarted. Setting false
    /// leaves the gesture alone; CancelShooting clears it.
    /// </summary>
    public bool TryingToShootWithCrossbow
    {
        get => _player.TryingToShootWithCrossbow;
        set
        {
            if (_player.TryingToShootWithCrossbow == value)
                return;
            _player.TryingToShootWithCrossbow = value;
            if (value)
                SetHandGesture(HandGesture.StartAiming);
        }
    }

    public void ChargingRangeWeapon()
    {
        SetHandGesture(HandGesture.StartAiming);
        // Only the bow narrows the view; a crossbow slows the player just the same.
        if (IsHolding(Ids.BowId))
        {
            _bowModifierFOV = AimingFOV;
            SetFOVWithDuration(1);
        }

        View.ChargingRangeWeapon();
        Sound(PlayerAudioType.PullingBow);
        _bowModifierMovementSpeed = SlowedSpeed;
        UpdateSpeed();
    }

    public void TryToLaunchArrow()
    {
        Silence(PlayerAudioType.PullingBow);
        _bowModifierMovementSpeed = 1;
        UpdateSpeed();
        View.TryToLaunchArrow();
    }

    public void CancelShooting()
    {
        TryingToShootWithCrossbow = false;
        Silence(PlayerAudioType.PullingBow);
        _bowModifierMovementSpeed = 1;
        _bowModifierFOV = 0;
        UpdateSpeed();
        SetFOVWithDuration(0.2f);
        View.CancelShooting();
        // Another gesture, such as eating, may have taken over by now and must not be cut off.
        if (CurrentHandGesture == HandGesture.StartAiming)
            SetHandGesture(HandGesture.NoGesture);
    }

    public void EatingStart()
    {
        if (IsEating || !IsAlive)
            return;
        SetHandGesture(HandGesture.StartEating);
        _eatingModifierMovementSpeed = SlowedSpeed;
        UpdateSpeed();
        StopSprinting();
        Sound(
            BlockFactory.ItemsCanBeDrunk.Contains(CurrentItem.Item.Id) ? PlayerAudioType.Drinking : PlayerAudioType.Eating,
            loop: true);
    }

    public void EatingStop()
    {
        // After Release there is no view left to update.
        if (_playerView == null)
            return;
        if (_player.CurrentItem is { IsEmpty: false, IsStackable: false })
        {
            if (_eatDelay < 1)
            {
                // At 0 the handler is still attached, since it leaves only below 0. Removing it
                // before adding keeps it from counting twice per tick.
                _toolsService.TimeController.Tick -= TimeControllerOnTick;
                _toolsService.TimeController.Tick += TimeControllerOnTick;
            }

            _eatDelay = TicksBetweenMeals;
        }

        SetHandGesture(HandGesture.NoGesture);
        _eatingModifierMovementSpeed = 1;
        UpdateSpeed();
        // Both sounds are stopped, as the item in hand may no longer be the one that chose between
        // them.
        Silence(PlayerAudioType.Drinking);
        Silence(PlayerAudioType.Eating);
    }

    /// <summary>
    /// Counts 5 down to 4, 3, 2, 1, 0. Eating is possible again at the fifth tick, and the sixth
    /// reaches -1 and detaches the handler.
    /// </summary>
    private void TimeControllerOnTick()
    {
        if (--_eatDelay < 0)
            _toolsService.TimeController.Tick -= TimeControllerOnTick;
    }
}
