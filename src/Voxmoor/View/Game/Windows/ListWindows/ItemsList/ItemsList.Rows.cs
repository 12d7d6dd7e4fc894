/*
 * Moves the window of live rows along the list and keeps their width right. OnBottomReached adds
 * the next page below and gives rows back at the top, and OnTopReached does the reverse; both are
 * driven by the scroll view or by letting go of the scroll bar. They rely on SkipCount,
 * _maxSkipCount and Remainder agreeing with the model's items. Added rows also set a flag that
 * makes the next change of the scroll bar measure the width anew.
 */
using GameEngine.Ui.Controls;
using Voxmoor.Enums.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Game.Windows.ListWindows.ItemsList;

// The live rows: which there are, how wide, and what happens at the ends of the list.
public abstract partial class ItemsList<TItem, TModel>
{
    private const float AtEnd = 1e-6f;

    private bool _refreshesWidth;

    /// <summary>
    /// Chains each row to the one before it, starting at the last live row. Rows whose value the
    /// model doesn't hold valid are shown but don't report clicks.
    /// </summary>
    protected void AddBottomItems(IEnumerable<Couple<string, object>> pairs)
    {
        _lastItem = ListItemFactory.LastOrDefault();
        foreach (var pair in pairs)
        {
            var item = CreateItem(pair, false);
            item.SetAfter(_lastItem);
            _lastItem = item;
            if (Model!.IsValid(pair.Second))
                SubscribeListItem(item);
        }

        FinishAdding();
    }

    protected virtual TItem CreateItem(Couple<string, object> pair, bool putToTop)
    {
        var item = ListItemFactory.CreateListItem(_parent, pair.First, pair.First, pair.Second, FontType.Engine, _scrollView, ItemsWidth, putToTop);
        SetItemLocalPosition(item);
        return item;
    }

    /// <summary>Leaves the scroll bar's room free, also while there is nothing to scroll: the list is clipped there.</summary>
    protected virtual void SetItemLocalPosition(TItem item) =>
        item.SetLocalPosition(item.GetLocalPosition() with { X = -ScrollbarWidth / 2, Z = 0 });

    protected virtual void SetItemsWidth()
    {
        // The bar may not have had its size when the list was made.
        ScrollbarWidth = MeasureScrollBar();
        ItemsWidth = _background.Width - UiExtensions.BigMargin - ScrollbarWidth;
        foreach (var item in ListItemFactory)
        {
            item.SetWidth(ItemsWidth);
            SetItemLocalPosition(item);
        }
    }

    protected virtual void SubscribeListItem(TItem item) => item.Clicked += clicked => Clicked?.Invoke((TItem)clicked);

    protected virtual void BackgroundOnChange() => SetItemsWidth();

    /// <summary>
    /// The pairs must come in reverse: given 24 down to 0, each row is set before the former one,
    /// and the page ends up in order above the old rows.
    /// </summary>
    private void AddTopItems(IEnumerable<Couple<string, object>> lastFirst)
    {
        var first = ListItemFactory.FirstOrDefault();
        foreach (var pair in lastFirst)
        {
            var item = CreateItem(pair, true);
            item.SetBefore(first);
            first = item;
            if (Model!.IsValid(pair.Second))
                SubscribeListItem(item);
        }

        FinishAdding();
    }

    private void FinishAdding()
    {
        _scrollView.StopScroll();
        // The scroll bar may have come or gone with the new rows.
        _refreshesWidth = true;
    }

    /// <summary>
    /// With 60 items and pages 1 and 2 live, 10 rows are added and SkipCount becomes 3. The limit
    /// is then 10 + 25 = 35, so 25 of the 60 rows go back from the top. When none have to go back,
    /// ListEndReached is raised instead.
    /// </summary>
    private void OnBottomReached()
    {
        if (Model == null)
            return;
        var start = SkipCount * MaxVisibleItems;
        if (start < Items.Count)
        {
            SkipCount++;
            AddBottomItems(Pairs(start, MaxVisibleItems));
        }

        var limit = SkipCount == _maxSkipCount && Remainder > 0 ? Remainder + MaxVisibleItems : Window;
        if (ListItemFactory.Count > limit)
            ListItemFactory.PutFirst(ListItemFactory.Count - limit);
        else
            ListEndReached?.Invoke();
    }

    /// <summary>
    /// While SkipCount is 1 or 2 the first page is live already. With 60 items and SkipCount 3, the
    /// 10 rows of the last page go back, 25 stay, and page 3 - 3 = 0, counted from 0, is put on
    /// top; SkipCount becomes 2.
    /// </summary>
    private void OnTopReached()
    {
        if (Model == null || SkipCount - MaxVisibleSetOfItems < 1)
            return;
        ListItemFactory.PutLast(SkipCount == _maxSkipCount && Remainder > 0 ? Remainder : MaxVisibleItems);
        var page = ListItemFactory.Count % MaxVisibleItems == 0 ? SkipCount - 3 : SkipCount - 4;
        if (page >= 0)
            AddTopItems(Pairs(page * MaxVisibleItems, MaxVisibleItems).Reverse());
        SkipCount--;
    }

    private void OnScrollBarChanged(GameEngine.Ui.Controls.ProgressBar bar)
    {
        ScrollbarWidth = MeasureScrollBar();
        if (!_refreshesWidth)
            return;
        // Cleared before the resizing, so that a change of the bar caused by it doesn't start
        // another round.
        _refreshesWidth = false;
        SetItemsWidth();
    }

    /// <summary>
    /// Dragging the bar to an end counts as reaching it: 1 is the bottom and 0 the top, within a
    /// small tolerance.
    /// </summary>
    private void OnScrollBarReleased(Slider bar)
    {
        if (MathF.Abs(bar.Value - 1) < AtEnd)
            OnBottomReached();
        else if (MathF.Abs(bar.Value) < AtEnd)
            OnTopReached();
    }

    private int MeasureScrollBar() => (_uiScrollBar.BackgroundWidget ?? _uiScrollBar.ForegroundWidget)?.Width ?? 0;
}
