using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Service.Network;

/// <summary>Reads the events of one connection on a thread of its own.</summary>
public interface INetworkReader
{
    /// <summary>The connection can't be read any more. Raised on the reading thread.</summary>
    event Action<Exception>? IOFailed;

    /// <summary>Raised on the reading thread, before the event is processed.</summary>
    event Action<ProtoEvent>? EventReceived;

    /// <summary>Raised where the event is processed.</summary>
    event Action<ProtoEvent>? EventProcessingStarted;

    void Start(Stream stream);

    /// <summary>Drops the events that still wait. The thread itself ends when the stream is closed.</summary>
    void Stop();
}
