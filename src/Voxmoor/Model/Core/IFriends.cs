namespace Voxmoor.Model.Core;

/// <summary>The player's friend list.</summary>
public interface IFriends
{
    /// <summary>Stands for the list while nobody is logged in.</summary>
    static IFriends Offline { get; } = new OfflineFriends();

    FriendshipStatus GetStatus(long userId);

    bool IsFriend(long userId);

    /// <summary>Knows approved friends only.</summary>
    IFriend? ById(long userId);

    bool HasUnread();

    IEnumerable<IFriend> Approved();

    IEnumerable<IFriend> Favorites();

    IEnumerable<IFriend> Requests();

    IEnumerable<User> SearchResults();

    int MaxMessageLength { get; }
    int MaxNicknameLength { get; }

    /// <param name="friendshipRequired">Without it, strangers may be reached too.</param>
    bool IsTeleportAllowed(long toUserId, bool friendshipRequired);
}
