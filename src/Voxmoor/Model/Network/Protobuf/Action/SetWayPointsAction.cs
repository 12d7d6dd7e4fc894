/*
 * Sends the way points as one list, read during construction, so points added to the sequence
 * later aren't included.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Stores the list of way points.</summary>
public sealed class SetWayPointsAction : ProtoAction
{
    public SetWayPointsAction(IEnumerable<pWayPoint> wayPoints)
        : base(MessageType.SetWayPointsAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.SetWayPointsAction = new pSetWayPointsAction { WayPoints = { wayPoints } };
}
