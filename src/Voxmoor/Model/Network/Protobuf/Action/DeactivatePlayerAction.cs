/*
 * Passes the caller's force flag on unchanged in a message that is meant for the map only.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>The player pauses.</summary>
public sealed class DeactivatePlayerAction : ProtoAction
{
    public DeactivatePlayerAction(bool force)
        : base(MessageType.DeactivatePlayerAction, ApplicationState.OnMap) =>
        Msg.DeactivatePlayerAction = new pDeactivatePlayerAction { Force = force };
}
