/*
 * Hands the list's type along with its rooms, so the service knows which list to update.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>One of the room lists.</summary>
public sealed class RoomListEvent(pRoomListEvent payload) : ProtoEvent<pRoomListEvent>(payload)
{
    public override bool IsSpam => true;

    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessRoomListEvent(Event.Type, Event.Rooms);

    /// <summary>
    /// Logs the count instead of the rooms, for example count:3 for three.
    /// </summary>
    public override string ToString() => $"RoomListEvent: [type:{Event.Type}, count:{Event.Rooms.Count}]";
}
