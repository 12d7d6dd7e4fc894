/*
 * Keeps the game clock from an estimate of the server's time and drives the work done per tick.
 * Pings arrive through SyncTimeAndOffset, which trusts the one with the shortest round trip. On
 * each engine update StepPlayer runs the player's physics, then MoveOn advances Ticks, and only if
 * they changed do Tick and the custom periods follow. The clock starts paused, so nothing ticks
 * before SetPaused(false).
 */
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Tools.Performance;

namespace Voxmoor.Controller;

public class TimeController : ITimeController
{
    /// <summary>
    /// Tied to TickPerSecond: 1000 / 50 = 20, so the two must change together.
    /// </summary>
    public const int MillisecondsPerTick = 50;
    public const int TickPerSecond = 20;
    public const int MillisecondsInSecond = 1000;
    public const int MaxTicksPerFrame = 4;

    // Ticks of the day.
    public const int DayLength = 24000;
    public const int DayStart = 0;
    public const int EveningStart = 12000;
    public const int EveningMiddle = 12900;
    public const int NightStart = 13800;
    public const int Night = 15600;
    public const int NightEnd = 20400;
    public const int MorningStart = 22200;
    public const int MorningMiddle = 23101;

    private readonly IndexedDictionary<int, List<Action>> _tickCustomSubscribers = new();
    private readonly IEngineEventService _eventService;

    // Pings are processed in the background. The lock keeps the main thread from seeing half a synchronisation.
    private readonly Lock _lock = new();
    /// <summary>
    /// Counts down only for pings that carry a round-trip time; at 0 the server time is no longer
    /// adjusted.
    /// </summary>
    private int _remainingSyncLoops = Constants.RoundTripRequestsCountForTimeSync;
    private long _smallestRoundTripMilliseconds = long.MaxValue;
    private long _ticksOffset;
    private long _ticks;

    private bool _isPaused = true;
    /// <summary>
    /// The server tick up to which the player's physics has been served; it is counted without the
    /// offset of the day.
    /// </summary>
    private long _playerTicks;

    public TimeController(IEngineEventService eventService)
    {
        _eventService = eventService;
        _eventService.Update += EventServiceOnUpdate;
    }

    public event Action<bool>? Paused;
    public event Action? Tick;
    public event Action? PlayerPhysicsTick;

    /// <summary>A steady wall clock in milliseconds; it only measures spans of time.</summary>
    public static long GetCurrentMilliseconds() => CurrentFrame.NowTicks / TimeSpan.TicksPerMillisecond;

    public static long GetUnixTimeNowMilliseconds => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public long Ticks
    {
        get
        {
            lock (_lock)
                return _ticks;
        }
    }

    public virtual long ServerTimeMilliseconds => ServerTime.Now;

    public long ServerTicks => ServerTimeMilliseconds / MillisecondsPerTick;

    /// <summary>
    /// The remainder stays below 24000 and fits an int: 50000 ticks give 2000.
    /// </summary>
    public int DayTicks => (int)(Ticks % DayLength);

    public TimeDate Now => new((uint)DayTicks);

    public bool IsDay => DayTicks is >= DayStart and < EveningStart;
    /// <summary>
    /// Overlaps with IsNight: at 14000 both are true, since NightStart (13800) comes before Night
    /// (15600).
    /// </summary>
    public bool IsSunSet => DayTicks is >= EveningStart and < Night;
    public bool IsNight => DayTicks is >= NightStart and < MorningStart;
    /// <summary>
    /// Overlaps with IsNight as well, from 20400 up to 22200.
    /// </summary>
    public bool IsSunRise => DayTicks is >= NightEnd and < DayLength;

    public void SetPaused(bool isPaused)
    {
        if (_isPaused == isPaused)
            return;
        _isPaused = isPaused;
        Paused?.Invoke(isPaused);
    }

    public void EnableTimeSync()
    {
        lock (_lock)
        {
            // Forgets the best round trip, so that the next pings can set the clock even if they
            // are slower than earlier ones.
            _smallestRoundTripMilliseconds = long.MaxValue;
            _remainingSyncLoops = Constants.RoundTripRequestsCountForTimeSync;
        }
    }

