/*
 * Lets callers reach a block's inventory without knowing its kind.
 */
using Voxmoor.Model.Inventories;

namespace Voxmoor.Model.Map.Block.Entities;

public interface IBlockEntity
{
    IInventory Inventory { get; }
}
