/*
 * Lists a player's statistics and shows a hint when there are none. SetModel lets the base list
 * take the model, sets the hint and then calls SetItemsWidth, which PlayerStatsItemsList overrides
 * to arrange its rows in a grid.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Model.View.Clans;
using Voxmoor.View.Clans;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;

namespace Voxmoor.View.Game.Windows.UserInfoWindow;

/// <summary>Where a list of what a player has done lies.</summary>
public class UserStatsTemplate : CustomViewTemplate
{
    public Label EmptyStatsLabel { get; set; } = null!;

    /// <summary>A paged list.</summary>
    public SceneObject StatsSceneObject { get; set; } = null!;
}

public interface IUserStatsItemsList : IItemsList<IUserStatsListItem, IUserStatsListViewModel>;

/// <summary>What a player has done, a number in each row.</summary>
public class UserStatsItemsList(UserStatsTemplate template, IUserStatsListItemFactory listItemFactory, ITestableSceneObjectEventService eventService)
    : ItemsList<IUserStatsListItem, IUserStatsListViewModel>(EngineSceneObject.Of(template.StatsSceneObject), listItemFactory, eventService),
        IUserStatsItemsList
{
    public override void SetModel(IUserStatsListViewModel viewModel, bool resetPosition)
    {
        // Has to come first, because SetItemsWidth works on the rows made from this model.
        base.SetModel(viewModel, resetPosition);
        // Written on each call, so the hint of an empty model disappears when a filled one
        // follows.
        template.EmptyStatsLabel.Text = viewModel.Items.Count > 0 ? "" : LangResources.Common.EmptyHere;
        SetItemsWidth();
    }
}
