/*
 * Builds the registration request, declared for the state in which the protocol setup is
 * confirmed. Both public constructors gather their data into one credentials record and pass it
 * with the language to the private constructor, which alone fills the message.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Creates an account, or signs in to an existing one for the first time on this device.</summary>
public sealed class RegisterAction : ProtoAction
{
    private RegisterAction(pRegisterCredentials credentials, string language)
        : base(MessageType.RegisterAction, ApplicationState.SetupProtocolConfirmed, canWait: true) =>
        Msg.RegisterAction = new pRegisterAction { Language = language, RegisterCredentials = credentials };

    /// <summary>With an account of a social network.</summary>
    public RegisterAction(string networkId, string networkName, string accessToken, string deviceId, string language)
        : this(
            new pRegisterCredentials
            {
                Type = pCredentialsType.Facebook,
                DeviceId = deviceId,
                FbId = networkId,
                Nickname = networkName,
                FbAccessToken = accessToken,
            },
            language)
    {
    }

    /// <summary>As a guest or with an e-mail address.</summary>
    public RegisterAction(
        pCredentialsType type, string deviceId, string language, string? nickname, string? email, string? password)
        : this(Credentials(type, deviceId, nickname, email, password), language)
    {
    }

    /// <summary>
    /// Static, because it runs inside the constructor's this(...) call, before the instance can be
    /// used.
    /// </summary>
    private static pRegisterCredentials Credentials(
        pCredentialsType type, string deviceId, string? nickname, string? email, string? password)
    {
        var credentials = new pRegisterCredentials { Type = type, DeviceId = deviceId };
        // Null and empty texts both leave their field unassigned. The test is needed for guests,
        // who may have none of the three: setters of generated protobuf strings throw on null.
        if (!string.IsNullOrEmpty(email))
            credentials.Email = email;
        if (!string.IsNullOrEmpty(password))
            credentials.Password = password;
        if (!string.IsNullOrEmpty(nickname))
            credentials.Nickname = nickname;
        return credentials;
    }
}
