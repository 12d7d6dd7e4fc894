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
        var root = Theme.Root("ChatWidget", TemplateUnits.Fine, 1280, 640);
        root.Pivot = WidgetPivot.TopLeft;
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<ChatWidgetTemplate>();
        template.Background = Theme.Picture(root, "Background", "Glass").Fill();
        var tabs = template.FilterTabs = Theme.Area(template.Background, "FilterTabs").Top(S(26));
        tabs.Height = S(26);
        template.GlobalChatTab = Tab(tabs, "GlobalChatTab", "Globe", 0);
        template.ClanChatTab = Tab(tabs, "ClanChatTab", "Shield", 1);

        var lines = Theme.Area(root, "Lines").Fill();
        var scroll = template.UiScrollView = Theme.Scroll<UIScrollViewAdv>(lines);
        scroll.ContentPivot = WidgetPivot.BottomLeft;
        template.UiPanel = scroll.Panel;
        template.UiPanel.FillOf(root.Transform, S(6), S(16), S(4), 0);
        template.Collider = lines.SceneObject.Find("ScrollViewArea")!.GetComponent<BoxCollider>()!;
        template.ChatItemsTable = Lines(scroll);

        template.Corner = HudParts.Button<UIButtonAdv>(template.Background, "Corner", "Minus", 24).Pin(WidgetPivot.BottomRight, S(24), S(24), -S(12), -S(12))
            .RaisedTo(12).GetComponent<UIButtonAdv>()!;
        template.OpenWidgetButton = HudParts.Button<UIButtonAdv>(root, "OpenWidgetButton", "Chat", 30).Pin(WidgetPivot.TopLeft, S(30), S(30), S(2), S(2))
            .GetComponent<UIButtonAdv>()!;
        return root.SceneObject;
    }

    [Template("View/Chat/ChatView")]
    public static SceneObject ChatView()
    {
        var root = Theme.Root("ChatView", TemplateUnits.Fine, 2048, 1536);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<ChatTemplate>();
        template.FullScreenWidget = Theme.Backdrop(root, "Shade", ThemeColors.Shade with { A = 0.45f });
        var area = template.Widget = template.SafeAreaWidget = Theme.Area(root, "SafeArea");
        area.SetDimensions(2048, 1536);
        area.RaisedTo(4);

        var plank = Theme.Picture(area, "Plank", "Wood").Top(S(40), S(8), S(8));
        template.Back = Theme.Button<UIButtonAdv>(plank, "Back", icon: "Back");
        template.Back.GetComponent<Widget>()!.Pin(WidgetPivot.Left, S(40), S(32), S(4));
        template.SettingsButton = Theme.Button<UIButtonAdv>(plank, "SettingsButton", icon: "Gear");
        template.SettingsButton.GetComponent<Widget>()!.Pin(WidgetPivot.Right, S(40), S(32), S(4));
        template.HeaderLabel = Theme.Text(plank, "HeaderLabel", "Chat", Theme.TitleSize, ThemeColors.TitleText).Fill(S(150), S(150), S(3), S(3));
        template.HeaderLabel.Bold = true;

        var tabs = Theme.Area(area, "Tabs").Top(S(30), S(12), S(52));
        template.GlobalChatToggle = Tab(tabs, "GlobalChatToggle", "Globe", 0);
        template.ClanChatToggle = Tab(tabs, "ClanChatToggle", "Shield", 1);
        template.GlobalChatNotification = Theme.Badge(template.GlobalChatToggle, "GlobalChatNotification").SceneObject;
        template.ClanChatNotification = Theme.Badge(template.ClanChatToggle, "ClanChatNotification").SceneObject;
        var disabled = Theme.Picture(tabs, "ClanChatDisabled", "Button", ThemeColors.Disabled with { A = 0.6f });
        Half(disabled, 1);
        Theme.Icon(disabled, "Icon", "Shield", new Color(1, 1, 1, 0.35f)).Pin(WidgetPivot.Center, S(20), S(20), 0, S(1));
        template.ClanChatDisabled = disabled.SceneObject;

        var content = Theme.Picture(area, "Content", "Inset", new Color(1, 1, 1, 0.82f)).Fill(S(8), S(8), S(54), S(84));
        template.ContentScrollView = Theme.Scroll(content);
        template.ContentScrollView.ContentPivot = WidgetPivot.BottomLeft;
        template.ContentScrollView.Panel.LeftAnchor.Absolute = S(10);
        template.ChatContentTable = Lines(template.ContentScrollView);

        template.FooterTopPositionHolder = Theme.Area(area, "FooterTopPositionHolder").Top(S(40), S(8), S(52));
        template.FooterBottomPositionHolder = Theme.Area(area, "FooterBottomPositionHolder").Bottom(S(40), S(8), S(8));
        var footer = template.Footer = Theme.Area(area, "Footer").FillOf(template.FooterBottomPositionHolder.Transform);
        template.SubmitButton = Theme.Button<UIButtonAdv>(footer, "SubmitButton", "", ThemeColors.Positive, "Next");
        var submit = template.SubmitButton.GetComponent<Widget>()!.Right(S(70));
        template.Input = Theme.Input<UIInputAdvanced>(footer, "Input");
        template.Input.GetComponent<Widget>()!.Fill().RightAnchor.Set(submit.Transform, 0, -S(6));
        CommandPalette(plank, footer);
        return root.SceneObject;
    }

    [Template("View/Chat/ChatMessage")]
    public static SceneObject ChatMessage()
    {
        var root = Theme.Root("ChatMessage", TemplateUnits.Fine, 1200, 50);
        var holder = root.SceneObject;
        var line = Theme.Text(root, "Text", "Message", LineSize, align: WidgetPivot.Left);
        line.Overflow = LabelOverflow.ResizeHeight;
        line.Effect = LabelEffect.Outline;
        line.LeftAnchor.Set(root.Transform, 0, 0);
        line.RightAnchor.Set(root.Transform, 1, 0);
        root.Pivot = WidgetPivot.Left;
        root.Height = 2;
        var template = holder.AddComponent<MessageTemplate>();
        (template.Widget, template.Text) = (root, line);
        template.Collider = line.SceneObject.AddComponent<BoxCollider>();
        line.SceneObject.AddComponent<DragScroll>();
        return holder;
    }

    /// <summary>For developers: a list beside the title, and buttons for which the window leaves room at the end of its footer.</summary>
    private static void CommandPalette(Widget plank, Widget footer)
    {
        int S(float units) => Theme.Scaled(plank, units);
        var palette = Theme.Button<UIButtonAdv>(plank, "CommandPalette", "Commands", size: 13)
            .GetComponent<Widget>()!.Pin(WidgetPivot.Left, S(230), S(32), S(50));
        var list = DropDowns.AddList(palette, 320, 460).Panel;
        list.Clipping = PanelClipping.Clip;
        list.SceneObject.AddComponent<ScrollView>();
        (string Name, string Icon)[] buttons = [("TabButton", "Search"), ("PrevButton", "Up"), ("NextButton", "Down"), ("HistoryButton", "Clock")];
        var width = Module.Chat.View.ChatView.PaletteWidth / buttons.Length;
        for (var i = 0; i < buttons.Length; i++)
        {
            var button = Theme.Button<UIButtonAdv>(palette, buttons[i].Name, "", ThemeColors.Button, buttons[i].Icon)
                .GetComponent<Widget>()!.FillOf(footer.Transform);
            button.LeftAnchor.Set(1, (i - buttons.Length) * width + S(2));
            button.RightAnchor.Set(1, (i + 1 - buttons.Length) * width);
        }

        palette.SceneObject.AddComponent<global::Module.Chat.ChatCommandHelper.ChatCommandsHelper>();
    }

    /// <summary>Lines below each other, sorted by their numbers.</summary>
    private static Table Lines(ScrollView scroll)
    {
        var table = scroll.MiddleContent().AddComponent<Table>();
        table.Columns = 1;
        table.Order = ChildOrder.Alphabetic;
        table.Pivot = WidgetPivot.Top;
        table.Padding = new(0, Theme.Scaled(scroll, 1));
        return table;
    }

    private static UIStateButton Tab(Widget tabs, string name, string icon, int place)
    {
        var tab = HudParts.StateButton(tabs, name, icon, icon, 26, ThemeColors.Button);
        tab.GetComponent<UIStateButton>()!.SelectedColor = ThemeColors.Selection;
        return Half(tab, place).GetComponent<UIStateButton>()!;
    }

    private static Widget Half(Widget tab, int place)
    {
        var gap = Theme.Scaled(tab, 2);
        tab.Fill(gap, gap);
        tab.LeftAnchor.Set(place * 0.5f, gap);
        tab.RightAnchor.Set(place * 0.5f + 0.5f, -gap);
        return tab;
    }
}
