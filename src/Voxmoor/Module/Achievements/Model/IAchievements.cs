using Voxmoor.Protocol;

namespace Voxmoor.Module.Achievements.Model;

/// <summary>What the player has achieved, and the rewards for it.</summary>
public interface IAchievements
{
    /// <summary>The half that the window shows.</summary>
    AchievementsType SelectedType { get; set; }

    /// <summary>Not in battle.</summary>
    bool CanClaimDoubleRewardAndActivateBoss { get; }

    IEnumerable<pTask> All { get; }
    IEnumerable<pTask> AllSelected { get; }

    void ClaimAchievement(string id, bool isDoubled);

    /// <summary>Starts a boss fight.</summary>
    void ActivateTask(string id);
}
