/*
 * Turns a path, or a folder with a base name and a count, into resource paths and gives out clips
 * from them. Nothing is read until Load runs, either from the constructor when preload is set or
 * from the first RandomClip. Load chooses a container by the number of names and the play mode,
 * and later requests go to that container. Unload empties it, after which the next request loads
 * everything again.
 */
using System.Globalization;
using GameEngine.Audio;
using GameEngine.Resources;

namespace Voxmoor.Model.Audio;

/// <summary>The clips of one key, loaded when they are first needed. A missing file stays silent.</summary>
public partial class AudioClipContainer
{
    private readonly string[] _audioNames;
    private readonly string _delimiter;
    private readonly bool _randomPlay;
    private readonly string _parentPath;
    private readonly AudioSettings _settings;
    private IAudioContainer? _currentAudioContainer;

    /// <summary>
    /// The whole path serves as the only name, with an empty parent and delimiter, so Paths yields
    /// it unchanged.
    /// </summary>
    public AudioClipContainer(string clipPath, bool preload = false, AudioSettings? settings = null)
        : this("", "", [clipPath], preload, true, settings)
    {
    }

    /// <summary>Numbered clips in one folder, counted from 1.</summary>
    /// <param name="randomPlay">False: one after another in a shuffled order.</param>
    public AudioClipContainer(
        string parentPath, int count, string audioName, bool preload = false, bool randomPlay = true, AudioSettings? settings = null)
        : this(parentPath, "/", count, audioName, preload, randomPlay, settings)
    {
    }

    /// <summary>
    /// Names count from 1: audioName "PandaEat" with count 3 gives PandaEat1, PandaEat2 and
    /// PandaEat3. A count of 0 gives no names and so no sound, and a negative one makes
    /// Enumerable.Range throw.
    /// </summary>
    public AudioClipContainer(
        string parentPath, string delimiter, int count, string audioName, bool preload, bool randomPlay, AudioSettings? settings)
        : this(parentPath, delimiter,
            [.. Enumerable.Range(1, count).Select(i => audioName + i.ToString(CultureInfo.InvariantCulture))],
            preload, randomPlay, settings)
    {
    }

    private AudioClipContainer(
        string parentPath, string delimiter, string[] names, bool preload, bool randomPlay, AudioSettings? settings)
    {
        (_parentPath, _delimiter, _audioNames, _randomPlay) = (parentPath, delimiter, names, randomPlay);
        _settings = settings ?? AudioSettings.DefaultVariable;
        // Must come after the fields are set, because Load reads the names, paths and play mode
        // from them.
        if (preload)
            Load();
    }

    public bool Ready => _currentAudioContainer is { Ready: true };

    /// <summary>The resource paths of all clips.</summary>
    public IEnumerable<string> Paths => _audioNames.Select(name => _parentPath + _delimiter + name);

    /// <summary>
    /// Null when the chosen clip's file is missing. Each read chooses anew, so keep the result
    /// instead of reading the property twice for one sound.
    /// </summary>
    public AudioClip? RandomClip
    {
        get
        {
            if (!Ready)
                Load();
            return _currentAudioContainer!.GetClip();
        }
    }

    /// <summary>
    /// The settings only travel along with the clip; the pitch isn't applied here.
    /// </summary>
    public AudioData RandomClipWithSettings => new(RandomClip, _settings);

    public void Load()
    {
        // A container preloaded by its constructor is ready already, so calling Load on it throws.
        // After Unload, or when a single file was missing, Ready is false and loading again is
        // allowed.
        if (Ready)
            throw new InvalidOperationException("Don't invoke Load method twice");
        _currentAudioContainer =
            _audioNames.Length < 2 ? new SingleAudioClipContainer()
            : _randomPlay ? new RandomAudioClipContainer(_audioNames.Length)
            : new SubsequentAudioClipContainer(_audioNames.Length);
        var index = 0;
        // The array was sized by _audioNames and Paths yields one path for each name, so index
        // stays within it.
        foreach (var path in Paths)
            _currentAudioContainer.AddClip(ResourceLibrary.Load<AudioClip>(path), index++);
    }

    public void Unload()
    {
        if (Ready)
            _currentAudioContainer!.Unload();
    }
}
