/*
 * Receives the friendship news that the event dispatcher hands on through
 * IProcessEventService.FriendsEventListener, which is null while nobody keeps the list. Successes
 * and updates arrive as whole events, refusals only as an ActionError.
 */
using Voxmoor.Model.Network.Protobuf.Event.Friendship;
using Voxmoor.Protocol;

namespace Voxmoor.Service.Network;

/// <summary>Whoever keeps the friend list.</summary>
public interface IFriendsEventListener
{
    /// <summary>
    /// The overload is picked by the compile-time type of the argument, so a caller that holds just
    /// a base event must cast it first.
    /// </summary>
    void Process(FriendshipRequestEvent e);
    void Process(FriendshipReplyEvent e);
    void Process(FriendUpdatedEvent e);
    void Process(FriendshipCancelledEvent e);
    void Process(FriendListEvent e);
    void Process(FriendChatEvent e);
    void Process(FindUserSucceededEvent e);

    void ProcessCancelFriendshipFailed(ActionError error);
    void ProcessChatFailed(ActionError error);
    void ProcessFindUserFailed(ActionError error);
    void ProcessReplyFailed(ActionError error);
    void ProcessRequestFailed(ActionError error);
}
