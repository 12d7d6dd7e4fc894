using System.Numerics;

namespace GameEngine.Animation;

internal enum TrackKind
{
    Turn,
    Move,
    Scale,
}

/// <summary>How one bone moves during a clip: by keys, or by a function of the clip's phase.</summary>
internal sealed class ClipTrack(string bone, TrackKind kind, (float Time, Vector3 Value)[] keys, Func<float, AnimatorParameters, Vector3>? function)
{
    public string Bone { get; } = bone;

    public TrackKind Kind { get; } = kind;

    public Vector3 Sample(float time, float length, AnimatorParameters parameters)
    {
        if (function is not null)
            return function(length > 0 ? time / length : 0, parameters);
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time >= keys[i].Time)
                continue;
            var part = (time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time);
            // Limbs speed up and slow down between two poses.
            return Vector3.Lerp(keys[i - 1].Value, keys[i].Value, part * part * (3 - 2 * part));
        }

        return keys[^1].Value;
    }
}
