using Voxmoor.Ads;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Controller.Shared.Windows.ReportProblemWindow;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Stand-ins of NotYet.cs, for what no phase before has bound.</summary>
    private void BindNotYet()
    {
        StandIn<Service.NativeAds.INativeAdsService, Service.NativeAds.NoNativeAds>();
        StandIn<IClanManager, NoClans>();
        StandIn<IAdsManager, NoAds>();
        StandIn<IGameInitializerFactory, NoGames>();
        StandIn<IOptionsController, NoOptions>();
        StandIn<IReportProblemDialogController, NoReports>();
    }

    private void StandIn<TContract, TClass>() where TClass : class, TContract => Phase(container =>
    {
        if (!container.HasBinding(typeof(TContract)))
            container.Bind<TContract>().To<TClass>().Single();
    });
}
