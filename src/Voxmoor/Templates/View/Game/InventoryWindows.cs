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
    private const float Slot = Slots.Side / TemplateUnits.Fine;

    /// <summary>Where nine slots have the whole window for themselves.</summary>
    private static float Large => DeviceInfo.Is4To3Screen ? 1 : 1.5f;

    [Template("View/Game/Windows/SurvivalInventory")]
    public static SceneObject SurvivalInventory()
    {
        var window = WindowLayout.Make("SurvivalInventory");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<SurvivalInventoryTemplate>();
        template.Template = window.Layout;

        var tools = Theme.Area(content, "Buttons").Left(S(118), S(10), S(10));
        template.ArmorButton = Tool("ArmorButton", "Shield", 0);
        template.CraftButton = Tool("CraftButton", "Edit", 1);
        template.RepairButton = Tool("RepairButton", "Gear", 2);
        template.EffectsButton = Tool("EffectsButton", "Mend", 3);
        template.SortButton = HudParts.Button<UIButtonAdv>(tools, "SortButton", "Sort", 56).Pin(WidgetPivot.BottomLeft, S(56), S(42))
            .GetComponent<UIButtonAdv>()!;
        template.TrashButton = HudParts.Button<UIButtonAdv>(tools, "TrashButton", "Trash", 56, ThemeColors.Negative)
            .Pin(WidgetPivot.BottomRight, S(56), S(42)).GetComponent<UIButtonAdv>()!;

        template.TrashButton.Selectable = true;
        template.TrashButton.SelectedColor = ThemeColors.Active;
        template.TrashButton.UnselectedColor = ThemeColors.Negative;

        var drop = Theme.Inset(content, "DropArea").Right(S(74), S(10), S(10));
        Theme.MakeTappable(drop);
        template.DropArea = drop.SceneObject;
        Theme.Icon(drop, "Icon", "Down", ThemeColors.FaintText).Pin(WidgetPivot.Center, S(28), S(28), 0, S(34));
        template.DropAreaLabel = Theme.Text(drop, "DropAreaLabel", "Drop", 12, ThemeColors.FaintText).Fill(S(4), S(4), S(10), S(150));

        var slots = Theme.Area(content, "Slots").Fill(S(136), S(92), S(10), S(10));
        template.HotbarGrid = Hotbar(slots, Large);
        template.Palette = Palette(slots, "Palette", Large * Slot + 12, 9, scale: Large);
        return window.Root.SceneObject;

        UIButtonAdv Tool(string name, string icon, int place)
        {
            var button = Theme.Button<UIButtonAdv>(tools, name, name, icon: icon, size: 14);
            button.GetComponent<Widget>()!.Top(S(42), 0, S(place * 47));
            return button;
        }
    }

    [Template("View/Game/Windows/CreativeInventory")]
    public static SceneObject CreativeInventory()
    {
        var window = WindowLayout.Make("CreativeInventory");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<CreativeInventoryTemplate>();
        template.Template = window.Layout;

        var filters = Theme.Area(content, "Filters").Left(S(50), S(10), S(10));
        template.AllFilterButton = Filter("AllFilterButton", "Search", 0);
        template.NatureFilterButton = Filter("NatureFilterButton", "Leaf", 1);
        template.ConstructionFilterButton = Filter("ConstructionFilterButton", "Home", 2);
        template.EquipmentFilterButton = Filter("EquipmentFilterButton", "Sword", 3);
        template.ItemsFilterButton = Filter("ItemsFilterButton", "Food", 4);

        var catalog = Theme.Area(content, "Catalog").Fill(S(66), S(10), S(10 + 2 * Slot + 32), S(8));
        template.SearchInput = Theme.Input<UIInputAdvanced>(catalog, "SearchInput", "Search");
        template.SearchInput.GetComponent<Widget>()!.Pin(WidgetPivot.TopRight, S(210), S(28));
        template.SearchInput.Label!.Fill(S(8), S(8), S(1), S(1));
        template.CatalogLabel = Theme.Text(catalog, "CatalogLabel", "", 16, ThemeColors.TitleText, WidgetPivot.Left)
            .Pin(WidgetPivot.TopLeft, S(260), S(28), S(4));
        template.CatalogPalette = Palette(catalog, "CatalogPalette", 0, 12, 32);

        var own = Theme.Area(content, "Own").Bottom(S(2 * Slot + 30), S(66), S(8));
        own.RightAnchor.Absolute = -S(10);
        template.InventoryLabel = Theme.Text(own, "InventoryLabel", "Inventory", 13, ThemeColors.FaintText, WidgetPivot.Left).Top(S(16), S(4));
        template.HotbarGrid = Hotbar(own);
        template.Palette = Palette(own, "Palette", Slot + 8, 12, 17);
        return window.Root.SceneObject;

        UIButtonAdv Filter(string name, string icon, int place)
        {
            var button = HudParts.Button<UIButtonAdv>(filters, name, icon, 46);
            button.Top(S(46), 0, S(place * 50));
            var filter = button.GetComponent<UIButtonAdv>()!;
            filter.Selectable = true;
            return filter;
        }
    }

    /// <summary>The player's hotbar along the lower edge.</summary>
    public static Grid Hotbar(Widget parent, float scale = 1)
    {
        int S(float units) => Theme.Scaled(parent, units);
        var line = Theme.Inset(parent, "HotbarLine").Bottom(S(scale * Slot + 6));
        var grid = Theme.Grid(line, "HotbarGrid", Slots.Side, Slots.Side, 9);
        (grid.Pivot, grid.Order) = (WidgetPivot.Center, ChildOrder.Alphabetic);
        grid.Transform.LocalScale *= scale;
        // The slots bring the depths of their template, and lie above the line.
        grid.SceneObject.AddComponent<Panel>().Depth = 40;
        return grid;
    }

    /// <summary>A grid of slots that scrolls. Offsets are interface units.</summary>
    public static PaletteTemplate Palette(Widget parent, string name, float bottom, int perLine, float top = 0, float scale = 1)
    {
        int S(float units) => Theme.Scaled(parent, units);
        var area = Theme.Area(parent, name, tappable: true).Fill(0, 0, S(bottom), S(top));
        var ground = Theme.Inset(area, "Ground").Fill();
        var scroll = Theme.Scroll(ground);
        // The panel gets as wide as its lines, around the middle.
        scroll.Panel.LeftAnchor.Set(0.5f, -S(scale * 160));
        scroll.Panel.RightAnchor.Set(0.5f, S(scale * 160));
        var container = scroll.SceneObject.Find("Container")!;
        var template = area.SceneObject.AddComponent<PaletteTemplate>();
        (template.Container, template.ScrollView, template.MaxCellsPerLine) = (area, scroll, perLine);
        template.Grid = Theme.Grid(container.Transform, "Grid", Slots.Side, Slots.Side, perLine);
        (template.Grid.Pivot, template.Grid.Order) = (WidgetPivot.Top, ChildOrder.Alphabetic);
        template.Grid.Transform.LocalScale *= scale;
        return template;
    }
}
