/*
 * Offers the full list to the friends listener, if there is one. RecordRules.Allow returns false
 * for a list that repeats a user id.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>The whole list of friends.</summary>
public sealed class FriendListEvent(pFriendListEvent payload) : FriendshipEvent<pFriendListEvent>(payload)
{
    public IReadOnlyList<pFriend> List => Event.List;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);

    public override string ToString() => $"FriendListEvent: [Count:{List.Count}]";
}
