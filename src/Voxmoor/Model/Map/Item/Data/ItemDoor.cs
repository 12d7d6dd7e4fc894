/*
 * Places a door as two cells, one above the other, from one pair of metadata values. Nothing is
 * written until the block's check, the right to change both cells and the player's position have
 * passed.
 */
using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Fills two cells.</summary>
public class ItemDoor : Item
{
    public ItemDoor(short id, short blockId) : base(id, blockId) => InventoryItemGroup = InventoryItemGroup.Constructions;

    public override ItemGroup ItemGroup => ItemGroup.Doors;

    /// <summary>Also the doors whose item has the number of its block.</summary>
    public override bool CanBePlaced => true;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var block = usage.Map.GetBlock(BlockId);
        if (!block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // DataLo is the lower half and DataHi the upper. Both follow the player's direction, not
        // the side that was hit.
        var metadata = block.GetMetadata(usage.PlayerDirection, usage.HitPosition);
        var lower = usage.BuildPosition;
        var upper = lower + Vector3i.Up;
        // Each half is asked about, as a player may be allowed to change only one of the cells.
        if (!CanModifyMapAt(lower) || !CanModifyMapAt(upper))
            return Refuse(InteractionResult.ModifyUpperBlocks, out result);
        if (usage.IsInPlayersWay(block, lower, 0))
            return Refuse(InteractionResult.PlaceInYourPosition, out result);
        usage.Put(block, metadata.DataLo, lower);
        usage.Show(block.Id, metadata.DataHi, upper);
        return true;
    }
}
