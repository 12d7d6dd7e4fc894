namespace Voxmoor.Enums.View;

/// <summary>The entries of the drop-down at the top of the HUD.</summary>
[Flags]
public enum HudDropDownButtonType
{
    None = 0,
    ShowFriendshipWindow = 1,
    ShowHomePointsWindow = 2,
    Achievements = 4,
    ShowWayPointsWindow = 8,
    Bosses = 16,
}
