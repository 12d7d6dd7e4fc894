using GameEngine.Injection;
using Voxmoor.DI.SubContainers;
using Voxmoor.DI.SubContainers.LoggedIn;
using Voxmoor.DI.SubContainers.LoggedIn.Map;
using Voxmoor.Module.EntryPointLogo;
using Voxmoor.Service;
using Zorv.Inject;
using Zorv.Tools;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.DI;

/// <summary>
/// Fills the main container with the core, shows the logo, and leaves the rest to the phases, which run over many frames so
/// that the logo never freezes.
/// </summary>
public sealed class MainInstaller : VxmrSubContainerInstaller<MainInstaller, MainContext, MainContext.Factory>
{
    private static readonly Argument NoTrashBin = Argument.Of<Action<ILazyDisposable>?>(null);

    public override void InstallBindings()
    {
        base.InstallBindings();
        Container.Install<CoreInstaller>(NoTrashBin);
        Container.Install<EntryPointLogoInstaller>(NoTrashBin);
        if (!App.IsTestMode)
            Container.Resolve<EntryPointLogoController>().ShowView();
        Container.BindFactory<SharedLoggedInContext.Factory, LoggedInInstaller>();
        Container.BindFactory<SharedMapContext.Factory, MapInstaller>();

        var phases = Container.Bind<InstallerInitializationPhase>().Single();
        if (App.IsTestMode)
        {
            Container.Resolve<Tasks>();
            Container.Resolve<InstallerInitializationPhase>();
        }
        else
        {
            phases.AtOnce();
        }
    }
}
