using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Shows a gesture of the player's hand, or takes another slot of the hotbar into it.</summary>
public sealed class HandAction : ProtoAction
{
    public HandAction(HandGesture gesture) : this(new pHandAction { Gesture = gesture })
    {
    }

    public HandAction(int slot) : this(new pHandAction { ItemSlot = slot, Gesture = HandGesture.OneTimeShake })
    {
    }

    private HandAction(pHandAction action) : base(MessageType.HandAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.HandAction = action;
}
