using Voxmoor.Model.Network.Protobuf;

namespace Voxmoor.Service.Network;

/// <summary>Writes the actions of one connection, in order, on a thread of its own.</summary>
public interface INetworkWriter
{
    /// <summary>The connection can't be written any more. Raised on the writing thread.</summary>
    event Action<Exception>? IOFailed;

    event Action<ProtoAction>? ActionSent;

    void Start(Stream stream);

    /// <summary>Drops the actions that still wait.</summary>
    void Stop();

    /// <summary>Never waits. Actions sent before the start are written after it.</summary>
    void Send(ProtoAction action);
}
