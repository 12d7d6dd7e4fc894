/*
 * Connects a slot template to a SlotView from Show until Hide. Presses go to the button events,
 * which report double clicks and progress back, while a plain click is passed on directly.
 */
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventories;

/// <summary>Turns touches of a slot into clicks, double clicks and parts of a stack.</summary>
public sealed class SlotListItemView : UIListItemView<InventorySlotTemplate, SlotView>
{
    private readonly IButtonEvents<InventorySlot> _buttonEvents;

    public SlotListItemView(InventorySlotTemplate template, IButtonEvents<InventorySlot> buttonEvents) : base(template)
    {
        _buttonEvents = buttonEvents;
        template.Pressed += OnPressed;
        buttonEvents.ProgressChanged += (_, progress) => SetProgress(progress);
        // The events may belong to many slots.
        buttonEvents.DoubleClicked += slot =>
        {
            if (Model is { } view && slot.Index == view.Slot)
                view.OnSlotDoubleClicked();
        };
    }

    public override void Show(string name, SlotView model)
    {
        base.Show(name, model);
        // Attached before Update, which writes the stack into the template and does nothing
        // without one.
        model.Template = Template;
        Template.Show(name, model.Slot, model.Inventory.Type);
        model.Update();
    }

    public override void Hide()
    {
        if (Model is { } view)
            view.Template = null;
        Template.Hide();
        base.Hide();
    }

    private void OnPressed(InventorySlot slot, bool pressed)
    {
        // Both press and release are passed on, but the click counts at the press.
        _buttonEvents.OnToolButtonPress(slot, pressed);
        if (pressed)
            Model?.OnSlotClicked();
    }

    private void SetProgress(float progress)
    {
        int size = Model?.Stack.StackSize ?? 0;
        // Rounds up to whole items: half of 5 is 2.5, so 3 are taken and the bar shows 0.6. A
        // single item can't be divided.
        if (size >= 2 && Template.Selected)
            Template.Progress = MathF.Ceiling(size * progress) / size;
    }
}
