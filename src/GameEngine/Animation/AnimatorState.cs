namespace GameEngine.Animation;

/// <summary>Something that a layer of an animator can show.</summary>
public sealed class AnimatorState
{
    public required string Name { get; init; }

    public required AnimationClip Clip { get; init; }

    /// <summary>When the layer chooses it by itself. Without a condition it shows only on request.</summary>
    public Func<AnimatorParameters, bool>? When { get; init; }

    /// <summary>What ends it early when it was requested.</summary>
    public Func<AnimatorParameters, bool>? Until { get; init; }

    /// <summary>A parameter that multiplies the speed; negative plays back.</summary>
    public string? SpeedBy { get; init; }

    /// <summary>Seconds in which it takes over.</summary>
    public float Fade { get; init; } = 0.15f;

    /// <summary>A trigger that starts it, like a request.</summary>
    public string? Trigger { get; init; }

    internal int Id => _id ??= Animator.HashOf(Name);

    internal int TriggerId => _triggerId ??= Trigger == null ? 0 : Animator.HashOf(Trigger);

    internal int SpeedId => _speedId ??= SpeedBy == null ? 0 : Animator.HashOf(SpeedBy);

    private int? _id;
    private int? _triggerId;
    private int? _speedId;
}
