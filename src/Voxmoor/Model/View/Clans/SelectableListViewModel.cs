/*
 * Builds list rows lazily from a table that it shares with the caller. SetSource takes the table
 * and Items sorts and labels its values on the first read, then keeps the result until Reset. A
 * subclass has to call Reset after SetSource, or rows of the former table remain.
 */
using Voxmoor.Model.View.Game.Windows.ListWindows;

namespace Voxmoor.Model.View.Clans;

/// <summary>Rows out of a table by id. The selection stays through updates as long as the table has it.</summary>
public abstract class SelectableListViewModel<T> : ISelectableListWindowViewModel where T : class
{
    private IDictionary<long, T>? _source;
    private IList<Couple<string, object>>? _items;

    /// <summary>
    /// Without a table the empty list isn't cached, so rows appear as soon as there is one.
    /// </summary>
    public IList<Couple<string, object>> Items => _source is { } source
        ? _items ??= [.. Sort(source.Values).Select(row => new Couple<string, object>(LabelOf(row), row))]
        : [];

    protected T? Selected { get; set; }

    public bool IsValid(object? value) => true;

    public void Reset() => _items = null;

    /// <summary>
    /// Asks the table itself, so it can know ids that the cached rows don't show yet.
    /// </summary>
    public bool Contains(long key) => _source?.ContainsKey(key) ?? false;

    /// <returns>0 for an id that isn't there.</returns>
    public int GetItemIndexById(long id)
    {
        var items = Items;
        for (var i = 0; i < items.Count; i++)
        {
            if (IdOf((T)items[i].Second) == id)
                return i;
        }

        return 0;
    }

    protected void SetSource(IDictionary<long, T> source)
    {
        _source = source;
        // An update may bring a new object for the same id, so the selection moves to that one, or
        // to null if the id is gone.
        if (Selected is { } selected)
            Selected = source.TryGetValue(IdOf(selected), out var newer) ? newer : null;
    }

    protected abstract long IdOf(T row);

    protected abstract string LabelOf(T row);

    protected abstract IEnumerable<T> Sort(IEnumerable<T> rows);
}
