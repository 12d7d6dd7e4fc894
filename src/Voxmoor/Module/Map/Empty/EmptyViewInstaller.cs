/*
 * Binds the controller, view and template of the empty view for injection, under the path
 * "View/Shared/Windows" and the name "EmptyView", after the base bindings.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Map.Empty.Controller;
using Voxmoor.Module.Map.Empty.View;
using Zorv.Inject;

namespace Voxmoor.Module.Map.Empty;

public sealed class EmptyViewInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<EmptyViewInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<EmptyViewController, EmptyView, EmptyViewTemplate>("View/Shared/Windows", "EmptyView");
    }
}
