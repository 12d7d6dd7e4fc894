/*
 * Places a bed in two cells, the build position and the next one in the player's direction. Both
 * have to accept the block before either is written.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Fills two cells, with its head away from the player.</summary>
public class ItemBed(short id) : Item(id, BlockFactory.BedBlockId)
{
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var direction = usage.PlayerDirection;
        var block = usage.Map.GetBlock(BlockId);
        // The second check moves the hit position by the same step as the second cell below.
        if (!block.CanBePlaced(usage.Side, usage.HitPosition, out result)
            || !block.CanBePlaced(usage.Side, usage.HitPosition + direction, out result))
        {
            return false;
        }

        var metadata = block.GetMetadata(direction, usage.HitPosition, usage.Variant);
        // Put can still refuse; the second cell then stays untouched.
        if (!Placing.Put(block, metadata.DataLo, usage, ref result))
            return false;
        usage.Show(block.Id, metadata.DataHi, usage.BuildPosition + direction);
        return true;
    }
}
