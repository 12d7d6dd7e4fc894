using Voxmoor;
using Voxmoor.Service;

namespace Service.PushMessaging;

/// <summary>Desktops have no such messages: there is no token and never a sender.</summary>
public class PushMessagingService : BaseService, IPushMessagingService
{
    public event Action<string>? ServerPushNotificationReceived
    {
        add { }
        remove { }
    }

    public override Enum LoggerGroup => LogGroup.Option;

    public long GetSenderId() => long.MinValue;

    public void SendPushToken()
    {
    }
}
