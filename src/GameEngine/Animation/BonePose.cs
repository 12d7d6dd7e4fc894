using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>
/// The bones below an object with the pose they were built in. Clips are laid over each other here and then written at
/// once. Bones that no clip moves are left alone, so that others may set them.
/// </summary>
internal sealed class BonePose
{
    private readonly SceneObject _root;
    private readonly Dictionary<string, int> _numbers = new(StringComparer.Ordinal);
    private readonly List<Bone> _bones = [];
    private readonly Dictionary<AnimationClip, int[]> _bindings = [];
    private int _stamp;
    private int _layer;

    private sealed class Bone
    {
        public required Transform Target;
        public Vector3 RestPosition, Position;
        public Quaternion RestRotation, Rotation;
        public Vector3 RestScale, Scale;

        /// <summary>The last round in which a clip moved it.</summary>
        public int Moved = -1;

        /// <summary>The last layer whose present clip moves it.</summary>
        public int Claimed = -1;
    }

    public BonePose(SceneObject root) => _root = root;

    /// <summary>A bone by name, whether a clip moves it or not.</summary>
    public Transform? FindBone(string name) => NumberOf(name) is >= 0 and var number ? _bones[number].Target : null;

    public void Begin() => _stamp++;

    public void BeginLayer() => _layer++;

    /// <summary>Marks the bones of the layer's present clip, so that the one before it doesn't fade to rest there.</summary>
    public void Claim(AnimationClip clip)
    {
        foreach (var index in Bind(clip))
        {
            if (index >= 0)
                _bones[index].Claimed = _layer;
        }
    }

    /// <param name="weight">How much of it shows over what was applied before.</param>
    /// <param name="claimedWeight">The same for bones that <see cref="Claim"/> marked.</param>
    public void Apply(AnimationClip clip, float time, float weight, float claimedWeight, AnimatorParameters parameters)
    {
        var binding = Bind(clip);
        for (var i = 0; i < binding.Length; i++)
        {
            if (binding[i] < 0)
                continue;
            var track = clip.Tracks[i];
            var bone = _bones[binding[i]];
            if (bone.Moved != _stamp)
            {
                bone.Moved = _stamp;
                (bone.Position, bone.Rotation, bone.Scale) = (bone.RestPosition, bone.RestRotation, bone.RestScale);
            }

            var part = bone.Claimed == _layer ? claimedWeight : weight;
            var value = track.Sample(time, clip.Length, parameters);
            switch (track.Kind)
            {
                case TrackKind.Turn:
                    bone.Rotation = Quaternion.Slerp(bone.Rotation, bone.RestRotation * Rotations.FromEuler(value), part);
                    break;
                case TrackKind.Move:
                    bone.Position = Vector3.Lerp(bone.Position, bone.RestPosition + value, part);
                    break;
                default:
                    bone.Scale = Vector3.Lerp(bone.Scale, bone.RestScale * value, part);
                    break;
            }
        }
    }

    /// <summary>Brings a bone back to rest in this round, too, if no clip moves it: somebody will turn it from there.</summary>
    public void Reset(string name)
    {
        if (NumberOf(name) is not (>= 0 and var number) || _bones[number] is not { } bone || bone.Moved == _stamp)
            return;
        bone.Moved = _stamp;
        (bone.Position, bone.Rotation, bone.Scale) = (bone.RestPosition, bone.RestRotation, bone.RestScale);
    }

    /// <summary>Writes what was applied; bones that no clip moves any more go back to rest once.</summary>
    public void Write()
    {
        foreach (var bone in _bones)
        {
            if (bone.Moved == _stamp)
                Set(bone, bone.Position, bone.Rotation, bone.Scale);
            else if (bone.Moved == _stamp - 1)
                Set(bone, bone.RestPosition, bone.RestRotation, bone.RestScale);
        }
    }

    /// <summary>Puts every bone that was ever moved back to rest.</summary>
    public void Rest()
    {
        foreach (var bone in _bones)
        {
            if (bone.Moved >= 0)
                Set(bone, bone.RestPosition, bone.RestRotation, bone.RestScale);
            bone.Moved = -1;
        }
    }

    private static void Set(Bone bone, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        if (!bone.Target.IsAlive)
            return;
        bone.Target.LocalPosition = position;
        bone.Target.LocalRotation = rotation;
        bone.Target.LocalScale = scale;
    }

    private int[] Bind(AnimationClip clip)
    {
        if (_bindings.TryGetValue(clip, out var known))
            return known;
        var binding = new int[clip.Tracks.Count];
        for (var i = 0; i < binding.Length; i++)
            binding[i] = NumberOf(clip.Tracks[i].Bone);
        return _bindings[clip] = binding;
    }

    private int NumberOf(string name)
    {
        if (_numbers.TryGetValue(name, out var known))
            return known;
        if (Find(_root.Transform, name) is not { } target)
            return _numbers[name] = -1;
        _bones.Add(new Bone
        {
            Target = target,
            RestPosition = target.LocalPosition,
            RestRotation = target.LocalRotation,
            RestScale = target.LocalScale,
        });
        return _numbers[name] = _bones.Count - 1;
    }

    private static Transform? Find(Transform at, string name)
    {
        if (name.Length == 0 || at.SceneObject.Name == name)
            return at;
        foreach (var child in at.Children)
        {
            if (Find(child, name) is { } found)
                return found;
        }

        return null;
    }
}
