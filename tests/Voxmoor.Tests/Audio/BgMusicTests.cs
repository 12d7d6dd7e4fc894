/*
 * Follows the background music through its fades, track changes and pauses on a real source,
 * without waiting. The constructor resets the engine and sets the music volume to 0.4, the level a
 * finished fade-in must reach. Time moves only through Run, so the seconds in the tests are set to
 * fall within or after a fade.
 */
using GameEngine;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables.Impl;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Audio;
using Voxmoor.View.Audio;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Audio;

public class BgMusicTests
{
    private readonly SoundSourceView _source;
    private readonly BgMusic _music;

    public BgMusicTests()
    {
        EngineSystems.Reset();
        Prefs.MusicVolume.Value = 0.4f;
        _source = new SoundSourceView(new EngineSceneObject(new SceneObject("Music")));
        _music = new BgMusic(_source);
        _music.Initialize(new MySignals(new SignalBus()));
    }

    [Fact]
    public void SetsFadeIntoEachOtherAndTheMenuLoops()
    {
        _music.Play("MAIN_MENU");
        Assert.Equal("Music/MainMenu", _source.Source.Clip!.Name);
        Assert.True(_source.Source.Loop);
        Assert.Equal(0, _source.Source.Volume);
        Run(3.1f);
        Assert.Equal(0.4f, _source.Source.Volume, 3);

        _music.Play("CALM_CREATIVE");
        // Halfway through the change the old track is still fading out; 0.8 seconds later the new
        // set has taken over.
        Run(0.75f);
        Assert.InRange(_source.Source.Volume, 0.1f, 0.3f);
        Run(0.8f);
        Assert.StartsWith("Music/Game", _source.Source.Clip!.Name);
        Assert.False(_source.Source.Loop);

        // The track ends, and the next one begins by itself.
        var first = _source.Source.Clip;
        // Stops short of the track's end, and the next four seconds cross it.
        Run((int)first.Length - 1);
        Run(4);
        Assert.NotEqual(first, _source.Source.Clip);
        Assert.StartsWith("Music/Game", _source.Source.Clip!.Name);
    }

    [Fact]
    public void PausedMusicStaysPausedAndUnknownSetsAreSilent()
    {
        // Paused before anything plays: Play must keep to the pause and not start the source.
        _music.Pause();
        _music.Play("EPIC");
        Assert.False(_source.Source.IsPlaying);
        _music.UnPause();
        Assert.True(_source.Source.IsPlaying);
        _music.Play("NO_SUCH_MUSIC");
        Run(1.6f);
        Assert.False(_music.IsPlayingBgMusic);
    }

    private static void Run(float seconds)
    {
        // Steps of at most a quarter second let what one step sets off go on in the next. 3.1
        // becomes twelve steps of 0.25 and one of 0.1.
        for (var left = seconds; left > 0; left -= 0.25f)
            Tweens.Step(MathF.Min(left, 0.25f));
    }
}
