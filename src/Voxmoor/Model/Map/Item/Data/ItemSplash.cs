/*
 * Takes its lookups from ItemPotion with another name sheet and texture prefix. A permitted use
 * succeeds on whatever cell is tapped, but only a cauldron is changed.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>To throw.</summary>
public class ItemSplash(short id) : ItemPotion(id)
{
    public override string LocalizationSheetName => "Splashes";

    public override string TextureAndNamePrefix => "splash_";

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        if (usage.HitCell.Id == BlockFactory.CauldronId)
            usage.ApplyToHitCell();
        return Succeed(out result);
    }
}
