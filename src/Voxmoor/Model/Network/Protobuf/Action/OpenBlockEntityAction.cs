/*
 * Builds the on-map request to open a block's content. The block is named by its chunk and by its
 * position packed into one index, so both arguments must describe the same block.
 */
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Opens the window of a block with content.</summary>
public sealed class OpenBlockEntityAction : ProtoAction
{
    public OpenBlockEntityAction(Vector3i blockPosition, Vector2i chunkPosition)
        : base(MessageType.OpenBlockEntityAction, ApplicationState.OnMap) =>
        Msg.OpenBlockEntityAction = new pOpenBlockEntityAction
        {
            BlockIndex = TDLBlockParser.PackPos(blockPosition),
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
        };
}
