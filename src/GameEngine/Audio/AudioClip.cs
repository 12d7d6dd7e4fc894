using GameEngine.Resources;
using GameEngine.Scene;
using NVorbis;

namespace GameEngine.Audio;

/// <summary>A decoded sound: interleaved samples. Its name is its resource path, so that equal file names stay apart.</summary>
public sealed class AudioClip : EngineObject
{
    static AudioClip() => EnsureRegistered();

    public AudioClip(string name, float[] samples, int channels, int sampleRate)
    {
        Name = name;
        Samples = samples;
        Channels = channels;
        SampleRate = sampleRate;
    }

    public float[] Samples { get; private set; }

    public int Channels { get; }

    public int SampleRate { get; }

    public int FrameCount => Samples.Length / Channels;

    /// <summary>Length in seconds at pitch 1.</summary>
    public float Length => (float)FrameCount / SampleRate;

    /// <summary>Teaches the resource library to read sounds. Called once by whoever starts the engine.</summary>
    public static void EnsureRegistered() => ResourceLibrary.Register([".ogg"], Decode);

    private static AudioClip Decode(string path, string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new float[reader.TotalSamples * reader.Channels];
        var filled = 0;
        while (filled < samples.Length)
        {
            var read = reader.ReadSamples(samples, filled, Math.Min(samples.Length - filled, 1 << 16));
            if (read <= 0) break;
            filled += read;
        }

        return reader.Channels == 2 && AreEqual(samples)
            ? new AudioClip(path, OneOf(samples), 1, reader.SampleRate)
            : new AudioClip(path, samples, reader.Channels, reader.SampleRate);
    }

    private static bool AreEqual(float[] stereo)
    {
        for (var i = 0; i + 1 < stereo.Length; i += 2)
            if (stereo[i] != stereo[i + 1])
                return false;
        return true;
    }

    private static float[] OneOf(float[] stereo)
    {
        var one = new float[stereo.Length / 2];
        for (var i = 0; i < one.Length; i++) one[i] = stereo[i * 2];
        return one;
    }

    protected override void CleanUp() => Samples = [];
}
