using GameEngine.Input;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.View;

public interface IInventoryPaletteView : IView;

/// <summary>A window that shows the player's things in a grid, and lets them fly when they move.</summary>
public abstract class InventoryPaletteView<T> : View<T>, IInventoryPaletteView where T : InventoryPaletteTemplate
{
    private readonly IInventoryPaletteController _controller;
    private readonly SlotAnimationFactory _animationFactory;
    private readonly SlotsWidget _slotsWidget;

    protected InventoryPaletteView(T template, IInventoryPalette model, IInventoryPaletteController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        (_controller, _animationFactory) = (controller, animationFactory);
        _slotsWidget = new SlotsWidget(template.Palette.Grid, itemFactory, () => model.MainSlots);
        _slotsWidget.Pressed += controller.OnPress;
        template.BackButton.Clicked += OnEscapePressed;
    }

    public override void Dispose()
    {
        _animationFactory.PutAll();
        base.Dispose();
    }

    /// <summary>Draws one slot anew, in whichever grid it is.</summary>
    protected virtual void Update(InventorySlot slot) => _slotsWidget.TryUpdate(slot);

    protected virtual Vector3? GetSlotPosition(InventorySlot slot) => _slotsWidget.Find(slot)?.Transform.Position;

    protected override void InitSignals()
    {
        base.InitSignals();
        // What flew in the window over this one doesn't fly again when this one comes back.
        Subscribe<InventoryItemMoved>(signal =>
        {
            if (IsShown)
                AnimateSlots(signal.Source, signal.Target);
        });
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        _slotsWidget.Update();
        Invalidate();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // The key that opens the inventory closes every window that shows it.
        if (Keyboard.WasPressed(Key.E))
            OnEscapePressed();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _controller.OnViewHidden();
    }

    private void AnimateSlots(InventorySlot source, InventorySlot target)
    {
        if (GetSlotPosition(source) is not { } from || GetSlotPosition(target) is not { } to)
            return;
        _animationFactory.Play(source.ItemStack, from, to);
        if (!source.ItemStack.SameItem(target.ItemStack))
            _animationFactory.Play(target.ItemStack, to, from);
    }
}
