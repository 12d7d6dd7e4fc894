using Voxmoor.Model.Core;
using Voxmoor.Model.View.Friendship;

namespace Voxmoor.Module.Friendship.Model;

/// <summary>The private messages between the player and friends. They live on this device only.</summary>
public interface IFriendsChatHistory : IDisposable
{
    List<ChatMessage> Get(long friendId);

    void Record(long friendId, string message, bool fromMe);

    /// <summary>Forgets everybody else.</summary>
    void Sync(IReadOnlySet<long> approvedFriendIds);

    void Clear();

    /// <returns>Whether there was something unread.</returns>
    bool MarkRead(IFriend friend);

    /// <summary>The account is deleted.</summary>
    void Remove();
}
