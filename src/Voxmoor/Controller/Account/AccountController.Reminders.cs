/*
 * Keeps one scheduled notification for each entry of ReminderDays and replaces them whenever
 * ScheduleReminders runs, which is at each login and account update. The ids lie in Prefs, so a
 * later run can cancel what an earlier one scheduled.
 */
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Notification;

namespace Voxmoor.Controller.Account;

/// <summary>
/// Invites the player back some days later. Only on phones: a desktop shows reminders at the next start, when he is back already.
/// </summary>
public sealed partial class AccountController
{
    private const long MinBonusNotificationIntervalInMilliseconds = 10_000;
    private const int EveningHour = 20;

    private static readonly int[] ReminderDays = [1, 3, 5, 7, 14];

    private void ScheduleReminders()
    {
        if (!DeviceInfo.IsMobile || !Prefs.IsNotificationEnabled.Value)
            return;
        var ids = Prefs.ScheduledNotificationIds.Value.FromHyphenSeparatedStringToList<int>();
        // Ids belong to days by index, so a list of another length can't be matched and is
        // replaced by zeros.
        if (ids.Count != ReminderDays.Length)
            ids = [.. new int[ReminderDays.Length]];
        for (var i = 0; i < ReminderDays.Length; i++)
        {
            var days = ReminderDays[i];
            // Only the one-day reminder follows the bonus: with 3,600,000 ms left it comes in an
            // hour, with 9,999 ms tomorrow at 20:00.
            var at = days == 1 && _account.BonusTimeLeftMs >= MinBonusNotificationIntervalInMilliseconds
                ? DateTime.Now.AddMilliseconds(_account.BonusTimeLeftMs)
                : DateTime.Today.AddDays(days).AddHours(EveningHour);
            // Cancelled before the id is overwritten, or the old reminder would stay and come as
            // well.
            EngineNotifications.CancelNotification(ids[i]);
            ids[i] = EngineNotifications.SendNotification(
                PlatformDependentConstants.GameName, LangResources.Get($"ScheduledNotification_{days}", "Common"), at);
        }

        Prefs.ScheduledNotificationIds.Value = string.Join('-', ids);
    }

    private static void CancelReminders() => EngineNotifications.CancelAllNotifications();
}
