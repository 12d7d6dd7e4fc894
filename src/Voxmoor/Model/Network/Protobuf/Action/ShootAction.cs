/*
 * Wraps the velocity, direction and speed in one vector, into an on-map request that doesn't name
 * the item itself.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Shoots or throws the item in hand.</summary>
public sealed class ShootAction : ProtoAction
{
    public ShootAction(Vector3 velocity)
        : base(MessageType.ShootAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.ShootAction = new pShootAction { Vector = ProtoFactory.NewPVector(velocity) };
}
