/*
 * Keeps the device's reminders in step with the land that the player rents. Each run cancels what
 * the last one scheduled, by the ids saved in Prefs, and stops there if notifications are switched
 * off. Otherwise it goes twice through the land that has not expired: first for one morning
 * reminder a day, then for reminders at the expiry of land that got no morning. The new ids are
 * saved for the next run to cancel.
 */
using System.Globalization;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Notification;

namespace Voxmoor.Module.RentChunk.Controller;

// Reminders: at ten in the morning of the day on which land expires, and when it does.
public sealed partial class RentChunkController
{
    private const int MinMinutesBetweenNotifications = 30;
    private const int MorningHour = 10;

    private void UpdateChunkRentNotifications()
    {
        Log.Info(static () => "UpdateChunkRentNotifications!!!");
        CancelNotifications();
        if (!Prefs.IsNotificationEnabled.Value)
            return;
        var now = DateTime.Now;
        var ids = new List<int>();
        var days = new HashSet<int>();
        var scheduled = new List<DateTime>();
        var announced = new HashSet<Vector2i>();
        var rented = _model.RentedChunks.Where(static chunk => !chunk.IsExpired).ToArray();
        foreach (var chunk in rented)
        {
            if (MorningBefore(now + chunk.TimeLeft, now) is not { } day)
                continue;
            announced.Add(chunk.Position);
            if (!days.Add(day))
                continue;
            var morning = now.Date.AddDays(day).AddHours(MorningHour);
            var id = Send(morning, LangResources.Messages.ChunkExpirationNotification);
            Log.Info(() => $"Set 10am Notification to: {morning} with id: {id}");
        }

        Log.Info(() => $"added 10Am Notifications count: {days.Count}");
        // The 30 minutes apply between expiry reminders only. At 9:00, land that ends at 9:45
        // still gets its own, although other land has a reminder at 10:00.
        scheduled.Clear();
        foreach (var chunk in rented)
        {
            var expiry = now + chunk.TimeLeft;
            // A reminder this morning speaks for its own land only.
            if (announced.Contains(chunk.Position) || scheduled.Exists(time => (time - expiry).Duration().TotalMinutes < MinMinutesBetweenNotifications))
                continue;
            // At 11:00, land that ends today at 14:00, 14:20 and 14:40, in this order, gets
            // reminders for the first and the third.
            var id = Send(expiry, LangResources.Messages.ChunkExpiredNotification);
            Log.Info(() => $"Set Exact Notification to: {chunk.TimeLeft} in {chunk.TimeLeft.TotalMilliseconds} with id: {id}");
        }

        Log.Info(() => $"Total Notifications count: {ids.Count}");
        Prefs.NotificationIds.Value = string.Join('-', ids);

        int Send(DateTime time, string text)
        {
            scheduled.Add(time);
            ids.Add(EngineNotifications.SendNotification(PlatformDependentConstants.GameName, text, time));
            return ids[^1];
        }
    }

    /// <summary>On which day from now, if there is still a ten o'clock before the end.</summary>
    private static int? MorningBefore(DateTime expiry, DateTime now)
    {
        // On Monday at noon, an end on Wednesday at 15:00 gives 2, and one on Wednesday at 8:00
        // gives 1, so Tuesday. An end on Monday at 15:00 gives null, since ten o'clock has passed.
        var day = (expiry.Date - now.Date).Days;
        if (day > 0 && expiry.Hour < MorningHour)
            day--;
        var morning = now.Date.AddDays(day).AddHours(MorningHour);
        return now < morning && morning <= expiry ? day : null;
    }

    private void CancelNotifications()
    {
        foreach (var id in Prefs.NotificationIds.Value.Split('-', StringSplitOptions.RemoveEmptyEntries))
        {
            Log.Info(() => $"CancelNotifications id: {id}");
            EngineNotifications.CancelNotification(int.Parse(id, CultureInfo.InvariantCulture));
        }

        // Also keeps old ids from being cancelled again when no new ones follow.
        Prefs.NotificationIds.Value = "";
    }
}
