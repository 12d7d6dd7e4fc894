/*
 * Wraps the paid flag and an optional position into an on-map request; a null position leaves that
 * field unset.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Comes back to life.</summary>
public sealed class RespawnAction : ProtoAction
{
    public RespawnAction(pBlockPosition? position, bool isPaid)
        : base(MessageType.RespawnAction, ApplicationState.OnMap) =>
        Msg.RespawnAction = new pRespawnAction { Position = position, IsPaid = isPaid };
}
