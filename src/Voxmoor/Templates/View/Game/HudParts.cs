using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>What several parts of the HUD are made of. Measures are interface units.</summary>
internal static class HudParts
{
    /// <summary>Lets the world shine through.</summary>
    public static readonly Color Glass = new(0.09f, 0.11f, 0.13f, 0.62f);

    /// <summary>The ground of texts that stand over the world.</summary>
    public static readonly Color Chip = new(0.2f, 0.24f, 0.28f);

    /// <summary>A button whose sign tells which of two states it is in.</summary>
    public static Widget StateButton(Component parent, string name, string icon, string activeIcon, float side, Color? color = null)
    {
        var state = Theme.Button<UIStateButton>(parent, name, "", color ?? ThemeColors.Sheer, icon).Square(side);
        var (button, sign) = (state.Widget(), side * 0.62f);
        state.Icon = button.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        state.IconActive = Theme.Icon(button, "IconActive", activeIcon, ThemeColors.Accent).Pin(WidgetPivot.Center, sign, sign, 0, 1);
        state.IconActive.Enabled = false;
        state.Selectable = true;
        state.SelectedColor = ThemeColors.Active;
        return button;
    }

    public static Sprite Badge(Component button, string name = "NotificationIcon")
    {
        return Theme.Picture(button, name, "Dot", ThemeColors.Negative.Lighter(1.5f), PictureType.Simple).Pin(WidgetPivot.TopRight, 10, 10, 2, 2);
    }

    /// <summary>The list that a button opens; the items are stretched across it.</summary>
    public static void FancyList(Component button, float width, float height)
    {
        var panel = new SceneObject("Items", button.SceneObject).AddComponent<Panel>();
        panel.Depth = 60;
        var ground = Theme.Frame(panel);
        ground.High(height);
        ground.LeftAt(button, 0).RightAt(button, 0, width).BottomAt(button, 0, -height).TopAt(button, 0);
        Theme.MakeTappable(ground);
        var list = new SceneObject("List", ground.SceneObject).AddComponent<Panel>();
        list.Depth = 61;
        // Only then it has a size that items can be stretched to.
        list.Clipping = PanelClipping.Clip;
        list.FillOf(ground, left: Gaps.Small, right: Gaps.Small, bottom: Gaps.Small, top: Gaps.Small);
        panel.SceneObject.SetActive(false);
    }
}
