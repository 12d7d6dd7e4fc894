using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.BlockEntities.Brewing;
using Voxmoor.Module.Map.BlockEntities.FurnaceEntity;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>The windows of blocks with something in them: what is inside above, the player's things below.</summary>
internal static class BlockWindows
{
    /// <summary>Of a slot that stands alone, in template units.</summary>
    private const int LargeSlot = 180;

    /// <summary>Twelve of these slots are as wide as a window.</summary>
    public const float OwnScale = 1.2f;

    /// <summary>Of the buttons beside two grids.</summary>
    private const float ToolsWidth = 88;

    /// <summary>Three lines of the player's slots, with their edges.</summary>
    public const float OwnHeight = 3 * 40 * OwnScale + 18;

    [Template("View/Game/Windows/FurnaceWindow")]
    public static SceneObject Furnace()
    {
        var window = WindowLayout.Make("FurnaceWindow");
        int S(float units) => Theme.Scaled(window.Root, units);
        var template = window.Root.SceneObject.AddComponent<FurnaceWindowTemplate>();
        template.Template = window.Layout;
        template.Palette = Own(window.Content);

        var parts = Workplace(window.Content);
        template.SlotsParent = parts.SceneObject;
        template.FurnaceSlots = [Slot("Ingredient", -120, 52), Slot("Fuel", -120, -52), Slot("Result", 110, 0)];
        Progress("BurningGround", "Flame", ThemeColors.Disabled, -120, 0, 30);
        template.BurningProgress = Fill(Progress("BurningProgress", "Flame", null, -120, 0, 30), FillDirection.Vertical);
        Progress("CookingGround", "Arrow", ThemeColors.Disabled, -5, 0, 70);
        template.CookingProgress = Fill(Progress("CookingProgress", "Arrow", ThemeColors.Accent, -5, 0, 70), FillDirection.Horizontal);
        template.Description = Description(window.Content);
        parts.SceneObject.SetActive(false);
        return window.Root.SceneObject;

        InventorySlotTemplate Slot(string name, float x, float y) => Place(Slots.Make<InventorySlotTemplate>(parts, name, LargeSlot), parts, x, y);

        Sprite Progress(string name, string icon, Color? color, float x, float y, float side) =>
            Theme.Icon(parts, name, icon, color).Depth(parts.Depth + (name.EndsWith("Ground", StringComparison.Ordinal) ? 1 : 2))
                .Pin(WidgetPivot.Center, S(side), S(side), S(x), S(y));
    }

    [Template("View/Game/Windows/BrewingStandWindow")]
    public static SceneObject BrewingStand()
    {
        var window = WindowLayout.Make("BrewingStandWindow");
        int S(float units) => Theme.Scaled(window.Root, units);
        var template = window.Root.SceneObject.AddComponent<BrewingStandWindowTemplate>();
        template.Template = window.Layout;
        template.Palette = Own(window.Content);

        var parts = Workplace(window.Content);
        template.SlotsParent = parts.SceneObject;
        template.StandSlots = [Slot("Ingredient", 0, 52, "Inventory/Ingredient"), Slot("Bottle1", -70, -46, "Inventory/Bottle"), Slot("Bottle2", 0,
            -46, "Inventory/Bottle"),
            Slot("Bottle3", 70, -46, "Inventory/Bottle"), Slot("Fuel", -170, 52, "Inventory/Fuel")];

        // Fuel flows from its slot to the ingredient.
        var pipe = Theme.Picture(parts, "Pipe", "Track").Pin(WidgetPivot.Center, S(104), S(14), -S(85), S(52));
        template.PipeProgress = Fill(Theme.Picture(pipe, "PipeProgress", "White", ThemeColors.Selection, PictureType.Filled).Fill(S(3), S(3), S(3), S(3)),
            FillDirection.Horizontal);
        template.PipeFrame = Theme.Picture(pipe, "PipeFrame", "Outline", ThemeColors.Accent).Depth(pipe.Depth + 2).Fill().SceneObject;
        Icon("BubbleGround", "Bubbles", ThemeColors.Disabled, 60, 52, 1);
        template.BubbleProgress = Fill(Icon("BubbleProgress", "Bubbles", null, 60, 52, 2), FillDirection.Vertical);
        Icon("BrewingGround", "Down", ThemeColors.Disabled, 106, 52, 1);
        template.BrewingProgress = Fill(Icon("BrewingProgress", "Down", ThemeColors.Accent, 106, 52, 2), FillDirection.Vertical);
        template.BrewingProgress.InvertFill = true;
        template.Description = Description(window.Content);
        parts.SceneObject.SetActive(false);
        return window.Root.SceneObject;

        IconSlotTemplate Slot(string name, float x, float y, string icon)
        {
            var slot = Place(Slots.Make<IconSlotTemplate>(parts, name, LargeSlot), parts, x, y);
            SetIcon(slot, icon);
            return slot;
        }

        Sprite Icon(string name, string icon, Color? color, float x, float y, int above) =>
            Theme.Icon(parts, name, icon, color).Depth(parts.Depth + above).Pin(WidgetPivot.Center, S(38), S(38), S(x), S(y));
    }

