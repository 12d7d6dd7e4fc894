/*
 * Only signals success: the service method takes no arguments, so the handler isn't told here
 * which item was made.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The item is crafted.</summary>
public sealed class CraftingSucceededEvent(pCraftingSucceededEvent payload)
    : ProtoEvent<pCraftingSucceededEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessCraftingSucceededEvent();
}
