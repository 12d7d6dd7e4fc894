/*
 * Sets up what later phases lean on: preferences, the player loop, the profiler, the atlas, texts
 * and the connection to the server. Prepare gives the order, and its steps are phases of their
 * own. BindAsset adds two phases for each asset type, and BindConnection is itself handed over as
 * a phase.
 */
using GameEngine.Injection;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Config;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Network;
using Voxmoor.Tools.Performance;
using Zorv.Signal;

namespace Voxmoor.DI;

/// <summary>The first and the last phases: they do something besides binding.</summary>
public sealed partial class InstallerInitializationPhase
{
    private void Prepare()
    {
        AtOnce<Testables.Testables>();
        Phase(static container =>
        {
            Prefs.Init();
            PlayerLoopUtils.SetupPlayerLoop(false);
            // Resolves at once instead of only binding, so MySignals and IEngineEventService must
            // be known to the container before this phase runs.
            FrameProfiler.Init(container.Resolve<MySignals>(), container.Resolve<IEngineEventService>());
        }, "preferences");
        BindAsset<Atlas>();
        AtOnce<ILocalizationService, LocalizationService>("texts");
        Phase(BindConnection);
    }

    /// <summary>Assets that members name by an attribute.</summary>
    private void BindAsset<T>() where T : GameEngine.Scene.EngineObject
    {
        // The type name serves as the id of the provider, so for Atlas both phases use "Atlas".
        var id = typeof(T).Name;
        Phase(container => container.Bind<ResourceProvider<T>>().Id(id).Single());
        // Applies just to members marked with Resource; others that ask for T are not served by
        // it. The provider is resolved inside the method, when an asset is needed.
        Phase(container => container.Bind<T>().ToMethod(context =>
            container.Resolve<ResourceProvider<T>>(id).CreateInstance(context)).ForMembersWith<Resource>());
    }

    /// <summary>How this program reaches its server, and what it tells about itself.</summary>
    private static void BindConnection(Container container)
    {
        container.Bind<NetworkSettings>().ToInstance(new NetworkSettings { TrustedRootFile = DeploymentSettings.TrustedRootFile });
        // The facts are gathered on the first request and then kept, so a later change on the
        // device is not noticed.
        container.Bind<ClientFacts>().ToMethod(static _ => ClientFacts.OfThisDevice()).Single();
        container.Bind<SSLValidator>().Single();
        // A class that has to connect again takes this Func instead of the service. Each call goes
        // back to the container, which makes a new one because BindServices binds INetworkService
        // as Transient.
        container.Bind<Func<INetworkService>>().ToMethod(_ => (Func<INetworkService>)(() => container.Resolve<INetworkService>()));
    }
}
