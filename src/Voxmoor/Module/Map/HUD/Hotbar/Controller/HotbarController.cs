/*
 * Turns keys, mouse wheel and presses on slots into changes of the hotbar model and actions for
 * the network service. The player's own choices go through Choose, which updates both. Presses are
 * also passed to buttonEvents, which reports back clicks, progress and long presses; InitSettings
 * subscribes to these, and to the dropping ones only if items may be thrown out. Release lets go
 * of buttonEvents and hands the model on to be released.
 */
using GameEngine.Input;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Controller;
using Voxmoor.Controller.Game;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.HUD.Hotbar.Model;
using Voxmoor.Module.Map.HUD.Hotbar.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View;

namespace Voxmoor.Module.Map.HUD.Hotbar.Controller;

public interface IHotbarController : IUIElementController, IReleasable
{
    Widget Widget { get; }

    /// <summary>To be called when the window has another size, too.</summary>
    void FitScreen();

    void InitSettings(IHUDInitializer hudInitializer);

    void OnKeyPressed(Key key);

    void OnShowInventoryButtonClicked();

    void OnSlotPressed(InventorySlot slot, bool pressed);

    /// <param name="value">Of the mouse wheel; up leads to the slot before.</param>
    void Scroll(float value);

    void SelectSlot(int index);
}

public sealed class HotbarController(IHotbar model, IButtonEvents<InventorySlot> buttonEvents, IProcessActionService processActionService)
    : BaseWidgetController<IHotbarWidget>, IHotbarController
{
    private bool _canThrowOutItems;
    /// <summary>
    /// True from the first progress report of a press until the slot is let go, so that the
    /// dropping message appears once per press.
    /// </summary>
    private bool _itemIsThrowing;

    public Widget Widget => View.Widget;

    public void FitScreen() => View.FitScreen();

    /// <summary>
    /// Meant to be called once for a hotbar: each call adds the handlers again, and a second one
    /// would make every click show its item info twice.
    /// </summary>
    public void InitSettings(IHUDInitializer hudInitializer)
    {
        model.IsInventoryButtonActive = hudInitializer.IsInventoryButtonActive;
        // A hotbar already on screen is shown again, since the inventory button setting has just
        // been changed.
        if (IsShown)
            ShowView();
        buttonEvents.Clicked += ShowItemInfo;
        _canThrowOutItems = hudInitializer.CanThrowOutItems;
        if (!_canThrowOutItems)
            return;
        buttonEvents.ProgressChanged += ShowDropProgress;
        buttonEvents.LongPress += model.TryDrop;
    }

    /// <summary>
    /// A digit key becomes a slot by its distance from Digit1: Digit1 gives 0 and Digit3 gives 2,
    /// so the digits must follow one another in Key. Keys outside the range of slots, and the slot
    /// already selected, are ignored. E and Q act only if the settings allow it.
    /// </summary>
    public void OnKeyPressed(Key key)
    {
        if (key == Key.E && model.IsInventoryButtonActive)
            OnShowInventoryButtonClicked();
        else if (key == Key.Q && _canThrowOutItems)
            model.TryDrop(model.Slots[model.SelectedSlot]);
        else if (key - Key.Digit1 is >= 0 and < Model.Hotbar.SlotsCount and var slot && slot != model.SelectedSlot)
            Choose(slot);
    }

    public void OnShowInventoryButtonClicked() => Publish(new ShowPlayerInventoryViewSignal());

    public void OnSlotPressed(InventorySlot slot, bool pressed)
    {
        if (pressed)
        {
            Publish(new PlayGuiAudioSignal(GuiAudioType.ButtonClick));
            Publish(new HideTopButtonsDropDownSignal());
            // Pressing the selected slot again sends no new choice, but still reaches buttonEvents
            // below, so that it can be clicked or held.
            if (slot.Index != model.SelectedSlot)
                Choose(slot.Index);
        }
        else
        {
            // Ends the dropping display, whether or not the item was dropped, and lets the next
            // press announce itself anew.
            _itemIsThrowing = false;
            model.SetProgress(slot, 0);
        }

        buttonEvents.OnToolButtonPress(slot, pressed);
    }

    public void Scroll(float value)
    {
        // Reduces the wheel to one slot at most: 0.05 becomes 0.5 and is cut to 0, 0.3 becomes 3
        // and is limited to 1, and -0.3 gives -1.
        var step = (int)Math.Clamp(MathF.Abs(value * 10), 0, 1) * MathF.Sign(value);
        // Adding SlotsCount keeps the remainder from going negative: from slot 0 one step up leads
        // to the last slot, and from the last slot one step down leads to 0.
        Choose((model.SelectedSlot - step + Model.Hotbar.SlotsCount) % Model.Hotbar.SlotsCount);
    }

    /// <summary>
    /// Changes the model alone; unlike Choose, it does not report the slot to processActionService.
    /// </summary>
    public void SelectSlot(int index) => model.SelectSlot(index);

    public override IList<IReleasable> Release()
    {
        buttonEvents.Release();
        var next = base.Release();
        // The model is not released here but appended to the list, which leaves it to the caller.
        next.Add(model);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Keeps the slots in step with the player's inventory, whatever has changed it.
        Subscribe<MyInventorySlotUpdatedSignal>(signal => model.Update(signal.Slot, signal.ItemStack));
    }

    private void Choose(int index)
    {
        model.SelectSlot(index);
        processActionService.HandAction(index);
    }

    private void ShowItemInfo(InventorySlot slot) => Publish(new ShowItemInfoWidgetSignal(slot.ItemStack));

    private void ShowDropProgress(InventorySlot slot, float progress)
    {
        model.SetProgress(slot, progress);
        // Progress is reported repeatedly during one press, so the message is limited to the first
        // report. An empty slot has nothing to drop and gets no message.
        if (_itemIsThrowing || slot.ItemStack.IsEmpty)
            return;
        _itemIsThrowing = true;
        Publish(new ShowItemInfoWidgetSignal(slot.ItemStack, $"{LangResources.Game.Dropping} {slot.ItemStack.ItemName}"));
    }
}
