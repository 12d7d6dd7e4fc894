namespace Voxmoor.Enums.View;

/// <summary>The buttons at the top of the HUD.</summary>
public enum TopButtonsButtonType
{
    Menu = 0,
    Chat = 1,
    DropDown = 2,
    Store = 3,
    PlayersList = 4,
    StoreStand = 5,
    Help = 6,
    Camera = 7,
    Clans = 8,
    DailyQuests = 9,
    Bosses = 10,
}
