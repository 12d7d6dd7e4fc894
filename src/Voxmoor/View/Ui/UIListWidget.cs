using GameEngine.Ui.Layout;
using Testables.Interface;
using Grid = GameEngine.Ui.Layout.Grid;

namespace Voxmoor.View.Ui;

/// <summary>
/// Shows one row for each model, known by its number. Rows are hidden and used again, never destroyed. Their order is the
/// container's: by the names that the rows get.
/// </summary>
public abstract class UIListWidget<TItemModel, TItemView> where TItemView : class, IUIListItemView<TItemModel>
{
    private readonly IUIContainer _container;
    private readonly IGenericFactory<TItemView> _itemFactory;
    private readonly Dictionary<long, TItemView> _items = [];

    /// <summary>Hidden rows by the model that each showed last: it gets its own row back.</summary>
    private readonly Dictionary<long, TItemView> _unused = [];

    protected UIListWidget(Grid grid, IGenericFactory<TItemView> itemFactory)
        : this(new UIGridContainer(grid), grid, itemFactory)
    {
    }

    protected UIListWidget(Table table, IGenericFactory<TItemView> itemFactory)
        : this(new UITableContainer(table), table, itemFactory)
    {
    }

    private UIListWidget(IUIContainer container, ChildLayout layout, IGenericFactory<TItemView> itemFactory)
    {
        if (layout.Order == ChildOrder.None)
            Log.Warn($"{GetType().Name}: Containers without sorting may have inconsistent results. Be sure to set naming and sort type");
        _container = container;
        _itemFactory = itemFactory;
        _container.Repositioned += ContainerOnRepositioned;
    }

    public void AddOrUpdate(TItemModel model)
    {
        Show(model);
        Invalidate();
    }

    public void AddAll(IEnumerable<TItemModel> models)
    {
        foreach (var model in models)
            Show(model);
        Invalidate();
    }

    public virtual void Clear()
    {
        foreach (var (id, view) in _items)
        {
            _unused.Add(id, view);
            view.Hide();
        }

        _items.Clear();
    }

    public void Remove(TItemModel model)
    {
        Hide(Id(model));
        Invalidate();
    }

    public void Invalidate() => _container.Invalidate();

    public TItemView? GetView(TItemModel model) => GetView(Id(model));

    public TItemView? GetView(long id) => _items.GetValueOrDefault(id);

    public IEnumerable<TItemView> Items() => _items.Values;

    /// <summary>The rows have got their places.</summary>
    protected virtual void ContainerOnRepositioned()
    {
    }

    protected virtual string GetListItemName(TItemModel model) => model?.ToString() ?? "";

    protected abstract long Id(TItemModel model);

    private void Show(TItemModel model)
    {
        var id = Id(model);
        var known = GetView(id);
        var view = known ?? TakeUnused(id) ?? _itemFactory.Create() ??
            throw new InvalidOperationException($"The factory gave no {typeof(TItemView).Name}");
        Hide(id);
        view.Transform.SetParent(_container.Transform);
        // Rows come back in any order. Where nothing sorts them, they stand as they were added.
        if (known == null)
            view.Transform.SiblingIndex = _container.Transform.Children.Count - 1;
        view.Transform.LocalScale = Vector3.One;
        _items[id] = view;
        _unused.Remove(id);
        view.Show(GetListItemName(model), model);
    }

    private void Hide(long id)
    {
        if (!_items.Remove(id, out var view))
            return;
        _unused.Add(id, view);
        view.Hide();
    }

    private TItemView? TakeUnused(long id)
    {
        if (_unused.Remove(id, out var own))
            return own;
        foreach (var (other, view) in _unused)
        {
            _unused.Remove(other);
            return view;
        }

        return null;
    }
}
