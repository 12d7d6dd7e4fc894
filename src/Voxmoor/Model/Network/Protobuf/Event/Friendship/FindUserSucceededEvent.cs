/*
 * Offers the users found to the friends listener; the base class calls Process only while there is
 * one.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>The users that a search found.</summary>
public sealed class FindUserSucceededEvent(pFindUserSucceededEvent payload)
    : FriendshipEvent<pFindUserSucceededEvent>(payload)
{
    /// <summary>
    /// The payload's own list behind a read-only interface, not a copy.
    /// </summary>
    public IReadOnlyList<pUser> Result => Event.Result;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);

    public override string ToString() => $"FindUserSucceededEvent: [users count:{Result.Count}]";
}
