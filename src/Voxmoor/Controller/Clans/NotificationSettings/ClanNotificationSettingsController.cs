/*
 * Shows the clan's notification switches and saves them. ShowView copies the current settings into
 * the view, and Save turns them back into bits when the player confirms. The chat switch is no
 * part of those bits and goes through ClansService separately.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.View.Clans.NotificationSettings;

namespace Voxmoor.Controller.Clans.NotificationSettings;

/// <summary>A set bit of the account switches a kind of notification off. This window owns five of them.</summary>
public sealed class ClanNotificationSettingsController(IAccount account, IClansService clansService) : ViewController<IClanNotificationSettingsView>
{
    /// <summary>
    /// Fills the view before showing it, so that it opens with the current values and drops edits
    /// that weren't saved.
    /// </summary>
    public override void ShowView()
    {
        View.JoinClanRequestReceived = account.IsNotificationEnabled(pNotification.ClanApplicant);
        View.UserJoinedClan = account.IsNotificationEnabled(pNotification.ClanMateJoined);
        View.UserLeftClan = account.IsNotificationEnabled(pNotification.ClanMateLeft);
        View.UserChangedRoleCheckbox = account.IsNotificationEnabled(pNotification.ClanRoleChanged);
        View.LeaderChanged = account.IsNotificationEnabled(pNotification.ClanLeaderChanged);
        View.ClanChatMessageReceived = clansService.ChatNotificationsEnabled;
        // Only officers and the leader get this switch active; Save still reads its value for
        // everyone, which for others is the one loaded above.
        View.SetJoinClanRequestReceivedActive(account.ClanRole is ClanRole.Officer or ClanRole.Leader);
        base.ShowView();
    }

    protected override void Init(IClanNotificationSettingsView view)
    {
        base.Init(view);
        view.SaveClicked += Save;
    }

    private void Save()
    {
        // Starts from the account's present bits, so that kinds which this window doesn't own keep
        // their setting.
        var bits = account.NotificationBits;
        Set(pNotification.ClanApplicant, View.JoinClanRequestReceived);
        Set(pNotification.ClanMateJoined, View.UserJoinedClan);
        Set(pNotification.ClanMateLeft, View.UserLeftClan);
        Set(pNotification.ClanRoleChanged, View.UserChangedRoleCheckbox);
        Set(pNotification.ClanLeaderChanged, View.LeaderChanged);
        clansService.UpdateNotificationSettings(bits);
        clansService.ChatNotificationsEnabled = View.ClanChatMessageReceived;
        CloseView();

        void Set(pNotification kind, bool isEnabled)
        {
            // The long 1 matters: an int shifted by 32 or more would wrap round to a low bit. A
            // kind numbered 3 gives 8; switching it off turns 2 into 10, and switching it on turns
            // 10 into 2.
            var bit = 1L << (int)kind;
            bits = isEnabled ? bits & ~bit : bits | bit;
        }
    }
}
