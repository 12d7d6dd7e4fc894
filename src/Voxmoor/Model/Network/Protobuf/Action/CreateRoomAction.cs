/*
 * Wraps the caller's room record without a copy and is meant for LoggedIn, not for OnMap.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Creates an own room.</summary>
public sealed class CreateRoomAction : ProtoAction
{
    public CreateRoomAction(pRoom room)
        : base(MessageType.CreateRoomAction, ApplicationState.LoggedIn) =>
        Msg.CreateRoomAction = new pCreateRoomAction { Room = room };
}
