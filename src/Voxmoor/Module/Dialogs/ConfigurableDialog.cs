/*
 * Fills a dialog prefab with texts and buttons that are known only at run time. Init picks the
 * layout for the number of buttons and passes each slot with its config to Fill, whose click
 * handler hands that config back to the controller. Init adds handlers and switches objects
 * without undoing either, so it is meant to run once per instance.
 */
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Dialogs;

public interface IConfigurableDialog : IView
{
    void Init(string title, string message, int buttonsAmount, IReadOnlyList<ButtonConfig> buttonConfig);
}

/// <summary>A question with one to three answers, some of which may cost something.</summary>
public sealed class ConfigurableDialog(ConfigurableDialogTemplate template, ConfigurableDialogController controller, ILocalizationService localizationService)
    : Dialog<ConfigurableDialogTemplate>(template, localizationService), IConfigurableDialog
{
    protected override bool HasLegacyAlignment => true;

    public void Init(string title, string message, int buttonsAmount, IReadOnlyList<ButtonConfig> buttonConfig)
    {
        (Template.Label.Text, Template.Message.Text) = (title, message);
        if (title.Length == 0)
        {
            // The message takes the title's place, too.
            Template.Plank.SceneObject.SetActive(false);
            // The top margin becomes the left one: a left offset of 20 puts the top 20 below the
            // target's upper edge.
            Template.Message.TopAnchor.Set(Template.Message.LeftAnchor.Target, 1, -Template.Message.LeftAnchor.Absolute);
            Template.Message.ResetAndUpdateAnchors();
        }

        // Layouts count from zero, so two buttons use index 1; amounts outside 1 to 3 have no
        // layout.
        Template.ButtonLayouts[buttonsAmount - 1].SetActive(true);
        foreach (var (i, slot) in Template.GetButtons(buttonsAmount).Index())
            Fill(slot, buttonConfig[i]);
        Invalidate();
    }

    private void Fill(global::Module.Dialogs.DialogButton slot, ButtonConfig config)
    {
        slot.Button.Text = config.Label;
        slot.Button.Clicked += () => controller.OnButtonClicked(config);
        // No money, or an amount below 1, means a plain button without a price.
        if (config.Money is not { Amount: >= 1 } money)
            return;
        slot.CurrencyIcon.Enabled = slot.CostLabel.Enabled = true;
        slot.CurrencyIcon.SpriteName = money.GetSpriteName();
        slot.CostLabel.Text = $"{money.Amount}";
        var caption = slot.Button.Label!;
        // The caption now ends where the price begins, so a long text can't run beneath it.
        caption.RightAnchor.Set(slot.CostLabel.Transform, 0, 0);
        caption.ResetAndUpdateAnchors();
        slot.Button.IsActive = config.IsButtonEnabled;
    }
}
