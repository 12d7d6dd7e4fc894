/*
 * Binds controller, view and template of the game-over window together under its path and name,
 * after the base class has made its own bindings.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.GameOver.Controller;
using Voxmoor.Module.GameOver.View;
using Zorv.Inject;

namespace Voxmoor.Module.GameOver;

public sealed class GameOverInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<GameOverInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<GameOverController, GameOverView, GameOverTemplate>("View/Shared/Windows", "GameOverWindow");
    }
}
