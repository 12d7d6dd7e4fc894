/*
 * Passes itself to the service, so the handler can read the payload through Event.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The item can't be picked up.</summary>
public sealed class PickItemFailedEvent(pPickItemFailedEvent payload) : ProtoEvent<pPickItemFailedEvent>(payload)
{
    /// <summary>
    /// Refused pickups count as frequent traffic for the log.
    /// </summary>
    public override bool IsSpam => true;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessItemPickUpFailedEvent(this);
}
