/*
 * Registers the event's model as a single instance, so that controller and dialog see the same
 * state.
 */
using Voxmoor.DI.Modules;
using Zorv.Inject;

namespace Voxmoor.Module.Fest;

public sealed class FestInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<FestInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<Fest>().Single();
        Bind<FestDialogController, FestDialog, FestDialogTemplate>("View/Shop", "FestDialog");
    }
}