    [Template("View/Game/Windows/PaletteBlockEntity")]
    public static SceneObject PaletteBlockEntity() => Chest("PaletteBlockEntity", out PaletteBlockEntityTemplate _).Root.SceneObject;

    [Template("View/Game/Windows/PrivateChest")]
    public static SceneObject PrivateChest()
    {
        var window = Chest("PrivateChest", out PrivateChestTemplate template);
        int S(float units) => Theme.Scaled(window.Root, units);
        var tools = template.BlockTrashButton.Transform.Parent!.GetComponent<Widget>()!;

        template.BuyAllSlotsButton = Buy("BuyAllSlotsButton", 0, out var allPrice, out var allIcon);
        (template.BuyAllSlotsPriceLabel, template.BuyAllSlotsCurrencyIcon) = (allPrice, allIcon);
        template.BuySlotsButton = Buy("BuySlotsButton", 61, out var price, out var icon);
        (template.BuySlotsPriceLabel, template.BuySlotsCurrencyIcon) = (price, icon);
        template.BonusIcon = Theme.Icon(template.BuySlotsButton, "BonusIcon", "Gift").Pin(WidgetPivot.TopRight, S(18), S(18), S(5), S(7)).SceneObject;
        template.ChestTrashButtonWidget = template.BlockTrashButton.Widget();
        return window.Root.SceneObject;

        UIButtonAdv Buy(string name, float above, out Label priceLabel, out Sprite currency)
        {
            var button = Theme.Button<UIButtonAdv>(tools, name, name, ThemeColors.Positive, size: 12);
            var ground = button.Widget().Bottom(S(56), 0, S(above));
            var label = button.Label!.Fill(S(5), S(2), S(24), S(3));
            label.MaxLineCount = 2;
            // The caption ends at the picture.
            label.RightAnchor.Relative = 0;
            currency = Theme.Icon(ground, "CurrencyIcon", "Coin").Pin(WidgetPivot.BottomRight, S(15), S(15), S(7), S(8));
            label.RightAnchor.Target = currency.Transform;
            priceLabel = Theme.Text(ground, "PriceLabel", "0", 14, ThemeColors.Accent, WidgetPivot.Right)
                .Pin(WidgetPivot.BottomRight, S(62), S(18), S(25), S(7));
            return button;
        }
    }

