/*
 * Builds three overlays for touch play: the walking pad, the aim cross with the buttons for up,
 * jump and down, and the pipette button. Each is a screen root of its own, made by the shared Root
 * in the same units, so positions in one can be reckoned against another. The methods only lay out
 * parts and attach no behaviour of their own; names are what tells the parts apart.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>Controls for fingers, and the aim cross.</summary>
internal static class ControlTemplates
{
    private const float CrossSide = 19;
    /// <summary>
    /// Each outer button takes 2 + 42 = 44 units from its edge, so 136 - 88 = 48 remain in the
    /// middle. The sneak button of 34 has 7 to spare on each side there.
    /// </summary>
    private const float PadSide = 136;
    private const float ButtonSide = 42;

    [Template("View/Game/HUD/Joystick")]
    public static SceneObject Joystick()
    {
        var root = Root("Joystick");
        var pad = Theme.Area(root, "Buttons", tappable: true).Pin(WidgetPivot.BottomLeft, PadSide, PadSide, 10, 10);
        // The corners between the buttons walk diagonally.
        Theme.Picture(pad, "Ground", "Glass").Depth(pad.Depth).Inside(14);
        HudParts.StateButton(pad, "1.SneakButton", "Person", "Person", 34).Pin(WidgetPivot.Center, 34, 34);
        Place(Theme.Button(pad, "2.ForwardButton", "", ThemeColors.Sheer, "Up").Square(ButtonSide), WidgetPivot.Top);
        Place(Theme.Button(pad, "3.BackwardButton", "", ThemeColors.Sheer, "Down").Square(ButtonSide), WidgetPivot.Bottom);
        Place(Theme.Button(pad, "4.LeftButton", "", ThemeColors.Sheer, "Back").Square(ButtonSide), WidgetPivot.Left);
        Place(Theme.Button(pad, "5.RightButton", "", ThemeColors.Sheer, "Next").Square(ButtonSide), WidgetPivot.Right);
        return root.SceneObject;

        void Place(UIButtonAdv button, WidgetPivot side) => button.Pin(side, ButtonSide, ButtonSide, 2, 2);
    }

    [Template("View/Game/HUD/Controls")]
    public static SceneObject Controls()
    {
        var root = Root("Controls");
        Theme.Picture(root, "Cross", "Cross", type: PictureType.Simple).Pin(WidgetPivot.Center, CrossSide, CrossSide);
        // Of the height of 170, the buttons take 50 + 54 + 50, which leaves two gaps of 8. The
        // width is that of the jump button, the widest.
        var corner = Theme.Area(root, "BottomRightButtons").Pin(WidgetPivot.BottomRight, 54, 170, 10, 10);
        var container = Theme.Area(corner, "Container").Fill();
        Theme.Button(container, "1.UpButton", "", ThemeColors.Sheer, "Up").Square(50).Pin(WidgetPivot.Top, 50, 50);
        HudParts.StateButton(container, "2.JumpButton", "Up", "Up", 54).Pin(WidgetPivot.Center, 54, 54);
        Theme.Button(container, "3.DownButton", "", ThemeColors.Sheer, "Down").Square(50).Pin(WidgetPivot.Bottom, 50, 50);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/Pipette")]
    public static SceneObject Pipette()
    {
        var root = Root("Pipette");
        // The column of Controls ends 10 + 54 = 64 units from the right edge, so an offset of 70
        // keeps this button 6 clear of it.
        HudParts.StateButton(root, "Button", "Edit", "Edit", 40).Pin(WidgetPivot.BottomRight, 40, 40, 70, 8);
        return root.SceneObject;
    }

    private static Widget Root(string name) => Theme.ScreenRoot(name, TemplateUnits.Controls);
}
