/*
 * Pairs a command, built by the caller, with the target's ID and its chunk position in protocol
 * form, and is meant for the map only.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Commands a mob or a vehicle.</summary>
public sealed class EntityCommandAction : ProtoAction
{
    public EntityCommandAction(long entityId, Vector2i chunkPosition, pEntityCommand command)
        : base(MessageType.EntityCommandAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.EntityCommandAction = new pEntityCommandAction
        {
            EntityId = entityId,
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            Command = command,
        };
}
