using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.Achievements.Model;

public sealed record AchievementUpdatedSignal(pTask Achievement) : IModelUpdatedSignal, IOptionalSignal;

/// <summary>Whether rewards wait to be claimed, in each of the two lists.</summary>
public sealed record AchievementBadgeUpdatedSignal(bool AchievementEnable, bool BossesEnable) : IModelUpdatedSignal;
