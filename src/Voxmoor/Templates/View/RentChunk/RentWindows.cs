using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.RentChunk.View;
using Voxmoor.Tools.UiExtensions;
using TextAlignment = GameEngine.Ui.Widgets.TextAlignment;

namespace Voxmoor.Templates.View.RentChunk;

/// <summary>Renting land: the map, the period and the list.</summary>
internal static class RentWindows
{
    /// <summary>The screen is always as high, so the map is as large.</summary>
    private const float Map = 396;

    [Template("View/RentChunk/RentChunk")]
    public static SceneObject Window()
    {
        var window = WindowLayout.Make("RentChunk");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<RentChunkTemplate>();
        template.Template = window.Layout;
        template.Minimap = Theme.Area(content, "Minimap").Pin(WidgetPivot.Left, S(Map), S(Map), S(12));
        template.Picture = Theme.Texture(template.Minimap, "Picture").At(0, 0, S(Map), S(Map));
        var camera = template.Camera = Theme.Group(window.Root, "Camera").AddComponent<Camera>();
        // It only draws when it's told to.
        camera.Enabled = false;
        camera.Orthographic = true;
        (camera.Near, camera.Far) = (1, 400);
        (camera.Clear, camera.BackgroundColor) = (CameraClear.SolidColor, Color.FromHex("20262C"));
        camera.CullingMask = Layers.All & ~Layers.Mask(Layers.Ui, Layers.ToolUi, Layers.Sky, Layers.Skin);

        var buttons = Layer("Buttons", 10);
        template.ChunkButtonsContainer = buttons.SceneObject.AddComponent<Grid>();
        // Every chunk lies where it lies.
        (template.ChunkButtonsContainer.Arrangement, template.ChunkButtonsContainer.Order) = (GridArrangement.CellSnap, ChildOrder.Alphabetic);
        (template.ChunkButtonsContainer.CellWidth, template.ChunkButtonsContainer.CellHeight) = (0, 0);
        var arrow = Theme.Group(Layer("Player", 12), "PlayerArrow");
        Theme.Icon(arrow.Transform, "Icon", "Up", ThemeColors.Accent).At(0, 0, S(20), S(20));
        template.PlayerArrowTransform = arrow.Transform;

        var side = Theme.Area(content, "Side").Fill(S(Map + 22), S(10), S(10), S(10));
        template.LegendTransform = side.Transform;
        template.LegendTitle = Theme.Text(side, "LegendTitle", "Legend", 16, ThemeColors.TitleText, WidgetPivot.Left).Top(S(22), S(4));
        template.AvailableLabel = Legend("Available", 0, Color.FromBytes(128, 128, 128));
        template.SelectedLabel = Legend("Selected", 1, Color.FromBytes(35, 100, 45));
        template.YourLandLabel = Legend("YourLand", 2, Color.FromBytes(100, 100, 0));
        template.OccupiedLabel = Legend("Occupied", 3, Color.FromBytes(128, 30, 30));
        template.SpawnLabel = Legend("SpawnZone", 4, Color.FromBytes(17, 6, 39));
        template.LongPressTip = Theme.Text(side, "LongPressTip", "Tip", 12, ThemeColors.FaintText, WidgetPivot.TopLeft).Top(S(52), S(4), S(152));
        template.PriceLabel = Theme.Text(side, "PriceLabel", "Price", 15, align: WidgetPivot.Left).Bottom(S(52), S(4), S(104));
        template.RentButton = Button("RentButton", ThemeColors.Positive, 50);
        template.TeleportButton = Button("TeleportButton", ThemeColors.Positive, 50);
        template.MyLandsButton = Button("MyLandsButton", ThemeColors.Button, 2);
        return window.Root.SceneObject;

        Panel Layer(string name, int depth)
        {
            var panel = Theme.Group(template.Minimap, name).AddComponent<Panel>();
            panel.Depth = depth;
            return panel;
        }

        Label Legend(string name, int place, Color color)
        {
            Theme.Picture(side, name, "Row", color).Pin(WidgetPivot.TopLeft, S(20), S(20), S(4), S(26 + place * 25));
            return Theme.Text(side, $"{name}Label", name, 13, align: WidgetPivot.Left).Top(S(22), S(30), S(25 + place * 25));
        }

        UIButtonAdv Button(string name, Color color, float from)
        {
            var button = Theme.Button<UIButtonAdv>(side, name, name, color, size: 15);
            button.GetComponent<Widget>()!.Bottom(S(44), 0, S(from));
            return button;
        }
    }

    [Template("View/RentChunk/ChunkButton")]
    public static SceneObject ChunkButton()
    {
        var root = Theme.Root("ChunkButton", TemplateUnits.Fine);
        var template = root.SceneObject.AddComponent<ChunkButtonTemplate>();
        template.Button = Theme.Picture(root, "Button", "Row");
        Theme.MakeTappable(template.Button);
        template.Frame = Theme.Picture(root, "Frame", "Outline", ThemeColors.Accent).RaisedTo(3);
        return root.SceneObject;
    }

