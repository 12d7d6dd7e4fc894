/*
 * Shows the detector as a cube whatever its block's form, and places it with metadata 0, so that
 * neither the side nor the player's direction turns it.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemDaylightDetector : ItemBlock
{
    public ItemDaylightDetector(short id, IBlockSet blockSet) : base(id, blockSet) =>
        InventoryItemGroup = InventoryItemGroup.Items;

    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Cube;

    public override ItemGroup ItemGroup => ItemGroup.DaylightDetector;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // Asked after CanBePlaced, so that the block's own reason is reported first.
        if (usage.IsInPlayersWay(Block, usage.BuildPosition, 0))
            return Refuse(InteractionResult.PlaceInYourPosition, out result);
        usage.Put(Block, 0, usage.BuildPosition);
        return true;
    }
}
