using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>What a block gives to who digs it with this tool.</summary>
internal static class Harvest
{
    public static bool Suits(int blockId, int toolId)
    {
        if (BlockKinds.Find(blockId) is not { Material.RequiresTool: true })
            return true;
        var tool = ItemKinds.Find(toolId);
        // Snow wants a shovel, cobwebs a blade, everything else that is hard a pickaxe.
        return blockId switch
        {
            Ids.SnowId or Ids.SnowBlockId => tool?.Use == ItemUse.Shovel,
            Ids.WebId => tool?.Use is ItemUse.Sword or ItemUse.Shears,
            _ => tool?.Use == ItemUse.Pickaxe && ToolTiers.Of(tool.Tier).MiningLevel >= MiningLevels.Of(blockId),
        };
    }

    /// <summary>The plainest pickaxe that gets something out of a block, if it gives nothing without one.</summary>
    public static short? PickaxeFor(int blockId)
    {
        if (BlockKinds.Find(blockId) is not { Material.RequiresTool: true } || blockId is Ids.SnowId or Ids.SnowBlockId or Ids.WebId)
            return null;
        return MiningLevels.Of(blockId) switch
        {
            0 => Ids.WoodPickId,
            1 => Ids.StonePickId,
            2 => Ids.IronPickId,
            _ => Ids.DiamondPickId,
        };
    }

    /// <summary>Shears and gentle tools take blocks as they are; lucky ones find more in ores.</summary>
    public static IEnumerable<Drop> Of(int blockId, int metadata, pItem tool, Random random)
    {
        var takesWhole = tool.Level(pEnchantment.SilkTouch) > 0 || (IsCut(blockId) && ItemKinds.Find(tool.Type)?.Use == ItemUse.Shears);
        if (takesWhole && BlockDrops.Whole(blockId, metadata) is { } whole)
            return [whole];
        var times = HoldsGems(blockId) ? random.Next(1, tool.Level(pEnchantment.Fortune) + 2) : 1;
        return BlockDrops.Of(blockId, metadata, random).Select(drop => drop with { Count = drop.Count * times });
    }

    private static bool IsCut(int blockId) =>
        blockId is Ids.LeavesId or Ids.VinesId or Ids.GrassId or Ids.DoublePlantsId or Ids.DeadBushId or Ids.WebId;

    private static bool HoldsGems(int blockId) => blockId is Ids.CoalOreId or Ids.DiamondOreId or Ids.EmeraldOreId or Ids.LapisLazuliOreId
        or Ids.RedstoneOreId or Ids.GlowingRedstoneOreId;
}
