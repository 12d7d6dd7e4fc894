/*
 * Builds the windows that show lists or maps, and the smaller items that go into such lists, as
 * scene trees made in code. Each method marked with a Template path starts from a frame or a bare
 * root, lays widgets into it and returns the scene object. Where there is a typed template, the
 * method hands it the widgets; elsewhere the parts have only their names to be found by. Local
 * functions build what occurs twice, such as the two columns of effects or the two offers of a
 * trade. Windows and their items are built apart, so sizes that belong together have to be changed
 * together.
 */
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
    /// <summary>
    /// Width of a grid cell in the effects window; the list item takes it less 4, so that both
    /// follow one number.
    /// </summary>
    private const float EffectWidth = 272;

    /// <summary>
    /// Both halves come from the local function Column, which returns the palette, the title and
    /// the label for an empty list in the order the tuples take them.
    /// </summary>
    [Template("View/Game/Windows/StatusEffectsWindow")]
    public static SceneObject StatusEffects()
    {
        var window = WindowFrame.Typed("StatusEffectsWindow", out StatusEffectsWindowTemplate template);
        var content = window.Content;
        (template.PositiveEffects, template.PositiveEffectsLabel, template.PositiveNoEffectsLabel) = Column("Positive", 0, ThemeColors.Positive);
        (template.NegativeEffects, template.NegativeEffectsLabel, template.NegativeNoEffectsLabel) = Column("Negative", 0.5f, ThemeColors.Negative);
        return window.SceneObject;

        (PaletteTemplate, Label, Label) Column(string name, float from, Color color)
        {
            // Inside has to come first: Between leaves an edge at 0 or 1 at the distance it
            // already has and sets the gap only at the inner edge. For "Positive" the left edge
            // keeps its margin and the right one goes to half the width, less the gap.
            var column = Theme.Area(content, name).Inside(Gaps.Margin).Between(from, from + 0.5f, Gaps.Margin);
            var head = Theme.Picture(column, "Head", "Row", color).Top(32);
            var title = Theme.Text(head, "Label", name, 16).Inside(Gaps.Small, bottom: 3, top: 3);
            // The head is 32 high, so a start at 36 leaves 4 units between it and the list.
            var area = Theme.Area(column, "List", tappable: true).Fill(top: 36);
            var scroll = Theme.Scroll(Theme.Inset(area, "Ground").Fill());
            var palette = area.SceneObject.AddComponent<PaletteTemplate>();
            (palette.Container, palette.ScrollView, palette.MaxCellsPerLine, palette.RecalculatePanelWidth) = (area, scroll, 1, false);
            // The grid must hang below the scroll view's "Container", the part that moves, or the
            // effects would not scroll along.
            palette.Grid = Theme.Grid(scroll.SceneObject.Find("Container")!.Transform, "Grid", EffectWidth, 48, 1);
            palette.Grid.Pivot = WidgetPivot.Top;
            // The label lies on the area and not in the scroll view, so it stays in place; the
            // added depth draws it above the list.
            return (palette, title, Theme.Text(area, "NoEffects", "", 15, ThemeColors.FaintText).Depth(area.Depth + 3).Inside(Gaps.Margin));
        }
    }

    /// <summary>
    /// One line of the effects window, 268 by 44 in a cell of 272 by 48, which leaves 4 units
    /// between lines.
    /// </summary>
    [Template("View/Game/Widget/StatusEffectListItem")]
    public static SceneObject StatusEffectListItem()
    {
        var root = Theme.RootPicture("StatusEffectListItem", "Row", ThemeColors.Row.Darker(0.7f), TemplateUnits.Fine).Sized(EffectWidth - 4, 44);
        var template = root.SceneObject.AddComponent<StatusEffectListItemTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.Icon = Theme.Icon(root, "Icon", "Mend").Pin(WidgetPivot.Left, 34, 34, 6);
        // The left inset clears the icon, which ends at 6 + 34 = 40, and the right one clears the
        // clock, which is 86 wide.
        template.Name = Theme.Text(root, "Name", "", 15, align: WidgetPivot.Left).Inside(3, left: 48, right: 94);

        // The dark colours of the time are hard to read on the row itself.
        var clock = Theme.Picture(root, "Clock", "Track").Pin(WidgetPivot.Right, 86, 26, Gaps.Small);
        template.Timer = Theme.Text(clock, "Timer", "", 14).Inside(3);
        return root.SceneObject;
    }

    /// <summary>
    /// From left to right lie my offer, the partner's offer and the chat, all above the player's
    /// own slots, whose height is kept free at the bottom.
    /// </summary>
    [Template("View/Game/Windows/TradeWindow")]
    public static SceneObject Trade()
    {
        var window = WindowFrame.Typed("TradeWindow", out TradeViewTemplate template);
        var content = window.Content;
        const float offer = 196;

        (template.MyOffer, template.MyPlayerName, template.MySkin, template.MyOfferFrame) = Offer("MyOffer", 0);
        (template.PartnerOffer, template.PartnerName, template.PartnerSkin, template.PartnerOfferFrame) = Offer("PartnerOffer", 1);

        // The left inset is what two offers take up: 8 + 2 * (196 + 6) + 4 = 416, while the second
        // offer ends at 406.
        var talk = Theme.Area(content, "Chat").Inside(Gaps.Medium, left: 8 + 2 * (offer + 6) + 4, bottom: SlotPanels.OwnHeight);
        // The 84 units below hold a button from 0 to 42 and the input from 46 to 78, so the
        // messages end 6 units above the input.
        var messages = Theme.Picture(talk, "Messages", "White", ThemeColors.TitleText).Fill(bottom: 84);
        var chat = Theme.Scroll(messages);
        template.ChatMessagesLabel = Theme.Text(chat, "ChatMessagesLabel", "", 12, align: WidgetPivot.TopLeft);
        // The label grows downwards with its text, which gives the scroll view something to
        // scroll; a fixed height would cut off a longer talk.
        template.ChatMessagesLabel.Overflow = LabelOverflow.ResizeHeight;
        // Both side anchors hang on the scroll view itself, so the lines of text keep to its
        // width. Anchors take raw distances, hence the conversion by Scaled.
        template.ChatMessagesLabel.LeftAnchor.Set(chat.Transform, 0, Theme.Scaled(chat, Gaps.Tight));
        template.ChatMessagesLabel.RightAnchor.Set(chat.Transform, 1, -Theme.Scaled(chat, Gaps.Tight));
        template.ChatScrollView = chat;
        template.MessageInput = Theme.Input(talk, "MessageInput").Bottom(32, from: 46);
        template.AcceptOfferButton = Decide("AcceptOfferButton", ThemeColors.Positive, "Check");
        template.RejectOfferButton = Decide("RejectOfferButton", ThemeColors.Negative, "Close");

        // Own also hands out the side area that the heading and the hint need, so it has to run
        // before them.
        template.Palette = SlotPanels.Bag(SlotPanels.Own(content, out var side));
        template.InventoryLabel = SlotPanels.Heading(side, "InventoryLabel");
        SlotPanels.Hint(side, LangResources.Survival.MoveHint).Inside(Gaps.Small, top: Heights.Caption);
        return window.SceneObject;

        // Accept and reject get the same place, the lowest 42 units of the talk, and so cover each
        // other while both are shown.
        UIButtonAdv Decide(string name, Color color, string icon) =>
            Theme.Button(talk, name, name, color, icon).Bottom(42);

        (PaletteTemplate, Label, TextureWidget, Sprite) Offer(string name, int place)
        {
            // Place 0 runs from 8 to 204 and place 1 from 210 to 406. A change to these numbers
            // must be carried over to the left inset of the chat.
            var area = Theme.Area(content, name).Left(offer, from: 8 + place * (offer + 6)).FromBottom(SlotPanels.OwnHeight).FromTop(8);
            // Drawn above the slots, so that the frame stays visible around a filled offer.
            var frame = Theme.Picture(area, "Frame", "SlotFrame", Color.White).Depth(area.Depth + 6).Fill();
            // The face lies near the upper left corner of the sheet.
            var skin = Theme.Texture(area, "Skin").Pin(WidgetPivot.TopLeft, 24, 24, 8, 7);
            // The sheet is counted in cells of 1/32 from its lower left corner. The cut runs from
            // 1/32 to 2/32 across and from 30/32 to 31/32 upwards, so one cell stays free on the
            // left and one above.
            skin.UvRect = new Rect(1 / 32f, 30 / 32f, 1 / 32f, 1 / 32f);
            var label = Theme.Text(area, "Name", name, 14, align: WidgetPivot.Left).Top(26, from: Gaps.Small).FromLeft(38).FromRight(6);
            label.MaxLineCount = 1;
            return (SlotPanels.Palette(Theme.Area(area, "Slots").Inside(Gaps.Tight, top: 34), "Palette", 4, 0.96f), label, skin, frame);
        }
    }

    /// <summary>
    /// The sign is a board with one input of several lines laid over it, and a round-off button at
    /// its corner.
    /// </summary>
    [Template("View/Game/Windows/SignWindow")]
    public static SceneObject Sign()
    {
        var root = Theme.ScreenRoot("SignWindow");
        var shade = Theme.Backdrop(root, "Background", ThemeColors.Backdrop);
        var board = Theme.Texture(shade, "Board").Depth(3).Pin(WidgetPivot.Center, 460, 230);
        Theme.MakeTappable(board);
        var input = Theme.Input(board, "Input", "", true);
        // The cast below needs the input's widget to be a Sprite and throws if it is another kind.
        var ground = input.Widget().Inside(18, bottom: 14, top: 14);
        // The board itself is the ground.
        ((Sprite)ground).SpriteName = "";
        input.Label!.Pivot = WidgetPivot.Center;
        // Wide letters are written smaller, so that none is lost.
        (input.Label.Overflow, input.Label.MaxLineCount) = (LabelOverflow.ShrinkContent, 4);
        // Lines break by themselves.
        input.ReturnSubmits = true;
        // Positive distances lead inwards from the corner, so these negative ones push the button
        // 22 units out over the board's edge.
        Theme.Button(board, "CloseButton", "", ThemeColors.Positive, "Check").RaisedTo(20).Pin(WidgetPivot.TopRight, 40, 36, -22, -22);
        return root.SceneObject;
    }

    /// <summary>
    /// No template is filled here, so a renamed part can no longer be found by code that looks for
    /// its old name.
    /// </summary>
    [Template("View/Game/Windows/PlayersList")]
    public static SceneObject PlayersList()
    {
        var window = new WindowFrame("PlayersList");
        var content = window.Content;
        Theme.Text(content, "InfoLabel", "", 14, ThemeColors.FaintText).Top(20, Gaps.Wide, Gaps.Medium);
        var list = ListParts.PagedList(content, "List").Inside(Gaps.Margin, bottom: Heights.Footer, top: 32);
        // Lies above the list and just over the footer, so that it can be seen while rows are
        // shown.
        Theme.Spinner(content).Depth(list.Depth + 10).Pin(WidgetPivot.Bottom, 30, 30, 0, Heights.Footer + Gaps.Medium);
        Theme.Button(content, "ActionButton", "Refresh", icon: "Refresh").InFooter(0, 0.5f);
        Theme.Button(content, "AdditionalActionButton", "Friends", icon: "People").InFooter(0.5f, 1);
        return window.SceneObject;
    }

    /// <summary>
    /// Scrolls both ways over a grid of three cells per line, 3 * 112 = 336 units wide, which is
    /// centred in the view.
    /// </summary>
    [Template("View/Game/Windows/RegionsMap")]
    public static SceneObject RegionsMap()
    {
        var window = new WindowFrame("RegionsMap");
        window.AddCloseButton();
        var list = Theme.Inset(window.Content, "List").Inside(Gaps.Margin);
        var view = Theme.Scroll(list, movement: ScrollMovement.Both);
        view.ContentPivot = WidgetPivot.Center;
        Theme.Grid(view.SceneObject.Find("Container")!.Transform, "Grid", 112, 112, 3).Pivot = WidgetPivot.Center;
        return window.SceneObject;
    }

    [Template("View/Game/Windows/MapRegionItem")]
    public static SceneObject MapRegionItem()
    {
        // Cells of the regions grid measure 112, so 108 leaves 4 units between neighbours.
        var root = Theme.Root("MapRegionItem").Sized(108, 108);
        var button = Theme.Button(root, "Button", " ", Color.White);
        var ground = button.Widget().Fill();
        // Lets a drag that starts on the button move the list. The scroll view is not set here,
        // because the item is built apart from the window it will lie in.
        ground.SceneObject.AddComponent<DragScroll>();
        Theme.Picture(ground, "Template", "White", type: PictureType.Simple).Inside(Gaps.Tight, bottom: 9);
        Theme.Icon(ground, "PlayersIcon", "Person").Depth(ground.Depth + 3).Pin(WidgetPivot.TopLeft, 16, 16, 7, 7);
        // Starts at 26, since the icon beside it ends at 7 + 16 = 23.
        Outlined(Theme.Text(ground, "PlayersLabel", "<10", 13, align: WidgetPivot.Left).Depth(ground.Depth + 3).Pin(WidgetPivot.TopLeft, 60, 18, 26, 6));
        Outlined(Theme.Text(ground, "CoordinatesLabel", "0 : 0", 13).Depth(ground.Depth + 3).Bottom(18, Gaps.Small, 11));
        return root.SceneObject;

        static void Outlined(Label label) => (label.Effect, label.MaxLineCount) = (LabelEffect.Outline, 1);
    }

    [Template("View/Game/Windows/Minimap/Minimap")]
    public static SceneObject Minimap()
    {
        var window = WindowFrame.Typed("Minimap", out MinimapTemplate template);
        var content = window.Content;

        var map = Theme.Inset(content, "Map").Inside(Gaps.Margin, right: 196);
        // The map is moved by dragging only: the wheel factor is zero and the vertical bar is
        // taken away below.
        var view = template.MapScrollView = Theme.Scroll(map, movement: ScrollMovement.Both);
        (view.ContentPivot, view.ScrollWheelFactor) = (WidgetPivot.Center, 0);
        // The bar has to be switched off before the reference is cleared, because it is reached
        // through that reference.
        view.VerticalScrollBar!.SceneObject.SetActive(false);
        view.VerticalScrollBar = null;
        // Texture and pins share this parent, so a position on the map means the same for all of
        // them and they scroll together.
        var parent = new SceneObject("Map", view.SceneObject.Find("Container")!);
        template.ParentTransform = parent.Transform;
        template.MapTexture = Theme.Texture(parent.Transform, "MapTexture").Sized(320, 320);
        Theme.MakeTappable(template.MapTexture);
        template.MapTexture.SceneObject.AddComponent<DragScroll>().ScrollView = view;
        // The pins are stacked from the texture's depth: the hidden pin's icon at +2 and the pin
        // at +3, so the pin wins where they meet.
        var depth = template.MapTexture.Depth;
        template.MapPinHidden = Theme.Icon(parent.Transform, "MapPinHidden", "Person").Depth(depth + 2).Sized(20, 20);
        template.MapPin = Theme.Icon(parent.Transform, "MapPin", "Pin").Depth(depth + 3).Sized(34, 34);
        // Its point is what counts.
        template.MapPin.Pivot = WidgetPivot.Bottom;
        Theme.MakeTappable(template.MapPin);

        // The map leaves 196 units free on the right for this column, which is 180 wide.
        var side = Theme.Area(content, "Side").Right(180, Gaps.Margin, Gaps.Medium);
        template.CoordinatesInput = Theme.Input(side, "CoordinatesInput", "0:0").Top(Heights.Field);
        template.TeleportButton = Theme.Button(side, "TeleportButton", "Teleport", ThemeColors.Positive, "Play").Top(42, from: 42);
        SlotPanels.Hint(side, LangResources.Game.MapHint).Bottom(52);
        // The button above ends at 42 + 42 = 84 and the hint below is 52 high, so the list keeps 8
        // units from the one and 4 from the other.
        var zones = Theme.Inset(side, "SpawnZones").Fill(bottom: 56, top: 92);
        template.SpawnZonesScrollView = Theme.Scroll(zones);
        template.SpawnZonesScrollView.ContentPivot = WidgetPivot.Top;
        template.SpawnZonesContainer = template.SpawnZonesScrollView.MiddleContent().AddComponent<Table>();
        (template.SpawnZonesContainer.Pivot, template.SpawnZonesContainer.Columns) = (WidgetPivot.Top, 1);
        template.SpawnZonesContainer.Padded(0, 1);
        return window.SceneObject;
    }

    /// <summary>
    /// One entry of a list: a button that can stay selected, with a dot in front of its text.
    /// </summary>
    [Template("View/Game/Windows/Minimap/MinimapListItem")]
    public static SceneObject MinimapListItem()
    {
        var root = Theme.Root("MinimapListItem", TemplateUnits.Fine).Sized(156, 34);
        var template = root.SceneObject.AddComponent<MinimapListItemTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.Button = Theme.Button(root, "Button", " ", size: 13);
        (template.Button.Selectable, template.Button.SelectedColor) = (true, ThemeColors.Selection);
        var ground = template.Button.Widget().Fill();
        // The dot ends at 8 + 12 = 20, so the text begins 4 units after it.
        template.Button.Label!.Fill(left: 24, right: Gaps.Tight, bottom: 5, top: 3);
        template.Icon = Theme.Picture(ground, "Icon", "Dot", type: PictureType.Simple).Pin(WidgetPivot.Left, 12, 12, 8, 1);
        return root.SceneObject;
    }

    [Template("View/Shared/Windows/HomePointEditWindow")]
    public static SceneObject HomePointEdit()
    {
        var dialog = DialogFrame.Named("HomePointEditWindow", 440, 210);
        var root = dialog.Card;
        // The message ends above the input, which stands directly on the footer.
        dialog.AddMessage(Heights.Footer + 42);
        Theme.CheckedInput(root, "TextInput").Bottom(Heights.Field, Gaps.Margin, Heights.Footer);
        // Kept in a variable because the coin and the cost are laid into this button and so move
        // and hide with it.
        var positive = Theme.Button(root, "PositiveButton", "OK", ThemeColors.Positive).InFooter(0, 0.5f);
        Theme.Button(root, "ReplaceButton", "Replace", ThemeColors.Selection).InFooter(0.5f, 1);
        dialog.AddCloseButton("NegativeButton");
        Theme.Icon(positive, "Currency", "Coin").Pin(WidgetPivot.Right, 16, 16, 46, 1);
        Theme.Text(positive, "CostLabel", "0", 13, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Right, 36, 18, Gaps.Small, 1);
        return root.SceneObject;
    }
}
