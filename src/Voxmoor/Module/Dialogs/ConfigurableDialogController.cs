/*
 * Runs one dialog from its request to its answer. ShowView settles which button stands for escape
 * before it fills and opens the view, and clicks and escape then both end in OnButtonClicked.
 */
using Voxmoor.Controller;
using Voxmoor.Signals.Dialogs.Navigation;

namespace Voxmoor.Module.Dialogs;

public sealed class ConfigurableDialogController : ViewController<IConfigurableDialog>
{
    private ButtonConfig _escapeButton = null!;

    public void ShowView(string title, string message, int buttonsAmount, IReadOnlyList<ButtonConfig> buttons)
    {
        // The first flagged button wins; without one, the last shown button does, such as
        // buttons[1] of two.
        _escapeButton = buttons.FirstOrDefault(static button => button.IsEscapeButton) ?? buttons[buttonsAmount - 1];
        var escapes = buttons.Count(static button => button.IsEscapeButton);
        if (escapes != 1)
            Log.Warn($"Invalid number of escape buttons registered! Escapes: {escapes}");
        View.Init(title, message, buttonsAmount, buttons);
        ShowView();
    }

    public void OnButtonClicked(ButtonConfig button)
    {
        button.OnClick?.Invoke();
        CloseView();
    }

    protected override void OnEscapePressed() => OnButtonClicked(_escapeButton);
}
