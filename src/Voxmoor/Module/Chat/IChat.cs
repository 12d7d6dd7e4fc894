using Voxmoor.Enums.View;

namespace Voxmoor.Module.Chat;

/// <summary>What was said on this map: to everybody, and to the player's clan.</summary>
public interface IChat
{
    /// <summary>Takes a line that came, unless the player doesn't want to see it.</summary>
    void Add(ChatMessageType messageType, string? name, string message, object? metadata);

    /// <returns>False when there is no connection.</returns>
    bool Send(string message, ChatType type);

    /// <summary>The newest lines of a channel, the oldest of them first.</summary>
    IEnumerable<MessageListItem> GetMessagesQuantityOfType(ChatType type, int quantity);

    ChatMessageType GetLastMessageType();

    void Clear();
}
