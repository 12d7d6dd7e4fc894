using GameEngine.Maths;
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
    /// <summary>Of a slot that stands alone.</summary>
    private const float LargeSlot = 56.25f;

    /// <summary>Twelve of these slots are as wide as a window.</summary>
    public const float OwnScale = 1.2f;

    /// <summary>Of the buttons beside two grids.</summary>
    private const float ToolsWidth = 88;

    /// <summary>Three lines of the player's slots, with their edges.</summary>
    public const float OwnHeight = 3 * 40 * OwnScale + 18;

    [Template("View/Game/Windows/FurnaceWindow")]
    public static SceneObject Furnace()
    {
        var window = WindowFrame.Typed("FurnaceWindow", out FurnaceWindowTemplate template);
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
        return window.SceneObject;

        InventorySlotTemplate Slot(string name, float x, float y) => Place(Slots.Make<InventorySlotTemplate>(parts, name, LargeSlot), parts, x, y);

        Sprite Progress(string name, string icon, Color? color, float x, float y, float side) =>
            Theme.Icon(parts, name, icon, color).Depth(parts.Depth + (name.EndsWith("Ground", StringComparison.Ordinal) ? 1 : 2))
                .Pin(WidgetPivot.Center, side, side, x, y);
    }

    [Template("View/Game/Windows/BrewingStandWindow")]
    public static SceneObject BrewingStand()
    {
        var window = WindowFrame.Typed("BrewingStandWindow", out BrewingStandWindowTemplate template);
        template.Palette = Own(window.Content);

        var parts = Workplace(window.Content);
        template.SlotsParent = parts.SceneObject;
        template.StandSlots =
            [Slot("Ingredient", 0, 52, "Inventory/Ingredient"), Slot("Bottle1", -70, -46, "Inventory/Bottle"), Slot("Bottle2", 0, -46, "Inventory/Bottle"),
            Slot("Bottle3", 70, -46, "Inventory/Bottle"), Slot("Fuel", -170, 52, "Inventory/Fuel")];

        // Fuel flows from its slot to the ingredient.
        var pipe = Theme.Picture(parts, "Pipe", "Track").Pin(WidgetPivot.Center, 104, 14, -85, 52);
        template.PipeProgress =
            Fill(Theme.Picture(pipe, "PipeProgress", "White", ThemeColors.Selection, PictureType.Filled).Inside(3), FillDirection.Horizontal);
        template.PipeFrame = Theme.Picture(pipe, "PipeFrame", "Outline", ThemeColors.Accent).Depth(pipe.Depth + 2).Fill().SceneObject;
        Icon("BubbleGround", "Bubbles", ThemeColors.Disabled, 60, 52, 1);
        template.BubbleProgress = Fill(Icon("BubbleProgress", "Bubbles", null, 60, 52, 2), FillDirection.Vertical);
        Icon("BrewingGround", "Down", ThemeColors.Disabled, 106, 52, 1);
        template.BrewingProgress = Fill(Icon("BrewingProgress", "Down", ThemeColors.Accent, 106, 52, 2), FillDirection.Vertical);
        template.BrewingProgress.InvertFill = true;
        template.Description = Description(window.Content);
        parts.SceneObject.SetActive(false);
        return window.SceneObject;

        IconSlotTemplate Slot(string name, float x, float y, string icon)
        {
            var slot = Place(Slots.Make<IconSlotTemplate>(parts, name, LargeSlot), parts, x, y);
            SetIcon(slot, icon);
            return slot;
        }

        Sprite Icon(string name, string icon, Color? color, float x, float y, int above) =>
            Theme.Icon(parts, name, icon, color).Depth(parts.Depth + above).Pin(WidgetPivot.Center, 38, 38, x, y);
    }

    [Template("View/Game/Windows/PaletteBlockEntity")]
    public static SceneObject PaletteBlockEntity() => Chest("PaletteBlockEntity", out PaletteBlockEntityTemplate _).SceneObject;

    [Template("View/Game/Windows/PrivateChest")]
    public static SceneObject PrivateChest()
    {
        var window = Chest("PrivateChest", out PrivateChestTemplate template);
        var tools = template.BlockTrashButton.Transform.Parent!.Widget();

        template.BuyAllSlotsButton = Buy("BuyAllSlotsButton", 0, out var allPrice, out var allIcon);
        (template.BuyAllSlotsPriceLabel, template.BuyAllSlotsCurrencyIcon) = (allPrice, allIcon);
        template.BuySlotsButton = Buy("BuySlotsButton", 61, out var price, out var icon);
        (template.BuySlotsPriceLabel, template.BuySlotsCurrencyIcon) = (price, icon);
        template.BonusIcon = Theme.Icon(template.BuySlotsButton, "BonusIcon", "Gift").Pin(WidgetPivot.TopRight, 18, 18, 5, 7).SceneObject;
        template.ChestTrashButtonWidget = template.BlockTrashButton.Widget();
        return window.SceneObject;

        UIButtonAdv Buy(string name, float above, out Label priceLabel, out Sprite currency)
        {
            var button = Theme.Button(tools, name, name, ThemeColors.Positive, size: 12);
            var ground = button.Widget().Bottom(56, from: above);
            var label = button.Label!.Fill(left: 5, right: 2, bottom: 24, top: 3);
            label.MaxLineCount = 2;
            // The caption ends at the picture.
            label.RightAnchor.Relative = 0;
            currency = Theme.Icon(ground, "CurrencyIcon", "Coin").Pin(WidgetPivot.BottomRight, 15, 15, 7, 8);
            label.RightAnchor.Target = currency.Transform;
            priceLabel = Theme.Text(ground, "PriceLabel", "0", 14, ThemeColors.Accent, WidgetPivot.Right).Pin(WidgetPivot.BottomRight, 62, 18, 25, 7);
            return button;
        }
    }

    /// <summary>Two grids, each with its tools on the right.</summary>
    private static WindowFrame Chest<T>(string name, out T template) where T : PaletteBlockEntityTemplate, new()
    {
        var window = WindowFrame.Typed(name, out template);
        var content = window.Content;
        const float below = 3 * 40 + 40;

        var chest = Theme.Area(content, "Block").Fill(left: Gaps.Margin, right: ToolsWidth + 20, bottom: below + 14, top: Gaps.Medium);
        template.BlockEntityLabel = Theme.Text(chest, "BlockEntityLabel", "Chest", 15, ThemeColors.TitleText, WidgetPivot.Left).Top(18, Gaps.Tight);
        template.BlockEntityPalette = InventoryWindows.Palette(chest, "BlockEntityPalette", 0, 10, 21);
        var tools = Theme.Area(content, "BlockTools").Right(ToolsWidth, from: Gaps.Margin).FromBottom(below + 14).FromTop(29);
        template.TakeAllButton = Theme.Button(tools, "TakeAllButton", "", ThemeColors.Positive, "Down").Square(42).Pin(WidgetPivot.TopLeft, 42, 42);
        template.SortButton = Theme.Button(tools, "SortButton", "", ThemeColors.Sheer, "Sort").Square(42).Pin(WidgetPivot.TopRight, 42, 42);
        template.BlockTrashButton = Trash(tools, "BlockTrashButton");

        var own = Theme.Area(content, "Own").Bottom(below, from: Gaps.Medium).FromLeft(10).FromRight(ToolsWidth + 20);
        template.InventoryLabel = Theme.Text(own, "InventoryLabel", "Inventory", 15, ThemeColors.TitleText, WidgetPivot.Left).Top(18, Gaps.Tight);
        template.Palette = InventoryWindows.Palette(own, "Palette", 0, 12, 21);
        var ownTools = Theme.Area(content, "OwnTools").Right(ToolsWidth, from: Gaps.Margin).FromBottom(8);
        ownTools.TopAnchor.Target = content.Transform;
        ownTools.TopAt(0, below - 13);
        template.ArmorButton = Theme.Button(ownTools, "ArmorButton", "", ThemeColors.Sheer, "Shield").Square(ToolsWidth).Top(42);
        template.ArmorButton.IconSized(26);
        template.InventoryTrashButton = Trash(ownTools, "InventoryTrashButton");
        return window;

        UIButtonAdv Trash(Widget parent, string trash)
        {
            var button = Theme.Button(parent, trash, "", ThemeColors.Negative, "Trash").Square(ToolsWidth).Bottom(42);
            button.IconSized(26);
            (button.Selectable, button.SelectedColor) = (true, ThemeColors.Accent);
            return button;
        }
    }

    /// <summary>The player's slots along the lower edge of a window.</summary>
    public static PaletteTemplate Own(Widget content)
    {
        var own = Theme.Area(content, "Own").Bottom(OwnHeight, Gaps.Medium, Gaps.Medium);
        return InventoryWindows.Palette(own, "Palette", 0, 12, scale: OwnScale);
    }

    /// <summary>Puts a slot at a distance from the middle of its parent.</summary>
    public static T Place<T>(T slot, Widget parent, float x, float y) where T : InventorySlotTemplate
    {
        var side = slot.Background.Width / TemplateUnits.Fine;
        slot.Background.Pin(WidgetPivot.Center, side, side, x, y).RaisedTo(parent.Depth + 3);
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
        var ground = Theme.Inset(content, "Workplace").Inside(Gaps.Medium, bottom: OwnHeight + 16);
        return Theme.Area(ground, "Slots").Fill(bottom: 24);
    }

    private static Label Description(Widget content) =>
        Theme.Text(content, "Description", "", 14, ThemeColors.FaintText).Depth(content.Depth + 3).Bottom(24, Gaps.Wide, OwnHeight + 20);

    private static Sprite Fill(Sprite sprite, FillDirection direction)
    {
        (sprite.Type, sprite.FillDirection, sprite.FillAmount) = (PictureType.Filled, direction, 0);
        return sprite;
    }
}
