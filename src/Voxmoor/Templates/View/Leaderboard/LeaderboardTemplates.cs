/*
 * Builds the scene objects of the leaderboard: the window, one row of its list and one reward
 * tile. Each template method makes its widgets, stores the ones to be filled later in a template
 * component and returns the root object. The window's headings and the row's figures are made
 * apart but are both placed by Columns and ColumnWidth, which keeps them in line. Rewards adds the
 * info bubble to the window, with a grid that is sized for the reward tiles.
 */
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
    /// <summary>
    /// Width of a cell in the reward grid. The tile is 6 smaller each way, 144 by 46, which leaves
    /// the gaps between tiles.
    /// </summary>
    private const float RewardWidth = 150;
    private const float RewardHeight = 52;
    private const int RewardsInARow = 2;

    /// <summary>From the left; the last one stands at the right edge.</summary>
    private static readonly string[] Columns = ["Sword", "Play", "Skull", "K/D", "Trophy", "Coin"];

    [Template("View/Leaderboard/LeaderboardWindow")]
    public static SceneObject LeaderboardWindow()
    {
        var dialog = DialogFrame.Typed("LeaderboardWindow", 624, 452, out LeaderboardTemplate template);
        var card = dialog.Card;
        (template.Title, template.CloseButton) = (dialog.Title, dialog.AddCloseButton());
        // Two lines.
        dialog.Plank.Top(56, Gaps.Margin, Gaps.Margin);
        dialog.Title.FillOf(dialog.Plank, Theme.PlankEnd, Theme.PlankEnd, 3, 3).MaxLineCount = 2;
        template.Title.FontSize = Theme.Scaled(card, 19);
        template.CloseButton.Pin(WidgetPivot.TopRight, 38, 36, 18, 19);
        template.InfoButton = Theme.Button(card, "InfoButton", "", ThemeColors.Button, "Gift");
        template.InfoButton.SelectedColor = ThemeColors.Selection;
        template.InfoButton.RaisedTo(card.Depth + 4).Pin(WidgetPivot.TopLeft, 38, 36, 18, 19);

        var heads = Theme.Area(card, "Heads").Top(24, Gaps.Wide, 70);
        // Offsets count from the right edge: the first of the six columns starts 5 * 58 + 20 = 310
        // units in, the last one 20 units in.
        for (var i = 0; i < Columns.Length; i++)
        {
            var from = (Columns.Length - 1 - i) * ColumnWidth + 20;
            // A name with a slash is shown as text; the others are names of icons.
            if (Columns[i].Contains('/'))
                Theme.Text(heads, Columns[i], Columns[i], 14, ThemeColors.FaintText).Pin(WidgetPivot.Right, ColumnWidth, 22, from);
            else
                Theme.Icon(heads, Columns[i], Columns[i]).Pin(WidgetPivot.Right, 19, 19, from + (ColumnWidth - 19) / 2);
        }

        var list = Theme.Inset(card, "List").Inside(Gaps.Margin, bottom: 42, top: 96);
        template.ScrollView = Theme.Scroll(list);
        // Rows are ordered by the names of their scene objects, not by when they were added, so
        // whoever fills the table has to choose names that sort in the wanted order.
        var table = template.LeaderboardContainer = template.ScrollView.MiddleContent().AddComponent<Table>();
        (table.Columns, table.Order, table.Pivot) = (1, ChildOrder.Alphabetic, WidgetPivot.Top);
        table.Padded(0, 1);
        template.LoadingLabel = Theme.Text(list, "LoadingLabel", "Loading", color: ThemeColors.FaintText).Fill(left: 20, right: 20);
        // The title ends at the middle of the card and the timer begins 12 units past it, so
        // either can change its length without moving the other.
        template.TimerTitle = Theme.Text(card, "TimerTitle", "New season", 15, ThemeColors.FaintText, WidgetPivot.Right).Bottom(24, from: 12).RightAt(0.5f);
        template.Timer = Theme.Text(card, "Timer", "0", 17, ThemeColors.Accent, WidgetPivot.Left).Bottom(24, from: 12).LeftAt(0.5f, 12);
        Rewards(template, card);
        return dialog.SceneObject;
    }

    [Template("View/Leaderboard/LeaderboardListItem")]
    public static SceneObject LeaderboardListItem()
    {
        var row = ListItems.Row("LeaderboardListItem", 640, 40, TemplateUnits.Fine);
        var template = row.SceneObject.AddComponent<LeaderboardListItemTemplate>();
        template.Widget = row;
        // ListItems.Row has to supply this button. The ! makes no check, so a missing one would be
        // stored as null and only show up later.
        template.SelectButton = row.SceneObject.GetComponent<UIButtonAdv>()!;
        template.PlaceIcon = Theme.Picture(row, "PlaceIcon", "Knob").Pin(WidgetPivot.Left, 44, 28, 6, 1);
        template.PlaceLabel = Theme.Text(template.PlaceIcon, "PlaceLabel", "1", 15, new Color(0.1f, 0.13f, 0.16f)).Inside(2, bottom: 3);
        template.SkinTexture = Theme.Texture(row, "SkinTexture").Pin(WidgetPivot.Left, 30, 30, 56, 1);
        // Keeps the name clear of the six figures: 6 * 58 + 4 = 352 units.
        template.Nickname = ListItems.Name(row, 94, Columns.Length * ColumnWidth + 4);
        // Counts the figures as Stat makes them, so the order of the calls below decides the
        // column: kills under Sword, games under Play, and so on to the reward under Coin.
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
            // The first figure stands 5 * 58 + 4 = 294 units from the right edge and the last one
            // 4. Each is 4 narrower than its column, so that neighbours don't touch.
            var label = Theme.Text(row, name, "0", 14).Pin(WidgetPivot.Right, ColumnWidth - 4, 22, (Columns.Length - 1 - column++) * ColumnWidth + 4, 1);
            label.Effect = LabelEffect.Outline;
            label.MaxLineCount = 1;
            return label;
        }
    }

    [Template("View/Leaderboard/LeaderboardRewardWidget")]
    public static SceneObject LeaderboardRewardWidget()
    {
        var root = Theme.RootPicture("LeaderboardRewardWidget", "Row", ThemeColors.Row, TemplateUnits.Fine).Sized(RewardWidth - 6, RewardHeight - 6);
        var template = root.SceneObject.AddComponent<LeaderboardRewardWidgetTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.RewardIcon = Theme.Picture(root, "RewardIcon", "Leaderboard/Place1", type: PictureType.Simple).Pin(WidgetPivot.Left, 36, 36, 4);
        template.Title = Theme.Text(root, "Title", "#1-2", 11, ThemeColors.FaintText, WidgetPivot.Left).Inside(Gaps.Tight, left: 44, bottom: 26);
        template.Title.MaxLineCount = 1;
        template.CurrencyIcon = Theme.Picture(root, "CurrencyIcon", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.BottomLeft, 18, 18, 44, 6);
        template.Amount = Theme.Text(root, "Amount", "0", 15, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.BottomLeft, 76, 20, 66, 5);
        // In front of the bubble's ground.
        return root.RaisedTo(5).SceneObject;
    }

    /// <summary>A bubble that grows out of its button.</summary>
    private static void Rewards(LeaderboardTemplate template, Widget card)
    {
        // Covers the whole card at a depth far above its other widgets, so while it is active it
        // takes the taps meant for them.
        template.InfoBlockingCollider = Theme.Area(card, "InfoBlockingCollider", tappable: true).RaisedTo(card.Depth + 40).Fill();
        var place = Theme.Area(card, "InfoBubblePlace").Pin(WidgetPivot.TopLeft, 4, 4, 18, 60);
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
        // 2 * 150 + 16 = 316 wide, which leaves 8 units on each side of the two columns.
        ground.Sized(RewardsInARow * RewardWidth + 16, 100);
        ground.Transform.LocalPosition = new(0, 0, 0);
        template.RewardBackground = ground;
        var grid = template.RewardContainer = Theme.Grid(ground, "RewardContainer", RewardWidth, RewardHeight, RewardsInARow);
        grid.Order = ChildOrder.Alphabetic;
        // The margin of 8 plus half a cell puts the middle of the first cell 83 to the right of
        // the ground's top left corner and 34 below it.
        grid.MovedTo(8 + RewardWidth / 2, -(8 + RewardHeight / 2));
    }
}
