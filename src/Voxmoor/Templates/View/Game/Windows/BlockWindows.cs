/*
 * Builds the windows of furnace, brewing stand and chests as scene objects. Each public method
 * gets a WindowFrame and a typed template from WindowFrame.Typed, lays widgets out in the frame's
 * content, stores those that change later in the template and returns the frame's scene object.
 * Furnace and brewing stand share Workplace, Description and Fill, and start with their slots
 * hidden. Both chests go through Chest, and the private one then adds its offers to the tool
 * column that Chest made.
 */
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
    /// <summary>
    /// Height of the buttons at the ends of both tool columns. The hint between the player's
    /// buttons is inset by it, so a change here moves the hint along.
    /// </summary>
    private const float ToolHeight = 32;

    /// <summary>Of the buttons that sell slots; the private chest's view counts on it.</summary>
    private const float OfferHeight = 56;

    /// <summary>
    /// Furnace window: the ingredient above the fuel on the left, the result on the right, and
    /// between them a flame and an arrow that show progress.
    /// </summary>
    [Template("View/Game/Windows/FurnaceWindow")]
    public static SceneObject Furnace()
    {
        var window = WindowFrame.Typed("FurnaceWindow", out FurnaceWindowTemplate template);
        template.Palette = SlotPanels.OwnWithHint(window.Content);

        var parts = Workplace(window.Content);
        template.SlotsParent = parts.SceneObject;
        // The order is ingredient, fuel, result. Code that reads the slots by index depends on it.
        template.FurnaceSlots =
        [
            SlotPanels.Slot(parts, "Ingredient", -90, 48, "Smeltable").Captioned(LangResources.Survival.FurnaceIngredient, isBeside: true),
            SlotPanels.Slot(parts, "Fuel", -90, -48, "Coal").Captioned(LangResources.Survival.FurnaceFuel, isBeside: true),
            SlotPanels.Slot(parts, "Result", 130, 0).Captioned(LangResources.Survival.Result),
        ];
        // Each gauge is two equal pictures in one place: a dimmed one below, and one above it that
        // starts empty and is uncovered as FillAmount grows. Both need the same position and size,
        // or the edges of the lower one show.
        Progress("BurningGround", "Flame", ThemeColors.Disabled, -90, 30, 1);
        template.BurningProgress = Fill(Progress("BurningProgress", "Flame", null, -90, 30, 2), FillDirection.Vertical);
        // The arrow's x of 20 is the middle between the left slots at -90 and the result at 130,
        // so it has to move when they do.
        Progress("CookingGround", "Arrow", ThemeColors.Disabled, 20, 70, 1);
        template.CookingProgress = Fill(Progress("CookingProgress", "Arrow", ThemeColors.Accent, 20, 70, 2), FillDirection.Horizontal);
        template.Description = Description(window.Content);
        // Only the slots and gauges start hidden. The palette and the description hang on the
        // content itself and stay visible.
        parts.SceneObject.SetActive(false);
        return window.SceneObject;

        // Depth counts from the slots' area, so 1 is the ground and 2 the filled picture over it.
        // One side length serves as width and height.
        Sprite Progress(string name, string icon, Color? color, float x, float side, int above) =>
            Theme.Icon(parts, name, icon, color).Depth(parts.Depth + above).Pin(WidgetPivot.Center, side, side, x);
    }

    /// <summary>
    /// Brewing stand window, built like the furnace's: the ingredient over three bottles, the fuel
    /// to the left and the gauges to the right of the ingredient.
    /// </summary>
    [Template("View/Game/Windows/BrewingStandWindow")]
    public static SceneObject BrewingStand()
    {
        var window = WindowFrame.Typed("BrewingStandWindow", out BrewingStandWindowTemplate template);
        template.Palette = SlotPanels.OwnWithHint(window.Content);

        var parts = Workplace(window.Content);
        template.SlotsParent = parts.SceneObject;
        // The order is ingredient, the three bottles, fuel. Only the first bottle has a caption,
        // beside it, and it serves for the whole row.
        template.StandSlots =
        [
            SlotPanels.Slot(parts, "Ingredient", 0, 52, "Ingredient").Captioned(LangResources.Brewing.Ingredient),
            SlotPanels.Slot(parts, "Bottle1", -70, -46, "Bottle").Captioned(LangResources.Brewing.Result, isBeside: true),
            SlotPanels.Slot(parts, "Bottle2", 0, -46, "Bottle"),
            SlotPanels.Slot(parts, "Bottle3", 70, -46, "Bottle"),
            SlotPanels.Slot(parts, "Fuel", -170, 52, "Fuel").Captioned(LangResources.Brewing.Fuel),
        ];

        // Fuel flows from its slot to the ingredient.
        var pipe = Theme.Picture(parts, "Pipe", "Track").Pin(WidgetPivot.Center, 104, 14, -85, 52);
        // The pipe's centre at -85 is halfway between the fuel at -170 and the ingredient at 0, on
        // their height of 52. The inset of 3 leaves an edge of the track visible around the
        // filling.
        template.PipeProgress =
            Fill(Theme.Picture(pipe, "PipeProgress", "White", ThemeColors.Selection, PictureType.Filled).Inside(3), FillDirection.Horizontal);
        // Lies two levels above the pipe, so that the filling doesn't cover it. The template keeps
        // it as an object of its own, which can be switched apart from the filling.
        template.PipeFrame = Theme.Picture(pipe, "PipeFrame", "Outline", ThemeColors.Accent).Depth(pipe.Depth + 2).Fill().SceneObject;
        Icon("BubbleGround", "Bubbles", ThemeColors.Disabled, 60, 52, 1);
        template.BubbleProgress = Fill(Icon("BubbleProgress", "Bubbles", null, 60, 52, 2), FillDirection.Vertical);
        Icon("BrewingGround", "Down", ThemeColors.Disabled, 106, 52, 1);
        template.BrewingProgress = Fill(Icon("BrewingProgress", "Down", ThemeColors.Accent, 106, 52, 2), FillDirection.Vertical);
        // Set after Fill, which doesn't touch it. The arrow fills from the opposite end to the
        // bubbles, although both are vertical.
        template.BrewingProgress.InvertFill = true;
        template.Description = Description(window.Content);
        parts.SceneObject.SetActive(false);
        return window.SceneObject;

        Sprite Icon(string name, string icon, Color? color, float x, float y, int above) =>
            Theme.Icon(parts, name, icon, color).Depth(parts.Depth + above).Pin(WidgetPivot.Center, 38, 38, x, y);
    }

    /// <summary>
    /// A plain chest needs nothing beyond what Chest has already put into the template, so the
    /// template is dropped here.
    /// </summary>
    [Template("View/Game/Windows/PaletteBlockEntity")]
    public static SceneObject PaletteBlockEntity() => Chest("PaletteBlockEntity", out PaletteBlockEntityTemplate _).SceneObject;

    /// <summary>
    /// The common chest window plus two offers for more slots, one above the other at the foot of
    /// the upper tool column.
    /// </summary>
    [Template("View/Game/Windows/PrivateChest")]
    public static SceneObject PrivateChest()
    {
        var window = Chest("PrivateChest", out PrivateChestTemplate template);
        // Chest doesn't hand out its tool column, so it is found as the parent of the trash
        // button. This holds only while that button is a direct child of the column.
        var tools = template.BlockTrashButton.Transform.Parent!.Widget();

        template.BuySlotsButton = Buy("BuySlotsButton", 0, out var price, out var icon);
        (template.BuySlotsPriceLabel, template.BuySlotsCurrencyIcon) = (price, icon);
        // Starts where the first offer ends, one tight gap higher, so both follow a change of
        // OfferHeight.
        template.BuyAllSlotsButton = Buy("BuyAllSlotsButton", OfferHeight + Gaps.Tight, out var allPrice, out var allIcon);
        (template.BuyAllSlotsPriceLabel, template.BuyAllSlotsCurrencyIcon) = (allPrice, allIcon);
        var gift = Theme.Icon(template.BuySlotsButton, "BonusIcon", "Gift").Pin(WidgetPivot.TopRight, 16, 16, 46, 4);
        // The number comes from the model, so the label can't differ from what is given. The full
        // name is needed because PrivateChest alone means the method here. The gift is 46 from the
        // button's right edge and the label 42 further out, which leaves 4: the same columns as
        // the currency icon and price below.
        Theme.Text(gift, "BonusLabel", $"+{Voxmoor.Module.Map.Inventory.Model.PrivateChest.BonusSlots}", 15, align: WidgetPivot.Left)
            .Pin(WidgetPivot.Right, 40, 20, -42, 0);
        template.BonusIcon = gift.SceneObject;
        template.ChestTrashButtonWidget = template.BlockTrashButton.Widget();
        return window.SceneObject;

        UIButtonAdv Buy(string name, float above, out Label priceLabel, out Sprite currency)
        {
            var button = Theme.Button(tools, name, name, HudParts.Chip.Lighter(1.3f), size: 14).Bottom(OfferHeight, from: above);
            // Measured from the right edge, the price takes 4 to 44 and the icon 46 to 62, so a
            // wider price needs the icon moved too.
            currency = Theme.Icon(button, "CurrencyIcon", "Coin").Pin(WidgetPivot.Right, 16, 16, 46, 1);
            priceLabel = Theme.Text(button, "PriceLabel", "0", 15, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Right, 40, 20, 4, 1);
            // The caption ends at the picture.
            button.Label!.Inside(Gaps.Small).RightAt(currency, 0, -Gaps.Tight).MaxLineCount = 2;
            return button;
        }
    }

    /// <summary>Two grids, one above the other and equally wide, each with its tools on the right.</summary>
    private static WindowFrame Chest<T>(string name, out T template) where T : PaletteBlockEntityTemplate, new()
    {
        // The template goes out to the caller, so that a special chest can add its own widgets to
        // it after the common ones.
        var window = WindowFrame.Typed(name, out template);
        var content = window.Content;
        // Height kept free for the player's half: its slots and the heading above them. The chest
        // and its tools both end at this line.
        const float below = SlotPanels.OwnHeight - Gaps.Medium + Heights.Caption + Gaps.Tight;

        // The room on the right is the tool column with a medium gap on either side of it.
        var chest = Theme.Area(content, "Block").Inside(Gaps.Medium, right: SlotPanels.SideWidth + 2 * Gaps.Medium, bottom: below);
        template.BlockEntityLabel = SlotPanels.Heading(chest, "BlockEntityLabel");
        // It sorts what is in the block, not the player's things.
        template.SortButton = Theme.Button(chest, "SortButton", LangResources.Survival.Sort, icon: "Sort", size: 12)
            .Pin(WidgetPivot.TopRight, 130, Heights.Caption);
        template.SortButton.Label!.Inside(1, left: Heights.Caption + Gaps.Small);
        var grid = Theme.Area(chest, "Slots").Fill(top: Heights.Caption + 2);
        // Columns and Scale are those of SlotPanels. The container is then set to half a cell more
        // than Columns, which is enough for them but not for another one.
        template.BlockEntityPalette = SlotPanels.Palette(grid, "BlockEntityPalette", SlotPanels.Columns, SlotPanels.Scale);
        // The model would allow a tenth column; without room for it, the two grids line up.
        template.BlockEntityPalette.Container.Pin(WidgetPivot.Center, (SlotPanels.Columns + 0.5f) * Slots.Side * SlotPanels.Scale, Slots.Side);
        var tools = Theme.Area(content, "BlockTools").Right(SlotPanels.SideWidth, Gaps.Medium, Gaps.Medium).FromBottom(below);
        template.TakeAllButton = Theme.Button(tools, "TakeAllButton", LangResources.Survival.TakeAll, ThemeColors.Positive, "Down", 13).Top(ToolHeight);
        template.BlockTrashButton = SlotPanels.Trash(tools, "BlockTrashButton", LangResources.Survival.DeleteAbove).Bottom(ToolHeight);

        var own = SlotPanels.Own(content, out var side);
        // Anchored to the top edge of the player's area and growing upwards from there, so it lies
        // outside that area, in the strip that the caption height in "below" keeps free.
        template.InventoryLabel = SlotPanels.Heading(own, "InventoryLabel").BottomAt(1).TopAt(1, Heights.Caption + 2);
        template.Palette = SlotPanels.Bag(own);
        template.ArmorButton = Theme.Button(side, "ArmorButton", LangResources.Survival.Armor, icon: "Shield", size: 13).Top(ToolHeight);
        // Inset by the button height at both ends, so the text stays between the armor and the
        // trash button.
        SlotPanels.Hint(side, LangResources.Survival.MoveHint).Fill(bottom: ToolHeight + 2, top: ToolHeight + Gaps.Small);
        template.InventoryTrashButton = SlotPanels.Trash(side, "InventoryTrashButton", LangResources.Survival.DeleteOwn).Bottom(ToolHeight);
        return window;
    }

    /// <summary>
    /// The 24 left free at the bottom is the height of the line that Description makes. Change both
    /// together.
    /// </summary>
    private static Widget Workplace(Widget content) => Theme.Area(SlotPanels.Workplace(content), "Slots").Fill(bottom: 24);

    private static Label Description(Widget content) =>
        Theme.Text(content, "Description", "", 14).Depth(content.Depth + 3).Bottom(24, Gaps.Wide, SlotPanels.OwnHeight + Gaps.Tight);

    /// <summary>
    /// Makes a picture a gauge and returns it, so that it can be stored in the same statement. It
    /// starts at 0, so nothing of it shows until FillAmount is raised.
    /// </summary>
    private static Sprite Fill(Sprite sprite, FillDirection direction)
    {
        (sprite.Type, sprite.FillDirection, sprite.FillAmount) = (PictureType.Filled, direction, 0);
        return sprite;
    }
}
