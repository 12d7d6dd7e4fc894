/*
 * Turns the player's points, keyed by id, into rows for a list window and remembers which point is
 * selected. Initialize takes the points, and Items builds the rows when first read and then keeps
 * them. Rows already built are dropped by Reset alone, so it has to follow a change of points
 * before Items shows them.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.View.Game.Windows.ListWindows;

namespace Voxmoor.Model.View.HomePoints;

public interface IPointsWindowItemsListViewModel<TPoint> : ISelectableListWindowViewModel where TPoint : class, IPoint
{
    /// <summary>Points cost nothing.</summary>
    bool FreeHomePoints { get; set; }

    /// <summary>The player can't have more points.</summary>
    bool LimitReached { get; set; }

    PointsWindowViewMode Mode { get; set; }
    TPoint? SelectedPoint { get; set; }

    void Initialize(IDictionary<long, TPoint> points);
}

/// <summary>The rows of the windows with the player's points.</summary>
public sealed class PointsWindowItemsListViewModel<TPoint> : IPointsWindowItemsListViewModel<TPoint> where TPoint : class, IPoint
{
    private IDictionary<long, TPoint>? _points;
    private IList<Couple<string, object>>? _items;

    public TPoint? SelectedPoint { get; set; }
    public bool FreeHomePoints { get; set; }
    public bool LimitReached { get; set; }
    public PointsWindowViewMode Mode { get; set; }

    /// <summary>
    /// Before Initialize this gives an empty list that isn't kept, so the rows still get built once
    /// the points are there.
    /// </summary>
    public IList<Couple<string, object>> Items =>
        _items ?? (_points == null ? [] : _items = [.. _points.Values.Select(point => new Couple<string, object>(point.Name, point))]);

    public void Initialize(IDictionary<long, TPoint> points)
    {
        _points = points;
        // The selection moves to the new object with the same id, or to null when that id is gone.
        if (SelectedPoint != null)
            SelectedPoint = points.TryGetValue(SelectedPoint.Id, out var selected) ? selected : null;
    }

    /// <summary>
    /// Needs Initialize first, and throws without it.
    /// </summary>
    public bool Contains(long key) => _points!.ContainsKey(key);

    public int GetItemIndexById(long id)
    {
        var items = Items;
        for (var i = 0; i < items.Count; i++)
        {
            if (((TPoint)items[i].Second).Id == id)
                return i;
        }

        // An unknown id gives the first row, so 0 doesn't prove a match.
        return 0;
    }

    public bool IsValid(object? value) => true;

    public void Reset() => _items = null;
}
