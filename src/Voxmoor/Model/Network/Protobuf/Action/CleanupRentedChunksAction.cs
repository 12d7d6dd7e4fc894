/*
 * Converts the given positions to protocol form and adds them to the message's list, so one
 * message can cover several chunks at once.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Empties rented chunks.</summary>
public sealed class CleanupRentedChunksAction : ProtoAction
{
    public CleanupRentedChunksAction(IEnumerable<Vector2i> chunkPositions)
        : base(MessageType.CleanupRentedChunksAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.CleanupRentedChunksAction = new pCleanupRentedChunksAction
        {
            ChunkPositions = { ProtoFactory.NewPChunkPositions(chunkPositions) },
        };
}
