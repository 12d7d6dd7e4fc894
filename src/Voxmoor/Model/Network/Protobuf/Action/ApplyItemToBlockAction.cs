/*
 * Builds the map-only message that names a block by its chunk and a packed index.
 */
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Uses the item in hand on a block.</summary>
public sealed class ApplyItemToBlockAction : ProtoAction
{
    /// <summary>
    /// The block position is packed into one index by TDLBlockParser, so the chunk position has to
    /// travel with it.
    /// </summary>
    public ApplyItemToBlockAction(Vector2i chunkPosition, Vector3i blockPosition, pItem handItem, int blockTdl)
        : base(MessageType.ApplyItemToBlockAction, ApplicationState.OnMap) =>
        Msg.ApplyItemToBlockAction = new pApplyItemToBlockAction
        {
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            BlockIndex = TDLBlockParser.PackPos(blockPosition),
            Item = handItem,
            BlockTdl = blockTdl,
        };
}
