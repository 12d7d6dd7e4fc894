/*
 * Turns news from the server into popups and windows. A notification event becomes a popup at
 * once, while a push message only leaves its type behind until ShowQueuedWindow is called. Both
 * ways meet in ShowWindow, which publishes the signal that WindowOf picks for the type. The
 * constructor subscribes to both services, and Release has to undo both.
 */
using Service.PushMessaging;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Zorv.Signal;

namespace Voxmoor.Service.Notification;

public class ServerNotificationListenerService : BaseService, IServerNotificationListenerService
{
    private readonly IProcessEventService _processEventService;
    private readonly IPushMessagingService _pushMessagingService;
    /// <summary>
    /// Name of the type from the latest push message; a newer one replaces it, and empty means that
    /// nothing waits.
    /// </summary>
    private string _notificationType = "";

    public ServerNotificationListenerService(
        IProcessEventService processEventService, IPushMessagingService pushMessagingService)
    {
        _processEventService = processEventService;
        _pushMessagingService = pushMessagingService;
        _processEventService.NotificationMessage += OnNotification;
        _pushMessagingService.ServerPushNotificationReceived += OnPushNotification;
    }

    public void ShowQueuedWindow()
    {
        if (_notificationType.Length == 0)
            return;
        if (!Enum.TryParse<pNotification>(_notificationType, out var type))
        {
            Log.Warn($"Unable to parse server push notification type '{_notificationType}' at ServerNotificationListenerService");
            return;
        }

        // Emptied before the window opens, so that the next call doesn't open it again.
        _notificationType = "";
        ShowWindow(type);
    }

    public override IList<IReleasable> Release()
    {
        _processEventService.NotificationMessage -= OnNotification;
        _pushMessagingService.ServerPushNotificationReceived -= OnPushNotification;
        return base.Release();
    }

    private void OnPushNotification(string type) => _notificationType = type;

    /// <summary>
    /// The popup takes a tap only for types within the range that IsAboutClans tests, which depends
    /// on the order of the enum's members.
    /// </summary>
    private void OnNotification(pNotificationEvent e) =>
        Publish(new ShowPopupSignal(e.Body, bgClick: IsAboutClans(e.Type) ? _ => ShowWindow(e.Type) : null));

    // A tap on other news must not lead out of the present game.
    private static bool IsAboutClans(pNotification type) => type is >= pNotification.ClanApplicant and <= pNotification.ClanLevelChanged;

    private void ShowWindow(pNotification type)
    {
        // A type without a window gives null, and nothing is published.
        if (WindowOf(type) is { } signal)
            Publish(signal);
    }

    private static ISignal? WindowOf(pNotification type) => type switch
    {
        pNotification.ClanApplicant => new ShowClanApplicantsSignal(),
        pNotification.InvitedToClan => new ShowClansRatingSignal(),
        pNotification.ClanMateJoined or pNotification.ClanRoleChanged or pNotification.ClanLeaderChanged or pNotification.ClanLevelChanged =>
            new ShowClanViewSignal(),
        pNotification.ClanFull => new ShowClanSettingsSignal(),
        pNotification.FestStarted => new StartGameSignal(GameType.Survival),
        _ => null,
    };
}
