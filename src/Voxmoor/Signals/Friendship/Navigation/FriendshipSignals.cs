using Voxmoor.Model.Core;
using Zorv.Signal;

namespace Voxmoor.Signals.Friendship.Navigation;

/// <summary>Opens the friends window, on one user if given: selected when it is a friend, else searched for by name.</summary>
public sealed record ShowFriendsViewSignal(
    long UserId = long.MinValue, string? Nickname = null, bool StartChat = false, bool ShowSettings = false) : INavigationSignal
{
    public ShowFriendsViewSignal(User u, bool startChat = false, bool showSettings = false)
        : this(u.Id, u.Nickname, startChat, showSettings)
    {
    }
}

public sealed record RequestFriendshipSignal(User User, string SourceView) : INavigationSignal;

public sealed record ReplyFriendshipSignal(long UserId) : INavigationSignal;

public sealed record ClearFriendChatHistorySignal : INavigationSignal;
