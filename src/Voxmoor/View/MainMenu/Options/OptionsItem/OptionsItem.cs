/*
 * Holds what the option rows share: an icon, a label and the colours for their states. The
 * constructor remembers the colours that both widgets start with, and Active and Highlighted go
 * back to these. Derived rows decide in SetValue how a value is shown.
 */
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>A row of the options: an icon and a name, which can be inactive, or blink to draw attention.</summary>
public abstract class OptionsItem : TestableComponent
{
    private const float BlinkTime = 0.7f;

    [Specify("Icon")] private readonly Sprite _icon = null!;
    [Specify("Label")] private readonly Label _label = null!;

    private bool _active = true;
    private bool _isHighlighted;
    /// <summary>
    /// Made at the first highlight and reused, so rows that never blink carry no tween.
    /// </summary>
    private TweenColor? _tweenColor;

    protected OptionsItem(TestableSceneObject obj) : base(obj)
    {
        EnabledIconColor = _icon.Color;
        EnabledLabelColor = _label.Color;
    }

    public Color DisabledColor { get; set; } = new(0.5f, 0.5f, 0.5f);
    public Color HighlightedColor { get; set; } = new(0, 1, 0);
    public Color EnabledIconColor { get; }
    public Color EnabledLabelColor { get; }

    public Sprite Icon => _icon;
    public Label Label => _label;

    /// <summary>An inactive row stays visible, and takes no touches.</summary>
    public virtual bool Active
    {
        get => _active;
        set
        {
            _active = value;
            SetColor(value ? EnabledIconColor : DisabledColor, value ? EnabledLabelColor : DisabledColor);
        }
    }

    public virtual string Name
    {
        get => _label.Text;
        set => _label.Text = value;
    }

    public bool Highlighted
    {
        set
        {
            // Repeating the same value neither restarts the blinking nor, on a row that was never
            // highlighted, creates a tween.
            if (_isHighlighted == value)
                return;
            _isHighlighted = value;
            var tween = _tweenColor ??= AddTween();
            // Each highlight starts the blink from its beginning, not from where the last one
            // stopped.
            tween.ResetToBeginning();
            tween.Enabled = value;
            // Colours are set after the tween is switched, because a stopped tween would otherwise
            // leave the label in some shade between its two ends. An inactive row goes back to
            // grey, not to its enabled colours.
            if (value)
                SetColor(HighlightedColor, HighlightedColor);
            else
                SetColor(_active ? EnabledIconColor : DisabledColor, _active ? EnabledLabelColor : DisabledColor);
        }
    }

    public abstract void SetValue(object? value);

    public void SetColor(Color iconColor, Color labelColor)
    {
        _icon.Color = iconColor;
        _label.Color = labelColor;
    }

    private TweenColor AddTween()
    {
        // The tween sits on the label, so the icon keeps a steady colour. It copies
        // HighlightedColor once: a later change of that property doesn't reach the tween.
        var tween = _label.SceneObject.AddComponent<TweenColor>();
        // Blinks between half and full strength: green (0, 1, 0) starts from (0, 0.5, 0).
        var color = HighlightedColor;
        (tween.From, tween.To) = (new Color(color.R / 2, color.G / 2, color.B / 2), color);
        (tween.Style, tween.Duration) = (TweenStyle.PingPong, BlinkTime);
        return tween;
    }
}
