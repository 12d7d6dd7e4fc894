/*
 * Lets the quest window and its rows pass on the player's choices by quest id without knowing the
 * controller, and carries the result of a reward video back as a signal.
 */
using Zorv.Signal;

namespace Voxmoor.Module.DailyQuest.Controller;

public interface IDailyQuestsController
{
    /// <summary>
    /// Rows ask this while they are drawn, to decide whether to offer the doubled reward.
    /// </summary>
    bool IsRewardedAdReady { get; }

    void OnCollectButtonClicked(string questId);

    void OnDoubleRewardButtonClicked(string questId);

    void OnGoButtonClicked(string questId);

    void OnPlayButtonClicked();

    void OnSkipButtonClicked(string questId);
}

/// <summary>How the video for a doubled reward ended.</summary>
public readonly record struct DailyQuestRewardCallbackSignal(bool Success) : ICommandCallbackSignal;
