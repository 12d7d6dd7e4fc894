/*
 * Passes itself to the service, so the handler can read the refusal from Event; the base defaults
 * apply.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player can't be brought there.</summary>
public sealed class TeleportFailedEvent(pTeleportFailedEvent payload) : ProtoEvent<pTeleportFailedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessTeleportFailedEvent(this);
}
