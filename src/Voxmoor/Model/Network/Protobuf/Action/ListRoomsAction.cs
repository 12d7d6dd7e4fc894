/*
 * Combines a list type with optional room IDs and prints both briefly.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks for one of the room lists.</summary>
public sealed class ListRoomsAction : ProtoAction
{
    /// <summary>
    /// Null IDs give an empty list, not an error.
    /// </summary>
    public ListRoomsAction(pRoomListType type, IEnumerable<long>? roomIds)
        : base(MessageType.ListRoomsAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.ListRoomsAction = new pListRoomsAction { Type = type, RoomIds = { roomIds ?? [] } };

    /// <summary>
    /// Shows the number of IDs instead of each one.
    /// </summary>
    public override string ToString() =>
        $"{ProtoActionType} [type: {Msg.ListRoomsAction.Type}, count: {Msg.ListRoomsAction.RoomIds.Count}]";
}
