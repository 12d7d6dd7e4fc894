using Voxmoor.Module.BossHealthBar.Controller;
using Voxmoor.Module.BossHealthBar.Model;
using Voxmoor.Module.BossHealthBar.View;
using Zorv.Inject;

namespace Voxmoor.DI.Modules;

/// <summary>The health of a boss, on every map: its controller knows when to show it.</summary>
public sealed class MiniGameHUDInstaller(Action<ILazyDisposable>? onInstantiated = null)
    : VxmrModuleInstaller<MiniGameHUDInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind<BossHealthBar>().Single();
        Bind<BossHealthBarController, BossHealthBarWidget, BossHealthBarTemplate>("View/Game/HUD/MiniGame", "BossHealthBar", "UIRoot/GameView/Game/HUD");
    }
}
