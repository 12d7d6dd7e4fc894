/*
 * Sets off TNT that was hit, and otherwise lights a fire at the build position. Durability comes
 * from ItemKinds, which needs an entry for the id.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Items;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Lights fires and the fuses of TNT.</summary>
public class ItemFlintAndSteel : Item
{
    public ItemFlintAndSteel(short id) : base(id) => MaxDurability = ItemKinds.Find(id)!.Durability;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (usage.HitCell.Id == BlockFactory.TNTId)
        {
            if (!usage.IsAllowed(out result))
                return false;
            usage.ApplyToHitCell();
            return true;
        }

        var target = usage.Map.GetBlockData(usage.BuildPosition);
        // CanBePlaced stands first because it sets the result. The cell must also be empty, not
        // just replaceable.
        if (usage.Map.GetBlock(BlockFactory.FireId).CanBePlaced(usage.Side, usage.HitPosition, out result) && target.IsEmpty)
            usage.Apply(usage.BuildPosition, target);
        return true;
    }
}
