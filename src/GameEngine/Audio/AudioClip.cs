using GameEngine.Resources;
using GameEngine.Scene;

namespace GameEngine.Audio;

/// <summary>
/// A sound. Its name is its resource path, so that equal file names stay apart. Loading reads only the length: a short sound is
/// then decoded in the background, and a long one piece by piece while it plays.
/// </summary>
public sealed class AudioClip : EngineObject
{
    private const float LongestKeptSeconds = 20;

    private Func<Task<ISamples>>? _open;
    private Task<ISamples>? _kept;

    static AudioClip() => EnsureRegistered();

    /// <param name="samples">Interleaved.</param>
    public AudioClip(string name, float[] samples, int channels, int sampleRate)
        : this(name, samples.Length / channels, sampleRate, () => Task.FromResult<ISamples>(new DecodedSamples(samples, channels)))
    {
    }

    private AudioClip(string name, int frameCount, int sampleRate, Func<Task<ISamples>> open) =>
        (Name, FrameCount, SampleRate, _open) = (name, frameCount, sampleRate, open);

    public int SampleRate { get; }

    public int FrameCount { get; }

    /// <summary>Length in seconds at pitch 1.</summary>
    public float Length => (float)FrameCount / SampleRate;

    /// <summary>What a loaded clip's decoded samples take; nothing for one that is decoded while it plays.</summary>
    public long MemoryBytes => _kept is { IsCompletedSuccessfully: true, Result: DecodedSamples samples } ? samples.Bytes : 0;

    /// <summary>Teaches the resource library to read sounds. Called once by whoever starts the engine.</summary>
    public static void EnsureRegistered() => ResourceLibrary.Register([".ogg"], Load, isFreedWhenUnused: true);

    /// <summary>The samples for one voice.</summary>
    internal Task<ISamples> Open() => _open!();

    protected override void CleanUp() => (_open, _kept) = (null, null);

    private static AudioClip Load(string path, string file)
    {
        var (frameCount, sampleRate) = OggHeader.Read(file);
        if (frameCount > LongestKeptSeconds * sampleRate)
            return new AudioClip(path, frameCount, sampleRate, () => InBackground(path, () => new StreamedSamples(file)));
        var decoded = InBackground(path, () => DecodedSamples.Read(file, frameCount));
        return new AudioClip(path, frameCount, sampleRate, () => decoded) { _kept = decoded };
    }

    private static Task<ISamples> InBackground(string path, Func<ISamples> read) => Task.Run(() =>
    {
        try
        {
            return read();
        }
        catch (Exception e)
        {
            Diagnostics.EngineConsole.Exception(e, $"Sound {path}");
            return new DecodedSamples([], 1);
        }
    });
}
