/*
 * Lends list rows from a pool and keeps them in a linked list in their order, so that rows can be
 * taken back from either end. CreateListItem takes a row through Take and then initializes it; the
 * label variant differs just in passing text and font. Pool and list must change together, or a
 * returned row would still be listed.
 */
using System.Collections;
using GameEngine.Injection;
using GameEngine.Ui.Controls;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Shared.ListItems;
using Zorv.Inject;

namespace Voxmoor.View.Factory;

public abstract class ListItemFactory<T>(Container container) : IListItemFactory<T>, ILazyDisposable where T : class, IListItem
{
    private readonly SceneObjectPool<T> _listItemPool = new(container, 5, 40);

    /// <summary>As they stand on the screen.</summary>
    private readonly LinkedList<T> _activeItems = [];

    public virtual int Count => _listItemPool.Count;

    public virtual T CreateListItem(ITransform parent, string name, object? value, ScrollView? scrollView, int itemsWidth, bool putToTop = false)
    {
        var item = Take(putToTop);
        // The row is already in the list here. Initialize is not told of putToTop, which sets just
        // the place in _activeItems.
        item.Initialize(parent, name, value, scrollView, itemsWidth);
        return item;
    }

    public virtual void PutAll()
    {
        _activeItems.Clear();
        _listItemPool.PutAll();
    }

    public virtual void PutFirst(int count)
    {
        // Stops early when the list runs out. With rows A, B, C, PutFirst(2) leaves C; PutFirst(5)
        // empties the list; zero or less does nothing.
        for (; count > 0 && _activeItems.First is { } first; count--)
        {
            _listItemPool.Put(first.Value);
            _activeItems.RemoveFirst();
        }
    }

    public virtual void PutLast(int count)
    {
        for (; count > 0 && _activeItems.Last is { } last; count--)
        {
            _listItemPool.Put(last.Value);
            _activeItems.RemoveLast();
        }
    }

    /// <summary>
    /// Hands the pool itself to the caller to release, not the rows.
    /// </summary>
    public virtual IList<IReleasable> Release() => [_listItemPool];

    public virtual void Dispose() => _listItemPool.Dispose();

    public virtual IEnumerator<T> GetEnumerator() => _activeItems.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Shared by both CreateListItem forms, so that no row is lent without being listed.
    /// </summary>
    protected T Take(bool putToTop)
    {
        var item = _listItemPool.Get();
        if (putToTop)
            _activeItems.AddFirst(item);
        else
            _activeItems.AddLast(item);
        return item;
    }
}

public class LabelListItemFactory<T>(Container container) : ListItemFactory<T>(container), ILabelListItemFactory<T> where T : class, ILabelListItem
{
    public virtual T CreateListItem(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView,
        int itemsWidth, bool putToTop = false)
    {
        var item = Take(putToTop);
        item.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
        return item;
    }
}
