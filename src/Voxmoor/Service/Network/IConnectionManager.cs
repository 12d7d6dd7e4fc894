using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Service.Network.ConnectionStates;

namespace Voxmoor.Service.Network;

/// <summary>
/// Keeps the client connected to one server: a lost connection is tried again a few times. Any thread may use it.
/// </summary>
public interface IConnectionManager
{
    event Action? ConnectionSuccessful;

    /// <summary>For good: the server is silent, or all attempts have failed.</summary>
    event Action? ConnectionLost;

    /// <summary>After every end of a connection, also of one that is tried again.</summary>
    event Action? Disconnected;

    /// <summary>A ping is due; the argument tells whether the user is active.</summary>
    event Action<bool>? PingAction;

    BaseConnectionState ConnectedState { get; }
    BaseConnectionState DisconnectedState { get; }
    BaseConnectionState ReconnectingState { get; }

    /// <summary>The server that the client is or wants to be connected to.</summary>
    Couple<string, int>? CurrentAddress { get; }

    bool IsAutomaticReconnectAllowed { get; set; }

    /// <summary>A connection is on its way, for the first time, again, or to another server.</summary>
    bool IsConnecting { get; }

    bool IsDisconnecting { get; }
    bool IsOnline { get; }

    /// <summary>Connects, or moves to another server.</summary>
    void GoOnline(Couple<string, int> serverAddressAndPort);

    void GoOffline(bool shouldReconnect);

    void Disconnect();

    /// <summary>Tries again after a while, or gives up.</summary>
    void Reconnect();

    /// <summary>The connection has led to a login. A server that hangs up before that uses up the attempts like one that is down.</summary>
    void ResetReconnectsCount();

    void SendAction(ProtoAction protoAction);

    void SetState(BaseConnectionState state);

    void StartPingController();

    void UserActivity();
}
