/*
 * Places stairs that face by the player's direction and are turned over by an upper tap. Use asks
 * the block first, builds the metadata, then checks the player's position before anything is put.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Stand on their head when the upper half of a side is tapped.</summary>
public class ItemStairs : ItemBlock
{
    public ItemStairs(short id, IBlockSet blockSet) : base(id, blockSet) =>
        InventoryItemGroup = InventoryItemGroup.Constructions;

    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Stairs;

    public override ItemGroup ItemGroup => ItemGroup.Stairs;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // With several sub-items the metadata carries the variant, so the direction is taken only
        // when there is a single one.
        var metadata = SubItemsCount > 1
            ? usage.Variant
            : Block.GetMetadata(usage.PlayerDirection, usage.HitPosition).DataLo;
        // The flag is added with OR, which keeps the direction or variant already in the metadata.
        if (usage.HitHalf == EnumBlockHalf.Top)
            metadata |= BlocksDataValue.StairsTop;
        if (usage.IsInPlayersWay(Block, usage.BuildPosition, 0))
            return Refuse(InteractionResult.PlaceInYourPosition, out result);
        usage.Put(Block, metadata, usage.BuildPosition);
        return Succeed(out result);
    }
}
