namespace Voxmoor.Enums;

/// <summary>Where a player's info window was opened from.</summary>
public enum UserInfoShowSource
{
    Chat = 0,
    PlayersListWindow = 1,
    EntityInteractionButton = 2,
    Options = 3,
    FriendshipWindow = 4,
    MyClan = 5,
    MainMenu = 6,
    Leaderboard = 7,
}
