using Voxmoor.Module.Chat.View;

namespace Voxmoor.Module.Chat;

/// <summary>How the player likes the chat. Nothing is kept until <see cref="Save"/>, except excluded languages.</summary>
public interface IChatSettings
{
    bool ChatBubblesEnabled { get; }
    bool ClanChatNotificationsEnabled { get; }

    /// <summary>Of the player's own messages.</summary>
    Color Color { get; }

    /// <summary>Codes, with semicolons between them.</summary>
    string ExcludedLanguages { get; }

    /// <summary>Reads what is kept: other windows change some of it.</summary>
    void Load();

    void Reset();

    void Save();

    void ToggleChatBubbles();

    void ToggleClanChatNotifications();

    IEnumerable<FilterChatListItem> GetAvailableLanguagesList();

    void SetColor(Color color);

    bool IsLanguageExcluded(string? lang);

    void SetExcludedLanguages(string excluded);
}
