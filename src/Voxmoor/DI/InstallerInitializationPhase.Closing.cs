using GameEngine.Platform;
using GameEngine.Scene;
using Service.PushMessaging;
using Voxmoor.Controller;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Shared.AdsTools;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.Module.LatestUpdate;
using Voxmoor.Module.Popup;
using Voxmoor.Service.Audio;
using Voxmoor.Service.Clans;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Service.Notification;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View.CrashWatcher;
using Voxmoor.View.Entity;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>What works from the start to the end of the program, whatever is on the screen.</summary>
    private void StartServices()
    {
        BindRewards();
        Load<PlayerSkins>();
        Install<PopupInstaller>();
        Install<LatestUpdateInstaller>();
        AtOnce<IAdsToolsController, AdsToolsController>();
        OnRootObject<CrashWatcher>();
        OnRootObject<MemoryWatch>();
        AtOnce<ICrashWatcherService, CrashWatcherService>();
        Single<IPushClient, DesktopPushClient>();
        // Made together with its listener, which must be there for the message that started the game.
        Single<IPushMessagingService, PushMessagingService>();
        AtOnce<IServerNotificationListenerService, ServerNotificationListenerService>();
        AtOnce<ReminderService>();
        AtOnce<FailedLinkService>();
        AtOnce<AudioService>("AudioService");
        AtOnce<BgMusic>("bg music");
        AtOnce<IClansService, ClansService>();
        AtOnce<IOptionsController, OptionsController>();
        AtOnce<ActionFailedController>();
        Load<IToolMeshFactory>();
        Load<ITextureMapService>();
        Load<IMeshData>();
        Phase(CancellableTaskProvider.Init);
    }

    /// <summary>A component that is added when it is first asked for, so that its listener is there before it starts.</summary>
    private void OnRootObject<T>() where T : Component, new() =>
        Phase(static container => container.Bind<T>().ToMethod(static _ => EntryPoint.Scripts!.AddComponent<T>()).Single());

    /// <summary>What the player meets first, made while the logo is still there.</summary>
    private void ResumePhases()
    {
        Load<IItemMeshBuilder>();
        Load<IRedDotNotificationService>();
        Load<IBiomeColorService>();
        Load<IMainMenuController>();
        Load<IAccountController>();
        Load<IClanManager>();
        Load<IViewControllerManager>();
        Load<IBlockSet>();
        Load<IParticleFactory>();
    }
}
