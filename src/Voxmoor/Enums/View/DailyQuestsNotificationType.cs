namespace Voxmoor.Enums.View;

/// <summary>Where new daily quests still wait to be noticed.</summary>
[Flags]
public enum DailyQuestsNotificationType
{
    None = 0,
    MainMenu = 1,
    TopButtons = 2,
}
