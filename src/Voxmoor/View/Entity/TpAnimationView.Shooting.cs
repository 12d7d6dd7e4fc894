using GameEngine.Timing;
using Voxmoor.Data;
using Voxmoor.Model.Map.Item.Data;

namespace Voxmoor.View.Entity;

// Bows and crossbows, drawn as time passes.
public partial class TpAnimationView
{
    private float _rangeWeaponChargeTime;
    private bool _isArrowLaunched;
    private bool _isLoadingReported;

    private bool IsBowInHand => player.CurrentItem.Item.Id == Ids.BowId;
    private bool IsCrossbowInHand => player.CurrentItem.Item.Id == Ids.CrossbowId;

    private float SecondsCharged => FrameTime.Time - _rangeWeaponChargeTime;

    public void PlayChargeRangeWeaponAnimation()
    {
        if (player.RangeWeaponIsCharging || _playerBody == null)
            return;
        _rangeWeaponChargeTime = FrameTime.Time;
        player.RangeWeaponIsCharging = true;
        _isArrowLaunched = false;
        _isLoadingReported = false;
        if (IsCrossbowInHand)
        {
            ShowTool(ToolType.CrossbowStep1);
            PlaceTool(ItemCrossbow.AimingOffsetPos, ItemCrossbow.AimingRotation);
        }
        else if (IsBowInHand)
        {
            ShowTool(ToolType.BowStepOne);
        }
    }

    public void TryToLaunchArrow()
    {
        if (IsCrossbowInHand)
        {
            StopRangeWeaponAnimation();
        }
        else if (IsBowInHand && !_isArrowLaunched)
        {
            OnRangeWeaponCharged(MathU.Min(SecondsCharged / ItemBow.FullChargeTime, 1));
            _isArrowLaunched = true;
        }
    }

    public void StopRangeWeaponAnimation()
    {
        if (!player.RangeWeaponIsCharging)
            return;
        player.RangeWeaponIsCharging = false;
        _rangeWeaponChargeTime = 0;
        if (IsBowInHand)
        {
            ShowTool(ToolType.Bow);
        }
        else if (IsCrossbowInHand && player.CurrentItem.RGB.HasValue)
        {
            ShowTool(ToolType.ChargedCrossbow);
            PlaceTool(ItemCrossbow.AimingOffsetPos, ItemCrossbow.AimingRotation);
        }
        else if (IsCrossbowInHand)
        {
            ShowTool(ToolType.Crossbow);
            PlaceTool(ItemCrossbow.DefaultOffsetPos, ItemCrossbow.DefaultRotation);
        }
    }

    public void OnRangeWeaponCharged(float strength) => RangeWeaponCharged?.Invoke(strength);

    private void ShowTool(ToolType type)
    {
        _playerBody!.CurrentToolType = type;
        _playerBody.UpdateCurrentToolMesh();
    }

    private void PlaceTool(Vector3 position, Quaternion rotation)
    {
        var tool = _playerBody!.ToolSceneObject.Transform;
        tool.LocalPosition = position;
        tool.LocalRotation = rotation;
    }

    private void EngineEventServiceOnUpdate()
    {
        if (_playerBody == null || !player.RangeWeaponIsCharging)
            return;
        if (IsBowInHand)
        {
            _playerBody.AnimateChargingBow(SecondsCharged / ItemBow.FullChargeTime);
        }
        else if (IsCrossbowInHand && !player.CurrentItem.RGB.HasValue)
        {
            var loaded = SecondsCharged / ItemCrossbow.FullChargeTime;
            // The server loads it, and must be asked only once.
            if (loaded >= 1 && !_isLoadingReported)
            {
                _isLoadingReported = true;
                OnRangeWeaponCharged(1);
            }

            _playerBody.AnimateChargingCrossbow(loaded);
        }
    }
}
