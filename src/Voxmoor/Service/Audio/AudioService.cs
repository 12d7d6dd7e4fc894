/*
 * Turns audio signals into clips and hands them to pooled sources. InitSignals routes the signals
 * to methods that ask IAudio for a clip and apply their own limits. They end in PlaySoundAudioClip
 * for a place in the world, or in Play2DSoundAudioClip without one. The step times, the last clips
 * and the two counters are shared state; tasks on Tasks.Sounds lower the counters again, and
 * StopSounds resets them when it cancels those tasks.
 */
using GameEngine.Audio;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Audio;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Audio;

namespace Voxmoor.Service.Audio;

/// <summary>
/// Plays all sound effects, on request by signals. It keeps order among them: so many at once, so many of one kind, one step
/// at a time for each body. Sounds of the interface and of the player's own doing ignore the limits.
/// </summary>
public partial class AudioService : BaseService
{
    /// <summary>
    /// Compared with the pool's count before a source is taken: with 25 in use, a further sound is
    /// dropped unless it is important.
    /// </summary>
    public const int MaxCountOfAllSoundSource = 25;
    /// <summary>
    /// Counted by clip name, so the eleventh source of one clip is refused unless the sound is
    /// important.
    /// </summary>
    public const int MaxCountOfSimilarSoundSource = 10;
    public const float MaxHnsTauntDistance = 32;
    public const int MaxIdleSounds = 3;
    public const int MaxMobScaredSounds = 3;

    private const float FlatDistance = 15;
    private const float WorldDistance = 10;
    /// <summary>
    /// A squared distance: places less than 0.00001 apart count as the same.
    /// </summary>
    private const float SamePlace = 1e-10f;

    private readonly IAudio _audio;
    private readonly SceneObjectPool<ISoundSourceView> _audioPool;
    /// <summary>
    /// For each body, the time since startup, in seconds, at which its step sound ends.
    /// </summary>
    private readonly Dictionary<long, double> _stepClipEndTime = [];

    /// <summary>What a key with several clips played last, so that it can be stopped.</summary>
    private readonly Dictionary<Enum, AudioClip> _lastClips = [];

    /// <summary>
    /// Lowered by a scheduled task. Whoever cancels Tasks.Sounds must zero both counters too, or
    /// they would stay up and block new sounds.
    /// </summary>
    private int _idleSounds;
    private int _mobScaredSounds;

    public AudioService(IAudio audio, ISceneObjectPoolFactory poolFactory)
    {
        _audio = audio;
        _audioPool = poolFactory.CreateSoundSourcePool();
    }

    /// <summary>Switches everything but the interface's sounds.</summary>
    public bool Enabled { get; set; } = true;

    protected override void InitSignals()
    {
        Subscribe<SetEnableAudioSignal>(signal => Enabled = signal.Enable);
        Subscribe<StopSoundsSignal>(signal => StopSounds(signal.UnloadResources));
        Subscribe<PlayPlayerSoundSignal>(PlayPlayerSound);
        // The remembered clip comes first, since asking again could give another of the key's
        // clips than the one that plays.
        Subscribe<StopPlayerSoundSignal>(signal => StopAudioClip(
            _lastClips.GetValueOrDefault(signal.AudioType) ?? _audio.GetPlayerAudioClip(signal.AudioType, canLoad: false)));
        Subscribe<PlayMobStepSoundSignal>(PlayMobStepSound);
        Subscribe<PlayMobSoundSignal>(PlayMobSound);
        Subscribe<PlayStepSoundSignal>(PlayStepSoundSignal);
        Subscribe<PlayHurtSoundSignal>(signal => PlayMobHurt(signal.MobType, signal.Position));
        Subscribe<PlayDieSoundSignal>(signal => PlayRandomPitchSound(signal.Position, _audio.GetRandomDie(signal.MobType)));
        Subscribe<PlayAttackSoundSignal>(signal => PlayRandomPitchSound(signal.Position, _audio.GetAttackSound(signal.MobType)));
        Subscribe<PlayIdleSoundSignal>(signal => PlayMobIdle(signal.MobType, signal.Position));
        Subscribe<StopMobSoundSignal>(signal => StopAudioClip(
            _lastClips.GetValueOrDefault(signal.AudioType) ?? _audio.GetMobSpecificAudioClip(signal.AudioType)));
        Subscribe<PlayGuiAudioSignal>(signal => PlayGuiAudio(signal.AudioType));
        Subscribe<PlayDigSoundSignal>(signal => PlayDig(signal.MaterialType));
        Subscribe<PlayMiniGamesSoundSignal>(signal => PlaySoundByKey(signal.SoundKey, signal.DurationSeconds, signal.Position));
        Subscribe<SoundVolumeChangedSignal>(_ => SetVolumeForAllClips(Prefs.SoundVolume.Value));
    }

