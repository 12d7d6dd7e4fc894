using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Takes up the session that this run held before its connection was lost.</summary>
public sealed class RestoreSessionAction : ProtoAction
{
    public RestoreSessionAction(long userId, long sessionSecret)
        : base(MessageType.RestoreUserSessionAction, ApplicationState.SetupProtocolConfirmed) =>
        Msg.RestoreUserSessionAction = new pRestoreUserSessionAction
        {
            UserId = userId,
            SessionSecret = sessionSecret,
        };
}
