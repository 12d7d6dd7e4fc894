/*
 * Builds the on-map request that moves items from one inventory to another. Slots and chunk are
 * assigned only when the move and the caller supply them.
 */
using Voxmoor.Model.Common;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Moves items between two inventories, or a whole inventory when no slots are given.</summary>
public sealed class MoveItemsAction : ProtoAction
{
    public MoveItemsAction(MoveItems move, long entityId, Vector2i? chunkPosition, pItemStack? items)
        : base(MessageType.MoveItemsAction, ApplicationState.OnMap)
    {
        var action = new pMoveItemsAction
        {
            From = (pInventoryType)move.From,
            To = (pInventoryType)move.To,
            EntityId = entityId,
            Items = items,
        };
        // A bulk move leaves both slots unassigned, because a slot written here would narrow the
        // request to a single place.
        if (!move.IsBulk)
        {
            action.SourceSlot = move.SourceSlot;
            action.TargetSlot = move.TargetSlot;
        }

        if (chunkPosition is { } chunk)
            action.ChunkPosition = ProtoFactory.NewPChunkPosition(chunk);
        Msg.MoveItemsAction = action;
    }
}
