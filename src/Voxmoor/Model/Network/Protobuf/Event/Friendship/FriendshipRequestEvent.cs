/*
 * Brings a request, with its sender and the permissions asked for, to the friends listener.
 */
using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>A user asks for friendship.</summary>
public sealed class FriendshipRequestEvent(pFriendshipRequestEvent payload)
    : FriendshipEvent<pFriendshipRequestEvent>(payload)
{
    public pUser Source => Event.Source;

    public FriendPermissions RequestedPermissions => (FriendPermissions)Event.Permissions;

    /// <summary>
    /// TextRules.KindOf counts it as one line of a player's text, not the server's.
    /// </summary>
    public string Msg => Event.Message;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);
}