    public void SyncTimeAndOffset(PingEvent pingEvent)
    {
        lock (_lock)
        {
            // Taken from every ping, also when no sync rounds are left; MoveOn applies it on the
            // next update.
            _ticksOffset = pingEvent.TicksOffset;
            if (_remainingSyncLoops < 1 || pingEvent.RoundTripTime is not { } roundTrip)
                return;
            _remainingSyncLoops--;
            if (roundTrip >= _smallestRoundTripMilliseconds)
                return;
            _smallestRoundTripMilliseconds = roundTrip;
            if (pingEvent.ServerTime < 1)
                return;
            // The answer took about half the round trip to get here: server time 10000 with a
            // round trip of 80 gives 10040.
            ServerTime.Update(pingEvent.ServerTime + roundTrip / 2);
            // Set at once, because MoveOn doesn't run while the clock is paused.
            _ticks = _ticksOffset + ServerTicks;
        }
    }

    public void SubscribeToTicksCustom(Action action, int period)
    {
        if (period < 1)
            throw new ArgumentException("Period argument should be greater than 0.");
        // Actions with the same period share a list; one that is added twice is called twice.
        if (_tickCustomSubscribers.TryGetValue(period, out var actions))
            actions.Add(action);
        else
            _tickCustomSubscribers.Add(period, [action]);
    }

    public void UnsubscribeFromTicksCustom(Action action, int period)
    {
        if (_tickCustomSubscribers.TryGetValue(period, out var actions))
        {
            actions.Remove(action);
        }
        else
        {
            // With no list for the given period, the action is removed from every list, with all
            // its entries. The branch above removes a single entry.
            foreach (var others in _tickCustomSubscribers.Values)
                others.RemoveAll(other => other == action);
        }
    }

    public IList<IReleasable> Release()
    {
        Tick = null;
        _tickCustomSubscribers.Clear();
        // Without this the event service would go on calling, and holding, a released controller.
        _eventService.Update -= EventServiceOnUpdate;
        return [];
    }

    private void EventServiceOnUpdate()
    {
        if (_isPaused)
            return;
        StepPlayer();
        if (!MoveOn())
            return;
        FrameProfiler.Invoke(Tick, null, null);
        ServeCustomPeriods(Ticks);
    }

    // Steps beyond the limit are dropped: a slow frame must not be followed by a burst.
    private void StepPlayer()
    {
        if (PlayerPhysicsTick is not { } step)
            return;
        var serverTicks = ServerTicks;
        // Ten ticks behind gives 4 steps and drops 6, as _playerTicks jumps to the present tick.
        // If the server time was set back, the difference is negative and no step runs.
        var steps = Math.Min(serverTicks - _playerTicks, MaxTicksPerFrame);
        _playerTicks = serverTicks;
        for (var i = 0; i < steps; i++)
        {
            // The lambda needs its own copy, since all rounds of a for loop share one variable.
            var index = i;
            FrameProfiler.Invoke(step, FrameProfiler.ProfilerEnabled ? () => $"PlayerPhysicsTick {index}" : null, null);
        }
    }

    private bool MoveOn()
    {
        lock (_lock)
        {
            // The new value may be several ticks ahead, or behind after a sync; any difference
            // counts as one move.
            var ticks = _ticksOffset + ServerTicks;
            if (ticks == _ticks)
                return false;
            _ticks = ticks;
            return true;
        }
    }

    private void ServeCustomPeriods(long ticks)
    {
        for (var i = 0; i < _tickCustomSubscribers.Count; i++)
        {
            // A period of 20 is served at ticks such as 40 and 60, counted from tick 0 and not
            // from the time of subscribing.
            if (ticks % _tickCustomSubscribers.Keys[i] != 0)
                continue;
            var actions = _tickCustomSubscribers.Values[i];
            // Loops by index, since an action that subscribes or unsubscribes while it runs would
            // make a foreach throw.
            for (var j = 0; j < actions.Count; j++)
                FrameProfiler.Invoke(actions[j], null, null);
        }
    }
}
