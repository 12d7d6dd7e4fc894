using Voxmoor.Model.Network.Protobuf;

namespace Voxmoor.Service.Network;

/// <summary>Holds at most one connection at a time and reports what becomes of it.</summary>
public interface IConnectionService
{
    /// <summary>Raised in the background.</summary>
    event Action? ConnectionSuccessful;

    /// <summary>Raised on the main thread.</summary>
    event Action? ConnectionFailed;

    /// <summary>Raised on the main thread.</summary>
    event Action? ConnectionLost;

    /// <summary>Raised in the background, after every <see cref="Disconnect"/>.</summary>
    event Action? Disconnected;

    /// <summary>Raised on the reading thread.</summary>
    event Action? EventReceived;

    /// <summary>Starts in the background.</summary>
    void Connect(string serverAddress, int port);

    /// <param name="clearTasks">Also drops all work that belongs to the connection, unprocessed events included.</param>
    void Disconnect(bool clearTasks);

    void SendAction(ProtoAction protoAction);
}
