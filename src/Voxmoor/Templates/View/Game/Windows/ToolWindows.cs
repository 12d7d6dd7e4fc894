using GameEngine.Maths;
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
    private const float LargeSlot = 50;

    /// <summary>In template units; a body is two units high.</summary>
    private const float FigureScale = 260;

    [Template("View/Game/Windows/ArmorWindow")]
    public static SceneObject Armor()
    {
        var window = WindowFrame.Typed("ArmorWindow", out ArmorWindowTemplate template);
        var content = window.Content;
        template.Palette = BlockWindows.Own(content);
        template.ArmorScrollView = template.Palette.ScrollView;

        var place = Workplace(content);
        template.PlayerIcon = Figure(place, "PlayerIcon", 0, out var model).AddComponent<PlayerIconTemplate>();
        template.PlayerIcon.ModelContainer = model;
        // Head, chest, legs, feet, and the shield.
        (string Icon, float X, float Y)[] slots = [("Helmet", -150, 62), ("ChestPlate", -150, 4), ("Leggings", 150, 62), ("Boots", 150, 4), ("Shield", -92, 4)];
        template.ArmorSlots = [.. slots.Select(slot =>
        {
            var made = BlockWindows.Place(Slots.Make<IconSlotTemplate>(place, slot.Icon, LargeSlot), place, slot.X, slot.Y);
            BlockWindows.SetIcon(made, $"Inventory/{slot.Icon}");
            return made;
        })];
        Theme.Icon(place, "StatsIcon", "Shield").Pin(WidgetPivot.BottomLeft, 20, 20, 120, 8);
        template.ArmorStats = Theme.ProgressBar(place, "ArmorStats", ThemeColors.Selection);
        template.ArmorStats.NumberOfSteps = 21;
        template.ArmorStats.Bottom(14, 146, 11);
        return window.SceneObject;
    }

    [Template("View/Game/Windows/MobInventory")]
    public static SceneObject MobInventory()
    {
        var window = WindowFrame.Typed("MobInventory", out MobInventoryTemplate template);
        var content = window.Content;

        var own = Theme.Area(content, "Own").Bottom(4 * 40 + 46, 60, Gaps.Small);
        template.PlayerInventoryLabel = Theme.Text(own, "PlayerInventoryLabel", "Inventory", 14, ThemeColors.TitleText, WidgetPivot.Left).Top(18, Gaps.Tight);
        template.HotbarGrid = InventoryWindows.Hotbar(own);
        template.Palette = InventoryWindows.Palette(own, "Palette", 50, 9, 19);

        var place = Theme.Inset(content, "Animal").Inside(Gaps.Medium, bottom: 4 * 40 + 58);
        template.MobIconWidget = Theme.Area(place, "MobIconWidget").Left(190, from: Gaps.Tight);
        template.MobIcon = Figure(template.MobIconWidget, "MobIcon", 0, out var model).AddComponent<MobIconTemplate>();
        template.MobIcon.ModelContainer = model;
        // Animals are seen from their side.
        model.Transform.LocalEulerAngles = new Vector3(0, 55, 0);
        model.Transform.LocalScale *= 0.8f;
        template.MobInventoryLabel = Theme.Text(place, "MobInventoryLabel", "Horse", 15, ThemeColors.TitleText).Top(20, 200, 5);
        template.IconSlots = [Slot("Saddle", 150), Slot("HorseArmor", 90)];
        template.MobPalette = InventoryWindows.Palette(place, "MobPalette", 6, 5, 28);
        template.MobPalette.LeftAt(1, -238);
        return window.SceneObject;

        IconSlotTemplate Slot(string name, float fromTop)
        {
            var slot = Slots.Make<IconSlotTemplate>(place, name, LargeSlot);
            slot.Background.Pin(WidgetPivot.BottomLeft, LargeSlot, LargeSlot, 250, fromTop - 74).RaisedTo(place.Depth + 3);
            BlockWindows.SetIcon(slot, $"Inventory/{name}");
            return slot;
        }
    }

    [Template("View/Game/Windows/RepairWindow")]
    public static SceneObject Repair()
    {
        var window = WindowFrame.Typed("RepairWindow", out RepairWindowTemplate template);
        var content = window.Content;
        template.Palette = BlockWindows.Own(content);
        var place = Workplace(content);
        template.RepairSlots = [Slot("Source", -170), Slot("Ingredient", -60), Slot("Result", 150)];
        Theme.Icon(place, "Plus", "Plus").Pin(WidgetPivot.Center, 24, 24, -115, 30);
        template.Arrow = Theme.Icon(place, "Arrow", "Arrow", ThemeColors.Accent).Pin(WidgetPivot.Center, 56, 56, 46, 30).SceneObject;
        var price = Theme.Area(place, "Price").Pin(WidgetPivot.Bottom, 120, 26, -110, 18);
        template.Price = price.SceneObject;
        Theme.Icon(price, "Icon", "Coin").Pin(WidgetPivot.Left, 22, 22, 20);
        template.PriceLabel = Theme.Text(price, "PriceLabel", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Fill(left: 48);
        template.ApplyButton = Theme.Button(place, "ApplyButton", "Apply", ThemeColors.Positive, "Check")
            .RaisedTo(place.Depth + 2).Pin(WidgetPivot.Bottom, 200, 42, 80, 10);
        return window.SceneObject;

        InventorySlotTemplate Slot(string name, float x) => BlockWindows.Place(Slots.Make<InventorySlotTemplate>(place, name, 56.25f), place, x, 30);
    }

    [Template("View/Game/Windows/EnchantmentTableWindow")]
    public static SceneObject EnchantmentTable()
    {
        var window = WindowFrame.Typed("EnchantmentTableWindow", out EnchantmentTableWindowTemplate template);
        var content = window.Content;
        template.Palette = BlockWindows.Own(content);
        var place = Workplace(content);

        var preview = Theme.Picture(place, "Preview", "Slot", ThemeColors.Row).Pin(WidgetPivot.TopLeft, 96, 96, 14, 12);
        template.FlipBookAnimation = Theme.Icon(preview, "Book", "Book").Pin(WidgetPivot.Center, 64, 64).SceneObject;
        var breath = template.FlipBookAnimation.AddComponent<TweenScale>();
        (breath.From, breath.To, breath.Duration, breath.Style) = (Vector3.One, new Vector3(0.85f, 1.05f, 1), 0.8f, TweenStyle.PingPong);
        template.PreviewItemIcon = Slots.Picture(Theme.Area(preview, "PreviewItemIcon").Sized(88, 88), 80);
        template.Description = Theme.Text(place, "Description", "", 12, ThemeColors.FaintText).Fill(bottom: Gaps.Small, top: 112).RightAt(0, 124);
        template.ResultButtons = [.. Enumerable.Range(1, 3).Select(Offer)];
        template.ApplyButton = Theme.Button(place, "ApplyButton", "Apply", ThemeColors.Positive, "Star")
            .RaisedTo(place.Depth + 2).Bottom(38, Gaps.Margin, Gaps.Medium).LeftAt(0, 130);
        return window.SceneObject;

        EnchantmentResultButtonTemplate Offer(int number)
        {
            var row = Theme.Area(place, $"{number}").Top(38, Gaps.Margin, 10 + (number - 1) * 43).FromLeft(130);
            var offer = row.SceneObject.AddComponent<EnchantmentResultButtonTemplate>();
            offer.ResultButton = Theme.Button(row, "ResultButton", " ", ThemeColors.Button, size: 14);
            (offer.ResultButton.Selectable, offer.ResultButton.SelectedColor) = (true, ThemeColors.Selection);
            var ground = offer.ResultButton.Widget().Fill();
            offer.ResultButton.Label!.Fill(left: Gaps.Margin, right: 170, bottom: 5, top: 3);
            Theme.Icon(ground, "CoinIcon", "Coin").Pin(WidgetPivot.Right, 18, 18, 140, 1);
            offer.Coins = Theme.Text(ground, "Coins", "", 14, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Right, 54, 20, 82, 1);
            Theme.Icon(ground, "LazuliIcon", "Lazuli").Pin(WidgetPivot.Right, 18, 18, 50, 1);
            offer.Lazuli = Theme.Text(ground, "Lazuli", "", 14, align: WidgetPivot.Left).Pin(WidgetPivot.Right, 30, 20, 14, 1);
            var overlay = Theme.Picture(row, "Overlay", "White", new Color(0.12f, 0.15f, 0.18f, 0.75f)).Depth(ground.Depth + 4).Fill();
            Theme.MakeTappable(overlay);
            offer.Overlay = overlay.SceneObject;
            return offer;
        }
    }

    private static Widget Workplace(Widget content) =>
        Theme.Inset(content, "Workplace").Inside(Gaps.Medium, bottom: BlockWindows.OwnHeight + 16);

    /// <summary>A place for a body, which stands in front of the window.</summary>
    private static SceneObject Figure(Widget parent, string name, float x, out SceneObject model)
    {
        var area = Theme.Area(parent, name).Pin(WidgetPivot.Center, 120, 180, x);
        model = Theme.Group(area, "Model");
        model.Transform.MovedTo(0, -62, -60);
        model.Transform.LocalScale = new Vector3(FigureScale);
        model.Transform.LocalEulerAngles = new Vector3(0, 200, 0);
        model.Layer = Layers.Ui;
        return area.SceneObject;
    }
}
