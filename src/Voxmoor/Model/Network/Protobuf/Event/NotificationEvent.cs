/*
 * Hands the whole notice to the service on the main thread; it is logged at the normal level.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>A notice for the player.</summary>
public sealed class NotificationEvent(pNotificationEvent payload) : ProtoEvent<pNotificationEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessNotificationEvent(Event);
}
