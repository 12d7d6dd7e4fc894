/*
 * Passes the planning and cancelling of reminders on to one LocalNotifications per data folder and
 * logs each call. ReminderService takes due reminders from the same Channel, so what is planned
 * here is what it later shows.
 */
using GameEngine.Platform;

namespace Voxmoor.Service.Notification;

/// <summary>Plans reminders. <see cref="ReminderService"/> shows them.</summary>
public static class EngineNotifications
{
    /// <summary>
    /// May belong to an earlier data folder; only Channel checks that and replaces it.
    /// </summary>
    private static LocalNotifications? _channel;

    /// <summary>The reminders in the player's folder.</summary>
    internal static LocalNotifications Channel =>
        _channel?.Folder == DeviceInfo.PersistentDataPath ? _channel : _channel = new LocalNotifications(DeviceInfo.PersistentDataPath);

    public static int SendNotification(string title, string message, DateTime fireTime)
    {
        // The id is what CancelNotification needs later.
        var id = Channel.Schedule(title, message, fireTime);
        Loggers.Options.Info(() => $"SendNotification id: {id} fireTime: {fireTime} message: {message}");
        return id;
    }

    public static void CancelNotification(int id)
    {
        Loggers.Options.Info(() => $"CancelNotification id: {id}");
        Channel.Cancel(id);
    }

    public static void CancelAllNotifications()
    {
        Loggers.Options.Info(() => "CancelAllNotifications");
        Channel.CancelAll();
    }
}
