/*
 * Joins the server's latest record of a friend with state that the record lacks: the chat
 * messages, a pending invitation and the permissions asked for. Most properties read the record
 * directly, so replacing it in Update changes them all at once. The User object is created once
 * and updated in place, which keeps references to it current.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Friendship.Model;

/// <param name="messages">The list that the history keeps, too.</param>
public class Friend(pFriend friend, List<ChatMessage> messages) : IFriend
{
    private pFriend _friend = friend;

    public long Id => _friend.User.Id;
    public User User { get; } = new(friend.User);
    public string Nickname => User.Nickname;
    public FriendshipStatus Status => _friend.Status.FromProto();
    public FriendPermissions Permissions => (FriendPermissions)_friend.Permissions;
    public FriendPermissions RequestedPermissions => (FriendPermissions)_friend.RequestedPermissions;
    public FriendPermissions MyPermissionsRequest { get; set; }
    public string? InviteToPlayMessage { get; set; }
    public IReadOnlyList<ChatMessage> ChatMessages => messages;

    public bool AllowsTeleport => Permissions.HasFlag(FriendPermissions.AllowTeleport);
    public bool AllowsChunksEdit => Permissions.HasFlag(FriendPermissions.AllowChunkEdit);
    public bool RequestsPermissions => RequestedPermissions != FriendPermissions.None;
    /// <summary>
    /// Null means no invitation, while an empty text still counts as one.
    /// </summary>
    public bool InvitesToPlay => InviteToPlayMessage != null && User is { IsOnline: true, Room.AcceptsTeleport: true };
    /// <summary>
    /// Looks at the last message only; an empty list has nothing unread.
    /// </summary>
    public bool HasUnreadChat => messages is [.., { IsRead: false }];
    public bool HasUnread => HasUnreadChat || RequestsPermissions || InvitesToPlay;

    public bool IsRequest() => _friend.Status == pFriendStatus.Received;

    public bool IsApproved() => _friend.Status == pFriendStatus.Approved;

    public bool IsFavorite() => IsApproved() && _friend.IsFavorite;

    /// <summary>Takes over newer news.</summary>
    public void Update(pFriend friend)
    {
        // Read before the record is replaced, since AllowsTeleport is computed from it.
        var allowedTeleport = AllowsTeleport;
        _friend = friend;
        User.Update(friend.User);
        // Drops what has been granted: with 0b11 waiting and 0b01 now granted, 0b10 stays.
        MyPermissionsRequest &= ~Permissions;
        if (allowedTeleport && !AllowsTeleport)
            InviteToPlayMessage = null;
    }

    public override string ToString() => $"Friend:[{User}]";
}
