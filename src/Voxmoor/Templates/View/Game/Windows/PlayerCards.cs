using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Windows.PlayerProfileWindow;
using Voxmoor.View.Game.Windows.UserInfoWindow;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>A player's figure on the left, and what there is to know and to do on the right.</summary>
internal static class PlayerCards
{
    private const float FigureWidth = 150;

    [Template("View/Game/Windows/UserInfoWindow")]
    public static SceneObject UserInfo()
    {
        var panel = Panels.Make<UserInfoWindowTemplate>("UserInfoWindow", 600, 440, out var template, ThemeColors.Backdrop);
        int S(float units) => Theme.Scaled(panel, units);
        template.Panel = panel;
        template.HeaderLabel = Panels.Title<UILabelAdvanced>(panel, "HeaderLabel");
        template.BackButton = Close(panel, "BackButton");
        template.PlayerIcon = Figure(panel, 246);
        template.PlayerNameLabel = Theme.Text<UILabelAdvanced>(panel, "PlayerNameLabel", "", 17, align: WidgetPivot.Left).Top(S(24), 0, S(56));
        (template.PlayerNameLabel.LeftAnchor.Absolute, template.PlayerNameLabel.RightAnchor.Absolute) = (S(FigureWidth + 62), -S(14));
        template.ClanLogoTexture = Theme.Texture(panel, "ClanLogoTexture").Pin(WidgetPivot.TopLeft, S(40), S(40), S(FigureWidth + 18), S(56));
        template.UserDescriptionLabel = Theme.Text(panel, "UserDescriptionLabel", "", 13, ThemeColors.FaintText, WidgetPivot.Left).Top(S(18), 0, S(80));
        (template.UserDescriptionLabel.LeftAnchor.Absolute, template.UserDescriptionLabel.RightAnchor.Absolute) = (S(FigureWidth + 62), -S(14));
        template.StatsHeaderLabel = Theme.Text(panel, "StatsHeaderLabel", "", 14, ThemeColors.TitleText, WidgetPivot.Left).Top(S(18), 0, S(102));
        template.StatsHeaderLabel.LeftAnchor.Absolute = S(FigureWidth + 20);
        var stats = Theme.Area(panel, "Stats").Top(S(180), S(14), S(122));
        stats.LeftAnchor.Absolute = S(FigureWidth + 16);
        Stats(stats, template);

        var buttons = Theme.Area(panel, "Buttons").Top(S(122), S(12), S(306));
        template.ButtonsGrid = Theme.Grid(buttons, "Grid", S(192), S(41), 3);
        template.ButtonsGrid.Transform.LocalPosition = new Vector3(-S(192), S(41), 0);
        foreach (var name in Enum.GetNames<UserInfoButton>())
        {
            var button = Panels.Button(template.ButtonsGrid, name, name is "Report" or "ClanKick" or "LeaveClan" ? ThemeColors.Negative : null, size: 14);
            button.Widget().Depth(buttons.Depth + 1).SetDimensions(S(187), S(37));
            if (name == nameof(UserInfoButton.ChangeClanRole))
                template.ClanDropDown = DropDowns.AddList(button.Widget(), 110);
        }

        template.CopyIdToClipboard = HudParts.Button<UIButtonAdv>(panel, "CopyIdToClipboard", "Scroll", 28)
            .Pin(WidgetPivot.TopLeft, S(28), S(28), S(16), S(56)).GetComponent<UIButtonAdv>()!;
        return Panels.Root(panel);
    }

