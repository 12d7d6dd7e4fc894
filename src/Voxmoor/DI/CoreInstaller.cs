/*
 * Binds the single instances beneath the other modules, with Tasks and SignalBus created at once
 * instead of on first request.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Model.Core;
using Voxmoor.Service.Network;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.UIRootInheritor;
using Zorv.Inject;
using Zorv.Signal;
using Zorv.Tools;
using Zorv.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.DI;

/// <summary>What every part of the program stands on: tasks, signals, the view stack and the server's events.</summary>
public sealed class CoreInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<CoreInstaller>(onInstantiated)
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Bind<IMainThreadExecutor>().To<MainThreadExecutor>().Single();
        // Its constructor needs the IMainThreadExecutor bound above, which remembers the thread it
        // is built on, and hooks the drain to LateUpdate. Until then queued tasks only wait.
        Bind<Tasks>().Single().AtOnce();
        Container.Bind<IUIRootInheritor>().ToMethod(_ => UiExtensions.UIRoot).Single();
        Bind<ViewStack>().Single();
        Bind<EmptyViewVisibilityChangeAnimation>().Single();
        Bind<SignalBus>().Single().AtOnce();
        Bind<PlayerSkins>().Single();
        Container.Bind<IProcessEventService>().To<ProcessEventService>().Single();
    }
}
