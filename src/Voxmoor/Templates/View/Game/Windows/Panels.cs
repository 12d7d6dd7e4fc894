using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>Windows that are a slab over the world instead of a whole screen. Measures are interface units.</summary>
internal static class Panels
{
    /// <summary>A slab in the middle of the screen; its template knows the shade behind it and the safe area.</summary>
    public static Sprite Make<T>(string name, float width, float height, out T template, Color? shade = null) where T : CustomViewTemplate, new()
    {
        var root = Theme.Root(name, TemplateUnits.Fine, 2048, 1536);
        template = root.SceneObject.AddComponent<T>();
        template.FullScreenWidget = Theme.Backdrop(root, "Shade", shade ?? ThemeColors.Shade);
        var area = template.SafeAreaWidget = Theme.Area(root, "SafeArea");
        area.SetDimensions(2048, 1536);
        var slab = Theme.Frame(area, "Panel").Pin(WidgetPivot.Center, Theme.Scaled(root, width), Theme.Scaled(root, height)).RaisedTo(4);
        Theme.MakeTappable(slab);
        return slab;
    }

    public static SceneObject Root(Component part) => part.SceneObject.GetComponentInParent<TemplateUnits>()!.SceneObject;

    /// <summary>A title on its plank along the upper edge.</summary>
    public static T Title<T>(Widget panel, string name, float height = 38) where T : Label, new()
    {
        int S(float units) => Theme.Scaled(panel, units);
        var plank = Theme.Picture(panel, $"{name}Plank", "Wood").Top(S(height), S(10), S(10));
        var title = Theme.Text<T>(plank, name, name, Theme.TitleSize, ThemeColors.TitleText).Fill(S(8), S(8), S(3), S(3));
        (title.Bold, title.MaxLineCount) = (true, 1);
        return title;
    }

    public static UIButtonAdv Button(Component parent, string name, Color? color = null, string icon = "", float size = Theme.TextSize) =>
        Theme.Button<UIButtonAdv>(parent, name, name, color, icon, size);

    public static Widget Widget(this Component part) => part.GetComponent<Widget>()!;

    /// <summary>Gives a widget a part of the width of what it lies in.</summary>
    public static T Between<T>(this T widget, float from, float to, int gap) where T : Widget
    {
        widget.LeftAnchor.Set(from, from == 0 ? widget.LeftAnchor.Absolute : gap);
        widget.RightAnchor.Set(to, to == 1 ? widget.RightAnchor.Absolute : -gap);
        return widget;
    }
}
