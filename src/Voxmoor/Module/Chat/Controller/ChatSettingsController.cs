/*
 * Turns clicks and slider moves in the chat settings dialog into calls on IChatSettings. Opening
 * the dialog loads the stored values first, the toggles and colours then change the settings in
 * memory, and OnLeftStack has them written to storage. The language filter has a dialog of its
 * own, opened by a signal.
 */
using Voxmoor.Controller;
using Voxmoor.Module.Chat.View;
using Voxmoor.Signals.Chat.Navigation;

namespace Voxmoor.Module.Chat.Controller;

public interface IChatSettingsController
{
    void OnCloseClicked();

    void OnShowChatBubblesClicked();

    void OnShowClanChatNotificationsClicked();

    void OnFilterToggleClicked();

    void OnResetToDefaultClicked();

    void OnColorPickerClicked(object sender);

    void OnRedSliderChanged(float value);

    void OnGreenSliderChanged(float value);

    void OnBlueSliderChanged(float value);
}

/// <summary>However its dialog closes, the choices are kept.</summary>
public sealed class ChatSettingsController(IChatSettings settings) : ViewController<ChatSettingsDialog>, IChatSettingsController
{
    public void OnCloseClicked() => OnEscapePressed();

    public void OnShowChatBubblesClicked() => settings.ToggleChatBubbles();

    public void OnShowClanChatNotificationsClicked() => settings.ToggleClanChatNotifications();

    public void OnFilterToggleClicked() => Publish(new ShowFilterLanguageSignal());

    public void OnResetToDefaultClicked() => settings.Reset();

    /// <summary>
    /// Ignores the sender and takes a random colour, each part from 0 up to but not including 1.
    /// </summary>
    public void OnColorPickerClicked(object sender) =>
        settings.SetColor(new Color(Random.Shared.NextSingle(), Random.Shared.NextSingle(), Random.Shared.NextSingle()));

    /// <summary>
    /// Replaces one part of the current colour, so what the other two sliders set stays as it is.
    /// </summary>
    public void OnRedSliderChanged(float value) => settings.SetColor(settings.Color with { R = value });

    public void OnGreenSliderChanged(float value) => settings.SetColor(settings.Color with { G = value });

    public void OnBlueSliderChanged(float value) => settings.SetColor(settings.Color with { B = value });

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowChatSettingsSignal>(_ =>
        {
            settings.Load();
            ShowView();
        });
    }

    protected override void OnLeftStack() => settings.Save();
}
