/*
 * Shows an inventory either on slots that a window already has or on a grid filled here. Both
 * kinds make one SlotView for each slot and hand it to a SlotListItemView, which attaches its
 * template to it. Clicks travel back from the item through the SlotView to the events of the
 * widget. Update then writes the stacks into the attached templates, without building anything
 * again.
 */
using System.Globalization;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Map.Inventories;

public interface IInventoryWidget
{
    event Action<SlotView>? OnSlotClickedAction;
    event Action<SlotView>? OnSlotDoubleClickedAction;

    IInventory Inventory { get; }

    /// <param name="slot">Without one, all.</param>
    void Update(int? slot = null);

    void UpdateHint(SlotView? selected);
}

/// <summary>An inventory whose slots stand at fixed places of the window, like those of a furnace.</summary>
public sealed class StaticInventoryWidget : IInventoryWidget
{
    private readonly List<SlotListItemView> _listItemViews;
    private readonly List<SlotView> _slotViews;

    public StaticInventoryWidget(InventorySlotTemplate[] templates, IButtonEvents<InventorySlot> buttonEvents, IInventory inventory)
    {
        Inventory = inventory;
        _listItemViews = [.. templates.Select(template => new SlotListItemView(template, buttonEvents))];
        // The place of a template in the array is its slot number. The lambdas read the events at
        // the click, so handlers added after construction are called as well.
        _slotViews =
        [
            .. templates.Select((_, i) =>
                new SlotView(inventory, i, slot => OnSlotClickedAction?.Invoke(slot), slot => OnSlotDoubleClickedAction?.Invoke(slot)))
        ];
        foreach (var (i, view) in _listItemViews.Index())
            view.Show(i.ToString(CultureInfo.InvariantCulture), _slotViews[i]);
    }

    public event Action<SlotView>? OnSlotClickedAction;
    public event Action<SlotView>? OnSlotDoubleClickedAction;

    public IInventory Inventory { get; }

    public void Update(int? slot = null)
    {
        foreach (var view in _slotViews)
        {
            if (slot == null || view.Slot == slot)
                view.Update();
        }

        // Compared only once the inventory is ready. A mismatch is logged and doesn't stop the
        // window.
        if (Inventory.IsInited && Inventory.Size != _listItemViews.Count)
        {
            Loggers.GUI.Error("StaticInventoryWidget unsupported inventory size; " +
                              $"Model _inventory.Size {Inventory.Size}; Template Items size _listItemViews.Count {_listItemViews.Count}");
        }
    }

    /// <summary>These slots are never darkened.</summary>
    public void UpdateHint(SlotView? selected)
    {
    }
}

/// <summary>An inventory as a grid, one item for each slot.</summary>
public sealed class DynamicInventoryWidget : IInventoryWidget
{
    private readonly List<SlotView> _slotViews;

    public DynamicInventoryWidget(Grid grid, IGenericFactory<SlotListItemView> itemFactory, IInventory inventory)
    {
        Inventory = inventory;
        // The player's armour has a window of its own.
        var size = inventory is IPlayerInventory ? PlayerInventory.MainInventorySize : inventory.Size;
        // The number of slots is fixed here: a size of 27 gives slots 0 to 26, and an inventory
        // that grows later gets no further views.
        _slotViews =
        [
            .. Enumerable.Range(0, size)
                .Select(i => new SlotView(inventory, i, slot => OnSlotClickedAction?.Invoke(slot), slot => OnSlotDoubleClickedAction?.Invoke(slot)))
        ];
        // Needed once, to create the items. They set the templates of the slot views, through
        // which later updates go.
        new MyWidget(grid, itemFactory, _slotViews).Update();
    }

    public event Action<SlotView>? OnSlotClickedAction;
    public event Action<SlotView>? OnSlotDoubleClickedAction;

    public IInventory Inventory { get; }

    /// <summary>The grid itself stays: a new one would show nothing of what is picked.</summary>
    public void Update(int? slot = null)
    {
        foreach (var view in _slotViews)
        {
            if (slot == null || view.Slot == slot)
                view.Update();
        }
    }

    public void UpdateHint(SlotView? selected)
    {
        // Hints are for slots of another inventory than the selected one. With nothing selected
        // the condition holds too, but SlotView then clears the shade.
        foreach (var view in _slotViews)
            view.UpdateHint(selected, selected?.Inventory != Inventory);
    }

    /// <summary>
    /// Four digits make names sort as numbers do: "0002" comes before "0010", while "10" would come
    /// before "2".
    /// </summary>
    private sealed class MyWidget(Grid grid, IGenericFactory<SlotListItemView> itemFactory, IReadOnlyList<SlotView> model)
        : StandardWidget<SlotView, SlotListItemView>(grid, itemFactory, () => model, static view => view.Slot, static view => $"{view.Slot:0000}");
}
