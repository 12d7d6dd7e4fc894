/*
 * Builds a full-screen window's frame and returns it with its root, its layout component and the
 * slab for content. Make is the only way to get one, as the constructor is private. It lays out
 * the plank first, then the slab under it, and stores the shared controls in the layout. Sizes are
 * given in fine units and pass through the local S before they reach a widget, while the screen's
 * 2048 by 1536 is used as it stands.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Module;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View;

/// <summary>
/// The frame of a full-screen window in fine units: a plank along the top with the way back, the title and the player's money,
/// and below it a slab for the content.
/// </summary>
internal sealed class WindowLayout
{
    private const float PlankHeight = 40;
    private const float Edge = 8;

    private WindowLayout(Widget root, ViewTemplateLayout layout, Sprite content) => (Root, Layout, Content) = (root, layout, content);

    public Widget Root { get; }
    public ViewTemplateLayout Layout { get; }

    /// <summary>Everything of the window's own goes here.</summary>
    public Sprite Content { get; }

    public static WindowLayout Make(string name)
    {
        var root = Theme.Root(name, TemplateUnits.Fine, 2048, 1536);
        int S(float units) => Theme.Scaled(root, units);
        var layout = root.SceneObject.AddComponent<ViewTemplateLayout>();
        layout.FullscreenBackground = Theme.Backdrop(root, "FullscreenBackground");
        var area = layout.SafeArea = Theme.Area(root, "SafeArea");
        area.SetDimensions(2048, 1536);
        area.RaisedTo(4);

        var plank = Theme.Picture(area, "Plank", "Wood").Top(S(PlankHeight), S(Edge), S(Edge));
        layout.BackButton = Theme.Button<UIButtonAdv>(plank, "BackButton", icon: "Back");
        layout.BackButton.GetComponent<Widget>()!.Pin(WidgetPivot.Left, S(40), S(32), S(4), 0);
        // Counted from the right, the gems take 6 to 106 and the coins 112 to 212; the title stops
        // at 220.
        layout.GemsValue = Money("Gem", 6, out var addGems);
        layout.CoinsValue = Money("Coin", 112, out var addCoins);
        (layout.AddGems, layout.AddCoins) = (addGems, addCoins);
        // The back button ends at 4 + 40 = 44, so the title starts 8 after it.
        var title = layout.Title = Theme.Text(plank, "Title", name, Theme.TitleSize, ThemeColors.TitleText).Fill(S(52), S(220), S(3), S(3));
        title.Bold = true;
        title.MaxLineCount = 1;

        // The top is 8 + 40 + 4 = 52: the edge, the plank and a gap of 4.
        var content = Theme.Frame(area, "Content").Fill(S(Edge), S(Edge), S(Edge), S(Edge + PlankHeight + 4));
        return new WindowLayout(root, layout, content);

        Label Money(string currency, float from, out UIButtonAdv add)
        {
            var purse = Theme.Picture(plank, $"{currency}s", "Track").Pin(WidgetPivot.Right, S(100), S(26), S(from), 0);
            Theme.Icon(purse, "Icon", currency).Pin(WidgetPivot.Left, S(18), S(18), S(5), 0);
            var value = Theme.Text(purse, $"{currency}sValue", "0", 14, align: WidgetPivot.Right).Fill(S(24), S(30), S(2), S(2));
            value.MaxLineCount = 1;
            add = Theme.Button<UIButtonAdv>(purse, $"Add{currency}s", "", ThemeColors.Positive, "Plus");
            add.GetComponent<Widget>()!.Pin(WidgetPivot.Right, S(25), S(25), 0, 0);
            // Only the icon shrinks to 14; the button keeps its 25 by 25.
            add.SceneObject.Find("Icon")!.GetComponent<Widget>()!.SetDimensions(S(14), S(14));
            return value;
        }
    }
}
