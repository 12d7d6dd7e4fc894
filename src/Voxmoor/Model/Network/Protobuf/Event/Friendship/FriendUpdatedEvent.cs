/*
 * Brings one friend's new state to the friends listener, along with ShowAlert; with no listener
 * the base class drops the event, alert included.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>One friend changed.</summary>
public sealed class FriendUpdatedEvent(pFriendUpdatedEvent payload) : FriendshipEvent<pFriendUpdatedEvent>(payload)
{
    public pFriend Friend => Event.Friend;

    public bool ShowAlert => Event.ShowAlert;

    public override bool IsSpam => true;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);
}
