using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Map.StatusEffects.View;
using Voxmoor.Module.Map.Trade.View;
using Voxmoor.Module.Minimap.View;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>Windows with lists: effects, players, regions, the map, and the two offers of a trade.</summary>
internal static class ListWindows
{
    private const float EffectWidth = 272;

    [Template("View/Game/Windows/StatusEffectsWindow")]
    public static SceneObject StatusEffects()
    {
        var window = WindowLayout.Make("StatusEffectsWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<StatusEffectsWindowTemplate>();
        template.Template = window.Layout;
        (template.PositiveEffects, template.PositiveEffectsLabel, template.PositiveNoEffectsLabel) = Column("Positive", 0, ThemeColors.Positive);
        (template.NegativeEffects, template.NegativeEffectsLabel, template.NegativeNoEffectsLabel) = Column("Negative", 0.5f, ThemeColors.Negative);
        return window.Root.SceneObject;

        (PaletteTemplate, Label, Label) Column(string name, float from, Color color)
        {
            var column = Theme.Area(content, name).Fill(S(10), S(10), S(10), S(10)).Between(from, from + 0.5f, S(5));
            var head = Theme.Picture(column, "Head", "Row", color).Top(S(32));
            var title = Theme.Text(head, "Label", name, 16).Fill(S(6), S(6), S(3), S(3));
            var area = Theme.Area(column, "List", tappable: true).Fill(0, 0, 0, S(36));
            var scroll = Theme.Scroll(Theme.Inset(area, "Ground").Fill());
            var palette = area.SceneObject.AddComponent<PaletteTemplate>();
            (palette.Container, palette.ScrollView, palette.MaxCellsPerLine, palette.RecalculatePanelWidth) = (area, scroll, 1, false);
            palette.Grid = Theme.Grid(scroll.SceneObject.Find("Container")!.Transform, "Grid", S(EffectWidth), S(48), 1);
            palette.Grid.Pivot = WidgetPivot.Top;
            return (palette, title, Theme.Text(area, "NoEffects", "", 15, ThemeColors.FaintText).Depth(area.Depth + 3).Fill(S(10), S(10), S(10), S(10)));
        }
    }

    [Template("View/Game/Widget/StatusEffectListItem")]
    public static SceneObject StatusEffectListItem()
    {
        var root = Theme.RootPicture("StatusEffectListItem", "Row", ThemeColors.Row.Darker(0.7f), TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(EffectWidth - 4), S(44));
        var template = root.SceneObject.AddComponent<StatusEffectListItemTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.Icon = Theme.Icon(root, "Icon", "Mend").Pin(WidgetPivot.Left, S(34), S(34), S(6), 0);
        template.Name = Theme.Text(root, "Name", "", 15, align: WidgetPivot.Left).Fill(S(48), S(94), S(3), S(3));
        template.Timer = Theme.Text(root, "Timer", "", 13, align: WidgetPivot.Right).Pin(WidgetPivot.Right, S(84), S(24), S(8), 0);
        return root.SceneObject;
    }

    [Template("View/Game/Windows/TradeWindow")]
    public static SceneObject Trade()
    {
        var window = WindowLayout.Make("TradeWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<TradeViewTemplate>();
        template.Template = window.Layout;
        const float below = 3 * 40 + 36;
        const float offer = 204;

        (template.MyOffer, template.MyPlayerName, template.MySkin, template.MyOfferFrame) = Offer("MyOffer", 0);
        (template.PartnerOffer, template.PartnerName, template.PartnerSkin, template.PartnerOfferFrame) = Offer("PartnerOffer", 1);

        var talk = Theme.Area(content, "Chat").Fill(S(8 + 2 * (offer + 6) + 4), S(8), S(below + 14), S(8));
        var messages = Theme.Inset(talk, "Messages").Fill(0, 0, S(84));
        template.ChatMessagesLabel = Theme.Text(messages, "ChatMessagesLabel", "", 12, align: WidgetPivot.BottomLeft).Fill(S(6), S(16), S(4), S(4));
        template.ChatMessagesLabel.Overflow = LabelOverflow.ClampContent;
        template.ChatScrollBar = Theme.ScrollBar(messages, "ChatScrollBar");
        template.ChatScrollBar.Widget().Right(S(10), S(3), S(2));
        template.MessageInput = Theme.Input<UIInputAdvanced>(talk, "MessageInput");
        template.MessageInput.Widget().Bottom(S(32), 0, S(46));
        template.AcceptOfferButton = Decide("AcceptOfferButton", ThemeColors.Positive, "Check");
        template.RejectOfferButton = Decide("RejectOfferButton", ThemeColors.Negative, "Close");

        var own = Theme.Area(content, "Own").Bottom(S(below), S(40), S(8));
        template.InventoryLabel = Theme.Text(own, "InventoryLabel", "Inventory", 14, ThemeColors.TitleText, WidgetPivot.Left).Top(S(18), S(4));
        template.Palette = InventoryWindows.Palette(own, "Palette", 0, 12, 20);
        return window.Root.SceneObject;

        UIButtonAdv Decide(string name, Color color, string icon)
        {
            var button = Panels.Button(talk, name, color, icon);
            button.Widget().Bottom(S(42));
            return button;
        }

        (PaletteTemplate, Label, TextureWidget, Sprite) Offer(string name, int place)
        {
            var area = Theme.Area(content, name).Left(S(offer), 0, S(8 + place * (offer + 6)));
            (area.BottomAnchor.Absolute, area.TopAnchor.Absolute) = (S(below + 14), -S(8));
            var frame = Theme.Picture(area, "Frame", "SlotFrame", Color.White).Depth(area.Depth + 6).Fill();
            // The face lies near the upper left corner of the sheet.
            var skin = Theme.Texture(area, "Skin").Pin(WidgetPivot.TopLeft, S(24), S(24), S(8), S(7));
            skin.UvRect = new Rect(1 / 32f, 30 / 32f, 1 / 32f, 1 / 32f);
            var label = Theme.Text(area, "Name", name, 14, align: WidgetPivot.Left).Top(S(26), 0, S(6));
            (label.LeftAnchor.Absolute, label.RightAnchor.Absolute, label.MaxLineCount) = (S(38), -S(6), 1);
            return (InventoryWindows.Palette(area, "Palette", 7, 4, 36), label, skin, frame);
        }
    }

    [Template("View/Game/Windows/SignWindow")]
    public static SceneObject Sign()
    {
        var root = Theme.Root("SignWindow", width: 640, height: 480);
        var shade = Theme.Backdrop(root, "Background", ThemeColors.Backdrop);
        var board = Theme.Texture(shade, "Board").Depth(3).Pin(WidgetPivot.Center, 460, 230);
        Theme.MakeTappable(board);
        var input = Theme.Input<UIInputAdvanced>(board, "Input", "", true);
        var ground = input.Widget().Fill(18, 18, 14, 14);
        // The board itself is the ground.
        ((Sprite)ground).SpriteName = "";
        input.Label!.Pivot = WidgetPivot.Center;
        Theme.Button<UIButtonAdv>(board, "CloseButton", "", ThemeColors.Positive, "Check").Widget().RaisedTo(20).Pin(WidgetPivot.TopRight, 40, 36, -14, -14);
        return root.SceneObject;
    }

    [Template("View/Game/Windows/PlayersList")]
    public static SceneObject PlayersList()
    {
        var root = Theme.Root("PlayersList", width: 640, height: 480);
        Theme.Backdrop(root, "BlockingCollider", ThemeColors.Backdrop);
        var area = Slab(root, 110);
        var title = Theme.Picture(area, "TitlePlank", "Wood").Depth(6).Top(38, 122, 26);
        Theme.Text(title, "TitleLabel", "Players", Theme.TitleSize, ThemeColors.TitleText).Fill(44, 44, 3, 3).MaxLineCount = 1;
        Theme.Button<UIButtonAdv>(area, "CancelButton", "", ThemeColors.Negative, "Close").Widget().RaisedTo(9).Pin(WidgetPivot.TopRight, 34, 32, 125, 29);
        Theme.Text(area, "InfoLabel", "", 14, ThemeColors.FaintText).Depth(6).Top(20, 130, 68);
        ListParts.PagedList(area, "List").RaisedTo(6).Fill(122, 122, 76, 92);
        Theme.Spinner(area).Depth(20).Pin(WidgetPivot.Bottom, 30, 30, -94, 34);
        Button("ActionButton", "Refresh", 124, 318);
        Button("AdditionalActionButton", "People", 322, 516);
        return root.SceneObject;

        void Button(string name, string icon, int left, int right)
        {
            var button = Panels.Button(area, name, icon: icon).Widget().RaisedTo(6).Bottom(40, 0, 28);
            button.LeftAnchor.Set(0.5f, left - 320);
            button.RightAnchor.Set(0.5f, right - 320);
        }
    }

    [Template("View/Game/Windows/RegionsMap")]
    public static SceneObject RegionsMap()
    {
        var root = Theme.RootPicture("RegionsMap", "White", ThemeColors.Backdrop);
        Theme.MakeTappable(root);
        var area = Slab(root, 8);
        var title = Theme.Picture(area, "TitlePlank", "Wood").Depth(6).Top(40, 18, 24);
        Theme.Text(title, "WindowLabel", "Realms", Theme.TitleSize, ThemeColors.TitleText).Fill(50, 50, 3, 3).MaxLineCount = 1;
        Theme.Button<UIButtonAdv>(area, "BackButton", "", null, "Back").Widget().RaisedTo(9).Pin(WidgetPivot.TopLeft, 40, 32, 22, 28);
        Theme.Button<UIButtonAdv>(area, "CloseButton", "", ThemeColors.Negative, "Close").Widget().RaisedTo(9).Pin(WidgetPivot.TopRight, 40, 32, 22, 28);
        var list = Theme.Inset(area, "List").RaisedTo(6).Fill(18, 18, 24, 70);
        var view = Theme.Scroll(list, movement: ScrollMovement.Both);
        view.ContentPivot = WidgetPivot.Center;
        Theme.Grid(view.SceneObject.Find("Container")!.Transform, "Grid", 112, 112, 3).Pivot = WidgetPivot.Center;
        return root.SceneObject;
    }

    [Template("View/Game/Windows/MapRegionItem")]
    public static SceneObject MapRegionItem()
    {
        var root = Theme.Root("MapRegionItem", width: 108, height: 108);
        var button = Theme.Button<UIButtonAdv>(root, "Button", " ", Color.White);
        var ground = button.Widget().Fill();
        ground.SceneObject.AddComponent<DragScroll>();
        Theme.Picture(ground, "Template", "White", type: PictureType.Simple).Fill(4, 4, 9, 4);
        Theme.Icon(ground, "PlayersIcon", "Person").Depth(ground.Depth + 3).Pin(WidgetPivot.TopLeft, 16, 16, 7, 7);
        Outlined(Theme.Text(ground, "PlayersLabel", "<10", 13, align: WidgetPivot.Left).Depth(ground.Depth + 3).Pin(WidgetPivot.TopLeft, 60, 18, 26, 6));
        Outlined(Theme.Text(ground, "CoordinatesLabel", "0 : 0", 13).Depth(ground.Depth + 3).Bottom(18, 6, 11));
        return root.SceneObject;

        static void Outlined(Label label) => (label.Effect, label.MaxLineCount) = (LabelEffect.Outline, 1);
    }

    [Template("View/Game/Windows/Minimap/Minimap")]
    public static SceneObject Minimap()
    {
        var window = WindowLayout.Make("Minimap");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<MinimapTemplate>();
        template.Template = window.Layout;

        var map = Theme.Inset(content, "Map").Fill(S(10), S(196), S(10), S(10));
        var view = template.MapScrollView = Theme.Scroll(map, movement: ScrollMovement.Both);
        (view.ContentPivot, view.ScrollWheelFactor) = (WidgetPivot.Center, 0);
        view.VerticalScrollBar!.SceneObject.SetActive(false);
        view.VerticalScrollBar = null;
        var parent = new SceneObject("Map", view.SceneObject.Find("Container")!);
        template.ParentTransform = parent.Transform;
        template.MapTexture = Theme.Texture(parent.Transform, "MapTexture");
        template.MapTexture.SetDimensions(1024, 1024);
        Theme.MakeTappable(template.MapTexture);
        template.MapTexture.SceneObject.AddComponent<DragScroll>().ScrollView = view;
        template.MapPinHidden = Theme.Picture(parent.Transform, "MapPinHidden", "Dot", ThemeColors.Positive.Lighter(1.4f), PictureType.Simple).Depth(5);
        template.MapPinHidden.SetDimensions(S(14), S(14));
        template.MapPin = Theme.Icon(parent.Transform, "MapPin", "Pin").Depth(6);
        template.MapPin.SetDimensions(S(30), S(30));
        // Its point is what counts.
        template.MapPin.Pivot = WidgetPivot.Bottom;
        Theme.MakeTappable(template.MapPin);

        var side = Theme.Area(content, "Side").Right(S(180), S(10), S(8));
        template.CoordinatesInput = Theme.Input<UIInputAdvanced>(side, "CoordinatesInput", "0:0");
        template.CoordinatesInput.Widget().Top(S(36));
        template.TeleportButton = Panels.Button(side, "TeleportButton", ThemeColors.Positive, "Play");
        template.TeleportButton.Widget().Top(S(42), 0, S(42));
        var zones = Theme.Inset(side, "SpawnZones").Fill(0, 0, 0, S(92));
        template.SpawnZonesScrollView = Theme.Scroll(zones);
        template.SpawnZonesScrollView.ContentPivot = WidgetPivot.Top;
        template.SpawnZonesContainer = template.SpawnZonesScrollView.MiddleContent().AddComponent<Table>();
        (template.SpawnZonesContainer.Pivot, template.SpawnZonesContainer.Columns) = (WidgetPivot.Top, 1);
        template.SpawnZonesContainer.Padding = new Vector2(0, S(1));
        return window.Root.SceneObject;
    }

    [Template("View/Game/Windows/Minimap/MinimapListItem")]
    public static SceneObject MinimapListItem()
    {
        var root = Theme.Root("MinimapListItem", TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(156), S(34));
        var template = root.SceneObject.AddComponent<MinimapListItemTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.Button = Theme.Button<UIButtonAdv>(root, "Button", " ", size: 13);
        (template.Button.Selectable, template.Button.SelectedColor) = (true, ThemeColors.Selection);
        var ground = template.Button.Widget().Fill();
        template.Button.Label!.Fill(S(24), S(4), S(5), S(3));
        template.Icon = Theme.Picture(ground, "Icon", "Dot", type: PictureType.Simple).Pin(WidgetPivot.Left, S(12), S(12), S(8), S(1));
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/HomePointEditWindow")]
    public static SceneObject HomePointEdit()
    {
        var root = DialogParts.Dialog("HomePointEditWindow", 440, 210);
        int S(float units) => Theme.Scaled(root, units);
        DialogParts.Message(root, DialogParts.Title(root), DialogParts.Footer + 42);
        DialogParts.Input(root, "TextInput").Widget().Bottom(S(34), S(DialogParts.Margin), S(DialogParts.Footer));
        Place(DialogParts.Button(root, "PositiveButton", ThemeColors.Positive), 0, 0.36f);
        Place(DialogParts.Button(root, "ReplaceButton", ThemeColors.Selection), 0.36f, 0.68f);
        Place(DialogParts.Button(root, "NegativeButton", ThemeColors.Button), 0.68f, 1);
        var positive = root.SceneObject.Find("PositiveButton")!.GetComponent<Widget>()!;
        Theme.Icon(positive, "Currency", "Coin").Pin(WidgetPivot.Right, S(16), S(16), S(36), S(1));
        Theme.Text(positive, "CostLabel", "0", 13, ThemeColors.Accent, WidgetPivot.Right).Pin(WidgetPivot.Right, S(30), S(18), S(5), S(1));
        return root.SceneObject;

        void Place(Widget button, float from, float to)
        {
            button.Bottom(S(DialogParts.ButtonHeight), 0, S(DialogParts.Margin));
            button.LeftAnchor.Set(from, S(from == 0 ? DialogParts.Margin : 4));
            button.RightAnchor.Set(to, -S(to == 1 ? DialogParts.Margin : 4));
        }
    }

    private static Widget Slab(Widget root, int edge)
    {
        var area = Theme.Area(root, "BackgroundInner");
        area.SetDimensions(640, 480);
        Theme.MakeTappable(Theme.Frame(area, "Slab").Depth(4).Fill(edge, edge, 14, 14));
        return area;
    }
}
