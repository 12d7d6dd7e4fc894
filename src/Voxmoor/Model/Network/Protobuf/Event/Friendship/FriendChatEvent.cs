/*
 * Offers a friend's message to the friends listener.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>A friend wrote something.</summary>
public sealed class FriendChatEvent(pFriendChatEvent payload) : FriendshipEvent<pFriendChatEvent>(payload)
{
    /// <summary>
    /// The author is known by id here, because RecordRules.IsRequired lets the message's source
    /// record be missing.
    /// </summary>
    public long SourceUserId => Event.SourceUserId;

    public string Msg => Event.Message;

    public bool InvitesToPlay => Event.InvitesToPlay;

    public override bool IsSpam => true;

    protected override void Process(IFriendsEventListener listener) => listener.Process(this);
}
