/*
 * Names the target by its ID and chunk position only; the message carries no damage and no weapon.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Hits a player or a mob.</summary>
public sealed class HitEntityAction : ProtoAction
{
    public HitEntityAction(long entityId, Vector2i chunkPosition)
        : base(MessageType.HitEntityAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.HitEntityAction = new pHitEntityAction
        {
            EntityId = entityId,
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
        };
}
