/*
 * Keeps one connection to the server, and decides when to connect, retry or give up. Calls such as
 * GoOnline and GoOffline set the state first and then start the work on the connection service;
 * its answers come back to the On... handlers, which let the current state react. A single timer
 * serves both the wait before a retry and the wait for the setup after connecting. Once the ping
 * controller runs, it is the one that reports a silent server.
 */
using Voxmoor.Controller.Network;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Service.Network.ConnectionStates;

namespace Voxmoor.Service.Network;

/// <summary>
/// The connection's state machine. News and timeouts arrive on the main thread, but any thread may call; one lock makes
/// each reaction complete before the next, notifications included.
/// </summary>
public sealed class ConnectionManager : IConnectionManager
{
    public const int DefaultMaxReconnectAttemptsCount = 3;

    private static readonly Log Log = LogGroup.Network.GetLogger();

    /// <summary>
    /// The same thread may enter again, which GiveUp relies on, as do listeners that call back
    /// during a notification.
    /// </summary>
    private readonly Lock _lock = new();
    private readonly IConnectionService _connectionService;
    private readonly IPingController _pingController;
    private readonly NetworkSettings _settings;
    private readonly BaseConnectionState _connectingState;
    private readonly BaseConnectionState _disconnectingState;
    private readonly BaseConnectionState _reconnectingToOtherServerState;
    /// <summary>
    /// Volatile because IsOnline and its like read it without the lock.
    /// </summary>
    private volatile BaseConnectionState _currentConnectionState;
    /// <summary>
    /// Retries made so far. With a limit of 3, Reconnect goes ahead at 0, 1 and 2 and gives up at
    /// 3.
    /// </summary>
    private int _reconnectsCount;
    private ChildTask? _timer;

    public ConnectionManager(
        IConnectionService connectionService, IPingController pingController, NetworkSettings settings)
    {
        _settings = settings;
        _connectionService = connectionService;
        _pingController = pingController;
        _connectingState = new ConnectingState(this);
        _disconnectingState = new DisconnectingState(this);
        _reconnectingToOtherServerState = new ReconnectingToOtherServerState(this);
        ReconnectingState = new ReconnectingState(this);
        ConnectedState = new ConnectedState(this);
        DisconnectedState = new DisconnectedState(this);
        _currentConnectionState = DisconnectedState;

        _connectionService.ConnectionSuccessful += OnConnectionSuccessful;
        _connectionService.ConnectionFailed += OnConnectionFailed;
        _connectionService.Disconnected += OnDisconnected;
        _connectionService.ConnectionLost += OnConnectionLost;
        _connectionService.EventReceived += _pingController.UpdateEventReceivedTime;
        _pingController.ConnectionLost += OnServerSilent;
        // The event is read at each ping, so listeners that subscribe later are reached too.
        _pingController.PingAction += isUserActive => PingAction?.Invoke(isUserActive);
    }

    public event Action? ConnectionSuccessful;
    public event Action? ConnectionLost;
    public event Action? Disconnected;
    public event Action<bool>? PingAction;

    public BaseConnectionState ConnectedState { get; }
    public BaseConnectionState DisconnectedState { get; }
    public BaseConnectionState ReconnectingState { get; }

    public Couple<string, int>? CurrentAddress { get; private set; }

    public bool IsAutomaticReconnectAllowed { get; set; } = true;

    /// <summary>
    /// Reads the state once, so that all three comparisons see the same one even if another thread
    /// changes it.
    /// </summary>
    public bool IsConnecting => _currentConnectionState is var state &&
        (state == _connectingState || state == ReconnectingState || state == _reconnectingToOtherServerState);

    public bool IsDisconnecting => _currentConnectionState == _disconnectingState;

    public bool IsOnline => _currentConnectionState == ConnectedState;

    private bool CanReconnect => _reconnectsCount < DefaultMaxReconnectAttemptsCount && !_pingController.IsUserIdle() &&
                                 IsAutomaticReconnectAllowed;

    /// <summary>
    /// A call with the present address while connected or connecting changes nothing.
    /// </summary>
    public void GoOnline(Couple<string, int> serverAddressAndPort)
    {
        lock (_lock)
        {
            if (IsDisconnecting || _currentConnectionState == _reconnectingToOtherServerState)
            {
                // A connection still closes: the new one comes after it.
                CurrentAddress = serverAddressAndPort;
                SetState(_reconnectingToOtherServerState);
            }
            else if ((IsOnline || IsConnecting) && serverAddressAndPort != CurrentAddress)
            {
                CurrentAddress = serverAddressAndPort;
                _reconnectsCount = 0;
                // The state comes before Disconnect, since the answer to it is handled by
                // whichever state is current.
                SetState(_reconnectingToOtherServerState);
                Disconnect();
            }
            else if (!IsConnecting && !IsOnline)
            {
                CurrentAddress = serverAddressAndPort;
                SetState(_connectingState);
                Connect();
            }
        }
    }

    public void GoOffline(bool shouldReconnect)
    {
        lock (_lock)
        {
            // A planned reconnect keeps the count; otherwise going offline again and again would
            // get round the limit.
            if (!shouldReconnect)
                _reconnectsCount = 0;
            SetState(shouldReconnect ? ReconnectingState : _disconnectingState);
            Disconnect();
        }
    }

