/*
 * Opens the web pages and the problem report behind the buttons of the help window. Init tells the
 * view which buttons have a link, and each click then comes back as a HelpType that is looked up
 * in the same table.
 */
using GameEngine.Injection;
using Voxmoor.Config;
using Voxmoor.Controller.Shared.Windows.ReportProblemWindow;
using Voxmoor.Enums.View;
using Voxmoor.View.MainMenu.OnlineHelpView;
using Zorv.Tools;

namespace Voxmoor.Controller.OnlineHelp;

public interface IOnlineHelpController : IUIElementController;

/// <summary>Leads to everything about the game that lies outside of it.</summary>
public sealed class OnlineHelpController(Container container) : ViewController<IOnlineHelpView>, IOnlineHelpController
{
    /// <summary>
    /// An entry with an empty link stays in the table but is left out of what Init passes to the
    /// view.
    /// </summary>
    private readonly Dictionary<HelpType, string> _buttonsActions = new()
    {
        [HelpType.Wiki] = CommunityLinks.Videos,
        [HelpType.Videos] = CommunityLinks.Videos,
        [HelpType.Support] = DeploymentSettings.SupportPage,
        [HelpType.RateUs] = PlatformDependentConstants.RateLink,
        [HelpType.More] = PlatformDependentConstants.MoreGamesLink,
        [HelpType.Forum] = CommunityLinks.Forum,
        [HelpType.WebSite] = CommunityLinks.WebSite,
        [HelpType.Facebook] = CommunityLinks.Facebook,
        [HelpType.Twitter] = CommunityLinks.Twitter,
        [HelpType.Discord] = CommunityLinks.Discord,
    };

    protected override void Init(IOnlineHelpView view)
    {
        base.Init(view);
        view.ButtonClicked += ViewOnButtonClicked;
        var linked = _buttonsActions.Where(static action => action.Value.Length > 0).Select(static action => action.Key).ToArray();
        // The types are joined as bit flags: if only Forum and Discord had links, the view would
        // get Forum | Discord and 2.
        view.Initialize(linked.Aggregate(HelpType.None, static (all, type) => all | type), linked.Length);
    }

    private void ViewOnButtonClicked(HelpType type)
    {
        AnalyticsWrapper.LogEventWithParameters("OnlineHelpView", "button", type);
        // This type has no entry in the table, so it must be caught before the lookup, which
        // throws for a missing key.
        if (type == HelpType.ReportProblem)
            container.Resolve<IReportProblemDialogController>().ShowProblemReport(null, false);
        else
            App.OpenUrl(_buttonsActions[type]);
    }
}
