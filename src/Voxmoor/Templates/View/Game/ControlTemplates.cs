using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>Controls for fingers, and the aim cross.</summary>
internal static class ControlTemplates
{
    private const float PadSide = 136;
    private const float ButtonSide = 42;

    [Template("View/Game/HUD/Joystick")]
    public static SceneObject Joystick()
    {
        var root = Root("Joystick");
        int S(float units) => Theme.Scaled(root, units);
        var pad = Theme.Picture(root, "Buttons", "Dot", HudParts.Glass with { A = 0.4f }, PictureType.Simple)
            .Pin(WidgetPivot.BottomLeft, S(PadSide), S(PadSide), S(10), S(10));
        Theme.MakeTappable(pad);
        Place(HudParts.StateButton(pad, "1.SneakButton", "Down", "Down", 34), WidgetPivot.Center);
        Place(HudParts.Button<UIButtonAdv>(pad, "2.ForwardButton", "Up", ButtonSide), WidgetPivot.Top);
        Place(HudParts.Button<UIButtonAdv>(pad, "3.BackwardButton", "Down", ButtonSide), WidgetPivot.Bottom);
        Place(HudParts.Button<UIButtonAdv>(pad, "4.LeftButton", "Back", ButtonSide), WidgetPivot.Left);
        Place(HudParts.Button<UIButtonAdv>(pad, "5.RightButton", "Next", ButtonSide), WidgetPivot.Right);
        return root.SceneObject;

        void Place(Widget button, WidgetPivot side) =>
            button.Pin(side, button.Width, button.Height, side == WidgetPivot.Center ? 0 : S(2), side == WidgetPivot.Center ? 0 : S(2));
    }

    [Template("View/Game/HUD/Controls")]
    public static SceneObject Controls()
    {
        var root = Root("Controls");
        int S(float units) => Theme.Scaled(root, units);
        var cross = Theme.Picture(root, "Cross", "Cross", type: PictureType.Simple);
        cross.Hang(0.5f, -9, 0.5f, 9, 0.5f, -9, 0.5f, 9);
        var corner = Theme.Area(root, "BottomRightButtons").Pin(WidgetPivot.BottomRight, S(54), S(170), S(10), S(10));
        var container = Theme.Area(corner, "Container").Fill();
        HudParts.Button<UIButtonAdv>(container, "1.UpButton", "Up", 50).Pin(WidgetPivot.Top, S(50), S(50));
        HudParts.StateButton(container, "2.JumpButton", "Up", "Next", 54).Pin(WidgetPivot.Center, S(54), S(54));
        HudParts.Button<UIButtonAdv>(container, "3.DownButton", "Down", 50).Pin(WidgetPivot.Bottom, S(50), S(50));
        return root.SceneObject;
    }

    [Template("View/Game/HUD/Pipette")]
    public static SceneObject Pipette()
    {
        var root = Root("Pipette");
        int S(float units) => Theme.Scaled(root, units);
        HudParts.StateButton(root, "Button", "Edit", "Edit", 40).Pin(WidgetPivot.BottomRight, S(40), S(40), S(70), S(8));
        return root.SceneObject;
    }

    private static Widget Root(string name) => Theme.Root(name, TemplateUnits.Controls, 1600, 1200);
}
