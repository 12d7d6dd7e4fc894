/*
 * Decides what a pickaxe harvests and how fast it digs. Speed goes by material and block number
 * and never by mining level, so a weak pickaxe can dig an ore fast and still not harvest it.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>The harder the ore, the better the pickaxe must be.</summary>
public class ItemPickaxe(short id, ToolMaterial toolMaterial) : ItemWeapon(id, toolMaterial)
{
    private static readonly HashSet<short> BlocksEffectiveAgainst =
    [
        BlockFactory.CobbleId, BlockFactory.DoubleSlabId, BlockFactory.SlabId, BlockFactory.StoneId,
        BlockFactory.SandStoneId, BlockFactory.MossStoneId, BlockFactory.IronOreId, BlockFactory.IronBlockId,
        BlockFactory.CoalOreId, BlockFactory.GoldBlockId, BlockFactory.GoldOreId, BlockFactory.DiamondOreId,
        BlockFactory.DiamondBlockId, BlockFactory.IceId, BlockFactory.NetherrackId, BlockFactory.LapisLazuliOreId,
        BlockFactory.LapisLazuliBlockId, BlockFactory.RedstoneOreId, BlockFactory.GlowingRedstoneOreId,
        BlockFactory.RedSandstoneId,
    ];

    /// <summary>
    /// A block with a level above 0 is judged by that alone: one that needs 2 is refused at level 1
    /// and taken at 2. The material decides for the rest.
    /// </summary>
    public override bool CanHarvestBlock(Block.Block block) =>
        MiningLevels.Of(block.Id) is > 0 and var needed ? ToolMaterial.MiningLevel >= needed : IsSuitable(block);

    /// <summary>
    /// No block gives 1, the same as an unsuitable one.
    /// </summary>
    public override float GetStrengthVsBlock(Block.Block? block) =>
        block != null && (IsSuitable(block) || BlocksEffectiveAgainst.Contains(block.Id))
            ? ToolMaterial.EfficiencyOnProperMaterial
            : 1;

    private static bool IsSuitable(Block.Block block) =>
        block.Material == BlockMaterial.Stone || block.Material == BlockMaterial.Iron || block.Material == BlockMaterial.Anvil;
}
