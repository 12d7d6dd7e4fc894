using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Clans;

/// <summary>What the windows around clans are made of, in plain units.</summary>
internal static class ClanWindowParts
{
    /// <summary>Where the content begins, from the sides and from above.</summary>
    public const int Side = 54;

    public const int Head = 62;
    public const int Foot = 24;
    public const int ButtonHeight = 38;

    /// <summary>The inner area of a window with a title on its plank and the way back at its left end.</summary>
    public static Widget Window(string name, string back = "Back")
    {
        var root = Theme.RootPicture(name, "White", ThemeColors.Backdrop);
        Theme.MakeTappable(root);
        var inner = Theme.Area(root, "BackgroundInner");
        Theme.Frame(inner, "Slab").Fill(42, 42, 12, 10);
        var strip = Theme.Picture(inner, "TopStrip", "Wood").Depth(inner.Depth + 2).Top(36, Side, 20);
        var title = Theme.Text(strip, "Label", "Title", Theme.TitleSize, ThemeColors.TitleText).Fill(110, 110, 4, 3);
        title.MaxLineCount = 1;
        var button = Theme.Button<UIButtonAdv>(inner, "BackButton", "", null, back).GetComponent<Widget>()!.RaisedTo(inner.Depth + 4);
        button.Pin(WidgetPivot.TopLeft, 40, 30, Side + 4, 23);
        return inner;
    }

    /// <summary>Everything in the window lies before its slab.</summary>
    public static T Front<T>(this T widget) where T : Widget => widget.RaisedTo(4);

    public static Widget Button(Widget inner, string name, Color? color = null, string icon = "") =>
        Theme.Button<UIButtonAdv>(inner, name, name, color, icon).GetComponent<Widget>()!.Front();

    /// <summary>One of several places side by side.</summary>
    public static T Part<T>(this T widget, int place, int of, int fromBottom = Foot, int height = ButtonHeight) where T : Widget
    {
        widget.Bottom(height, 0, fromBottom);
        // Between the margins, which are no part of the whole width.
        float At(int i) => (float)i / of;
        widget.LeftAnchor.Set(At(place), (int)MathF.Round(Side * (1 - 2 * At(place))) + (place == 0 ? 0 : 3));
        widget.RightAnchor.Set(At(place + 1), (int)MathF.Round(Side * (1 - 2 * At(place + 1))) - (place == of - 1 ? 0 : 3));
        return widget;
    }

    public static Widget List(Widget inner, string name = "List") => ListParts.WaitingList(inner, name).Front();

    public static UIInputAdvanced Input(Widget inner, string name, bool multiLine = false)
    {
        var input = DialogParts.Input(inner, name, multiLine);
        input.GetComponent<Widget>()!.Front();
        return input;
    }

    /// <summary>A price that is shown at the right end of what it is put into.</summary>
    public static Widget Price(Widget parent)
    {
        var badge = Theme.Area(parent, "Price").Right(70, 0, 6);
        Theme.Icon(badge, "Icon", "Coin").Pin(WidgetPivot.Right, 17, 17, 2, 1);
        Theme.Text(badge, "Label", "100", 14, ThemeColors.Accent, WidgetPivot.Right).Fill(2, 23).MaxLineCount = 1;
        return badge;
    }

    public static UIButtonAdv Close(Widget inner)
    {
        var close = Theme.Button<UIButtonAdv>(inner, "CloseButton", "", ThemeColors.Negative, "Close");
        close.GetComponent<Widget>()!.Front().Pin(WidgetPivot.TopRight, 40, 30, Side + 4, 23);
        return close;
    }

    public static TextureWidget Logo(Widget inner, string name) => Theme.Texture(inner, name).Depth(5);

    /// <summary>A flag that opens the languages below it.</summary>
    public static Widget Languages(Widget parent, float listHeight) => DropDowns.Make(parent, "LanguageButton", listHeight, arrow: true, icon: true);

    public static SceneObject Root(this Widget inner) => inner.SceneObject.Parent!;
}
