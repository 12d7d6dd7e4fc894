using System.Diagnostics;

namespace Voxmoor.LocalServer.Common;

/// <summary>The server's time in milliseconds, and by it the time of one map, which stands still while nobody is there.</summary>
internal sealed class Clock
{
    public const int TicksPerDay = 24000;

    /// <summary>A day of those who play.</summary>
    public const long Day = 24L * 60 * 60 * 1000;

    private static readonly long Started = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
    private static readonly Stopwatch Passed = Stopwatch.StartNew();

    private long? _stoppedAt = Now;

    public Clock(int timeOfDay) => TicksOffset = timeOfDay - (_stoppedAt!.Value / 50 % TicksPerDay);

    /// <summary>In Unix time. Only runs forward: when the computer's date is corrected, players go on walking and fighting.</summary>
    public static long Now => Started + Passed.ElapsedMilliseconds;

    /// <summary>By this and the server's time, clients know the ticks of their map.</summary>
    public long TicksOffset { get; private set; }

    public long Ticks => TicksOffset + ((_stoppedAt ?? Now) / 50);

    public int TimeOfDay => (int)(Ticks % TicksPerDay);

    /// <summary>Dark enough for what shuns the light.</summary>
    public bool IsNight => TimeOfDay is > 13200 and < 22800;

    public void Start()
    {
        if (_stoppedAt is not { } stoppedAt)
            return;
        TicksOffset -= (Now / 50) - (stoppedAt / 50);
        _stoppedAt = null;
    }

    public void Stop() => _stoppedAt ??= Now;

    public void Skip(int ticks) => TicksOffset += ticks;

    /// <summary>Moves on to the next time when the day is so many ticks old.</summary>
    public void SkipTo(int timeOfDay) => Skip((timeOfDay - TimeOfDay + TicksPerDay) % TicksPerDay);

    public void SkipToMorning() => SkipTo(0);
}
