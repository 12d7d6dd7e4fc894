/*
 * Places a single slab, or joins it with a matching one into a double block. Use first looks for a
 * partner in the tapped cell, then in the cell before the tapped side, and only then checks
 * whether the player is in the way. A double slab is put as its single half and afterwards shown
 * as the double block.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Two of one kind make a whole block.</summary>
public class ItemSlab : ItemBlock
{
    private readonly short _doubleSlabBlock;

    public ItemSlab(short id, short doubleSlabBlockId, IBlockSet blockSet) : base(id, blockSet)
    {
        _doubleSlabBlock = doubleSlabBlockId;
        InventoryItemGroup = InventoryItemGroup.Constructions;
    }

    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Cube;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        result = InteractionResult.Success;
        var position = usage.HitPosition;
        var metadata = usage.Variant;
        var hit = usage.HitCell;
        // Only the open face of a slab joins in place: the top of a lower slab or the bottom of an
        // upper one. The position then stays that of the tapped cell.
        var isDouble = IsSameSlab(hit, usage.Variant)
            && usage.Side == (IsUpper(hit) ? CardinalDirections.Bottom : CardinalDirections.Top);
        if (!isDouble)
        {
            position = usage.BuildPosition;
            var fillsTop = usage.HitHalf == EnumBlockHalf.Top;
            if (Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            {
                // Tapping the upper half hangs the slab at the top of its cell.
                if (fillsTop)
                    metadata |= BlocksDataValue.UpperSlabBlock;
            }
            else
            {
                var target = usage.Map.GetBlockData(position);
                // The cell can't take a new slab, but may hold the other half. An upper slab there
                // is joined by a tap on the lower half, and a lower slab by a tap on the upper
                // half.
                isDouble = IsSameSlab(target, usage.Variant) && fillsTop != IsUpper(target);
                if (!isDouble)
                    return false;
            }
        }

        // Of a double slab only the half that comes can be in the way: the player may stand on the other one.
        var half = isDouble && !IsUpper(usage.Map.GetBlockData(position)) ? (byte)(metadata | BlocksDataValue.UpperSlabBlock) : metadata;
        if (usage.IsInPlayersWay(Block, position, half))
            return Refuse(InteractionResult.PlaceInYourPosition, out result);

        // The server hears of a single slab and makes it a double one itself.
        usage.Put(Block, metadata, position);
        if (isDouble)
            usage.Show(_doubleSlabBlock, metadata, position);
        return Succeed(out result);
    }

    /// <summary>
    /// The upper bit is cleared before comparing, so both halves of a kind match its variant.
    /// </summary>
    private bool IsSameSlab(BlockData cell, byte variant) =>
        cell.Id == BlockId && (cell.Metadata & ~BlocksDataValue.UpperSlabBlock) == variant;

    private static bool IsUpper(BlockData cell) => (cell.Metadata & BlocksDataValue.UpperSlabBlock) != 0;
}
