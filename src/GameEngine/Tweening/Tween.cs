namespace GameEngine.Tweening;

/// <summary>
/// Something that runs over time, stepped by <see cref="Tweens.Step"/>. Options are set through
/// <see cref="TweenOptions"/> right after it was made. It ends for good when it completes, unless it keeps itself.
/// </summary>
public abstract class Tween
{
    private float _time;
    private int _loop;
    private bool _started;

    public object? Id { get; internal set; }

    /// <summary>What is being moved, so that its tweens can be found and killed.</summary>
    public object? Target { get; internal set; }

    /// <summary>Not killed yet: running, waiting or paused.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPlaying => IsActive && !IsPaused && !IsComplete;
    public bool IsComplete { get; private set; }
    public bool IsPaused { get; private set; }

    internal float Duration { get; set; }
    internal float Delay { get; set; }
    internal int Loops { get; set; } = 1;
    internal bool BackAndForth { get; set; }
    internal bool IgnoresTimeScale { get; set; }
    internal bool KeepsItself { get; set; }
    internal Action? Started { get; set; }
    internal Action? Completed { get; set; }

    internal float TotalDuration => Delay + Duration * Math.Max(Loops, 1);

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    /// <summary>Runs again from the beginning, its delay included.</summary>
    public void Restart()
    {
        Rewind();
        _time = 0;
        _loop = 0;
        IsComplete = false;
        IsPaused = false;
    }

    /// <summary>Jumps to the end; an endless tween to the end of its present round.</summary>
    public void Complete()
    {
        if (!IsActive || IsComplete)
            return;
        if (Loops < 0)
            Loops = _loop + 1;
        _time = TotalDuration;
        Show(_time);
        Finish();
    }

    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        IsActive = false;
    }

    internal void Advance(float seconds)
    {
        if (!IsPlaying)
            return;
        _time += seconds;
        if (Show(_time) && IsPlaying)
            Finish();
    }

    /// <summary>Shows the state at this time; tells whether it is the end.</summary>
    internal bool Show(float time)
    {
        var running = time - Delay;
        if (running < 0)
            return false;
        if (!_started)
        {
            _started = true;
            Begin();
            Started?.Invoke();
        }
        var atEnd = Loops >= 0 && running >= Duration * Loops;
        var loop = Duration <= 0 ? 0 : (int)(running / Duration);
        if (atEnd)
            loop = Math.Max(Loops - 1, 0);
        while (_loop < loop)
        {
            Apply(Duration, _loop);
            _loop++;
            if (!BackAndForth)
                Rewind();
        }
        Apply(atEnd ? Duration : running - loop * Duration, loop);
        return atEnd;
    }

    /// <summary>For a sequence that runs again: this tween will report its end once more.</summary>
    internal void Reset()
    {
        Rewind();
        _loop = 0;
        IsComplete = false;
    }

    internal void Finish()
    {
        if (IsComplete)
            return;
        IsComplete = true;
        if (!KeepsItself)
            IsActive = false;
        Completed?.Invoke();
    }

    /// <summary>A running tween that gets a new aim starts over from where it is.</summary>
    protected void BeginAnew()
    {
        _time = Delay;
        _loop = 0;
        IsComplete = false;
        _started = false;
    }

    protected abstract void Begin();
    protected abstract void Apply(float seconds, bool backwards);
    protected abstract void Rewind();

    private void Apply(float seconds, int loop) => Apply(seconds, BackAndForth && loop % 2 == 1);
}
