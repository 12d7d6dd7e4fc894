/*
 * Puts a layer of snow, or raises one that is tapped. For a layer below full height, Use moves the
 * placement check to the ground beneath it, and the rest of the method works with that shifted
 * side and position.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Snow on snow makes it higher.</summary>
public class ItemSnowPlate(short id, IBlockSet blockSet) : ItemBlock(id, blockSet)
{
    public override Vector3 HandViewItemCorrectionPosition => new(-0.4f, 0.1f, -0.5f);

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var target = usage.BuildPosition;
        var side = usage.Side;
        var hitPosition = usage.HitPosition;
        var cell = usage.HitCell;
        // Snow of full height is handled like any other block, so the new layer goes to
        // BuildPosition.
        if (cell.Id == BlockId && cell.Metadata != BlocksDataValue.SnowPlateMaxHeight)
        {
            // A layer that isn't replaceable is still raised in its own cell.
            if (!Block.IsReplaceable(cell.Metadata))
                target = usage.HitPosition;

            // As if the ground below the snow had been tapped.
            side = CardinalDirections.Top;
            hitPosition += Vector3i.Down;
        }

        if (!Block.CanBePlaced(side, hitPosition, out result))
            return false;
        var metadata = Block.GetMetadata(side, hitPosition, usage.Variant).DataLo;
        if (usage.IsInPlayersWay(Block, target, metadata))
            return Refuse(InteractionResult.PlaceInYourPosition, out result);
        usage.Put(Block, metadata, target);
        return Succeed(out result);
    }
}
