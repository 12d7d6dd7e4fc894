using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Marks a place as the player's home; whoever uses the item places the mark.</summary>
public class ItemHomePoint(short id) : Item(id)
{
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var above = usage.HitPosition + Vector3i.Up;
        if (usage.Side != CardinalDirections.Top || !usage.Map.GetBlock(above).IsReplaceable(above))
            return Refuse(InteractionResult.Failed, out result);
        result = InteractionResult.HomePoint;
        return true;
    }
}
