namespace Voxmoor.Tools.Performance;

/// <summary>The profiler in force. Every timed operation runs through <see cref="Invoke"/>.</summary>
public partial class FrameProfiler
{
    protected static readonly IVxmrFrameProfiler Disabled = new DisabledFrameProfiler();

    public static IVxmrFrameProfiler Instance { get; protected set; } = Disabled;

    public static bool ProfilerEnabled => Instance != Disabled;

    public static void Invoke(Action? action, Func<string>? name, long? inQueueFromTicks) =>
        Instance.Invoke(action, name, inQueueFromTicks);

    public static long DurationTicks(long beforeUpdate) => CurrentFrame.NowTicks - beforeUpdate;

    public static float DurationMillis(long beforeUpdate) => DurationTicks(beforeUpdate) / 10_000f;
}
