using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>One item of a grid of slots.</summary>
public sealed class InventorySlotWidget : UIListItemView<InventorySlotTemplate, InventorySlot>
{
    public InventorySlotWidget(InventorySlotTemplate template) : base(template) => template.Pressed += (slot, pressed) => Pressed?.Invoke(slot, pressed);

    public event Action<InventorySlot, bool>? Pressed;

    public override void Show(string name, InventorySlot model)
    {
        base.Show(name, model);
        Template.Show(name, model);
        // Dragging the slot moves the list that it's in.
        Template.DragScrollView.ScrollView = Template.SceneObject.GetComponentInParent<ScrollView>();
    }

    public override void Hide()
    {
        Pressed = null;
        Template.Hide();
        base.Hide();
    }
}

/// <summary>Shows slots of a model in a grid.</summary>
public sealed class SlotsWidget(Grid grid, IGenericFactory<InventorySlotWidget> itemFactory, Func<IEnumerable<InventorySlot>> model)
    : StandardWidget<InventorySlot, InventorySlotWidget>(grid, itemFactory, model, static slot => slot.Index, static slot => NameOf(slot))
{
    private InventorySlot[] _rest = [];
    private int _next;

    public event Action<InventorySlot, bool>? Pressed;

    public static string NameOf(InventorySlot slot) => $"{slot.Index:000}";

    public override void Update()
    {
        base.Update();
        Listen();
    }

    /// <summary>Shows the beginning now and leaves the rest to <see cref="Continue"/>: a long list would stop the game.</summary>
    public void Begin(int count)
    {
        Clear();
        _rest = [.. Models];
        _next = 0;
        Continue(count);
    }

    public void Continue(int count)
    {
        if (_next >= _rest.Length)
            return;
        var end = Math.Min(_next + count, _rest.Length);
        AddAll(_rest[_next..end]);
        _next = end;
        Listen();
    }

    /// <summary>None when the slot isn't in this grid.</summary>
    public InventorySlotWidget? Find(InventorySlot slot) =>
        GetView(slot.Index) is { } item && item.Model?.InventoryType == slot.InventoryType ? item : null;

    /// <summary>Whether the slot was in this grid.</summary>
    public bool TryUpdate(InventorySlot slot)
    {
        if (Find(slot) is not { } item)
            return false;
        item.Template.Show(NameOf(slot), slot);
        return true;
    }

    private void Listen()
    {
        foreach (var item in Items())
        {
            item.Pressed -= OnPressed;
            item.Pressed += OnPressed;
        }
    }

    private void OnPressed(InventorySlot slot, bool pressed) => Pressed?.Invoke(slot, pressed);
}
