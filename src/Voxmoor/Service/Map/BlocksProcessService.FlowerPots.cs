/*
 * Handles the use of a flower pot with the held item by asking the server to move one stack
 * between the player's inventory and the pot. An empty pot takes one of a fitting item; a filled
 * pot gives its content back when the held item doesn't fit.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Elements;

namespace Voxmoor.Service.Map;

public partial class BlocksProcessService
{
    public void PutCurrentItemIntoFlowerPot(Vector3i worldPos, IPlayerInventory inventory)
    {
        var content = _chunkletsController.FlowerPotsContent.GetValueOrDefault(worldPos, ItemStack.Empty);
        var held = inventory.CurrentItem;
        // Holding a fitting item with the pot already filled does nothing: the content is neither
        // swapped nor taken.
        if (FlowerPotBlock.CanContainBlock(held.Item.Id, held.Metadata))
        {
            // One piece goes in, however many are held: from a stack of 12 the request names 1.
            if (content.IsEmpty)
                Move(new MoveItems(InventoryType.Player, inventory.CurrentSlot, InventoryType.Chunk, 0), held.WithSize(1));
        }
        else if (!content.IsEmpty && inventory.CanPutToInventory(content))
        {
            // The target slot is only asked for after CanPutToInventory has said that there is
            // room.
            Move(new MoveItems(InventoryType.Chunk, 0, InventoryType.Player, inventory.FirstSuitableStackIndex(content)), content);
        }

        // The pot changes when the server has agreed.
        void Move(MoveItems move, ItemStack stack) => _processActionService.MoveInventoryItemsAction(new MoveItemsStack(
            move, stack, TDLBlockParser.PackPos(Chunk.ToLocalPosition(worldPos)), Chunk.ToChunkPosition(worldPos)));
    }
}
