using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>The time that something takes, by the room's clock. Without an end nothing is going on.</summary>
internal readonly record struct TickSpan(long Start, long End)
{
    public bool IsSet => End > 0;

    /// <param name="start">The tick from which the record counts.</param>
    public static TickSpan Of(pTimer? timer, long start) => timer == null ? default : new TickSpan(timer.StartTime + start, timer.EndTime + start);

    public pTimer? ToMessage(long start) => IsSet ? new pTimer { StartTime = Start - start, EndTime = End - start } : null;
}
