/*
 * Builds the chat box of the HUD, the chat window and a single message line as trees of widgets,
 * each under the path in its Template attribute. The builders hang a template component on the
 * root and store in it the parts that other code works with, so a part left out there stays unset.
 * Box and window share the helpers below: Lines makes the table that holds the messages, Tab makes
 * a switch, and Half puts it into the left or right half of its strip. In the window, parts that
 * others are anchored to have to be built first.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Chat.View;
using Voxmoor.Templates.View.Game;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Chat;

/// <summary>The chat's box in the HUD, its window, and their lines.</summary>
internal static class ChatTemplates
{
    private const float LineSize = 13;

    /// <summary>The code gives it its place and size.</summary>
    [Template("View/Chat/ChatWidget")]
    public static SceneObject ChatWidget()
    {
        var root = Theme.Root("ChatWidget", TemplateUnits.Fine).Sized(400, 200);
        root.Pivot = WidgetPivot.TopLeft;
        var template = root.SceneObject.AddComponent<ChatWidgetTemplate>();
        template.Background = Theme.Picture(root, "Background", "Glass").Fill();
        var tabs = template.FilterTabs = Theme.Area(template.Background, "FilterTabs").Top(26);
        tabs.High(26);
        template.GlobalChatTab = Tab(tabs, "GlobalChatTab", "Globe", 0);
        template.ClanChatTab = Tab(tabs, "ClanChatTab", "Shield", 1);

        // A child of the root that only takes its bounds from the background, so unlike the tabs
        // and the corner button it does not hang on the background's object.
        var lines = Theme.Area(root, "Lines").FillOf(template.Background);
        var scroll = template.UiScrollView = Theme.Scroll<UIScrollViewAdv>(lines);
        scroll.ContentPivot = WidgetPivot.BottomLeft;
        template.UiPanel = scroll.Panel;
        template.UiPanel.FillOf(root, left: Gaps.Small, right: Gaps.Wide, bottom: Gaps.Tight);
        // The scroll view brings this child along and it is found by name. If the name changes
        // there, building the box ends in a null reference here.
        template.Collider = lines.SceneObject.Find("ScrollViewArea")!.GetComponent<BoxCollider>()!;
        // Only its width counts. The lines take clicks; where there are none, fingers reach the world.
        template.Collider.Enabled = false;
        template.ChatItemsTable = Lines(scroll);

        // It lies beside the cross: no more of it than one needs to find it.
        template.Corner = Theme.Button(template.Background, "Corner", "", ThemeColors.Sheer with { A = 0.25f }, "Minus")
            .Pin(WidgetPivot.BottomRight, 16, 16).RaisedTo(12);
        template.Corner.Part("Icon").Color = new Color(1, 1, 1, 0.5f);
        // The bar ends 16 above the bottom, which is the height of the corner button pinned there.
        scroll.VerticalScrollBar!.BottomAt(0, 16);
        template.OpenWidgetButton = Theme.Button(root, "OpenWidgetButton", "", ThemeColors.Sheer, "Chat").Square(30).Pin(WidgetPivot.TopLeft, 30, 30, 2, 2);
        return root.SceneObject;
    }

    [Template("View/Chat/ChatView")]
    public static SceneObject ChatView()
    {
        var window = new WindowFrame("ChatView", TemplateUnits.Fine);
        var (root, area, plank) = (window.Root, window.SafeArea, window.Plank);
        var template = root.SceneObject.AddComponent<ChatTemplate>();
        (template.FullScreenWidget, template.Widget, template.SafeAreaWidget) = (window.Backdrop, area, area);
        (template.Back, template.HeaderLabel) = (window.BackButton, window.Title);
        template.SettingsButton = Theme.Button(plank, "SettingsButton", icon: "Gear").OnPlank(WidgetPivot.Right);
        // The world shines through the chat.
        window.Backdrop.Color = ThemeColors.Shade with { A = 0.45f };
        // The window's parts go straight into the safe area, with distances of their own. Whatever
        // is added to the frame's content stays unseen.
        window.Content.Hidden();

        var tabs = Theme.Area(area, "Tabs").Top(30, 12, 52);
        template.GlobalChatToggle = Tab(tabs, "GlobalChatToggle", "Globe", 0);
        template.ClanChatToggle = Tab(tabs, "ClanChatToggle", "Shield", 1);
        template.GlobalChatNotification = Theme.Badge(template.GlobalChatToggle, "GlobalChatNotification").SceneObject;
        template.ClanChatNotification = Theme.Badge(template.ClanChatToggle, "ClanChatNotification").SceneObject;
        // Takes the same half, icon place and label insets as the clan tab, so it lies exactly
        // over it. Both are built visible, and the template holds both for the code that picks
        // one.
        var disabled = Theme.Picture(tabs, "ClanChatDisabled", "Button", ThemeColors.Disabled with { A = 0.6f });
        Half(disabled, 1);
        var faint = new Color(1, 1, 1, 0.35f);
        Theme.Icon(disabled, "Icon", "Shield", faint).Pin(WidgetPivot.Left, 16, 16, Gaps.Medium, 1);
        Theme.Text(disabled, "Label", "No clan", 14, faint).Inside(3, left: 28, right: 28, bottom: 5).MaxLineCount = 1;
        template.ClanChatDisabled = disabled.SceneObject;

        var content = Theme.Picture(area, "Messages", "Inset", new Color(1, 1, 1, 0.82f)).Inside(Gaps.Medium, bottom: 54, top: 84);
        template.ContentScrollView = Theme.Scroll(content);
        template.ContentScrollView.ContentPivot = WidgetPivot.BottomLeft;
        template.ContentScrollView.Panel.FromLeft(10);
        template.ChatContentTable = Lines(template.ContentScrollView);

        // Two empty areas that only mark places. The footer starts on the lower one. The upper one
        // reaches from 52 to 92, so a footer laid on it covers the tabs (52 to 82) and the first 8
        // units of the messages, which begin at 84.
        template.FooterTopPositionHolder = Theme.Area(area, "FooterTopPositionHolder").Top(40, Gaps.Medium, 52);
        template.FooterBottomPositionHolder = Theme.Area(area, "FooterBottomPositionHolder").Bottom(40, Gaps.Medium, Gaps.Medium);
        var footer = template.Footer = Theme.Area(area, "Footer").FillOf(template.FooterBottomPositionHolder);
        // Built before the input, whose right edge is anchored 6 units left of this button's left
        // edge. The input therefore follows when the button is moved or made wider.
        template.SubmitButton = Theme.Button(footer, "SubmitButton", "", ThemeColors.Positive, "Next");
        var submit = template.SubmitButton.Widget().Right(70);
        template.Input = Theme.Input(footer, "Input").Fill().RightAt(submit, 0, -6);
        CommandPalette(plank, footer);
        return root.SceneObject;
    }

    [Template("View/Chat/ChatMessage")]
    public static SceneObject ChatMessage()
    {
        var root = Theme.Root("ChatMessage", TemplateUnits.Fine).Sized(375, 16);
        var holder = root.SceneObject;
        // The last anchor call puts its right edge on the line's left edge, where its left edge
        // already is. As built it has no width of its own behind the text; code that wants it seen
        // has to move the right edge through the template.
        var backing = Theme.Picture(root, "Backing", "White", ThemeColors.Shade with { A = 0.75f });
        var line = Theme.Text(root, "Text", "Message", LineSize, align: WidgetPivot.Left);
        line.Overflow = LabelOverflow.ResizeHeight;
        line.Effect = LabelEffect.Outline;
        line.LeftAt(root, 0).RightAt(root, 1);
        line.Depth(backing.Depth + 1);
        // The letters' tails and their outline hang out of the line, and the list would cut them off below the last one.
        backing.FillOf(line, bottom: -2).RightAt(line, 0);
        root.Pivot = WidgetPivot.Left;
        // The root lends the line only its width. The text is anchored to the left and right edges
        // and grows in height with its words, so this small height does not limit it.
        root.Height = 2;
        var template = holder.AddComponent<MessageTemplate>();
        (template.Widget, template.Text, template.Backing) = (root, line, backing);
        // The collider sits on the text's object, not on the root, and DragScroll stands beside
        // it, so that a drag begun on a line can move the list. In the HUD box the collider of the
        // scroll area is off, which leaves this to the lines.
        template.Collider = line.SceneObject.AddComponent<BoxCollider>();
        line.SceneObject.AddComponent<DragScroll>();
        return holder;
    }

    /// <summary>For developers: a list beside the title, and buttons for which the window leaves room at the end of its footer.</summary>
    private static void CommandPalette(Widget plank, Widget footer)
    {
        var palette = Theme.Button(plank, "CommandPalette", "Commands", size: 13).Widget().Pin(WidgetPivot.Left, 230, 32, 50);
        DropDowns.AddList(palette, 320, 460);
        (string Name, string Icon)[] buttons = [("TabButton", "Search"), ("PrevButton", "Up"), ("NextButton", "Down"), ("HistoryButton", "Clock")];
        // The constant is divided by the unit of the template and then shared among the buttons.
        // The type needs its namespace here, because plain ChatView means the method above.
        var width = Module.Chat.View.ChatView.PaletteWidth / TemplateUnits.Fine / buttons.Length;
        for (var i = 0; i < buttons.Length; i++)
        {
            // Children of the palette, but anchored to the footer and counted back from its right
            // end. With four buttons the first runs from -4 * width + 2 to -3 * width, the last
            // from -width + 2 to 0, which leaves 2 units between neighbours.
            var button = Theme.Button(palette, buttons[i].Name, "", ThemeColors.Button, buttons[i].Icon)
                .Widget().FillOf(footer).LeftAt(1, (i - buttons.Length) * width + 2).RightAt(1, (i + 1 - buttons.Length) * width);
        }

        // Added after the list and the buttons, so they exist when it arrives. Without global::
        // the name Module would be looked up as Voxmoor.Module.
        palette.SceneObject.AddComponent<global::Module.Chat.ChatCommandHelper.ChatCommandsHelper>();
    }

    /// <summary>Lines below each other, sorted by their numbers.</summary>
    private static Table Lines(ScrollView scroll)
    {
        var table = scroll.MiddleContent().AddComponent<Table>();
        table.Columns = 1;
        // Names are compared as text, where "10" comes before "9". Numbers used as names need the
        // same count of digits to keep the lines in order.
        table.Order = ChildOrder.Alphabetic;
        table.Pivot = WidgetPivot.Top;
        table.Padded(0, 1);
        return table;
    }

    /// <summary>
    /// Makes a switch for one half of the strip; place is 0 for left and 1 for right. The object's
    /// name is also the first text of its label.
    /// </summary>
    private static UIStateButton Tab(Widget tabs, string name, string icon, int place)
    {
        var tab = HudParts.StateButton(tabs, name, icon, icon, 26, ThemeColors.Button);
        // Both states have their own icon object. They get the same place, so the sign does not
        // jump when the state changes.
        foreach (var sign in new[] { "Icon", "IconActive" })
            tab.Part(sign).Pin(WidgetPivot.Left, 16, 16, Gaps.Medium, 1);
        Theme.Text(tab, "Label", name, 14).Inside(3, left: 28, right: 28, bottom: 5).MaxLineCount = 1;
        var button = Half(tab, place).GetComponent<UIStateButton>()!;
        button.SelectedColor = ThemeColors.Selection;
        return button;
    }

    /// <summary>
    /// Place 0 spans 0 to 0.5 of the strip and place 1 spans 0.5 to 1. A higher number would land
    /// outside the strip.
    /// </summary>
    private static Widget Half(Widget tab, int place)
    {
        return tab.Fill(left: 2, right: 2).Between(place * 0.5f, place * 0.5f + 0.5f, Gaps.Tight);
    }
}
