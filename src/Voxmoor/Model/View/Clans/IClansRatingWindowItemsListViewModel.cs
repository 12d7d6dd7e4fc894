using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.Clans;

/// <summary>All clans, or those that were searched for.</summary>
public interface IClansRatingWindowItemsListViewModel : ISelectableListWindowViewModel
{
    string? SearchClanNameText { get; set; }
    bool ShowAvailableOnly { get; set; }
    string? ClanLanguageCode { get; set; }
    pClan? SelectedClan { get; set; }

    void Initialize(IDictionary<long, pClan> clans);

    /// <summary>The name that is searched for stays.</summary>
    void ResetFilters();
}
