/*
 * Gives the lists in the clan windows one contract, selection plus a Clear for the time of
 * loading, and binds it to a row type and a view model for each list.
 */
using Voxmoor.Model.View.Clans;
using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.View.Game.Shared.ListItem;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;

namespace Voxmoor.View.Clans;

public interface IClanItemsList<TItem, TModel> : ISelectableItemsList<TItem, TModel>
    where TItem : class, ISelectableListItem where TModel : class, ISelectableListWindowViewModel
{
    /// <summary>Takes the rows away and shows that new ones are being fetched.</summary>
    void Clear();
}

/// <summary>
/// C# matches interfaces by name, so a list must implement this one, not just the generic form.
/// </summary>
public interface IClansRatingItemsList : IClanItemsList<IClansRatingListItem, IClansRatingWindowItemsListViewModel>;

public interface IClanMembersItemsList : IClanItemsList<IMyClanMemberListItem, IMyClanWindowItemsListViewModel>;

public interface IClanApplicantItemsList : IClanItemsList<IClanApplicantListItem, IClanApplicantItemsListViewModel>;
