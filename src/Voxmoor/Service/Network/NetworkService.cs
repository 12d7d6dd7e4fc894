/*
 * Owns one connection to the server, from the TCP connect and TLS handshake to the closing of the
 * socket. Connect blocks until the handshake is done, raises ConnectionSuccessful and only then
 * starts the reader and the writer, which share the TLS stream. Their failures meet in
 * OnConnectionLost, which reports one loss and leaves the closing to Disconnect. A closed instance
 * stays closed, since neither _isClosed nor the cancellation source is ever reset, so a new
 * connection needs a new instance.
 */
using System.Net.Security;
using System.Net.Sockets;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Event;

namespace Voxmoor.Service.Network;

public sealed class NetworkService : INetworkService
{
    private const string ReceivedText = "received";
    private const string ProcessingText = "processing";
    private const int LastWordsMs = 500;

    private static readonly Log Log = LogGroup.Network.GetLogger();
    private static readonly Log EventLog = LogGroup.Event.GetLogger();

    private readonly NetworkSettings _settings;
    private readonly SSLValidator _certificateValidator;
    private readonly INetworkReader _networkReader;
    private readonly INetworkWriter _networkWriter;
    private readonly CancellationTokenSource _connectionTask = new();
    /// <summary>
    /// Guards _isClosed and the changes to IsConnected, so that Close and the last steps of Connect
    /// cannot overlap when they run on different threads.
    /// </summary>
    private readonly Lock _lock = new();
    private TcpClient? _tcpClient;
    private SslStream? _sslStream;
    private bool _isClosed;
    private Action? _connectionLost;

    public NetworkService(
        NetworkSettings settings,
        SSLValidator certificateValidator,
        INetworkReader networkReader,
        INetworkWriter networkWriter)
    {
        _settings = settings;
        _certificateValidator = certificateValidator;
        _networkReader = networkReader;
        _networkWriter = networkWriter;
        _networkReader.EventReceived += OnEventReceived;
        _networkReader.EventProcessingStarted += OnEventProcessingStarted;
        _networkReader.IOFailed += OnConnectionLost;
        _networkWriter.IOFailed += OnWriteFailed;
    }

    public event Action? ConnectionSuccessful;
    public event Action? ConnectionFailed;
    public event Action<INetworkService>? Disconnected;
    public event Action<ProtoEvent>? EventReceived;

    /// <summary>
    /// The handlers sit in a plain field because both a loss and StopIO empty it. A subscriber
    /// therefore hears of one loss at most and must subscribe again to hear of another.
    /// </summary>
    public event Action? ConnectionLost
    {
        add => _connectionLost += value;
        remove => _connectionLost -= value;
    }

    /// <summary>
    /// Stays true after a loss until Close runs, so it says that the connection was opened and not
    /// yet closed, not that the server still answers.
    /// </summary>
    public bool IsConnected { get; private set; }

    /// <summary>
    /// Gives -1 when there is no socket: before Connect, or once it is closed. The log lines read
    /// it from several threads, so a socket that is disposed meanwhile must not throw.
    /// </summary>
    public long SocketHandle
    {
        get
        {
            try
            {
                return _tcpClient?.Client?.Handle ?? -1;
            }
            catch (ObjectDisposedException)
            {
                return -1;
            }
        }
    }

    public void Connect(string host, int port)
    {
        try
        {
            Log.Info(() => $"Connecting to: {host}:{port} using {nameof(NetworkService)}");
            ArgumentException.ThrowIfNullOrEmpty(host);
            // GetResult rethrows the first exception itself instead of an AggregateException, and
            // the type test in the catch block depends on that.
            OpenStream(host, port).GetAwaiter().GetResult();
        }
        catch (Exception e)
        {
            // Only Close cancels _connectionTask, so a Disconnect during the attempt is logged as
            // cancelled, while a timeout arrives as a TimeoutException and counts as failed.
            var outcome = e is OperationCanceledException && _connectionTask.IsCancellationRequested ? "task was cancelled" : "attempt failed";
            if (string.IsNullOrEmpty(host))
                Log.Warn($"Connection over {nameof(NetworkService)} exception: {e}");
            else
                Log.Info(() => $"Connection {outcome}: {e.Message} {e.GetType().Name} {nameof(NetworkService)}");
            Close();
            ConnectionFailed?.Invoke();
            return;
        }

        // Disconnect may have run on another thread after the handshake ended. The attempt then
        // counts as failed although the stream was opened.
        lock (_lock)
            IsConnected = !_isClosed;
        if (!IsConnected)
        {
            ConnectionFailed?.Invoke();
            return;
        }

        // The threads start last: nothing can be received or lost before everybody knows of the connection.
        ConnectionSuccessful?.Invoke();
        // Looks again because a ConnectionSuccessful handler may itself have called Disconnect.
        // Close sets its flag under the same lock, so the threads do not start on a connection
        // already marked closed.
        lock (_lock)
        {
            if (_isClosed)
                return;
            _networkReader.Start(_sslStream!);
            _networkWriter.Start(_sslStream!);
        }
    }

    /// <summary>
    /// Drops the action silently while not connected. A ConnectionSuccessful handler may already
    /// send: the writer queues the action and writes it once its thread starts.
    /// </summary>
    public void SendAction(ProtoAction protoAction)
    {
        if (!IsConnected)
            return;
        Loggers.Actions.Write(LevelOf(protoAction.IsSpam), () => $"[Send action:{protoAction}] Socket:{SocketHandle}");
        _networkWriter.Send(protoAction);
    }

