/*
 * Builds the on-map request to use a block, named by its chunk and packed position, the same pair
 * that OpenBlockEntityAction sends.
 */
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Uses a door, a lever or another block that reacts.</summary>
public sealed class UseBlockAction : ProtoAction
{
    public UseBlockAction(Vector3i blockPosition, Vector2i chunkPosition)
        : base(MessageType.UseBlockAction, ApplicationState.OnMap) =>
        Msg.UseBlockAction = new pUseBlockAction
        {
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            BlockIndex = TDLBlockParser.PackPos(blockPosition),
        };
}
