namespace Voxmoor.Service.Notification;

/// <summary>Shows what the server has to tell, and opens the window that it is about.</summary>
public interface IServerNotificationListenerService
{
    /// <summary>Opens the window of the message that the player came from.</summary>
    void ShowQueuedWindow();
}
