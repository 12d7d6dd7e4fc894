/*
 * Hands the whole hint payload to the service, with the base defaults for thread, scope and log
 * level.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>What two items would give.</summary>
public sealed class MixItemsHintEvent(pMixItemsHintEvent payload) : ProtoEvent<pMixItemsHintEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessMixItemsHintEvent(Event);
}
