using Voxmoor.Controller;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Measures the connection. It carries the time of its writing, not of its making.</summary>
public sealed class PingAction : ProtoAction
{
    public PingAction(bool isUserActive)
        : base(MessageType.PingAction, ApplicationState.All & ~ApplicationState.Offline, isSpam: true) =>
        Msg.PingAction = new pPingAction { IsUserActive = isUserActive };

    public override pMessage Serialize()
    {
        Msg.PingAction.Time = TimeController.GetCurrentMilliseconds();
        return Msg;
    }
}
