/*
 * Sends a payload without any values, since the message type alone says what is asked.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Gives up the player's life.</summary>
public sealed class SuicideAction : ProtoAction
{
    public SuicideAction()
        : base(MessageType.SuicideAction, ApplicationState.OnMap) =>
        Msg.SuicideAction = new pSuicideAction();
}
