/*
 * Digs by two separate rules and turns grass into a path. CanHarvestBlock goes by material apart
 * from the snow ids, while GetStrengthVsBlock goes by a list of ids, so a new block may need care
 * in both.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Digs loose ground, and treads paths into grass.</summary>
public class ItemShovel(short id, ToolMaterial toolMaterial) : ItemWeapon(id, toolMaterial)
{
    private static readonly HashSet<short> BlocksEffectiveAgainst =
    [
        BlockFactory.ClayBlockId, BlockFactory.DirtId, BlockFactory.FarmlandId, BlockFactory.DirtWithGrassId,
        BlockFactory.GravelId, BlockFactory.MyceliumId, BlockFactory.SandId, BlockFactory.SnowBlockId, BlockFactory.SnowId,
        BlockFactory.SoulSandId, BlockFactory.GrassPath,
    ];

    public override bool CanHarvestBlock(Block.Block block) =>
        block.Id is BlockFactory.SnowId or BlockFactory.SnowBlockId
        || block.Material == BlockMaterial.Dirt || block.Material == BlockMaterial.Sand;

    public override float GetStrengthVsBlock(Block.Block block) =>
        BlocksEffectiveAgainst.Contains(block.Id) ? ToolMaterial.EfficiencyOnProperMaterial : 1;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        // The cell above the grass must be empty for a path to be made. Otherwise the cell stays
        // as it is, and the use still counts as a success.
        if (usage.HitCell.Id == BlockFactory.DirtWithGrassId && usage.Map.GetBlockData(usage.HitPosition + Vector3i.Up).IsEmpty)
            usage.ApplyToHitCell();
        return Succeed(out result);
    }
}
