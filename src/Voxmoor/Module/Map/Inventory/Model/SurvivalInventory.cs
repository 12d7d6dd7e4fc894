/*
 * Holds the player's slots for the survival window and carries out dropping and trashing. Trashing
 * works in either order: with something picked, Trash destroys it at once; otherwise the button
 * stays selected until TryRemoveSelected is called for the next pick. The button's state changes
 * only through SetTrashButtonSelectedState, which publishes each change.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.Inventory.Model;

public interface ISurvivalInventory : IInventoryPalette
{
    SurvivalInventoryArmorButtonType GetArmorInventoryType { get; }

    IEnumerable<InventorySlot> HotbarSlots { get; }

    /// <summary>Throws out what is picked.</summary>
    void TryDrop();

    /// <summary>Destroys what is picked, or what is touched next.</summary>
    void Trash();

    void TryRemoveSelected();
}

public sealed class SurvivalInventory(IProcessActionService processActionService, IPlayer player) : InventoryPalette(processActionService), ISurvivalInventory
{
    private bool _trashButtonSelected;

    public SurvivalInventoryArmorButtonType GetArmorInventoryType => player.GetArmorInventoryType();

    public IEnumerable<InventorySlot> HotbarSlots => Slots.Take(GameConstants.HotBarSize);

    /// <summary>
    /// Skips as many slots as HotbarSlots takes.
    /// </summary>
    public override IEnumerable<InventorySlot> MainSlots => base.MainSlots.Skip(GameConstants.HotBarSize);

    public void TryDrop()
    {
        // Comes before the check, so the button goes off even if there is nothing to drop.
        SetTrashButtonSelectedState(false);
        if (SourceSlot is not { ItemStack.IsEmpty: false } source)
            return;
        SendMoveItemStackAction(new MoveItemsStack(InventoryType.Player, source.Index, InventoryType.Drop, -1, Selected(source)));
        DeselectSlots();
    }

    public void Trash()
    {
        // Flips first, so a second press switches a waiting button off. If something is destroyed
        // right away, the button doesn't stay on for another slot.
        SetTrashButtonSelectedState(!_trashButtonSelected);
        if (TryRemoveSelectedItem(InventoryType.Player))
            SetTrashButtonSelectedState(false);
        else if (SourceSlot is { Selected: true } source)
            ToggleSelectionState(source);
    }

    public void TryRemoveSelected()
    {
        if (!_trashButtonSelected)
            return;
        TryRemoveSelectedItem(InventoryType.Player);
        // Goes off whether or not something was removed: one selection of the button serves one
        // touch.
        SetTrashButtonSelectedState(false);
    }

    public override void ResetTrashButtons() => SetTrashButtonSelectedState(false);

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<SurvivalInventory>(slot));

    private void SetTrashButtonSelectedState(bool selected)
    {
        // An unchanged state publishes nothing, so repeated resets are silent.
        if (_trashButtonSelected == selected)
            return;
        _trashButtonSelected = selected;
        Publish(new TrashButtonUpdatedSignal(selected, InventoryType.Player));
    }
}
