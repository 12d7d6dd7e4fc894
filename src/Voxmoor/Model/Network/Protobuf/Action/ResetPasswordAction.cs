/*
 * Wraps the e-mail address into a request declared for two states, so it can be made before a
 * login as well as after it.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks for a mail that resets the password.</summary>
public sealed class ResetPasswordAction : ProtoAction
{
    public ResetPasswordAction(string email)
        : base(
            MessageType.ResetPasswordAction,
            ApplicationState.SetupProtocolConfirmed | ApplicationState.LoggedIn,
            canWait: true) =>
        Msg.ResetPasswordAction = new pResetPasswordAction { Email = email };
}
