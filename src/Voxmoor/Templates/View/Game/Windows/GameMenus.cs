/*
 * Builds three scene trees in code, each by a method marked with a Template path: the menu of a
 * running game, an empty view and the health bar of a boss. Each method makes a root, puts a
 * template component on it, fills that component's fields with the widgets it creates and returns
 * the root's scene object. The methods share no state, so one can be changed without touching the
 * others.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.BossHealthBar.View;
using Voxmoor.Module.Map.Empty.View;
using Voxmoor.Module.Map.GameMenu.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>The menu of a running game, the keys, and what shows nothing or hardly anything.</summary>
internal static class GameMenus
{
    [Template("View/Game/GameMenu")]
    public static SceneObject GameMenu()
    {
        const float lineHeight = 41;
        // The height is passed as 0 because it depends on the number of buttons; the Pin after the
        // last button sets the real one.
        var dialog = DialogFrame.Typed("GameMenu", 270, 0, out GameMenuTemplate template);
        var panel = dialog.Card;
        template.Panel = panel;
        template.BlockingCollider = template.FullScreenWidget;
        template.Title = dialog.Title;

        // The hidden ones leave no gaps.
        var area = Theme.Area(panel, "FirstLine").Top(38, Gaps.Margin, 60);
        var column = template.Column = Theme.Grid(area, "Column", 240, lineHeight, 1);
        column.Pivot = WidgetPivot.Top;
        template.BackGameButton = Line("BackGameButton", "Play", ThemeColors.Positive);
        template.MapButton = Line("MapButton", "Pin");
        template.LeaderboardButton = Line("LeaderboardButton", "Trophy");
        template.OptionsButton = Line("OptionsButton", "Gear");
        template.RespawnButton = Line("RespawnButton", "Refresh");
        template.KnowledgeBaseButton = Line("KnowledgeBaseButton", "Book");
        template.ReportButton = Line("ReportButton", "Bell");
        template.QuitButton = Line("QuitButton", "Home", ThemeColors.Negative);
        // Must follow the last Line call, since the height is counted from the column's children:
        // eight buttons give 72 + 8 * 41 = 400. A button added above this line makes the panel
        // grow by itself.
        panel.Pin(WidgetPivot.Center, 270, 72 + column.Transform.ChildCount * lineHeight);

        // Relies on the button having a child named "Icon"; without one the lookup gives null and
        // building the menu fails.
        var bulb = template.KnowledgeBaseBulbAnimation = template.KnowledgeBaseButton.SceneObject.Find("Icon")!.AddComponent<TweenColor>();
        (bulb.From, bulb.To, bulb.Duration, bulb.Style) = (Color.White, ThemeColors.Accent, 0.6f, TweenStyle.PingPong);
        return dialog.SceneObject;

        // Each button is 37 high in a cell of 41, which leaves 4 units between neighbours. It
        // reads column and area, so both must be set before the first call.
        UIButtonAdv Line(string name, string icon, Color? color = null) =>
            Theme.Button(column, name, name, color, icon).Depth(area.Depth + 1).Sized(240, 37);
    }

    [Template("View/Shared/Windows/EmptyView")]
    public static SceneObject EmptyView()
    {
        var root = Theme.Root("EmptyView", TemplateUnits.Fine);
        var template = root.SceneObject.AddComponent<EmptyViewTemplate>();
        template.FullScreenWidget = root;
        template.SafeAreaWidget = Theme.Area(root, "SafeArea");
        return root.SceneObject;
    }

    [Template("View/Game/HUD/MiniGame/BossHealthBar")]
    public static SceneObject BossHealthBar()
    {
        var root = Theme.ScreenRoot("BossHealthBar", TemplateUnits.Fine);
        var template = root.SceneObject.AddComponent<BossHealthBarTemplate>();
        template.RootWidget = root;
        var ground = Theme.Picture(root, "Ground", "White", HudParts.Chip with { A = 0.8f }).Pin(WidgetPivot.Top, 230, 38, 0, 50);
        template.Icon = Theme.Icon(ground, "Icon", "Skull").Pin(WidgetPivot.Left, 30, 30, 4);
        // The name takes 2 to 20 from the upper edge and the bar starts at 20. Both begin at 38,
        // clear of the icon, which ends at 4 + 30 = 34.
        template.NameLabel = Theme.Text(ground, "NameLabel", "Boss", 14).Top(18, 38, 2);
        template.NameLabel.MaxLineCount = 1;
        template.HealthBar = Theme.ProgressBar(ground, "HealthBar", Color.White).Fill(left: 38, right: Gaps.Small, bottom: 5, top: 20);
        return root.SceneObject;
    }
}
