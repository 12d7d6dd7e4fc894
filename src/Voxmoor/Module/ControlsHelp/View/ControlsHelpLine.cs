using static Voxmoor.Enums.LangResources;

namespace Voxmoor.Module.ControlsHelp.View;

/// <summary>A key and what it does, or a heading.</summary>
/// <param name="Key">As it stands on the keyboard; none for a heading.</param>
/// <param name="Icon">A mouse button, or the button on the screen that belongs to the key.</param>
public sealed record ControlsHelpLine(string Name, string? Key, Func<string> Text, string? Icon = null)
{
    public static readonly ControlsHelpLine[][] Columns =
    [
        [
            new("Moving", null, () => OnlineHelp.MovingKeys),
            new("ForwardKeyLabel", "W", () => OnlineHelp.ForwardKey),
            new("BackwardKeyLabel", "S", () => OnlineHelp.BackwardKey),
            new("LeftKeyLabel", "A", () => OnlineHelp.LeftKey),
            new("RightKeyLabel", "D", () => OnlineHelp.RightKey),
            new("SprintKeyLabel", "2 x W", () => OnlineHelp.SprintKey),
            new("JumpKeyLabel", "Space", () => OnlineHelp.JumpKey),
            new("SneakKeyLabel", "Shift", () => OnlineHelp.SneakKey),
            new("CameraKeyLabel", "F5", () => OnlineHelp.CameraKey),
            new("Creative", null, () => OnlineHelp.CreativeKeys),
            new("FlyKeyLabel", "2 x Space", () => OnlineHelp.FlyKey),
            new("FlyUpKeyLabel", "Space", () => OnlineHelp.FlyUpKey),
            new("FlyDownKeyLabel", "Shift", () => OnlineHelp.FlyDownKey),
            new("RentChunksKeyLabel", "R", () => OnlineHelp.RentChunksKey),
            new("MapKeyLabel", "Esc", () => OnlineHelp.MapKey),
        ],
        [
            new("Doing", null, () => OnlineHelp.HandKeys),
            new("DigKeyLabel", "", () => OnlineHelp.DigKey, "MouseLeft"),
            new("BuildKeyLabel", "", () => OnlineHelp.BuildKey, "MouseRight"),
            new("SlotKeyLabel", "1 - 9", () => OnlineHelp.SlotKey),
            new("DropKeyLabel", "Q", () => OnlineHelp.DropKey),
            new("ActionKeyLabel", "F3", () => OnlineHelp.ActionKey),
            new("Windows", null, () => OnlineHelp.WindowKeys),
            new("MouseShowKeyLabel", "Ctrl", () => OnlineHelp.MouseShowKey),
            new("ListPlayersKeyLabel", "Ctrl +", () => OnlineHelp.ListPlayersKey, "People"),
            new("MenuKeyLabel", "Esc", () => LangResources.Game.Menu),
            new("InventoryKeyLabel", "E", () => OnlineHelp.InventoryKey),
            new("ChatKeyLabel", "T", () => OnlineHelp.ChatKey),
            new("ChatShowKeyLabel", "H", () => OnlineHelp.ChatShowKey),
            new("FriendsListKeyLabel", "F", () => OnlineHelp.FriendsListKey),
        ],
    ];
}
