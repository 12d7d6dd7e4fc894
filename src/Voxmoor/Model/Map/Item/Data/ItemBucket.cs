/*
 * Fills an empty bucket from a fluid or a cauldron, and empties a filled one into a cauldron or a
 * cell. The fluid is fixed at construction, so an instance never goes from empty to filled. Use
 * tries the cauldron first, then scooping, then pouring, and stops early only where permission is
 * missing.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Scoops and pours. It always counts as used, whether there was something to do or not.</summary>
public class ItemBucket : Item
{
    private readonly short _containerId;

    /// <param name="containerId">The fluid in it; 0 when it is empty.</param>
    public ItemBucket(short id, short containerId) : base(id)
    {
        _containerId = containerId;
        InventoryItemGroup = InventoryItemGroup.Items;
    }

    public bool IsEmpty => _containerId == 0;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var cell = usage.HitCell;
        // Comes first, so that a filled bucket goes into the cauldron and not into the cell beside
        // it.
        if (cell.Id == BlockFactory.CauldronId)
        {
            if (!usage.IsAllowed(out result))
                return false;
            UseCauldron(usage, cell);
        }
        else if (IsEmpty && cell.IsFluid && cell.Metadata == 0 && CanModifyMapAt(usage.HitPosition))
        {
            // Only fluid cells with metadata 0 get here; an empty bucket has no effect on others.
            if (!usage.IsAllowed(out result))
                return false;
            usage.ApplyToHitCell();
        }
        else if (!IsEmpty)
        {
            Pour(usage);
        }

        return Succeed(out result);
    }

    private void UseCauldron(in ItemUsage usage, BlockData cauldron)
    {
        // The potion bit is masked out, so that only the level is compared.
        var isFull = (cauldron.Metadata & ~BlocksDataValue.CauldronContainsPotion) >= BlocksDataValue.CauldronFullyFilled;
        // An empty bucket needs a full cauldron, one with water a cauldron that isn't full. Other
        // fluids do nothing here.
        if (IsEmpty ? isFull && CanModifyMapAt(usage.HitPosition) : _containerId == BlockFactory.WaterId && !isFull)
            usage.ApplyToHitCell();
    }

    /// <summary>Into the cell, or over what stands in it.</summary>
    private void Pour(in ItemUsage usage)
    {
        var target = usage.BuildPosition;
        var material = usage.Map.GetBlockMaterial(target);
        if (CanModifyMapAt(target) && material.Replaceable)
        {
            usage.Apply(target, usage.Map.GetBlockData(target));
            return;
        }

        // Second choice, for a target that couldn't be filled but isn't solid. This cell must be
        // empty, not just replaceable.
        var above = target + Vector3i.Up;
        if (!material.IsSolid && CanModifyMapAt(above) && usage.Map.GetBlockData(above).IsEmpty)
            usage.Apply(above, usage.Map.GetBlockData(above));
    }
}
