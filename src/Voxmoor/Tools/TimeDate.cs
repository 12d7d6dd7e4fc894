/*
 * Wraps a running count of ticks in which 0 is 06:00 on the first day. Comparison, equality and
 * addition work on the whole count, so the same hour on two days differs; ToTime, and through it
 * Normalized, drop the day. Clock times are shifted by six hours on the way in and on the way out.
 */
using System.Globalization;

namespace Voxmoor.Tools;

/// <summary>A moment in game ticks. A day has 24,000 of them and starts at 06:00.</summary>
public readonly struct TimeDate : IEquatable<TimeDate>
{
    public const uint TicksPerDay = 24000;
    public const uint TicksPerHour = 1000;
    public const float TicksPerMinute = 16.666666f;
    public const float TicksPerSeconds = 0.27777776f;

    private readonly uint _ticks;

    public TimeDate(uint ticks) => _ticks = ticks;

    public TimeDate(int hours, int minutes, int seconds)
    {
        // The day starts at 06:00, hence the 6000: 12:00 gives 6000, and 05:00 gives −1000, which
        // RepeatIndex wraps to 23000. The result always lies within the first day.
        var ticks = minutes * TicksPerMinute + hours * (float)TicksPerHour + seconds * TicksPerSeconds - 6000;
        _ticks = (uint)Tools.RepeatIndex((long)ticks, TicksPerDay);
    }

    public uint Ticks => _ticks;

    /// <summary>The time of day as a fraction of the day.</summary>
    public float Normalized => ToTime() / (float)TicksPerDay;

    /// <summary>
    /// Counted from 06:00, not midnight: 30000 ticks give 6000, which is noon.
    /// </summary>
    public uint ToTime() => _ticks % TicksPerDay;

    public static bool operator <(TimeDate a, TimeDate b) => a._ticks < b._ticks;
    public static bool operator >(TimeDate a, TimeDate b) => a._ticks > b._ticks;
    public static bool operator <=(TimeDate a, TimeDate b) => a._ticks <= b._ticks;
    public static bool operator >=(TimeDate a, TimeDate b) => a._ticks >= b._ticks;
    public static bool operator ==(TimeDate a, TimeDate b) => a._ticks == b._ticks;
    public static bool operator !=(TimeDate a, TimeDate b) => a._ticks != b._ticks;
    public static TimeDate operator +(TimeDate a, TimeDate b) => new(a._ticks + b._ticks);

    /// <summary>The time of day on the calendar's first day.</summary>
    public static explicit operator DateTime(TimeDate time)
    {
        // A tick is 3.6 game seconds, turned here into DateTime's units of 100 ns: 6000 ticks
        // become six hours, and with the six added below, 12:00.
        var sinceSix = (long)(time._ticks * 3.6f * 1000f * 1000f * 10f);
        return new DateTime(Tools.RepeatIndex(sinceSix + 6 * TimeSpan.TicksPerHour, TimeSpan.TicksPerDay));
    }

    public bool Equals(TimeDate other) => this == other;
    public override bool Equals(object? obj) => obj is TimeDate other && this == other;
    public override int GetHashCode() => (int)_ticks;

    public override string ToString() =>
        $"TimeDate: ticks = {_ticks}, time = {((DateTime)this).ToString(CultureInfo.CurrentCulture)}";
}
