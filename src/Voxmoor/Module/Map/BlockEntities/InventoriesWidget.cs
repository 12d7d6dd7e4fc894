/*
 * Joins two inventory widgets under one selection. A click on either ends in OnSlotClicked, which
 * asks the controller to move items from the selected slot to the clicked one and then sets
 * SelectedSlot anew. The setter keeps highlight, hints and listeners in step, so the selection
 * should change only through it.
 */
using Voxmoor.Model.Inventories;
using Voxmoor.Module.Map.Inventories;

namespace Voxmoor.Module.Map.BlockEntities;

/// <summary>The player's slots and those of a block, among which one is selected at most.</summary>
public sealed class InventoriesWidget
{
    private readonly List<IInventoryWidget> _widgets = [];
    private readonly IBlockEntityController _controller;
    private SlotView? _selectedSlot;

    public InventoriesWidget(IBlockEntityController controller, IInventoryWidget playerWidget, IInventoryWidget entityWidget)
    {
        _controller = controller;
        Add(playerWidget);
        Add(entityWidget);
        Update();
    }

    public event Action? OnSelectionUpdated;

    public SlotView? SelectedSlot
    {
        get => _selectedSlot;
        set
        {
            // The old slot is cleared before the new one is marked, so setting the same slot again
            // leaves it marked.
            if (_selectedSlot is { } old)
                old.Selected = false;
            if (value != null)
                value.Selected = true;
            // Stored before the hints and the event, because listeners read SelectedSlot when they
            // are called.
            _selectedSlot = value;
            foreach (var widget in _widgets)
                widget.UpdateHint(value);
            OnSelectionUpdated?.Invoke();
        }
    }

    public void Add(IInventoryWidget widget)
    {
        _widgets.Add(widget);
        widget.OnSlotClickedAction += OnSlotClicked;
        widget.OnSlotDoubleClickedAction += slot => _controller.OnSlotDoubleClicked(slot.Inventory, slot.Slot);
    }

    public void Update() => _widgets.ForEach(static widget => widget.Update());

    public void OnVisible()
    {
        SelectedSlot = null;
        Update();
    }

    /// <summary>
    /// Widgets are matched by the identity of their inventory; an update for an inventory shown by
    /// neither is ignored.
    /// </summary>
    public void OnInventoryUpdated(IInventory inventory, int? slot) =>
        _widgets.FirstOrDefault(widget => ReferenceEquals(widget.Inventory, inventory))?.Update(slot);

    /// <summary>The first touch selects, the second one moves, or selects where nothing can be moved.</summary>
    private void OnSlotClicked(SlotView slot)
    {
        var before = _selectedSlot;
        var moved = _controller.TryMoveItems(before?.GetMovement() ?? default, slot.GetMovement());
        // Touching the selected slot again without a move only clears the selection, while a
        // failed move to another slot selects that slot.
        SelectedSlot = null;
        if (!moved && !slot.Equals(before))
            SelectedSlot = slot;
    }
}
