/*
 * Shows its value as text in a second label, which greys together with the row. Each new text
 * measures the touch area again.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>Shows a text, or a switch as "Yes" and "No".</summary>
public sealed class ValueOptionsItem(TestableSceneObject obj) : ClickableOptionsItem(obj)
{
    [Specify("Value")] private readonly Label _value = null!;

    public override bool Active
    {
        get => base.Active;
        set
        {
            base.Active = value;
            _value.Color = value ? EnabledLabelColor : DisabledColor;
        }
    }

    public override void SetValue(object? value)
    {
        // While this is false the new value is dropped, not kept for later.
        if (!enabled)
            return;
        // Null matches neither type and so throws as well.
        _value.Text = value switch
        {
            string text => text,
            bool flag => flag ? LangResources.Common.Yes : LangResources.Common.No,
            _ => throw new ArgumentException("Invalid type of parameter", nameof(value)),
        };
        UpdateCollider();
    }

    /// <summary>
    /// The wider text counts: 80 and 120 give 120.
    /// </summary>
    public override void UpdateCollider() => UpdateCollider(Math.Max(_value.PrintedSize.X, Label.PrintedSize.X));
}
