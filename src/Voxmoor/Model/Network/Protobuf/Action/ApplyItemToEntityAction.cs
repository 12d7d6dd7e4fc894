using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Uses the item in hand on a mob.</summary>
public sealed class ApplyItemToEntityAction : ProtoAction
{
    /// <param name="entityName">Only from a name tag.</param>
    public ApplyItemToEntityAction(long entityId, Vector2i chunkPosition, pItem handItem, string? entityName)
        : base(MessageType.ApplyItemToEntityAction, ApplicationState.OnMap)
    {
        Msg.ApplyItemToEntityAction = new pApplyItemToEntityAction
        {
            ChunkPosition = ProtoFactory.NewPChunkPosition(chunkPosition),
            Item = handItem,
            EntityId = entityId,
        };
        if (entityName != null)
            Msg.ApplyItemToEntityAction.EntityName = entityName;
    }
}
