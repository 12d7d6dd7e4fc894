using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.View.Game.Windows.PlayerProfileWindow;

namespace Voxmoor.Controller.Game.Windows.PlayerProfileWindow;

public interface IPlayerStatsWindowController
{
    /// <summary>Does nothing while the window is shown.</summary>
    void Show(pUserStats? stats);
}

public sealed class PlayerStatsWindowController(IUserStatsListViewModel statsViewModel) : ViewController<IPlayerStatsDialog>, IPlayerStatsWindowController
{
    public void Show(pUserStats? stats)
    {
        if (IsShown)
            return;
        statsViewModel.Initialize(stats);
        // Rows get their width from the laid out list.
        ShowView();
        View.SetStatsModel(statsViewModel);
    }
}
