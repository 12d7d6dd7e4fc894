using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.ListItems;

namespace Voxmoor.View.Game.Windows.ListWindows.ItemsList;

public interface IChatItemsList<TModel> : IItemsList<IChatItem, TModel> where TModel : class, IChatListViewModel
{
    /// <summary>Shows the line that was just added to the model's source.</summary>
    void AddLastChatMessage();

    void SetModel(TModel viewModel, bool resetPosition, bool chatEnabled);
}

/// <summary>
/// Speech bubbles, the player's own on the right. The newest are at the bottom; as long as they don't fill the view, they begin at
/// its top.
/// </summary>
public class ChatItemsList<TModel>(TestableSceneObject obj, ILabelListItemFactory<IChatItem> listItemFactory,
    ITestableSceneObjectEventService eventService)
    : ItemsList<IChatItem, TModel>(obj, listItemFactory, eventService), IChatItemsList<TModel> where TModel : class, IChatListViewModel
{
    private int _totalHeight;

    /// <summary>Said while there is nothing to read.</summary>
    [Specify("Label")]
    protected Label Label { get; set; } = null!;

    protected override int DefaultSkipCount => (Model!.Items.Count + MaxVisibleItems - 1) / MaxVisibleItems;

    public virtual void SetModel(TModel viewModel, bool resetPosition, bool chatEnabled)
    {
        _totalHeight = 0;
        ScrollView.ContentPivot = WidgetPivot.Top;
        SetModel(viewModel, resetPosition);
        if (viewModel.Items.Count > 0)
            Label.Text = "";
    }

    public void AddLastChatMessage()
    {
        // Until they are calculated again, the pages are those of before the new line.
        var hasRoom = IsOnLastPage && (Remainder != 0 || SkipCount < MaxVisibleSetOfItems);
        var shown = Model!.Items.Count;
        Model.Reset();
        if (hasRoom)
        {
            // Of several lines that came at once, the first call shows all.
            AddBottomItems(Model.Items.Skip(shown));
            ResetPosition();
        }
        else
        {
            CalculateParameters(true);
            ScrollToBottom();
        }

        CalculateParameters(true);
        Label.Text = "";
    }

    public override void ResetModel()
    {
        _totalHeight = 0;
        base.ResetModel();
    }

    protected override IChatItem CreateItem(Couple<string, object> pair, bool putToTop)
    {
        var item = base.CreateItem(pair, putToTop);
        _totalHeight += item.Height + item.Offset;
        if (ScrollView.ContentPivot == WidgetPivot.Top && _totalHeight >= Background.Height)
            ScrollView.ContentPivot = WidgetPivot.Bottom;
        return item;
    }

    /// <summary>In another width the bubbles get other heights, and so other places.</summary>
    protected override void BackgroundOnChange()
    {
        var before = ItemsWidth;
        base.BackgroundOnChange();
        if (ItemsWidth != before && Model != null)
            Refresh();
    }

    protected override void SetItemLocalPosition(IChatItem item)
    {
        var x = (ItemsWidth - item.Width) / 2;
        if (!item.GetValue<bool>())
            x = -x;
        item.SetLocalPosition(item.GetLocalPosition() with { X = x - ScrollbarWidth / 2, Z = 0 });
    }
}
