/*
 * Decides whether the clan windows have something new for the player. Signals and changes of the
 * top view raise NotificationDataUpdated, which carries no data; listeners then call the Has
 * methods, which read the clans service and the account afresh. Nothing is stored here, so an
 * answer holds just for the moment of asking.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Tools.Utils.Tasks;
using Voxmoor.View.Game;
using Voxmoor.View.MainMenu.MainMenuView;
using Zorv.View;

namespace Voxmoor.Service.Clans;

public class RedDotNotificationService(IClansService clansService, IAccount account, IViewStack viewStack)
    : BaseService, IRedDotNotificationService
{
    private static readonly TimeSpan ClansAwaitNetworkTimeout = TimeSpan.FromSeconds(2);

    public event Action? NotificationDataUpdated;

    public override Enum LoggerGroup => LogGroup.Clan;

    private bool IsCurrentUserInClan => account.ClanId != null;
    /// <summary>
    /// Everyone ranked above a soldier: applicants and upgrades are no news for those who can't act
    /// on them.
    /// </summary>
    private bool HasUserManagerRole => account.ClanRole > ClanRole.Soldier;

    protected override void InitSignals()
    {
        Subscribe<ClanChatMessageAddedSignal>(_ =>
        {
            // With chat notifications off, a new message raises no event, though
            // HasUnreadChatMessages still counts it.
            if (clansService.ChatNotificationsEnabled)
                NotificationDataUpdated?.Invoke();
        });
        Subscribe<MyClanUpdatedSignal>(_ => NotificationDataUpdated?.Invoke());
        Subscribe<ClanListUpdatedSignal>(_ => NotificationDataUpdated?.Invoke());
        // Back from other windows, the badges are counted anew: what was read there is no news any more.
        viewStack.TopViewUpdated += top =>
        {
            if (top is MainMenuView or IGameView)
                NotificationDataUpdated?.Invoke();
        };
    }

    /// <summary>After a login, the clan comes a little later than the account.</summary>
    public async Task<bool> HasClanApplicantsNotification()
    {
        // An id of 0 means that the clan's data isn't here yet. Asking about applicants now would
        // give a false "none", so the method waits up to two seconds for it.
        if (IsCurrentUserInClan && clansService.MyClanInfo.Id == 0
            && !await TaskUtils.WaitUntilWithTimeout(() => clansService.MyClanInfo.Id != 0, ClansAwaitNetworkTimeout))
        {
            Log.Warn("Timeout on inability of getting my clan info when account was updated with the new clan data when "
                + "processing red dot notification");
            return false;
        }

        // Membership is read again, because the player may have left during the wait.
        return IsCurrentUserInClan && HasUserManagerRole && clansService.ClanApplicants.Count > 0;
    }

    /// <summary>
    /// Invitations matter just to a player without a clan, so those still held are ignored after
    /// joining one.
    /// </summary>
    public bool HasClanInvitationsNotification() => !IsCurrentUserInClan && clansService.ClanInvitations.Count > 0;

    /// <summary>
    /// Can take as long as the wait for applicants. The checks stop at the first that is true.
    /// </summary>
    public async Task<bool> HasAnyClanNotification() =>
        await HasClanApplicantsNotification() || HasClanInvitationsNotification() || HasUpgradeNotification();

    /// <summary>The clan is full, and may grow.</summary>
    public bool HasUpgradeNotification() => IsCurrentUserInClan && HasUserManagerRole && clansService.UpgradeClanAllowed
        && !clansService.MyClanInfo.IsEmpty && clansService.MyClanInfo.MaxSize == clansService.MyClanInfo.Size;

    public bool HasUnreadChatMessages() => clansService.HasUnreadChatMessages();
}
