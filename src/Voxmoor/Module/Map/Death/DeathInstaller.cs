/*
 * Registers the death window for injection: one shared model, and the controller, view and
 * template bound together under the window's path and name.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Map.Death.Controller;
using Voxmoor.Module.Map.Death.View;
using Zorv.Inject;

namespace Voxmoor.Module.Map.Death;

public sealed class DeathInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<DeathInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<Model.Death>().Single();
        Bind<DeathController, DeathView, DeathTemplate>("View/Shared/Windows", "DeathWindow");
    }
}
