using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>What several parts of the HUD are made of. Measures are interface units.</summary>
internal static class HudParts
{
    /// <summary>Lets the world shine through.</summary>
    public static readonly Color Glass = new(0.09f, 0.11f, 0.13f, 0.62f);

    /// <summary>Of a ground that carries a text: what shines through would take the text along.</summary>
    public static readonly Color Chip = new(0.2f, 0.24f, 0.28f);

    /// <summary>A square button with a sign on it.</summary>
    public static Widget Button<T>(Component parent, string name, string icon, float side, Color? color = null) where T : Button, new()
    {
        var button = Theme.Button<T>(parent, name, "", color ?? ThemeColors.Button with { A = 0.88f }, icon).GetComponent<Widget>()!;
        button.SetDimensions(Theme.Scaled(parent, side), Theme.Scaled(parent, side));
        var sign = Theme.Scaled(parent, side * 0.62f);
        button.SceneObject.Find("Icon")!.GetComponent<Widget>()!.Pin(WidgetPivot.Center, sign, sign, 0, Theme.Scaled(parent, 1));
        return button;
    }

    /// <summary>A button whose sign tells which of two states it is in.</summary>
    public static Widget StateButton(Component parent, string name, string icon, string activeIcon, float side, Color? color = null)
    {
        var button = Button<UIStateButton>(parent, name, icon, side, color);
        var sign = Theme.Scaled(parent, side * 0.62f);
        var state = button.GetComponent<UIStateButton>()!;
        state.Icon = button.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        state.IconActive = Theme.Icon(button, "IconActive", activeIcon, ThemeColors.Accent).Pin(WidgetPivot.Center, sign, sign, 0, Theme.Scaled(parent, 1));
        state.IconActive.Enabled = false;
        state.Selectable = true;
        state.SelectedColor = ThemeColors.Active;
        state.UnselectedColor = state.Background!.Color;
        return button;
    }

    public static Sprite Badge(Widget button, string name = "NotificationIcon")
    {
        var side = Theme.Scaled(button, 10);
        return Theme.Picture(button, name, "Dot", ThemeColors.Negative.Lighter(1.5f), PictureType.Simple)
            .Pin(WidgetPivot.TopRight, side, side, side / 5, side / 5);
    }

    /// <summary>The list that a button opens; the items are stretched across it.</summary>
    public static void FancyList(Widget button, float width, float height)
    {
        int S(float units) => Theme.Scaled(button, units);
        var panel = new SceneObject("Items", button.SceneObject).AddComponent<Panel>();
        panel.Depth = 60;
        var ground = Theme.Frame(panel);
        ground.Height = S(height);
        ground.LeftAnchor.Set(button.Transform, 0, 0);
        ground.RightAnchor.Set(button.Transform, 0, S(width));
        ground.BottomAnchor.Set(button.Transform, 0, -S(height));
        ground.TopAnchor.Set(button.Transform, 0, 0);
        Theme.MakeTappable(ground);
        var list = new SceneObject("List", ground.SceneObject).AddComponent<Panel>();
        list.Depth = 61;
        // Only then it has a size that items can be stretched to.
        list.Clipping = PanelClipping.Clip;
        list.FillOf(ground.Transform, S(6), S(6), S(6), S(6));
        panel.SceneObject.SetActive(false);
    }

    /// <summary>Hangs a part on its parent; a root on whatever it will be anchored to, since its view only changes the target.</summary>
    public static T Hang<T>(this T rect, float left, int leftOffset, float right, int rightOffset, float bottom, int bottomOffset, float top, int topOffset)
        where T : UiRect
    {
        var target = rect.Transform.Parent;
        rect.LeftAnchor.Set(target, left, leftOffset);
        rect.RightAnchor.Set(target, right, rightOffset);
        rect.BottomAnchor.Set(target, bottom, bottomOffset);
        rect.TopAnchor.Set(target, top, topOffset);
        return rect;
    }
}
