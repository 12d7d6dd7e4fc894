/*
 * Passes the nickname on as typed, with neither trimming nor a check for empty text, in both
 * logged-in states.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Friendship;

/// <summary>Searches users by their names.</summary>
public sealed class FindUserAction : ProtoAction
{
    public FindUserAction(string nickname)
        : base(MessageType.FindUserAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.FindUserAction = new pFindUserAction { Nickname = nickname };
}
