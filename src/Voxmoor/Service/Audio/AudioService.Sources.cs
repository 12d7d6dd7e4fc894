using GameEngine.Audio;
using GameEngine.Scene;
using Voxmoor.Model.Persistence;
using Voxmoor.View.Audio;

namespace Voxmoor.Service.Audio;

// Which source plays what.
public partial class AudioService
{
    /// <summary>In the world.</summary>
    public void PlaySoundAudioClip(
        AudioClip? clip, Vector3 position, bool isLoop = false, float? volume = null, float pitch = 1, float maxDistance = WorldDistance,
        bool isImportant = false, AudioRolloff rolloff = AudioRolloff.Custom) =>
        Play(clip, position, isLoop, volume, pitch, is3D: true, maxDistance, isImportant, rolloff, enqueue: true);

    /// <summary>Equally loud everywhere, whatever else sounds.</summary>
    public void Play2DSoundAudioClip(AudioClip? clip, bool isLoop = false, float? volume = null, bool enqueue = true, float pitch = 1) =>
        Play(clip, Vector3.Zero, isLoop, volume, pitch, is3D: false, FlatDistance, isImportant: true, AudioRolloff.Custom, enqueue);

    /// <param name="volume">A part of the player's own setting.</param>
    /// <param name="isImportant">Ignores the limits.</param>
    /// <param name="enqueue">False: a copy that sounds already serves again.</param>
    public void Play(
        AudioClip? clip, Vector3 position, bool isLoop, float? volume, float pitch, bool is3D, float maxDistance, bool isImportant,
        AudioRolloff rolloff, bool enqueue)
    {
        var setting = Prefs.SoundVolume.Value;
        if (setting == 0)
            return;
        if (clip.OrNull() == null)
        {
            Log.Warn("AudioService.Play. Missing audio clip");
            return;
        }

        PlayAudioClip(clip!, position, isLoop, setting * (volume ?? 1), pitch, is3D, maxDistance, isImportant, rolloff, enqueue);
    }

    public void PlayAudioClip(
        AudioClip clip, Vector3 position, bool isLoop, float volume, float pitch, bool is3D, float maxDistance, bool isImportant,
        AudioRolloff rolloff, bool enqueue)
    {
        var similar = 0;
        ISoundSourceView? first = null;
        foreach (var active in _audioPool)
        {
            if (!Holds(active, clip))
                continue;
            first ??= active;
            similar++;
        }

        if (first != null && (isLoop || !enqueue))
        {
            Reuse(first, position, volume, is3D);
            return;
        }

        if (!isImportant && (similar >= MaxCountOfSimilarSoundSource || _audioPool.Count >= MaxCountOfAllSoundSource))
            return;
        var source = _audioPool.Get();
        // Before it plays: the mixer would begin the sound where the source stood last.
        source.Obj.Transform.Position = is3D ? position : Vector3.Zero;
        source.Play(clip, maxDistance, isLoop, volume, pitch, is3D, rolloff, isLoop ? null : () =>
        {
            if (source.Source.IsAlive && source.Source.Clip != null)
                _audioPool.Put(source);
        });
    }

    /// <summary>Ends the first one of its kind.</summary>
    public void StopAudioClip(AudioClip? clip)
    {
        if (clip != null && _audioPool.FirstOrDefault(active => Holds(active, clip)) is { } source)
            _audioPool.Put(source);
    }

    public void RemoveHideAndSeekTaunt(Vector3 position)
    {
        if (_audioPool.FirstOrDefault(active => IsAt(active, position)) is { } source)
            _audioPool.Put(source);
    }

    /// <param name="unloadResources">The map is left: nothing goes on, and its sounds are freed.</param>
    public void StopSounds(bool unloadResources)
    {
        foreach (var active in _audioPool)
            active.Source.Stop();
        if (!unloadResources)
            return;
        Tasks.Sounds.Cancel();
        _idleSounds = _mobScaredSounds = 0;
        _lastClips.Clear();
        _audioPool.PutAll();
        _audio.UnloadResources();
    }

    /// <summary>What sounds on and on follows at once; the rest ends soon anyway.</summary>
    public void SetVolumeForAllClips(float volume)
    {
        foreach (var source in _audioPool.All)
        {
            if (source.Source.Loop)
                source.Source.Volume = volume;
        }
    }

    private static void Reuse(ISoundSourceView source, Vector3 position, float volume, bool is3D)
    {
        if (is3D && !IsAt(source, position))
            source.Obj.Transform.Position = position;
        source.Source.Volume = volume;
        if (!source.Source.IsPlaying)
            source.Source.Play();
    }

    // Clips are named by their whole paths: many folders have a "01".
    private static bool Holds(ISoundSourceView source, AudioClip clip) => source.Source.Clip.OrNull()?.Name == clip.Name;

    private static bool IsAt(ISoundSourceView source, Vector3 position) =>
        Vector3.DistanceSquared(source.Obj.Transform.Position, position) < SamePlace;
}
