/*
 * Builds the survival and the creative inventory window as widget trees. Each method gets a frame
 * and a template component from WindowFrame.Typed, lays areas into the frame's content, stores the
 * parts in the template's fields and returns the window's scene object. Both take the player's
 * slots from SlotPanels.SplitBag, so the main slots and the hotbar are two grids here, not the
 * single one of SlotPanels.Bag.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>The windows with the player's things.</summary>
internal static class InventoryWindows
{
    /// <summary>Of the slots where they have the whole window for themselves.</summary>
    private const float Large = 1.58f;

    /// <summary>Of the slots below the catalogue.</summary>
    private const float Small = 0.85f;

    private const float FilterSide = 44;

    [Template("View/Game/Windows/SurvivalInventory")]
    public static SceneObject SurvivalInventory()
    {
        var window = WindowFrame.Typed("SurvivalInventory", out SurvivalInventoryTemplate template);
        var content = window.Content;
        // The width of zero is only a start, since both sides are tied to the margins right after.
        // The height is fixed and has to hold all rows: the bag alone takes 4 * 40 * 1.58 = 252.8
        // for slots, 14.06 for edges and hotbar gap, and two tight gaps.
        var page = Theme.Area(content, "Page").Pin(WidgetPivot.Left, 0, 400).FromLeft(Gaps.Margin).FromRight(Gaps.Margin);

        var tools = Theme.Area(page, "Buttons").Top(Heights.Button);
        template.ArmorButton = Tool("ArmorButton", "Shield", 0);
        template.CraftButton = Tool("CraftButton", "Pickaxe", 1);
        template.RepairButton = Tool("RepairButton", "Gear", 2);
        template.EffectsButton = Tool("EffectsButton", "Mend", 3);

        var slots = Theme.Area(page, "Slots").Top(SlotPanels.HeightOfBag(Large), from: Heights.Button + Gaps.Medium);
        (template.Palette, template.HotbarGrid) = SlotPanels.SplitBag(slots, Large);

        SlotPanels.Hint(page, LangResources.Survival.MoveHint).Bottom(34, from: Heights.Button + Gaps.Tight);
        var actions = Theme.Area(page, "Actions").Bottom(Heights.Button);
        // The row is shared out by fractions: sorting up to 0.28, the drop area up to 0.68, the
        // trash the rest. Each border stands in two calls, so both must change together.
        template.SortButton = Theme.Button(actions, "SortButton", LangResources.Survival.Sort, icon: "Sort", size: 13).Fill().Between(0, 0.28f);
        template.TrashButton = SlotPanels.Trash(actions, "TrashButton", LangResources.Survival.DeleteOwn).Fill().Between(0.68f, 1);
        var drop = Theme.Picture(actions, "DropArea", "Button", ThemeColors.Button).Fill().Between(0.28f, 0.68f);
        Theme.MakeTappable(drop);
        template.DropArea = drop.SceneObject;
        Theme.Icon(drop, "Icon", "Down").Pin(WidgetPivot.Left, Theme.IconSize, Theme.IconSize, Gaps.Margin, 1);
        template.DropAreaLabel = Theme.Text(drop, "DropAreaLabel", "Drop", 13).Inside(5, left: 32, top: 3);
        return window.SceneObject;

        // Gives each tool a quarter of the row: place 1 reaches from 0.25 to 0.5. The divisor must
        // stay a float, as whole numbers would give 0 for places 0 to 3.
        UIButtonAdv Tool(string name, string icon, int place) =>
            Theme.Button(tools, name, name, icon: icon, size: 15).Fill().Between(place / 4f, (place + 1) / 4f);
    }

    [Template("View/Game/Windows/CreativeInventory")]
    public static SceneObject CreativeInventory()
    {
        var window = WindowFrame.Typed("CreativeInventory", out CreativeInventoryTemplate template);
        var content = window.Content;

        var head = Theme.Area(content, "Filters").Top(FilterSide, Gaps.Medium, Gaps.Medium);
        template.AllFilterButton = Filter("AllFilterButton", "Search", 0);
        template.NatureFilterButton = Filter("NatureFilterButton", "Leaf", 1);
        template.ConstructionFilterButton = Filter("ConstructionFilterButton", "Home", 2);
        template.EquipmentFilterButton = Filter("EquipmentFilterButton", "Food", 3);
        template.ItemsFilterButton = Filter("ItemsFilterButton", "Gear", 4);

        // A group shows its name where the whole catalogue shows the search field.
        const float afterFilters = 5 * (FilterSide + Gaps.Tight) + Gaps.Tight;
        template.CatalogLabel = Theme.Text(head, "CatalogLabel", "", 16, ThemeColors.TitleText, WidgetPivot.Left).Fill(left: afterFilters);
        template.SearchInput = Theme.Input(head, "SearchInput", "Search").Pin(WidgetPivot.Left, 240, Heights.Field, afterFilters);

        // Keeps the bag's height free below, with one medium gap under the bag and one above it.
        // The scale must be the one that Own and SplitBag get, or the catalogue no longer ends
        // where the bag begins.
        var catalog = Theme.Area(content, "Catalog")
            .Inside(Gaps.Medium, bottom: SlotPanels.HeightOfBag(Small) + 2 * Gaps.Medium, top: FilterSide + Gaps.Medium + Gaps.Tight);
        template.CatalogPalette = SlotPanels.Palette(catalog, "CatalogPalette", 40);
        template.CatalogPalette.KeepsPlace = true;

        (template.Palette, template.HotbarGrid) = SlotPanels.SplitBag(SlotPanels.Own(content, out var side, Small), Small);
        template.InventoryLabel = SlotPanels.Heading(side, "InventoryLabel");
        SlotPanels.Hint(side, LangResources.Survival.CatalogHint).Inside(Gaps.Small, top: Heights.Caption);
        return window.SceneObject;

        // Tabs step by their side and a tight gap, so place 3 starts at 132 plus three tight gaps.
        // The constant afterFilters counts five such steps; a sixth tab has to be added there,
        // too.
        UIButtonAdv Filter(string name, string icon, int place) => SlotPanels.Tab(head, name, icon).Left(FilterSide, from: place * (FilterSide + Gaps.Tight));
    }
}
