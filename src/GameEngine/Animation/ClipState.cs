namespace GameEngine.Animation;

/// <summary>One clip of a <see cref="ClipPlayer"/> and how it is played.</summary>
public sealed class ClipState
{
    internal ClipState(AnimationClip clip)
    {
        Clip = clip;
        Wrap = clip.Wrap;
    }

    public AnimationClip Clip { get; }

    /// <summary>Clips of higher layers cover lower ones. Starting a clip ends only those of its own layer.</summary>
    public int Layer { get; set; }

    /// <summary>May change while the clip runs: a looping one that becomes <see cref="ClipWrap.Once"/> ends with its present run.</summary>
    public ClipWrap Wrap
    {
        get => _wrap;
        set
        {
            if (_wrap is ClipWrap.Loop or ClipWrap.PingPong && value is ClipWrap.Once or ClipWrap.ClampForever)
                Time = AnimationClip.Fold(Time, Clip.Length, _wrap);
            _wrap = value;
        }
    }

    /// <summary>Negative plays back.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds since the start of the clip.</summary>
    public float Time { get; set; }

    public float NormalizedTime
    {
        get => Clip.Length > 0 ? Time / Clip.Length : 0;
        set => Time = value * Clip.Length;
    }

    public bool IsPlaying { get; internal set; }

    internal float Weight { get; set; }

    /// <summary>Change of the weight in a second.</summary>
    internal float Fade { get; set; }

    private ClipWrap _wrap;
}
