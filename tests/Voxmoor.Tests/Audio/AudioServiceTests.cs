/*
 * Checks which sounds the audio service lets through, moves, stops or silences when signals
 * arrive. The constructor starts the service on a bus that does its work at once, with a
 * substitute that has a made-up clip for every name, and notes each source view the pool creates.
 * The tests publish signals and count what is in Sounding; time passes only through Tweens.Step.
 * The engine's state and the volume preference are static, so they are set anew before each test.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Audio;
using GameEngine.Injection;
using GameEngine.Tweening;
using Testables.Module;
using Voxmoor.Enums;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Audio;
using Voxmoor.Model.Map.Block.Material;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Audio;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Audio;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Audio;

public class AudioServiceTests
{
    private readonly SignalBus _bus = new();
    private readonly Dictionary<string, AudioClip> _clips = [];
    private readonly List<ISoundSourceView> _sources = [];

    public AudioServiceTests()
    {
        EngineSystems.Reset();
        _bus.Initialize(new AtOnce());
        Prefs.SoundVolume.Value = 0.5f;
        var container = new Container();
        container.Install<EngineInstaller>();
        // Called once for each view that is created, not each time the pool hands one out, so a
        // reused source stands in the list only once.
        container.Bind<ISoundSourceView>().To<SoundSourceView>().OnInstantiated((_, view) => _sources.Add((ISoundSourceView)view));
        container.Bind<ISceneObjectPoolFactory>().To<SceneObjectPoolFactory>().Single();
        var audio = Substitute.For<IAudio>();
        // The two calls differ in their return type: this one answers all members that return a
        // clip, the next all that return a clip with settings. Both name the clip after the first
        // argument.
        audio.ReturnsForAll(call => Clip($"{call[0]}"));
        audio.ReturnsForAll(call => new AudioData(Clip($"{call[0]}"), AudioSettings.Default));
        new AudioService(audio, container.Resolve<ISceneObjectPoolFactory>()).Initialize(new MySignals(_bus));
    }

    private IEnumerable<ISoundSourceView> Sounding => _sources.Where(source => source.Source.IsAlive && source.Source.IsPlaying);

    [Fact]
    public void LimitsHoldForTheWorldButNotForTheInterface()
    {
        // One kind of sound is held to ten at a time, so four of the fourteen are dropped.
        for (var i = 0; i < 14; i++)
            _bus.Publish(new PlayPlayerSoundSignal(PlayerAudioType.PutBlock, new Vector3(i, 0, 0)));
        Assert.Equal(10, Sounding.Count());
        // Ten kinds in turn, three of each, so the limit for a single kind can't be what stops
        // them. Of these 30 only 15 fit beside the ten from before: 25 is the limit for the world
        // as a whole, and the click still gets through as the 26th.
        for (var i = 0; i < 30; i++)
            _bus.Publish(new PlayPlayerSoundSignal(PlayerAudioType.Harp + i % 10, new Vector3(i, 0, 0)));
        Assert.Equal(25, Sounding.Count());
        _bus.Publish(new PlayGuiAudioSignal(GuiAudioType.ButtonClick));
        Assert.Equal(26, Sounding.Count());

        // A one-shot gives its source back when it has ended.
        Tweens.Step(1.1f);
        // Every clip lasts one second, so 1.1 is just past the end.
        Assert.Empty(Sounding);
        Assert.All(_sources.Where(source => source.Source.IsAlive), source => Assert.Null(source.Source.Clip));
    }

    [Fact]
    public void ASourceFromThePoolIsNotFoundWhereItSoundedLast()
    {
        var place = new Vector3(4, 5, 6);
        // Leaves sources in the pool that last stood at this place. If the interface sound takes
        // one of them and the old place still counted, stopping the taunt there would silence it.
        for (var i = 0; i < 3; i++)
            _bus.Publish(new PlayPlayerSoundSignal(PlayerAudioType.PutBlock, place));
        Tweens.Step(1.1f);

        // A taunt is stopped by its place.
        _bus.Publish(new PlayGuiAudioSignal(GuiAudioType.Bonus));
        _bus.Publish(new PlayMiniGamesSoundSignal("hs_taunt_0", 0, place));
        Assert.Single(Sounding);
    }

    [Fact]
    public void ALoopMovesInsteadOfSoundingTwiceAndStopsByItsKey()
    {
        _bus.Publish(new PlayPlayerSoundSignal(PlayerAudioType.Rain, new Vector3(1, 2, 3), IsLoop: true, Volume: 0.5f));
        // The same loop again must move the source that already plays; a second source would fail
        // the Single below.
        _bus.Publish(new PlayPlayerSoundSignal(PlayerAudioType.Rain, new Vector3(4, 5, 6), IsLoop: true));
        var rain = Assert.Single(Sounding);
        Assert.Equal(new Vector3(4, 5, 6), rain.Obj.Transform.Position);
        Assert.Equal(0.5f, rain.Source.Volume);
        _bus.Publish(new StopPlayerSoundSignal(PlayerAudioType.Rain));
        Assert.Empty(Sounding);
    }

    [Fact]
    public void BodiesStepOnceAtATimeAndOnlyThreeMobsScream()
    {
        _bus.Publish(new PlayStepSoundSignal(7, Vector3.Zero, BlockMaterialType.Wood));
        // Body 7 is still sounding its first step, so this one is dropped, while body 8 has its
        // own. That makes two, and the three screams let through out of five bring the count to
        // five.
        _bus.Publish(new PlayStepSoundSignal(7, Vector3.Zero, BlockMaterialType.Wood));
        _bus.Publish(new PlayStepSoundSignal(8, Vector3.Zero, BlockMaterialType.Wood));
        Assert.Equal(2, Sounding.Count());
        for (var i = 0; i < 5; i++)
            _bus.Publish(new PlayHurtSoundSignal(MobType.Pig, Vector3.Zero));
        Assert.Equal(5, Sounding.Count());
    }

    [Fact]
    public void SilenceSparesTheInterfaceAndATauntEndsOnRequest()
    {
        // With 5 the taunt begins as a loop; the same name and place with 0 ends it.
        _bus.Publish(new PlayMiniGamesSoundSignal("hs_taunt_1", 5, new Vector3(3, 0, 0)));
        Assert.True(Assert.Single(Sounding).Source.Loop);
        _bus.Publish(new PlayMiniGamesSoundSignal("hs_taunt_1", 0, new Vector3(3, 0, 0)));
        Assert.Empty(Sounding);

        _bus.Publish(new SetEnableAudioSignal(false));
        _bus.Publish(new PlayDigSoundSignal(BlockMaterialType.Sand));
        _bus.Publish(new PlayIdleSoundSignal(MobType.Cow, Vector3.Zero));
        Assert.Empty(Sounding);
        _bus.Publish(new PlayGuiAudioSignal(GuiAudioType.Coins));
        Assert.Single(Sounding);
    }

    /// <summary>
    /// Keeps one clip for each name, so that asking twice for a sound gives the same object. 32000
    /// samples at 32000 a second make one second.
    /// </summary>
    private AudioClip Clip(string name) => _clips.TryGetValue(name, out var clip) ? clip : _clips[name] = new AudioClip(name, new float[32000], 1, 32000);
}
