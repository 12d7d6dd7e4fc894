namespace GameEngine.Tweening;

/// <summary>What can be said about a tween when it is made.</summary>
public static class TweenOptions
{
    public static ValueTween<T> SetEase<T>(this ValueTween<T> tween, Ease ease) where T : struct
    {
        tween.Ease = ease;
        return tween;
    }

    public static T SetDelay<T>(this T tween, float seconds) where T : Tween => With(tween, t => t.Delay = seconds);

    /// <summary>Runs this many rounds, or endlessly with -1; every other one backwards if wished.</summary>
    public static T SetLoops<T>(this T tween, int count, bool backAndForth = false) where T : Tween => With(tween, t =>
    {
        t.Loops = count;
        t.BackAndForth = backAndForth;
    });

    public static T SetId<T>(this T tween, object id) where T : Tween => With(tween, t => t.Id = id);

    public static T SetTarget<T>(this T tween, object target) where T : Tween => With(tween, t => t.Target = target);

    /// <summary>Runs by the real clock, also while the game's time stands still.</summary>
    public static T IgnoreTimeScale<T>(this T tween) where T : Tween => With(tween, t => t.IgnoresTimeScale = true);

    /// <summary>Stays usable after its end, until it is killed: <see cref="Tween.Restart"/> runs it again.</summary>
    public static T Keep<T>(this T tween) where T : Tween => With(tween, t => t.KeepsItself = true);

    public static T Paused<T>(this T tween) where T : Tween => With(tween, t => t.Pause());

    public static T OnStart<T>(this T tween, Action action) where T : Tween => With(tween, t => t.Started += action);

    public static T OnComplete<T>(this T tween, Action action) where T : Tween => With(tween, t => t.Completed += action);

    private static T With<T>(T tween, Action<T> change)
    {
        change(tween);
        return tween;
    }
}
