/*
 * Passes the changed block entity to the service. RecordRules.Allow returns false for an update
 * whose entity has no chunk position.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The content of a block changed.</summary>
public sealed class BlockEntityUpdatedEvent(pBlockEntityUpdatedEvent payload)
    : ProtoEvent<pBlockEntityUpdatedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessBlockEntityUpdatedEvent(Event.Entity);
}
