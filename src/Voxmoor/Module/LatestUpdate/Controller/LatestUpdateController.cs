/*
 * Decides when the notice about news, updates or maintenance appears and what its buttons do. Each
 * show signal stores an urgency, shows the window and lets the view choose its content. The button
 * handlers report the click with that urgency and then close the window, open a page or publish a
 * signal. A fresh configuration can also close the window once maintenance is over.
 */
using Voxmoor.Controller;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Module.EntryPointLogo;
using Voxmoor.Module.LatestUpdate.View;
using Voxmoor.Signals.Configuration.Model;
using Voxmoor.Signals.LatestUpdate.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Zorv.Signal;
using Zorv.Tools;

namespace Voxmoor.Module.LatestUpdate.Controller;

public interface ILatestUpdateController
{
    void OnGotItButtonClicked();
    void OnLaterButtonClicked();
    void OnNeedHelpButtonClicked();
    void OnVisitForumButtonClicked();
    void OnUpdateButtonClicked();
}

public sealed class LatestUpdateController : ViewController<ILatestUpdateView>, ILatestUpdateController
{
    /// <summary>
    /// Set by each Show and read by later clicks. None stands for the news and for maintenance
    /// alike.
    /// </summary>
    private ClientUpdateUrgency _clientUpdateUrgency;

    public void OnGotItButtonClicked()
    {
        Report("GotIt", nameof(ClientUpdateUrgency.None));
        OnEscapePressed();
    }

    public void OnLaterButtonClicked()
    {
        Report("Later", $"{_clientUpdateUrgency}");
        OnEscapePressed();
        Publish(new UpdateLaterClickedSignal());
    }

    public void OnNeedHelpButtonClicked()
    {
        // The window stays open here, so the player can still choose between updating and later.
        Report("Need help?", $"{_clientUpdateUrgency}");
        App.OpenUrl(Constants.MarketURL);
    }

    public void OnVisitForumButtonClicked()
    {
        // Maintenance is shown with urgency None, just like the news, so the report names it
        // outright.
        Report("VisitForum", "ServerMaintenance");
        OnEscapePressed();
        Publish(new QuitToMainMenuSignal());
        App.OpenUrl(CommunityLinks.Forum);
    }

    public void OnUpdateButtonClicked()
    {
        // Reported before the page is opened, so an attempt that fails is counted too.
        Report("Update", $"{_clientUpdateUrgency}");
        // Without the page the player must be able to read why.
        if (!App.OpenUrl(Constants.MarketURL))
            return;
        OnEscapePressed();
        // Reached only when the page has opened: the window closes and the program is asked to
        // quit.
        Publish(new AppQuitSignal());
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowWhatIsNewSignal>(_ => Show(ClientUpdateUrgency.None, static view => view.SetWhatIsNew()));
        Subscribe<ShowRecommendedUpdateSignal>(_ => Show(ClientUpdateUrgency.Recommended, static view => view.SetRecommendedUpdate()));
        Subscribe<ShowCriticalUpdateSignal>(_ => Show(ClientUpdateUrgency.Critical, static view => view.SetCriticalUpdate()));
        Subscribe<ShowServerMaintenanceSignal>(_ => Show(ClientUpdateUrgency.None, static view => view.SetServerMaintenance()));
        // Each new configuration is checked, whatever notice is showing; EndMaintenance decides
        // whether it matters.
        Subscribe<GameConfigurationUpdatedSignal>(signal => EndMaintenance(signal.Service.Server.ServerMaintenance));
    }

    /// <summary>The start goes by the last download, and the fresh one may know better.</summary>
    private void EndMaintenance(ServerMaintenance current)
    {
        // Closes the window only if the server is out of maintenance, the urgency is None, and
        // both this window and the entry logo are visible. An update notice therefore stays, as
        // its urgency is Recommended or Critical.
        if (!current.Enabled && _clientUpdateUrgency == ClientUpdateUrgency.None && IsVisible(typeof(ILatestUpdateView)) &&
            IsVisible(typeof(EntryPointLogoView)))
        {
            OnEscapePressed();
        }
    }

    private void Show(ClientUpdateUrgency urgency, Action<ILatestUpdateView> choose)
    {
        // Stored before the window appears, so that a click is reported with the urgency of this
        // notice and not of the last one.
        _clientUpdateUrgency = urgency;
        ShowView();
        choose(View);
    }

    /// <summary>
    /// All buttons share one event name, even "Need help?", which closes nothing; the Button value
    /// tells them apart.
    /// </summary>
    private static void Report(string button, string urgency) =>
        AnalyticsWrapper.LogEventWithParameters("UpdateWindowClosed", ("Button", button), ("Urgency", urgency));
}
