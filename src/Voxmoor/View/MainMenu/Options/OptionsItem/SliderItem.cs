/*
 * Shows the position of a slider as a whole number and passes the player's moves on. Initialize
 * sets how many steps there are and which number comes first; SetValue and Changed both deal in
 * positions, not in those numbers. A move runs through SliderOnChange, which writes the label
 * before OnChanged raises the event.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>A bare slider over whole numbers, without icon and name.</summary>
public class SliderItem : TestableComponent
{
    [Specify] private readonly BoxCollider _sliderCollider = null!;
    [Specify("Number")] private readonly Label _sliderLabel = null!;
    [Specify("Background/Foreground/Thumb")] private readonly BoxCollider _thumbCollider = null!;
    [Specify] private readonly Slider _value = null!;

    private readonly Color _enabledLabelColor;
    private bool _active = true;
    private SliderSteps _steps = new(2, 1);

    public SliderItem(TestableSceneObject obj) : base(obj)
    {
        _enabledLabelColor = _sliderLabel.Color;
        _value.Moved += _ => SliderOnChange();
    }

    public event Action<float>? Changed;

    public bool Active
    {
        get => _active;
        // One assignment keeps the flag and both colliders equal, so neither the bar nor the thumb
        // takes touches alone.
        set => _active = _sliderCollider.Enabled = _thumbCollider.Enabled = value;
    }

    public string LabelText => _sliderLabel.Text;

    public void Initialize(int numberOfSteps, int firstElementValue)
    {
        _value.NumberOfSteps = numberOfSteps;
        // With 5 steps from 0, position 0.5 reads "2" and position 0 leaves the label blank.
        _steps = new SliderSteps(numberOfSteps, firstElementValue);
        _sliderLabel.Color = _enabledLabelColor;
    }

    public void SetValue(object? value)
    {
        // Null becomes 0, and text is read with a point as decimal mark whatever the system's
        // language.
        _value.Value = Convert.ToSingle(value, System.Globalization.CultureInfo.InvariantCulture);
        _sliderLabel.Text = _steps.NumberOrNothing(_value.Value);
    }

    public virtual void OnChanged(float position) => Changed?.Invoke(position);

    public virtual void SliderOnChange()
    {
        _sliderLabel.Text = _steps.NumberOrNothing(_value.Value);
        OnChanged(_value.Value);
    }
}
