/*
 * Hands just the new room to the service, and waits within the account scope instead of the
 * default socket scope.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The own room exists.</summary>
public sealed class RoomCreatedEvent(pRoomCreatedEvent payload) : ProtoEvent<pRoomCreatedEvent>(payload)
{
    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRoomCreatedEvent(Event.Room);
}
