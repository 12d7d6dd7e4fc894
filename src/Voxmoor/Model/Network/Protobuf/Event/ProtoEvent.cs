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

    public abstract void ProcessEvent(IProcessEventService service);
}
