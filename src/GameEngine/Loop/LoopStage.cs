namespace GameEngine.Loop;

/// <summary>
/// A stage of a frame. A frame is a tree of stages; each runs its callback, then its sub-stages in order.
/// The tag is a type that names the stage.
/// </summary>
public sealed record LoopStage(Type Tag, IReadOnlyList<LoopStage>? SubStages = null, Action? Callback = null)
{
    /// <summary>When given and false, the stage and everything below it is left out of this frame.</summary>
    public Func<bool>? Condition { get; init; }

    internal void Run()
    {
        if (Condition is { } condition && !condition())
            return;
        Callback?.Invoke();
        if (SubStages == null)
            return;
        for (var i = 0; i < SubStages.Count; i++)
            SubStages[i].Run();
    }
}
