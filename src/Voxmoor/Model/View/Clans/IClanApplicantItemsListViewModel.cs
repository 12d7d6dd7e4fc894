using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.Clans;

/// <summary>Who would like to join the player's clan.</summary>
public interface IClanApplicantItemsListViewModel : ISelectableListWindowViewModel
{
    pClanApplicant? SelectedApplicant { get; set; }

    /// <param name="applicants">By the id of their user.</param>
    void Initialize(IDictionary<long, pClanApplicant> applicants);
}
