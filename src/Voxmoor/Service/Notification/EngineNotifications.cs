namespace Voxmoor.Service.Notification;

/// <summary>
/// Reminders that the device shows while the game is closed. Desktops have no such service for a closed program, so they
/// are only noted in the log.
/// </summary>
public static class EngineNotifications
{
    private static int _lastId;

    public static int SendNotification(string title, string message, DateTime fireTime)
    {
        var id = ++_lastId;
        Loggers.Options.Info(() => $"SendNotification id: {id} fireTime: {fireTime} message: {message}");
        return id;
    }

    public static void CancelNotification(int id) => Loggers.Options.Info(() => $"CancelNotification id: {id}");

    public static void CancelAllNotifications() => Loggers.Options.Info(() => "CancelAllNotifications");
}
