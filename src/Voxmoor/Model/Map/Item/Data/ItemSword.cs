/*
 * Lists the looks of swords by material and sets their cutting speeds. ItemSkinnedWeapon reads the
 * list through SkinTypes and does the choosing, naming and picture loading.
 */
using Voxmoor.Model.Map.Block;
using static Voxmoor.Enums.SwordSkinType;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemSword(short id, ToolMaterial toolMaterial) : ItemSkinnedWeapon<SwordSkinType>(id, toolMaterial)
{
    /// <summary>
    /// The position in each row is the number in a colour's top byte, so reordering changes the
    /// look of existing swords. For iron, 2 gives CrimsonSwift, and 4 is past the end and gives
    /// Default.
    /// </summary>
    private static readonly Dictionary<ToolMaterial, SwordSkinType[]> Skins = new()
    {
        [ToolMaterial.Wood] = [SwordSkinType.Default, Gleam, SilentWhisper, EclipseRequiem],
        [ToolMaterial.Stone] = [SwordSkinType.Default, Rift, NightsEdge, StormWraith],
        [ToolMaterial.Iron] = [SwordSkinType.Default, Cleave, CrimsonSwift, CelestialVanguard],
        [ToolMaterial.Gold] = [SwordSkinType.Default, Blaze, RoyalGuard, InfernalGenesis],
        [ToolMaterial.Diamond] = [SwordSkinType.Default, Spark, EchoStrike, PhantomDevastator],
        [ToolMaterial.BeeQueen] = [BeeQueen],
    };

    protected override IReadOnlyDictionary<ToolMaterial, SwordSkinType[]> SkinTypes => Skins;

    public override bool CanHarvestBlock(Block.Block block) => block.Id == BlockFactory.WebId;

    /// <summary>All swords cut cobwebs and plants equally well.</summary>
    public override float GetStrengthVsBlock(Block.Block block)
    {
        // Webs are tested first, so they get 15 whatever their material is.
        if (CanHarvestBlock(block))
            return 15;
        var material = block.Material;
        return material == BlockMaterial.Plants || material == BlockMaterial.Vines || material == BlockMaterial.Coral
            || material == BlockMaterial.Leaves ? 1.5f : 1;
    }
}
