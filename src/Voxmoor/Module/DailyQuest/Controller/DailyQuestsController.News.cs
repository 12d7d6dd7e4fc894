/*
 * Tracks the deadline after which new quests come and announces them by popup, by a notification
 * of the device and by a badge. The deadline is kept in Prefs, so it outlives a run and can be
 * compared with the one the model reports. UpdateTimeTillNewQuests starts the chain when a later
 * deadline arrives, while the badge is also renewed whenever the window is shown.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Notification;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Materials;

namespace Voxmoor.Module.DailyQuest.Controller;

// When the next quests come, and where the player hears of it.
public sealed partial class DailyQuestsController
{
    // One popup for each set of quests in a run, however often the player logs in.
    private static long _lastShownPopupAboutNewQuests = long.MinValue;

    // Those that nobody has looked at stay new after the next login, too.
    private bool _isNewQuestsAvailable = Prefs.DailyQuestsNotificationState.Value.HasFlag(DailyQuestsNotificationType.TopButtons);

    private static ShowPopupSignal News(string text) => new(text, atlas: AtlasResources.SharedAtlas, iconPath: "HUD/TopButtons/Quests");

    private void UpdateTimeTillNewQuests()
    {
        var next = _questsModel.NextDailyQuestsTimeMs;
        // Only a later deadline means a new set of quests. With 5000 saved, 5000 again changes
        // nothing and 9000 goes on. An empty model reports 0, which does not replace a saved
        // deadline.
        if (Prefs.NextDailyQuestsTimeMs.Value >= next)
            return;
        _isNewQuestsAvailable = true;
        // This has to come before the new deadline is saved: the popup asks whether the old one
        // has passed. After the save it would compare with the new one, which normally lies ahead,
        // and stay silent.
        UpdateNewQuestsAvailablePopup();
        Prefs.NextDailyQuestsTimeMs.Value = next;
        Loggers.Quest.Info(() => $"UpdateTimeToNewQuests nextDailyQuestsTimeMs {next}");
        ScheduleLocalNotification();
    }

    private void UpdateNewQuestsAvailablePopup()
    {
        var time = Prefs.NextDailyQuestsTimeMs.Value;
        // Nothing is shown before the saved deadline, twice for the same deadline, or if the last
        // game was not Survival.
        if (DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() < time || _lastShownPopupAboutNewQuests == time ||
            Prefs.LastGameType.Value != GameType.Survival)
        {
            return;
        }

        _lastShownPopupAboutNewQuests = time;
        Publish(News(LangResources.Messages.NewDailyQuestsAvailable));
    }

    private void ScheduleLocalNotification()
    {
        // The time left is measured by the server's clock and then added to the device's own, so a
        // difference between the two clocks does not shift the notification.
        var left = Prefs.NextDailyQuestsTimeMs.Value - _toolsService.TimeController.ServerTimeMilliseconds;
        if (left < 0)
            return;
        // The earlier notification is withdrawn even if notifications are now turned off, so that
        // none is left over from before.
        EngineNotifications.CancelNotification(Prefs.DailyQuestsNotificationId.Value);
        if (Prefs.IsNotificationEnabled.Value)
        {
            Prefs.DailyQuestsNotificationId.Value = EngineNotifications.SendNotification(
                PlatformDependentConstants.GameName, LangResources.Messages.NewDailyQuestsAvailable, DateTime.Now.AddMilliseconds(left));
        }
    }

    private void UpdateNotificationBadge(bool isOnMap)
    {
        var badge = Prefs.DailyQuestsNotificationState;
        // Off the map only the MainMenu flag is dropped and TopButtons stays as it was: both flags
        // become TopButtons alone. On the map both are set if quests are new or a finished one
        // waits for its reward, otherwise both are cleared.
        badge.Value = !isOnMap ? badge.Value & ~DailyQuestsNotificationType.MainMenu
            : _isNewQuestsAvailable || _questsModel.HasDoneTasks ? DailyQuestsNotificationType.MainMenu | DailyQuestsNotificationType.TopButtons
            : DailyQuestsNotificationType.None;
    }
}
