using GameEngine.Diagnostics;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Tweening;

namespace GameEngine.Ui;

public enum TweenStyle
{
    Once,
    Loop,
    PingPong,
}

/// <summary>
/// Moves a value of its object from one end to the other while it is enabled. Set up in templates, played by code. It
/// switches itself off when it has arrived.
/// </summary>
public abstract class UiTween : Behaviour
{
    private float _factor;
    private float _waited;
    private bool _begun;
    private Action? _finishedOnce;

    public TweenStyle Style { get; set; }

    public Ease Easing { get; set; } = Ease.Linear;

    public float Delay { get; set; }

    public float Duration { get; set; } = 1;

    /// <summary>How far the way is done, before easing.</summary>
    public float Factor
    {
        get => _factor;
        set => _factor = Math.Clamp(value, 0, 1);
    }

    public bool IsForward { get; private set; } = true;

    /// <summary>Called whenever it arrives, at either end.</summary>
    public event Action? Finished;

    /// <summary>Called when it arrives the next time, and then forgotten.</summary>
    public void SetFinishedOnce(Action? action) => _finishedOnce = action;

    public void PlayForward() => Play(true);

    public void PlayReverse() => Play(false);

    public void Play(bool forward = true)
    {
        IsForward = forward;
        Enabled = true;
    }

    /// <summary>Back to where it starts for the present direction; keeps running if it runs.</summary>
    public void ResetToBeginning()
    {
        _begun = false;
        _factor = IsForward ? 0 : 1;
        Sample(_factor);
    }

    /// <summary>Jumps to the end and stops.</summary>
    public void Finish()
    {
        _factor = IsForward ? 1 : 0;
        Sample(_factor);
        Arrive();
    }

    /// <summary>Shows the state at a part of the way.</summary>
    public void Sample(float factor) => Apply(Easing.At(factor));

    /// <summary>Sets the value at an eased part of the way, which may lie beyond 0 and 1.</summary>
    protected abstract void Apply(float part);

    /// <summary>Takes the present value as the start.</summary>
    public abstract void SetStartToCurrentValue();

    protected internal override void OnDisabled() => _begun = false;

    protected internal override void OnUpdate()
    {
        var delta = FrameTime.UnscaledDeltaTime;
        if (!_begun)
        {
            _begun = true;
            _waited = 0;
            if (Delay <= 0)
                delta = 0;
        }

        if (_waited < Delay)
        {
            _waited += delta;
            if (_waited < Delay)
                return;
            delta = _waited - Delay;
        }

        var step = Duration > 0 ? delta / Duration : 1;
        _factor += IsForward ? step : -step;
        if (_factor is >= 0 and < 1 && IsForward || _factor is > 0 and <= 1 && !IsForward)
        {
            Sample(_factor);
            return;
        }

        switch (Style)
        {
            case TweenStyle.Loop:
                _factor -= MathF.Floor(_factor);
                Sample(_factor);
                break;
            case TweenStyle.PingPong:
                _factor = _factor >= 1 ? Math.Max(0, 2 - _factor) : Math.Min(1, -_factor);
                IsForward = !IsForward;
                Sample(_factor);
                break;
            default:
                Finish();
                break;
        }
    }

    /// <summary>Starts a tween of this kind on an object, from its present value, without delay.</summary>
    protected static T Begin<T>(SceneObject target, float duration) where T : UiTween, new()
    {
        var tween = target.GetOrAddComponent<T>();
        tween.Style = TweenStyle.Once;
        tween.Delay = 0;
        tween.Duration = duration;
        tween.IsForward = true;
        tween._factor = 0;
        tween._begun = false;
        tween.SetStartToCurrentValue();
        return tween;
    }

    protected void Start()
    {
        if (Duration <= 0)
            Finish();
        else
            Enabled = true;
    }

    private void Arrive()
    {
        _factor = Math.Clamp(_factor, 0, 1);
        Enabled = false;
        var once = _finishedOnce;
        _finishedOnce = null;
        if (once is not null)
            Guard.Run(once, SceneObject.Path);
        if (Finished is { } handlers)
            Guard.Run(handlers, SceneObject.Path);
    }
}
