using Voxmoor.Enums.View;

namespace Voxmoor.Module.Chat;

/// <summary>A line of the chat, ready to be shown.</summary>
/// <param name="Id">Counts the lines of both channels.</param>
/// <param name="Metadata">What a click opens.</param>
public sealed record MessageListItem(long Id, ChatMessageType Type, string Message, object? Metadata);
