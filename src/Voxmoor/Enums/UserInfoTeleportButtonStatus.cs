namespace Voxmoor.Enums;

/// <summary>Whether a player's info window offers a teleport.</summary>
public enum UserInfoTeleportButtonStatus
{
    Disabled = 1,
    EnabledForFriends = 2,
    Enabled = 3,
}
