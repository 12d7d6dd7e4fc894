/*
 * Handles what the player does with the item in hand when no block is the target, and answers the
 * player controller's events. Eating is timed like digging: EatingStart stores the needed time,
 * TryToEatFood tests it with IsDone, and ResetEatTime or a released hand gesture ends it. Wearing,
 * throwing, shooting and eating are handed to the process action service. The event handlers keep
 * the highlight and the danger sounds in step with the player's health and movement.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;
using Voxmoor.Service.UserInput;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Game;

// What the hand does without a block: eating, wearing, throwing, shooting. And what happens to the player.
public partial class BlockInteractionController
{
    private const float SecondsBetweenThrows = 1;
    private const float WeakestShot = 0.1f;

    /// <summary>
    /// Seconds needed to finish eating, zero when no meal is under way. HighlightBlock reads it too
    /// and doesn't raise Selected while it is above zero.
    /// </summary>
    private float _eatTime;
    /// <summary>
    /// Holds the time of the last throw. The lowest float makes the first difference huge, so the
    /// first throw never has to wait.
    /// </summary>
    private float _timeToThrownItem = float.MinValue;

    public void EatingStart(float eatTime)
    {
        if (!_playerController.IsAlive || _playerController.IsEating)
            return;
        _playerController.EatingStart();
        _eatTime = eatTime;
    }

    public void TryToEatFood(DigEventArgs args)
    {
        if (!IsDone(args, _eatTime))
            return;
        // The name is read before the item is consumed, because the hand may hold something else
        // afterwards. A null or empty name isn't logged.
        if (NameOfPotion(_playerController.CurrentItem) is { Length: > 0 } potion)
            AnalyticsWrapper.LogEventWithParameters("Drink Potion", new Dictionary<string, string> { ["Potion"] = potion });
        _processActionService.ConsumeHandItemAction();
        DigFinished?.Invoke(Now);
    }

    public void ResetEatTime() => _eatTime = 0;

    public bool TryToEquipSelectedItem()
    {
        var inventory = _playerController.Inventory;
        var stack = _playerController.CurrentItem;
        // A negative slot means that the stack can't be worn. Stacks of more than one and items
        // equal to what is already worn are refused as well.
        var armorSlot = inventory.GetArmorSlotByItemStack(stack);
        if (armorSlot < 0 || stack.StackSize > 1 || inventory.ArmorInventory[armorSlot].IsItemEqual(stack, true))
            return false;
        // Armour slots follow the main ones in one numbering: armour slot 2 is sent as
        // MainInventorySize + 2.
        _processActionService.MoveInventoryItemsAction(new MoveItemsStack(
            InventoryType.Player, _playerController.CurrentSlot, InventoryType.Player, PlayerInventory.MainInventorySize + armorSlot, stack));
        Sound(PlayerAudioType.EquipItem);
        return true;
    }

    public bool TryToThrowItem()
    {
        if (!_playerController.IsAlive || Now - _timeToThrownItem < SecondsBetweenThrows || !_playerController.IsThrowableItemInHand)
            return false;
        _playerController.ThrowAnimation();
        _timeToThrownItem = Now;
        LaunchProjectile(1);
        return true;
    }

    /// <summary>
    /// The strength travels as the length of the direction vector; a thrown item uses 1, a bow its
    /// charge.
    /// </summary>
    public void LaunchProjectile(float strength) =>
        _processActionService.ShootAction(_playerController.GetAimingDirection * strength);

    public void ApplyFireworkRocket()
    {
        // The rocket is used up only if it really started.
        if (!_playerController.TryActivateFireworkRocket())
            return;
        _processActionService.ConsumeHandItemAction();
        Sound(PlayerAudioType.FireworkLaunch);
    }

    /// <summary>
    /// Invalid metadata is sorted out first, so neither name is looked up with it. A potion whose
    /// metadata isn't in Info gives null.
    /// </summary>
    private static string? NameOfPotion(ItemStack stack) => stack.Item switch
    {
        _ when !stack.Item.IsValidInventoryMetadata(stack.Metadata) => null,
        ItemInventoryProtection => stack.ItemName,
        ItemPotion potion => potion.Info.GetValueOrDefault(stack.Metadata)?.PotionType,
        _ => null,
    };

    private void PlayerControllerOnRangeWeaponCharged(float strength)
    {
        if (strength < WeakestShot)
            return;
        // A crossbow needs a full charge, give or take 0.001: 0.9995 counts, 0.99 does nothing. A
        // bow shoots from 0.1 upwards, but only with an arrow in the inventory.
        if (_playerController.IsHolding(Ids.CrossbowId) && MathU.Abs(strength - 1) <= 0.001f)
        {
            _processActionService.ConsumeHandItemAction();
        }
        else if (_playerController.IsHolding(Ids.BowId) && _playerController.IsArrowInInventory)
        {
            Sound(PlayerAudioType.BowShot);
            LaunchProjectile(strength);
        }
    }

    /// <summary>
    /// The sound comes from the point looked at, or from the head if there is none.
    /// </summary>
    private void PlayerControllerOnHitTargetBlock() => _blockSfxController.ItemOnHitTargetBlock(
        (_playerController as ILookTarget)?.LookTargetPosition ?? _playerController.Head.Position);

    /// <summary>
    /// The sound check asks IsAlive and not this health value, so the player must already count as
    /// dead when the event arrives.
    /// </summary>
    private void PlayerControllerOnHealthChanged(int health)
    {
        if (health >= 1)
            return;
        _view.HideBlockHighlighting();
        // A dead player hears no sounds of danger.
        CheckSoundOnPlayersChunk();
    }

    private void PlayerControllerOnCollidedWithInteractiveBlock(Vector3i position)
    {
        var cell = _map.GetBlockData(position);
        if (_map.GetBlock(cell.Id).OnPlayerCollidedWithBlock(position, cell))
            ReportUse(position);
    }

    private void PlayerControllerOnTransformChanged(PlayerMove move)
    {
        if (move.ChangedChunklet)
            CheckSoundOnPlayersChunk();
    }

    private void PlayerControllerOnHandGestureChanged()
    {
        if (_playerController.CurrentHandGesture == HandGesture.NoGesture)
            ResetEatTime();
    }
}
