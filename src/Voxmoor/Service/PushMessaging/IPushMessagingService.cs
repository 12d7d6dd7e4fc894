namespace Service.PushMessaging;

/// <summary>Messages that reach the device while the game is closed.</summary>
public interface IPushMessagingService
{
    /// <summary>The player opened the game from a message of this type.</summary>
    event Action<string>? ServerPushNotificationReceived;

    /// <summary>The sender's id, or the smallest number if there is none. It is given once.</summary>
    long GetSenderId();

    /// <summary>Tells the server where to send messages.</summary>
    void SendPushToken();
}
