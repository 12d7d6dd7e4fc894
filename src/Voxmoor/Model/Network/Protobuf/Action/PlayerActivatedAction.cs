using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>The player plays again after a pause.</summary>
public sealed class PlayerActivatedAction : ProtoAction
{
    public PlayerActivatedAction()
        : base(MessageType.ActivatePlayerAction, ApplicationState.OnMap) =>
        Msg.ActivatePlayerAction = new pActivatePlayerAction();
}
