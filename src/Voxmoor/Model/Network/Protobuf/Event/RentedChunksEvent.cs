/*
 * Hands the complete collection of rented chunks to the service, so a handler can replace its list
 * rather than merge.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>All chunks that the player rents.</summary>
public sealed class RentedChunksEvent(pRentedChunksEvent payload) : ProtoEvent<pRentedChunksEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRentedChunksEvent(Event.RentedChunks);
}
