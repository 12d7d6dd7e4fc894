/*
 * Plays one music set at a time on the view's sound source, with fades between tracks. Play stores
 * the key, fades out the running track, stops it and calls PlayNextAudioClip, which looks the
 * stored key up and starts a clip at volume 0. For sets other than the main menu's it also
 * schedules EndTrack, which fades the clip out near its end and asks for the next one. The fades
 * go through SmoothChangeVolume and share _tween, so a new fade replaces the one before.
 */
using GameEngine.Audio;
using GameEngine.Scene;
using GameEngine.Tweening;
using Voxmoor.Model.Audio;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.View.Audio;

namespace Voxmoor.Service.Audio;

/// <summary>The music in the background: one set at a time, whose tracks fade into each other.</summary>
public class BgMusic : BaseService
{
    public const string MainMenuSoundKey = "MAIN_MENU";

    private const float FadeOutSeconds = 1.5f;
    /// <summary>
    /// Serves both as the length of the closing fade and as its lead before the clip's end, so the
    /// two have to stay equal.
    /// </summary>
    private const float TrackFadeSeconds = 3;

    private readonly ISoundSourceView _soundSourceView;

    private readonly Dictionary<string, AudioClipContainer> _audioClips = new(StringComparer.Ordinal)
    {
        [MainMenuSoundKey] = One("Music/MainMenu"),
        ["CALM_CREATIVE"] = Shuffled("Music"),
        ["CALM_SURVIVAL"] = Shuffled("Music/SurvivalMultiplayer"),
        ["EPIC"] = One("Music/MiniGame/EpicMinigame"),
        ["PREPARATION"] = One("Music/MiniGame/WaitingRoomMinigame"),
        ["BEE_QUEEN_EPIC"] = One("Music/Bosses/BeeQueenEpic"),
    };

    private string? _currentSoundKey;
    private bool _isBackgroundMusicPaused;
    private Tween? _tween;
    private Sequence? _tweenCallback;

    public BgMusic(ISoundSourceView soundSourceView)
    {
        _soundSourceView = soundSourceView;
        Instance = this;
    }

    /// <summary>None before the services have started.</summary>
    public static BgMusic? Instance { get; private set; }

    /// <summary>
    /// Looks at whether a clip is set, not at whether it is sounding.
    /// </summary>
    public bool IsPlayingBgMusic => Source.Clip.OrNull() != null;

    private AudioSource Source => _soundSourceView.Source;

    protected override void InitSignals() =>
        Subscribe<MusicVolumeChangedSignal>(_ => Source.Volume = Prefs.MusicVolume.Value);

    /// <summary>Fades to another set. An unknown one is silence.</summary>
    public void Play(string? soundKey)
    {
        if (soundKey == _currentSoundKey)
            return;
        // Stored before the fade, because PlayNextAudioClip reads it only once the fade has ended.
        _currentSoundKey = soundKey;
        Stop(PlayNextAudioClip);
    }

    public void Stop() => Play("");

    public void Stop(Action? onComplete)
    {
        // Without this the old track's scheduled EndTrack would fade out the new track in the
        // middle.
        _tweenCallback?.Kill();
        _tweenCallback = null;
        SmoothChangeVolume(0, FadeOutSeconds, () =>
        {
            _soundSourceView.Stop();
            onComplete?.Invoke();
        });
    }

    public void Pause()
    {
        _isBackgroundMusicPaused = true;
        Source.Pause();
    }

    public void UnPause()
    {
        _isBackgroundMusicPaused = false;
        Source.Resume();
    }

    public void PlayNextAudioClip()
    {
        if (string.IsNullOrEmpty(_currentSoundKey) || !_audioClips.TryGetValue(_currentSoundKey, out var clips))
            return;
        if (clips.RandomClip is not { } clip)
        {
            Log.Warn("PlayNextAudioClip. Missing audio clip");
            return;
        }

        var loops = _currentSoundKey == MainMenuSoundKey;
        _soundSourceView.Play(clip, 0, loops, volume: 0, pitch: 1, is3D: false, AudioRolloff.Custom, callback: null);
        // A track may start while the music is paused; the flag carries the pause over to the new
        // clip.
        if (_isBackgroundMusicPaused)
            Source.Pause();
        SmoothChangeVolume(Prefs.MusicVolume.Value, loops ? TrackFadeSeconds : 1, null);
        // A clip of 120.7 seconds gives (int)117.7 = 117, so a fade of 3 seconds ends at 120, just
        // before the clip does.
        if (!loops)
            _tweenCallback = Tweens.Call((int)(clip.Length - TrackFadeSeconds), EndTrack);
    }

    public void SmoothChangeVolume(float target, float seconds, Action? onComplete)
    {
        // With nothing to fade, onComplete runs at once within this call, so Play starts the first
        // track without a delay.
        if (!IsPlayingBgMusic)
        {
            onComplete?.Invoke();
            return;
        }

        _tween?.Kill();
        _tween = Tweens.To(() => Source.Volume, value => Source.Volume = value, target, seconds).SetEase(Ease.Linear).OnComplete(() =>
        {
            _tween = null;
            onComplete?.Invoke();
        });
    }

    private static AudioClipContainer One(string path) => new(path, settings: AudioSettings.Default);

    private static AudioClipContainer Shuffled(string folder) =>
        new(folder, 5, "Game", randomPlay: false, settings: AudioSettings.Default);

    private void EndTrack()
    {
        _tweenCallback = null;
        if (IsPlayingBgMusic)
        {
            SmoothChangeVolume(0, TrackFadeSeconds, () =>
            {
                _soundSourceView.Stop();
                PlayNextAudioClip();
            });
        }
    }
}
