/*
 * Identifies the block by its chunk and an index that the caller has already packed, unlike
 * ApplyItemToBlockAction, which packs the position itself.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Closes the window of a block with content.</summary>
public sealed class CloseBlockEntityAction : ProtoAction
{
    public CloseBlockEntityAction(int blockIndex, Vector2i chunkPosition)
        : base(MessageType.CloseBlockEntityAction, ApplicationState.OnMap) =>
        Msg.CloseBlockEntityAction = new pCloseBlockEntityAction
        {
            BlockIndex = blockIndex,
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
        };
}
