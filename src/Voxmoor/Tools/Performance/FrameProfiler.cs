using Testables.Impl;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Signals.Configuration.Model;
using Zorv.Signal;

namespace Voxmoor.Tools.Performance;

/// <summary>
/// The profiler in force. Every timed operation runs through <see cref="Invoke"/>. The game configuration can switch
/// measuring on in a released client; it then starts measuring at every launch, until it's told otherwise.
/// </summary>
public class FrameProfiler
{
    private const long TicksPerMilli = TimeSpan.TicksPerMillisecond;

    protected static readonly IVxmrFrameProfiler Disabled = new DisabledFrameProfiler();

    private static IEngineEventService? _engineEventService;

    /// <summary>Measures whatever the configuration says.</summary>
    public static bool ForceEnabled { get; set; }

    public static IVxmrFrameProfiler Instance { get; private set; } = Disabled;

    public static bool ProfilerEnabled => Instance != Disabled;

    public static bool MemoryStatsEnabled => ProfilerEnabled || Constants.IsDevelopmentBuild;

    public static void Init(MySignals signals, IEngineEventService engineEventService)
    {
        signals.Subscribe<GameConfigurationUpdatedSignal>(signal => Update(signal.Service.Configuration.ProfilerConfiguration, false));
        _engineEventService = engineEventService;
        if (Prefs.FrameProfilerEnabled.Value || ForceEnabled)
            Update(new ProfilerConfig { Enabled = true }, true);
    }

    public static void Update(ProfilerConfig? profilerConfig, bool force)
    {
        if (ForceEnabled && !force)
            return;
        UpdateProfiler(profilerConfig is { Enabled: true });
        if (profilerConfig == null)
            return;
        // A limit of 0 would make every frame a slow one.
        if (profilerConfig.SlowMainThreadQueueMillis > 0)
            Prefs.SlowMainThreadTaskQueueTicks.Value = profilerConfig.SlowMainThreadQueueMillis * TicksPerMilli;
        if (profilerConfig.AnrFrameDurationMillis > 0)
            Prefs.ANRFrameDurationTicks.Value = profilerConfig.AnrFrameDurationMillis * TicksPerMilli;
        if (profilerConfig.SlowFrameDurationMillis > 0)
            Prefs.SlowFrameDurationTicks.Value = profilerConfig.SlowFrameDurationMillis * TicksPerMilli;
    }

    public static void UpdateProfiler(bool enable)
    {
        if (enable == ProfilerEnabled)
            return;
        Use(enable ? new EnabledFrameProfiler() : null);
        (Instance as EnabledFrameProfiler)?.StartWatching();
        Prefs.FrameProfilerEnabled.Value = enable;
        if (MemoryStatsEnabled)
            MemoryStats.Init();
        else
            MemoryStats.Dispose();
        Log.Warn($"Frame profiler {(enable ? "enabled" : "disabled")}; MemoryStatsEnabled: {MemoryStatsEnabled}");
    }

    /// <summary>Tells a profiler of every stage and operation from now on; none stops that.</summary>
    public static void Use(IVxmrFrameProfiler? profiler)
    {
        Instance = profiler ?? Disabled;
        PlayerLoopUtils.SetupPlayerLoop(ProfilerEnabled);
        if (_engineEventService != null)
            _engineEventService.FrameProfiler = Instance;
    }

    public static void Invoke(Action? action, Func<string>? name, long? inQueueFromTicks) =>
        Instance.Invoke(action, name, inQueueFromTicks);

    /// <summary>Measures an operation on any thread.</summary>
    /// <param name="ifSlow">Only logs it when it took more than 10 ms.</param>
    public static void InvokeAndLog(Action action, Func<string> name, bool ifSlow)
    {
        if (!ProfilerEnabled)
        {
            action();
            return;
        }

        var start = CurrentFrame.NowTicks;
        action();
        var duration = DurationMillis(start);
        var frame = CurrentFrame.DurationMillis;
        if (!ifSlow || duration > 10)
        {
            Loggers.Important.Info(() =>
                $"Perf. {name()} => {duration} thread@{Environment.CurrentManagedThreadId} {DurationInfo(duration, frame)}");
        }
    }

    public static long DurationTicks(long beforeUpdate) => CurrentFrame.NowTicks - beforeUpdate;

    public static float DurationMillis(long beforeUpdate) => DurationTicks(beforeUpdate) / (float)TicksPerMilli;

    /// <summary>As many "!" as the milliseconds have digits: slow operations catch the eye.</summary>
    public static string DurationInfo(float operationDurationMillis, float frameDurationMillis) =>
        $"{new string('!', ((int)operationDurationMillis).DigitsCount())} FrameDuration:{(frameDurationMillis < 0 ? "?" : frameDurationMillis)}";
}
