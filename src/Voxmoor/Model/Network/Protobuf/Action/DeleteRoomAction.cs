/*
 * Names the room by its ID alone and is meant for LoggedIn, not for OnMap.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Deletes an own room.</summary>
public sealed class DeleteRoomAction : ProtoAction
{
    public DeleteRoomAction(long roomId)
        : base(MessageType.DeleteRoomAction, ApplicationState.LoggedIn) =>
        Msg.DeleteRoomAction = new pDeleteRoomAction { RoomId = roomId };
}
