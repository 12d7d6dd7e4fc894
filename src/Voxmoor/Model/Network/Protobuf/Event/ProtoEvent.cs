using Voxmoor.Service.Network;

namespace Voxmoor.Model.Network.Protobuf.Event;

/// <summary>One message from the server: how it is processed, and by which operation of the dispatcher.</summary>
public abstract class ProtoEvent
{
    public MessageType Type { get; set; }

    /// <summary>Frequent traffic, logged at a lower level.</summary>
    public virtual bool IsSpam => false;

    public virtual bool RunInMainThread => true;

    /// <summary>The scope whose end drops the event while it waits.</summary>
    public virtual ParentTask Task => Tasks.Socket;

    /// <summary>An answer that comes in another state answers nothing, and is dropped.</summary>
    public ApplicationState ExpectedIn => Type switch
    {
        MessageType.SetupProtocolSucceededEvent or MessageType.SetupProtocolFailedEvent => ApplicationState.Connected,
        MessageType.RegisterSucceededEvent or MessageType.RegisterFailedEvent or MessageType.LoginSucceededEvent or MessageType.LoginFailedEvent
            or MessageType.RestoreUserSessionSucceededEvent or MessageType.RestoreUserSessionFailedEvent => ApplicationState.SetupProtocolConfirmed,
        MessageType.LogoutSucceededEvent or MessageType.JoinMapFailedEvent => ApplicationState.LoggedIn,
        MessageType.RoomDataEvent => ApplicationState.LoggedIn | ApplicationState.OnMap,
        _ => ApplicationState.All,
    };

    public abstract void ProcessEvent(IProcessEventService service);
}
