/*
 * Registers the leaderboard's model, its window, and the views and templates of its player rows
 * and reward items, which the dialog creates through factories.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Leaderboard.Controller;
using Voxmoor.Module.Leaderboard.View;
using Zorv.Inject;

namespace Voxmoor.Module.Leaderboard;

/// <summary>The best players of a room, and the window that shows them.</summary>
public sealed class LeaderboardInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<LeaderboardInstaller>(onInstantiated)
{
    private const string Folder = "View/Leaderboard";

    public override void InstallBindings()
    {
        base.InstallBindings();
        // Controller and dialog must share one model: the RoomId that the controller sets decides
        // which rows the dialog gets to read.
        Bind<Leaderboard>().Single();
        Bind<LeaderboardController, LeaderboardDialog, LeaderboardTemplate>(Folder, "LeaderboardWindow");
        Bind<LeaderboardListItemView>();
        Bind<LeaderboardListItemTemplate>().ToTemplate($"{Folder}/LeaderboardListItem", "LeaderboardListItem");
        Bind<LeaderboardRewardListItemView>();
        Bind<LeaderboardRewardWidgetTemplate>().ToTemplate($"{Folder}/LeaderboardRewardWidget", "LeaderboardRewardWidget");
    }
}