    public void PlayGuiAudio(GuiAudioType type) => Play2DSoundAudioClip(_audio.GetGuiAudioClip(type));

    public void PlayDig(BlockMaterialType material)
    {
        // Without enqueue, a source that still holds this clip is used again, so fast digging
        // doesn't pile up copies.
        if (Enabled)
            Play2DSoundAudioClip(_audio.GetRandomDigSound(material), enqueue: false);
    }

    public void PlayPlayerSound(PlayPlayerSoundSignal signal)
    {
        if (!Enabled)
            return;
        // Remembered before it plays, so that StopPlayerSoundSignal finds this very clip.
        var clip = Remember(signal.AudioType, _audio.GetPlayerAudioClip(signal.AudioType, canLoad: true));
        if (signal.Position is { } position)
            PlaySoundAudioClip(clip, position, signal.IsLoop, signal.Volume, signal.Pitch, signal.MaxDistance);
        else
            Play2DSoundAudioClip(clip, signal.IsLoop, signal.Volume, signal.Enqueue);
    }

    public void PlayMobSound(PlayMobSoundSignal signal)
    {
        if (!Enabled)
            return;
        var clip = Remember(signal.AudioType, _audio.GetMobSpecificAudioClip(signal.AudioType));
        if (signal.Position is { } position)
            PlaySoundAudioClip(clip, position, signal.Loop);
        else
            Play2DSoundAudioClip(clip, signal.Loop);
    }

    public void PlayMobStepSound(PlayMobStepSoundSignal signal)
    {
        if (Enabled)
        {
            // The clip is chosen inside the callback, which runs only if this body's last step has
            // ended.
            PlayStepSoundIfNeeded(signal.MobId, () =>
            {
                var clip = _audio.GetMobSpecificAudioClip(signal.AudioType);
                PlaySoundAudioClip(clip, signal.Position);
                return clip?.Length;
            });
        }
    }

    public void PlayStepSoundSignal(PlayStepSoundSignal signal)
    {
        if (Enabled)
            PlayStepSoundIfNeeded(signal.EntityId, () => PlayStepMaterialRandomSound(signal.MaterialType, signal.Position));
    }

    /// <returns>Its length in seconds; none when there is no sound.</returns>
    public float? PlayStepMaterialRandomSound(BlockMaterialType material, Vector3? position)
    {
        var clip = _audio.GetRandomStepSound(material);
        if (position is { } place)
            PlaySoundAudioClip(clip, place);
        else
            Play2DSoundAudioClip(clip);
        return clip?.Length;
    }

    /// <summary>One step at a time for each body.</summary>
    /// <param name="play">Plays it and tells its length in seconds.</param>
    public void PlayStepSoundIfNeeded(long entityId, Func<float?> play)
    {
        var now = GameEngine.Timing.FrameTime.RealtimeSinceStartup;
        // A step of 0.4 s begun at 10.0 blocks the body until 10.4: a request at 10.2 is dropped,
        // one at 10.4 plays. A body without an entry counts as 0 and may play.
        if (_stepClipEndTime.GetValueOrDefault(entityId) > now)
            return;
        // Without a sound there is no length, and 0 lets the next request try again.
        _stepClipEndTime[entityId] = play() is { } length ? now + length : 0;
    }

