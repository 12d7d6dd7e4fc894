/*
 * Sends an empty record; the counterpart of JoinMapAction, it needs the OnMap state.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Leaves the map.</summary>
public sealed class LeaveMapAction : ProtoAction
{
    public LeaveMapAction()
        : base(MessageType.LeaveMapAction, ApplicationState.OnMap) =>
        Msg.LeaveMapAction = new pLeaveMapAction();
}
