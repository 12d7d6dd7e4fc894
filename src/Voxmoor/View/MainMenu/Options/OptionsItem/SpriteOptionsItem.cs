/*
 * Shows a named sprite beside the label and widens the touch area by the sprite's width.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>Shows a picture by its name.</summary>
public sealed class SpriteOptionsItem(TestableSceneObject obj) : ClickableOptionsItem(obj)
{
    [Specify("Value")] private readonly Sprite _value = null!;

    public override void SetValue(object? value)
    {
        // Accepts a string or null; another type fails the cast.
        _value.SpriteName = (string)value!;
        UpdateCollider();
    }

    public override void UpdateCollider() => UpdateCollider(Label.PrintedSize.X + _value.Width);
}
