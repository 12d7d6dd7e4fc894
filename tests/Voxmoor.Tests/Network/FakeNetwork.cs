/*
 * Stands in for the network in tests: the code under test gets its connections from Create, and
 * the test steers them by hand. FakeNetwork keeps the connections it made, FakeConnection looks
 * its host up in the network's Up set to decide whether Connect succeeds, and FakePings raises
 * ping and time-out events when told to. Events are raised synchronously on the caller's thread,
 * so their handlers have finished when the call returns.
 */
using Testables.Interface;
using Voxmoor.Controller.Network;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Service.Network;

namespace Voxmoor.Tests.Network;

/// <summary>Servers that answer or don't, without sockets.</summary>
public sealed class FakeNetwork
{
    /// <summary>Addresses that accept connections.</summary>
    public HashSet<string> Up { get; } = [];

    public List<FakeConnection> Connections { get; } = [];

    /// <summary>
    /// Takes a snapshot under the same lock as Create, so a connection added on another thread
    /// can't upset the enumeration.
    /// </summary>
    public FakeConnection[] Open
    {
        get
        {
            lock (Connections)
                return [.. Connections.Where(connection => connection.IsConnected)];
        }
    }

    public FakeConnection Last => Connections[^1];

    public INetworkService Create()
    {
        var connection = new FakeConnection(this);
        lock (Connections)
            Connections.Add(connection);
        return connection;
    }
}

public sealed class FakeConnection(FakeNetwork network) : INetworkService
{
    public event Action? ConnectionSuccessful;
    public event Action? ConnectionFailed;
    public event Action<INetworkService>? Disconnected;
    public event Action? ConnectionLost;
    public event Action<ProtoEvent>? EventReceived;

    public string Address { get; private set; } = "";
    public List<ProtoAction> Sent { get; } = [];
    public string SentTypes => string.Join(' ', Sent.Select(action => action.ProtoActionType));
    public bool IsConnected { get; private set; }
    public long SocketHandle => -1;

    /// <summary>
    /// The outcome is raised before Connect returns, so handlers must be attached first. Up is
    /// matched by host alone, without the port.
    /// </summary>
    public void Connect(string host, int port)
    {
        Address = $"{host}:{port}";
        IsConnected = network.Up.Contains(host);
        if (IsConnected)
            ConnectionSuccessful?.Invoke();
        else
            ConnectionFailed?.Invoke();
    }

    public void Disconnect()
    {
        IsConnected = false;
        Disconnected?.Invoke(this);
    }

    public void SendAction(ProtoAction protoAction) => Sent.Add(protoAction);

    /// <summary>
    /// Drops the ConnectionLost handlers, so a later Lose on this connection goes unheard.
    /// </summary>
    public void StopIO() => ConnectionLost = null;

    public void Receive(ProtoEvent protoEvent) => EventReceived?.Invoke(protoEvent);

    /// <summary>
    /// Leaves IsConnected as it is: the connection still counts as open until Disconnect or a
    /// failed Connect.
    /// </summary>
    public void Lose() => ConnectionLost?.Invoke();
}

public sealed class FakePings : IPingController
{
    public event Action? ConnectionLost;
    public event Action<bool>? PingAction;

    public bool IsRunning { get; private set; }
    public bool IsIdle { get; set; }

    public float GetAveragePing() => 0;
    public bool IsUserIdle() => IsIdle;
    public void StartAndSyncTime() => IsRunning = true;
    public void Stop() => IsRunning = false;
    public void UpdateEventReceivedTime() { }
    public void UserActivity() { }
    public IList<IReleasable> Release() => [];
    public void TimeOut() => ConnectionLost?.Invoke();
    public void Ping() => PingAction?.Invoke(true);
}
