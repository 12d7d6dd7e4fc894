using System.Text.Json.Serialization;

namespace Voxmoor.Model.View.Friendship;

/// <summary>One line of a chat.</summary>
public sealed class ChatMessage
{
    public ChatMessage()
    {
    }

    public ChatMessage(string message, bool isMine, bool isRead) => (Message, IsMine, IsRead) = (message, isMine, isRead);

    [JsonPropertyOrder(1)]
    public bool IsMine { get; set; }

    /// <summary>Set once the line has been shown.</summary>
    [JsonPropertyOrder(2)]
    public bool IsRead { get; set; }

    [JsonPropertyOrder(0)]
    public string Message { get; set; } = "";
}
