using GameEngine;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables.Impl;
using Voxmoor.Controller.Environment;
using Voxmoor.Enums;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Environment;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Templates;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Sky;

public class EnvironmentControllerTests
{
    private readonly Heaven _heaven = new() { Tick = 6000 };
    private readonly Render _render = new();
    private readonly SignalBus _bus = new();
    private readonly IPlayer _player = Substitute.For<IPlayer>();
    private readonly IEnvironmentControllersFactory _parts = Substitute.For<IEnvironmentControllersFactory>();
    private readonly SurvivalEnvironmentController _environment;
    private TextureMapType _lightMap;
    private int _relit;
    private short _block;

    public EnvironmentControllerTests()
    {
        EngineSystems.Reset();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        // Set before Enter, because the clear-air fog of (68, 80) that the tests expect belongs to
        // a radius of 5.
        Prefs.ChunkletLookRadius.Value = 5;
        _bus.Initialize(new AtOnce());
        _environment = Enter<SurvivalEnvironmentController>();
        _environment.SkyLightLevelChanged += () => _relit++;
    }

    private (float Start, float End) Fog => (_render.FogStartDistance, _render.FogEndDistance);

    [Fact]
    public void FluidsCloseInAndAirOpensUpAgain()
    {
        Assert.Equal((68, 80), Fog);
        _block = 10;
        _environment.ChangeEnvironment(false);
        Assert.Equal((0, 2), Fog);
        Assert.Equal(new Color32(185, 50, 50), _render.FogColor);
        _block = 9;
        _environment.ChangeEnvironment(false);
        // Under water the distance for land has no say: the fog stays at 19 instead of shrinking
        // to 3.
        _environment.ResetFogDistanceTo(3);
        Assert.Equal((0, 19), Fog);
        _player.HasStatusEffect(pStatusEffectType.WaterBreathing).Returns(true);
        // Changing the stubbed answer alone tells the controller nothing; the signal makes it ask
        // again, which moves the end from 19 to 25.
        _bus.Publish(new StatusEffectsUpdatedSignal());
        Assert.Equal((0, 25), Fog);
        _block = 0;
        _environment.ChangeEnvironment(false);
        Assert.Equal((68, 80), Fog);
    }

    [Fact]
    public void LandThatArrivesIsUncoveredSlowly()
    {
        // A negative distance leaves the fog as it was.
        _environment.ResetFogDistanceTo(-1);
        Assert.Equal((68, 80), Fog);
        _environment.ResetFogDistanceTo(5);
        Assert.Equal((1, 5), Fog);
        // Without force the fog opens by a tween: after a step of 1 it is still on its way, after
        // 2.1 in all it has arrived.
        _environment.SetFogDistancesAccordingToLookRadius(5, forced: false);
        Tweens.Step(1);
        Assert.InRange(Fog.End, 20, 79);
        Tweens.Step(1.1f);
        Assert.Equal((68, 80), Fog);

        // Who dives meanwhile sees no farther than others, and nobody comes up to land that is still to come.
        _environment.ResetFogDistanceTo(5);
        _environment.SetFogDistancesAccordingToLookRadius(5, forced: false);
        Tweens.Step(1);
        _block = 9;
        _environment.ChangeEnvironment(false);
        Assert.Equal((0, 19), Fog);
        _block = 0;
        // The reset comes before the controller learns of the air, so surfacing must land on (1,
        // 5) and not on the full view.
        _environment.ResetFogDistanceTo(5);
        _environment.ChangeEnvironment(false);
        Assert.Equal((1, 5), Fog);
    }

    [Fact]
    public void NightDarkensAndNightVisionDoesNot()
    {
        _relit = 0;
        // Sunset began at 12000, but 100 ticks of it change the light too little to raise the
        // event.
        _heaven.GoTo(12100);
        Assert.Equal(0, _relit);
        _heaven.GoTo(15599);
        Assert.Equal((1, TextureMapType.NightLight, 0.1f), (_relit, _lightMap, _environment.SkyBrightness));
        _player.HasStatusEffect(pStatusEffectType.NightVision).Returns(true);
        _bus.Publish(new StatusEffectsUpdatedSignal());
        Assert.Equal((2, TextureMapType.DayLight, 0f), (_relit, _lightMap, _environment.SkyLightOffset));
    }

    [Fact]
    public void WhoWantsNoNightHasNoneEvenWhereItIsFixed()
    {
        Prefs.DisableNight.Value = true;
        var creative = Enter<CreativeEnvironmentController>();
        creative.FixPartOfDay(pPartOfDay.Night);
        Assert.Equal(1, creative.SkyBrightness);
        creative.ToggleWeatherState(pWeatherState.Precipitation);
        // NSubstitute hands out the same automatic substitute on each call, so these are the stars
        // the controller was given. Clearing their calls leaves only what follows to be counted.
        var stars = _parts.CreateStarsController();
        stars.ClearReceivedCalls();
        Prefs.DisableNight.Value = false;
        creative.UpdateSettings();
        Assert.Equal(0.1f, creative.SkyBrightness);
        // Night is back by now, yet precipitation keeps the stars hidden until the weather clears.
        stars.DidNotReceive().SetActive(true);
        creative.ToggleWeatherState(pWeatherState.Clear);
        stars.Received(1).SetActive(true);
    }

    private T Enter<T>() where T : EnvironmentController
    {
        var map = Substitute.For<IMap>();
        // The lambda reads _block at each call, so a test can swap the block after the controller
        // is built.
        map.GetBlockData(default).ReturnsForAnyArgs(_ => new BlockData(_block, 0, 15, 0));
        var maps = Substitute.For<ITextureMapService>();
        maps.GetTextureMap(Arg.Do<TextureMapType>(type => _lightMap = type));
        // Arguments are matched to the constructor at run time, so a changed signature breaks the
        // tests here and not at compile time.
        var environment = (T)Activator.CreateInstance(
            typeof(T), new EngineSceneObject(TemplateLibrary.Instantiate("Environment/Sky")), _parts, map, _render, _heaven.Tools, maps,
            new SunLightService(_heaven.Tools), _player, new MySignals(_bus))!;
        environment.EnableAndSetCameraContainer(new EngineTransform(new SceneObject("Camera")));
        return environment;
    }
}
