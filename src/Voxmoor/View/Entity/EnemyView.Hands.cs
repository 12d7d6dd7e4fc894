/*
 * Turns hand gestures and held items into animations. SetHandGesture stores the gesture and picks
 * the reaction; SetHandItem draws the item and then brings pose, bow tension and light in line
 * with it. Both end in UpdateCurrentHandAnimation, which corrects gestures that don't fit the held
 * item and writes the result back to the enemy. Calls to the animator are skipped while it is
 * inactive, and pose and shield are set again once it is enabled.
 */
using GameEngine.Timing;
using Voxmoor.Data;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

// Gestures and what the hand holds.
public abstract partial class EnemyView
{
    /// <summary>
    /// The moment at which drawing began, not a duration; the charge is the current frame time
    /// minus this.
    /// </summary>
    private float _rangeWeaponChargeTime;

    private short CurrentItemId => Enemy.CurrentItem.Item.Id;
    private bool IsHoldingRangeWeapon => CurrentItemId is Ids.BowId or Ids.CrossbowId;

    /// <summary>
    /// A shield counts either in its armour slot or as the tool in the main hand.
    /// </summary>
    private bool IsHoldingShield => IsWearingShield || CurrentPlayerBody.CurrentToolType == ToolType.Shield;

    private bool IsWearingShield => Armor is { } armor && armor.Count > 0 && armor[ArmorType.Shield.ToArmorSlot()].Item.Id != 0;

    public void SetHandGesture(HandGesture gesture)
    {
        var previous = Enemy.CurrentHandGesture;
        // A repeated gesture is dropped, as is one for a dead player or for a scene object that no
        // longer exists.
        if (!Obj.Transform.Transform.IsAlive || Dead || gesture == previous)
            return;
        // Stored before the switch, because the methods called there read it from the enemy.
        Enemy.CurrentHandGesture = gesture;
        switch (gesture)
        {
            // Has to stand before the general NoGesture case, since leaving the aim also requires
            // the weapon to be redrawn.
            case HandGesture.NoGesture when previous == HandGesture.StartAiming:
                // At rest, a weapon is shown like any other thing.
                SetHandItem(Enemy.CurrentItem);
                break;
            case HandGesture.StartDigging or HandGesture.StartEating or HandGesture.StartShielding or HandGesture.NoGesture:
                UpdateCurrentHandAnimation();
                break;
            case HandGesture.OneTimeShake:
                Play(BlockFactory.ThrowableItems.Contains(CurrentItemId) ? AnimatorParams.Attack : AnimatorParams.Dig);
                // A shake doesn't last. Were it kept as the current gesture, the next shake would
                // be dropped as a repeat.
                Enemy.CurrentHandGesture = HandGesture.NoGesture;
                // So comes another slot, too, before the end of the aiming.
                if (previous == HandGesture.StartAiming)
                    SetHandItem(Enemy.CurrentItem);
                break;
            case HandGesture.StartAiming:
                _rangeWeaponChargeTime = FrameTime.Time;
                SetHandItem(Enemy.CurrentItem);
                break;
            case HandGesture.TeleportOut or HandGesture.TeleportIn or HandGesture.MapJoined or HandGesture.MapLeft:
                _teleportSFXController?.Create(Enemy.Id, Enemy.Position, gesture);
                // These gestures trigger just an effect; the hands go on with what they did
                // before.
                Enemy.CurrentHandGesture = previous;
                break;
        }
    }

    public void PlayAttackAnimation() =>
        Play(CurrentPlayerBody.CurrentToolType == ToolType.Sword ? AnimatorParams.SwordAttack : AnimatorParams.Attack);

    public void SetHandItem(ItemStack stack)
    {
        // Whoever aims hasn't drawn this one yet.
        if (!stack.SameItem(Enemy.CurrentItem))
            _rangeWeaponChargeTime = FrameTime.Time;
        Enemy.CurrentItem = stack;
        CurrentPlayerBody.SetHandItem(MaterialResources, stack.Item, stack.Metadata, stack.RGB, stack.HasEnchantments);
        UpdateCurrentHandAnimation();
        // Shows the tension at once instead of in the next update. With a start at 10.0 and a
        // frame time of 10.6, the weapon is drawn for 0.6 seconds.
        DrawRangeWeapon();
        InitItemLight();
    }

    private void DrawRangeWeapon()
    {
        if (Enemy.IsAiming)
            CurrentPlayerBody.DrawRangeWeapon(Enemy.CurrentItem, FrameTime.Time - _rangeWeaponChargeTime);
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
        // Nothing is queued for an inactive animator: the gesture is simply not seen.
        if (Animator.IsActiveAndEnabled)
            Animator.Play(state, AnimatorParams.HandsLayer);
    }

    private void UpdateCurrentHandAnimation()
    {
        var gesture = Enemy.CurrentHandGesture;
        // Shielding needs a shield and aiming needs a bow or crossbow; otherwise the hands rest.
        if (gesture == HandGesture.StartShielding && !IsHoldingShield || gesture == HandGesture.StartAiming && !IsHoldingRangeWeapon)
            gesture = HandGesture.NoGesture;
        // A charged crossbow is held in the aiming pose even at rest. Comes second, so that
        // StartShielding without a shield becomes NoGesture and then StartAiming when such a
        // crossbow is held.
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

    private void StopAllAnimation()
    {
        // Cleared first, so that SetHandItem works out the resting pose.
        Enemy.CurrentHandGesture = HandGesture.NoGesture;
        SetHandItem(Enemy.CurrentItem);
        StopWalkAnimation();
    }
}
