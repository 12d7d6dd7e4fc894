/*
 * Carries requests to show achievements, claim a reward or start a game for a category, and
 * reports whether a reward succeeded.
 */
using Voxmoor.Module.Achievements.Model;
using Zorv.Signal;

namespace Voxmoor.Signals.Achievements.Navigation;

/// <summary>
/// Without arguments it shows the survival type with no category or entry chosen.
/// </summary>
public sealed record ShowAchievementViewSignal(
    string? Category = null, string? Id = null, AchievementsType Type = AchievementsType.Survival) : INavigationSignal;

public sealed record ShowClaimRewardDialogSignal(string Id) : INavigationSignal;

public sealed record AchievementRewardCallbackSignal(bool Success) : ICommandCallbackSignal;

/// <summary>Starts or continues a survival game with this category in view.</summary>
public sealed record StartAchievementGameSignal(string CategoryName) : INavigationSignal;
