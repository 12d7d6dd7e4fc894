/*
 * Adapts the selectable list to the clan rating: it supplies id, label and order, and holds the
 * search text and filters that the window sets.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.Clans;

public class ClansRatingWindowItemsListViewModel : SelectableListViewModel<pClan>, IClansRatingWindowItemsListViewModel
{
    public string? SearchClanNameText { get; set; }
    public bool ShowAvailableOnly { get; set; }
    public string? ClanLanguageCode { get; set; }

    public pClan? SelectedClan
    {
        get => Selected;
        set => Selected = value;
    }

    public void Initialize(IDictionary<long, pClan> clans) => SetSource(clans);

    /// <summary>
    /// Leaves SearchClanNameText as it is.
    /// </summary>
    public void ResetFilters() => (ClanLanguageCode, ShowAvailableOnly) = (null, false);

    protected override long IdOf(pClan row) => row.Id;

    protected override string LabelOf(pClan row) => row.Tag;

    /// <summary>
    /// Each later key only breaks ties: with equal fame the higher level leads, then the larger
    /// clan, then the name in LangResources.NameOrder.
    /// </summary>
    protected override IEnumerable<pClan> Sort(IEnumerable<pClan> rows) => rows
        .OrderByDescending(row => row.Fame).ThenByDescending(row => row.Level).ThenByDescending(row => row.Size)
        .ThenBy(row => row.Name, LangResources.NameOrder);
}
