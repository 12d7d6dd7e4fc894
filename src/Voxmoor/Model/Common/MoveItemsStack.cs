using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Elements;

namespace Voxmoor.Model.Common;

/// <summary>A move of a stack, perhaps from or to a chest or an animal.</summary>
public record struct MoveItemsStack
{
    public MoveItemsStack(MoveItems moveItems, ItemStack? itemStack)
    {
        MoveItems = moveItems;
        ItemStack = itemStack;
    }

    public MoveItemsStack(MoveItems moveItems, ItemStack? itemStack, long entityId, Vector2i? chunkPosition)
        : this(moveItems, itemStack)
    {
        EntityId = entityId;
        ChunkPosition = chunkPosition;
    }

    public MoveItemsStack(MoveItemsStack other, long entityId, Vector2i? chunkPosition)
        : this(other.MoveItems, other.ItemStack, entityId, chunkPosition)
    {
    }

    /// <summary>Without an entity the chunk doesn't count either.</summary>
    public MoveItemsStack(
        InventoryType from, int sourceSlot, InventoryType to, int targetSlot, ItemStack? itemStack,
        long? entityId = null, Vector2i? chunkPosition = null)
        : this(
            new MoveItems(from, sourceSlot, to, targetSlot), itemStack, entityId ?? 0,
            entityId == null ? null : chunkPosition)
    {
    }

    public ItemStack? ItemStack { get; }

    /// <summary>The column of the block or entity that owns the other inventory.</summary>
    public Vector2i? ChunkPosition { get; private set; }

    /// <summary>For a block the index of its cell; 0 for none.</summary>
    public long EntityId { get; private set; }

    public MoveItems MoveItems { get; }

    public readonly InventoryType From => MoveItems.From;
    public readonly int SourceSlot => MoveItems.SourceSlot;
    public readonly InventoryType To => MoveItems.To;
    public readonly int TargetSlot => MoveItems.TargetSlot;
    public readonly bool IsBulk => MoveItems.IsBulk;

    public void ApplyPositionToBlockEntity(Vector3i worldPosition)
    {
        ChunkPosition = Chunk.ToChunkPosition(worldPosition);
        EntityId = TDLBlockParser.PackPos(Chunk.ToLocalPosition(worldPosition));
    }
}
