namespace Service.PushMessaging;

/// <summary>Messages that reach the device while the game is closed.</summary>
public interface IPushMessagingService
{
    /// <summary>The player opened the game from a message of this type.</summary>
    event Action<string>? ServerPushNotificationReceived;

    /// <summary>Who the message came from; the smallest number for nobody. Tells it once.</summary>
    long GetSenderId();

    /// <summary>Tells the server where to send messages.</summary>
    void SendPushToken();
}
