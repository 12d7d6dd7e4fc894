/*
 * Shows the player's chat settings and passes clicks and slider moves to the controller, without
 * changing a setting itself. The constructor ties the template's controls to the controller's
 * handlers. The way back is a signal: when ChatSettingsUpdatedSignal arrives, or the dialog
 * becomes visible, Refresh reads IChatSettings again and sets the controls from it. The dialog
 * keeps no copy of the values, so what it shows is as old as the last Refresh.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Chat.View;

public sealed class ChatSettingsTemplate : BaseDialogTemplate
{
    public Label MainLabel { get; set; } = null!;
    public Label ColorPickerLabel { get; set; } = null!;
    public Label ResetButtonLabel { get; set; } = null!;

    /// <summary>Shows the colour; a click draws lots for another.</summary>
    public Sprite ColorPickerSprite { get; set; } = null!;

    public UIStateButton ShowChatBubbles { get; set; } = null!;
    public UIStateButton ShowClanChatNotifications { get; set; } = null!;
    /// <summary>
    /// Lit while at least one language is excluded: its state comes from the list of codes, not
    /// from a flag of its own.
    /// </summary>
    public UIStateButton ShowChatFilter { get; set; } = null!;
    public Slider Red { get; set; } = null!;
    public Slider Green { get; set; } = null!;
    public Slider Blue { get; set; } = null!;
    public UIButtonAdv ResetToDefault { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;
}

public sealed class ChatSettingsDialog : Dialog<ChatSettingsTemplate>
{
    private readonly IChatSettings _settings;

    public ChatSettingsDialog(
        ChatSettingsTemplate template, ILocalizationService localizationService, IChatSettingsController controller, IChatSettings settings)
        : base(template, localizationService)
    {
        _settings = settings;
        template.ShowChatBubbles.Clicked += controller.OnShowChatBubblesClicked;
        template.ShowClanChatNotifications.Clicked += controller.OnShowClanChatNotificationsClicked;
        template.ShowChatFilter.Clicked += controller.OnFilterToggleClicked;
        template.CloseButton.Clicked += controller.OnCloseClicked;
        template.ResetToDefault.Clicked += controller.OnResetToDefaultClicked;
        template.ColorPickerSprite.GetUIEventListener().Clicked += controller.OnColorPickerClicked;
        // Only what the player moves counts.
        template.Red.Moved += slider => controller.OnRedSliderChanged(slider.Value);
        template.Green.Moved += slider => controller.OnGreenSliderChanged(slider.Value);
        template.Blue.Moved += slider => controller.OnBlueSliderChanged(slider.Value);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Whoever changes a setting has to send this signal, or an open dialog goes on showing the
        // old values.
        Subscribe<ChatSettingsUpdatedSignal>(_ => Refresh(), true);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.MainLabel.Text = LangResources.Options.ChatSettings;
        Template.ShowChatBubbles.Text = LangResources.Options.ShowChatBubbles;
        Template.ShowClanChatNotifications.Text = LangResources.Options.ShowClanChatNotifications;
        Template.ShowChatFilter.Text = LangResources.Options.ChatFilter;
        Template.ColorPickerLabel.Text = LangResources.Options.ChatMessageColor;
        Template.ResetButtonLabel.Text = LangResources.Options.ResetToDefault;
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        Refresh();
    }

    private void Refresh()
    {
        Template.ShowChatBubbles.Active = _settings.ChatBubblesEnabled;
        Template.ShowClanChatNotifications.Active = _settings.ClanChatNotificationsEnabled;
        // The codes are one string: "de;fr" has length 5 and lights the button, a length of 0
        // leaves it dark.
        Template.ShowChatFilter.Active = _settings.ExcludedLanguages.Length > 0;
        // The sliders take their places from the same colour as the sprite, so they also follow
        // when it was changed by other means than themselves.
        var color = Template.ColorPickerSprite.Color = _settings.Color;
        Template.Red.Set(color.R, false);
        Template.Green.Set(color.G, false);
        Template.Blue.Set(color.B, false);
    }
}
