/*
 * Masks Offline out of All, so the message fits the other states, before login as well as after.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Announces that the client goes away.</summary>
public sealed class DisconnectAction : ProtoAction
{
    public DisconnectAction()
        : base(MessageType.DisconnectAction, ApplicationState.All & ~ApplicationState.Offline) =>
        Msg.DisconnectAction = new pDisconnectAction();
}
