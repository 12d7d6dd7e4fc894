using System.Numerics;
using System.Runtime.ExceptionServices;

namespace GameEngine.Tweening;

/// <summary>
/// Makes tweens and runs them. Every thread has its own set: a tween moves on the thread that made it, which is the main
/// thread in a game, whose loop calls <see cref="Step"/> once a frame.
/// </summary>
public static class Tweens
{
    [ThreadStatic]
    private static List<Tween>? _running;

    private static List<Tween> Running => _running ??= [];

    public static ValueTween<float> To(Func<float> get, Action<float> set, float end, float seconds) =>
        Start(get, set, _ => end, seconds, float.Lerp);

    public static ValueTween<Vector3> To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float seconds) =>
        Start(get, set, _ => end, seconds, Vector3.Lerp);

    /// <summary>For colours; their parts aren't held within 0 and 1 on the way.</summary>
    public static ValueTween<Vector4> To(Func<Vector4> get, Action<Vector4> set, Vector4 end, float seconds) =>
        Start(get, set, _ => end, seconds, Vector4.Lerp);

    /// <summary>Turns the shorter way round.</summary>
    public static ValueTween<Quaternion> To(Func<Quaternion> get, Action<Quaternion> set, Quaternion end, float seconds) =>
        Start(get, set, _ => end, seconds, Quaternion.Slerp);

    /// <summary>Moves by an offset from where the value is when the tween begins.</summary>
    public static ValueTween<Vector3> By(Func<Vector3> get, Action<Vector3> set, Vector3 offset, float seconds) =>
        Start(get, set, from => from + offset, seconds, Vector3.Lerp);

    /// <summary>Turns about an own axis of the object, by any number of whole turns too.</summary>
    public static ValueTween<Quaternion> TurnBy(Func<Quaternion> get, Action<Quaternion> set, Vector3 axis, float degrees,
        float seconds) =>
        Start(get, set, from => from, seconds,
            (from, _, part) => from * Quaternion.CreateFromAxisAngle(axis, part * degrees * MathF.PI / 180));

    /// <summary>Pushes the value by <paramref name="offset"/> and lets it swing back to where it was, ten swings a second.</summary>
    /// <param name="elasticity">How far it swings to the other side: 0 not at all, 1 as far as to this one.</param>
    public static ValueTween<Vector3> Punch(Func<Vector3> get, Action<Vector3> set, Vector3 offset, float seconds,
        float elasticity = 1) =>
        Start(get, set, from => from, seconds, (from, _, part) =>
        {
            var swing = MathF.Sin(part * seconds * 10 * MathF.PI) * (1 - part);
            return part >= 1 ? from : from + offset * (swing < 0 ? swing * elasticity : swing);
        });

    /// <summary>Follows a smooth curve from the present value through all points.</summary>
    public static ValueTween<Vector3> Along(Func<Vector3> get, Action<Vector3> set, IReadOnlyList<Vector3> points,
        float seconds)
    {
        var way = new Vector3[points.Count + 1];
        for (var i = 0; i < points.Count; i++)
            way[i + 1] = points[i];
        return Start(get, set, from => way[0] = from, seconds, (_, _, part) => OnCurve(way, part));
    }

    public static Sequence Sequence() => Add(new Sequence());

    /// <summary>Calls back after a time.</summary>
    public static Sequence Call(float seconds, Action action) => Sequence().AppendInterval(seconds).AppendCallback(action);

    public static bool IsTweening(object target) => Running.Exists(t => t.IsPlaying && Equals(t.Target, target));

    /// <summary>Kills all tweens with this identifier or this target.</summary>
    public static int Kill(object idOrTarget, bool complete = false)
    {
        var killed = 0;
        foreach (var tween in Running.ToArray())
        {
            if (!tween.IsActive || !Equals(tween.Id, idOrTarget) && !Equals(tween.Target, idOrTarget))
                continue;
            tween.Kill(complete);
            killed++;
        }
        return killed;
    }

    /// <summary>
    /// Moves everything on. Tweens made meanwhile start with the next step. One that fails is killed, and its error
    /// comes out when all others have had their turn.
    /// </summary>
    public static void Step(float seconds, float? realSeconds = null)
    {
        ExceptionDispatchInfo? error = null;
        var running = Running;
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            try
            {
                tween.Advance(tween.IgnoresTimeScale ? realSeconds ?? seconds : seconds);
            }
            catch (Exception e)
            {
                tween.Kill();
                error ??= ExceptionDispatchInfo.Capture(e);
            }
        }
        running.RemoveAll(t => !t.IsActive);
        error?.Throw();
    }

    /// <summary>Forgets all tweens of this thread, without their ends.</summary>
    internal static void Clear() => _running = null;

    /// <summary>From now on a sequence moves the tween.</summary>
    internal static void HandOver(Tween tween) => Running.Remove(tween);

    private static ValueTween<T> Start<T>(Func<T> get, Action<T> set, Func<T, T> endFrom, float seconds,
        Func<T, T, float, T> mix) where T : struct => Add(new ValueTween<T>(get, set, endFrom, seconds, mix));

    private static T Add<T>(T tween) where T : Tween
    {
        Running.Add(tween);
        return tween;
    }

    private static Vector3 OnCurve(Vector3[] way, float part)
    {
        var at = Math.Clamp(part, 0, 1) * (way.Length - 1);
        var i = Math.Min((int)at, way.Length - 2);
        var t = at - i;
        var (a, b, c, d) = (way[Math.Max(i - 1, 0)], way[i], way[i + 1], way[Math.Min(i + 2, way.Length - 1)]);
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }
}
