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
    private const float Gap = 6;
    private const float Column = 54;
    private const float OpenColumn = 200;
    private const float ScrollBar = 10;

    // Panels from the bottom up: offers, the shade over them, the column, its list.
    private const int ShadeDepth = 10;
    private const int ColumnDepth = 20;

    [Template("View/Shop/Shop")]
    public static SceneObject Shop()
    {
        var window = WindowLayout.Make("Shop");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<ShopTemplate>();
        template.Template = window.Layout;

        var offers = Theme.Area(content, "Offers").Fill(S(Gap * 2 + Column), S(Gap), S(Gap), S(Gap));
        MakeSearch(template, offers);
        template.ItemsArea = Theme.Area(offers, "Items").Fill();
        var scroll = Theme.Scroll(template.ItemsArea);
        (template.ShopItemsScroll, template.ItemsPanel) = (scroll, scroll.Panel);
        template.ShopItemsContainer = Theme.Grid(scroll.SceneObject.Find("Container")!.Transform, "Grid", 600, 660, 4);
        template.ShopItemsContainer.Order = ChildOrder.Alphabetic;
        template.EmptySearchLabel = Label(template.ItemsArea, "EmptySearchLabel", 18, ThemeColors.FaintText);
        template.EmptySearchLabel.Fill(S(20), S(20), S(60), S(60));

        var shadePanel = Layer(content, "Shade", ShadeDepth);
        var shade = Theme.Picture(shadePanel, "FadeCollider", "White", ThemeColors.Shade).FillOf(content.Transform, S(3), S(3), S(3), S(3));
        template.FadeCollider = Theme.MakeTappable(shade);
        shade.Hidden();

        MakeColumn(template, content);
        template.FestWidget = MakeFest(window);
        return window.Root.SceneObject;
    }

    [Template("View/Shop/ShopCategoryButton")]
    public static SceneObject CategoryButton()
    {
        var root = Theme.Root("ShopCategoryButton", TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(OpenColumn - 8), S(46));
        var template = root.SceneObject.AddComponent<ShopCategoryButtonTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        template.SelectedBackground = Theme.Picture(root, "SelectedBackground", "White", ThemeColors.Selection with { A = 1 }).Fill(0, 0, S(1), S(1));
        template.SelectedBackground.RightAnchor.Set(0, S(Column));

        var area = Theme.Picture(root, "Button", "Categories/DEFAULT", type: PictureType.Simple).Pin(WidgetPivot.Left, S(38), S(38), S(4)).RaisedTo(2);
        var collider = area.SceneObject.AddComponent<BoxCollider>();
        collider.Size = new Vector3(S(OpenColumn - 8), S(46), 0);
        collider.Center = new Vector3(S(OpenColumn - 8) / 2f - S(23), 0, 0);
        area.SceneObject.AddComponent<DragScroll>();
        template.Button = area.SceneObject.AddComponent<UIButtonAdv>();
        template.Icon = Theme.Picture(root, "Icon", "Categories/DEFAULT", type: PictureType.Simple).Pin(WidgetPivot.Left, S(38), S(38), S(4)).RaisedTo(3);
        template.Name = Label(root, "Name", 14, null, WidgetPivot.Left);
        template.Name.Fill(S(48), S(4)).RaisedTo(3);
        template.Name.MaxLineCount = 2;
        return root.SceneObject;
    }

    internal static UILabelAdvanced Label(Component parent, string name, float size, Color? color = null, WidgetPivot align = WidgetPivot.Center) =>
        (UILabelAdvanced)Theme.Text(parent, name, name, size, color, align);

    private static Panel Layer(Component parent, string name, int depth)
    {
        var panel = Theme.Group(parent, name).AddComponent<Panel>();
        panel.Depth = depth;
        return panel;
    }

    private static void MakeSearch(ShopTemplate template, Widget offers)
    {
        int S(float units) => Theme.Scaled(offers, units);
        var line = Theme.Area(offers, "Search").Top(S(34));
        line.Height = S(34);
        template.SearchContainer = line.SceneObject;
        template.SearchInput = Theme.Input<UIInputAdvanced>(line, "SearchInput", "Search");
        template.SearchInput.GetComponent<Widget>()!.Fill(0, S(42));
        template.ClearSearch = Theme.Button<UIButtonAdv>(line, "ClearSearch", icon: "Close");
        template.ClearSearch.GetComponent<Widget>()!.Pin(WidgetPivot.Right, S(38), S(34));
        line.Hidden();
    }

    private static void MakeColumn(ShopTemplate template, Widget content)
    {
        int S(float units) => Theme.Scaled(content, units);
        var layer = Layer(content, "Column", ColumnDepth);
        var column = Theme.Inset(layer, "Categories").FillOf(content.Transform, S(Gap), 0, S(Gap), S(Gap));
        Theme.MakeTappable(column);
        column.RightAnchor.Set(content.Transform, 0, S(Gap + Column));
        template.CategoryWidget = column;
        template.ExpandedCategoriesRightAnchor = Marker("Expanded", OpenColumn);
        template.ExpandedCategoriesWithScrollRightAnchor = Marker("ExpandedWithScroll", OpenColumn + ScrollBar);

        template.MenuButton = Theme.Button<UIButtonAdv>(column, "MenuButton", icon: "Back");
        template.MenuButton.GetComponent<Widget>()!.Top(S(36), S(3), S(3));
        var arrow = template.MenuButton.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        arrow.Flip = PictureFlip.Horizontally;
        template.MenuButton.BackgroundSprite = arrow;

        var list = Theme.Area(column, "List", tappable: true).Fill(0, 0, S(44), S(42));
        var view = new SceneObject("ScrollView", column.SceneObject);
        var panel = view.AddComponent<Panel>();
        panel.Clipping = PanelClipping.Clip;
        panel.Depth = ColumnDepth + 1;
        panel.FillOf(list.Transform, S(3), S(3), S(2), S(2));
        var scroll = template.CategoryScrollView = view.AddComponent<UIScrollViewAdv>();
        list.SceneObject.AddComponent<DragScroll>().ScrollView = scroll;
        template.CategoryButtons = Theme.Grid(new SceneObject("Container", view).Transform, "Grid", S(OpenColumn), S(48), 1);
        template.CategoryButtons.Order = ChildOrder.Alphabetic;
        var barLayer = Layer(column, "Bar", ColumnDepth + 2);
        var bar = template.CategoryScroll = Theme.ScrollBar(barLayer, "CategoryScroll");
        var barWidget = bar.GetComponent<Widget>()!;
        barWidget.FillOf(list.Transform, 0, S(1), S(2), S(2));
        barWidget.LeftAnchor.Set(list.Transform, 1, -S(5));
        scroll.VerticalScrollBar = bar;

        template.ExitButtonBackground = Theme.Area(layer, "ExitButtonBackground").FillOf(content.Transform, S(Gap), 0, S(Gap + 3), 0)
            .RaisedTo(column.Depth + 1);
        template.ExitButtonBackground.RightAnchor.Set(content.Transform, 0, S(Gap + Column));
        template.ExitButtonBackground.TopAnchor.Set(content.Transform, 0, S(Gap + 41));
        template.ExitButton = Theme.Button<UIButtonAdv>(template.ExitButtonBackground, "ExitButton", "Return", icon: "Up");
        template.ExitButton.GetComponent<Widget>()!.Fill(S(3), S(3));
        template.ExitButton.SceneObject.Find("Icon")!.GetComponent<Widget>()!.Pin(WidgetPivot.Left, S(17.5f), S(17.5f), S(15), S(1));
        template.ExitButton.Label!.SceneObject.SetActive(false);

        Widget Marker(string name, float width)
        {
            var marker = Theme.Area(layer, name).FillOf(content.Transform, S(Gap), 0, S(Gap), S(Gap));
            marker.RightAnchor.Set(content.Transform, 0, S(Gap + width));
            return marker;
        }
    }

    /// <summary>On the plank, beside the player's money.</summary>
    private static FestWidgetTemplate MakeFest(WindowLayout window)
    {
        var plank = window.Layout.Title.Transform.Parent!.GetComponent<Widget>()!;
        int S(float units) => Theme.Scaled(plank, units);
        var holder = Theme.Area(plank, "Fest").Pin(WidgetPivot.Right, S(130), S(32), S(218));
        var fest = holder.SceneObject.AddComponent<FestWidgetTemplate>();
        fest.FestButton = Theme.Button<UIButtonAdv>(holder, "FestButton", "Fest", ThemeColors.Selection, size: 10);
        var button = fest.FestButton.GetComponent<Widget>()!.Fill();
        fest.FestButton.Label!.Fill(S(32), S(36), S(15), S(1));
        fest.FestIcon = Theme.Picture(button, "FestIcon", "Store/Sun", type: PictureType.Simple).Pin(WidgetPivot.Left, S(24), S(24), S(5), S(1));
        fest.FestTimer = Theme.Text(button, "FestTimer", "00:00:00", 12).Fill(S(32), S(36), S(4), S(14));
        fest.FestCoupons = Theme.Text(button, "FestCoupons", "0", 14, ThemeColors.TitleText).Pin(WidgetPivot.Right, S(34), S(24), S(3), S(1));
        return fest;
    }
}
