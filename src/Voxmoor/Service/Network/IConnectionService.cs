using Voxmoor.Model.Network.Protobuf;

namespace Voxmoor.Service.Network;

/// <summary>Holds at most one connection at a time and reports on the main thread what becomes of it.</summary>
public interface IConnectionService
{
    event Action? ConnectionSuccessful;
    event Action? ConnectionFailed;
    event Action? ConnectionLost;

    /// <summary>After a <see cref="Disconnect"/>; of several at once, after the last.</summary>
    event Action? Disconnected;

    /// <summary>Raised on the reading thread.</summary>
    event Action? EventReceived;

    /// <summary>Starts in the background.</summary>
    void Connect(string serverAddress, int port);

    /// <param name="clearTasks">Also drops all work that belongs to the connection, unprocessed events included.</param>
    void Disconnect(bool clearTasks);

    void SendAction(ProtoAction protoAction);
}
