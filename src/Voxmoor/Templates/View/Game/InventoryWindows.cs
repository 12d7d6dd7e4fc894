using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>The windows with the player's things.</summary>
internal static class InventoryWindows
{
    private const float Slot = Slots.Side;

    /// <summary>Where nine slots have the whole window for themselves.</summary>
    private static float Large => DeviceInfo.Is4To3Screen ? 1 : 1.5f;

    [Template("View/Game/Windows/SurvivalInventory")]
    public static SceneObject SurvivalInventory()
    {
        var window = WindowFrame.Typed("SurvivalInventory", out SurvivalInventoryTemplate template);
        var content = window.Content;

        var tools = Theme.Area(content, "Buttons").Left(118, Gaps.Margin, Gaps.Margin);
        template.ArmorButton = Tool("ArmorButton", "Shield", 0);
        template.CraftButton = Tool("CraftButton", "Edit", 1);
        template.RepairButton = Tool("RepairButton", "Gear", 2);
        template.EffectsButton = Tool("EffectsButton", "Mend", 3);
        template.SortButton = Theme.Button(tools, "SortButton", "", ThemeColors.Sheer, "Sort").Square(56).Pin(WidgetPivot.BottomLeft, 56, 42);
        template.TrashButton = Theme.Button(tools, "TrashButton", "", ThemeColors.Negative, "Trash").Square(56).Pin(WidgetPivot.BottomRight, 56, 42);

        template.TrashButton.Selectable = true;
        template.TrashButton.SelectedColor = ThemeColors.Active;
        template.TrashButton.UnselectedColor = ThemeColors.Negative;

        var drop = Theme.Inset(content, "DropArea").Right(74, Gaps.Margin, Gaps.Margin);
        Theme.MakeTappable(drop);
        template.DropArea = drop.SceneObject;
        Theme.Icon(drop, "Icon", "Down", ThemeColors.FaintText).Pin(WidgetPivot.Center, 28, 28, 0, 34);
        template.DropAreaLabel = Theme.Text(drop, "DropAreaLabel", "Drop", 12, ThemeColors.FaintText).Inside(Gaps.Tight, bottom: 10, top: 150);

        var slots = Theme.Area(content, "Slots").Inside(Gaps.Margin, left: 136, right: 92);
        template.HotbarGrid = Hotbar(slots, Large);
        template.Palette = Palette(slots, "Palette", Large * Slot + 12, 9, scale: Large);
        return window.SceneObject;

        UIButtonAdv Tool(string name, string icon, int place) =>
            Theme.Button(tools, name, name, icon: icon, size: 14).Top(42, from: place * 47);
    }

    [Template("View/Game/Windows/CreativeInventory")]
    public static SceneObject CreativeInventory()
    {
        var window = WindowFrame.Typed("CreativeInventory", out CreativeInventoryTemplate template);
        var content = window.Content;

        var filters = Theme.Area(content, "Filters").Left(50, Gaps.Margin, Gaps.Margin);
        template.AllFilterButton = Filter("AllFilterButton", "Search", 0);
        template.NatureFilterButton = Filter("NatureFilterButton", "Leaf", 1);
        template.ConstructionFilterButton = Filter("ConstructionFilterButton", "Home", 2);
        template.EquipmentFilterButton = Filter("EquipmentFilterButton", "Sword", 3);
        template.ItemsFilterButton = Filter("ItemsFilterButton", "Food", 4);

        var catalog = Theme.Area(content, "Catalog").Fill(left: 66, right: Gaps.Margin, bottom: 10 + 2 * Slot + 32, top: Gaps.Medium);
        template.SearchInput = Theme.Input(catalog, "SearchInput", "Search").Pin(WidgetPivot.TopRight, 210, 28);
        template.SearchInput.Label!.Inside(Gaps.Medium, bottom: 1, top: 1);
        template.CatalogLabel = Theme.Text(catalog, "CatalogLabel", "", 16, ThemeColors.TitleText, WidgetPivot.Left).Pin(WidgetPivot.TopLeft, 260, 28, 4);
        template.CatalogPalette = Palette(catalog, "CatalogPalette", 0, 12, 32);

        var own = Theme.Area(content, "Own").Bottom(2 * Slot + 30, 66, Gaps.Medium).FromRight(10);
        template.InventoryLabel = Theme.Text(own, "InventoryLabel", "Inventory", 13, ThemeColors.FaintText, WidgetPivot.Left).Top(16, Gaps.Tight);
        template.HotbarGrid = Hotbar(own);
        template.Palette = Palette(own, "Palette", Slot + 8, 12, 17);
        return window.SceneObject;

        UIButtonAdv Filter(string name, string icon, int place)
        {
            var button = Theme.Button(filters, name, "", ThemeColors.Sheer, icon).Square(46);
            button.Top(46, from: place * 50);
            var filter = button.GetComponent<UIButtonAdv>()!;
            filter.Selectable = true;
            return filter;
        }
    }

    /// <summary>The player's hotbar along the lower edge.</summary>
    public static Grid Hotbar(Widget parent, float scale = 1)
    {
        var line = Theme.Inset(parent, "HotbarLine").Bottom(scale * Slot + 6);
        var grid = Theme.Grid(line, "HotbarGrid", Slots.Side, Slots.Side, 9);
        (grid.Pivot, grid.Order) = (WidgetPivot.Center, ChildOrder.Alphabetic);
        grid.Transform.LocalScale *= scale;
        // The slots bring the depths of their template, and lie above the line.
        grid.SceneObject.AddComponent<Panel>().Depth = 40;
        return grid;
    }

    /// <summary>A grid of slots that scrolls.</summary>
    public static PaletteTemplate Palette(Widget parent, string name, float bottom, int perLine, float top = 0, float scale = 1)
    {
        var area = Theme.Area(parent, name, tappable: true).Fill(bottom: bottom, top: top);
        var ground = Theme.Inset(area, "Ground").Fill();
        var scroll = Theme.Scroll(ground);
        // The panel gets as wide as its lines, around the middle.
        scroll.Panel.LeftAt(0.5f, -(scale * 160)).RightAt(0.5f, scale * 160);
        var container = scroll.SceneObject.Find("Container")!;
        var template = area.SceneObject.AddComponent<PaletteTemplate>();
        (template.Container, template.ScrollView, template.MaxCellsPerLine) = (area, scroll, perLine);
        template.Grid = Theme.Grid(container.Transform, "Grid", Slots.Side, Slots.Side, perLine);
        (template.Grid.Pivot, template.Grid.Order) = (WidgetPivot.Top, ChildOrder.Alphabetic);
        template.Grid.Transform.LocalScale *= scale;
        return template;
    }
}
