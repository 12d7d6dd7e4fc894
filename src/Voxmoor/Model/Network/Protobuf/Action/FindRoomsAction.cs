/*
 * Uses a room record as the filter and sets nothing but its name, so no other field narrows the
 * search.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Searches rooms by name.</summary>
public sealed class FindRoomsAction : ProtoAction
{
    public FindRoomsAction(string name)
        : base(MessageType.FindRoomsAction, ApplicationState.LoggedIn, isSpam: true) =>
        Msg.FindRoomsAction = new pFindRoomsAction { Filter = new pRoom { Name = name } };
}
