using GameEngine.Scene;

namespace GameEngine.Audio;

public enum AudioRolloff
{
    /// <summary>Full at the source, silent at the maximum distance.</summary>
    Linear,

    /// <summary>The game's own curve: loud nearby, then falling fast, silent at the maximum distance.</summary>
    Custom,
}

/// <summary>Plays one clip at a time, flat or at its object's place. Stops with its object's activity.</summary>
public sealed class AudioSource : Behaviour
{
    private Voice? _voice;

    public AudioClip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>0: flat, at the listener. 1: in the world.</summary>
    public float SpatialBlend { get; set; }

    public float MaxDistance { get; set; } = 10;

    public AudioRolloff Rolloff { get; set; } = AudioRolloff.Custom;

    public bool IsPlaying => _voice is { HasEnded: false, IsPaused: false };

    public void Play()
    {
        Stop();
        if (Clip.OrNull() is not { FrameCount: > 0 } clip || !IsActiveAndEnabled)
            return;
        _voice = new Voice(clip) { Loop = Loop };
        AudioMixer.Start(this, _voice);
    }

    public void Pause()
    {
        if (_voice is not null)
            _voice.IsPaused = true;
    }

    public void Resume()
    {
        if (_voice is not null)
            _voice.IsPaused = false;
    }

    public void Stop()
    {
        if (_voice == null)
            return;
        _voice.Stop();
        _voice = null;
    }

    protected internal override void OnDisabled() => Stop();
}
