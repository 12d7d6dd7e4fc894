using Voxmoor.Model.Network.Protobuf;

namespace Voxmoor.Service.Network;

/// <summary>Opens and closes connections in the background, and tells of the outcome on the main thread.</summary>
public sealed class ConnectionService(Func<INetworkService> networkServiceFactory) : IConnectionService
{
    private static readonly Log Log = LogGroup.Network.GetLogger();

    private readonly Lock _lock = new();
    private INetworkService? _networkService;

    // Counts connects and disconnects, so that news of an earlier attempt is recognised and dropped.
    private int _attempt;

    // Disconnects under way. Only the end of the last one is news: the next connection may start right after it.
    private int _closing;

    public event Action? ConnectionSuccessful;
    public event Action? ConnectionFailed;
    public event Action? ConnectionLost;
    public event Action? Disconnected;
    public event Action? EventReceived;

    public void Connect(string serverAddress, int port)
    {
        int attempt;
        lock (_lock)
            attempt = ++_attempt;
        // Not in the connection's own scope: the state machine waits for the outcome, so nothing may drop this.
        Tasks.NonCancellable.ExecLater(() => ConnectNow(serverAddress, port, attempt));
    }

    public void Disconnect(bool clearTasks)
    {
        if (clearTasks)
            Tasks.Socket.Cancel();
        INetworkService? networkService;
        lock (_lock)
        {
            _attempt++;
            networkService = _networkService;
            _networkService = null;
        }

        Log.Info(() => $"ConnectionService.Disconnect: [clearTasks: {clearTasks} " +
                       $"IsConnected: {networkService?.IsConnected}]");
        networkService?.StopIO();
        Interlocked.Increment(ref _closing);
        Tasks.NonCancellable.ExecLater(() =>
        {
            networkService?.Disconnect();
            Tasks.NonCancellable.ExecInMain(() =>
            {
                if (Interlocked.Decrement(ref _closing) == 0)
                    Disconnected?.Invoke();
            }, immediate: true);
        });
    }

    public void SendAction(ProtoAction protoAction)
    {
        if (_networkService is { } networkService)
        {
            networkService.SendAction(protoAction);
            return;
        }

        // Pings and moves run by the clock, and may be under way when the connection ends.
        Log.ErrOrWarn(!protoAction.IsSpam, $"Trying to send {protoAction} without Network Service available");
        if (DeviceInfo.IsDebugBuild && !protoAction.IsSpam)
            throw new InvalidOperationException("_networkService == null");
    }

    private void ConnectNow(string serverAddress, int port, int attempt)
    {
        INetworkService networkService;
        lock (_lock)
        {
            if (attempt != _attempt)
                return;
            if (_networkService != null)
                throw new InvalidOperationException($"Tried to establish connection when already has {_networkService}");
            networkService = networkServiceFactory();
            _networkService = networkService;
        }

        networkService.EventReceived += _ => EventReceived?.Invoke();
        networkService.ConnectionSuccessful += () =>
        {
            Log.Info(() => $"Connection successful to {serverAddress}:{port} using _networkService: " +
                           networkService.GetHashCode());
            AnalyticsWrapper.LogEventWithParameters("ConnectionSuccessful", "protocol", nameof(NetworkService));
            Report(attempt, () => ConnectionSuccessful?.Invoke(), immediate: true);
        };
        networkService.ConnectionFailed += () =>
        {
            lock (_lock)
            {
                if (_networkService == networkService)
                    _networkService = null;
            }

            Report(attempt, () => ConnectionFailed?.Invoke());
        };
        networkService.ConnectionLost += () =>
        {
            Log.Info(() => "ConnectionService.OnConnectionLost");
            AnalyticsWrapper.LogEventWithParameters("ConnectionLost - IO Error", "protocol", "TCP");
            // Not immediate: the events that came before the loss wait in the same queue, and may name its reason.
            Report(attempt, () => ConnectionLost?.Invoke());
        };
        networkService.Connect(serverAddress, port);
    }

    private void Report(int attempt, Action raise, bool immediate = false) => Tasks.NonCancellable.ExecInMain(() =>
    {
        if (attempt == _attempt)
            raise();
    }, immediate);
}
