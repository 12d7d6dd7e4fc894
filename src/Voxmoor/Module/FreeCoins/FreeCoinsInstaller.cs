/*
 * Registers the window in a subcontainer. The rows need bindings of their own there, since the
 * view creates them through a factory, with each template taken from the FreeCoinsItem prefab.
 */
using Voxmoor.DI.Modules;
using Zorv.Inject;

namespace Voxmoor.Module.FreeCoins;

public sealed class FreeCoinsInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<FreeCoinsInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        BindWithSubContainer<FreeCoinsController, IFreeCoinsView, FreeCoinsView, FreeCoinsTemplate>("View/Shop", "FreeCoins", static view =>
        {
            view.Bind<FreeCoinsListItemView>();
            view.Bind<FreeCoinsItemTemplate>().ToTemplate("View/Shop/FreeCoinsItem", "FreeCoinsItem");
        });
    }
}
