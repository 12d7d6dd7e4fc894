using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Popup;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shared;

internal static class Popup
{
    /// <summary>Fits between a window's way back and the player's money, where only the title is.</summary>
    private const float Width = 410;
    private const float HeightWithButtons = 80;

    /// <summary>Leaves the buttons on both sides of a small screen in sight.</summary>
    private const float NoticeWidth = 336;

    /// <summary>Hangs on the upper edge of the screen; its view moves it up by its height while nothing is shown.</summary>
    [Template("View/Shared/Popup")]
    public static SceneObject Template()
    {
        var root = Theme.Root("Popup");
        var panel = root.SceneObject.AddComponent<Panel>();
        // Above all windows.
        panel.Depth = 9000;
        var template = root.SceneObject.AddComponent<PopupTemplate>();
        template.Root = root;

        var edge = Theme.Area(root, "Edge").Top(0);
        var slide = Theme.Group(edge, "Slide");
        // Before the figures of all windows, which would otherwise show through.
        slide.Transform.MovedTo(0, 0, -4000);
        slide.AddComponent<TemplateUnits>().Value = TemplateUnits.Fine;
        var widget = Theme.Area(slide.Transform, "Widget");
        widget.Pivot = WidgetPivot.Top;
        widget.Sized(Width, HeightWithButtons);
        (template.Widget, template.NoticeSize) = (widget, new(Theme.Scaled(widget, NoticeWidth), Theme.Scaled(widget, WindowFrame.Head)));

        var ground = Theme.Frame(widget).Fill(top: 4);
        Theme.MakeTappable(ground);
        template.Background = ground.SceneObject;

        template.Icon = Theme.Picture(ground, "Icon", "Icon/Info", type: PictureType.Simple).Pin(WidgetPivot.TopLeft, 31, 31, 10, 8);
        template.RightHalfTimer = Clock(ground, "RightHalfTimer", 0.5f, FillDirection.RadialRightHalf);
        template.LeftHalfTimer = Clock(ground, "LeftHalfTimer", 0, FillDirection.RadialLeftHalf);

        var message = Theme.Text(ground, "MessageLabel", "Message", 14)
            .LeftAt(template.Icon, 1, 10).RightAt(ground, 1, -28).TopAt(ground, 1, -4).BottomAt(ground, 0, 38);
        template.MessageLabel = message;

        var grid = Theme.Grid(Theme.Area(ground, "Buttons").Bottom(32, from: Gaps.Small), "ButtonsGrid", 133, 32);
        grid.Pivot = WidgetPivot.Center;
        template.ButtonsGrid = grid;
        template.PositiveButton = Button(grid, "PositiveButton", ThemeColors.Positive);
        template.NegativeButton = Button(grid, "NegativeButton", ThemeColors.Button);
        template.NeutralButton = Button(grid, "NeutralButton", ThemeColors.Button);
        template.LikeButton = Button(grid, "LikeButton", ThemeColors.Positive, "ThumbUp");
        template.DislikeButton = Button(grid, "DislikeButton", ThemeColors.Negative, "ThumbDown");
        return root.SceneObject;
    }

    private static UIButtonAdv Button(Grid grid, string name, GameEngine.Maths.Color color, string icon = "")
    {
        var button = Theme.Button(grid, name, icon.Length > 0 ? "" : name, color, icon, 14).Sized(129, 30);
        // Beside the picture there is room for the key.
        if (icon.Length > 0)
            Theme.Text(button, "Label", "", 14).Fill(left: 83, right: Gaps.Small, bottom: 5, top: 3);
        return button;
    }

    /// <summary>Half of a dot in the upper right corner that runs out like a clock.</summary>
    private static PictureWidget Clock(Widget ground, string name, float side, FillDirection direction)
    {
        var half = Theme.Picture(ground, name, side > 0 ? "DotRight" : "DotLeft", ThemeColors.Accent, PictureType.Filled);
        half.FillDirection = direction;
        half.Pin(WidgetPivot.TopRight, 7, 14, side > 0 ? 10 : 17, 10);
        return half;
    }
}
