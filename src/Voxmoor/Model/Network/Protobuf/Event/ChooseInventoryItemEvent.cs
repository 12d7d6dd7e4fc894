/*
 * Acts as a bare signal: the service method takes no arguments, so nothing from the payload is
 * handed to it.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player has to choose an item.</summary>
public sealed class ChooseInventoryItemEvent(pChooseInventoryItemEvent payload)
    : ProtoEvent<pChooseInventoryItemEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ChooseInventoryItemEvent();
}
