namespace Voxmoor.Model.View.Friendship;

/// <summary>A private message between two friends.</summary>
public class ChatMessage(string message, bool isMine, bool isRead)
{
    public string Message { get; set; } = message;
    public bool IsMine { get; set; } = isMine;
    public bool IsRead { get; set; } = isRead;
}
