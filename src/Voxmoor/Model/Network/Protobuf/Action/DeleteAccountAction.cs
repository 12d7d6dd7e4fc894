using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Deletes the account. It never waits: the next login may be another account's.</summary>
public sealed class DeleteAccountAction : ProtoAction
{
    public DeleteAccountAction()
        : base(MessageType.DeleteAccountAction, ApplicationState.LoggedIn) =>
        Msg.DeleteAccountAction = new pDeleteAccountAction();
}
