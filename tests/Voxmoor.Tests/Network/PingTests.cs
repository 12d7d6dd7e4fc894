/*
 * Tests PingController without a server: the test plays the answering side, by reporting received
 * events or by passing ping answers to the dispatcher that the controller was given. Time is real,
 * so frames must run for intervals to pass, and the expected values are ranges.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Network;
using Voxmoor.Core.Tasks;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Network.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Network;

public sealed class PingTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();
    private readonly SignalBus _signals = new();
    private readonly SetupProtocolSettings _settings = new();
    private readonly ProcessEventService _dispatcher;
    private readonly PingController _pings;

    public PingTests()
    {
        // The signal bus gets its executor before the dispatcher and the controller are built on
        // it.
        _signals.Initialize(new MainThreadExecutor());
        _dispatcher = new ProcessEventService(new CoordinatesOffsetService(), _signals);
        _pings = new PingController(_mainThread, _dispatcher, _settings, new TimeController(_mainThread), _signals);
    }

    public void Dispose()
    {
        _pings.Release();
        _log.Dispose();
    }

    [Fact]
    public void AnySignOfLifeKeepsTheConnectionAndSilenceEndsItOnce()
    {
        int sent = 0, losses = 0;
        _pings.PingAction += _ => Interlocked.Increment(ref sent);
        _pings.ConnectionLost += () => losses++;
        _settings.Initialize(new pProtocolSettings { PingIntervalSec = 1, KeepAliveTimeoutSec = 1 });
        _pings.StartAndSyncTime();
        // Starting sends ten pings at once, before any frame has run.
        Assert.Equal(10, sent);
        // Sixteen rounds of 100 ms exceed the time-out of one second, so only the reported events
        // keep the connection alive.
        for (var i = 0; i < 16; i++)
        {
            _mainThread.Run(100);
            _pings.UpdateEventReceivedTime();
        }

        // In some 1.6 seconds an interval of one second adds at least one ping to the ten; the
        // rest is leeway for slow machines.
        Assert.InRange(sent, 11, 13);
        Assert.Equal(0, losses);
        _mainThread.WaitFor(() => losses > 0, "the loss", 3);
        // Keeps the frames going after the loss, so that a second report would be counted.
        _mainThread.Run(700);
        Assert.Equal(1, losses);
    }

    [Fact]
    public void ASlowAnswerIsABadConnection()
    {
        var states = new List<bool>();
        _signals.Subscribe<BadConnectionStateChangedSignal>(signal => states.Add(signal.State));
        foreach (var roundTrip in (int[])[790, 900])
        {
            _dispatcher.ProcessPingEvent(new PingEvent(
                new pPingEvent { ClientTime = TimeController.GetCurrentMilliseconds() - roundTrip }));
        }

        _mainThread.WaitFor(() => states.Count == 2, "both states");
        Assert.Equal([false, true], states);
        // The average of 790 and 900 is 845; the upper bound allows for milliseconds that pass
        // while the answers are made.
        Assert.InRange(_pings.GetAveragePing(), 845, 860);
    }
}
