/*
 * Carries touches on slots to an IInventoryPalette model and feeds it the server's news of the
 * player's inventory. A press picks or moves at once and then goes on to the button events, which
 * come back as a click, a double click or progress. Size and slot signals fill the model, and
 * leaving the view stack clears it.
 */
using Voxmoor.Controller;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

public interface IInventoryPaletteController
{
    void OnPress(InventorySlot slot, bool pressed);

    void OnViewHidden();
}

/// <summary>Drives a window of items: touches pick and move, a longer one picks a part, two short ones gather equal items.</summary>
public abstract class InventoryPaletteController<T> : ViewController<T>, IInventoryPaletteController where T : class, IView
{
    private readonly IInventoryPalette _model;
    private readonly IButtonEvents<InventorySlot> _buttonEvents;

    protected InventoryPaletteController(IInventoryPalette model, IButtonEvents<InventorySlot> buttonEvents)
    {
        (_model, _buttonEvents) = (model, buttonEvents);
        buttonEvents.Clicked += slot => Publish(new ShowItemInfoWidgetSignal(slot.ItemStack));
        buttonEvents.DoubleClicked += model.GroupSimilar;
        buttonEvents.ProgressChanged += model.SetSlotProgress;
    }

    public virtual void OnPress(InventorySlot slot, bool pressed)
    {
        if (pressed)
        {
            Publish(new PlayGuiAudioSignal(GuiAudioType.ButtonClick));
            // The slot has to be selected before the button events see the press, because
            // SetSlotProgress ignores a slot that isn't selected.
            _model.TryMove(slot);
        }

        // Releases are passed on too, although only a press can move anything.
        _buttonEvents.OnToolButtonPress(slot, pressed);
    }

    public virtual void OnViewHidden() => _model.ResetTrashButtons();

    protected override void OnLeftStack() => _model.Clear();

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<MyInventorySizeUpdatedSignal>(signal => _model.Initialize(signal.Size));
        Subscribe<MyInventorySlotUpdatedSignal>(signal => _model.UpdatePlayerInventorySlot(signal.Slot, signal.ItemStack));
        // Slots stay marked after a move until new content arrives. A refused move needs this
        // reset to unmark them; their stacks are kept.
        SubscribeToActionFailed(pMessage.Types.Type.MoveItemsFailedEvent, _ => _model.ResetInventory(), true);
    }
}
