/*
 * Measures the connection to the server and notices when it has gone silent. A timer runs
 * CheckPing every 300 ms between StartAndSyncTime and Stop; it either declares the connection lost
 * or sends the next ping through PingAction. Answers come back through Process, which feeds the
 * time sync, the average and the bad-connection signal. In between, a handler on every engine
 * frame watches for an overdue answer and records the longest frame, so that a stuttering client
 * isn't taken for a slow network. Timestamps are shared between threads, so they go through
 * Interlocked, and the queue of round trips has its own lock.
 */
using GameEngine.Diagnostics;
using GameEngine.Timing;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Options;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Network.Navigation;
using Zorv.Signal;

namespace Voxmoor.Controller.Network;

public sealed class PingController : IPingController
{
    public const int BadConnectionHalfPingTime = Constants.BadConnectionPingTime / 2;
    public const int MillisecondsPerMinute = 60_000;
    public const int TimerPeriod = 300;

    private const int KeptPings = 50;

    private readonly IEngineEventService _eventService;
    private readonly IProcessEventService _processEventService;
    private readonly ISetupProtocolSettings _settings;
    private readonly ITimeController _timeController;
    private readonly SignalBus _signals;
    private readonly CircularQueue<int> _lastPings = new(KeptPings);
    private readonly Timer _timer;

    private long _lastEventReceivedTime;
    private long _lastPingSendTime;
    private long _lastUserActivityTime;
    /// <summary>
    /// In milliseconds, gathered only while an answer is awaited and set back to 0 when one
    /// arrives.
    /// </summary>
    private int _longestFrameDuringPingRoundtrip;
    private volatile bool _waitingPingEvent;
    /// <summary>
    /// An int rather than a bool so that Interlocked.Exchange can switch it: only the caller that
    /// really changes it subscribes to or leaves the frame event.
    /// </summary>
    private int _isStarted;

    public PingController(
        IEngineEventService eventService,
        IProcessEventService processEventService,
        ISetupProtocolSettings settings,
        ITimeController timeController,
        SignalBus signals)
    {
        _eventService = eventService;
        _processEventService = processEventService;
        _settings = settings;
        _timeController = timeController;
        _signals = signals;
        _timer = Guard.Timer(CheckPing);
        _processEventService.PingReceived += Process;
        // Handed over as a function, since no round trip has been measured yet at this point.
        ProblemReportData.AddHeader(() => $"Average Ping = {GetAveragePing()}");
    }

    public event Action? ConnectionLost;
    public event Action<bool>? PingAction;

    private static long Now => TimeController.GetCurrentMilliseconds();

    public float GetAveragePing()
    {
        lock (_lastPings)
        {
            float sum = 0;
            for (var i = 0; i < _lastPings.Count; i++)
                sum += _lastPings[i];
            // With no pings kept this is 0f / 0, which gives NaN rather than an exception.
            return sum / _lastPings.Count;
        }
    }

    public bool IsUserIdle() => IsUserIdle(_settings.MaxIdleTimeInMilliseconds);

    /// <param name="idleTimeInMilliseconds">0 is never idle.</param>
    public bool IsUserIdle(long idleTimeInMilliseconds) => idleTimeInMilliseconds != 0 &&
        Now - Interlocked.Read(ref _lastUserActivityTime) >= idleTimeInMilliseconds;

    public void StartAndSyncTime()
    {
        _timeController.EnableTimeSync();
        for (var i = 0; i < Constants.RoundTripRequestsCountForTimeSync; i++)
            Ping();
        // The silence is counted from now. Without this, a time left over from an earlier
        // connection could exceed the keep-alive limit at the first tick.
        Interlocked.Exchange(ref _lastEventReceivedTime, Now);
        // A second start without a stop must not subscribe twice.
        if (Interlocked.Exchange(ref _isStarted, 1) == 0)
            _eventService.Update += EventServiceOnUpdate;
        _timer.Change(TimerPeriod, TimerPeriod);
    }

    public void Stop()
    {
        _timer.Change(Timeout.Infinite, Timeout.Infinite);
        if (Interlocked.Exchange(ref _isStarted, 0) == 1)
            _eventService.Update -= EventServiceOnUpdate;
    }

