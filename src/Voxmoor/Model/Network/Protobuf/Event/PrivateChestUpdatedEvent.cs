/*
 * Hands the slot and its item stack to the service, so the handler updates a single slot instead
 * of replacing the whole chest.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>One slot of the private chest changed.</summary>
public sealed class PrivateChestUpdatedEvent(pPrivateChestUpdatedEvent payload)
    : ProtoEvent<pPrivateChestUpdatedEvent>(payload)
{
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessPrivateChestUpdatedEvent(Event.Slot, Event.ItemStack);
}
