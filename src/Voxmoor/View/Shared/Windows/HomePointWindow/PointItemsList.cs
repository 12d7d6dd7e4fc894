/*
 * Lists a player's home points or way points with buttons to edit and remove them. An owner calls
 * Clear while the points are being fetched, which empties the list and starts the spinner;
 * SetModel then fills it, stops the spinner and shows a hint if there are none. Clicks on items
 * are passed on with the point's id, so the owner subscribes to the list and not to its items. The
 * two sealed classes fix the item and point types, and the one for way points adds the visibility
 * event.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.View.Factory;
using Voxmoor.View.Factory.HomePointListItemFactory;
using Voxmoor.View.Factory.WayPointListItemFactory;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;
using Voxmoor.View.Shared.SpinnerView;
using Voxmoor.View.Shared.Windows.WayPointWindow;

namespace Voxmoor.View.Shared.Windows.HomePointWindow;

public interface IPointItemsList<TItem, TPoint> : ISelectableItemsList<TItem, IPointsWindowItemsListViewModel<TPoint>>
    where TItem : class, IPointListItem where TPoint : class, IPoint
{
    /// <summary>With the point's id.</summary>
    event Action<long>? EditButtonClicked;

    event Action<long>? RemoveButtonClicked;

    /// <summary>Shows that the points are being fetched.</summary>
    void Clear();
}

public abstract class PointItemsList<TItem, TPoint> : SelectableItemsList<TItem, IPointsWindowItemsListViewModel<TPoint>>, IPointItemsList<TItem, TPoint>
    where TItem : class, IPointListItem where TPoint : class, IPoint
{
    [Specify("Label")] private readonly Label _label = null!;
    [Specify("Spinner")] private readonly ISpinner _spinner = null!;

    /// <summary>
    /// Nothing is being fetched yet; the spinner waits for Clear.
    /// </summary>
    protected PointItemsList(TestableSceneObject obj, ILabelListItemFactory<TItem> listItemFactory, ITestableSceneObjectEventService eventService)
        : base(obj, listItemFactory, eventService) => _spinner.Stop();

    public virtual event Action<long>? EditButtonClicked;
    public virtual event Action<long>? RemoveButtonClicked;

    public override void SetModel(IPointsWindowItemsListViewModel<TPoint> viewModel, bool resetPosition)
    {
        base.SetModel(viewModel, resetPosition);
        // Set in both cases, so a hint from an earlier empty model disappears.
        _label.Text = viewModel.Items.Count > 0 ? "" : LangResources.Common.EmptyHere;
        _spinner.Stop();
    }

    public virtual void Clear()
    {
        PutAll();
        _spinner.Start();
        // The hint for an empty list would be wrong while the result is still unknown.
        _label.Text = "";
    }

    protected override TItem CreateItem(Couple<string, object> pair, bool putToTop)
    {
        var item = base.CreateItem(pair, putToTop);
        // The buttons work in the Default mode alone. Model must be set before items are created.
        item.SetButtonsEnabled(Model!.Mode == PointsWindowViewMode.Default);
        return item;
    }

    protected override void SubscribeListItem(TItem item)
    {
        base.SubscribeListItem(item);
        // The list's event is read when the item raises its own, so an owner that subscribes after
        // the items exist is still told.
        item.EditButtonClicked += id => EditButtonClicked?.Invoke(id);
        item.RemoveButtonClicked += id => RemoveButtonClicked?.Invoke(id);
    }

    /// <summary>
    /// The item must already hold its point; without one this throws.
    /// </summary>
    protected override long GetIdFromListItem(TItem item) => item.GetValue<TPoint>()!.Id;

    /// <summary>
    /// Searches the items one by one and returns the first with this id, or null if there is none.
    /// </summary>
    protected override TItem? GetItemById(long id) => ListItemFactory.FirstOrDefault(item => GetIdFromListItem(item) == id);
}

public sealed class HomePointItemsList(TestableSceneObject obj, HomePointListItemFactory listItemFactory, ITestableSceneObjectEventService eventService)
    : PointItemsList<HomePointListItem, IPoint>(obj, listItemFactory, eventService);

public sealed class WayPointItemsList(TestableSceneObject obj, WayPointListItemFactory listItemFactory, ITestableSceneObjectEventService eventService)
    : PointItemsList<WayPointListItem, WayPoint>(obj, listItemFactory, eventService)
{
    /// <summary>With the point's id and whether its mark shall be shown.</summary>
    public event Action<long, bool>? VisibilityStateChanged;

    protected override void SubscribeListItem(WayPointListItem item)
    {
        // Has to stay, as the base method connects the edit and remove buttons.
        base.SubscribeListItem(item);
        item.VisibilityStateChanged += (id, visible) => VisibilityStateChanged?.Invoke(id, visible);
    }
}
