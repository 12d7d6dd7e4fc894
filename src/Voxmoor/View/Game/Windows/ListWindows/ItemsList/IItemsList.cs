using Testables.Interface;
using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.View.Shared.ListItems;
using Zorv.Inject;

namespace Voxmoor.View.Game.Windows.ListWindows.ItemsList;

/// <summary>A long list that keeps rows only for what is near the player's eyes.</summary>
public interface IItemsList<TItem, TModel> : ITestableComponent, IReleasable, ILazyDisposable
    where TItem : class, ILabelListItem where TModel : class, IListWindowViewModel
{
    /// <summary>The player has come so far down that more may be fetched.</summary>
    event Action? ListEndReached;

    event Action<TItem>? Clicked;

    TModel? Model { get; }

    void SetModel(TModel viewModel, bool resetPosition);

    void PutAll();

    /// <summary>Shows the present pages anew.</summary>
    void Refresh();

    void ResetModel();

    void ResetPosition();
}

public interface ISelectableItemsList<TItem, TModel> : IItemsList<TItem, TModel>
    where TItem : class, ILabelListItem where TModel : class, ISelectableListWindowViewModel
{
    /// <summary>Highlights a row and brings it into sight.</summary>
    /// <returns>False when the list doesn't have it; then nothing is selected.</returns>
    bool SelectItemById(long id);
}
