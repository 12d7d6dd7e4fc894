/*
 * Calls the service without arguments, so the payload isn't forwarded and the handler learns only
 * that the rental succeeded.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The chunks are rented.</summary>
public sealed class RentChunksSucceededEvent(pRentChunksSucceededEvent payload)
    : ProtoEvent<pRentChunksSucceededEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRentChunksSucceededEvent();
}
