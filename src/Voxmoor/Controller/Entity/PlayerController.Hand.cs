/*
 * Keeps the hand's gesture, its animation and the held item in step. SetGesture is the plain
 * setter that updates the view and raises HandGestureChanged; SetHandGesture wraps it, lowering a
 * shield first and looking for one again when the hand is free. A swing, whether from attacking,
 * building or throwing, goes through SetOneTimeShakeActionState. Choosing another slot ends in
 * DisplayCurrentItem, which settles eating, aiming and shielding for the new item.
 */
using GameEngine.Tweening;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Entity;

// Gestures that others see, too: swinging, digging, building, shielding; and what lies in the hand.
public partial class PlayerController
{
    private const float ShieldPause = 0.25f;

    public void PlayAttackAnimation()
    {
        if (!IsAlive)
            return;
        if (CurrentItem.IsEmpty)
            View.PlayAttackAnimation();
        else if (CurrentItem.Item is ItemWeapon)
            View.PlaySwordAttackAnimation();
        else
            View.PlayDigAnimation(true);
        SetOneTimeShakeActionState();
    }

    public void PlayBuildAnimation()
    {
        SetOneTimeShakeActionState();
        View.PlayBuildAnimation();
    }

    public void ThrowAnimation()
    {
        SetOneTimeShakeActionState();
        View.PlayAttackAnimation();
    }

    public void DigStart()
    {
        SetHandGesture(HandGesture.StartDigging);
        View.PlayDigAnimation(false);
    }

    public void DigStop()
    {
        // Leaves other gestures alone: a player who has begun to aim in the meantime keeps aiming.
        if (CurrentHandGesture == HandGesture.StartDigging)
            SetHandGesture(HandGesture.NoGesture);
    }

    public void PlaySwingHandSound()
    {
        if (!SpectatorModeEnabled && (CurrentItem.IsEmpty || CurrentItem.Item is ItemTool))
            Sound(PlayerAudioType.Swing, enqueue: false);
    }

    public void SelectInventoryItem(int slot, bool force)
    {
        Inventory.SetCurrentInventorySlot(slot);
        var (old, item) = (_player.CurrentItem, Inventory.CurrentItem);
        _player.CurrentItem = item;
        // Moving to a slot with the same item changes only the stack in the model, without a
        // redraw or an event. An empty hand is always redrawn, even after another empty one.
        if (!force && !item.IsEmpty && old.SameItem(item))
            return;
        DisplayCurrentItem();
        CurrentItemUpdated?.Invoke();
    }

    public void SetCurrentItemSlot(int slot)
    {
        // Choosing the current slot again redraws the item but doesn't raise CurrentItemUpdated.
        if (slot == CurrentSlot)
            DisplayCurrentItem();
        else
            SelectInventoryItem(slot, false);
    }

    public void TrySetEmptySlot()
    {
        if (Inventory.HasEmptySlot)
            SetCurrentItemSlot(Inventory.FirstEmptySlotIndex);
    }

    private void SetGesture(HandGesture gesture)
    {
        if (CurrentHandGesture == gesture)
            return;
        _player.CurrentHandGesture = gesture;
        View.UpdateHandGestureAnimation();
        HandGestureChanged?.Invoke();
    }

    private void SetHandGesture(HandGesture gesture)
    {
        if (CurrentHandGesture == gesture)
            return;
        // Lowering the shield sets NoGesture first, so listeners hear that before the new gesture.
        if (CurrentHandGesture == HandGesture.StartShielding)
            StopShieldingAnimations();
        SetGesture(gesture);
        // A free hand may raise the shield again at once, if the player still sneaks.
        if (gesture == HandGesture.NoGesture)
            UpdateShieldAnimations();
    }

    private void StopShieldingAnimations()
    {
        if (CurrentHandGesture == HandGesture.StartShielding)
            SetGesture(HandGesture.NoGesture);
        View.StopShieldBlockingAnimations();
    }

    /// <summary>
    /// Raises the shield of a sneaking player whose hand is free or already shielding. The one in
    /// the armour slot wins over one held in the hand, and they use different arms.
    /// </summary>
    private void UpdateShieldAnimations()
    {
        var canShield = IsSneaking && CurrentHandGesture is HandGesture.NoGesture or HandGesture.StartShielding;
        if (canShield && Inventory.ArmorInventory[ArmorType.Shield.ToArmorSlot()].Item.Id == Ids.ShieldId)
        {
            SetGesture(HandGesture.StartShielding);
            View.StartLeftHandShieldBlocking();
        }
        else if (canShield && IsHolding(Ids.ShieldId))
        {
            SetGesture(HandGesture.StartShielding);
            View.StartRightHandShieldBlocking();
        }
        else
        {
            // Digging and aiming also end up here; their gesture stays, as only StartShielding is
            // cleared.
            StopShieldingAnimations();
        }
    }

    /// <summary>Others hear of a swing as a gesture that comes and goes.</summary>
    private void SetOneTimeShakeActionState()
    {
        if (CurrentHandGesture == HandGesture.StartShielding)
        {
            SetGesture(HandGesture.NoGesture);
            // The shield comes back after a pause, and only if the player can still shield by
            // then.
            Tweens.Call(ShieldPause, UpdateShieldAnimations).SetId(this);
        }

        SetGesture(HandGesture.OneTimeShake);
        // SetHandGesture would call UpdateShieldAnimations here and raise the shield without the
        // pause.
        SetGesture(HandGesture.NoGesture);
    }

    private void DisplayCurrentItem()
    {
        var item = _player.CurrentItem;
        if (IsEating && (item.IsEmpty || !item.Item.IsFood))
            EatingStop();
        View.SetCurrentItem();
        if (HoldingChargedCrossbow)
            SetHandGesture(HandGesture.StartAiming);
        else if (CurrentHandGesture == HandGesture.StartAiming)
            SetHandGesture(HandGesture.NoGesture);
        else
            UpdateShieldAnimations();
        UpdateHandItemLightLevel();
    }
}
