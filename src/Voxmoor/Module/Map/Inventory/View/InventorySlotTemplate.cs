/*
 * Draws one inventory slot with its icon, count, split bar, durability bar, frame and shade, and
 * reports presses on it. Show ties the template to an InventorySlot and Hide releases it; in
 * between, the setters write into that slot and redraw through UpdateView. Without a slot the
 * getters give neutral values, the setters do nothing and Pressed isn't raised. IconSlotTemplate
 * joins the same redraw by overriding UpdateItemIcon.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Zorv.View;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>A slot with the picture of what lies in it.</summary>
public class InventorySlotTemplate : BaseTemplate
{
    /// <summary>
    /// Compared with a squared length, so it corresponds to a momentum of about 0.032.
    /// </summary>
    private const float ScrollingMomentum = 0.001f;

    private readonly Color32 _defaultBackgroundColor = new(21, 23, 24);
    private readonly Color32 _selectedBackgroundColor = new(49, 55, 59);
    private readonly Color32 _highDurabilityColor = new(112, 209, 18);
    private readonly Color32 _mediumDurabilityColor = new(255, 174, 0);
    private readonly Color32 _lowDurabilityColor = new(209, 36, 18);
    private InventorySlot? _model;
    /// <summary>
    /// Whether the last press was let through; OnPress needs it to let the matching release through
    /// as well.
    /// </summary>
    private bool _isPressed;

    /// <summary>The slot went down (true) or up.</summary>
    public event Action<InventorySlot, bool>? Pressed;

    public SceneObject Slot { get; set; } = null!;
    public Sprite Background { get; set; } = null!;
    public Label CountLabel { get; set; } = null!;
    public Sprite ProgressSlider { get; set; } = null!;
    public Sprite DurabilitySlider { get; set; } = null!;
    public SceneObject Frame { get; set; } = null!;
    public SceneObject OverlaySprite { get; set; } = null!;
    public ItemIconTemplate ItemIconWidget { get; set; } = null!;
    public DragScroll DragScrollView { get; set; } = null!;
    public EventListener EventListener { get; set; } = null!;

    /// <summary>
    /// NoParent while no slot is shown.
    /// </summary>
    public int Index => _model?.Index ?? InventorySlot.NoParent;

    public int SelectedStackSize => _model?.SelectedStackSize ?? 0;

    public ItemStack Stack
    {
        get => _model?.ItemStack ?? ItemStack.Empty;
        set
        {
            if (_model is not { } model)
                return;
            // News that leave the stack alone leave the chosen part, too.
            var (selected, progress) = (model.Selected, value.Equals(model.ItemStack) ? model.Progress : 0);
            // The comparison above has to come before this line, while the slot still holds the
            // old stack. If half of 64 items is chosen and the news says 63, the choice falls back
            // to 0, but the slot stays selected.
            model.Reinitialize(value, true);
            (model.Selected, model.Progress) = (selected, progress);
            UpdateView();
        }
    }

    public bool Selected
    {
        get => _model is { Selected: true };
        set
        {
            // An unchanged value costs no redraw.
            if (_model is not { } model || model.Selected == value)
                return;
            model.Selected = value;
            UpdateView();
        }
    }

    public bool IsShaded
    {
        get => _model is { IsShaded: true };
        set
        {
            if (_model is not { } model || model.IsShaded == value)
                return;
            model.IsShaded = value;
            UpdateView();
        }
    }

    public float Progress
    {
        get => _model?.Progress ?? 0;
        set
        {
            if (_model is not { } model)
                return;
            // An empty slot has nothing to split, so its progress is held at 0 and no redraw is
            // needed.
            model.Progress = model.ItemStack.IsEmpty ? 0 : value;
            if (!model.ItemStack.IsEmpty)
                UpdateView();
        }
    }

    public virtual void Show(string name, InventorySlot slot)
    {
        _model = slot;
        Slot.SetActive(true);
        Slot.Name = name;
        UpdateView();
    }

    /// <summary>
    /// Makes a slot of its own instead of showing one from a model; its contents then come through
    /// the Stack setter.
    /// </summary>
    public void Show(string name, int index, InventoryType type) => Show(name, new InventorySlot(index, type));

    public virtual void Hide()
    {
        // From here on the setters and OnPress find no slot, so late calls can't change the one
        // shown before.
        _model = null;
        Slot.SetActive(false);
    }

    protected override void OnConstructed()
    {
        base.OnConstructed();
        EventListener.Pressed += OnPress;
    }

    protected virtual void UpdateItemIcon(ItemStack stack) => ItemIconWidget.Initialize(stack);

    private void OnPress(SceneObject sender, bool pressed)
    {
        // The tap that stops a moving list means nothing else. But a press that counted ends, even if it set the list moving.
        var isMoving = DragScrollView.ScrollView is { } scroll && scroll.CurrentMomentum.LengthSquared() > ScrollingMomentum;
        // A press on a resting list is let through and remembered. If the finger then drags the
        // list, the release still gets out, and no listener waits for it in vain.
        if (isMoving && (pressed || !_isPressed))
            return;
        _isPressed = pressed;
        if (_model is { } model)
            Pressed?.Invoke(model, pressed);
    }

    private void UpdateView()
    {
        if (_model is not { } model)
            return;
        var stack = model.ItemStack;
        OverlaySprite.SetActive(model.IsShaded);
        Frame.SetActive(model.Selected);
        Background.Color = model.Selected ? _selectedBackgroundColor : _defaultBackgroundColor;
        UpdateItemIcon(stack);
        UpdateDurability(stack);

        // With 16 of 64 items chosen the label reads "16/64", otherwise "64". For one item or none
        // it is hidden.
        var isSplit = MathF.Abs(model.Progress) > MathU.Epsilon;
        ProgressSlider.SceneObject.SetActive(isSplit);
        ProgressSlider.FillAmount = model.Progress;
        CountLabel.SceneObject.SetActive(stack.StackSize > 1);
        CountLabel.Text = isSplit ? $"{model.SelectedStackSize}/{stack.StackSize}" : $"{stack.StackSize}";
    }

    private void UpdateDurability(ItemStack stack)
    {
        DurabilitySlider.SceneObject.SetActive(stack.IsItemDamaged);
        if (!stack.IsItemDamaged)
            return;
        // With MaxDurability 100, Metadata 80 gives (100 - 1 - 80) / 100 = 0.19 and the low
        // colour, 50 gives 0.49 and the medium one, 20 gives 0.79 and the high one. At 99 the bar
        // is empty. The cast comes before the division, which would otherwise drop the fraction.
        var left = (float)(stack.MaxDurability - 1 - stack.Metadata) / stack.MaxDurability;
        DurabilitySlider.FillAmount = left;
        DurabilitySlider.Color = left < 0.2f ? _lowDurabilityColor : left < 0.5f ? _mediumDurabilityColor : _highDurabilityColor;
    }
}

/// <summary>Shows what belongs here while it is empty.</summary>
public class IconSlotTemplate : InventorySlotTemplate
{
    public Sprite Icon { get; set; } = null!;

    /// <summary>
    /// Runs in every redraw, so the placeholder goes when an item arrives and returns when the slot
    /// is emptied.
    /// </summary>
    protected override void UpdateItemIcon(ItemStack stack)
    {
        base.UpdateItemIcon(stack);
        Icon.SceneObject.SetActive(stack.IsEmpty);
    }
}
