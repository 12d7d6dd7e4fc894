using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Leaderboard.View;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.Leaderboard;

internal static class LeaderboardTemplates
{
    private const float ColumnWidth = 58;
    private const float RewardWidth = 150;
    private const float RewardHeight = 52;
    private const int RewardsInARow = 2;

    /// <summary>From the left; the last one stands at the right edge.</summary>
    private static readonly string[] Columns = ["Sword", "Play", "Skull", "K/D", "Trophy", "Coin"];

    [Template("View/Leaderboard/LeaderboardWindow")]
    public static SceneObject LeaderboardWindow()
    {
        var dialog = DialogCard<LeaderboardTemplate>.Make("LeaderboardWindow", 624, 452);
        var (template, card) = (dialog.Template, dialog.Card);
        int S(float units) => Theme.Scaled(card, units);
        (template.Title, template.CloseButton) = (dialog.Title, dialog.CloseButton);
        // Two lines.
        template.Title.Transform.Parent!.GetComponent<Widget>()!.Top(S(56), S(10), S(10));
        template.Title.MaxLineCount = 2;
        template.Title.FontSize = S(19);
        template.CloseButton.GetComponent<Widget>()!.Pin(WidgetPivot.TopRight, S(38), S(36), S(18), S(19));
        template.InfoButton = Theme.Button<UIButtonAdv>(card, "InfoButton", "", ThemeColors.Button, "Gift");
        template.InfoButton.SelectedColor = ThemeColors.Selection;
        template.InfoButton.GetComponent<Widget>()!.RaisedTo(card.Depth + 4).Pin(WidgetPivot.TopLeft, S(38), S(36), S(18), S(19));

        var heads = Theme.Area(card, "Heads").Top(S(24), S(16), S(70));
        for (var i = 0; i < Columns.Length; i++)
        {
            var from = (Columns.Length - 1 - i) * ColumnWidth + 20;
            if (Columns[i].Contains('/'))
                Theme.Text(heads, Columns[i], Columns[i], 14, ThemeColors.FaintText).Pin(WidgetPivot.Right, S(ColumnWidth), S(22), S(from));
            else Theme.Icon(heads, Columns[i], Columns[i]).Pin(WidgetPivot.Right, S(19), S(19), S(from + (ColumnWidth - 19) / 2));
        }

        var list = Theme.Inset(card, "List").Fill(S(12), S(12), S(42), S(96));
        template.ScrollView = Theme.Scroll(list);
        var table = template.LeaderboardContainer = template.ScrollView.MiddleContent().AddComponent<Table>();
        (table.Columns, table.Order, table.Pivot, table.Padding) = (1, ChildOrder.Alphabetic, WidgetPivot.Top, new(0, S(1)));
        template.LoadingLabel = Theme.Text(list, "LoadingLabel", "Loading", color: ThemeColors.FaintText).Fill(S(20), S(20));
        template.TimerTitle = Theme.Text(card, "TimerTitle", "New season", 15, ThemeColors.FaintText, WidgetPivot.Right).Bottom(S(24), 0, S(12));
        template.TimerTitle.RightAnchor.Set(0.5f, 0);
        template.Timer = Theme.Text(card, "Timer", "0", 17, ThemeColors.Accent, WidgetPivot.Left).Bottom(S(24), 0, S(12));
        template.Timer.LeftAnchor.Set(0.5f, S(12));
        Rewards(template, card);
        return dialog.Root.SceneObject;
    }