    [Template("View/Game/Windows/PlayerProfileWindow")]
    public static SceneObject PlayerProfile()
    {
        var panel = Panels.Make<PlayerProfileWindowTemplate>("PlayerProfileWindow", 560, 346, out var template, ThemeColors.Backdrop);
        int S(float units) => Theme.Scaled(panel, units);
        template.Panel = panel;
        template.HeaderLabel = Panels.Title<UILabelAdvanced>(panel, "HeaderLabel");
        template.NegativeButton = Close(panel, "NegativeButton");
        template.PlayerIcon = Figure(panel);
        template.PlayerNameLabel = Theme.Text<UILabelAdvanced>(panel, "PlayerNameLabel", "", 19).Top(S(28), 0, S(56));
        template.PlayerNameLabel.LeftAnchor.Absolute = S(FigureWidth + 18);
        template.CoinsStoreButton = Button("CoinsStoreButton", "Coin", 0, 88);
        template.GemsStoreButton = Button("GemsStoreButton", "Gem", 1, 88);
        template.EditNicknameButton = Button("EditNicknameButton", "Edit", 0, 132);
        template.EditSkinButton = Button("EditSkinButton", "Person", 1, 132);
        template.MyClanButton = Button("MyClanButton", "People", 0, 176);
        template.StatsButton = Button("StatsButton", "Trophy", 1, 176);
        (template.DeclineClanInviteToggle, template.DeclineClanInviteLabel) = Switch("DeclineClanInvite", 230);
        (template.DeclineTradeInviteToggle, template.DeclineTradeInviteLabel) = Switch("DeclineTradeInvite", 266);
        (template.ClassicSkinsToggle, template.ClassicSkinsLabel) = Switch("ClassicSkins", 302);
        return Panels.Root(panel);

        UIButtonAdv Button(string name, string icon, int column, float from)
        {
            var button = Panels.Button(panel, name, icon: icon, size: 14);
            button.Widget().Pin(WidgetPivot.TopLeft, S(186), S(38), S(FigureWidth + 16 + column * 192), S(from));
            return button;
        }

        (Toggle, Label) Switch(string name, float from)
        {
            var toggle = Theme.Toggle(panel, name, name);
            toggle.Widget().Top(S(30), 0, S(from)).LeftAnchor.Absolute = S(FigureWidth + 22);
            return (toggle, toggle.SceneObject.Find("Label")!.GetComponent<Label>()!);
        }
    }

    [Template("View/Game/Windows/PlayerStatsWindow")]
    public static SceneObject PlayerStats()
    {
        const float footer = DialogParts.Footer;
        var root = DialogParts.Dialog("PlayerStatsWindow", 620, 436, TemplateUnits.Plain);
        var template = root.SceneObject.AddComponent<PlayerStatsWindowTemplate>();
        (template.FullScreenWidget, template.SafeAreaWidget) = (root.SceneObject.Find("BlockingCollider")!.GetComponent<Widget>()!, root);
        DialogParts.Title(root);
        Stats(Theme.Area(root, "Stats").Fill(14, 14, (int)footer, 54), template);
        var grid = template.StatsSceneObject.Find("ScrollView/Container")!.AddComponent<Grid>();
        (grid.MaxPerLine, grid.Pivot) = (2, WidgetPivot.Top);
        DialogParts.Buttons(root, positive: false);
        return root.SceneObject;
    }

    private static UIButtonAdv Close(Widget panel, string name)
    {
        int S(float units) => Theme.Scaled(panel, units);
        var button = Theme.Button<UIButtonAdv>(panel, name, "", ThemeColors.Negative, "Close");
        button.Widget().RaisedTo(panel.Depth + 4).Pin(WidgetPivot.TopRight, S(34), S(32), S(12), S(13));
        return button;
    }

    /// <param name="height">None: down to the lower edge of the card.</param>
    private static SceneObject Figure(Widget panel, float? height = null)
    {
        int S(float units) => Theme.Scaled(panel, units);
        var ground = Theme.Inset(panel, "FigureGround").Left(S(FigureWidth), S(14), S(14));
        ground.TopAnchor.Absolute = -S(56);
        if (height is { } fixedHeight) ground.BottomAnchor.Set(1, -S(56 + fixedHeight));
        var figure = Theme.Group(ground, "PlayerIcon");
        // The figure is drawn in plain units.
        figure.Transform.LocalScale = new Vector3(TemplateUnits.Fine * 1.15f);
        figure.Transform.LocalPosition = new Vector3(0, 0, -S(60));
        return figure;
    }

    /// <summary>Rows are drawn in plain units, whatever the units of the window.</summary>
    private static void Stats(Widget ground, UserStatsTemplate template)
    {
        var area = Theme.Area(ground, "StatsArea").Fill();
        area.Transform.LocalScale = new Vector3(Theme.Scaled(ground, 1000) / 1000f);
        area.SceneObject.AddComponent<TemplateUnits>();
        var list = ListParts.PagedList(area, "Stats").Fill();
        template.StatsSceneObject = list.SceneObject;
        template.EmptyStatsLabel = Theme.Text(list, "EmptyStatsLabel", "", 15, ThemeColors.FaintText).Depth(list.Depth + 3).Fill(10, 10, 10, 10);
    }
}
