namespace GameEngine.Tweening;

/// <summary>Leads a value from where it is to an end value.</summary>
public sealed class ValueTween<T> : Tween where T : struct
{
    private readonly Func<T> _get;
    private readonly Action<T> _set;
    private readonly Func<T, T, float, T> _mix;
    private Func<T, T> _endFrom;
    private T _from;
    private T _to;
    private bool _hasBegun;

    internal ValueTween(Func<T> get, Action<T> set, Func<T, T> endFrom, float seconds, Func<T, T, float, T> mix)
    {
        _get = get;
        _set = set;
        _endFrom = endFrom;
        _mix = mix;
        Duration = seconds;
    }

    internal Ease Ease { get; set; } = Ease.Default;

    /// <summary>Heads for another end from the present value, with the whole duration again.</summary>
    public void ChangeEnd(T end)
    {
        _endFrom = _ => end;
        BeginAnew();
    }

    protected override void Begin()
    {
        _from = _get();
        _to = _endFrom(_from);
        _hasBegun = true;
    }

    protected override void Apply(float seconds, bool backwards)
    {
        var part = Duration <= 0 ? 1 : seconds / Duration;
        _set(_mix(_from, _to, Ease.At(backwards ? 1 - part : part)));
    }

    protected override void Rewind()
    {
        if (_hasBegun)
            _set(_from);
    }
}
