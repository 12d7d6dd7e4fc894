/*
 * Decodes an entire Ogg file into one float array that is never written again, so voices can index
 * it without a shared read position. Read fills the array and drops a redundant second channel; At
 * turns a frame number into a left and right pair.
 */
using System.Numerics;
using NVorbis;

namespace GameEngine.Audio;

/// <summary>A whole sound in memory, which any number of voices share.</summary>
internal sealed class DecodedSamples(float[] interleaved, int channels) : ISamples
{
    public Vector2 this[int frame] => At(interleaved, frame, channels);

    public long Bytes => (long)interleaved.Length * sizeof(float);

    public static DecodedSamples Read(string file, int frameCount)
    {
        using var stream = File.OpenRead(file);
        using var reader = new StreamDecoder(OggHeader.Open(stream));
        var samples = new float[frameCount * reader.Channels];
        // A read may return less than was asked for, so it repeats until the array is full; a read
        // of nothing ends it, and the rest stays silent.
        for (int filled = 0, read = 1; filled < samples.Length && read > 0; filled += read)
            read = reader.Read(samples, filled, samples.Length - filled);
        // Equal sides are kept once: L R L R, 4 floats, become 2, which halves Bytes.
        return reader.Channels == 2 && HasEqualSides(samples)
            ? new DecodedSamples([.. samples.Where(static (_, i) => i % 2 == 0)], 1)
            : new DecodedSamples(samples, reader.Channels);
    }

    public static Vector2 At(ReadOnlySpan<float> interleaved, int frame, int channels)
    {
        var left = frame * channels;
        // With one channel both indices are the same; with two, frame 3 reads 6 and 7.
        return left < interleaved.Length ? new Vector2(interleaved[left], interleaved[left + channels - 1]) : Vector2.Zero;
    }

    private static bool HasEqualSides(float[] stereo)
    {
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            if (stereo[i] != stereo[i + 1])
                return false;
        }

        return true;
    }
}
