/*
 * Builds the on-map request that rents a group of chunks for a number of days, then logs their
 * positions.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Rents chunks, or prolongs their rent.</summary>
public sealed class RentChunksAction : ProtoAction
{
    public RentChunksAction(int days, IReadOnlyCollection<Vector2i> chunkPositions)
        : base(MessageType.RentChunksAction, ApplicationState.OnMap, isSpam: true)
    {
        Msg.RentChunksAction = new pRentChunksAction
        {
            Days = days,
            ChunkPositions = { ProtoFactory.NewPChunkPositions(chunkPositions) },
        };
        // The lambda walks the positions again after the message was filled, so they must allow
        // more than one pass.
        Loggers.Actions.Info(() => "Renting chunks: \n" + string.Join('\n', chunkPositions));
    }
}
