/*
 * Adds the home points to the request's own list; the sequence is read here, and its records are
 * shared, not cloned.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Stores the list of home points.</summary>
public sealed class SetHomePointsAction : ProtoAction
{
    public SetHomePointsAction(IEnumerable<pHomePoint> homePoints)
        : base(MessageType.SetHomePointsAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.SetHomePointsAction = new pSetHomePointsAction { HomePoints = { homePoints } };
}
