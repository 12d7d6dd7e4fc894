using GameEngine.Timing;
using Voxmoor.Data;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

// Gestures and what the hand holds.
public abstract partial class EnemyView
{
    private float _rangeWeaponChargeTime;

    private short CurrentItemId => Enemy.CurrentItem.Item.Id;
    private bool IsBowInHand => CurrentItemId == Ids.BowId;
    private bool IsCrossbowInHand => CurrentItemId == Ids.CrossbowId;
    private bool IsHoldingRangeWeapon => IsBowInHand || IsCrossbowInHand;
    private bool IsCrossbowLoaded => Enemy.CurrentItem.RGB.HasValue;

    private bool IsHoldingShield => IsWearingShield || CurrentPlayerBody.CurrentToolType == ToolType.Shield;

    private bool IsWearingShield => Armor is { } armor && armor.Count > 0 && armor[ArmorType.Shield.ToArmorSlot()].Item.Id != 0;

    public void SetHandGesture(HandGesture gesture)
    {
        var previous = Enemy.CurrentHandGesture;
        if (!Obj.Transform.Transform.IsAlive || Dead || gesture == previous)
            return;
        Enemy.CurrentHandGesture = gesture;
        switch (gesture)
        {
            case HandGesture.StartDigging or HandGesture.StartEating or HandGesture.StartShielding:
                UpdateCurrentHandAnimation();
                break;
            case HandGesture.NoGesture:
                if (previous == HandGesture.StartAiming)
                    StopAiming();
                UpdateCurrentHandAnimation();
                break;
            case HandGesture.OneTimeShake:
                Play(BlockFactory.ThrowableItems.Contains(CurrentItemId) ? AnimatorParams.Attack : AnimatorParams.Dig);
                Enemy.CurrentHandGesture = HandGesture.NoGesture;
                break;
            case HandGesture.StartAiming:
                StartAimingAnimation();
                break;
            case HandGesture.TeleportOut or HandGesture.TeleportIn or HandGesture.MapJoined or HandGesture.MapLeft:
                _teleportSFXController?.Create(Enemy.Id, Enemy.Position, gesture);
                Enemy.CurrentHandGesture = previous;
                break;
        }
    }

    public void PlayAttackAnimation() =>
        Play(CurrentPlayerBody.CurrentToolType == ToolType.Sword ? AnimatorParams.SwordAttack : AnimatorParams.Attack);

    public void SetHandItem(ItemStack stack)
    {
        Enemy.CurrentItem = stack;
        CurrentPlayerBody.SetHandItem(MaterialResources, stack.Item, stack.Metadata, stack.RGB, stack.HasEnchantments);
        UpdateCurrentHandAnimation();
        InitItemLight();
    }

    protected override void OnAnimatorStateChanged(bool isEnabled)
    {
        if (!isEnabled)
            return;
        UpdateCurrentHandAnimation();
        UpdateShieldAnimation();
    }

    private void Play(int state)
    {
        if (Animator.IsActiveAndEnabled)
            Animator.Play(state, AnimatorParams.HandsLayer);
    }

    private void UpdateCurrentHandAnimation()
    {
        var gesture = Enemy.CurrentHandGesture;
        if (gesture == HandGesture.StartShielding && !IsHoldingShield || gesture == HandGesture.StartAiming && !IsHoldingRangeWeapon)
            gesture = HandGesture.NoGesture;
        if (gesture == HandGesture.NoGesture && CurrentPlayerBody.CurrentToolType == ToolType.ChargedCrossbow)
            gesture = HandGesture.StartAiming;
        Enemy.CurrentHandGesture = gesture;
        CurrentPlayerBody.SetHandAnimation(gesture);
    }

    private void UpdateShieldAnimation()
    {
        if (Animator.IsActiveAndEnabled)
            Animator.SetBool(AnimatorParams.HoldingLeftShield, IsWearingShield);
    }

    private void StartAimingAnimation()
    {
        _rangeWeaponChargeTime = FrameTime.Time;
        if (IsBowInHand)
            CurrentPlayerBody.CurrentToolType = ToolType.BowStepOne;
        else if (IsCrossbowInHand)
            ShowCrossbow(IsCrossbowLoaded ? ToolType.ChargedCrossbow : ToolType.CrossbowStep1, isAimed: true);
        if (CurrentPlayerBody.CurrentToolType != ToolType.None && IsHoldingRangeWeapon)
            CurrentPlayerBody.UpdateCurrentToolMesh();
        UpdateCurrentHandAnimation();
    }

    private void StopAiming()
    {
        if (!IsInitialized || !IsHoldingRangeWeapon)
            return;
        if (IsBowInHand)
            CurrentPlayerBody.CurrentToolType = ToolType.Bow;
        else
            ShowCrossbow(IsCrossbowLoaded ? ToolType.ChargedCrossbow : ToolType.Crossbow, isAimed: IsCrossbowLoaded);
        CurrentPlayerBody.UpdateCurrentToolMesh();
    }

    private void ShowCrossbow(ToolType type, bool isAimed)
    {
        CurrentPlayerBody.CurrentToolType = type;
        var tool = CurrentPlayerBody.ToolSceneObject.Transform;
        tool.LocalRotation = isAimed ? ItemCrossbow.AimingRotation : ItemCrossbow.DefaultRotation;
        tool.LocalPosition = isAimed ? ItemCrossbow.AimingOffsetPos : ItemCrossbow.DefaultOffsetPos;
    }

    private void AnimateRangeWeapon()
    {
        if (!IsHoldingRangeWeapon || !Enemy.IsAiming)
        {
            _rangeWeaponChargeTime = 0;
            return;
        }

        var seconds = FrameTime.Time - _rangeWeaponChargeTime;
        if (IsBowInHand)
            CurrentPlayerBody.AnimateChargingBow(seconds / ItemBow.FullChargeTime);
        else if (!IsCrossbowLoaded)
            CurrentPlayerBody.AnimateChargingCrossbow(seconds / ItemCrossbow.FullChargeTime);
    }

    private void StopAllAnimation()
    {
        Enemy.CurrentHandGesture = HandGesture.NoGesture;
        UpdateCurrentHandAnimation();
        StopAiming();
        StopWalkAnimation();
    }
}
