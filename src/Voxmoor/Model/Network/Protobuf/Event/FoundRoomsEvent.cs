/*
 * Hands the found rooms to the service under the account task. RecordRules.Normalize removes rooms
 * of undefined game modes from such a list.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>The rooms that a search found.</summary>
public sealed class FoundRoomsEvent(pFoundRoomListEvent payload) : ProtoEvent<pFoundRoomListEvent>(payload)
{
    public override bool IsSpam => true;

    public override ParentTask Task => Tasks.Account;

    public override void ProcessEvent(IProcessEventService service) =>
        service.ProcessFoundRoomsEvent(Event.Rooms);

    /// <summary>
    /// Gives only the count, however long the list.
    /// </summary>
    public override string ToString() => $"FoundRoomsEvent: [count:{Event.Rooms.Count}]";
}
