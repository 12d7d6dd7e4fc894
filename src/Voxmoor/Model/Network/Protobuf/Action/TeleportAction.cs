using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Asks the server to bring the player somewhere else on the map.</summary>
public sealed class TeleportAction : ProtoAction
{
    /// <summary>To any free place, or to one where the player may build.</summary>
    public TeleportAction(bool needsWritableChunk) : this(new pTeleportAction { NeedsWritableChunk = needsWritableChunk })
    {
    }

    /// <summary>To another player.</summary>
    public TeleportAction(long targetUserId) : this(new pTeleportAction { TargetUserId = targetUserId })
    {
    }

    /// <summary>To a chunk, or to one cell of it.</summary>
    public TeleportAction(Vector2i chunkPosition, int? blockIndex) : this(
        new pTeleportAction { TargetChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition) })
    {
        if (blockIndex is { } index)
            Msg.TeleportAction.TargetBlockIndex = index;
    }

    private TeleportAction(pTeleportAction action) : base(MessageType.TeleportAction, ApplicationState.OnMap) =>
        Msg.TeleportAction = action;
}
