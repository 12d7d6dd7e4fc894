using Voxmoor.Model.Network.Protobuf;

namespace Voxmoor.Service.Network;

/// <summary>Writes the actions of one connection, in order, on a thread of its own.</summary>
public interface INetworkWriter : INetworkProcessor
{
    event Action<ProtoAction>? ActionSent;

    /// <summary>Never waits. Actions sent before the start are written after it.</summary>
    void Send(ProtoAction action);
}
