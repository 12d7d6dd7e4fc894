using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.Game.Windows.ListWindows;

namespace Voxmoor.Model.View.Clans;

/// <summary>The members of the player's clan.</summary>
public interface IMyClanWindowItemsListViewModel : ISelectableListWindowViewModel
{
    /// <summary>Takes effect with the next reset.</summary>
    bool Reversed { get; set; }

    User? SelectedUser { get; set; }
    ClanMembersSortingType SortingType { get; set; }

    void Initialize(IDictionary<long, User> clanMembers, ClanMembersSortingType sortingType);
}
