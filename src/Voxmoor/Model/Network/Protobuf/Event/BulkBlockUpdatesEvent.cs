/*
 * Marks the bounds of a run of block changes for the service: IsStopped is false where the run
 * begins, true where it ends.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Many changes of a chunk begin or end.</summary>
public sealed class BulkBlockUpdatesEvent(pBulkBlockUpdatesEvent payload) : ProtoEvent<pBulkBlockUpdatesEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessBulkBlockUpdatesEvent(Event.ChunkPosition, Event.IsStopped);
}
