/*
 * Answers with false, null, zero or an empty sequence, so callers can ask and enumerate without
 * checking for a login first. It keeps no state, so the one instance in IFriends.Offline can be
 * shared.
 */
namespace Voxmoor.Model.Core;

/// <summary>No friends.</summary>
public class OfflineFriends : IFriends
{
    public int MaxMessageLength => 0;
    public int MaxNicknameLength => 0;

    public FriendshipStatus GetStatus(long userId) => FriendshipStatus.None;

    public bool IsFriend(long userId) => false;

    public IFriend? ById(long userId) => null;

    public bool HasUnread() => false;

    public IEnumerable<IFriend> Approved() => [];

    public IEnumerable<IFriend> Favorites() => [];

    public IEnumerable<IFriend> Requests() => [];

    public IEnumerable<User> SearchResults() => [];

    public bool IsTeleportAllowed(long toUserId, bool friendshipRequired) => false;
}
