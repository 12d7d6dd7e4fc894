/*
 * Passes itself to the service, so the handler can read the refusal's details from Event on the
 * main thread.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The chunks can't be rented.</summary>
public sealed class RentChunksFailedEvent(pRentChunksFailedEvent payload) : ProtoEvent<pRentChunksFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRentChunksFailedEvent(this);
}
