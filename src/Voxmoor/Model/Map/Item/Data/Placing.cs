using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>How blocks are put before the tapped side of a cell.</summary>
internal static class Placing
{
    /// <summary>What most blocks do: they face the player or the side, and don't take the player's place.</summary>
    public static bool Place(Block.Block block, in ItemUsage usage, out InteractionResult result)
    {
        if (!block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        var direction = block.IsPlacedRelativePlayer ? usage.PlayerDirection : usage.Side;
        return Put(block, block.GetMetadata(direction, usage.HitPosition, usage.Variant).DataLo, usage, ref result);
    }

    /// <summary>Puts the block unless the player is in the way.</summary>
    public static bool Put(Block.Block block, byte metadata, in ItemUsage usage, ref InteractionResult result)
    {
        if (usage.IsInPlayersWay(block, usage.BuildPosition, metadata))
        {
            result = InteractionResult.PlaceInYourPosition;
            return false;
        }

        usage.Put(block, metadata, usage.BuildPosition);
        return true;
    }

    /// <summary>Where something on a post looks, in sixteenths of a turn.</summary>
    public static byte SixteenthsOfTurn(float yaw) => (byte)((int)(MathU.Clamp0360(yaw) / 22.5f) % 16);
}
