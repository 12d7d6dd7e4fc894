/*
 * Builds the shop window and the button of one category. The offers leave room for the closed
 * column only; the column, the shade and the column's list sit on panels of their own, so the open
 * column can cover the offers without moving them. Shop lays the parts from the bottom up and
 * hands the template to the Make methods, which fill in its fields. The template also gets markers
 * that show where the column's right edge goes when it opens. The search line and the shade start
 * hidden.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Sales.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shop;

/// <summary>The shop: a column of categories that opens over the offers beside it.</summary>
internal static class ShopWindow
{
    private const float Column = 54;
    private const float OpenColumn = 200;
    private const float ScrollBar = 10;

    // Panels from the bottom up: offers, the shade over them, the column, its list.
    private const int ShadeDepth = 10;
    /// <summary>
    /// The column's list takes this plus one and its scroll bar this plus two, so 21 and 22 are in
    /// use as well.
    /// </summary>
    private const int ColumnDepth = 20;

    [Template("View/Shop/Shop")]
    public static SceneObject Shop()
    {
        var window = WindowFrame.Typed("Shop", out ShopTemplate template);
        var content = window.Content;

        // On the left there is a small gap, the closed column's 54 and another small gap.
        var offers = Theme.Area(content, "Offers").Inside(Gaps.Small, left: Gaps.Small * 2 + Column);
        MakeSearch(template, offers);
        template.ItemsArea = Theme.Area(offers, "Items").Fill();
        var scroll = Theme.Scroll(template.ItemsArea);
        (template.ShopItemsScroll, template.ItemsPanel) = (scroll, scroll.Panel);
        template.ShopItemsContainer = Theme.Grid(scroll.SceneObject.Find("Container")!.Transform, "Grid", 187.5f, 206.25f, 4);
        // Offers are placed by the names of their objects and not by when they were added. Numbers
        // in names need leading zeros, since as text "10" comes before "2".
        template.ShopItemsContainer.Order = ChildOrder.Alphabetic;
        template.EmptySearchLabel = Label(template.ItemsArea, "EmptySearchLabel", 18, ThemeColors.FaintText).Inside(20, bottom: 60, top: 60);

        var shadePanel = Layer(content, "Shade", ShadeDepth);
        // Being tappable, the shade catches taps meant for the offers under it. The 3 units at
        // each side leave the frame's edge unshaded.
        var shade = Theme.Picture(shadePanel, "FadeCollider", "White", ThemeColors.Shade).FillOf(content, left: 3, right: 3, bottom: 3, top: 3);
        template.FadeCollider = Theme.MakeTappable(shade);
        shade.Hidden();

        MakeColumn(template, content);
        template.FestWidget = MakeFest(window);
        return window.SceneObject;
    }

    [Template("View/Shop/ShopCategoryButton")]
    public static SceneObject CategoryButton()
    {
        var root = Theme.Root("ShopCategoryButton", TemplateUnits.Fine).Sized(OpenColumn - 8, 46);
        var template = root.SceneObject.AddComponent<ShopCategoryButtonTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        // Spans from the row's left edge to 54, the width of the closed column, even though the
        // row itself is 192 wide.
        template.SelectedBackground = Theme.Picture(root, "SelectedBackground", "White", ThemeColors.Selection with { A = 1 })
            .Fill(bottom: 1, top: 1).RightAt(0, Column);

        var area = Theme.Picture(root, "Button", "Categories/DEFAULT", type: PictureType.Simple).Pin(WidgetPivot.Left, 38, 38, 4).RaisedTo(2);
        // The tap area has to cover the whole row, though it belongs to a picture of 38 at its
        // left end. That picture's middle is at 4 + 19 = 23, so the collider's centre moves by 192
        // / 2 - 23 = 73 and it reaches from 0 to 192. Colliders take raw units, hence
        // Theme.Scaled.
        var collider = area.SceneObject.AddComponent<BoxCollider>();
        collider.Size = new Vector3(Theme.Scaled(root, OpenColumn - 8), Theme.Scaled(root, 46), 0);
        collider.Center = new Vector3(Theme.Scaled(root, OpenColumn - 8) / 2f - Theme.Scaled(root, 23), 0, 0);
        // The collider takes the press, so without this a drag that begins on a button wouldn't
        // scroll the list.
        area.SceneObject.AddComponent<DragScroll>();
        template.Button = area.SceneObject.AddComponent<UIButtonAdv>();
        template.Icon = Theme.Picture(root, "Icon", "Categories/DEFAULT", type: PictureType.Simple).Pin(WidgetPivot.Left, 38, 38, 4).RaisedTo(3);
        template.Name = Label(root, "Name", 14, null, WidgetPivot.Left);
        template.Name.Fill(left: 48, right: Gaps.Tight).RaisedTo(3);
        template.Name.MaxLineCount = 2;
        return root.SceneObject;
    }

    /// <summary>
    /// The name doubles as the first text, so a label shows its own name until a text is set.
    /// </summary>
    internal static UILabelAdvanced Label(Component parent, string name, float size, Color? color = null, WidgetPivot align = WidgetPivot.Center) =>
        Theme.Text(parent, name, name, size, color, align);

    /// <summary>
    /// Gives a group its own panel, so that its depth orders everything in it as one against the
    /// other panels.
    /// </summary>
    private static Panel Layer(Component parent, string name, int depth)
    {
        var panel = Theme.Group(parent, name).AddComponent<Panel>();
        panel.Depth = depth;
        return panel;
    }

    private static void MakeSearch(ShopTemplate template, Widget offers)
    {
        var line = Theme.Area(offers, "Search").Top(34);
        line.High(34);
        template.SearchContainer = line.SceneObject;
        template.SearchInput = Theme.Input(line, "SearchInput", "Search").Fill(right: 42);
        template.ClearSearch = Theme.Button(line, "ClearSearch", icon: "Close").Pin(WidgetPivot.Right, 38, 34);
        line.Hidden();
    }

    private static void MakeColumn(ShopTemplate template, Widget content)
    {
        var layer = Layer(content, "Column", ColumnDepth);
        // FillOf ties all four sides to the content. RightAt below then ties the right side to the
        // content's left edge, which makes the column 54 wide.
        var column = Theme.Inset(layer, "Categories").FillOf(content, left: Gaps.Small, bottom: Gaps.Small, top: Gaps.Small);
        Theme.MakeTappable(column);
        column.RightAt(content, 0, Gaps.Small + Column);
        template.CategoryWidget = column;
        // The markers share the column's left, top and bottom and differ only in the right edge,
        // at 200 or, with room for the scroll bar, 210.
        template.ExpandedCategoriesRightAnchor = Marker("Expanded", OpenColumn);
        template.ExpandedCategoriesWithScrollRightAnchor = Marker("ExpandedWithScroll", OpenColumn + ScrollBar);

        template.MenuButton = Theme.Button(column, "MenuButton", icon: "Back").Top(36, 3, 3);
        var arrow = template.MenuButton.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        // The "Back" picture is turned round to point the way the column opens. As the button's
        // background sprite, the arrow also gets what the button does to its background.
        arrow.Flip = PictureFlip.Horizontally;
        template.MenuButton.BackgroundSprite = arrow;

        var list = Theme.Area(column, "List", tappable: true).Fill(bottom: 44, top: 42);
        // The scrolled panel lies beside the list area and not in it. The area stays still and
        // catches drags, while the panel clips its contents to the area's bounds.
        var view = new SceneObject("ScrollView", column.SceneObject);
        var panel = view.AddComponent<Panel>();
        panel.Clipping = PanelClipping.Clip;
        panel.Depth = ColumnDepth + 1;
        panel.FillOf(list, left: 3, right: 3, bottom: 2, top: 2);
        var scroll = template.CategoryScrollView = view.AddComponent<UIScrollViewAdv>();
        list.SceneObject.AddComponent<DragScroll>().ScrollView = scroll;
        template.CategoryButtons = Theme.Grid(new SceneObject("Container", view).Transform, "Grid", OpenColumn, 48, 1);
        template.CategoryButtons.Order = ChildOrder.Alphabetic;
        // A panel of its own keeps the bar from being clipped or scrolled with the list.
        var barLayer = Layer(column, "Bar", ColumnDepth + 2);
        var bar = template.CategoryScroll = Theme.ScrollBar(barLayer, "CategoryScroll");
        var barWidget = bar.Widget();
        barWidget.FillOf(list, right: 1, bottom: 2, top: 2).LeftAt(list, 1, -5);
        scroll.VerticalScrollBar = bar;

        // Tied to the content and not to the column, so widening the column doesn't widen this by
        // itself.
        template.ExitButtonBackground = Theme.Area(layer, "ExitButtonBackground").FillOf(content, left: Gaps.Small, bottom: Gaps.Small + 3)
            .RaisedTo(column.Depth + 1).RightAt(content, 0, Gaps.Small + Column).TopAt(content, 0, Gaps.Small + 41);
        template.ExitButton = Theme.Button(template.ExitButtonBackground, "ExitButton", "Return", icon: "Up").Fill(left: 3, right: 3);
        // The button is 54 - 6 = 48 wide in the closed column, so an icon of 17.5 that starts at
        // 15 is nearly centred.
        template.ExitButton.Part("Icon").Pin(WidgetPivot.Left, 17.5f, 17.5f, 15, 1);
        template.ExitButton.Label!.SceneObject.SetActive(false);

        Widget Marker(string name, float width)
        {
            var marker = Theme.Area(layer, name).FillOf(content, left: Gaps.Small, bottom: Gaps.Small, top: Gaps.Small).RightAt(content, 0, Gaps.Small + width);
            return marker;
        }
    }

    /// <summary>On the plank, beside the player's money.</summary>
    private static FestWidgetTemplate MakeFest(WindowFrame window)
    {
        var plank = window.Plank;
        const float width = 130, right = WindowFrame.MoneyWidth + Gaps.Small;
        var holder = Theme.Area(plank, "Fest").Pin(WidgetPivot.Right, width, Theme.PlankButtonHeight, right);
        // The title must end before the fest button, so this replaces the right edge that
        // WindowFrame.Typed had set for the money alone.
        window.Title.FromRight(right + width);
        var fest = holder.SceneObject.AddComponent<FestWidgetTemplate>();
        fest.FestButton = Theme.Button(holder, "FestButton", "Fest", ThemeColors.Selection, size: 10);
        var button = fest.FestButton.Widget().Fill();
        // The name keeps to the upper half and the timer below to the lower; both start at 32,
        // after the icon that ends at 29.
        fest.FestButton.Label!.Fill(left: 32, right: 36, bottom: 15, top: 1);
        fest.FestIcon = Theme.Picture(button, "FestIcon", "Store/Sun", type: PictureType.Simple).Pin(WidgetPivot.Left, 24, 24, 5, 1);
        fest.FestTimer = Theme.Text(button, "FestTimer", "00:00:00", 12).Fill(left: 32, right: 36, bottom: Gaps.Tight, top: 14);
        fest.FestCoupons = Theme.Text(button, "FestCoupons", "0", 14, ThemeColors.TitleText).Pin(WidgetPivot.Right, 34, 24, 3, 1);
        return fest;
    }
}
