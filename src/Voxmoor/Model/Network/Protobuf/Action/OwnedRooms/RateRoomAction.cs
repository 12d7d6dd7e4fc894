/*
 * Wraps a room id and the rating, as given, into a request declared for the logged-in and on-map
 * states.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.OwnedRooms;

/// <summary>Likes or dislikes a room.</summary>
public sealed class RateRoomAction : ProtoAction
{
    public RateRoomAction(long roomId, int rating)
        : base(MessageType.RateRoomAction, ApplicationState.LoggedIn | ApplicationState.OnMap, isSpam: true) =>
        Msg.RateRoomAction = new pRateRoomAction { RoomId = roomId, Rating = rating };
}
