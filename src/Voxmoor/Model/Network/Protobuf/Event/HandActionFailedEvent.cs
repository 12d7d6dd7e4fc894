/*
 * Passes itself to the service, which can take the details of the refused gesture from the event.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server refuses a gesture.</summary>
public sealed class HandActionFailedEvent(pHandActionFailedEvent payload) : ProtoEvent<pHandActionFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessHandActionFailedEvent(this);
}
