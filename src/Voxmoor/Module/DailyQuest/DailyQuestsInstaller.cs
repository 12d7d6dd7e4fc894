/*
 * Registers the quest window with its controller and rows, and the quest model behind them.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.DailyQuest.Controller;
using Voxmoor.Module.DailyQuest.Model;
using Voxmoor.Module.DailyQuest.View;
using Zorv.Inject;

namespace Voxmoor.Module.DailyQuest;

public sealed class DailyQuestsInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<DailyQuestsInstaller>(onInstantiated)
{
    private const string Folder = "View/DailyQuests";

    public override void InstallBindings()
    {
        base.InstallBindings();
        // Controller and view have to work on the same list, hence a single instance.
        Bind<DailyQuests>().Single();
        BindWithSubContainer<DailyQuestsController, IDailyQuestsView, DailyQuestsView, DailyQuestsTemplate>(Folder, "DailyQuestsWindow", static view =>
        {
            // Rows are bound along with the window because their constructor takes
            // IDailyQuestsController.
            view.Bind<DailyQuestListItemView>();
            view.Bind<DailyQuestListItemTemplate>().ToTemplate($"{Folder}/DailyQuestListItem", "DailyQuestListItem");
        });
    }
}
