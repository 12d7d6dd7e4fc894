using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Common;

/// <summary>The server's time in milliseconds, and the ticks that everybody counts by it.</summary>
internal sealed class Clock
{
    public const int TicksPerDay = 24000;

    /// <summary>A day of those who play.</summary>
    public const long Day = 24L * 60 * 60 * 1000;

    public Clock(int timeOfDay) => TicksOffset = timeOfDay - (Now / 50 % TicksPerDay);

    public long TicksOffset { get; private set; }

    public static long Now => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public long Ticks => TicksOffset + (Now / 50);

    public int TimeOfDay => (int)(Ticks % TicksPerDay);

    public void Skip(int ticks) => TicksOffset += ticks;

    /// <summary>Moves on to the next time when the day is so many ticks old.</summary>
    public void SkipTo(int timeOfDay) => Skip((timeOfDay - TimeOfDay + TicksPerDay) % TicksPerDay);

    public void SkipToMorning() => SkipTo(0);

    /// <summary>The answer to a ping, by which clients set their clocks.</summary>
    public pPingEvent Answer(long clientTime) => new() { ClientTime = clientTime, ServerTime = Now, TicksOffset = TicksOffset };

    /// <summary>Dark enough for what shuns the light.</summary>
    public bool IsNight => TimeOfDay is > 13200 and < 22800;
}