    public void PlayMobHurt(MobType mobType, Vector3 position)
    {
        // The limit is checked before IAudio is asked, so no clip is picked in vain. Missing data
        // or a missing clip ends it here, before the counter rises.
        if (!Enabled || _mobScaredSounds >= MaxMobScaredSounds || _audio.GetRandomHurt(mobType) is not { AudioClip: { } clip } data)
            return;
        _mobScaredSounds++;
        // Frees the place after the clip's length in milliseconds, 750 for 0.75 s, whether or not
        // the source was stopped earlier.
        Tasks.Sounds.Schedule(() => _mobScaredSounds--, (long)(clip.Length * 1000));
        PlaySoundAudioClip(clip, position, pitch: data.Settings.RandomPitch());
    }

    public void PlayMobIdle(MobType mobType, Vector3 position)
    {
        if (!Enabled || _idleSounds >= MaxIdleSounds || _audio.GetRandomIdle(mobType) is not { AudioClip: { } clip } data)
            return;
        _idleSounds++;
        Tasks.Sounds.Schedule(() => _idleSounds--, (long)(clip.Length * 1000));
        // A ghast gets a maximum distance of 60, other mobs 10.
        PlaySoundAudioClip(clip, position, pitch: data.Settings.RandomPitch(), maxDistance: mobType == MobType.Ghast ? 60 : WorldDistance);
    }

    public void PlayRandomPitchSound(Vector3? position, AudioData? data)
    {
        if (!Enabled || data == null)
            return;
        if (position is { } place)
            PlaySoundAudioClip(data.AudioClip, place, pitch: data.Settings.RandomPitch());
        else
            Play2DSoundAudioClip(data.AudioClip, pitch: data.Settings.RandomPitch());
    }

    /// <summary>A sound that the server names. Taunts go on for a time; less than a second ends one.</summary>
    public void PlaySoundByKey(string? soundKey, int? durationSeconds, Vector3? position)
    {
        if (!Enabled || string.IsNullOrEmpty(soundKey) || _audio.GetMiniGamesAudioClip(soundKey) is not { } clip)
            return;
        // Without a duration, or with a key that is no taunt, the clip plays once and flat, and
        // the position is ignored.
        if (durationSeconds is not { } seconds || !soundKey.Contains("hs_taunt", StringComparison.Ordinal))
        {
            Play2DSoundAudioClip(clip);
            return;
        }

        // Zero or a negative number also ends the taunt.
        if (seconds < 1)
        {
            StopTaunt();
            return;
        }

        // As a loop it takes over a source that already holds this clip instead of adding a
        // second.
        PlaySoundAudioClip(clip, position ?? Vector3.Zero, isLoop: true, volume: 0.04f, pitch: 1.5f,
            maxDistance: MaxHnsTauntDistance, isImportant: true, rolloff: AudioRolloff.Linear);
        // The long factor keeps the product from overflowing an int; 5 seconds give 5000 ms.
        Tasks.Sounds.Schedule(StopTaunt, seconds * 1000L);

        void StopTaunt()
        {
            // With a position, the first source at that place is ended, whatever it plays;
            // otherwise the first that holds this clip.
            if (position is { } place)
                RemoveHideAndSeekTaunt(place);
            else
                StopAudioClip(clip);
        }
    }

    /// <summary>
    /// Passes the clip through, so a caller can look up and remember in one step. Null keeps the
    /// earlier entry. Keys of different enum types never clash, even with equal numbers, because
    /// Enum equality compares the type too.
    /// </summary>
    private AudioClip? Remember(Enum key, AudioClip? clip)
    {
        if (clip != null)
            _lastClips[key] = clip;
        return clip;
    }
}
