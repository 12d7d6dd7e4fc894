/*
 * Keeps the paging state of a long list and builds its live rows. SetModel takes the model, gives
 * the old rows back, works out the page numbers and lets Refresh create rows for at most two
 * pages, ending at SkipCount. CalculateParameters has to run again whenever the number of items
 * changed, since Refresh and the scrolling methods trust its numbers. The list's event service
 * carries out a position reset that was asked for while the object was inactive.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.Game.Windows.ListWindows.ItemsList;

/// <summary>
/// The content is cut into pages. At most two of them have rows: pulling the list beyond an end builds the next page there and
/// takes rows back at the other end.
/// </summary>
public abstract partial class ItemsList<TItem, TModel> : TestableComponent, IItemsList<TItem, TModel>
    where TItem : class, ILabelListItem where TModel : class, IListWindowViewModel
{
    public const int MaxVisibleItems = 25;
    public const int MaxVisibleSetOfItems = 2;

    private const int Window = MaxVisibleItems * MaxVisibleSetOfItems;

    protected readonly ILabelListItemFactory<TItem> ListItemFactory;

    [Specify] private readonly Widget _background = null!;
    [Specify("ScrollView/Container")] private readonly SceneObject _container = null!;
    [Specify("ScrollView")] private readonly UIScrollViewAdv _scrollView = null!;
    [Specify("ScrollBar")] private readonly ScrollBar _uiScrollBar = null!;

    private readonly ITransform _parent;
    private readonly ITestableSceneObjectEventService _testableSceneObjectEventService;
    /// <summary>
    /// The row that the next one at the bottom is placed after; null when there are no rows.
    /// </summary>
    private ILabelListItem? _lastItem;

    /// <summary>How many pages there are.</summary>
    private int _maxSkipCount;
    /// <summary>
    /// Set when ResetPosition was called while the object was inactive in the hierarchy; OnEnabled
    /// then makes up for it.
    /// </summary>
    private bool _resetPositionOnEnable;

    protected ItemsList(TestableSceneObject obj, ILabelListItemFactory<TItem> listItemFactory, ITestableSceneObjectEventService eventService)
        : base(obj)
    {
        _testableSceneObjectEventService = eventService;
        _testableSceneObjectEventService.SetTestableSceneObject(obj);
        _testableSceneObjectEventService.Enabled += OnEnabled;
        ListItemFactory = listItemFactory;
        _scrollView.TopReached += OnTopReached;
        _scrollView.BottomReached += OnBottomReached;
        _uiScrollBar.Changed += OnScrollBarChanged;
        _uiScrollBar.DragFinished += OnScrollBarReleased;
        _parent = new EngineTransform(_container);
        _background.DimensionsChanged += () => BackgroundOnChange();
        ScrollbarWidth = MeasureScrollBar();
    }

    public event Action<TItem>? Clicked;
    public event Action? ListEndReached;

    public TModel? Model { get; private set; }

    protected Widget Background => _background;

    protected UIScrollViewAdv ScrollView => _scrollView;

    protected int ItemsWidth { get; set; }

    /// <summary>Size of a last page that isn't full.</summary>
    protected int Remainder { get; private set; }

    protected int ScrollbarWidth { get; private set; }

    /// <summary>The page at which the live rows end, from 1.</summary>
    protected int SkipCount { get; private set; } = 1;

    protected bool IsOnLastPage => SkipCount >= _maxSkipCount;

    /// <summary>The page on which the list starts.</summary>
    protected virtual int DefaultSkipCount => 1;

    private IList<Couple<string, object>> Items => Model!.Items;

    public virtual void SetModel(TModel viewModel, bool resetPosition)
    {
        Model = viewModel;
        // Needs Model to be set already, since it resets the new model too, and that has to happen
        // before its items are counted.
        ResetModel();
        CalculateParameters(resetPosition);
        Refresh();
        if (resetPosition)
            ResetPosition();
        // A list of one page may be too short to be scrolled to its end, so the event is raised
        // right away, also for an empty list.
        if (Items.Count <= MaxVisibleItems)
            ListEndReached?.Invoke();
    }

    public virtual void PutAll() => ListItemFactory.PutAll();

    public virtual void Refresh()
    {
        ResetModel();
        if (Model != null)
        {
            // SkipCount 3 gives 75 - 50 = 25, so the rows are those of items 25 to 74, or fewer at
            // the end of the list. On the first page only 25 items are taken.
            var start = SkipCount > 1 ? SkipCount * MaxVisibleItems - Window : 0;
            AddBottomItems(Pairs(start, SkipCount > 1 ? Window : MaxVisibleItems));
        }

        ResetUIScrollView();
    }

    /// <summary>
    /// Gives the rows back and resets the model, but keeps Model itself, so that Refresh can build
    /// from it again.
    /// </summary>
    public virtual void ResetModel()
    {
        PutAll();
        Model?.Reset();
        _lastItem = null;
    }

    public void ResetPosition()
    {
        _resetPositionOnEnable = !Obj.activeInHierarchy;
        if (!_resetPositionOnEnable)
            _scrollView.ResetPosition();
    }

    public IList<IReleasable> Release() => [_testableSceneObjectEventService, ListItemFactory];

    public void Dispose() => _testableSceneObjectEventService.Release();

    protected void CalculateParameters(bool resetPosition)
    {
        var count = Items.Count;
        // Rounds up: 60 items make 3 pages and 50 make 2.
        _maxSkipCount = (count + MaxVisibleItems - 1) / MaxVisibleItems;
        // A list that got shorter must not show a page that it doesn't have any more.
        SkipCount = resetPosition ? DefaultSkipCount : Math.Min(SkipCount, Math.Max(_maxSkipCount, 1));
        // 60 items leave 10, and 50 leave 0. A single page gives 0 even if it isn't full, so any
        // other value means that there are at least two pages.
        Remainder = count <= MaxVisibleItems ? 0 : count % MaxVisibleItems;
    }

    /// <summary>
    /// Goes by the page count of the last CalculateParameters, which therefore has to be called
    /// first if items were added.
    /// </summary>
    protected void ScrollToBottom()
    {
        SkipCount = _maxSkipCount;
        Refresh();
        ResetPosition();
    }

    protected void ScrollToItemWithIndex(int index)
    {
        if (index >= Items.Count)
        {
            throw new ArgumentOutOfRangeException(nameof(index),
                $"Index [{index}] cannot be greater than amount of items [{Items.Count}] in list");
        }

        // Makes the item's page the upper one of the two live pages. Index 30 gives 1 + 2 = 3, so
        // items 25 to 74 are live; near the end the last page is the bound. The position is then
        // reset, not centred on the item, which is left to the caller.
        SkipCount = Math.Min(index / MaxVisibleItems + 2, _maxSkipCount);
        Refresh();
        ResetPosition();
    }

    /// <summary>Waits for the layout of the new rows.</summary>
    protected virtual void ResetUIScrollView() => _scrollView.ResetUpdateDelayed(2);

    /// <summary>
    /// The array is a snapshot, so changes to the items while rows are being built don't disturb
    /// the loop. A range beyond the end gives fewer pairs or none.
    /// </summary>
    private IEnumerable<Couple<string, object>> Pairs(int start, int count) => Items.Skip(start).Take(count).ToArray();

    private void OnEnabled()
    {
        if (_resetPositionOnEnable)
            ResetPosition();
    }
}