    public void UpdateEventReceivedTime() => Interlocked.Exchange(ref _lastEventReceivedTime, Now);

    public void UserActivity() => Interlocked.Exchange(ref _lastUserActivityTime, Now);

    /// <summary>A slow answer is the connection's fault only when the client itself ran smoothly.</summary>
    public bool CheckBadConnection(int roundTripMilliseconds) => roundTripMilliseconds > Constants.BadConnectionPingTime &&
        _longestFrameDuringPingRoundtrip < BadConnectionHalfPingTime;

    public IList<IReleasable> Release()
    {
        // The same lock as in Process and GetAveragePing, which may run on other threads.
        lock (_lastPings)
            _lastPings.Clear();
        _processEventService.PingReceived -= Process;
        // Stop still changes the timer, so it has to come before Dispose.
        Stop();
        _timer.Dispose();
        ConnectionLost = null;
        return [];
    }

    private void Ping()
    {
        var now = Now;
        Interlocked.Exchange(ref _lastPingSendTime, now);
        // Before it is sent: a near server may answer first, and the ping would seem unanswered until the next one.
        _waitingPingEvent = true;
        // Tells whether the user did something within the last minute: 59,999 ms ago still counts
        // as active, 60,000 ms doesn't.
        PingAction?.Invoke(now - Interlocked.Read(ref _lastUserActivityTime) < MillisecondsPerMinute);
    }

    private void CheckPing()
    {
        // A tick that was already under way when Stop was called ends here.
        if (_isStarted == 0)
            return;
        var now = Now;
        // A server that names no limit never counts as silent.
        var keepAlive = _settings.KeepAliveTimeoutInMilliseconds;
        if (keepAlive > 0 && now - Interlocked.Read(ref _lastEventReceivedTime) > keepAlive)
        {
            // Stopping first keeps later ticks from reporting the same loss again.
            Stop();
            Tasks.Root.ExecInMain(OnKeepAliveTimeout, immediate: true);
        }
        else if (now - Interlocked.Read(ref _lastPingSendTime) > _settings.PingIntervalInMilliseconds)
        {
            // Pings go out only on ticks, so they can be up to one period late: with an interval
            // of 1000 ms and ticks at 900 and 1200, the ping leaves at 1200.
            Ping();
        }
    }

    private void OnKeepAliveTimeout()
    {
        Loggers.Network.Warn("ConnectionLost: ping timeout");
        AnalyticsWrapper.LogEventWithParameters("ConnectionLost - ping timeout", "protocol", "TCP");
        ConnectionLost?.Invoke();
    }

    private void Process(PingEvent pingEvent)
    {
        _timeController.SyncTimeAndOffset(pingEvent);
        if (pingEvent.RoundTripTime is { } roundTrip)
        {
            lock (_lastPings)
                _lastPings.Enqueue(roundTrip);
            // Has to run before the longest frame is reset below, because the check reads it. A
            // good answer publishes false, which ends a bad state told earlier.
            OnBadConnectionStateChanged(CheckBadConnection(roundTrip));
        }

        _waitingPingEvent = false;
        _longestFrameDuringPingRoundtrip = 0;
    }

    // While an answer is overdue, the bad state is told again in every frame.
    private void EventServiceOnUpdate()
    {
        if (!_waitingPingEvent)
            return;
        // Seconds to whole milliseconds: a frame of 0.0167 s counts as 16.
        var frame = (int)(FrameTime.UnscaledDeltaTime * 1000);
        _longestFrameDuringPingRoundtrip = Math.Max(_longestFrameDuringPingRoundtrip, frame);
        if (Now - Interlocked.Read(ref _lastPingSendTime) > Constants.BadConnectionPingTime &&
            _longestFrameDuringPingRoundtrip < BadConnectionHalfPingTime)
        {
            OnBadConnectionStateChanged(true);
        }
    }

    private void OnBadConnectionStateChanged(bool state) => Tasks.Socket.ExecInMain(
        () => _signals.Publish(new BadConnectionStateChangedSignal(state)), immediate: true);
}
