/*
 * Holds what the lists of rated clans, members and applicants share. Clear takes the rows away and
 * starts the spinner, and SetModel fills the list and stops it, so a fetch begins with the one and
 * ends with the other. Rows are told apart by an id, which a function from the subclass reads out
 * of the row's value.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.Clans;
using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Protocol;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.Shared.ListItem;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;
using Voxmoor.View.Shared.SpinnerView;

namespace Voxmoor.View.Clans;

/// <summary>A list that says when it is empty, and shows that it is being fetched.</summary>
public abstract class ClanItemsList<TItem, TModel, TValue> : SelectableItemsList<TItem, TModel>, IClanItemsList<TItem, TModel>
    where TItem : class, ISelectableListItem where TModel : class, ISelectableListWindowViewModel where TValue : class
{
    [Specify("Label")] private readonly Label _label = null!;
    [Specify("Spinner")] private readonly ISpinner _spinner = null!;
    /// <summary>
    /// Lets one base serve values of different types, which need no common interface for their ids.
    /// </summary>
    private readonly Func<TValue, long> _id;

    protected ClanItemsList(
        TestableSceneObject obj, ILabelListItemFactory<TItem> listItemFactory, ITestableSceneObjectEventService eventService, Func<TValue, long> id)
        : base(obj, listItemFactory, eventService)
    {
        _id = id;
        // Nothing is being fetched yet; Clear starts the spinner when it is.
        _spinner.Stop();
    }

    public void Clear()
    {
        PutAll();
        _spinner.Start();
        // The label must not say that the list is empty while its content is still unknown.
        _label.Text = "";
    }

    public override void SetModel(TModel viewModel, bool resetPosition)
    {
        // Comes before the base call, since rows are given their width when they are created.
        SetItemsWidth();
        base.SetModel(viewModel, resetPosition);
        _label.Text = viewModel.Items.Count > 0 ? "" : LangResources.Common.EmptyHere;
        _spinner.Stop();
    }

    /// <summary>
    /// Each row must hold a value of type TValue, or there is nothing to read the id from.
    /// </summary>
    protected override long GetIdFromListItem(TItem item) => _id(item.GetValue<TValue>()!);

    /// <summary>
    /// Looks through the factory's rows one by one, and gives null when none has the id.
    /// </summary>
    protected override TItem? GetItemById(long id) => ListItemFactory.FirstOrDefault(item => GetIdFromListItem(item) == id);
}

public sealed class ClansRatingItemsList(TestableSceneObject obj, IClansRatingWindowListItemFactory listItemFactory,
    ITestableSceneObjectEventService eventService)
    : ClanItemsList<IClansRatingListItem, IClansRatingWindowItemsListViewModel, pClan>(obj, listItemFactory, eventService, static clan => clan.Id),
        IClansRatingItemsList;

public sealed class ClanMembersItemsList(TestableSceneObject obj, IMyClanListItemFactory listItemFactory, ITestableSceneObjectEventService eventService)
    : ClanItemsList<IMyClanMemberListItem, IMyClanWindowItemsListViewModel, User>(obj, listItemFactory, eventService, static user => user.Id),
        IClanMembersItemsList;

/// <summary>
/// An applicant is known by the user's id, which is also what ClanApplicantsView selects by.
/// </summary>
public sealed class ClanApplicantItemsList(TestableSceneObject obj, IClanApplicantListItemFactory listItemFactory,
    ITestableSceneObjectEventService eventService)
    : ClanItemsList<IClanApplicantListItem, IClanApplicantItemsListViewModel, pClanApplicant>(
        obj, listItemFactory, eventService, static applicant => applicant.User.Id), IClanApplicantItemsList;
