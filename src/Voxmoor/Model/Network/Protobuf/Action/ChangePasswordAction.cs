/*
 * Carries the old and the new password together in one message, unchanged, and is meant for the
 * LoggedIn state, not for OnMap.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Changes the account's password.</summary>
public sealed class ChangePasswordAction : ProtoAction
{
    public ChangePasswordAction(string oldPassword, string newPassword)
        : base(MessageType.ChangePasswordAction, ApplicationState.LoggedIn) =>
        Msg.ChangePasswordAction = new pChangePasswordAction
        {
            OldPassword = oldPassword,
            NewPassword = newPassword,
        };
}
