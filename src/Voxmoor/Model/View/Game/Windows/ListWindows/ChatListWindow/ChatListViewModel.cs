using Voxmoor.Model.View.Friendship;

namespace Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;

public interface IChatListViewModel : IListWindowViewModel
{
    /// <summary>Keeps to the caller's list: what is added there shows after the next reset.</summary>
    void Initialize(IList<ChatMessage>? chatHistory);
}

/// <summary>The lines of a chat. Reading them marks them as read.</summary>
public sealed class ChatListViewModel : IChatListViewModel
{
    private IList<Couple<string, object>>? _items;
    private IList<ChatMessage> _list = [];

    public IList<Couple<string, object>> Items => _items ??= Build();

    public void Initialize(IList<ChatMessage>? chatHistory)
    {
        _list = chatHistory ?? [];
        _items = null;
    }

    public bool IsValid(object? value) => true;

    public void Reset() => _items = null;

    private List<Couple<string, object>> Build()
    {
        var items = new List<Couple<string, object>>(_list.Count);
        foreach (var message in _list)
        {
            items.Add(new Couple<string, object>(message.Message, message.IsMine));
            message.IsRead = true;
        }

        return items;
    }
}
