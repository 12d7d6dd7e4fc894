/*
 * Holds the widgets of the dialog, with a separate set of button slots for one, two and three
 * buttons.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.View;

namespace Voxmoor.Module.Dialogs;

public sealed class ConfigurableDialogTemplate : BaseDialogTemplate
{
    public Label Label { get; set; } = null!;
    public Widget Plank { get; set; } = null!;
    public Label Message { get; set; } = null!;
    public global::Module.Dialogs.DialogButton[] SingleButton { get; set; } = null!;
    public global::Module.Dialogs.DialogButton[] DualButton { get; set; } = null!;
    public global::Module.Dialogs.DialogButton[] TrippleButton { get; set; } = null!;

    /// <summary>For one, two and three buttons.</summary>
    public SceneObject[] ButtonLayouts { get; set; } = null!;

    /// <summary>
    /// The amount must match the layout switched on by ConfigurableDialog, and the caller needs a
    /// config for every slot returned. Anything but 1 to 3 throws.
    /// </summary>
    public global::Module.Dialogs.DialogButton[] GetButtons(int buttonsAmount) => buttonsAmount switch
    {
        1 => SingleButton,
        2 => DualButton,
        3 => TrippleButton,
        _ => throw new ArgumentOutOfRangeException($"{buttonsAmount}: quantity value is invalid!"),
    };
}
