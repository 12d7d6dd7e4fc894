using Voxmoor.Model.View.Friendship;

namespace Voxmoor.Model.Core;

/// <summary>One entry of the player's friend list.</summary>
public interface IFriend
{
    long Id { get; }
    User User { get; }
    string Nickname => User.Nickname;
    FriendshipStatus Status { get; }

    /// <summary>The other one waits for an answer.</summary>
    bool IsRequest();

    bool IsApproved();

    bool IsFavorite();

    bool AllowsTeleport { get; }
    bool AllowsChunksEdit { get; }

    /// <summary>What the friend allows.</summary>
    FriendPermissions Permissions { get; }

    /// <summary>What the friend would like to be allowed.</summary>
    FriendPermissions RequestedPermissions { get; }

    /// <summary>What this player would like to be allowed.</summary>
    FriendPermissions MyPermissionsRequest { get; }

    bool RequestsPermissions { get; }

    /// <summary>None when no invitation waits.</summary>
    string? InviteToPlayMessage { get; }

    /// <summary>An invitation waits, and can still be followed.</summary>
    bool InvitesToPlay { get; }

    bool HasUnreadChat { get; }
    bool HasUnread { get; }

    /// <summary>The oldest first.</summary>
    IReadOnlyList<ChatMessage> ChatMessages { get; }
}
