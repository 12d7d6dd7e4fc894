using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Module.Dialogs;
using Voxmoor.Module.Dialogs;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View;

internal static class ConfigurableDialogs
{
    private const int Width = 400;
    private const int Height = 220;
    private const int ButtonHeight = 40;
    private const int Margin = 14;

    [Template("View/ConfigurableDialog")]
    public static SceneObject ConfigurableDialog()
    {
        var root = Theme.Root("ConfigurableDialog", width: 640, height: 480);
        var template = root.SceneObject.AddComponent<ConfigurableDialogTemplate>();
        template.FullScreenWidget = Theme.Backdrop(root, "Shade", ThemeColors.Shade);
        template.SafeAreaWidget = root;
        var ground = Theme.Frame(root).RaisedTo(3).Pin(WidgetPivot.Center, Width, Height);
        Theme.MakeTappable(ground);
        template.Label = Theme.Title(ground, "Label");
        template.Label.Transform.Parent!.GetComponent<Widget>()!.Top(36, 10, 10);
        template.Message = Theme.Text(ground, "Message", "Message").Fill(Margin + 4, Margin + 4, ButtonHeight + 2 * Margin, 54);
        template.ButtonLayouts = new SceneObject[3];
        template.SingleButton = Buttons(1);
        template.DualButton = Buttons(2);
        template.TrippleButton = Buttons(3);
        return root.SceneObject;

        DialogButton[] Buttons(int count)
        {
            var line = Theme.Area(ground, $"Buttons{count}").Bottom(ButtonHeight, Margin - 4, Margin);
            template.ButtonLayouts[count - 1] = line.SceneObject;
            line.SceneObject.SetActive(false);
            return [.. Enumerable.Range(0, count).Select(i => Make(line, i, count))];
        }
    }

    private static DialogButton Make(Widget line, int place, int count)
    {
        // A single button isn't as wide as the dialog.
        var (from, to) = count == 1 ? (0.25f, 0.75f) : ((float)place / count, (place + 1f) / count);
        var button = Theme.Button<UIButtonAdv>(line, $"Button{place}", "Ok", place == 0 ? ThemeColors.Positive : ThemeColors.Button);
        var ground = button.GetComponent<Widget>()!;
        ground.LeftAnchor.Set(line.Transform, from, 4);
        ground.RightAnchor.Set(line.Transform, to, -4);
        ground.BottomAnchor.Set(line.Transform, 0, 0);
        ground.TopAnchor.Set(line.Transform, 1, 0);
        var slot = ground.SceneObject.AddComponent<DialogButton>();
        slot.Button = button;
        slot.CurrencyIcon = Theme.Icon(ground, "CurrencyIcon", "Coin").Pin(WidgetPivot.Right, 18, 18, 8, 1);
        slot.CostLabel = Theme.Text(ground, "CostLabel", "0", 15, ThemeColors.Accent, WidgetPivot.Right).Pin(WidgetPivot.Right, 44, 22, 28, 1);
        slot.CurrencyIcon.Enabled = slot.CostLabel.Enabled = false;
        return slot;
    }
}
