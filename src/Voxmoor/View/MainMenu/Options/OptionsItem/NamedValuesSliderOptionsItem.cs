/*
 * Maps the places of the slider to the entries of a dictionary, by index. Initialize has to come
 * first, since InitByValue looks its value up there and turns the index into a position. Both
 * shown values and player moves end in Choose, which sets the label and Value together, but only a
 * move raises Changed.
 */
using Testables;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>A slider over values that have names.</summary>
public sealed class NamedValuesSliderOptionsItem<T>(TestableSceneObject obj) : SliderOptionsItem(obj) where T : notnull
{
    private IndexedDictionary<T, string> _labelTextDict = new();

    /// <summary>The player chose a value.</summary>
    public new event Action<T>? Changed;

    public T Value { get; private set; } = default!;

    public void Initialize(IndexedDictionary<T, string> labelTextDict)
    {
        _labelTextDict = labelTextDict;
        Initialize(labelTextDict.Count, 1);
    }

    /// <summary>Shows the first value in place of an unknown one.</summary>
    public void InitByValue(T value) =>
        SetValue(Math.Max(0, _labelTextDict.IndexOfKey(value)) / (float)(_labelTextDict.Count - 1));

    public override void SetValue(object? value)
    {
        // The base moves the slider and writes a number, which Choose then replaces with the name.
        base.SetValue(value);
        Choose(Convert.ToSingle(value, System.Globalization.CultureInfo.InvariantCulture));
    }

    public override void SliderOnChange()
    {
        Choose(Position);
        Changed?.Invoke(Value);
    }

    private void Choose(float position)
    {
        // Before Initialize there is nothing to pick, so label and Value stay as they are.
        if (_labelTextDict.Count == 0)
            return;
        // With four names, position 0.4 gives 1.2 and so index 1; the clamp keeps the index inside
        // the dictionary.
        var index = (int)MathF.Round(Math.Clamp(position, 0, 1) * (_labelTextDict.Count - 1));
        LabelText = _labelTextDict.Values[index];
        Value = _labelTextDict.Keys[index];
    }
}
