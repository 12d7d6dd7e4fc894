using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Service.Network;

/// <summary>Reads the events of one connection on a thread of its own.</summary>
public interface INetworkReader : INetworkProcessor
{
    /// <summary>Raised on the reading thread, before the event is processed.</summary>
    event Action<ProtoEvent>? EventReceived;

    /// <summary>Raised where the event is processed.</summary>
    event Action<ProtoEvent>? EventProcessingStarted;
}
