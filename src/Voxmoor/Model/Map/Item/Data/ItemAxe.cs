/*
 * Decides which blocks an axe harvests, how fast it works on them and which cells its use changes.
 * GetStrengthVsBlock builds on CanHarvestBlock and widens it by vines and a set of block numbers,
 * so a block can be quick to cut without being harvestable. Use asks permission, then looks at the
 * cell, and leaves the change itself to the usage. The skins are one static table that the
 * instances share.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using static Voxmoor.Enums.AxeSkinType;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Fells trees, and takes the bark off logs.</summary>
public class ItemAxe(short id, ToolMaterial toolMaterial) : ItemSkinnedWeapon<AxeSkinType>(id, toolMaterial)
{
    private static readonly Dictionary<ToolMaterial, AxeSkinType[]> Skins = new()
    {
        [ToolMaterial.Wood] = [AxeSkinType.Default, TimberCleaver, WoodlandSlayer, ElderwoodCutter],
        [ToolMaterial.Stone] = [AxeSkinType.Default, RockSplitter, Earthshatter, ColossusBreaker],
        [ToolMaterial.Iron] = [AxeSkinType.Default, Ironbane, SentinelsReaver, TitansBane],
        [ToolMaterial.Gold] = [AxeSkinType.Default, GildedBlade, SovereignsReaver, SolsticeReaper],
        [ToolMaterial.Diamond] = [AxeSkinType.Default, CrystalChopper, RadiantReaver, EternitysEdge],
    };

    /// <summary>
    /// These get the tool's speed by their number, whatever their material is. Being in the set
    /// doesn't make a block harvestable.
    /// </summary>
    private static readonly HashSet<short> BlocksEffectiveAgainst =
    [
        BlockFactory.WoodenPlanksId, BlockFactory.BookshelfId, BlockFactory.WoodId, BlockFactory.ChestId,
        BlockFactory.DoubleSlabId, BlockFactory.SlabId, BlockFactory.PumpkinId, BlockFactory.JackOLanternId,
        BlockFactory.LadderId, BlockFactory.MelonBlockId, BlockFactory.TrappedChestId,
    ];

    public override Vector3 DroppableItemCorrectionRotate => new(-30, -100, 180);

    protected override IReadOnlyDictionary<ToolMaterial, AxeSkinType[]> SkinTypes => Skins;

    public override bool CanHarvestBlock(Block.Block block) =>
        block.Material == BlockMaterial.Wood || block.Material == BlockMaterial.Plants;

    public override float GetStrengthVsBlock(Block.Block? block) =>
        block != null && (CanHarvestBlock(block) || block.Material == BlockMaterial.Vines || BlocksEffectiveAgainst.Contains(block.Id))
            ? ToolMaterial.EfficiencyOnProperMaterial
            : 1;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        var cell = usage.HitCell;
        // A log whose bark is already off is refused, so it can't be stripped twice.
        if ((cell.Metadata & BlocksDataValue.StrippedWood) != 0)
            return Refuse(InteractionResult.Failed, out result);
        if (cell.Id == BlockFactory.WoodId)
            usage.ApplyToHitCell();
        // Blocks other than logs are left as they are and still give success.
        return Succeed(out result);
    }
}
