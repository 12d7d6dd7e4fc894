using GameEngine.Loop;

namespace Voxmoor.Tools.Performance;

/// <summary>Puts the frame clock's marks, and while profiling one pair of marks around every stage, into the frame loop.</summary>
public static class PlayerLoopUtils
{
    private static bool? _playerLoopWithProfiler;
    private static LoopStage? _installed;

    public static void SetupPlayerLoop(bool withProfiler)
    {
        if (_playerLoopWithProfiler == withProfiler && ReferenceEquals(GameLoop.Current, _installed))
            return;
        var loop = AddSystemAfter<Stages.PostLateUpdate>(GameLoop.GetDefault(), new LoopStage(typeof(EndFrame), Callback: CurrentFrame.OnEndFrame));
        loop = AddSystemAfter<Stages.TimeUpdate>(loop, new LoopStage(typeof(StartFrame), Callback: CurrentFrame.OnStartFrame));
        if (withProfiler)
            loop = AddDetailedSubsystemsProfiling(loop);
        GameLoop.Install(_installed = loop);
        _playerLoopWithProfiler = withProfiler;
    }

    /// <summary>Inserts a stage behind a top-level one.</summary>
    public static LoopStage AddSystemAfter<T>(LoopStage loopSystem, LoopStage systemToAdd)
    {
        var stages = new List<LoopStage>();
        foreach (var stage in loopSystem.SubStages ?? [])
        {
            stages.Add(stage);
            if (stage.Tag == typeof(T))
                stages.Add(systemToAdd);
        }

        return loopSystem with { SubStages = stages };
    }

    /// <summary>Reports the start and the end of every stage at every depth to the profiler in force.</summary>
    public static LoopStage AddDetailedSubsystemsProfiling(LoopStage loopSystem)
    {
        var stages = new List<LoopStage>();
        foreach (var stage in loopSystem.SubStages ?? [])
        {
            var name = stage.Tag.ToString();
            var startedAtTicks = 0L;
            stages.Add(new LoopStage(typeof(BeforeSystem), Callback: () =>
            {
                startedAtTicks = CurrentFrame.NowTicks;
                FrameProfiler.Instance.OnBeforeSystem(name);
            }));
            stages.Add(stage.SubStages is { Count: > 0 } ? AddDetailedSubsystemsProfiling(stage) : stage);
            stages.Add(new LoopStage(typeof(AfterSystem), Callback: () => FrameProfiler.Instance.OnAfterSystem(name, startedAtTicks)));
        }

        return loopSystem with { SubStages = stages };
    }
}
