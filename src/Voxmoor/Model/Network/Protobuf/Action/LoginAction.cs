/*
 * Builds the credentials for the SetupProtocolConfirmed state, so the protocol setup has to come
 * first; unlike the other actions here, it passes canWait.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Logs in with stored credentials.</summary>
public sealed class LoginAction : ProtoAction
{
    public LoginAction(pCredentialsType type, long authId, string authKey, string deviceId, string? foreignId)
        : base(MessageType.LoginAction, ApplicationState.SetupProtocolConfirmed, canWait: true)
    {
        var credentials = new pLoginCredentials { Type = type, Id = authId, AuthKey = authKey, DeviceId = deviceId };
        // A null or empty foreign ID leaves the field unset.
        if (!string.IsNullOrEmpty(foreignId))
            credentials.ForeignId = foreignId;
        Msg.LoginAction = new pLoginAction { LoginCredentials = credentials };
    }
}
