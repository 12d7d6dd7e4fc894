/*
 * Fills a bottle from a cauldron, a filled beehive or water. GetUsageEffect and Use share the
 * beehive test, so the sound goes with the honey.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Takes honey, water and potions.</summary>
public class ItemGlassBottle(short id) : Item(id)
{
    public override UsageEffect GetUsageEffect(Vector3 position, BlockData hitBlockData, short itemMetadata) =>
        IsFilledBeehive(hitBlockData.Id, hitBlockData.Metadata) ? UsageEffect.Sound(PlayerAudioType.BeehiveHoneyFill) : default;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        var cell = usage.HitCell;
        // An empty cauldron meets neither test and stays as it is. In the second, the pattern
        // binds tighter than &&, so both kinds of water need metadata 0.
        if (cell.Id == BlockFactory.CauldronId && cell.Metadata != 0)
            usage.Apply(usage.HitPosition, usage.WithoutPotion(cell));
        else if (IsFilledBeehive(cell.Id, cell.Metadata) || (cell.Id is BlockFactory.WaterId or BlockFactory.StillWaterId && cell.Metadata == 0))
            usage.ApplyToHitCell();
        return Succeed(out result);
    }
}
