/*
 * Builds the on-map request that ends the updates of chunks, converting their positions in the
 * same way as SubscribeChunksAction does.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Stops the updates of chunks.</summary>
public sealed class UnSubscribeChunksAction : ProtoAction
{
    public UnSubscribeChunksAction(IEnumerable<Vector2i> chunkPositions)
        : base(MessageType.UnsubscribeChunksAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.UnsubscribeChunksAction = new pUnsubscribeChunksAction
        {
            ChunkPositions = { ProtoFactory.NewPChunkPositions(chunkPositions) },
        };
}
