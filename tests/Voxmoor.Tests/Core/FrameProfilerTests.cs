/*
 * Checks that a frame over its time limit is reported together with the operations that ran in it,
 * and that extra stages can be put into the player loop. The constructor sets up preferences in
 * memory, a fresh engine and the task queue, which a stepped frame then runs. The profiler is
 * static, so Dispose switches it off before it resets the rest.
 */
using GameEngine;
using GameEngine.Loop;
using GameEngine.Platform;
using Testables.Impl;
using Voxmoor.Core.Tasks;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Tools.Performance;
using Xunit;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Core;

public sealed class FrameProfilerTests : IDisposable
{
    private readonly LogCapture _log = new();

    public FrameProfilerTests()
    {
        Preferences.Store = new PreferencesInMemory();
        EngineSystems.Reset();
        var events = new EngineEventService();
        events.Initialize(new GameEngine.Scene.SceneObject("Scripts"));
        // The instance isn't kept, as the tests use the static members of Tasks.
        _ = new Tasks(events, new MainThreadExecutor());
        Tasks.Clear();
    }

    public void Dispose()
    {
        FrameProfiler.UpdateProfiler(false);
        Prefs.SlowFrameDurationTicks.Reset();
        EngineSystems.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
        _log.Dispose();
    }

    [Fact]
    public void ASlowFrameIsAccountedForByItsOperations()
    {
        // On a busy machine even an empty frame can take its time.
        FrameProfiler.Update(new ProfilerConfig { Enabled = true, SlowFrameDurationMillis = 3000 }, false);
        GameLoop.Step();
        Assert.Empty(_log.Errors);

        FrameProfiler.Update(new ProfilerConfig { Enabled = true, SlowFrameDurationMillis = 30 }, false);
        Assert.Equal(41_000_000, Prefs.ANRFrameDurationTicks.Value);
        // Only queued here; it runs in the next step, where 40 ms of sleep exceed the limit of 30.
        Tasks.Root.ExecInMain(() =>
        {
            FrameProfiler.Invoke(() => { }, () => "inner", null);
            Thread.Sleep(40);
        }, taskName: () => "outer");
        GameLoop.Step();
        // The report may come after the step has returned, so this waits up to about a second.
        for (var i = 0; i < 100 && !_log.Errors.Any(); i++)
            Thread.Sleep(10);

        Assert.Matches(@"^SLOW O\d+.* R@\d+: outer$", Assert.Single(_log.Errors));
        var lines = _log.Warnings.ToList();
        var outer = lines.FindIndex(line => line.Contains(" - R@") && line.Contains("outer"));
        // FindIndex gives -1 when nothing matches, so without the first check a missing outer line
        // could pass. The inner line must follow it, one level deeper.
        Assert.True(outer >= 0 && lines.FindIndex(line => line.Contains(" -- inner")) > outer);
    }

    [Fact]
    public void TheLoopIsMarkedAndOnlyMeasuredWhenAsked()
    {
        var loop = GameLoop.GetDefault();
        var marked = PlayerLoopUtils.AddSystemAfter<Stages.TimeUpdate>(loop, new LoopStage(typeof(StartFrame)));
        // The third tag is read from the source loop, so this also fails if that loop was changed
        // in place.
        Assert.Equal([typeof(Stages.TimeUpdate), typeof(StartFrame), loop.SubStages![1].Tag], marked.SubStages!.Take(3).Select(s => s.Tag));

        var measured = PlayerLoopUtils.AddDetailedSubsystemsProfiling(loop);
        // Each stage becomes three entries, at the top and inside Update alike.
        Assert.Equal(loop.SubStages.Count * 3, measured.SubStages!.Count);
        var update = measured.SubStages.Single(s => s.Tag == typeof(Stages.Update));
        Assert.Equal(loop.SubStages.Single(s => s.Tag == typeof(Stages.Update)).SubStages!.Count * 3, update.SubStages!.Count);

        Assert.Equal("! FrameDuration:20", FrameProfiler.DurationInfo(5.3f, 20));
        // Longer times get more exclamation marks, and a negative frame duration is shown as a
        // question mark.
        Assert.Equal("!!! FrameDuration:?", FrameProfiler.DurationInfo(150, -1));
    }
}
