/*
 * Builds three windows about a player: the card of a user, the own profile and the statistics. The
 * first two place a figure on the left by the shared helper Figure and line up everything else to
 * the right of it by FigureWidth. The card and the statistics window both fill their list through
 * Stats, which takes any template derived from UserStatsTemplate. Stats has to run before its
 * caller touches the template's list object, since it is what sets it.
 */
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
    /// <summary>
    /// The figure's ground runs from 14 to 164; the parts to its right start at this width plus 16
    /// or more.
    /// </summary>
    private const float FigureWidth = 150;

    /// <summary>
    /// Distances are counted from the upper edge: the figure from 56 to 302, the statistics from
    /// 122 to 302, and the buttons from 306 on. A change to one part means shifting those below it.
    /// </summary>
    [Template("View/Game/Windows/UserInfoWindow")]
    public static SceneObject UserInfo()
    {
        var dialog = DialogFrame.Typed("UserInfoWindow", 600, 440, out UserInfoWindowTemplate template);
        var panel = dialog.Card;
        dialog.Shade.Color = ThemeColors.Backdrop;
        template.Panel = panel;
        template.HeaderLabel = dialog.Title;
        template.BackButton = dialog.AddCloseButton("BackButton");
        template.PlayerIcon = Figure(panel, 246);
        template.PlayerNameLabel = Theme.Text(panel, "PlayerNameLabel", "", 17, align: WidgetPivot.Left)
            .Top(24, from: 56).FromLeft(FigureWidth + 62).FromRight(14);
        // The logo spans 166 to 206, and the name and description begin at 212 beside it.
        template.ClanLogoTexture = Theme.Texture(panel, "ClanLogoTexture").Sized(40, 40).Pin(WidgetPivot.TopLeft, 40, 40, FigureWidth + 16, 56);
        template.UserDescriptionLabel = Theme.Text(panel, "UserDescriptionLabel", "", 13, ThemeColors.FaintText, WidgetPivot.Left)
            .Top(18, from: 80).FromLeft(FigureWidth + 62).FromRight(14);
        template.StatsHeaderLabel = Theme.Text(panel, "StatsHeaderLabel", "", 14, ThemeColors.TitleText, WidgetPivot.Left)
            .Top(18, from: 102).FromLeft(FigureWidth + 20);
        var stats = Theme.Area(panel, "Stats").Top(180, Gaps.Margin, 122).FromLeft(FigureWidth + 16);
        Stats(stats, template);

        var buttons = Theme.Area(panel, "Buttons").Top(122, Gaps.Margin, 306);
        template.ButtonsGrid = Theme.Grid(buttons, "Grid", 192, 41, 3);
        // Moves the grid to the centre of its first cell. With three columns of 192 and three rows
        // of 41, the cells then lie at -192, 0 and 192 across and at 41, 0 and -41 down.
        template.ButtonsGrid.MovedTo(-192, 41);
        // Each member of the enum gets a button, in the order of the values, and its name serves
        // as object name and caption. Nine fill the three rows; a tenth would start a row below
        // the area, which is 122 high.
        foreach (var name in Enum.GetNames<UserInfoButton>())
        {
            // The red ones are picked by plain text, so renaming such a member of the enum would
            // silently give its button the usual colour.
            var button = Theme.Button(template.ButtonsGrid, name, name, name is "Report" or "ClanKick" or "LeaveClan" ? ThemeColors.Negative : null, size: 14)
                .Depth(buttons.Depth + 1).Sized(187, 37);
            if (name == nameof(UserInfoButton.ChangeClanRole))
                template.ClanDropDown = DropDowns.AddList(button.Widget(), 110);
        }

        // Sits on the upper left corner of the figure's ground.
        template.CopyIdToClipboard = Theme.Button(panel, "CopyIdToClipboard", "", ThemeColors.Sheer, "Scroll")
            .Square(28).Pin(WidgetPivot.TopLeft, 28, 28, 16, 56);
        return dialog.SceneObject;
    }

    [Template("View/Game/Windows/PlayerProfileWindow")]
    public static SceneObject PlayerProfile()
    {
        var dialog = DialogFrame.Typed("PlayerProfileWindow", 560, 346, out PlayerProfileWindowTemplate template);
        var panel = dialog.Card;
        dialog.Shade.Color = ThemeColors.Backdrop;
        template.Panel = panel;
        template.HeaderLabel = dialog.Title;
        template.NegativeButton = dialog.AddCloseButton("NegativeButton");
        // Without a height the figure reaches down to the lower edge of the card, as nothing lies
        // beneath it here.
        template.PlayerIcon = Figure(panel);
        template.PlayerNameLabel = Theme.Text(panel, "PlayerNameLabel", "", 19).Top(28, from: 56).FromLeft(FigureWidth + 18);
        template.CoinsStoreButton = Button("CoinsStoreButton", "Coin", 0, 88);
        template.GemsStoreButton = Button("GemsStoreButton", "Gem", 1, 88);
        template.EditNicknameButton = Button("EditNicknameButton", "Edit", 0, 132);
        template.EditSkinButton = Button("EditSkinButton", "Person", 1, 132);
        template.MyClanButton = Button("MyClanButton", "People", 0, 176);
        template.StatsButton = Button("StatsButton", "Trophy", 1, 176);
        (template.DeclineClanInviteToggle, template.DeclineClanInviteLabel) = Switch("DeclineClanInvite", 230);
        (template.DeclineTradeInviteToggle, template.DeclineTradeInviteLabel) = Switch("DeclineTradeInvite", 266);
        (template.ClassicSkinsToggle, template.ClassicSkinsLabel) = Switch("ClassicSkins", 302);
        return dialog.SceneObject;

        // Column 0 starts at 150 + 16 = 166 and column 1 at 358. A button is 186 wide, which
        // leaves 6 units between them and 16 up to the card's edge at 560.
        UIButtonAdv Button(string name, string icon, int column, float from) =>
            Theme.Button(panel, name, name, icon: icon, size: 14).Pin(WidgetPivot.TopLeft, 186, 38, FigureWidth + 16 + column * 192, from);

        (Toggle, Label) Switch(string name, float from)
        {
            var toggle = Theme.Toggle(panel, name, name).Top(30, from: from).FromLeft(FigureWidth + 22);
            // The toggle makes its label itself, as a child named "Label", and the template needs
            // that one too.
            return (toggle, toggle.SceneObject.Find("Label")!.GetComponent<Label>()!);
        }
    }

    [Template("View/Game/Windows/PlayerStatsWindow")]
    public static SceneObject PlayerStats()
    {
        var dialog = DialogFrame.Named("PlayerStatsWindow", 620, 436, TemplateUnits.Plain);
        var root = dialog.Card;
        // DialogFrame.Named gives no typed template, so it is added here and its shade and safe
        // area are set by hand.
        var template = root.SceneObject.AddComponent<PlayerStatsWindowTemplate>();
        (template.FullScreenWidget, template.SafeAreaWidget) = (dialog.Shade, root);
        Stats(Theme.Area(root, "Stats").Inside(14, bottom: Heights.Footer, top: 54), template);
        // Works only after Stats, which sets StatsSceneObject. The grid sorts the rows of the list
        // into two columns.
        var grid = template.StatsSceneObject.Find("ScrollView/Container")!.AddComponent<Grid>();
        (grid.MaxPerLine, grid.Pivot) = (2, WidgetPivot.Top);
        Theme.Button(root, "NegativeButton", "Close").InFooter(0.25f, 0.75f);
        return root.SceneObject;
    }

    /// <param name="height">None: down to the lower edge of the card.</param>
    private static SceneObject Figure(Widget panel, float? height = null)
    {
        var ground = Theme.Inset(panel, "FigureGround").Left(FigureWidth, 14, 14).FromTop(56);
        // The lower edge is measured from the panel's upper edge, where 1 is the top: a height of
        // 246 puts it at -(56 + 246) = -302.
        if (height is { } fixedHeight)
            ground.BottomAt(1, -(56 + fixedHeight));
        var figure = Theme.Group(ground, "PlayerIcon");
        // The figure is drawn in plain units.
        figure.Transform.LocalScale = new Vector3(TemplateUnits.Fine * 1.15f);
        figure.Transform.MovedTo(0, 0, -60);
        return figure;
    }

    /// <summary>Rows are drawn in plain units, whatever the units of the window.</summary>
    internal static void Stats(Widget ground, UserStatsTemplate template)
    {
        var area = Theme.Area(ground, "StatsArea").Fill();
        // Asks for 1000 units and divides again to get the window's factor as a fraction; Scaled
        // gives whole numbers, so asking for a single unit would round it off. A factor of 1.5
        // would come back as 1500 and give a scale of 1.5.
        area.Transform.LocalScale = new Vector3(Theme.Scaled(ground, 1000) / 1000f);
        // Marks everything below as counted in plain units, so it must be there before the list is
        // built; the scale above makes up for the difference.
        area.SceneObject.AddComponent<TemplateUnits>();
        var list = ListParts.PagedList(area, "Stats").Fill();
        template.StatsSceneObject = list.SceneObject;
        template.EmptyStatsLabel = Theme.Text(list, "EmptyStatsLabel", "", 15, ThemeColors.FaintText).Depth(list.Depth + 3).Inside(Gaps.Margin);
    }
}
