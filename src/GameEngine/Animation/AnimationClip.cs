using System.Numerics;
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>
/// A movement of bones. All values are relative to the pose in which the body was built: degrees and offsets in the
/// bone's parent, factors of scale. Bones are found by name below the animated object.
/// </summary>
public sealed class AnimationClip : EngineObject
{
    private readonly List<ClipTrack> _tracks = [];
    private readonly List<(float Time, string Method)> _events = [];

    public AnimationClip(string name, float length, ClipWrap wrap = ClipWrap.Once)
    {
        Name = name;
        Length = length;
        Wrap = wrap;
    }

    /// <summary>Seconds at normal speed.</summary>
    public float Length { get; }

    public ClipWrap Wrap { get; }

    internal IReadOnlyList<ClipTrack> Tracks => _tracks;

    /// <param name="keys">Seconds and Euler degrees, in the order of time.</param>
    public AnimationClip Turn(string bone, params (float Time, Vector3 Degrees)[] keys) => Add(bone, TrackKind.Turn, keys);

    /// <param name="degrees">From the phase, which runs from 0 to 1, and the animator's parameters.</param>
    public AnimationClip Turn(string bone, Func<float, AnimatorParameters, Vector3> degrees) => Add(bone, TrackKind.Turn, degrees);

    public AnimationClip Turn(string bone, Func<float, Vector3> degrees) => Add(bone, TrackKind.Turn, (phase, _) => degrees(phase));

    public AnimationClip Move(string bone, params (float Time, Vector3 Offset)[] keys) => Add(bone, TrackKind.Move, keys);

    public AnimationClip Move(string bone, Func<float, AnimatorParameters, Vector3> offset) => Add(bone, TrackKind.Move, offset);

    public AnimationClip Move(string bone, Func<float, Vector3> offset) => Add(bone, TrackKind.Move, (phase, _) => offset(phase));

    public AnimationClip Scale(string bone, Func<float, Vector3> factor) => Add(bone, TrackKind.Scale, (phase, _) => factor(phase));

    /// <summary>Calls a method by name on the components of the animated object whenever the clip passes that time.</summary>
    public AnimationClip Call(float time, string method)
    {
        _events.Add((time, method));
        return this;
    }

    /// <summary>The place within the clip after it ran for some time, backwards too.</summary>
    internal static float Fold(float time, float length, ClipWrap wrap)
    {
        if (length <= 0)
            return 0;
        switch (wrap)
        {
            case ClipWrap.Loop:
                return time - MathF.Floor(time / length) * length;
            case ClipWrap.PingPong:
                var twice = time - MathF.Floor(time / (2 * length)) * 2 * length;
                return twice > length ? 2 * length - twice : twice;
            default:
                return Math.Clamp(time, 0, length);
        }
    }

    /// <summary>Raises the events between two times of a run.</summary>
    internal void RaiseEvents(SceneObject target, float from, float to, ClipWrap wrap)
    {
        if (_events.Count == 0 || from == to)
            return;
        var (low, high) = from < to ? (from, to) : (to, from);
        foreach (var (time, method) in _events)
        {
            if (!Passes(time, low, high, wrap))
                continue;
            ClipMessages.Send(target, method);
        }
    }

    private bool Passes(float time, float low, float high, ClipWrap wrap)
    {
        if (wrap is ClipWrap.Once or ClipWrap.ClampForever || Length <= 0)
            return time > low && time <= high || (time == 0 && low == 0);
        var period = wrap == ClipWrap.PingPong ? 2 * Length : Length;
        return In(time, low, high, period) || (wrap == ClipWrap.PingPong && In(2 * Length - time, low, high, period));
    }

    /// <summary>Whether low &lt; time + n × period ≤ high for a whole n.</summary>
    private static bool In(float time, float low, float high, float period) =>
        MathF.Floor((high - time) / period) > MathF.Floor((low - time) / period);

    private AnimationClip Add(string bone, TrackKind kind, (float Time, Vector3 Value)[] keys)
    {
        _tracks.Add(new ClipTrack(bone, kind, keys, null));
        return this;
    }

    private AnimationClip Add(string bone, TrackKind kind, Func<float, AnimatorParameters, Vector3> function)
    {
        _tracks.Add(new ClipTrack(bone, kind, [], function));
        return this;
    }
}
