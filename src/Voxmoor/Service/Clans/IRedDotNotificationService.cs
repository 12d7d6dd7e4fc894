namespace Voxmoor.Service.Clans;

/// <summary>Whether something waits for the player in the clan windows.</summary>
public interface IRedDotNotificationService
{
    /// <summary>Ask again.</summary>
    event Action? NotificationDataUpdated;

    Task<bool> HasClanApplicantsNotification();

    bool HasClanInvitationsNotification();

    /// <summary>The chat doesn't count.</summary>
    Task<bool> HasAnyClanNotification();

    bool HasUpgradeNotification();

    bool HasUnreadChatMessages();
}
