/*
 * Wires the achievements window and its two dialogs into the container. Each is bound as a group
 * of controller, view interface, view and template, with a folder and a name for the template. The
 * window also binds the views and templates of its two kinds of rows.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Achievements.Controller;
using Voxmoor.Module.Achievements.View;
using Zorv.Inject;

namespace Voxmoor.Module.Achievements;

public sealed class AchievementsInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<AchievementsInstaller>(onInstantiated)
{
    private const string Folder = "View/Achievements";

    public override void InstallBindings()
    {
        base.InstallBindings();
        // Single, so that the window and the dialogs share the selected half and the battle flag.
        Bind<Model.Achievements>().Single();
        BindWithSubContainer<AchievementsController, IAchievementsView, AchievementsView, AchievementsTemplate>(Folder, "Achievements", static view =>
        {
            // Rows are bound on the object handed in, not on the module. The static lambda can use
            // Folder because it is a constant.
            view.Bind<AchievementGroupListItemView>();
            view.Bind<AchievementGroupListItemTemplate>().ToTemplate($"{Folder}/AchievementGroupItem", "AchievementGroupItem");
            view.Bind<AchievementListItemView>();
            view.Bind<AchievementListItemTemplate>().ToTemplate($"{Folder}/AchievementListItem", "AchievementListItem");
        });
        BindWithSubContainer<AchievementDetailsController, IAchievementDetailsDialog, AchievementDetailsDialog, AchievementDetailsTemplate>(
            Folder, "AchievementDetails");
        BindWithSubContainer<RewardAchievementController, IRewardAchievementDialog, RewardAchievementDialog, RewardAchievementTemplate>(
            Folder, "RewardAchievement");
    }
}
