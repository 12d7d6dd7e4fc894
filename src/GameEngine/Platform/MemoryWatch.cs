using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Platform;

/// <summary>Warns when the memory runs short.</summary>
public sealed class MemoryWatch : Component
{
    private const float IntervalSeconds = 2;

    private MemoryUsage _usage;
    private float _untilNextLook;

    /// <summary>The usage has risen above the normal.</summary>
    public event Action? LowMemory;

    public event Action<MemoryUsage>? UsageChanged;

    /// <summary>Replaces the runtime's figures, for tests.</summary>
    public Func<MemoryLoad> Measure { get; set; } = MemoryLoad.OfRuntime;

    protected internal override void OnUpdate()
    {
        if ((_untilNextLook -= FrameTime.UnscaledDeltaTime) > 0)
            return;
        _untilNextLook = IntervalSeconds;
        var before = _usage;
        _usage = Measure().Usage;
        if (_usage == before)
            return;
        if (before == MemoryUsage.Normal)
            LowMemory?.Invoke();
        UsageChanged?.Invoke(_usage);
    }
}
