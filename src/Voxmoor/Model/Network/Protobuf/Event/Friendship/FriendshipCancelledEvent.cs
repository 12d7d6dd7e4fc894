/*
 * Tells the friends listener, through Source, which user ended the friendship; the base class
 * skips Process when there is no listener.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>A user ended the friendship.</summary>
public sealed class FriendshipCancelledEvent(pFriendshipCancelledEvent payload)
    : FriendshipEvent<pFriendshipCancelledEvent>(payload)
{
    public pUser Source => Event.Source;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);
}
