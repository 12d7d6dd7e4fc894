/*
 * Turns a list of prizes by place into groups and shows each group as an item in a grid. Group
 * joins places with equal prizes into one RewardItemViewModel, RewardWidget identifies the items
 * by their group number, and LeaderboardRewardListItemView writes the range of places, the amount
 * and the icons.
 */
using System.Globalization;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Leaderboard.View;

/// <summary>Neighbouring places that get the same reward.</summary>
/// <param name="GroupNumber">From 1.</param>
public sealed record RewardItemViewModel(int MinGroupIndex, int MaxGroupIndex, int GroupNumber, Money Money)
{
    /// <param name="prices">By place, from the first. Places without one don't end a group.</param>
    public static List<RewardItemViewModel> Group(IEnumerable<Money?> prices)
    {
        // Prizes of 100, 100, none, 100 and 50 give two groups: places 1 to 4 as group 1 and place
        // 5 as group 2. The place without a prize is skipped, yet it lies inside the range of the
        // first group.
        var groups = new List<RewardItemViewModel>();
        foreach (var (i, price) in prices.Index())
        {
            if (price is not { } money)
                continue;
            // Only the last group is compared, so equal prizes with a different one between them
            // form separate groups.
            if (groups is [.., var last] && last.Money == money)
                groups[^1] = last with { MaxGroupIndex = i + 1 };
            else
                groups.Add(new RewardItemViewModel(i + 1, i + 1, groups.Count + 1, money));
        }

        return groups;
    }
}

public sealed class LeaderboardRewardWidgetTemplate : UIListItemTemplate
{
    public Sprite RewardIcon { get; set; } = null!;
    public Label Title { get; set; } = null!;
    public Label Amount { get; set; } = null!;
    public Sprite CurrencyIcon { get; set; } = null!;
}

public sealed class LeaderboardRewardListItemView(LeaderboardRewardWidgetTemplate template)
    : UIListItemView<LeaderboardRewardWidgetTemplate, RewardItemViewModel>(template)
{
    private const int LastIcon = 4;

    private static readonly Color LastIconColor = Color.FromBytes(131, 206, 74);

    public override void Show(string name, RewardItemViewModel model)
    {
        base.Show(name, model);
        // A group of a single place gets no title; its place is told by the icon alone.
        Template.Title.Text = model.MinGroupIndex == model.MaxGroupIndex
            ? ""
            : $"{LangResources.Common.Place} #{model.MinGroupIndex}-{model.MaxGroupIndex}";
        Template.Amount.Text = model.Money.Amount.ToString(CultureInfo.InvariantCulture);
        Template.CurrencyIcon.SpriteName = model.Money.GetSpriteName();
        // Groups 1 to 3 have icons of their own, while the fourth and all later ones share the
        // last icon, which is the only one tinted.
        var icon = Math.Clamp(model.GroupNumber, 1, LastIcon);
        Template.RewardIcon.SpriteName = $"Leaderboard/Place{icon}";
        Template.RewardIcon.Color = icon == LastIcon ? LastIconColor : Color.White;
    }

    /// <summary>
    /// The item moves up one level only while its parent carries a Grid, so one that lies elsewhere
    /// stays where it is.
    /// </summary>
    public override void Hide()
    {
        // Out of the grid, which counts all that is in it.
        if (Transform.Parent is { } grid && grid.SceneObject.GetComponent<Grid>() != null)
            Transform.SetParent(grid.Parent);
        base.Hide();
    }
}

/// <summary>
/// Padding the number to three digits keeps the names in numeric order when sorted as text: "002"
/// comes before "010", but "2" would come after "10".
/// </summary>
public sealed class RewardWidget(Grid grid, IGenericFactory<LeaderboardRewardListItemView> itemFactory, Func<IEnumerable<RewardItemViewModel>> model,
    Action onUpdate)
    : StandardWidget<RewardItemViewModel, LeaderboardRewardListItemView>(
        grid, itemFactory, model, static group => group.GroupNumber, static group => $"{group.GroupNumber:D3}", onUpdate);
