using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Service.Network;

/// <summary>
/// One attempt to talk to the server. It reports either success or failure, later perhaps that it is lost, and is never
/// used for a second attempt.
/// </summary>
public interface INetworkService
{
    event Action? ConnectionSuccessful;
    event Action? ConnectionFailed;

    /// <summary>At most once, and never after <see cref="StopIO"/>.</summary>
    event Action? ConnectionLost;

    event Action<INetworkService>? Disconnected;

    /// <summary>Raised on the reading thread.</summary>
    event Action<ProtoEvent>? EventReceived;

    bool IsConnected { get; }

    /// <summary>For log lines; −1 without a socket.</summary>
    long SocketHandle { get; }

    /// <summary>Blocks until the outcome is reported.</summary>
    void Connect(string host, int port);

    /// <summary>Also ends a connect that still waits.</summary>
    void Disconnect();

    /// <summary>Without a connection nothing happens.</summary>
    void SendAction(ProtoAction protoAction);

    /// <summary>Nothing is received or reported any more.</summary>
    void StopIO();
}
