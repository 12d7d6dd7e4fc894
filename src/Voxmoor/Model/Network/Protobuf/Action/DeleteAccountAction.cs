using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Deletes the account.</summary>
public sealed class DeleteAccountAction : ProtoAction
{
    public DeleteAccountAction()
        : base(MessageType.DeleteAccountAction, ApplicationState.LoggedIn, canWait: true) =>
        Msg.DeleteAccountAction = new pDeleteAccountAction();
}
