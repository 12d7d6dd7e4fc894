/*
 * Registers the logo's controller, view and template in a subcontainer; onInstantiated is handed
 * through to the base installer. The view is bound as its own type, without an interface.
 */
using Voxmoor.DI.Modules;
using Zorv.Inject;

namespace Voxmoor.Module.EntryPointLogo;

public sealed class EntryPointLogoInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<EntryPointLogoInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        BindWithSubContainer<EntryPointLogoController, EntryPointLogoView, EntryPointLogoView, EntryPointLogoTemplate>(
            "View/Shared", "EntryPointLogo");
    }
}
