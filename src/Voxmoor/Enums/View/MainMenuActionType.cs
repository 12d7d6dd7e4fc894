/*
 * Numbers the choices from 0 to 18 without gaps. No member stands for "nothing chosen", and an
 * unset value reads as Help.
 */
namespace Voxmoor.Enums.View;

/// <summary>What can be chosen in the main menu.</summary>
public enum MainMenuActionType
{
    Help = 0,
    Options = 1,
    LogOut = 2,
    Invite = 3,
    Store = 4,
    ControlsHelp = 5,
    ChangeServer = 6,
    Friendship = 7,
    KnowledgeBase = 8,
    MoreCoins = 9,
    MoreGems = 10,
    Bonus = 11,
    Forum = 12,
    Clans = 13,
    Discord = 14,
    Profile = 15,
    RewardedVideo = 16,
    DailyQuests = 17,
    Back = 18,
}
