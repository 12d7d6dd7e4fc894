/*
 * Lets the player pick one of the regions passed to Show and reports the outcome through Closed. A
 * picked region raises Positive, any other close of a shown window goes through CloseView and
 * raises Negative, so one showing ends in one of the two results.
 */
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.Signals.Core.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.View.Game.Windows.RegionsMapWindowView;

namespace Voxmoor.Controller.Game.Windows.RegionsMapWindow;

public sealed class RegionsMapViewController(IGameConfigurationService gameConfigurationService) : ViewController<IRegionsMapView>, IRegionsMapViewController
{
    public event Action<WindowButtonType, pMapRegion?>? Closed;

    public void Show(IReadOnlyList<pMapRegion> regions)
    {
        ShowView();
        View.Initialize(regions, gameConfigurationService.Configuration.SeasonalResourcesName ?? "");
    }

    public override void CloseView()
    {
        // Read before the base call, which ends the showing; closing a window that isn't shown
        // therefore reports nothing.
        var wasShown = IsShown;
        base.CloseView();
        if (wasShown)
            OnClosed(WindowButtonType.Negative, null);
    }

    public override IList<IReleasable> Release()
    {
        // Subscribers are dropped first, so a close during the base release reaches none of them.
        Closed = null;
        return base.Release();
    }

    protected override void Init(IRegionsMapView view)
    {
        base.Init(view);
        view.TeleportToRegionClicked += region =>
        {
            // The result is sent first and the base CloseView is called directly, because the
            // override would add a Negative to this Positive.
            OnClosed(WindowButtonType.Positive, region);
            base.CloseView();
        };
        view.UnopenedRegionClicked += _ => Publish(new ShowDialogSignal(LangResources.Messages.RealmNotDiscovered).Warning());
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<DestroyOptionalViewsSignal>(_ => DestroyView());
    }

    private void OnClosed(WindowButtonType button, pMapRegion? region) => Closed?.Invoke(button, region);
}
