using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>Something that travels in an envelope of its own.</summary>
public abstract class Message
{
    protected Message(MessageType type) => Msg = new pMessage { Type = type };

    protected pMessage Msg { get; }

    public MessageType ProtoActionType => Msg.Type;

    /// <summary>The envelope as JSON, without secrets.</summary>
    public override string ToString() => Msg.ToString();
}
