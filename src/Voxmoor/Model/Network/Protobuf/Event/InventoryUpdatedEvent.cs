/*
 * Reports one slot at a time to the service: its number, the stack, and whether something broke,
 * so the handler needn't compare stacks.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>Slots of the player's inventory changed.</summary>
public sealed class InventoryUpdatedEvent(pInventoryUpdatedEvent payload) : ProtoEvent<pInventoryUpdatedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessInventoryUpdatedEvent(Event.Slot, Event.ItemStack, Event.BreakingHappened);
}
