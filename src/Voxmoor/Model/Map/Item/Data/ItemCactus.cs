/*
 * Gives the cactus the form Other, so its mesh is built from the block.
 */
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemCactus(short id, IBlockSet blockSet) : ItemBlock(id, blockSet)
{
    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Other;

    /// <summary>
    /// Needed because ItemBlock centres only cubes here.
    /// </summary>
    public override Vector3 HandViewItemCorrectionPosition => new(-0.5f, -0.5f, -0.5f);
}
