/*
 * Ties a slot number of an inventory to the template that shows it at the moment. The content is
 * read from the inventory on each use, and the selection and the chosen amount live in the
 * template. Without a template, changes are ignored and the amount is 0.
 */
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventory.View;

namespace Voxmoor.Module.Map.Inventories;

/// <summary>A slot of an inventory in the window of a block.</summary>
public sealed record SlotView(IInventory Inventory, int Slot, Action<SlotView> OnSlotClickedAction, Action<SlotView> OnSlotDoubleClickedAction)
{
    /// <summary>Shows the slot; none while it isn't seen.</summary>
    public InventorySlotTemplate? Template { get; set; }

    public ItemStack Stack => Inventory.IsInited ? Inventory[Slot] : ItemStack.Empty;

    public int SelectedStackSize => Template?.SelectedStackSize ?? 0;

    public Vector3 Position => Template?.Transform.Position ?? Vector3.Zero;

    public bool Selected
    {
        get => Template is { Selected: true };
        set
        {
            if (Template is not { } template)
                return;
            template.Selected = value;
            // A chosen part of the stack doesn't outlast the selection.
            if (!value)
                template.Progress = 0;
        }
    }

    /// <summary>
    /// Carries the amount chosen now, not the whole stack.
    /// </summary>
    public InventoryMovement GetMovement() => new(Slot, Inventory, SelectedStackSize, Position);

    public void Update()
    {
        if (Template is { } template)
            template.Stack = Stack;
    }

    /// <summary>Darkens what couldn't be moved to the selected slot.</summary>
    public void UpdateHint(SlotView? selected, bool hintAvailable)
    {
        if (Template is not { } template)
            return;
        // Stays false for an empty slot or without a selection, which also removes an earlier
        // shade.
        var isShaded = false;
        if (selected != null && hintAvailable && !Stack.IsEmpty)
        {
            // Local copies, because the check takes both by reference; its other results aren't
            // needed.
            var (source, target) = (GetMovement(), selected.GetMovement());
            isShaded = !selected.Inventory.ValidateMovement(ref source, ref target, out _, out _);
        }

        template.IsShaded = isShaded;
    }

    public void OnSlotClicked() => OnSlotClickedAction(this);

    public void OnSlotDoubleClicked() => OnSlotDoubleClickedAction(this);
}
