using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

internal static class Cauldrons
{
    /// <summary>Dyes a wearable item in a cauldron, or washes it.</summary>
    /// <param name="otherwise">The answer where there is none.</param>
    public static bool Wash(in ItemUsage usage, bool canBeDyed, InteractionResult otherwise, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        var cell = usage.HitCell;
        if (cell.Id != BlockFactory.CauldronId || !canBeDyed)
        {
            result = otherwise;
            return false;
        }

        if (cell.Metadata != 0 && (cell.Metadata & BlocksDataValue.CauldronContainsPotion) == 0)
            usage.ApplyToHitCell();
        result = InteractionResult.Success;
        return true;
    }
}
