using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View;

/// <summary>The frame of a full-screen window in plain units: a plank along the top with the way back and the title.</summary>
internal sealed class PlainWindow
{
    public const int Edge = 8;
    public const int PlankHeight = 40;

    /// <summary>Where the content begins.</summary>
    public const int Top = PlankHeight + 2 * Edge;

    private PlainWindow(Widget root, Widget safeArea) => (Root, SafeArea) = (root, safeArea);

    public Widget Root { get; }
    public Widget SafeArea { get; }

    public static PlainWindow Make(string name)
    {
        var root = Theme.Root(name);
        Theme.Backdrop(root, "BackdropUncolored").Fill();
        var safe = Theme.Area(root, "SafeArea").RaisedTo(2);
        var plank = Theme.Picture(safe, "Plank", "Wood").Top(PlankHeight, Edge, Edge);
        Theme.Button<UIButtonAdv>(plank, "BackButton", icon: "Back").GetComponent<Widget>()!.Pin(WidgetPivot.Left, 40, 32, 4);
        var title = Theme.Text(plank, "Title", name, Theme.TitleSize, ThemeColors.TitleText).Fill(52, 52, 3, 3);
        title.Bold = true;
        title.MaxLineCount = 1;
        return new PlainWindow(root, safe);
    }
}
