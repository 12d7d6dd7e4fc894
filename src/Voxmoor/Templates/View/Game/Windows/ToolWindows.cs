/*
 * Builds the windows for armour, a mob's inventory, repair and enchantment, as scene trees made in
 * code. Each starts from a WindowFrame with a typed template, fills the part with the player's own
 * slots through SlotPanels and sets up its workplace beside it. The widgets are handed to the
 * template, and the window's scene object is returned. Armour and mob share the helper Figure,
 * which makes an empty holder for a body and hands out the model object on which the body is to
 * hang.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Armor.View;
using Voxmoor.Module.Map.EnchantmentTable.View;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Map.MobInventory.View;
using Voxmoor.Module.Map.Repair.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>Windows that work on single things of the player: what he wears, mends and enchants.</summary>
internal static class ToolWindows
{
    /// <summary>
    /// Side of a slot for worn things, shared by the player's and the animal's gear; slot positions
    /// in both windows are 58 apart and so leave 8 units between slots.
    /// </summary>
    private const float WornSlot = 50;

    /// <summary>In template units; a body is two units high.</summary>
    private const float FigureScale = 240;

    [Template("View/Game/Windows/ArmorWindow")]
    public static SceneObject Armor()
    {
        var window = WindowFrame.Typed("ArmorWindow", out ArmorWindowTemplate template);
        var content = window.Content;
        template.Palette = SlotPanels.OwnWithHint(content);
        // The same scroll view as the palette's, so the palette must be set first.
        template.ArmorScrollView = template.Palette.ScrollView;

        var place = SlotPanels.Workplace(content);
        // The template component sits on the outer area, while the model handed out is its child;
        // turning or scaling the model leaves the area as it is.
        template.PlayerIcon = Figure(place, "PlayerIcon", 0, out var model).AddComponent<PlayerIconTemplate>();
        template.PlayerIcon.ModelContainer = model;
        // What is worn on the left; on the right the shield, and below it how well all of that protects.
        (string Icon, float X, float Y)[] slots =
            [("Helmet", -176, 29), ("ChestPlate", -118, 29), ("Leggings", -176, -29), ("Boots", -118, -29), ("Shield", 147, 29)];
        // The template's array keeps the order of the table above: helmet, chest plate, leggings,
        // boots, shield. The icon's name also serves as the slot's name, so a change to the table
        // changes both.
        template.ArmorSlots = [.. slots.Select(slot => SlotPanels.Slot(place, slot.Icon, slot.X, slot.Y, slot.Icon, WornSlot))];
        Theme.Icon(place, "StatsIcon", "Shield").Pin(WidgetPivot.Center, 20, 20, 100, -29);
        // The bar is centred at 158 and 88 wide, so it begins at 114, just after the icon, which
        // ends at 110.
        template.ArmorStats = Theme.ProgressBar(place, "ArmorStats", ThemeColors.Selection).Pin(WidgetPivot.Center, 88, 16, 158, -29);
        template.ArmorStats.NumberOfSteps = 21;
        return window.SceneObject;
    }

    /// <summary>
    /// The animal with its gear stands on the left and its load on the right, above the player's
    /// bag, which is split into palette and hotbar.
    /// </summary>
    [Template("View/Game/Windows/MobInventory")]
    public static SceneObject MobInventory()
    {
        var window = WindowFrame.Typed("MobInventory", out MobInventoryTemplate template);
        var content = window.Content;
        (template.Palette, template.HotbarGrid) = SlotPanels.SplitBag(SlotPanels.Own(content, out var side));
        template.PlayerInventoryLabel = SlotPanels.Heading(side, "PlayerInventoryLabel");
        SlotPanels.Hint(side, LangResources.Survival.MoveHint).Inside(Gaps.Small, top: Heights.Caption);

        var place = Theme.Inset(content, "Animal").Inside(Gaps.Medium, bottom: SlotPanels.OwnHeight);
        // Holds both the animal and its gear, so that moving this one widget moves them together.
        template.MobIconWidget = Theme.Area(place, "MobIconWidget").Pin(WidgetPivot.Center, 190, 190, -195);
        template.MobIcon = Figure(template.MobIconWidget, "MobIcon", 0, out var model).AddComponent<MobIconTemplate>();
        template.MobIcon.ModelContainer = model;
        // Animals are seen from their side.
        model.Transform.LocalEulerAngles = new Vector3(0, 55, 0);
        // Multiplies the scale that Figure has set, 240 * 0.85 = 204, so it has to come after that
        // call.
        model.Transform.LocalScale *= 0.85f;
        template.MobInventoryLabel = Theme.Text(place, "MobInventoryLabel", "Horse", 15, ThemeColors.TitleText).Top(20, 200, 5);

        // They go along when the animal makes room for its chest.
        var gear = Theme.Area(template.MobIconWidget, "Gear").Pin(WidgetPivot.Center, WornSlot, 2 * WornSlot, 145);
        // The saddle comes first and the horse armour second; code that reads the array by index
        // depends on this order.
        template.IconSlots =
            [SlotPanels.Slot(gear, "Saddle", 0, 20, "Saddle", WornSlot), SlotPanels.Slot(gear, "HorseArmor", 0, -38, "HorseArmor", WornSlot)];
        template.MobPalette = SlotPanels.Palette(Theme.Area(place, "Load").Pin(WidgetPivot.Center, 240, 132, 160, -9), "MobPalette", 5);
        return window.SceneObject;
    }

    [Template("View/Game/Windows/RepairWindow")]
    public static SceneObject Repair()
    {
        // Height of the row above the centre; slots, plus and arrow all use it, so the whole row
        // moves with this number.
        const float line = 56;
        var window = WindowFrame.Typed("RepairWindow", out RepairWindowTemplate template);
        template.Palette = SlotPanels.OwnWithHint(window.Content);
        var place = SlotPanels.Workplace(window.Content);
        template.RepairSlots =
        [
            SlotPanels.Slot(place, "Source", -170, line, "Tool").Captioned(LangResources.Survival.RepairSource),
            SlotPanels.Slot(place, "Ingredient", -40, line, "Ingot").Captioned(LangResources.Survival.RepairIngredient),
            SlotPanels.Slot(place, "Result", 160, line).Captioned(LangResources.Survival.Result),
        ];
        // Halfway between source and ingredient: (-170 - 40) / 2 = -105. The arrow's 60 is
        // likewise the middle between -40 and 160.
        Theme.Icon(place, "Plus", "Plus").Pin(WidgetPivot.Center, 24, 24, -105, line);
        // A grey arrow under the coloured one at the same place. Only the coloured one goes to the
        // template, so the grey one remains when that is hidden.
        Theme.Icon(place, "ArrowGround", "Arrow", ThemeColors.Disabled).Pin(WidgetPivot.Center, 56, 56, 60, line);
        template.Arrow = Theme.Icon(place, "Arrow", "Arrow", ThemeColors.Accent).Depth(place.Depth + 2).Pin(WidgetPivot.Center, 56, 56, 60, line).SceneObject;
        var price = Theme.Area(place, "Price").Pin(WidgetPivot.Center, 120, 26, -110, -46);
        // The template gets the parent of coin and number, so one switch shows or hides both.
        template.Price = price.SceneObject;
        Theme.Icon(price, "Icon", "Coin").Pin(WidgetPivot.Left, 22, 22, 20);
        template.PriceLabel = Theme.Text(price, "PriceLabel", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Fill(left: 48);
        template.ApplyButton = Theme.Button(place, "ApplyButton", "Apply", ThemeColors.Positive, "Check")
            .RaisedTo(place.Depth + 2).Pin(WidgetPivot.Center, 200, 42, 80, -46);
        return window.SceneObject;
    }

    [Template("View/Game/Windows/EnchantmentTableWindow")]
    public static SceneObject EnchantmentTable()
    {
        // The offers begin after the preview with a margin on either side of it, so they follow
        // when its size changes.
        const float previewSide = 124, offersLeft = previewSide + 2 * Gaps.Margin;
        var window = WindowFrame.Typed("EnchantmentTableWindow", out EnchantmentTableWindowTemplate template);
        // The side area handed out here is where the hint about the costs goes.
        var own = SlotPanels.Own(window.Content, out var side);
        template.Palette = SlotPanels.Bag(own);
        SlotPanels.Hint(side, LangResources.Enchantments.Costs).Inside(Gaps.Small);
        var place = SlotPanels.Workplace(window.Content);

        var preview = Theme.Picture(place, "Preview", "Slot", ThemeColors.Row).Pin(WidgetPivot.TopLeft, previewSide, previewSide, Gaps.Margin, Gaps.Margin);
        template.FlipBookAnimation = Theme.Icon(preview, "Book", "Book").Pin(WidgetPivot.Center, 64, 64).SceneObject;
        // Makes the book breathe: it swings to 85 per cent of its width and 105 per cent of its
        // height in 0.8 seconds, and back again.
        var breath = template.FlipBookAnimation.AddComponent<TweenScale>();
        (breath.From, breath.To, breath.Duration, breath.Style) = (Vector3.One, new Vector3(0.85f, 1.05f, 1), 0.8f, TweenStyle.PingPong);
        template.PreviewItemIcon = Slots.Picture(Theme.Area(preview, "PreviewItemIcon").Sized(100, 100), 96);
        // Calls Offer with 1, 2 and 3, so entry 0 of the array is the uppermost offer.
        template.ResultButtons = [.. Enumerable.Range(1, 3).Select(Offer)];
        // Starts below the preview and leaves room on the right for the apply button.
        template.Description = Theme.Text(place, "Description", "", 17, ThemeColors.Accent)
            .Inside(Gaps.Margin, right: SlotPanels.SideWidth + 2 * Gaps.Margin, bottom: Gaps.Small, top: previewSide + Gaps.Wide);
        template.ApplyButton = Theme.Button(place, "ApplyButton", "Apply", ThemeColors.Positive, "Star")
            .RaisedTo(place.Depth + 2).Pin(WidgetPivot.BottomRight, SlotPanels.SideWidth, 44, Gaps.Margin, Gaps.Wide);
        return window.SceneObject;

        EnchantmentResultButtonTemplate Offer(int number)
        {
            // Rows are 43 units apart: the first starts at the margin and the third 86 below it.
            // FromLeft comes after Top, because it moves the left edge that Top has set.
            var row = Theme.Area(place, $"{number}").Top(Heights.Button, Gaps.Margin, Gaps.Margin + (number - 1) * 43).FromLeft(offersLeft);
            var offer = row.SceneObject.AddComponent<EnchantmentResultButtonTemplate>();
            offer.ResultButton = Theme.Button(row, "ResultButton", " ", ThemeColors.Button, size: 14).Fill();
            (offer.ResultButton.Selectable, offer.ResultButton.SelectedColor) = (true, ThemeColors.Selection);
            // The price on the right is 146 wide, so 160 keeps a long text from running into it.
            offer.ResultButton.Label!.Fill(left: Gaps.Margin, right: 160, bottom: 5, top: 3);
            // On a dark ground of its own, whatever colour the row has.
            var price = Theme.Picture(offer.ResultButton, "Price", "Track").Pin(WidgetPivot.Right, 146, 26, Gaps.Small, 1);
            Theme.Icon(price, "CoinIcon", "Coin").Pin(WidgetPivot.Left, 18, 18, Gaps.Small);
            // Within the 146 units of the price, the coins take 28 to 82, the lazuli icon 88 to
            // 106 and its number 110 to 140.
            offer.Coins = Theme.Text(price, "Coins", "", 14, ThemeColors.Accent, WidgetPivot.Left).Left(54, 3, 28);
            Theme.Icon(price, "LazuliIcon", "Lazuli").Pin(WidgetPivot.Left, 18, 18, 88);
            offer.Lazuli = Theme.Text(price, "Lazuli", "", 14, align: WidgetPivot.Left).Left(30, 3, 110);
            // Covers the whole row above the price and is tappable, so while it is shown it dims
            // the offer and takes the taps that would reach the button.
            var overlay = Theme.Picture(row, "Overlay", "White", new Color(0.12f, 0.15f, 0.18f, 0.75f)).Depth(price.Depth + 4).Fill();
            Theme.MakeTappable(overlay);
            offer.Overlay = overlay.SceneObject;
            return offer;
        }
    }

    /// <summary>A place for a body, which stands in front of the window.</summary>
    private static SceneObject Figure(Widget parent, string name, float x, out SceneObject model)
    {
        var area = Theme.Area(parent, name).Pin(WidgetPivot.Center, 120, 180, x);
        model = Theme.Group(area, "Model");
        // Lowers the model by 72 from the centre of the area, which is 180 high, and brings it
        // forward by 60, so that the body is not cut by the window behind it.
        model.Transform.MovedTo(0, -72, -60);
        model.Transform.LocalScale = new Vector3(FigureScale);
        // The turn that suits a player; the mob window replaces it after the call.
        model.Transform.LocalEulerAngles = new Vector3(0, 200, 0);
        model.Layer = Layers.Ui;
        return area.SceneObject;
    }
}
