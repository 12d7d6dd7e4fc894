/*
 * Joins a named row with a slider whose position is shown as a whole number. Code shows a value
 * through SetValue, while the player's moves arrive by the Moved event, update the label and go
 * out through Changed. Initialize must set the steps before positions are shown, or the numbers
 * follow the two steps that the field starts with.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>A slider over whole numbers.</summary>
public class SliderOptionsItem : OptionsItem
{
    [Specify("Slider")] private readonly GameEngine.Ui.Controls.ProgressBar _slider = null!;
    [Specify("Slider")] private readonly BoxCollider _sliderCollider = null!;
    [Specify("Number")] private readonly Label _sliderLabel = null!;
    [Specify("Slider/Background/Foreground/Thumb")] private readonly BoxCollider _thumbCollider = null!;
    [Specify("Slider")] private readonly Slider _value = null!;

    private SliderSteps _steps = new(2, 1);

    /// <summary>
    /// The handler calls a virtual method, so a derived slider that overrides SliderOnChange
    /// handles the move instead.
    /// </summary>
    public SliderOptionsItem(TestableSceneObject obj) : base(obj) => _value.Moved += _ => SliderOnChange();

    /// <summary>The player moved the slider to a place from 0 to 1. Never raised by code that shows a value.</summary>
    public event Action<float>? Changed;

    public override bool Active
    {
        get => base.Active;
        set
        {
            // The base colours icon and label; the parts of the slider follow below with the
            // label's colour.
            base.Active = value;
            _slider.Enabled = _sliderCollider.Enabled = _thumbCollider.Enabled = value;
            var color = value ? EnabledLabelColor : DisabledColor;
            if (_value.ForegroundWidget is { } foreground)
                foreground.Color = color;
            // The thumb's picture is looked up on the object of its collider and must exist there,
            // unlike the foreground, which may be missing.
            _thumbCollider.GetComponent<Sprite>()!.Color = color;
        }
    }

    public string LabelText
    {
        get => _sliderLabel.Text;
        set => _sliderLabel.Text = value;
    }

    protected float Position => _value.Value;

    public void Initialize(int numberOfSteps, int firstElementValue)
    {
        _value.NumberOfSteps = numberOfSteps;
        // Five steps from 1 lie 0.25 apart, so position 0.5 reads "3".
        _steps = new SliderSteps(numberOfSteps, firstElementValue);
    }

    public override void SetValue(object? value)
    {
        // Takes a position, not the number to show; null becomes 0.
        var position = Convert.ToSingle(value, System.Globalization.CultureInfo.InvariantCulture);
        _value.Value = position;
        LabelText = _steps.NumberOrNothing(position);
    }

    public virtual void OnChanged(float position) => Changed?.Invoke(position);

    public virtual void SliderOnChange()
    {
        LabelText = _steps.Number(Position);
        OnChanged(Position);
    }
}
