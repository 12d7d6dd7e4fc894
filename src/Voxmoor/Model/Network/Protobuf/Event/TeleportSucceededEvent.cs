/*
 * Hands just the position from the server to the service, so the handler needn't rely on the place
 * it asked for.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The player stands at the new place.</summary>
public sealed class TeleportSucceededEvent(pTeleportSucceededEvent payload)
    : ProtoEvent<pTeleportSucceededEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessTeleportSucceededEvent(Event.PlayerPosition);
}
