/*
 * Fills contracts that still have no binding, so that classes depending on them can be built.
 * StandIn names a ready class for one contract, and StandIns has an object made for each type in a
 * list. Both look for an existing binding first and leave it alone, so these phases have to run
 * after those that bind the real classes.
 */
using Service.PushMessaging;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Options;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Clans;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Service.Notification;
using Voxmoor.Service.Options;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Stand-ins of NotYet.cs, for what no phase before has bound.</summary>
    private void BindNotYet()
    {
        StandIn<Service.NativeAds.INativeAdsService, Service.NativeAds.NoNativeAds>();
        StandIn<IGameInitializerFactory, NoGames>();
        // A contract may stay in this list once a real class exists. IWeatherSettings, for
        // example, is bound in BindModels; after that phase HasBinding answers true and nothing is
        // added.
        StandIns(
            typeof(Controller.Entity.IPlayerController),
            typeof(Controller.Environment.IEnvironmentController),
            typeof(Controller.Game.Windows.RegionsMapWindow.IRegionsMapViewController),
            typeof(Controller.SFX.IBlockSfxController),
            typeof(IWeatherSettings),
            typeof(Service.NativeAds.INativeAdsService),
            typeof(Service.ParticleGenerator.IParticleGeneratorService),
            typeof(View.Entity.IAnimationView),
            typeof(View.Entity.IPlayerBody),
            typeof(View.Entity.IPlayerCameraView),
            typeof(View.Entity.IPlayerView),
            typeof(View.Entity.Particles.IEntityFoodParticles),
            typeof(View.Game.HUD.Controls.IControlsWidget),
            typeof(View.Game.IBlockInteractionView),
            typeof(View.Game.IGameView),
            typeof(View.Game.SpawnZoneHighlighter.ISpawnZoneHighlighter),
            typeof(View.SFX.IBlockCrashSfxView),
            typeof(View.SFX.IBlockHitSfxView));
    }

    /// <summary>
    /// The constraint makes the compiler check that TClass fits TContract. The look at the
    /// container sits inside the phase, so it sees what is bound when the phase runs.
    /// </summary>
    private void StandIn<TContract, TClass>() where TClass : class, TContract => Phase(container =>
    {
        if (!container.HasBinding(typeof(TContract)))
            container.Bind<TContract>().To<TClass>().Single();
    });

    /// <summary>For collaborators that are only asked now and then.</summary>
    private void StandIns(params Type[] contracts) => Phase(container =>
    {
        // Types arrive as values here, so the compiler checks nothing. NotAvailable.Create runs
        // when the contract is first asked for, and Single keeps its result.
        foreach (var contract in contracts)
            if (!container.HasBinding(contract))
                container.Bind(contract).ToMethod(_ => NotAvailable.Create(contract)).Single();
    });
}
