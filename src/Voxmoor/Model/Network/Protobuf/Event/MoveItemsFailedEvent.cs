/*
 * Passes itself to the service, whose method speaks of an inventory item although the message is
 * about moving items.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The items can't be moved.</summary>
public sealed class MoveItemsFailedEvent(pMoveItemsFailedEvent payload) : ProtoEvent<pMoveItemsFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessMoveInventoryItemFailedEvent(this);
}
