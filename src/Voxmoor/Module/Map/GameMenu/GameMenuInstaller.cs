/*
 * Binds the controller, view and template of the game menu for injection, under the path
 * "View/Game" and the name "GameMenu", after the base bindings.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Map.GameMenu.Controller;
using Voxmoor.Module.Map.GameMenu.View;
using Zorv.Inject;

namespace Voxmoor.Module.Map.GameMenu;

public sealed class GameMenuInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<GameMenuInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<GameMenuController, GameMenuView, GameMenuTemplate>("View/Game", "GameMenu");
    }
}
