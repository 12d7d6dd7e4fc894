/*
 * Builds a dialog with three footer rows, of one, two and three buttons, in the same strip.
 * Buttons makes a row and Make fills each place in it; the template keeps the row objects beside
 * the button arrays. Each row starts inactive, so one has to be switched on before a button shows.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Module.Dialogs;
using Voxmoor.Module.Dialogs;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View;

internal static class ConfigurableDialogs
{
    [Template("View/ConfigurableDialog")]
    public static SceneObject ConfigurableDialog()
    {
        var dialog = DialogFrame.Typed("ConfigurableDialog", 400, 220, out ConfigurableDialogTemplate template, TemplateUnits.Plain);
        (template.Label, template.Plank, template.Message) = (dialog.Title, dialog.Plank, dialog.AddMessage());
        // Needed before the first call of Buttons, which stores its row at count - 1.
        template.ButtonLayouts = new SceneObject[3];
        template.SingleButton = Buttons(1);
        template.DualButton = Buttons(2);
        template.TrippleButton = Buttons(3);
        return dialog.SceneObject;

        DialogButton[] Buttons(int count)
        {
            var line = Theme.Area(dialog.Card, $"Buttons{count}").InFooter();
            template.ButtonLayouts[count - 1] = line.SceneObject;
            line.SceneObject.SetActive(false);
            return [.. Enumerable.Range(0, count).Select(i => Make(line, i, count))];
        }
    }

    /// <summary>
    /// Places count from 0 at the left: place 1 of 3 spans 1/3 to 2/3 of the line.
    /// </summary>
    private static DialogButton Make(Widget line, int place, int count)
    {
        // A single button isn't as wide as the dialog.
        var (from, to) = count == 1 ? (0.25f, 0.75f) : ((float)place / count, (place + 1f) / count);
        // The leftmost button is the positive one, and so is a lone one.
        var button = Theme.Button(line, $"Button{place}", "Ok", place == 0 ? ThemeColors.Positive : ThemeColors.Button);
        var ground = button.Fill().Between(from, to).Widget();
        var slot = ground.SceneObject.AddComponent<DialogButton>();
        slot.Button = button;
        slot.CurrencyIcon = Theme.Icon(ground, "CurrencyIcon", "Coin").Pin(WidgetPivot.Right, 18, 18, 8, 1);
        slot.CostLabel = Theme.Text(ground, "CostLabel", "0", 15, ThemeColors.Accent, WidgetPivot.Right).Pin(WidgetPivot.Right, 44, 22, 28, 1);
        // Icon and cost stay off until a price is to be shown.
        slot.CurrencyIcon.Enabled = slot.CostLabel.Enabled = false;
        return slot;
    }
}
