using Voxmoor.Enums.View;

namespace Voxmoor.Module.Chat.Controller;

/// <summary>What the chat's window and its lines ask for.</summary>
public interface IChatController
{
    void OnBackClicked();

    void OnSettingsClicked();

    void OnChatSelectorClicked(ChatType type);

    /// <returns>False when the message is still to be sent.</returns>
    bool OnSubmitClicked(string message);

    void OnChatItemClicked(MessageListItem item);

    void OnInvalidSymbolInMessage(char symbol);

    void EnableFullScreenNameplateCutoffShader(bool isEnabled);
}
