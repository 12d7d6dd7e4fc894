using Google.Protobuf;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event.Friendship;

/// <summary>An event for the friend list; dropped while nobody keeps one.</summary>
public abstract class FriendshipEvent<T>(T payload) : ProtoEvent<T>(payload) where T : class, IMessage
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service)
    {
        if (service.FriendsEventListener is { } listener)
            Process(listener);
    }

    protected abstract void Process(IFriendsEventListener listener);
}
