/*
 * Shows a player's statistics in a dialog above another window, with the rows laid out in a grid
 * of columns. SetStatsModel hands the model to the list, whose base class fills the rows and then
 * calls SetItemsWidth. The override here gives the rows a common width and sizes the grid's cells
 * to match. The dialog's template serves both the dialog and its list, so the two work on the same
 * scene object.
 */
using GameEngine.Ui.Layout;
using Testables.Impl;
using Voxmoor.Model.View.Clans;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Clans;
using Voxmoor.View.Game.Windows.UserInfoWindow;
using Voxmoor.View.Shared.Windows;

namespace Voxmoor.View.Game.Windows.PlayerProfileWindow;

public sealed class PlayerStatsWindowTemplate : UserStatsTemplate;

public interface IPlayerStatsDialog : IView
{
    void SetStatsModel(IUserStatsListViewModel model);
}

/// <summary>What the player has done so far.</summary>
public sealed class PlayerStatsDialog : LegacyDialog, IPlayerStatsDialog
{
    private readonly IPlayerStatsItemsList _statsList;

    public PlayerStatsDialog(PlayerStatsWindowTemplate template, ILocalizationService localizationService, IUserStatsListItemFactory listItemFactory,
        ITestableSceneObjectEventService eventService) : base(EngineSceneObject.Of(template.SceneObject), localizationService)
    {
        // In front of the figure of the window below.
        SetLocalPosition(0, 0, -150);
        _statsList = new PlayerStatsItemsList(template, listItemFactory, eventService);
    }

    public void SetStatsModel(IUserStatsListViewModel model)
    {
        _statsList.SetModel(model, true);
        Invalidate();
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        SetParameters(LangResources.Windows.MyStats, null);
    }
}

public interface IPlayerStatsItemsList : IUserStatsItemsList;

/// <summary>Its rows stand side by side.</summary>
public sealed class PlayerStatsItemsList(PlayerStatsWindowTemplate template, IUserStatsListItemFactory listItemFactory,
    ITestableSceneObjectEventService eventService)
    : UserStatsItemsList(template, listItemFactory, eventService), IPlayerStatsItemsList
{
    /// <summary>
    /// Derived field initialisers run before the base constructor, so the grid is already there for
    /// whatever that constructor calls. The template must have a Grid at this path, or construction
    /// fails.
    /// </summary>
    private readonly Grid _grid = template.StatsSceneObject.Find("ScrollView/Container")!.GetComponent<Grid>()!;

    protected override void SetItemsWidth()
    {
        // The cell height is taken from the first row, so with no rows the grid stays as it was.
        if (ListItemFactory.FirstOrDefault() is not { } first)
            return;
        // A background 900 wide with 3 per line gives 300, less a big margin on both sides. The
        // test for 0 avoids a division by zero.
        ItemsWidth = (_grid.MaxPerLine == 0 ? 0 : Background.Width / _grid.MaxPerLine) - (2 * UiExtensions.BigMargin);
        foreach (var item in ListItemFactory)
            item.SetWidth(ItemsWidth);
        (_grid.CellWidth, _grid.CellHeight) = (ItemsWidth + UiExtensions.SmallMargin, first.Height + UiExtensions.SmallMargin);
        // Comes after the cell size is set, because the rows are placed by it.
        _grid.Reposition();
        ScrollView.ResetUpdateDelayed(2);
    }
}
