/*
 * Adapts the selectable list to clan applicants by telling it each row's id, label and order, with
 * the selection kept in the base class.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.Clans;

public class ClanApplicantItemsListViewModel : SelectableListViewModel<pClanApplicant>, IClanApplicantItemsListViewModel
{
    public pClanApplicant? SelectedApplicant
    {
        get => Selected;
        set => Selected = value;
    }

    public void Initialize(IDictionary<long, pClanApplicant> applicants) => SetSource(applicants);

    /// <summary>
    /// The user's id, the same one that keys the dictionary given to Initialize.
    /// </summary>
    protected override long IdOf(pClanApplicant row) => row.User.Id;

    protected override string LabelOf(pClanApplicant row) => row.User.Nickname;

    /// <summary>First come, first served.</summary>
    protected override IEnumerable<pClanApplicant> Sort(IEnumerable<pClanApplicant> rows) => rows.OrderBy(row => row.CreatedAt);
}