    [Template("View/Leaderboard/LeaderboardListItem")]
    public static SceneObject LeaderboardListItem()
    {
        var row = ListItems.Row("LeaderboardListItem", 640, 40, TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(row, units);
        var template = row.SceneObject.AddComponent<LeaderboardListItemTemplate>();
        template.Widget = row;
        template.SelectButton = row.SceneObject.GetComponent<UIButtonAdv>()!;
        template.PlaceIcon = Theme.Picture(row, "PlaceIcon", "Knob").Pin(WidgetPivot.Left, S(44), S(28), S(6), S(1));
        template.PlaceLabel = Theme.Text(template.PlaceIcon, "PlaceLabel", "1", 15, new Color(0.1f, 0.13f, 0.16f)).Fill(S(2), S(2), S(3), S(2));
        template.SkinTexture = Theme.Texture(row, "SkinTexture").Pin(WidgetPivot.Left, S(30), S(30), S(56), S(1));
        template.Nickname = ListItems.Name(row, S(94), S(Columns.Length * ColumnWidth + 4));
        var column = 0;
        template.KillsStat = Stat("KillsStat");
        template.GamesStat = Stat("GamesStat");
        template.DeathStat = Stat("DeathStat");
        template.KillDeathRatioStat = Stat("KillDeathRatioStat");
        template.WinsStat = Stat("WinsStat");
        template.RewardStat = Stat("RewardStat");
        return row.SceneObject;

        Label Stat(string name)
        {
            var label = Theme.Text(row, name, "0", 14)
                .Pin(WidgetPivot.Right, S(ColumnWidth - 4), S(22), S((Columns.Length - 1 - column++) * ColumnWidth + 4), S(1));
            label.MaxLineCount = 1;
            return label;
        }
    }

    [Template("View/Leaderboard/LeaderboardRewardWidget")]
    public static SceneObject LeaderboardRewardWidget()
    {
        var root = Theme.RootPicture("LeaderboardRewardWidget", "Row", ThemeColors.Row, TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(RewardWidth - 6), S(RewardHeight - 6));
        var template = root.SceneObject.AddComponent<LeaderboardRewardWidgetTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.RewardIcon = Theme.Picture(root, "RewardIcon", "Leaderboard/Place1", type: PictureType.Simple).Pin(WidgetPivot.Left, S(36), S(36), S(4));
        template.Title = Theme.Text(root, "Title", "#1-2", 11, ThemeColors.FaintText, WidgetPivot.Left).Fill(S(44), S(4), S(26), S(4));
        template.Title.MaxLineCount = 1;
        template.CurrencyIcon = Theme.Picture(root, "CurrencyIcon", "Store/CoinIcon", type: PictureType.Simple)
            .Pin(WidgetPivot.BottomLeft, S(18), S(18), S(44), S(6));
        template.Amount = Theme.Text(root, "Amount", "0", 15, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.BottomLeft, S(76), S(20), S(66), S(5));
        // In front of the bubble's ground.
        return root.RaisedTo(5).SceneObject;
    }

    /// <summary>A bubble that grows out of its button.</summary>
    private static void Rewards(LeaderboardTemplate template, Widget card)
    {
        int S(float units) => Theme.Scaled(card, units);
        template.InfoBlockingCollider = Theme.Area(card, "InfoBlockingCollider", tappable: true).RaisedTo(card.Depth + 40).Fill();
        var place = Theme.Area(card, "InfoBubblePlace").Pin(WidgetPivot.TopLeft, S(4), S(4), S(18), S(60));
        // In front of the list, which has a panel of its own.
        var panel = Theme.Group(place, "InfoBubblePanel").AddComponent<Panel>();
        panel.Depth = 50;
        var bubble = Theme.Group(panel, "InfoBubble").Transform;
        template.InfoBubbleTweener = bubble.SceneObject.AddComponent<TweenScale>();
        // Inside something without any size nothing finds its place.
        (template.InfoBubbleTweener.From, template.InfoBubbleTweener.Duration, template.InfoBubbleTweener.Enabled) = (new(0.001f), 0.2f, false);
        var ground = Theme.Frame(bubble, "RewardBackground");
        ground.RaisedTo(0);
        Theme.MakeTappable(ground);
        ground.Pivot = WidgetPivot.TopLeft;
        ground.SetDimensions(S(RewardsInARow * RewardWidth + 16), S(100));
        ground.Transform.LocalPosition = new(0, 0, 0);
        template.RewardBackground = ground;
        var grid = template.RewardContainer = Theme.Grid(ground, "RewardContainer", S(RewardWidth), S(RewardHeight), RewardsInARow);
        grid.Order = ChildOrder.Alphabetic;
        grid.Transform.LocalPosition = new(S(8 + RewardWidth / 2), -S(8 + RewardHeight / 2), 0);
    }
}
