/*
 * Gives shears their digging speeds and lets them act on two kinds of cell, a filled beehive and
 * an armed tripwire. Use checks permission first, then the cell, and refuses the rest with
 * ApplyItemError.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Items;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map.Block;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Cut leaves, wool and webs, take honeycombs out of hives and disarm tripwires.</summary>
public class ItemShears : Item
{
    /// <summary>
    /// The id must be known to ItemKinds, as a null result throws here.
    /// </summary>
    public ItemShears(short id) : base(id) => MaxDurability = ItemKinds.Find(id)!.Durability;

    public override bool CanHarvestBlock(Block.Block block) =>
        block.Id is BlockFactory.WebId or BlockFactory.DeadBushId or BlockFactory.TripwireId or BlockFactory.RedstoneDustBlockId
        || block.Material == BlockMaterial.Leaves;

    /// <summary>
    /// Harvestable blocks are cut at 15, wool at 5 though it isn't in CanHarvestBlock, and others
    /// at 1.
    /// </summary>
    public override float GetStrengthVsBlock(Block.Block block) =>
        CanHarvestBlock(block) ? 15 : block.Id == BlockFactory.WoolId ? 5 : 1;

    public override UsageEffect GetUsageEffect(Vector3 position, BlockData hitBlockData, short itemMetadata) =>
        UsageEffect.Sound(PlayerAudioType.Shears);

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        var cell = usage.HitCell;
        if (!IsFilledBeehive(cell.Id, cell.Metadata) && !IsArmedTripwire(cell))
            return Refuse(InteractionResult.ApplyItemError, out result);
        usage.ApplyToHitCell();
        return Succeed(out result);
    }

    /// <summary>
    /// Both flags are masked out together, so the wire must be attached and not yet disarmed.
    /// </summary>
    private static bool IsArmedTripwire(BlockData cell) => cell.Id == BlockFactory.TripwireId
        && (cell.Metadata & (TripwireAttached | TripwireDisarmed)) == TripwireAttached;
}
