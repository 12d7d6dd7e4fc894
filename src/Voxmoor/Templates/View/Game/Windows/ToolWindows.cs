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
    private const int LargeSlot = 160;

    /// <summary>In template units; a body is two units high.</summary>
    private const float FigureScale = 260;

    [Template("View/Game/Windows/ArmorWindow")]
    public static SceneObject Armor()
    {
        var window = WindowLayout.Make("ArmorWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<ArmorWindowTemplate>();
        template.Template = window.Layout;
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
        Theme.Icon(place, "StatsIcon", "Shield").Pin(WidgetPivot.BottomLeft, S(20), S(20), S(120), S(8));
        template.ArmorStats = Theme.ProgressBar(place, "ArmorStats", ThemeColors.Selection);
        template.ArmorStats.NumberOfSteps = 21;
        template.ArmorStats.Widget().Bottom(S(14), S(146), S(11));
        return window.Root.SceneObject;
    }

    [Template("View/Game/Windows/MobInventory")]
    public static SceneObject MobInventory()
    {
        var window = WindowLayout.Make("MobInventory");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<MobInventoryTemplate>();
        template.Template = window.Layout;

        var own = Theme.Area(content, "Own").Bottom(S(4 * 40 + 46), S(60), S(6));
        template.PlayerInventoryLabel = Theme.Text(own, "PlayerInventoryLabel", "Inventory", 14, ThemeColors.TitleText, WidgetPivot.Left).Top(S(18), S(4));
        template.HotbarGrid = InventoryWindows.Hotbar(own);
        template.Palette = InventoryWindows.Palette(own, "Palette", 50, 9, 19);

        var place = Theme.Inset(content, "Animal").Fill(S(8), S(8), S(4 * 40 + 58), S(8));
        template.MobIconWidget = Theme.Area(place, "MobIconWidget").Left(S(190), 0, S(4));
        template.MobIcon = Figure(template.MobIconWidget, "MobIcon", 0, out var model).AddComponent<MobIconTemplate>();
        template.MobIcon.ModelContainer = model;
        // Animals are seen from their side.
        model.Transform.LocalEulerAngles = new Vector3(0, 55, 0);
        model.Transform.LocalScale *= 0.8f;
        template.MobInventoryLabel = Theme.Text(place, "MobInventoryLabel", "Horse", 15, ThemeColors.TitleText).Top(S(20), S(200), S(5));
        template.IconSlots = [Slot("Saddle", 150), Slot("HorseArmor", 90)];
        template.MobPalette = InventoryWindows.Palette(place, "MobPalette", 6, 5, 28);
        template.MobPalette.Widget().LeftAnchor.Set(1, -S(238));
        return window.Root.SceneObject;

        IconSlotTemplate Slot(string name, float fromTop)
        {
            var slot = Slots.Make<IconSlotTemplate>(place, name, LargeSlot);
            slot.Background.Pin(WidgetPivot.BottomLeft, LargeSlot, LargeSlot, S(250), S(fromTop - 74)).RaisedTo(place.Depth + 3);
            BlockWindows.SetIcon(slot, $"Inventory/{name}");
            return slot;
        }
    }

    [Template("View/Game/Windows/RepairWindow")]
    public static SceneObject Repair()
    {
        var window = WindowLayout.Make("RepairWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<RepairWindowTemplate>();
        template.Template = window.Layout;
        template.Palette = BlockWindows.Own(content);
        var place = Workplace(content);
        template.RepairSlots = [Slot("Source", -170), Slot("Ingredient", -60), Slot("Result", 150)];
        Theme.Icon(place, "Plus", "Plus").Pin(WidgetPivot.Center, S(24), S(24), -S(115), S(30));
        template.Arrow = Theme.Icon(place, "Arrow", "Arrow", ThemeColors.Accent).Pin(WidgetPivot.Center, S(56), S(56), S(46), S(30)).SceneObject;
        var price = Theme.Area(place, "Price").Pin(WidgetPivot.Bottom, S(120), S(26), -S(110), S(18));
        template.Price = price.SceneObject;
        Theme.Icon(price, "Icon", "Coin").Pin(WidgetPivot.Left, S(22), S(22), S(20), 0);
        template.PriceLabel = Theme.Text(price, "PriceLabel", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Fill(S(48));
        template.ApplyButton = Panels.Button(place, "ApplyButton", ThemeColors.Positive, "Check");
        template.ApplyButton.Widget().RaisedTo(place.Depth + 2).Pin(WidgetPivot.Bottom, S(200), S(42), S(80), S(10));
        return window.Root.SceneObject;

        InventorySlotTemplate Slot(string name, float x) => BlockWindows.Place(Slots.Make<InventorySlotTemplate>(place, name, 180), place, x, 30);
    }

    [Template("View/Game/Windows/EnchantmentTableWindow")]
    public static SceneObject EnchantmentTable()
    {
        var window = WindowLayout.Make("EnchantmentTableWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<EnchantmentTableWindowTemplate>();
        template.Template = window.Layout;
        template.Palette = BlockWindows.Own(content);
        var place = Workplace(content);

        var preview = Theme.Picture(place, "Preview", "Slot", ThemeColors.Row).Pin(WidgetPivot.TopLeft, S(96), S(96), S(14), S(12));
        template.FlipBookAnimation = Theme.Icon(preview, "Book", "Book").Pin(WidgetPivot.Center, S(64), S(64)).SceneObject;
        var breath = template.FlipBookAnimation.AddComponent<TweenScale>();
        (breath.From, breath.To, breath.Duration, breath.Style) = (Vector3.One, new Vector3(0.85f, 1.05f, 1), 0.8f, TweenStyle.PingPong);
        template.PreviewItemIcon = Slots.Picture(Theme.Area(preview, "PreviewItemIcon").At(0, 0, S(88), S(88)), S(80));
        template.Description = Theme.Text(place, "Description", "", 12, ThemeColors.FaintText).Fill(0, 0, S(6), S(112));
        template.Description.RightAnchor.Set(0, S(124));
        template.ResultButtons = [.. Enumerable.Range(1, 3).Select(Offer)];
        template.ApplyButton = Panels.Button(place, "ApplyButton", ThemeColors.Positive, "Star");
        template.ApplyButton.Widget().RaisedTo(place.Depth + 2).Bottom(S(38), S(10), S(8)).LeftAnchor.Set(0, S(130));
        return window.Root.SceneObject;

        EnchantmentResultButtonTemplate Offer(int number)
        {
            var row = Theme.Area(place, $"{number}").Top(S(38), S(10), S(10 + (number - 1) * 43));
            row.LeftAnchor.Absolute = S(130);
            var offer = row.SceneObject.AddComponent<EnchantmentResultButtonTemplate>();
            offer.ResultButton = Theme.Button<UIButtonAdv>(row, "ResultButton", " ", ThemeColors.Button, size: 14);
            (offer.ResultButton.Selectable, offer.ResultButton.SelectedColor) = (true, ThemeColors.Selection);
            var ground = offer.ResultButton.Widget().Fill();
            offer.ResultButton.Label!.Fill(S(10), S(170), S(5), S(3));
            Theme.Icon(ground, "CoinIcon", "Coin").Pin(WidgetPivot.Right, S(18), S(18), S(140), S(1));
            offer.Coins = Theme.Text(ground, "Coins", "", 14, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Right, S(54), S(20), S(82), S(1));
            Theme.Icon(ground, "LazuliIcon", "Lazuli").Pin(WidgetPivot.Right, S(18), S(18), S(50), S(1));
            offer.Lazuli = Theme.Text(ground, "Lazuli", "", 14, align: WidgetPivot.Left).Pin(WidgetPivot.Right, S(30), S(20), S(14), S(1));
            var overlay = Theme.Picture(row, "Overlay", "White", new Color(0.12f, 0.15f, 0.18f, 0.75f)).Depth(ground.Depth + 4).Fill();
            Theme.MakeTappable(overlay);
            offer.Overlay = overlay.SceneObject;
            return offer;
        }
    }

    private static Widget Workplace(Widget content)
    {
        int S(float units) => Theme.Scaled(content, units);
        return Theme.Inset(content, "Workplace").Fill(S(8), S(8), S(BlockWindows.OwnHeight + 16), S(8));
    }

    /// <summary>A place for a body, which stands in front of the window.</summary>
    private static SceneObject Figure(Widget parent, string name, float x, out SceneObject model)
    {
        int S(float units) => Theme.Scaled(parent, units);
        var area = Theme.Area(parent, name).Pin(WidgetPivot.Center, S(120), S(180), S(x), 0);
        model = Theme.Group(area, "Model");
        model.Transform.LocalPosition = new Vector3(0, -S(62), -S(60));
        model.Transform.LocalScale = new Vector3(FigureScale);
        model.Transform.LocalEulerAngles = new Vector3(0, 200, 0);
        model.Layer = Layers.Ui;
        return area.SceneObject;
    }
}
