/*
 * Brings the answer, its author and the permissions to the friends listener.
 */
using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>A user answered a request for friendship.</summary>
public sealed class FriendshipReplyEvent(pFriendshipReplyEvent payload)
    : FriendshipEvent<pFriendshipReplyEvent>(payload)
{
    public pUser Source => Event.Source;

    public bool IsAccepted => Event.IsAccepted;

    /// <summary>
    /// Read apart from IsAccepted: nothing here clears the permissions of a refusal, and the cast
    /// lets unnamed values through.
    /// </summary>
    public FriendPermissions ApprovedPermissions => (FriendPermissions)Event.Permissions;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);
}
