/*
 * Builds the on-map request to pick up an entity, which is named by its id together with the chunk
 * that the caller passes.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Picks up a dropped item or a stuck arrow.</summary>
public sealed class PickItemAction : ProtoAction
{
    public PickItemAction(long entityId, Vector2i chunkPosition)
        : base(MessageType.PickItemAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.PickItemAction = new pPickItemAction
        {
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            EntityId = entityId,
        };
}
