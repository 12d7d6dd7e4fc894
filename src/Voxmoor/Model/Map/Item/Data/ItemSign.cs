/*
 * Places a standing sign on the top of a cell and a wall sign on its other sides. The block is
 * chosen first, because CanBePlaced must be asked of the kind that will be put.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemSign(short id) : Item(id, BlockFactory.SignId)
{
    /// <summary>The server hears of it when its text is written.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var isStanding = usage.Side == CardinalDirections.Top;
        var block = usage.Map.GetBlock(isStanding ? BlockFactory.SignId : BlockFactory.WallSignId);
        if (!block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // A standing sign turns with the player in steps of 22.5 degrees, so a yaw of 90 gives 4.
        var metadata = isStanding
            ? Placing.SixteenthsOfTurn(usage.Player.CurrentRotationY)
            : block.GetMetadata(usage.Side, usage.HitPosition).DataLo;
        usage.Blocks.PutBlockData(block.Id, metadata, usage.BuildPosition, sendEvent: false, notifyNeighbour: true, null);
        return true;
    }
}
