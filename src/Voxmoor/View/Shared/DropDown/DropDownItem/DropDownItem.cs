/*
 * Gives a row of a drop-down its label, click, selection mark and click area, and lets it be
 * reused through a pool. Initialize sets text and model for each use, while the click handler from
 * the constructor stays and reads Disabled and Model at the moment of the click. Two label colours
 * are saved along the way, one by disabling and one by tinting, and OnGetFromPool brings back the
 * untinted one. The font is chosen by the model each time the text is set.
 */
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Shared.DropDown.DropDownItem;

public abstract class DropDownItem<T> : RuntimeInstantiatedItem, IDropDownItem<T>
{
    private static readonly Color DisabledLabelColor = new(0.5f, 0.5f, 0.5f);

    [Specify] private readonly Sprite _background = null!;
    [Specify] private readonly UIButtonAdv _button = null!;
    [Specify("NameLabel")] private readonly Label _nameLabel = null!;
    [Specify("Selection")] private readonly Sprite _selection = null!;
    [Specify] private readonly BoxCollider _collider = null!;

    private readonly ILocalizationService _localizationService;
    private Color _defaultLabelColor;
    private Color? _untintedLabelColor;
    private bool _disabled;
    private int _additionalColliderHeight;

    protected DropDownItem(TestableSceneObject obj, ILocalizationService localizationService) : base(obj)
    {
        _localizationService = localizationService;
        _background.GetUIEventListener().Clicked += _ =>
        {
            if (!Disabled)
                Clicked?.Invoke(Model);
        };
        _transform!.ChangeFont(localizationService.LabelFont);
        _background.AutoResizeBoxCollider = false;
        // The extra height is remembered, so that after a resize the collider still covers the gap
        // between items as well.
        _background.DimensionsChanged = () => UpdateColliderSize(_additionalColliderHeight);
    }

    public virtual event Action<T>? Clicked;

    public virtual Color BackgroundColor
    {
        get => _button.DefaultColor;
        set => _button.DefaultColor = value;
    }

    public virtual bool Disabled
    {
        get => _disabled;
        set
        {
            // Without this, disabling twice would save the grey as the default colour, and
            // enabling would bring back grey.
            if (_disabled == value)
                return;
            _disabled = value;
            if (value)
                _defaultLabelColor = _nameLabel.Color;
            _nameLabel.Color = value ? DisabledLabelColor : _defaultLabelColor;
        }
    }

    public virtual int Height => _background.Height;

    public virtual T Model { get; private set; } = default!;

    public virtual bool Selected
    {
        get => _selection.Enabled;
        set => _selection.Enabled = value;
    }

    public virtual void Initialize(ITransform parent, T model, string name, Color? labelColor = null)
    {
        Initialize(parent, name);
        UpdateText(model, name, labelColor);
        Model = model;
    }

    public virtual void SetAnchor(Transform target)
    {
        _background.LeftAnchor.Target = _background.RightAnchor.Target = target;
        _background.LeftAnchor.Absolute = 1;
        _background.RightAnchor.Absolute = -1;
    }

    public virtual void SetWidth(int width) => _background.Width = width;

    public virtual void UpdateText(T model, string name, Color? labelColor = null)
    {
        UseEngineFontAndDisableFontChangeSupport(model);
        _nameLabel.Text = name;
        if (labelColor is not { } color)
            return;
        // Only the first tint saves the colour; a second one would otherwise save the first tint
        // as the untinted colour.
        _untintedLabelColor ??= _nameLabel.Color;
        _nameLabel.Color = color;
    }

    public virtual void UpdateColliderSize(int additionalHeight)
    {
        _additionalColliderHeight = additionalHeight;
        _collider.Size = new Vector3(_background.Width, _background.Height + additionalHeight, 0);
    }

    /// <summary>It stays in its list, unseen: the next choices may be fewer.</summary>
    public override void OnGetFromPool()
    {
        base.OnGetFromPool();
        // Enabling comes before the colour is restored. An item tinted red and then disabled has
        // saved red as its default, so the other order would end in red.
        Selected = Disabled = false;
        _nameLabel.Color = _untintedLabelColor ?? _nameLabel.Color;
        _untintedLabelColor = null;
    }

    public override void OnPutToPool()
    {
        Enabled = false;
        // The next owner adds its own handler; one left here would still report to the old
        // drop-down.
        Clicked = null;
    }

    public override IList<IReleasable> Release()
    {
        Clicked = null;
        return base.Release();
    }

    /// <summary>In a list of languages, some entries are written in letters that the interface's font doesn't have.</summary>
    private void UseEngineFontAndDisableFontChangeSupport(T model)
    {
        if (_nameLabel is not UILabelAdvanced label)
            return;
        // An item from the pool may have had such an entry before.
        var needsEngineFont = _localizationService.EngineFontLanguages.Contains(model?.ToString());
        // A false SupportsFontChange tells that the engine font may be left from an earlier entry,
        // so an ordinary model then goes on to get the label font back.
        if (!needsEngineFont && label.SupportsFontChange)
            return;
        label.SupportsFontChange = !needsEngineFont;
        label.Font = needsEngineFont ? _localizationService.GetFontByType(FontType.Engine) : _localizationService.LabelFont;
    }
}
