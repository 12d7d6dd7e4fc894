/*
 * Passes itself to the service, whose handler can then read the details of the failure from the
 * event.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The item can't be crafted.</summary>
public sealed class CraftingFailedEvent(pCraftingFailedEvent payload) : ProtoEvent<pCraftingFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessCraftingFailedEvent(this);
}
