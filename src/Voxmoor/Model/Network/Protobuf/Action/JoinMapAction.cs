/*
 * Needs the LoggedIn state, so a player who is OnMap has to leave that first.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Enters the map of a room.</summary>
public sealed class JoinMapAction : ProtoAction
{
    public JoinMapAction(long roomId)
        : base(MessageType.JoinMapAction, ApplicationState.LoggedIn) =>
        Msg.JoinMapAction = new pJoinMapAction { RoomId = roomId };
}
