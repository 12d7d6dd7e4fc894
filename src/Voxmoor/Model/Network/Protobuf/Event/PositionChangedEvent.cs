/*
 * Hands just the new position to the service; not being spam, each such jump is logged at the
 * normal level.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The server put the player somewhere else.</summary>
public sealed class PositionChangedEvent(pPositionChangedEvent payload) : ProtoEvent<pPositionChangedEvent>(payload)
{
    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessPositionChangedEvent(Event.PlayerPosition);
}
