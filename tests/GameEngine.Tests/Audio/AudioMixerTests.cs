using System.Numerics;
using GameEngine.Audio;
using GameEngine.Loop;
using GameEngine.Scene;
using Xunit;

namespace GameEngine.Tests.Audio;

public sealed class AudioMixerTests : IDisposable
{
    private readonly AudioClip _tone = new("tone", [.. Enumerable.Repeat(0.5f, 4800)], 1, AudioMixer.SampleRate);

    public AudioMixerTests() => Dispose();

    public void Dispose()
    {
        EngineSystems.Reset();
        AudioMixer.Reset();
    }

    [Theory]
    [InlineData(5, 0, true, false)]
    [InlineData(-5, 0, false, true)]
    [InlineData(5, 180, false, true)]
    [InlineData(50, 0, false, false)]
    public void SoundsComeFromTheirSideAndFadeWithDistance(float x, float yaw, bool right, bool left)
    {
        var view = new SceneObject("view") { Transform = { LocalEulerAngles = new Vector3(0, yaw, 0) } };
        new SceneObject("ears").AddComponent<AudioListener>().Facing = view.Transform;
        var source = Source(new Vector3(x, 0, 0));
        source.SpatialBlend = 1;
        source.Play();
        var buffer = new float[512];
        AudioMixer.Mix(buffer);
        Assert.Equal(right, buffer[^1] > buffer[^2]);
        Assert.Equal(left, buffer[^2] > buffer[^1]);
        Assert.Equal(right || left, buffer.Any(s => s != 0));
    }

    [Fact]
    public void VoicesEndLoopAndFollowPitchWithoutAnOutput()
    {
        var once = Source(default);
        var fast = Source(default);
        var looped = Source(default);
        fast.Pitch = 4;
        looped.Loop = true;
        once.Play();
        fast.Play();
        looped.Play();
        GameLoop.Step(0.05f);
        Assert.True(once.IsPlaying);
        Assert.False(fast.IsPlaying);
        GameLoop.Step(0.1f);
        GameLoop.Step(0.1f);
        Assert.False(once.IsPlaying);
        Assert.True(looped.IsPlaying);
        looped.SceneObject.SetActive(false);
        Assert.False(looped.IsPlaying);
    }

    /// <summary>Loops are cut in the middle of their sound, and some are also played once.</summary>
    [Fact]
    public void WhatIsPlayedOnceNeitherBeginsNorEndsWithAClick()
    {
        Source(default).Play();
        var stereo = new float[_tone.FrameCount * 2];
        foreach (var part in stereo.Chunk(960).Select((_, i) => i * 960))
            AudioMixer.Mix(stereo.AsSpan(part, 960));
        var greatestStep = Enumerable.Range(2, stereo.Length - 2).Max(i => MathF.Abs(stereo[i] - stereo[i - 2]));
        Assert.True(MathF.Abs(stereo[0]) < 0.01f && MathF.Abs(stereo[^1]) < 0.01f && greatestStep < 0.01f);
        Assert.Equal(0.5f, stereo.Max(), 2);
    }

    [Fact]
    public void AKnockIsHeardAtOnce()
    {
        Source(default, new AudioClip("knock", [0.05f, 0.7f, .. new float[960]], 1, AudioMixer.SampleRate)).Play();
        var stereo = new float[960];
        AudioMixer.Mix(stereo);
        Assert.Equal(0.7f, stereo.Max(), 2);
    }

    private AudioSource Source(Vector3 at, AudioClip? clip = null)
    {
        var source = new SceneObject("source") { Transform = { LocalPosition = at } }.AddComponent<AudioSource>();
        source.Clip = clip ?? _tone;
        return source;
    }
}
