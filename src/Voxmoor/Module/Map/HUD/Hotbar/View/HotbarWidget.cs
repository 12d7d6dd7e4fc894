/*
 * Draws the hotbar model and passes clicks on the slots and the inventory button to the
 * controller. Show redraws everything; after that a slot signal redraws its one slot, and a new
 * texture pack redraws them all. The handlers added in the constructor are taken off again in
 * Release.
 */
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.HUD.Hotbar.Controller;
using Voxmoor.Module.Map.HUD.Hotbar.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Options.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Game;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.Module.Map.HUD.Hotbar.View;

public interface IHotbarWidget : IBaseWidget
{
    /// <summary>What other parts of the HUD stand on.</summary>
    UIWidget Widget { get; }

    void FitScreen();
}

public sealed class HotbarWidget : GameWidget, IHotbarWidget
{
    private readonly HotbarTemplate _template;
    private readonly IHotbar _model;
    private readonly IHotbarController _controller;

    public HotbarWidget(HotbarTemplate template, IHotbar model, IHotbarController controller, ILocalizationService localizationService)
        : base(EngineSceneObject.Of(template.SceneObject), localizationService)
    {
        (_template, _model, _controller) = (template, model, controller);
        template.Widget.SetUnifiedAnchor(SafeAreaTransform?.Parent);
        template.ShowInventoryButton.Clicked += controller.OnShowInventoryButtonClicked;
        foreach (var slot in template.Slots)
            slot.Pressed += controller.OnSlotPressed;
    }

    /// <summary>Narrow screens have a smaller hotbar, and so has what stands on it.</summary>
    public static float ScreenScale => DeviceInfo.Is4To3Screen ? 0.8f : 1;

    /// <summary>
    /// The background and not the root, because its right edge moves with the inventory button.
    /// </summary>
    public UIWidget Widget => _template.Background;

    protected override bool SpecifyInitialization => false;

    protected override bool HasLegacyAlignment => false;

    /// <summary>
    /// On a 4:3 screen this gives 0.8 of Ipad2048Scale, on others the whole of it.
    /// </summary>
    public void FitScreen() => _template.Widget.Transform.LocalScale = Ipad2048Scale * ScreenScale;

    public override void Show()
    {
        base.Show();
        // Read from the model at this point alone: setting the flag sends no signal, so a change
        // made while the hotbar is shown waits for the next Show.
        _template.SetInventoryButtonActive(_model.IsInventoryButtonActive);
        UpdateAll();
    }

    /// <summary>
    /// The slot's index picks the template, so the template needs an entry for each slot of the
    /// model, in the same order.
    /// </summary>
    public void Update(InventorySlot slot) => _template.Slots[slot.Index].Show($"{slot.Index}", slot);

    public override IList<IReleasable> Release()
    {
        // The handlers come off while the template still stands, then it is disposed.
        _template.ShowInventoryButton.Clicked -= _controller.OnShowInventoryButtonClicked;
        foreach (var slot in _template.Slots)
            slot.Pressed -= _controller.OnSlotPressed;
        _template.ForceDispose();
        return base.Release();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<HotbarSlotUpdatedSignal>(signal => Update(signal.Slot), true);
        // Grass and leaves have another tint in another texture pack.
        Subscribe<TexturePackUpdatedSignal>(_ => UpdateAll());
    }

    private void UpdateAll()
    {
        foreach (var slot in _model.Slots)
            Update(slot);
    }
}