    public void StopIO()
    {
        Log.Info(() => $"NetworkService - StopIO. _sslStream == null: {_sslStream == null}");
        // Comes before the two stops, so that errors caused by ending the connection on purpose
        // are not reported as a loss.
        Interlocked.Exchange(ref _connectionLost, null);
        _networkReader.Stop();
        _networkWriter.Stop();
    }

    /// <summary>
    /// Threads are told to stop before the socket goes, so that the errors which closing provokes
    /// find no ConnectionLost handler. A repeated call closes nothing more but raises Disconnected
    /// again.
    /// </summary>
    public void Disconnect()
    {
        Log.Info(() => $"NetworkService.Disconnect [IsConnected: {IsConnected}]");
        StopIO();
        Close();
        Disconnected?.Invoke(this);
    }

    /// <summary>
    /// Awaits with ConfigureAwait(false) because Connect blocks its thread; a continuation that had
    /// to return to that thread would wait for ever.
    /// </summary>
    private async Task OpenStream(string host, int port)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(_connectionTask.Token);
        // One limit covers both steps: with the default of 10,000 ms, a TCP connect that takes
        // 7,000 leaves 3,000 for the handshake.
        limit.CancelAfter(_settings.ConnectTimeoutMs);
        try
        {
            var client = new TcpClient
            {
                NoDelay = true,
                ReceiveTimeout = _settings.ReceiveTimeoutMs,
                SendTimeout = _settings.SendTimeoutMs,
                LingerState = new LingerOption(true, 1),
            };
            // Stored before connecting, so that Close can release the socket of a failed or
            // cancelled attempt too.
            _tcpClient = client;
            await client.ConnectAsync(host, port, limit.Token).ConfigureAwait(false);
            Log.Info(() => $"TCP socket created: {SocketHandle}");
            // The true leaves the inner stream open when the TLS stream is disposed; Close ends
            // the socket by itself.
            _sslStream = new SslStream(client.GetStream(), true);
            await _sslStream.AuthenticateAsClientAsync(
                new SslClientAuthenticationOptions
                {
                    TargetHost = host,
                    RemoteCertificateValidationCallback = _certificateValidator.ValidateServerCertificate,
                },
                limit.Token).ConfigureAwait(false);
        }
        catch (OperationCanceledException) when (!_connectionTask.IsCancellationRequested)
        {
            // Reached only when the time ran out. A cancellation by Close passes the filter by and
            // stays an OperationCanceledException.
            throw new TimeoutException(
                $"Failed to connect to {host}:{port} {nameof(NetworkService)} in {_settings.ConnectTimeoutMs} millis");
        }
    }

    /// <summary>
    /// Does its work once, however many callers there are: the flag is set under the lock, the
    /// slower closing happens outside it.
    /// </summary>
    private void Close()
    {
        lock (_lock)
        {
            if (_isClosed)
                return;
            _isClosed = true;
            IsConnected = false;
        }

        // Ends a Connect that still waits on another thread.
        _connectionTask.Cancel();
        // The socket first: that wakes a thread which waits in the stream.
        _tcpClient?.Close();
        _sslStream?.Dispose();
        Log.Info(() => "TCP socket closed");
    }

    private void OnEventReceived(ProtoEvent protoEvent)
    {
        LogEvent(ReceivedText, protoEvent);
        EventReceived?.Invoke(protoEvent);
    }

    private void OnEventProcessingStarted(ProtoEvent protoEvent) => LogEvent(ProcessingText, protoEvent);

    private void LogEvent(string what, ProtoEvent protoEvent) => EventLog.Write(
        LevelOf(protoEvent.IsSpam),
        () => $"[Proto event {what}: {protoEvent}] Socket:{SocketHandle} thread: {System.Environment.CurrentManagedThreadId}");

    // A server that says why it hangs up breaks the next write first. The reader gets a moment to read the reason.
    private void OnWriteFailed(Exception error)
    {
        // Sleeps on the writer's thread. If the reader fails within these 500 ms, its error is the
        // one reported and this one is ignored.
        Thread.Sleep(LastWordsMs);
        OnConnectionLost(error);
    }

    // Reader and writer may fail together; only the first one reports.
    private void OnConnectionLost(Exception error)
    {
        // The exchange is atomic, so of two threads only one gets the handlers. Null means that
        // the loss was reported, that StopIO ran or that nobody subscribed.
        if (Interlocked.Exchange(ref _connectionLost, null) is not { } connectionLost)
            return;
        // The TLS stream hands a socket's error on inside one of its own.
        if ((error as SocketException ?? error.InnerException as SocketException) is { } socketError)
            LogSocketError(socketError);
        // An AggregateException counts as ordinary if any error in it is: one that holds an
        // IOException and an InvalidOperationException is not logged as an error.
        Log.ErrOrWarn(!IsOrdinary(error), $"NetworkFailed. \n {error}");
        connectionLost();
    }

    private static void LogSocketError(SocketException error)
    {
        Log.Warn($"ex.ErrorCode {error.ErrorCode} socket code: {error.SocketErrorCode}");
        if (error.SocketErrorCode == SocketError.AddressFamilyNotSupported)
            Log.Error("An address incompatible with the requested protocol was used", error);
    }

    // Networks fail every day. Anything else may be a fault of the client or the server.
    private static bool IsOrdinary(Exception error) => error switch
    {
        SocketException or IOException or TimeoutException or ObjectDisposedException => true,
        AggregateException several => several.InnerExceptions.Any(IsOrdinary),
        _ => false,
    };

    private static Log.Level LevelOf(bool isSpam) => isSpam ? Log.Level.Debug : Log.Level.Info;
}
