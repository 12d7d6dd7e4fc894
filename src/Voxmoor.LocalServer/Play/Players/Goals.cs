/*
 * Holds the fixed tables of goals: the lasting achievements with their groups, and the quests to
 * draw from for a day. Milestones supplies the bulk of the small achievements, which are spliced
 * in before the boss fight. Goal.Counts decides whether a deed matches an entry.
 */
using Voxmoor.Data;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>All achievements, and the quests from which each day takes a few.</summary>
internal static class Goals
{
    public const string DailyParent = "daily_quests";

    /// <summary>
    /// The first name of each pair is what achievements give as their parent, here and in
    /// Milestones, so both must be spelled alike.
    /// </summary>
    public static readonly IReadOnlyList<(string Id, string Parent)> Groups =
        [("mining", "survival"), ("crafting", "survival"), ("hunting", "survival"), ("farming", "survival"), ("bee_queen", "bosses")];

    public static readonly IReadOnlyList<Goal> Achievements =
    [
        new("first_stone", "mining", pTaskType.Dig, Ids.StoneId, 1, 10, Ids.CobbleId),
        new("coal_miner", "mining", pTaskType.Dig, Ids.CoalOreId, 10, 25, Ids.CoalId),
        new("iron_miner", "mining", pTaskType.Dig, Ids.IronOreId, 10, 50, Ids.IronOreId),
        new("get_diamond", "mining", pTaskType.Dig, Ids.DiamondOreId, 3, 5, Ids.DiamondId)
            { Currency = pCurrency.Gems },
        new("craft_workbench", "crafting", pTaskType.Craft, Ids.WorkBenchId, 1, 10, Ids.WorkBenchId),
        new("craft_pickaxe_stone", "crafting", pTaskType.Craft, Ids.StonePickId, 1, 15, Ids.StonePickId),
        new("craft_furnace", "crafting", pTaskType.Craft, Ids.FurnaceId, 1, 15, Ids.FurnaceId),
        new("craft_sword_steel", "crafting", pTaskType.Craft, Ids.IronSwordId, 1, 40, Ids.IronSwordId),
        new("kill_zombie", "hunting", pTaskType.Kill, (int)pMapEntityType.Zombie, 10, 50, Ids.RottenFleshId),
        new("kill_skeleton", "hunting", pTaskType.Kill, (int)pMapEntityType.Skeleton, 10, 50, Ids.BoneId),
        new("kill_creeper", "hunting", pTaskType.Kill, (int)pMapEntityType.Creeper, 5, 3, Ids.Gunpowder)
            { Currency = pCurrency.Gems },
        new("harvest_wheat", "farming", pTaskType.Dig, Ids.CropsBlockId, 20, 30, Ids.WheatId),
        new("craft_bread", "farming", pTaskType.Craft, Ids.BreadId, 5, 25, Ids.BreadId),
        .. Milestones.All,
        new("bq_fight_boss", "bee_queen", pTaskType.KillBoss, (int)pMapEntityType.BeeQueen, 1, 500),
    ];

    /// <summary>
    /// Must stay below Achievements, since static fields are filled from top to bottom. Single
    /// throws at a second goal of this type, and then the whole class can't be used.
    /// </summary>
    public static readonly Goal Boss = Achievements.Single(goal => goal.Type == pTaskType.KillBoss);

    /// <summary>
    /// Target 0 takes any positive id, so one coal ore dug counts for both "dig" and "coal".
    /// </summary>
    public static readonly IReadOnlyList<Goal> Daily =
    [
        new("dig", DailyParent, pTaskType.Dig, 0, 60, 40),
        new("build", DailyParent, pTaskType.PutBlock, 0, 60, 40),
        new("hunt", DailyParent, pTaskType.Kill, 0, 5, 60),
        new("craft", DailyParent, pTaskType.Craft, 0, 8, 40),
        new("eat", DailyParent, pTaskType.Consume, 0, 4, 30),
        new("coal", DailyParent, pTaskType.Dig, Ids.CoalOreId, 8, 60),
    ];
}
