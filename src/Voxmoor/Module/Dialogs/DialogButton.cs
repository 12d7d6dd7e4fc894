using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Module.Dialogs;

/// <summary>A button that may have a price.</summary>
public sealed class DialogButton : Behaviour
{
    public UIButtonAdv Button { get; set; } = null!;
    public Sprite CurrencyIcon { get; set; } = null!;
    public Label CostLabel { get; set; } = null!;
}
