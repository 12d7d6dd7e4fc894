/*
 * Tills grass, grass paths and dirt, if the cell above is empty. Use asks permission first and
 * succeeds even where nothing is tilled.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Makes farmland.</summary>
public class ItemHoe(short id, ToolMaterial toolMaterial) : ItemWeapon(id, toolMaterial)
{
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        if (CanTill(usage.HitCell) && usage.Map.GetBlockData(usage.HitPosition + Vector3i.Up).IsEmpty)
            usage.ApplyToHitCell();
        return Succeed(out result);
    }

    /// <summary>
    /// Podzol has the same block number as dirt, so only the metadata tells them apart.
    /// </summary>
    private static bool CanTill(BlockData cell) => cell.Id switch
    {
        BlockFactory.DirtWithGrassId or BlockFactory.GrassPath => true,
        BlockFactory.DirtId => cell.Metadata != BlocksDataValue.Podzol,
        _ => false,
    };
}
