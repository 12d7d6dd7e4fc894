namespace Voxmoor.Service.Rewards;

/// <summary>What offered a rewarded activity.</summary>
public enum RewardedActionSourceType
{
    Store = 0,
    MainMenu = 1,
    VideoBlock = 2,
    GameOver = 3,
    DailyQuest = 4,
    Achievement = 5,
    Other = 6,
}
