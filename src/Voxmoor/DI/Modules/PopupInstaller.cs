/*
 * Binds the popup's view, its template and its controller, each as one shared object, with view
 * and controller reachable only through their interfaces. Nothing here is eager: the controller is
 * made on the first request for it.
 */
using Voxmoor.Module.Popup;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Module.Popup.View;
using Zorv.Inject;

namespace Voxmoor.DI.Modules;

/// <summary>The notices at the top of the screen.</summary>
public sealed class PopupInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<PopupInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Bind<IPopupView>().To<PopupView>().Single();
        // The folder and the name are separate arguments. The scene path is left at its default,
        // UIRoot.
        BindViewTemplate<PopupTemplate>("View/Shared", "Popup");
        Container.Bind<IPopupController>().To<PopupController>().Single();
    }
}
