using Voxmoor.Model.View.Game.Windows.ListWindows;
using Voxmoor.Protocol;

namespace Voxmoor.Model.View.Clans;

/// <summary>What a player has done so far.</summary>
public interface IUserStatsListViewModel : IListWindowViewModel
{
    void Initialize(pUserStats? userStats);
}
