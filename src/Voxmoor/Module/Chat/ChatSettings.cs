/*
 * Keeps the player's chat choices in memory as a working copy of the stored preferences. The
 * constructor and Load fill the copy, the toggles and SetColor change it through Change, which
 * then tells listeners by a signal, and Save writes it back. A toggle or colour that wasn't saved
 * is lost at the next Load.
 */
using GameEngine.Platform;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Chat.View;
using Voxmoor.Signals.Chat.Navigation;
using Zorv.Model;

namespace Voxmoor.Module.Chat;

public class ChatSettings : BaseModel, IChatSettings
{
    public ChatSettings() => Load();

    public bool ChatBubblesEnabled { get; private set; }
    public bool ClanChatNotificationsEnabled { get; private set; }
    public Color Color { get; private set; }
    public string ExcludedLanguages { get; private set; } = "";

    public void Load()
    {
        ChatBubblesEnabled = Prefs.EnableChatBubbles.Value;
        ClanChatNotificationsEnabled = Prefs.ClanChatNotificationsEnabled.Value;
        ExcludedLanguages = Prefs.ChatFilterSelection.Value;
        Color = Prefs.ChatMessageColor.Value;
    }

    /// <summary>
    /// Also resets the widget's visibility, which has no property here. Load comes before the
    /// signal, so that listeners read the defaults.
    /// </summary>
    public void Reset()
    {
        Prefs.ChatWidgetVisible.Reset();
        Prefs.EnableChatBubbles.Reset();
        Prefs.ClanChatNotificationsEnabled.Reset();
        Prefs.ChatFilterSelection.Reset();
        Prefs.ChatMessageColor.Reset();
        Load();
        Publish<ChatSettingsUpdatedSignal>();
    }

    public void Save()
    {
        Prefs.EnableChatBubbles.Value = ChatBubblesEnabled;
        Prefs.ClanChatNotificationsEnabled.Value = ClanChatNotificationsEnabled;
        Prefs.ChatFilterSelection.Value = ExcludedLanguages;
        Prefs.ChatMessageColor.Value = Color;
    }

    public void ToggleChatBubbles() => Change(() => ChatBubblesEnabled = !ChatBubblesEnabled);

    public void ToggleClanChatNotifications() => Change(() => ClanChatNotificationsEnabled = !ClanChatNotificationsEnabled);

    public void SetColor(Color color) => Change(() => Color = color);

    /// <summary>
    /// Written to the preferences at once, so this choice outlives a Load without a Save.
    /// </summary>
    public void SetExcludedLanguages(string excluded) =>
        Change(() => Prefs.ChatFilterSelection.Value = ExcludedLanguages = excluded);

    /// <summary>
    /// Searches the joined text: with "en;de", "de" is found. The test for empty is needed because
    /// every string contains the empty one.
    /// </summary>
    public bool IsLanguageExcluded(string? lang) =>
        !string.IsNullOrEmpty(lang) && ExcludedLanguages.Contains(lang, StringComparison.Ordinal);

    public IEnumerable<FilterChatListItem> GetAvailableLanguagesList()
    {
        var unknown = SystemLanguage.Unknown.ToCountryCode().First;
        // Distinct drops enum names that share a value. Ids are given before the unknown languages
        // are filtered out, so they may have gaps, such as 0, 1, 3.
        return Enum.GetValues<SystemLanguage>().Distinct()
            .Select((language, id) => (Codes: language.ToCountryCode(), Id: id))
            .Where(entry => entry.Codes.First != unknown)
            .Select(entry => new FilterChatListItem(
                entry.Id, entry.Codes.First, IsLanguageExcluded(entry.Codes.First), entry.Codes.Second));
    }

    private void Change(Action change)
    {
        change();
        Publish<ChatSettingsUpdatedSignal>();
    }
}
