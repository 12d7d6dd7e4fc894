/*
 * Builds the on-map request that subscribes to a group of chunks; UnSubscribeChunksAction is its
 * counterpart.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks for chunks and for every later change of them.</summary>
public sealed class SubscribeChunksAction : ProtoAction
{
    public SubscribeChunksAction(IEnumerable<Vector2i> chunkPositions)
        : base(MessageType.SubscribeChunksAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.SubscribeChunksAction = new pSubscribeChunksAction
        {
            ChunkPositions = { ProtoFactory.NewPChunkPositions(chunkPositions) },
        };

    /// <summary>
    /// Adds how many chunks are asked for, not their positions, so the text stays short for long
    /// lists.
    /// </summary>
    public override string ToString() => $"{base.ToString()} count:{Msg.SubscribeChunksAction.ChunkPositions.Count}";
}
