/*
 * Places a trapdoor turned by the player or by the tapped wall, in the upper or lower half of its
 * cell. Placing.Put then does the check against the player's position.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemTrapDoor : ItemBlock
{
    public ItemTrapDoor(short id, IBlockSet blockSet) : base(id, blockSet) =>
        InventoryItemGroup = InventoryItemGroup.Constructions;

    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Cube;

    public override Vector3 HandViewItemCorrectionPosition => new(-0.5f, 0, -0.4f);

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // The top of a cell tells no direction, so the player's is used, reversed.
        var metadata = usage.Side == CardinalDirections.Top
            ? Block.GetMetadata(usage.PlayerDirection.Inverse(), usage.HitPosition).DataLo
            : Block.GetMetadata(usage.Side, usage.HitPosition, usage.Variant).DataLo;
        if (usage.HitHalf == EnumBlockHalf.Top)
            metadata |= BlocksDataValue.TrapDoorTop;
        // On failure Succeed is skipped, which keeps the PlaceInYourPosition that Put has set.
        return Placing.Put(Block, metadata, usage, ref result) && Succeed(out result);
    }
}
