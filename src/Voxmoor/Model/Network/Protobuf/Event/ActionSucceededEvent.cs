/*
 * Tells the service which kind of request succeeded. The cast checks nothing, so a number that
 * MessageType doesn't name passes through.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server did what was asked.</summary>
public sealed class ActionSucceededEvent(pActionSucceededEvent payload) : ProtoEvent<pActionSucceededEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessActionSucceededEvent((MessageType)Event.ActionType);
}
