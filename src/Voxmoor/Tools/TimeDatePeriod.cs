namespace Voxmoor.Tools;

/// <summary>A span of game time: absolute, or a time of day that returns every day and may run past its end.</summary>
public readonly struct TimeDatePeriod : IEquatable<TimeDatePeriod>
{
    private readonly bool _ignoreDate;
    private readonly TimeDate _start;
    private readonly TimeDate _stop;

    /// <param name="ignoreDate">A time of day instead of an absolute span.</param>
    public TimeDatePeriod(TimeDate start, TimeDate stop, bool ignoreDate)
    {
        if (!ignoreDate && stop < start)
            throw new ArgumentException("Start is greater than stop");
        _ignoreDate = ignoreDate;
        _start = start;
        _stop = stop;
    }

    public TimeDate Start => _start;
    public TimeDate Stop => _stop;

    public bool Contains(TimeDate timeDate)
    {
        var (start, stop, time) = Measure(timeDate);
        return stop >= start ? start <= time && time <= stop : time >= start || time <= stop;
    }

    /// <summary>How far the span has passed: 0 before it, 1 after it.</summary>
    public float InverseLerp(TimeDate dateTime)
    {
        var (start, stop, time) = Measure(dateTime);
        if (stop < start)
        {
            // Runs past the end of the day: count the next morning's hours on.
            if (time <= stop)
                time += TimeDate.TicksPerDay;
            stop += TimeDate.TicksPerDay;
        }

        return time < start ? 0 : time >= stop ? 1 : (time - start) / (float)(stop - start);
    }

    public static TimeDatePeriod operator +(TimeDatePeriod a, TimeDatePeriod b)
    {
        if (a._ignoreDate != b._ignoreDate)
            throw new ArgumentException("Time periods of different types");
        var start = a._start < b._start ? a._start : b._start;
        var stop = a._stop > b._stop ? a._stop : b._stop;
        return new TimeDatePeriod(start, stop, a._ignoreDate);
    }

    public static bool operator ==(TimeDatePeriod a, TimeDatePeriod b) => a.Equals(b);
    public static bool operator !=(TimeDatePeriod a, TimeDatePeriod b) => !a.Equals(b);

    public bool Equals(TimeDatePeriod other) => _start == other._start && _stop == other._stop;
    public override bool Equals(object? obj) => obj is TimeDatePeriod other && Equals(other);
    public override int GetHashCode() => (int)(_stop.Ticks ^ (_start.Ticks << 16));
    public override string ToString() => $"TimeDate: start {_start}, end {_stop}";

    private (uint Start, uint Stop, uint Time) Measure(TimeDate time) => _ignoreDate
        ? (_start.ToTime(), _stop.ToTime(), time.ToTime())
        : (_start.Ticks, _stop.Ticks, time.Ticks);
}
