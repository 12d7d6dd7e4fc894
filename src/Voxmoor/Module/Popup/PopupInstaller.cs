/*
 * Registers the popup module for injection: the base class makes its own bindings first, then
 * controller, view and template are bound together under "View/Shared" and "Popup".
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Module.Popup.View;
using Zorv.Inject;

namespace Voxmoor.Module.Popup;

/// <summary>Messages that anything in the program can show.</summary>
public sealed class PopupInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<PopupInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<PopupController, PopupView, PopupTemplate>("View/Shared", "Popup");
    }
}
