/*
 * Turns one movement step into an on-map message: chunk, block and angles become one map position,
 * and the contact bits become a record of changes, null when no contact changed.
 */
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Reports one movement step of the player.</summary>
public sealed class PlayerMoveAction : ProtoAction
{
    private const float SmallestFallHeight = 0.000001f;

    public PlayerMoveAction(PlayerMoveActionData data)
        : base(MessageType.PlayerMoveAction, ApplicationState.OnMap, isSpam: true)
    {
        var move = new pPlayerMoveAction
        {
            PlayerPosition = ProtoFactory.NewPMapPosition(
                data.ChunkPosition, data.BlockPosition, data.Yaw, data.Pitch, data.HeadYaw),
            MovedAt = data.MoveTimestampMs,
            Duration = data.DurationMs,
            BodyContacts = new BodyContacts(data.BodyContactsData).ToChanges(),
        };
        if (data.MovementType is { } type)
            move.Type = type;
        // The sign is ignored: 0.5 and -0.5 are both sent, while 0.0000005 counts as no fall and
        // leaves the field unassigned.
        if (Math.Abs(data.FallHeight) >= SmallestFallHeight)
            move.FallHeight = data.FallHeight;
        Msg.PlayerMoveAction = move;
    }
}
