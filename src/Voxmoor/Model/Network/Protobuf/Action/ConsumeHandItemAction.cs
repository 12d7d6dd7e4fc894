using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Eats, drinks or loads the item in hand.</summary>
public sealed class ConsumeHandItemAction : ProtoAction
{
    public ConsumeHandItemAction()
        : base(MessageType.ConsumeHandItemAction, ApplicationState.OnMap) =>
        Msg.ConsumeHandItemAction = new pConsumeHandItemAction();
}