    /// <summary>
    /// Leaves the state alone, so callers choose it beforehand. The ping and the timer stop because
    /// both belong to the connection that ends.
    /// </summary>
    public void Disconnect()
    {
        lock (_lock)
        {
            _pingController.Stop();
            StopTimer();
            _connectionService.Disconnect(true);
        }
    }

    /// <summary>
    /// Waits for the interval and then runs ConnectAgain, which acts only if the state is
    /// ReconnectingState by then.
    /// </summary>
    public void Reconnect()
    {
        lock (_lock)
        {
            Log.Info(() => $"Trying to reconnect. CanReconnect: {CanReconnect} (_reconnectsCount: {_reconnectsCount}; " +
                           $"_pingController.IsUserIdle: {_pingController.IsUserIdle()})");
            if (CanReconnect)
            {
                StartTimer(ConnectAgain, _settings.ReconnectIntervalMs);
                return;
            }

            Log.Warn("Connection lost: reconnects count limit reached");
            AnalyticsWrapper.LogEventWithParameters(
                "ConnectionLost - reconnects count limit reached", "protocol", "TCP");
            GiveUp();
        }
    }

    public void ResetReconnectsCount()
    {
        lock (_lock)
            _reconnectsCount = 0;
    }

    public void SendAction(ProtoAction protoAction) => _connectionService.SendAction(protoAction);

    /// <summary>
    /// Only swaps the state and takes no lock; the callers in this class hold it already.
    /// </summary>
    public void SetState(BaseConnectionState state)
    {
        Log.Info(() => $"ConnectionManager.SetState: {state.GetType().Name}");
        _currentConnectionState = state;
    }

    public void StartPingController()
    {
        if (IsOnline)
        {
            // Ends the wait for the setup that began in OnConnectionSuccessful. If this method
            // isn't called within SetupTimeoutMs, the connection is given up.
            StopTimer();
            _pingController.StartAndSyncTime();
        }
        else
        {
            Log.Error("Try to start PingController without connection");
        }
    }

    public void UserActivity() => _pingController.UserActivity();

    /// <summary>
    /// Needs an address, which GoOnline stores before any state that leads here.
    /// </summary>
    private void Connect() => _connectionService.Connect(CurrentAddress!.First, CurrentAddress.Second);

    // Not immediate: an answer that already waits for the main thread comes first and stops the timer.
    private void StartTimer(Action elapsed, int milliseconds)
    {
        StopTimer();
        _timer = Tasks.NonCancellable.Schedule(elapsed, milliseconds, immediate: false);
    }

    private void StopTimer() => _timer?.Cancel();

    private void ConnectAgain()
    {
        lock (_lock)
        {
            // The timer may have elapsed while another call held the lock and went offline or
            // elsewhere; then this attempt is void.
            if (_currentConnectionState != ReconnectingState)
                return;
            Log.Info(() => $"Reconnecting on timer. Attempt: {_reconnectsCount}");
            _reconnectsCount++;
            Connect();
        }
    }

    private void OnSetupUnanswered()
    {
        Log.Warn("Connection lost: the server doesn't answer");
        OnServerSilent();
    }

    private void OnServerSilent()
    {
        lock (_lock)
        {
            // A late report about a connection that has already ended is ignored.
            if (IsOnline)
                GiveUp();
        }
    }

    // Goes offline before it tells the others, so that they can connect again at once.
    private void GiveUp()
    {
        GoOffline(false);
        ConnectionLost?.Invoke();
    }

    private void OnConnectionSuccessful()
    {
        lock (_lock)
        {
            LogCall();
            if (_currentConnectionState.ProcessConnectionSuccessful() != ProcessConnectionStateResult.FireEvent)
                return;
            // The timer starts before the listeners are told, because one of them may call
            // StartPingController at once, which stops it. The other way round it would run on and
            // end a good connection.
            StartTimer(OnSetupUnanswered, _settings.SetupTimeoutMs);
            ConnectionSuccessful?.Invoke();
        }
    }

    private void OnConnectionFailed()
    {
        lock (_lock)
        {
            LogCall();
            AnalyticsWrapper.LogEventWithParameters("UnableToConnect", "server", CurrentAddress?.First ?? "unknown");
            _currentConnectionState.ProcessConnectionFailed();
        }
    }

    /// <summary>
    /// Doesn't raise ConnectionLost itself: the state decides what follows, and listeners hear of a
    /// loss only through GiveUp.
    /// </summary>
    private void OnConnectionLost()
    {
        lock (_lock)
        {
            LogCall();
            Downloader.PingGoogle();
            _currentConnectionState.ProcessConnectionLost();
        }
    }

    private void OnDisconnected()
    {
        lock (_lock)
        {
            LogCall();
            // The state reacts first, so listeners to Disconnected already see the state that
            // follows.
            _currentConnectionState.ProcessDisconnected();
            Disconnected?.Invoke();
        }
    }

    private void LogCall([System.Runtime.CompilerServices.CallerMemberName] string caller = "") =>
        Log.Info(() => $"Calling {caller} on {_currentConnectionState.GetType().Name} state");
}
