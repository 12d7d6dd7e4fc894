/*
 * Names the room by ID, so the board can be requested from the menu as well as on the map.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks for a room's leaderboard.</summary>
public sealed class GetLeaderboardAction : ProtoAction
{
    public GetLeaderboardAction(long roomId)
        : base(MessageType.GetLeaderBoardAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.GetLeaderBoardAction = new pGetLeaderBoardAction { RoomId = roomId };
}
