namespace Voxmoor.Module.Achievements.Model;

/// <summary>The two lists of achievements.</summary>
public enum AchievementsType
{
    Survival = 0,
    Bosses = 1,
}
