using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses an action that has no event of its own for that.</summary>
public sealed class ActionFailedEvent(pActionFailedEvent payload) : ProtoEvent<pActionFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessActionFailedEvent((MessageType)Event.ActionType, Event.ErrorCode, true);
}
