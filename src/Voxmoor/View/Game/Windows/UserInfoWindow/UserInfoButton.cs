/*
 * Gives each action on a player's card its own bit, so one value can hold several; UserInfoView
 * matches these names to its buttons.
 */
namespace Voxmoor.View.Game.Windows.UserInfoWindow;

/// <summary>What can be done with another player.</summary>
[Flags]
public enum UserInfoButton
{
    Close = 1,
    AddToFriends = 2,
    ReviewFriendshipRequest = 4,
    ChangeClanRole = 8,
    TradeInvitation = 16,
    PrivateChat = 32,
    Teleport = 64,
    Mute = 128,
    Unmute = 256,
    InviteToClan = 512,
    ClanKick = 1024,
    LeaveClan = 2048,
    Report = 4096,
}
