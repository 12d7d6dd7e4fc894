using Voxmoor.Data;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>All achievements, and the quests from which each day takes a few.</summary>
internal static class Goals
{
    public const string DailyParent = "daily_quests";

    public static readonly IReadOnlyList<(string Id, string Parent)> Groups =
        [("root", ""), ("mining", "survival"), ("crafting", "survival"), ("hunting", "survival"), ("farming", "survival"), ("bee_queen", "bosses")];

    public static readonly IReadOnlyList<Goal> Achievements =
    [
        new("first_stone", "mining", pTaskType.Dig, Ids.StoneId, 1, 10, "First stone", "Dig a block of stone", Ids.CobbleId),
        new("coal_miner", "mining", pTaskType.Dig, Ids.CoalOreId, 10, 25, "Black gold", "Dig 10 blocks of coal ore", Ids.CoalId),
        new("iron_miner", "mining", pTaskType.Dig, Ids.IronOreId, 10, 50, "Iron age", "Dig 10 blocks of iron ore", Ids.IronOreId),
        new("get_diamond", "mining", pTaskType.Dig, Ids.DiamondOreId, 3, 5, "Deep down", "Dig 3 blocks of diamond ore", Ids.DiamondId)
            { Currency = pCurrency.Gems },
        new("craft_workbench", "crafting", pTaskType.Craft, Ids.WorkBenchId, 1, 10, "To work", "Make a workbench", Ids.WorkBenchId),
        new("craft_pickaxe_stone", "crafting", pTaskType.Craft, Ids.StonePickId, 1, 15, "Better tools", "Make a stone pickaxe", Ids.StonePickId),
        new("craft_furnace", "crafting", pTaskType.Craft, Ids.FurnaceId, 1, 15, "Warm inside", "Make a furnace", Ids.FurnaceId),
        new("craft_sword_steel", "crafting", pTaskType.Craft, Ids.IronSwordId, 1, 40, "Sharp and shiny", "Make an iron sword", Ids.IronSwordId),
        new("kill_zombie", "hunting", pTaskType.Kill, (int)pMapEntityType.Zombie, 10, 50, "Quiet nights", "Defeat 10 zombies", Ids.RottenFleshId),
        new("kill_skeleton", "hunting", pTaskType.Kill, (int)pMapEntityType.Skeleton, 10, 50, "Bone collector", "Defeat 10 skeletons", Ids.BoneId),
        new("kill_creeper", "hunting", pTaskType.Kill, (int)pMapEntityType.Creeper, 5, 3, "Before it bursts", "Defeat 5 creepers", Ids.Gunpowder)
            { Currency = pCurrency.Gems },
        new("harvest_wheat", "farming", pTaskType.Dig, Ids.CropsBlockId, 20, 30, "Harvest", "Cut 20 plants of wheat", Ids.WheatId),
        new("craft_bread", "farming", pTaskType.Craft, Ids.BreadId, 5, 25, "Baker", "Make 5 loaves of bread at a workbench", Ids.BreadId),
        .. Milestones.All,
        new("bq_fight_boss", "bee_queen", pTaskType.KillBoss, (int)pMapEntityType.BeeQueen, 1, 500, "The Bee Queen",
            "Bring friends and iron armour. Die without a potion of inventory protection, and you drop all you carry."),
    ];

    public static readonly Goal Boss = Achievements.Single(goal => goal.Type == pTaskType.KillBoss);

    public static readonly IReadOnlyList<Goal> Daily =
    [
        new("dig", DailyParent, pTaskType.Dig, 0, 60, 40, "Busy shovel", "Dig 60 blocks"),
        new("build", DailyParent, pTaskType.PutBlock, 0, 60, 40, "Brick by brick", "Place 60 blocks"),
        new("hunt", DailyParent, pTaskType.Kill, 0, 5, 60, "On the hunt", "Defeat 5 creatures"),
        new("craft", DailyParent, pTaskType.Craft, 0, 8, 40, "Handicraft", "Craft 8 times"),
        new("eat", DailyParent, pTaskType.Consume, 0, 4, 30, "Good appetite", "Eat 4 meals"),
        new("coal", DailyParent, pTaskType.Dig, Ids.CoalOreId, 8, 60, "Keep warm", "Dig 8 blocks of coal ore"),
    ];
}
