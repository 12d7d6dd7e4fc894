using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Logs the account out; the connection stays.</summary>
public sealed class LogoutAction : ProtoAction
{
    public LogoutAction()
        : base(MessageType.LogoutAction, ApplicationState.LoggedIn) =>
        Msg.LogoutAction = new pLogoutAction();
}
