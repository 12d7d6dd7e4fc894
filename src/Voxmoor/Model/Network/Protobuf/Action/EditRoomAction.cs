/*
 * Sends the whole room record, which has to identify the room, since no separate ID is passed.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Changes an own room.</summary>
public sealed class EditRoomAction : ProtoAction
{
    public EditRoomAction(pRoom room)
        : base(MessageType.EditRoomAction, ApplicationState.LoggedIn, isSpam: true) =>
        Msg.EditRoomAction = new pEditRoomAction { Room = room };
}
