/*
 * Pairs a chunk position with its new title; the message type is SetChunkTitleAction, which
 * differs from the class name. It is map-only.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Names a rented chunk.</summary>
public sealed class ChangeRentedChunkTitleAction : ProtoAction
{
    public ChangeRentedChunkTitleAction(Vector2i chunkPosition, string title)
        : base(MessageType.SetChunkTitleAction, ApplicationState.OnMap, isSpam: true) =>
        Msg.SetChunkTitleAction = new pSetChunkTitleAction
        {
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            Title = title,
        };
}
