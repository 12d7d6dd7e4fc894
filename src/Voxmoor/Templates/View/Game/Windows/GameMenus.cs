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
        var panel = Panels.Make<GameMenuTemplate>("GameMenu", 270, 400, out var template);
        int S(float units) => Theme.Scaled(panel, units);
        template.Panel = panel;
        template.BlockingCollider = template.FullScreenWidget;
        template.Title = Panels.Title<UILabelAdvanced>(panel, "Title");

        // The hidden ones leave no gaps.
        var area = Theme.Area(panel, "Buttons").Top(S(330), S(12), S(58));
        var column = template.Column = Theme.Grid(area, "Column", S(240), S(41), 1);
        column.Transform.LocalPosition = new Vector3(0, S(144), 0);
        column.Pivot = WidgetPivot.Top;
        template.BackGameButton = Line("BackGameButton", "Play", ThemeColors.Positive);
        template.MapButton = Line("MapButton", "Pin");
        template.LeaderboardButton = Line("LeaderboardButton", "Trophy");
        template.OptionsButton = Line("OptionsButton", "Gear");
        template.RespawnButton = Line("RespawnButton", "Refresh");
        template.KnowledgeBaseButton = Line("KnowledgeBaseButton", "Book");
        template.ReportButton = Line("ReportButton", "Bell");
        template.QuitButton = Line("QuitButton", "Home", ThemeColors.Negative);

        var bulb = template.KnowledgeBaseBulbAnimation = template.KnowledgeBaseButton.SceneObject.Find("Icon")!.AddComponent<TweenColor>();
        (bulb.From, bulb.To, bulb.Duration, bulb.Style) = (Color.White, ThemeColors.Accent, 0.6f, TweenStyle.PingPong);
        return Panels.Root(panel);

        UIButtonAdv Line(string name, string icon, Color? color = null)
        {
            var button = Panels.Button(column, name, color, icon);
            button.Widget().Depth(area.Depth + 1).SetDimensions(S(240), S(37));
            return button;
        }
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

    /// <summary>The keys stand beside what they do. Those that several keys do, show the nearest one.</summary>
    private static readonly (string Name, string Key)[] Keys =
    [
        ("ForwardKeyLabel", "W"), ("BackwardKeyLabel", "S"), ("LeftKeyLabel", "A"), ("RightKeyLabel", "D"), ("FlyUpKeyLabel", "Space"),
        ("FlyKeyLabel", "2 x Space"), ("FlyDownKeyLabel", "Shift"), ("SneakKeyLabel", "Shift"), ("InventoryKeyLabel", "E"), ("ChatKeyLabel", "T"),
        ("ChatShowKeyLabel", "H"), ("ListPlayersKeyLabel", "Ctrl+click"), ("MapKeyLabel", "Esc"), ("RentChunksKeyLabel", "R"), ("FriendsListKeyLabel", "F"),
    ];

    [Template("View/MainMenu/ControlsHelp")]
    public static SceneObject ControlsHelp()
    {
        var root = Theme.Root("ControlsHelp", width: 640, height: 480);
        Theme.Backdrop(root, "Shade");
        var area = Theme.Area(root, "SafeArea").RaisedTo(3);
        area.SetDimensions(640, 480);
        var plank = Theme.Picture(area, "Plank", "Wood").Top(40, 8, 8);
        var title = Theme.Text(area, "Label", "Controls", Theme.TitleSize, ThemeColors.TitleText).Depth(plank.Depth + 1).Top(34, 60, 11);
        title.Bold = true;
        Panels.Button(area, "CancelButton", icon: "Back").Widget().RaisedTo(plank.Depth + 1).Pin(WidgetPivot.TopLeft, 40, 32, 12, 12);
        area.SceneObject.Find("CancelButton/Label")?.SetActive(false);
        var slab = Theme.Frame(area, "Ground").Fill(8, 8, 8, 52);
        for (var i = 0; i < Keys.Length; i++)
        {
            var (column, row) = (i / 8, i % 8);
            var cap = Theme.Picture(slab, $"Key{i}", "Button", ThemeColors.Button);
            Place(cap, column * 0.5f, 14, 86, row);
            Theme.Text(cap, "Text", Keys[i].Key, 14).Fill(3, 3, 4, 2).MaxLineCount = 1;
            var label = Theme.Text(area, Keys[i].Name, Keys[i].Name, 15, align: WidgetPivot.Left).Depth(slab.Depth + 1);
            label.MaxLineCount = 1;
            Place(label, column * 0.5f, 108, 196, row);
        }

        return root.SceneObject;

        void Place(Widget widget, float from, int left, int width, int row)
        {
            widget.LeftAnchor.Set(slab.Transform, from, left);
            widget.RightAnchor.Set(slab.Transform, from, left + width);
            widget.TopAnchor.Set(slab.Transform, 1 - row / 8f, -12);
            widget.BottomAnchor.Set(slab.Transform, 1 - row / 8f, -42);
        }
    }

    [Template("View/Game/HUD/MiniGame/BossHealthBar")]
    public static SceneObject BossHealthBar()
    {
        var root = Theme.Root("BossHealthBar", TemplateUnits.Fine, 2048, 1536);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<BossHealthBarTemplate>();
        template.RootWidget = root;
        var ground = Theme.Picture(root, "Ground", "White", HudParts.Chip with { A = 0.8f }).Pin(WidgetPivot.Top, S(230), S(38), 0, S(50));
        template.Icon = Theme.Icon(ground, "Icon", "Skull").Pin(WidgetPivot.Left, S(30), S(30), S(4), 0);
        template.NameLabel = Theme.Text(ground, "NameLabel", "Boss", 14).Top(S(18), S(38), S(2));
        template.NameLabel.MaxLineCount = 1;
        template.HealthBar = Theme.ProgressBar(ground, "HealthBar", Color.White);
        template.HealthBar.Widget().Fill(S(38), S(6), S(5), S(20));
        return root.SceneObject;
    }
}
