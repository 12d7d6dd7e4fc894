using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.DropDown;

namespace Voxmoor.Templates.View.Shared;

/// <summary>Drop-downs and their items. A drop-down is put into a window with <see cref="Make"/>; items are templates of their own.</summary>
internal static class DropDowns
{
    /// <summary>The window's depths that the open list takes.</summary>
    private const int ListDepth = 60;

    /// <summary>A button with its list, whose height here is the most that it can have. It is placed like any widget.</summary>
    public static Widget Make(Component parent, string name, float listHeight, bool arrow = true, bool icon = false)
    {
        var button = Theme.Button(parent, name, name).Widget();
        var caption = button.SceneObject.Find("Label")!.GetComponent<Label>()!;
        caption.FromRight(28);
        if (arrow)
            Theme.Icon(button, "Arrow", "Down").Pin(WidgetPivot.Right, 17, 17, 8, 1);
        if (icon)
        {
            Theme.Icon(button, "Icon", "Info").Pin(WidgetPivot.Left, 17, 17, 8, 1);
            caption.FromLeft(30);
        }

        AddList(button, listHeight);
        return button;
    }

    /// <summary>Adds the list to a button that has a look of its own.</summary>
    public static DropDownTemplate AddList(Widget button, float listHeight, float width = 0)
    {
        var panel = new SceneObject("Items", button.SceneObject).AddComponent<Panel>();
        panel.Depth = ListDepth;
        var ground = Theme.Frame(panel);
        ground.High(listHeight);
        // The view hangs the upper and the lower edge on the button's own.
        ground.LeftAt(button, 0).RightAt(button, width > 0 ? 0 : 1, width).BottomAt(button, 0, -listHeight).TopAt(button, 0);
        Theme.MakeTappable(ground);
        var grey = Theme.Area(ground, "Grey").Inside(3);
        // The view takes room for six times this distance around the items.
        var light = Theme.Inset(grey, "LightGrey").Inside(2);
        var list = new SceneObject("List", light.SceneObject).AddComponent<Panel>();
        list.Depth = ListDepth + 1;
        list.FillOf(light);
        // A list that is longer than its frame scrolls.
        list.Clipping = PanelClipping.Clip;
        var scroll = list.SceneObject.AddComponent<ScrollView>();
        (scroll.Movement, scroll.ContentPivot) = (ScrollMovement.Vertical, WidgetPivot.Top);
        var barLayer = Theme.Group(ground, "Bar").AddComponent<Panel>();
        barLayer.Depth = ListDepth + 2;
        scroll.VerticalScrollBar = Theme.ScrollBar(barLayer).FillOf(ground, right: 2, bottom: 5, top: 5).LeftAt(1, -9);
        panel.SceneObject.SetActive(false);

        var template = button.SceneObject.AddComponent<DropDownTemplate>();
        template.Background = ground;
        template.Button = button.GetComponent<UIButtonAdv>()!;
        template.ItemUIPanel = panel;
        template.LightGreyBackground = light;
        template.Panel = list;
        return template;
    }

    [Template("View/Shared/DropDown/DropDownItem")]
    [Template("View/Shared/DropDown/StringDropDownItem")]
    public static SceneObject StringDropDownItem() => Item("StringDropDownItem", 10).SceneObject;

    /// <summary>For lists in windows that are drawn in fine units.</summary>
    [Template("View/Shared/DropDown/FineDropDownItem")]
    public static SceneObject FineDropDownItem() => Item("FineDropDownItem", 10, TemplateUnits.Fine).SceneObject;

    [Template("View/Shared/DropDown/DropDownPriceItem")]
    public static SceneObject DropDownPriceItem()
    {
        var root = Item("DropDownPriceItem", 10);
        var price = Theme.Area(root, "Price").Pin(WidgetPivot.Right, 80, 24, 26);
        Theme.Icon(price, "Icon", "Coin").Pin(WidgetPivot.Right, 17, 17);
        Theme.Text(price, "Label", "100", 14, ThemeColors.Accent, WidgetPivot.Right).Fill(right: 22);
        var name = root.SceneObject.Find("NameLabel")!.GetComponent<Label>()!;
        name.RightAt(price, 0, -6);
        return root.SceneObject;
    }

    [Template("View/Shared/DropDown/SpawnZoneDropDownItem")]
    public static SceneObject SpawnZoneDropDownItem() => WithIcon("SpawnZoneDropDownItem", TemplateUnits.Plain).SceneObject;

    /// <summary>For the drop-downs of the HUD, which are drawn in fine units.</summary>
    [Template("View/Shared/DropDown/HUDDropDownItem")]
    public static SceneObject HudDropDownItem()
    {
        var root = WithIcon("HUDDropDownItem", TemplateUnits.Fine);
        Theme.Picture(root, "Notification", "Dot", ThemeColors.Negative.Lighter(1.3f), PictureType.Simple).Pin(WidgetPivot.TopRight, 12, 12, 3, 3);
        return root.SceneObject;
    }

    private static Widget WithIcon(string name, float units)
    {
        var root = Item(name, 34, units);
        Theme.Picture(root, "Icon", "Icon/Info", type: PictureType.Simple).Pin(WidgetPivot.Left, 20, 20, 8, 1);
        return root;
    }

    private static Widget Item(string name, float left, float units = TemplateUnits.Plain)
    {
        var row = ListItems.Row(name, 200, 30, units);
        var label = Theme.Text(row, "NameLabel", "Name", align: WidgetPivot.Left).Fill(left: left, right: 26, bottom: 3, top: 2);
        label.MaxLineCount = 1;
        Theme.Icon(row, "Selection", "Check", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Right, 17, 17, 6, 1).Enabled = false;
        // The list stretches the item across itself.
        row.LeftAt(0, 1).RightAt(1, -1);
        return row;
    }
}
