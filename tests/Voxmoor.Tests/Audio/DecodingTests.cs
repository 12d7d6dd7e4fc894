/*
 * Compares clips from the resource library with the same files decoded whole by NVorbis, and
 * measures what starting one costs. Hear plays a clip as a loop through the mixer and records more
 * than one round, so a fault at the seam would show. The engine is reset before and after each
 * test, because the mixer is shared.
 */
using GameEngine;
using GameEngine.Audio;
using GameEngine.Resources;
using GameEngine.Scene;
using NVorbis;
using Xunit;

namespace Voxmoor.Tests.Audio;

public sealed class DecodingTests : IDisposable
{
    private const string Music = "Music/MainMenu";

    public DecodingTests() => EngineSystems.Reset();

    public void Dispose() => EngineSystems.Reset();

    [Theory]
    [InlineData(Music)]
    [InlineData("Audio/Weather/Lightning")]
    public void ALoopSoundsLikeItsFileAlsoInTheSecondRound(string path)
    {
        using var reader = new VorbisReader(ResourceLibrary.Index.Find(path, [".ogg"]).First());
        // TotalSamples counts for one channel, while the buffer holds all channels interleaved.
        var whole = new float[reader.TotalSamples * reader.Channels];
        reader.ReadSamples(whole, 0, whole.Length);
        var loaded = ResourceLibrary.Load<AudioClip>(path)!;
        Assert.Equal((reader.TotalSamples, reader.SampleRate), (loaded.FrameCount, loaded.SampleRate));

        var expected = Hear(new AudioClip("whole", whole, reader.Channels, reader.SampleRate));
        Assert.True(expected.AsSpan().SequenceEqual(Hear(loaded)));
    }

    [Fact]
    public void StartingMusicCostsItsThreadNextToNoMemory()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(ResourceLibrary.Load<AudioClip>("Music/Game1")!);
        // Counts what this thread allocates and nothing from others. The limit is 2 MiB, 2097152
        // bytes.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 2 << 20);
    }

    private static AudioSource Play(AudioClip clip)
    {
        var source = new SceneObject("source").AddComponent<AudioSource>();
        (source.Clip, source.Loop) = (clip, true);
        source.Play();
        return source;
    }

    /// <summary>One round and two seconds, from the first buffer that isn't silent.</summary>
    private static float[] Hear(AudioClip clip)
    {
        var source = Play(clip);
        var buffer = new float[2048];
        // The first sound may come some buffers late, so silence is mixed away first. The buffer
        // that ends the wait isn't part of the result, for either clip.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            AudioMixer.Mix(buffer);
            return buffer.Any(sample => sample != 0);
        }, TimeSpan.FromSeconds(30)));
        // The cast cuts to whole seconds: a clip of 10.4 seconds is heard for 12, so more than a
        // second of the second round is always included.
        var heard = new float[(int)(clip.Length + 2) * AudioMixer.SampleRate * 2];
        AudioMixer.Mix(heard);
        source.Stop();
        // Mixes once more after the stop and drops the result, so that nothing left of this source
        // gets into the next recording.
        AudioMixer.Mix(buffer);
        return heard;
    }
}
