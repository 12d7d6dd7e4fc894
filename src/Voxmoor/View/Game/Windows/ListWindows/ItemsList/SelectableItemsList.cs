/*
 * Adds selecting by id to the paged list. SelectItemById first looks among the live rows, moves
 * the pages if the row isn't there, and then sets the highlight of each live row. Derived classes
 * tell how an id is read from a row and how a live row is found by it.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Shared.ListItem;

namespace Voxmoor.View.Game.Windows.ListWindows.ItemsList;

public abstract class SelectableItemsList<TItem, TModel>(TestableSceneObject obj, ILabelListItemFactory<TItem> listItemFactory,
    ITestableSceneObjectEventService eventService)
    : ItemsList<TItem, TModel>(obj, listItemFactory, eventService), ISelectableItemsList<TItem, TModel>
    where TItem : class, ISelectableListItem where TModel : class, ISelectableListWindowViewModel
{
    protected TItem? SelectedListItem { get; private set; }

    public bool SelectItemById(long id)
    {
        // A missing model counts as one without the id.
        if (Model?.Contains(id) != true)
        {
            SelectedListItem = null;
            return false;
        }

        SelectedListItem = GetItemById(id);
        if (SelectedListItem == null)
        {
            // Builds other rows, so the lookup has to be done again afterwards.
            ScrollToItemWithIndex(Model.GetItemIndexById(id));
            SelectedListItem = GetItemById(id);
        }

        foreach (var item in ListItemFactory)
        {
            var isSelected = GetIdFromListItem(item) == id;
            // Called for the other rows too, which takes the highlight off the one selected
            // before.
            item.Select(isSelected);
            // The list may be built anew meanwhile, and then another row has this widget.
            if (isSelected && !ScrollView.Panel.Shows(item.Widget.Transform.Position.AsVector2()))
                ScrollView.NowAndDelayed(() => ScrollView.Center(GetItemById(id)?.Widget, true, true), 4);
        }

        return true;
    }

    protected abstract long GetIdFromListItem(TItem item);

    /// <summary>The row, if it is a live one.</summary>
    protected abstract TItem? GetItemById(long id);
}
