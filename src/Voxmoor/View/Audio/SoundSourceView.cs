/*
 * Plays one clip at a time through an engine audio source that is looked up or added on first use.
 * Play cuts off the timer of the previous clip and sets a tween as the timer for the new callback.
 * Stop and the return to the pool cancel that timer, so a pooled source doesn't call back whoever
 * used it before.
 */
using GameEngine.Audio;
using GameEngine.Tweening;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Audio;

public class SoundSourceView : RuntimeInstantiatedItem, ISoundSourceView
{
    private readonly ITransform? _defaultParent;
    private AudioSource? _source;
    private Sequence? _tweenSequence;

    public SoundSourceView(TestableSceneObject obj) : base(obj) => _defaultParent = obj.Transform.Parent;

    public AudioSource Source => _source ??= ((EngineSceneObject)Obj).obj.GetOrAddComponent<AudioSource>();

    public void Play(
        AudioClip clip, float maxDistance, bool isLoop, float volume, float pitch, bool is3D, AudioRolloff rolloffMode, Action? callback)
    {
        _tweenSequence?.Kill();
        _tweenSequence = null;
        Source.Volume = volume;
        Source.Loop = isLoop;
        Source.Pitch = pitch;
        Source.Clip = clip;
        Source.SpatialBlend = is3D ? 1 : 0;
        Source.MaxDistance = maxDistance;
        Source.Rolloff = rolloffMode;
        Source.Play();
        // A 3-second clip at pitch 2 is heard for 1.5 seconds, yet calls back after 3. A looping
        // clip calls back once and plays on.
        if (callback != null)
            _tweenSequence = Tweens.Call(clip.Length, callback);
    }

    public void Stop()
    {
        _tweenSequence?.Kill();
        _tweenSequence = null;
        Source.Stop();
        Source.Clip = null;
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        Stop();
    }

    protected override ITransform? GetPoolParent() => _defaultParent;
}
