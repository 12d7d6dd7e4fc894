using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks for the players on the map.</summary>
public sealed class ListPlayersAction : ProtoAction
{
    public ListPlayersAction()
        : base(MessageType.ListPlayersAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.ListPlayersAction = new pListPlayersAction();
}