    [Template("View/RentChunk/RentPeriodSelection")]
    public static SceneObject Period()
    {
        var (root, card) = FineDialog.Make("RentPeriodSelection", 420, 310);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<RentPeriodSelectionTemplate>();
        FineDialog.Bind(template, root);
        template.Title = FineDialog.Title(card, "Title");
        (template.RentDaysLabelLeft, template.RentDaysLabelRight) = Line("RentDays", 58);
        (template.PriceLabelLeft, template.PriceLabelRight) = Line("Price", 98);
        (template.CoinsLabelLeft, template.CoinsLabelRight) = Line("Coins", 136);
        template.DaysCountInput = Theme.Input<UIInputAdvanced>(card, "DaysCountInput");
        template.DaysCountInput.GetComponent<Widget>()!.Pin(WidgetPivot.Top, S(80), S(34), S(20), S(56));
        template.DaysCountInput.Label!.Alignment = TextAlignment.Center;
        template.PriceLabelCenter = Number("PriceLabelCenter", 98, ThemeColors.Accent);
        template.CoinsLabelCenter = Number("CoinsLabelCenter", 136, null);
        template.Slider = Theme.Slider(card, "Slider");
        template.Slider.GetComponent<Widget>()!.Top(S(30), S(24), S(184));
        template.NegativeButton = FineDialog.Button(card, "NegativeButton", 0, 0.5f);
        template.PositiveButton = FineDialog.Button(card, "PositiveButton", 0.5f, 1, ThemeColors.Positive);
        return root.SceneObject;

        (Label, Label) Line(string name, float from)
        {
            var left = Theme.Text(card, $"{name}Left", name, 16, ThemeColors.FaintText, WidgetPivot.Right).Top(S(30), 0, S(from));
            left.RightAnchor.Set(0.5f, -S(34));
            left.LeftAnchor.Set(0, S(12));
            var right = Theme.Text(card, $"{name}Right", name, 16, ThemeColors.FaintText, WidgetPivot.Left).Top(S(30), 0, S(from));
            right.LeftAnchor.Set(0.5f, S(72));
            right.RightAnchor.Set(1, -S(12));
            return (left, right);
        }

        Label Number(string name, float from, Color? color) =>
            Theme.Text(card, name, "0", 18, color).Pin(WidgetPivot.Top, S(96), S(30), S(20), S(from));
    }

    [Template("View/RentChunk/RentedChunksListWindow")]
    public static SceneObject List()
    {
        var (root, card) = FineDialog.Make("RentedChunksListWindow", 560, 420);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<RentedChunksListTemplate>();
        FineDialog.Bind(template, root);
        template.Title = Theme.Text(card, "Title", "Title", 16, ThemeColors.TitleText).Top(S(44), S(16), S(8));
        (template.ScrollView, template.RentedChunksContainer) = FineRows.List(Theme.Inset(card, "List").Fill(S(12), S(12), S(62), S(56)));
        template.CloseButton = FineDialog.Button(card, "CloseButton", 0, 0.26f);
        template.RemoveAllExpiredButton = FineDialog.Button(card, "RemoveAllExpiredButton", 0.26f, 0.64f, ThemeColors.Negative);
        template.RenewAllButton = FineDialog.Button(card, "RenewAllButton", 0.64f, 1, ThemeColors.Positive);
        foreach (var button in new[] { template.CloseButton, template.RemoveAllExpiredButton, template.RenewAllButton })
            button.Label!.FontSize = S(13);
        return root.SceneObject;
    }

    [Template("View/RentChunk/RentedChunkListItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<RentedChunkListItemTemplate>("RentedChunkListItem", 50);
        int S(float units) => Theme.Scaled(root, units);
        template.TeleportButton = Theme.Button<UIButtonAdv>(ground, "TeleportButton", "Land", icon: "Pin", size: 14);
        template.TeleportButton.GetComponent<Widget>()!.RaisedTo(10).Fill(S(6), S(290), S(6), S(6));
        template.TimeLeftLabel = Theme.Text(ground, "TimeLeftLabel", "Time", 13).RaisedTo(5).Pin(WidgetPivot.Right, S(144), S(40), S(140));
        template.RenameButton = Icon("RenameButton", "Edit", ThemeColors.Button, 94);
        template.RenewRentButton = Icon("RenewRentButton", "Refresh", ThemeColors.Positive, 50);
        template.RemoveButton = Icon("RemoveButton", "Trash", ThemeColors.Negative, 6);
        return root.SceneObject;

        UIButtonAdv Icon(string name, string icon, Color color, float from)
        {
            var button = Theme.Button<UIButtonAdv>(ground, name, "", color, icon);
            button.GetComponent<Widget>()!.RaisedTo(10).Pin(WidgetPivot.Right, S(40), S(38), S(from));
            return button;
        }
    }
}