    /// <summary>Two grids, each with its tools on the right.</summary>
    private static WindowLayout Chest<T>(string name, out T template) where T : PaletteBlockEntityTemplate, new()
    {
        var window = WindowLayout.Make(name);
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        template = window.Root.SceneObject.AddComponent<T>();
        template.Template = window.Layout;
        const float below = 3 * 40 + 40;

        var chest = Theme.Area(content, "Block").Fill(S(10), S(ToolsWidth + 20), S(below + 14), S(8));
        template.BlockEntityLabel = Theme.Text(chest, "BlockEntityLabel", "Chest", 15, ThemeColors.TitleText, WidgetPivot.Left).Top(S(18), S(4));
        template.BlockEntityPalette = InventoryWindows.Palette(chest, "BlockEntityPalette", 0, 10, 21);
        var tools = Theme.Area(content, "BlockTools").Right(S(ToolsWidth), 0, S(10));
        (tools.BottomAnchor.Absolute, tools.TopAnchor.Absolute) = (S(below + 14), -S(29));
        template.TakeAllButton = HudParts.Button<UIButtonAdv>(tools, "TakeAllButton", "Down", 42, ThemeColors.Positive)
            .Pin(WidgetPivot.TopLeft, S(42), S(42)).GetComponent<UIButtonAdv>()!;
        template.SortButton = HudParts.Button<UIButtonAdv>(tools, "SortButton", "Sort", 42).Pin(WidgetPivot.TopRight, S(42), S(42))
            .GetComponent<UIButtonAdv>()!;
        template.BlockTrashButton = Trash(tools, "BlockTrashButton");

        var own = Theme.Area(content, "Own").Bottom(S(below), 0, S(8));
        (own.LeftAnchor.Absolute, own.RightAnchor.Absolute) = (S(10), -S(ToolsWidth + 20));
        template.InventoryLabel = Theme.Text(own, "InventoryLabel", "Inventory", 15, ThemeColors.TitleText, WidgetPivot.Left).Top(S(18), S(4));
        template.Palette = InventoryWindows.Palette(own, "Palette", 0, 12, 21);
        var ownTools = Theme.Area(content, "OwnTools").Right(S(ToolsWidth), 0, S(10));
        (ownTools.BottomAnchor.Absolute, ownTools.TopAnchor.Target) = (S(8), content.Transform);
        ownTools.TopAnchor.Set(0, S(below - 13));
        template.ArmorButton = HudParts.Button<UIButtonAdv>(ownTools, "ArmorButton", "Shield", ToolsWidth).Top(S(42)).GetComponent<UIButtonAdv>()!;
        ResizeIcon(template.ArmorButton, S(26));
        template.InventoryTrashButton = Trash(ownTools, "InventoryTrashButton");
        return window;

        UIButtonAdv Trash(Widget parent, string trash)
        {
            var button = HudParts.Button<UIButtonAdv>(parent, trash, "Trash", ToolsWidth, ThemeColors.Negative).Bottom(S(42)).GetComponent<UIButtonAdv>()!;
            ResizeIcon(button, S(26));
            (button.Selectable, button.SelectedColor) = (true, ThemeColors.Accent);
            return button;
        }
    }

    public static void ResizeIcon(UIButtonAdv button, int side) =>
        button.SceneObject.Find("Icon")!.GetComponent<Widget>()!.Pin(WidgetPivot.Center, side, side, 0, side / 16);

    /// <summary>The player's slots along the lower edge of a window.</summary>
    public static PaletteTemplate Own(Widget content)
    {
        int S(float units) => Theme.Scaled(content, units);
        var own = Theme.Area(content, "Own").Bottom(S(OwnHeight), S(8), S(8));
        return InventoryWindows.Palette(own, "Palette", 0, 12, scale: OwnScale);
    }

    /// <summary>Puts a slot at a distance from the middle of its parent.</summary>
    public static T Place<T>(T slot, Widget parent, float x, float y) where T : InventorySlotTemplate
    {
        slot.Background.Pin(WidgetPivot.Center, slot.Background.Width, slot.Background.Height, Theme.Scaled(parent, x), Theme.Scaled(parent, y))
            .RaisedTo(parent.Depth + 3);
        return slot;
    }

    public static void SetIcon(IconSlotTemplate slot, string icon)
    {
        if (!ThemeArt.Atlas.Has(icon))
            return;
        (slot.Icon.SpriteName, slot.Icon.Color) = (icon, Color.White);
    }

    private static Widget Workplace(Widget content)
    {
        int S(float units) => Theme.Scaled(content, units);
        var ground = Theme.Inset(content, "Workplace").Fill(S(8), S(8), S(OwnHeight + 16), S(8));
        return Theme.Area(ground, "Slots").Fill(0, 0, S(24));
    }

    private static Label Description(Widget content)
    {
        int S(float units) => Theme.Scaled(content, units);
        return Theme.Text(content, "Description", "", 14, ThemeColors.FaintText).Depth(content.Depth + 3).Bottom(S(24), S(16), S(OwnHeight + 20));
    }

    private static Sprite Fill(Sprite sprite, FillDirection direction)
    {
        (sprite.Type, sprite.FillDirection, sprite.FillAmount) = (PictureType.Filled, direction, 0);
        return sprite;
    }
}
