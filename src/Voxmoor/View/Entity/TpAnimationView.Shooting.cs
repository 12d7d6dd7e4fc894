/*
 * Draws a bow or crossbow further the longer it has been charging. PlayChargeRangeWeaponAnimation
 * notes the start, and the update redraws the weapon from the seconds passed and reports a
 * crossbow once it is full. A bow is reported on release, by TryToLaunchArrow.
 */
using GameEngine.Timing;
using Voxmoor.Data;
using Voxmoor.Model.Map.Item.Data;

namespace Voxmoor.View.Entity;

// Bows and crossbows, drawn as time passes.
public partial class TpAnimationView
{
    private float _rangeWeaponChargeTime;
    private bool _isLoadingReported;

    private float SecondsCharged => FrameTime.Time - _rangeWeaponChargeTime;

    public void PlayChargeRangeWeaponAnimation()
    {
        if (player.RangeWeaponIsCharging || _playerBody == null)
            return;
        _rangeWeaponChargeTime = FrameTime.Time;
        player.RangeWeaponIsCharging = true;
        _isLoadingReported = false;
        _playerBody.DrawRangeWeapon(player.CurrentItem, 0);
    }

    public void TryToLaunchArrow()
    {
        // Must come before the stop below, which clears the charging flag. Half of the full charge
        // time gives strength 0.5, and anything past it stays at 1.
        if (player is { RangeWeaponIsCharging: true, CurrentItem.Item.Id: Ids.BowId })
            OnRangeWeaponCharged(MathU.Min(SecondsCharged / ItemBow.FullChargeTime, 1));
        StopRangeWeaponAnimation();
    }

    public void StopRangeWeaponAnimation()
    {
        if (!player.RangeWeaponIsCharging)
            return;
        player.RangeWeaponIsCharging = false;
        UpdateHandItem();
    }

    public void OnRangeWeaponCharged(float strength) => RangeWeaponCharged?.Invoke(strength);

    private void EngineEventServiceOnUpdate()
    {
        if (_playerBody == null || !player.RangeWeaponIsCharging)
            return;
        _playerBody.DrawRangeWeapon(player.CurrentItem, SecondsCharged);
        // A crossbow that already has an RGB value is not reported.
        if (_isLoadingReported || SecondsCharged < ItemCrossbow.FullChargeTime || player.CurrentItem is not { Item.Id: Ids.CrossbowId, RGB: null })
            return;
        // The server loads it, and must be asked only once.
        _isLoadingReported = true;
        OnRangeWeaponCharged(1);
    }
}
