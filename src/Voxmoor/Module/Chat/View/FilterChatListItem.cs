namespace Voxmoor.Module.Chat.View;

/// <summary>A language that players speak.</summary>
/// <param name="Id">Its place in the list.</param>
/// <param name="Name">Its code.</param>
/// <param name="Sprite">The country of its flag.</param>
public sealed record FilterChatListItem(long Id, string Name, bool IsFilteredOut, string Sprite);
