namespace GameEngine.Tweening;

/// <summary>Tweens, pauses and calls one after another or side by side. Its rounds run forwards only.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Step> _steps = [];
    private float _lastStart;

    /// <summary>Runs when everything so far has ended.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Runs together with what was appended last.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence AppendInterval(float seconds)
    {
        _lastStart = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence AppendCallback(Action action)
    {
        _steps.Add(new Step(Duration, null, action));
        return this;
    }

    public Sequence Insert(float at, Tween tween)
    {
        if (tween.Loops < 0)
            throw new ArgumentException("An endless tween would never let its sequence go on", nameof(tween));
        Tweens.HandOver(tween);
        _lastStart = at;
        _steps.Add(new Step(at, tween, null));
        Duration = Math.Max(Duration, at + tween.TotalDuration);
        return this;
    }

    protected override void Begin()
    {
    }

    protected override void Apply(float seconds, bool backwards)
    {
        // By index: a callback may add steps, which wait for the next frame.
        for (int i = 0, count = _steps.Count; i < count; i++)
        {
            var step = _steps[i];
            if (step.Done || seconds < step.At || !IsActive)
                continue;
            if (step.Tween == null || step.Tween.Show(seconds - step.At))
            {
                step.Done = true;
                step.Tween?.Finish();
                step.Action?.Invoke();
            }
        }
    }

    protected override void Rewind()
    {
        for (var i = _steps.Count - 1; i >= 0; i--)
        {
            _steps[i].Done = false;
            _steps[i].Tween?.Reset();
        }
    }

    private sealed class Step(float at, Tween? tween, Action? action)
    {
        public float At => at;
        public Tween? Tween => tween;
        public Action? Action => action;
        public bool Done;
    }
}
