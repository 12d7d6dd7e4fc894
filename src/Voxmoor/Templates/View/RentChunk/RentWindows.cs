/*
 * Builds the templates for renting land: the map window, the button for one chunk, the dialog for
 * the rent period, the list of rented chunks and its row. Each method makes a frame or root, lays
 * out the parts with fixed measures and stores the ones that change in a typed template component.
 * Chunk buttons and list rows are templates of their own, for which the window and the list
 * provide just the containers. Prices, days and chunk states are not known here.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.RentChunk.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.RentChunk;

/// <summary>Renting land: the map, the period and the list.</summary>
internal static class RentWindows
{
    /// <summary>The screen is always as high, so the map is as large.</summary>
    private const float Map = 396;

    [Template("View/RentChunk/RentChunk")]
    public static SceneObject Window()
    {
        var window = WindowFrame.Typed("RentChunk", out RentChunkTemplate template);
        var content = window.Content;
        // The map reaches from 12 to 12 + 396 = 408, and the side column begins at 396 + 22 = 418,
        // so Map moves both.
        template.Minimap = Theme.Area(content, "Minimap").Pin(WidgetPivot.Left, Map, Map, 12);
        template.Picture = Theme.Texture(template.Minimap, "Picture").Sized(Map, Map);
        // The template gets the camera and the picture separately. Nothing here places the camera
        // or connects it to the picture, so that is left to the code that uses the template.
        var camera = template.Camera = Theme.Group(window.Root, "Camera").AddComponent<Camera>();
        // It only draws when it's told to.
        camera.Enabled = false;
        camera.Orthographic = true;
        (camera.Near, camera.Far) = (1, 400);
        (camera.Clear, camera.BackgroundColor) = (CameraClear.SolidColor, Color.FromHex("20262C"));
        // Draws the world without interface, sky and skin: the mask takes all layers and clears
        // those four bits. A new layer shows up on the map unless it is added to this list.
        camera.CullingMask = Layers.All & ~Layers.Mask(Layers.Ui, Layers.ToolUi, Layers.Sky, Layers.Skin);

        var buttons = Layer("Buttons", 10);
        // Cells of size zero give the grid no raster to pull the buttons onto, so they keep the
        // positions they are given. With a real cell size they would leave their chunks.
        template.ChunkButtonsContainer = buttons.SceneObject.AddComponent<Grid>();
        // Every chunk lies where it lies.
        (template.ChunkButtonsContainer.SnapsToCells, template.ChunkButtonsContainer.Order) = (true, ChildOrder.Alphabetic);
        (template.ChunkButtonsContainer.CellWidth, template.ChunkButtonsContainer.CellHeight) = (0, 0);
        // Panel depth 12 against 10 for the buttons keeps the player's arrow above the chunks.
        var arrow = Theme.Group(Layer("Player", 12), "PlayerArrow");
        Theme.Icon(arrow.Transform, "Icon", "Up", ThemeColors.Accent).Sized(20, 20);
        template.PlayerArrowTransform = arrow.Transform;

        var side = Theme.Area(content, "Side").Inside(Gaps.Margin, left: Map + 22);
        template.LegendTransform = side.Transform;
        template.LegendTitle = Theme.Text(side, "LegendTitle", "Legend", 16, ThemeColors.TitleText, WidgetPivot.Left).Top(22, Gaps.Tight);
        // The second argument is the place in the list: entry n begins at 25 + n * 25, so the last
        // one, place 4, begins at 125 and ends at 147. The tip below starts at 154; a sixth entry
        // would run into it.
        template.AvailableLabel = Legend("Available", 0, Color.FromBytes(128, 128, 128));
        template.SelectedLabel = Legend("Selected", 1, Color.FromBytes(35, 100, 45));
        template.YourLandLabel = Legend("YourLand", 2, Color.FromBytes(100, 100, 0));
        template.OccupiedLabel = Legend("Occupied", 3, Color.FromBytes(128, 30, 30));
        template.SpawnLabel = Legend("SpawnZone", 4, Color.FromBytes(17, 6, 39));
        template.LongPressTip = Theme.Text(side, "LongPressTip", "Tip", 13, ThemeColors.FaintText, WidgetPivot.TopLeft)
            .Inside(Gaps.Tight, bottom: 158, top: 154);
        // The lower part is stacked from the bottom: MyLands takes 2 to 46, the button above it 50
        // to 94, the bill 102 to 154, and the tip ends at 158.
        var bill = Theme.Picture(side, "Bill", "White", Color.Black).Bottom(52, from: 102);
        template.PriceLabel = Theme.Text(bill, "PriceLabel", "Price", 16, align: WidgetPivot.Left).Inside(Gaps.Tight, left: Gaps.Medium);
        template.PriceLabel.Bold = true;
        // Rent and Teleport have the same place, so just one of them can be visible at a time.
        template.RentButton = Button("RentButton", ThemeColors.Positive, 50);
        template.TeleportButton = Button("TeleportButton", ThemeColors.Positive, 50);
        template.MyLandsButton = Button("MyLandsButton", ThemeColors.Button, 2);
        return window.SceneObject;

        Panel Layer(string name, int depth)
        {
            var panel = Theme.Group(template.Minimap, name).AddComponent<Panel>();
            panel.Depth = depth;
            return panel;
        }

        // Makes one entry, a swatch with its caption, and returns the caption so that it can be
        // translated or renamed. The colour is only the legend's sample: ChunkButton gives its
        // square none, so whatever tints the map must use the same colours.
        Label Legend(string name, int place, Color color)
        {
            // The colours are dark: a white rim sets them off from the window.
            var rim = Theme.Picture(side, $"{name}Rim", "White").Pin(WidgetPivot.TopLeft, 22, 22, 3, 25 + place * 25);
            var swatch = Theme.Picture(rim, name, "White", color).Inside(2);
            // Depends on the literal name passed above: rename that entry and its check mark
            // disappears. ChunkButton carries the same mark.
            if (name == "Selected")
                Theme.Icon(swatch, "Mark", "Check").Fill();
            return Theme.Text(side, $"{name}Label", name, 13, align: WidgetPivot.Left).Top(22, 30, 25 + place * 25);
        }

        UIButtonAdv Button(string name, Color color, float from) =>
            Theme.Button(side, name, name, color, size: 15).Bottom(44, from: from);
    }

    [Template("View/RentChunk/ChunkButton")]
    public static SceneObject ChunkButton()
    {
        // Unlike the list rows, this root gets no size here, so the code that places it on the map
        // has to give it one. The frame at depth 3 lies above the mark at 2.
        var root = Theme.Root("ChunkButton", TemplateUnits.Fine);
        var template = root.SceneObject.AddComponent<ChunkButtonTemplate>();
        template.Button = Theme.Picture(root, "Button", "Row");
        Theme.MakeTappable(template.Button);
        template.Mark = Theme.Icon(root, "Mark", "Check").Depth(2);
        template.Frame = Theme.Picture(root, "Frame", "Outline", ThemeColors.Accent).RaisedTo(3);
        return root.SceneObject;
    }

    [Template("View/RentChunk/RentPeriodSelection")]
    public static SceneObject Period()
    {
        var dialog = DialogFrame.Typed("RentPeriodSelection", 420, 310, out RentPeriodSelectionTemplate template);
        var card = dialog.Card;
        template.Title = dialog.Title;
        (template.RentDaysLabelLeft, template.RentDaysLabelRight) = Line("RentDays", 58);
        (template.PriceLabelLeft, template.PriceLabelRight) = Line("Price", 98);
        (template.CoinsLabelLeft, template.CoinsLabelRight) = Line("Coins", 136);
        // A line has three parts around a point 20 right of the middle. The left caption ends at
        // -34, the field reaches from -20 to 60, and the right caption begins at 72. At 56 with a
        // height of 34 its middle is 73, the same as that of the captions, which take 30 from 58.
        template.DaysCountInput = Theme.Input(card, "DaysCountInput").Pin(WidgetPivot.Top, 80, 34, 20, 56);
        template.DaysCountInput.Label!.Alignment = TextAlignment.Center;
        template.PriceLabelCenter = Number("PriceLabelCenter", 98, ThemeColors.Accent);
        template.CoinsLabelCenter = Number("CoinsLabelCenter", 136, null);
        template.Slider = Theme.Slider(card, "Slider").Top(30, 24, 184);
        template.NegativeButton = Theme.Button(card, "NegativeButton", "Negative").InFooter(0, 0.5f);
        template.PositiveButton = Theme.Button(card, "PositiveButton", "Positive", ThemeColors.Positive).InFooter(0.5f, 1);
        return dialog.SceneObject;

        (Label, Label) Line(string name, float from)
        {
            // RightAt and LeftAt follow Top because they replace the sides it sets: this caption
            // keeps to the left half and is aligned towards the number.
            var left = Theme.Text(card, $"{name}Left", name, 16, ThemeColors.FaintText, WidgetPivot.Right).Top(30, from: from).RightAt(0.5f, -34).LeftAt(0, 12);
            var right = Theme.Text(card, $"{name}Right", name, 16, ThemeColors.FaintText, WidgetPivot.Left)
                .Top(30, from: from).LeftAt(0.5f, 72).RightAt(1, -12);
            return (left, right);
        }

        // A number is 96 wide around 20, so it spans -28 to 68 and fits between the captions at
        // -34 and 72. Without a colour the theme's own is left to apply.
        Label Number(string name, float from, Color? color) =>
            Theme.Text(card, name, "0", 18, color).Pin(WidgetPivot.Top, 96, 30, 20, from);
    }

    [Template("View/RentChunk/RentedChunksListWindow")]
    public static SceneObject List()
    {
        var dialog = DialogFrame.Typed("RentedChunksListWindow", 560, 420, out RentedChunksListTemplate template);
        var card = dialog.Card;
        template.Title = dialog.Title;
        (template.Title.MaxLineCount, template.Title.FontSize) = (2, Theme.Scaled(card, 14));
        (template.ScrollView, template.RentedChunksContainer) =
            FineRows.List(Theme.Inset(card, "List").Inside(Gaps.Margin, bottom: Heights.Footer, top: Heights.Head));
        // The three shares of the footer have to meet without gaps: 0 to 0.26, 0.26 to 0.64 and
        // 0.64 to 1. The longest caption gets the widest share.
        template.CloseButton = Theme.Button(card, "CloseButton", "Close").InFooter(0, 0.26f);
        template.RemoveAllExpiredButton = Theme.Button(card, "RemoveAllExpiredButton", "RemoveAllExpired", ThemeColors.Negative).InFooter(0.26f, 0.64f);
        template.RenewAllButton = Theme.Button(card, "RenewAllButton", "RenewAll", ThemeColors.Positive).InFooter(0.64f, 1);
        // FontSize is written directly here, so the size has to go through Theme.Scaled to match
        // the card's units.
        foreach (var button in new[] { template.CloseButton, template.RemoveAllExpiredButton, template.RenewAllButton })
            button.Label!.FontSize = Theme.Scaled(card, 13);
        return dialog.SceneObject;
    }

    [Template("View/RentChunk/RentedChunkListItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<RentedChunkListItemTemplate>("RentedChunkListItem", 50);
        // Takes what the columns on the right leave over. Counted from the right edge these are
        // Remove from 6 to 46, Renew from 50 to 90, Rename from 94 to 134 and the time from 140 to
        // 284, so the button stops at 290.
        template.TeleportButton = Theme.Button(ground, "TeleportButton", "Land", icon: "Pin", size: 14).RaisedTo(10).Inside(Gaps.Small, right: 290);
        template.TimeLeftLabel = Theme.Text(ground, "TimeLeftLabel", "Time", 13).RaisedTo(5).Pin(WidgetPivot.Right, 144, 40, 140);
        template.RenameButton = Icon("RenameButton", "Edit", ThemeColors.Button, 94);
        template.RenewRentButton = Icon("RenewRentButton", "Refresh", ThemeColors.Positive, 50);
        template.RemoveButton = Icon("RemoveButton", "Trash", ThemeColors.Negative, 6);
        return root.SceneObject;

        UIButtonAdv Icon(string name, string icon, Color color, float from) =>
            Theme.Button(ground, name, "", color, icon).RaisedTo(10).Pin(WidgetPivot.Right, 40, 38, from);
    }
}
