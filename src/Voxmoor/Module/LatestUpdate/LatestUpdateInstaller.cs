/*
 * Registers the window for update, news and maintenance notices, joining its controller, dialog
 * and template, with the template taken from the main menu's folder.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.LatestUpdate.Controller;
using Voxmoor.Module.LatestUpdate.View;
using Zorv.Inject;

namespace Voxmoor.Module.LatestUpdate;

public sealed class LatestUpdateInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<LatestUpdateInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<LatestUpdateController, LatestUpdateDialog, LatestUpdateTemplate>("View/MainMenu", "LatestUpdateWindow");
    }
}
