using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>One of several to choose from: the present one says so, the others can be picked.</summary>
public sealed class SelectableOptionsItem(TestableSceneObject obj) : ClickableOptionsItem(obj)
{
    [Specify("Status")] private readonly Label _label = null!;
    [Specify("Selection")] private readonly Sprite _selection = null!;

    /// <summary>Whether the row can be picked.</summary>
    public bool Value => _selection.Enabled;

    public override void SetValue(object? value)
    {
        var canBePicked = value is true;
        _selection.Enabled = canBePicked;
        _label.Text = canBePicked ? "" : LangResources.Options.CurrentTexturePack;
    }
}
