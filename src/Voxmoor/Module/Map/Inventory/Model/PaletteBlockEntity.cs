/*
 * Holds the slots and the place of the container block whose window is open, on top of what
 * DoublePalettes does for both grids. Reinitialize starts it for a block, and moves sent from here
 * carry the block's position while WorldPosition is set.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.Inventory.Model;

public interface IPaletteBlockEntity : IDoublePalettes
{
    /// <summary>Of the block whose window is open.</summary>
    Vector3i? WorldPosition { get; set; }
}

/// <summary>A chest, a dispenser, a dropper or a hopper.</summary>
public sealed class PaletteBlockEntity(IProcessActionService processActionService, IItemStackFactory itemStackFactory)
    : DoublePalettes(processActionService, itemStackFactory), IPaletteBlockEntity
{
    public Vector3i? WorldPosition { get; set; }

    public override void Reinitialize(short blockId)
    {
        // Done before the base call, which so begins without slots of the block shown before.
        BlockSlots.Clear();
        base.Reinitialize(blockId);
    }

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<PaletteBlockEntity>(slot));

    /// <summary>
    /// The position is split into its chunk and the packed place within that chunk. With
    /// WorldPosition null the move goes out unchanged.
    /// </summary>
    protected override void SendMoveItemStackAction(MoveItemsStack move) => base.SendMoveItemStackAction(WorldPosition is { } position
        ? new MoveItemsStack(move, TDLBlockParser.PackPos(Chunk.ToLocalPosition(position)), Chunk.ToChunkPosition(position))
        : move);
}
