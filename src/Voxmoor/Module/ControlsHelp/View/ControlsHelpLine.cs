/*
 * Lists the keys of the game as two columns of lines, each column with two headings among its
 * keys. ControlsHelpView walks through the lines and writes their texts into labels that already
 * stand in the scene. Name is therefore part of an object path there, Content/Keys/{Name}, and has
 * to change together with the scene.
 */
using GameEngine.Input;
using static GameEngine.Input.Keyboard;
using static Voxmoor.Enums.LangResources;

namespace Voxmoor.Module.ControlsHelp.View;

/// <summary>A key and what it does, or a heading.</summary>
/// <param name="Cap">The key as it stands on the keyboard; none for a heading.</param>
/// <param name="Icon">A mouse button, or the button on the screen that belongs to the key.</param>
public sealed record ControlsHelpLine(string Name, string? Cap, Func<string> Text, string? Icon = null)
{
    /// <summary>
    /// The lines are built anew on every read, so NameOf is asked again each time and follows the
    /// keyboard as it is now: if it gives Z for Key.W, the sprint line reads "2 x Z". Keeping the
    /// array in a static field would freeze these names. Text is a function for the same reason, so
    /// that the language is looked up when the label is written. A null Cap marks a heading. The
    /// two mouse lines have a Cap that is not null, so the view looks for a Cap/Text label under
    /// them as well.
    /// </summary>
    public static ControlsHelpLine[][] Columns =>
    [
        [
            new("Moving", null, () => OnlineHelp.MovingKeys),
            new("ForwardKeyLabel", NameOf(Key.W), () => OnlineHelp.ForwardKey),
            new("BackwardKeyLabel", NameOf(Key.S), () => OnlineHelp.BackwardKey),
            new("LeftKeyLabel", NameOf(Key.A), () => OnlineHelp.LeftKey),
            new("RightKeyLabel", NameOf(Key.D), () => OnlineHelp.RightKey),
            new("SprintKeyLabel", $"2 x {NameOf(Key.W)}", () => OnlineHelp.SprintKey),
            new("JumpKeyLabel", "Space", () => OnlineHelp.JumpKey),
            new("SneakKeyLabel", "Shift", () => OnlineHelp.SneakKey),
            new("CameraKeyLabel", "F5", () => OnlineHelp.CameraKey),
            new("Creative", null, () => OnlineHelp.CreativeKeys),
            new("FlyKeyLabel", "2 x Space", () => OnlineHelp.FlyKey),
            new("FlyUpKeyLabel", "Space", () => OnlineHelp.FlyUpKey),
            new("FlyDownKeyLabel", "Shift", () => OnlineHelp.FlyDownKey),
            new("RentChunksKeyLabel", NameOf(Key.R), () => OnlineHelp.RentChunksKey),
            new("MapKeyLabel", "Esc", () => OnlineHelp.MapKey),
        ],
        [
            new("Doing", null, () => OnlineHelp.HandKeys),
            new("DigKeyLabel", "", () => OnlineHelp.DigKey, "MouseLeft"),
            new("BuildKeyLabel", "", () => OnlineHelp.BuildKey, "MouseRight"),
            new("SlotKeyLabel", "1 - 9", () => OnlineHelp.SlotKey),
            new("DropKeyLabel", NameOf(Key.Q), () => OnlineHelp.DropKey),
            new("ActionKeyLabel", "F3", () => OnlineHelp.ActionKey),
            new("Windows", null, () => OnlineHelp.WindowKeys),
            new("MouseShowKeyLabel", "Ctrl", () => OnlineHelp.MouseShowKey),
            new("ListPlayersKeyLabel", "Ctrl +", () => OnlineHelp.ListPlayersKey, "People"),
            new("MenuKeyLabel", "Esc", () => LangResources.Game.Menu),
            new("InventoryKeyLabel", NameOf(Key.E), () => OnlineHelp.InventoryKey),
            new("ChatKeyLabel", NameOf(Key.T), () => OnlineHelp.ChatKey),
            new("ChatShowKeyLabel", NameOf(Key.H), () => OnlineHelp.ChatShowKey),
            new("FriendsListKeyLabel", NameOf(Key.F), () => OnlineHelp.FriendsListKey),
        ],
    ];
}
