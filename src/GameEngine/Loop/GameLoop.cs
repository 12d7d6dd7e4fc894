using GameEngine.Diagnostics;
using GameEngine.Scene;
using GameEngine.Timing;

namespace GameEngine.Loop;

/// <summary>
/// Runs frames. Systems hook into the stages of <see cref="Stages"/>; the program steps the loop by hand or lets the
/// window do it.
/// </summary>
public static class GameLoop
{
    private static readonly Dictionary<Type, List<Action>> Hooks = [];
    private static LoopStage _current = GetDefault();
    private static float _delta;

    /// <summary>Raised after the components' updates, in subscription order.</summary>
    public static event Action? Updated;

    /// <summary>Raised after the components' late updates, in subscription order.</summary>
    public static event Action? LateUpdated;

    /// <summary>Runs one frame that lasts the given seconds.</summary>
    public static void Step(float seconds = 1f / 60)
    {
        MainThread.Install();
        _delta = seconds;
        _current.Run();
    }

    /// <summary>Runs frames until the condition holds; false when it doesn't within the given number.</summary>
    public static bool StepUntil(Func<bool> condition, int maxFrames = 600)
    {
        for (var i = 0; i < maxFrames; i++)
        {
            if (condition())
                return true;
            Step();
        }

        return condition();
    }

    /// <summary>Adds work to a stage, behind what is there.</summary>
    public static void AddTo<TStage>(Action work) => ListOf(typeof(TStage)).Add(work);

    public static void RemoveFrom<TStage>(Action work) => ListOf(typeof(TStage)).Remove(work);

    /// <summary>The default frame: the stages of <see cref="Stages"/> in their order.</summary>
    public static LoopStage GetDefault() => new(typeof(GameLoop),
    [
        Of<Stages.TimeUpdate>(() => FrameTime.Advance(_delta)),
        Of<Stages.Input>(),
        Of<Stages.UiInput>(),
        Group<Stages.Update>(
            Of<Stages.Update.Starts>(UpdateLists.RunStarts),
            Of<Stages.Update.Components>(UpdateLists.RunUpdates),
            Of<Stages.Update.Continuations>(MainThread.Pump),
            Of<Stages.Update.Event>(() => Raise(Updated)),
            Of<Stages.Update.Routines>(Routines.RunFrame)),
        Group<Stages.Animate>(
            Of<Stages.Animate.Tweens>(),
            Of<Stages.Animate.Animators>(),
            Of<Stages.Animate.Particles>()),
        Group<Stages.LateUpdate>(
            Of<Stages.LateUpdate.Components>(UpdateLists.RunLateUpdates),
            Of<Stages.LateUpdate.Event>(() => Raise(LateUpdated))),
        Of<Stages.Layout>(),
        Of<Stages.Render>(),
        Group<Stages.EndOfFrame>(
            Of<Stages.EndOfFrame.Routines>(Routines.RunEndOfFrame),
            Of<Stages.EndOfFrame.Destruction>(DestructionQueue.Drain)),
        Of<Stages.PostLateUpdate>(),
    ]);

    /// <summary>Puts another frame in force, from the next step on. Build it from <see cref="GetDefault"/>.</summary>
    public static void Install(LoopStage frame) => _current = frame;

    public static LoopStage Current => _current;

    /// <summary>No objects, no hooks, time 0.</summary>
    internal static void Reset()
    {
        SceneRoots.Clear();
        DestructionQueue.Drain();
        Routines.Clear();
        UpdateLists.Clear();
        MainThread.Clear();
        foreach (var list in Hooks.Values)
            list.Clear();
        Updated = null;
        LateUpdated = null;
        FrameTime.Reset();
        _current = GetDefault();
    }

    private static LoopStage Group<TStage>(params LoopStage[] subStages) => new(typeof(TStage), subStages);

    private static LoopStage Of<TStage>(Action? own = null)
    {
        var hooks = ListOf(typeof(TStage));
        return new LoopStage(typeof(TStage), null, () =>
        {
            if (own is not null)
                Guard.Run(own, typeof(TStage).Name);
            for (var i = 0; i < hooks.Count; i++)
                Guard.Run(hooks[i]);
        });
    }

    private static void Raise(Action? handlers)
    {
        if (handlers == null)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            Guard.Run(handler);
    }

    private static List<Action> ListOf(Type stage)
    {
        if (!Hooks.TryGetValue(stage, out var list))
            Hooks[stage] = list = [];
        return list;
    }
}
