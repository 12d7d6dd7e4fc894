/*
 * Checks the parts of the sky one by one: daylight, sun, moon, sky camera, precipitation and
 * clouds. Time comes from a shared Heaven. The light service and the weather hear of it through
 * GoTo, whereas the sun and moon are polled, so their tests set Tick and call Update themselves.
 * Templates are registered in the constructor because the sun, moon and camera tests instantiate
 * them.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Enums.Environment;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Service.Environment;
using Voxmoor.Service.Map;
using Voxmoor.Templates;
using Voxmoor.Tools;
using Voxmoor.View.Entity;
using Voxmoor.View.Environment;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Sky;

public class SkyTests
{
    private readonly Heaven _heaven = new();

    public SkyTests()
    {
        EngineSystems.Reset();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
    }

    [Fact]
    public void DaylightFollowsTheClockTheWeatherAndTheServer()
    {
        var light = new SunLightService(_heaven.Tools);
        var news = 0;
        light.LightLevelChanged += () => news++;
        light.Enable();
        _heaven.GoTo(13000);
        // The expected values fit a fall of 0.00305 per tick from 12000 on: 1000 ticks give 3.05,
        // and the full 3600 give 10.98.
        Assert.Equal(-3.05f, light.LightOffset, 3);
        light.WeatherChanged(pWeatherState.Thunder);
        // The clock stays put, but the tick is raised again so that the thunder shows in the
        // offset.
        _heaven.GoTo(13000);
        Assert.Equal(-5, light.LightOffset);
        light.WeatherChanged(pWeatherState.Clear);
        _heaven.GoTo(15599);
        // The last bit of darkness isn't worth the news.
        news = 0;
        _heaven.GoTo(16000);
        Assert.Equal((-10.98f, 0), (MathF.Round(light.LightOffset, 2), news));

        light.FixPartOfDay(pPartOfDay.Evening);
        // The fixed evening outweighs the clock, which says day here; passing null below hands
        // control back to it.
        _heaven.GoTo(6000);
        Assert.Equal(-5.5f, light.LightOffset);
        light.FixPartOfDay(null);
        _heaven.GoTo(6000);
        Assert.Equal(0, light.LightOffset);
    }

    [Fact]
    public void TheSunSetsLargeAndRedAndStaysInTheSkyOfAnEndlessDay()
    {
        var body = new SunSceneObject(new EngineSceneObject(TemplateLibrary.Instantiate("Environment/Sun")));
        var camera = Substitute.For<ISkyCameraController>();
        _heaven.Tick = 11900;
        var sun = new SunController(new EngineSceneObject(new SceneObject()), _heaven.Tools, body, camera);
        sun.SetActive(true);
        // 13000 comes twice to give the sun a further Update at the time that is checked.
        foreach (var tick in new[] { 12001, 13000, 13000 })
        {
            _heaven.Tick = tick;
            sun.Update();
        }

        Assert.Equal(2 / 3f, sun.Ratio, 2);
        Assert.Equal(200, sun.GlowColor.A);
        // The body grows with the ratio: 1 + 2/3 gives 5/3.
        Assert.Equal(5 / 3f, body.LocalScale.X, 2);
        Assert.Equal(new Color32(255, 165, 0), (Color32)body.MeshRenderer.SharedMaterial!.Color);
        Assert.True(sun.LocalPosition.X < 0, "it sets in the west");

        _heaven.Tick = 18000;
        for (var i = 0; i < 3; i++)
            sun.Update();
        Assert.False(body.Obj.activeSelf);

        // The clock still stands at 18000, so only the fixed day can bring the sun back, without
        // the sunset's size ratio or tint.
        sun.FixPartOfDay(pPartOfDay.Day);
        for (var i = 0; i < 5; i++)
            sun.Update();
        Assert.True(body.Obj.activeSelf);
        Assert.Equal(-1, sun.Ratio);
        Assert.Equal(Color.White, body.MeshRenderer.SharedMaterial.Color);
    }

    [Fact]
    public void EveryNightShowsTheNextPhaseOfTheMoon()
    {
        var body = new MoonSceneObject(new EngineSceneObject(TemplateLibrary.Instantiate("Environment/Moon")));
        _heaven.Tick = 6000;
        var moon = new MoonController(new EngineSceneObject(new SceneObject()), _heaven.Tools, body, Substitute.For<ISkyCameraController>());
        moon.SetActive(true);
        // A set drops repeated offsets, so a count of 8 at the end proves that no two nights
        // looked alike.
        var phases = new HashSet<Vector2>();
        for (var night = 0; night < 8; night++)
        {
            // One round runs from sunset to sunrise. Going back to 14000 in the next round is what
            // makes a new night for the controller.
            foreach (var tick in new[] { 14000, 14000, 14600, 18000, 22500, 22500, 23500, 23500 })
            {
                _heaven.Tick = tick;
                moon.Update();
                if (tick == 18000)
                    Assert.True(body.Obj.activeSelf);
            }

            Assert.False(body.Obj.activeSelf);
            phases.Add(body.MeshRenderer.SharedMaterial!.MainTextureOffset);
        }

        Assert.Equal(8, phases.Count);
    }

    [Fact]
    public void TheSkyTurnsInTheSameFrameAsTheLand()
    {
        var events = new EngineEventService();
        events.Initialize(new SceneObject());
        var sky = new EngineSceneObject(TemplateLibrary.Instantiate("Environment/SkyCamera"));
        var eyes = new SceneObject();
        new SkyCameraController(sky, events).SetFollowCamera(new EngineTransform(eyes));
        // The eyes turn only during LateUpdate, in a handler added after the controller was set
        // up. Had the controller copied the rotation before this ran, a single step would leave
        // the sky at the old angle.
        events.LateUpdate += () => eyes.Transform.Rotation = Rotations.FromEuler(0, 90, 0);
        GameLoop.Step();
        Assert.Equal(eyes.Transform.Rotation, sky.Transform.Rotation);
    }

    /// <summary>
    /// The first two rows differ only in height, which turns rain to snow. The third is cold enough
    /// for snow low down, and the fourth shows that a dry chunk stays clear however cold it is.
    /// </summary>
    [Theory]
    [InlineData(true, 0.2f, 63, WeatherType.Rain)]
    [InlineData(true, 0.2f, 103, WeatherType.Snow)]
    [InlineData(true, 0.1f, 10, WeatherType.Snow)]
    [InlineData(false, 0.1f, 10, WeatherType.Clear)]
    public void HighAndColdPlacesHaveSnow(bool isWet, float temperature, int height, WeatherType expected)
    {
        var chunk = Substitute.For<IChunk>();
        chunk.CanPrecipitate.Returns(isWet);
        chunk.Temperature.Returns(temperature);
        Assert.Equal(expected, new WeatherSettings().GetPrecipitationTypeForBlock(chunk, height));
    }

    [Fact]
    public void RainFollowsThePlayerWhereItGetsWetAndElseFadesWhereItFell()
    {
        var (chunk, map, player) = (Substitute.For<IChunk>(), Substitute.For<IMap>(), Substitute.For<IPlayerController>());
        // Whatever position is asked for, the same chunk comes back, so changing it changes the
        // land all around.
        map.GetChunk(0, 0).ReturnsForAnyArgs(chunk);
        player.Enabled.Returns(true);
        // Until FadeOut is called, faded fails the test. Afterwards it holds the callback the
        // controller passed in, and the test decides when the fade ends by calling it.
        var (view, drawn, faded) = (Substitute.For<IWeatherView>(), 0, new Action(() => Assert.Fail("Nothing fades")));
        view.WhenForAnyArgs(it => it.SetColliderMesh(null!)).Do(_ => drawn++);
        view.WhenForAnyArgs(it => it.FadeOut(null!)).Do(call => faded = call.Arg<Action>());
        var weather = new WeatherController(
            Substitute.For<IBlocksProcessService>(), map, player, _heaven.Tools, Substitute.For<IWeatherSettings>(), view);
        weather.Initialize(new MySignals(new SignalBus()));

        weather.SetWorldWeatherState(pWeatherState.Precipitation);
        Assert.False(IsDrawnAfterAStep(isWet: false));
        Assert.True(IsDrawnAfterAStep(isWet: true));
        Assert.True(IsDrawnAfterAStep(isWet: true));
        // A stub chunk draws nothing, but it doesn't start a fade either; that waits for a real
        // dry chunk.
        chunk.IsStub.Returns(true);
        Assert.False(IsDrawnAfterAStep(isWet: false));
        view.DidNotReceiveWithAnyArgs().FadeOut(null!);
        chunk.IsStub.Returns(false);
        Assert.False(IsDrawnAfterAStep(isWet: false));
        Assert.False(IsDrawnAfterAStep(isWet: false));
        faded();
        Assert.Equal(pWeatherState.Clear, weather.CurrentWeatherState);

        // The world's weather was never cleared, so wet land brings the rain back after the fade.
        Assert.True(IsDrawnAfterAStep(isWet: true));
        // When the world itself clears, rain goes on being drawn over wet land until the fade
        // reports its end.
        weather.SetWorldWeatherState(pWeatherState.Clear);
        Assert.True(IsDrawnAfterAStep(isWet: true));
        Assert.True(IsDrawnAfterAStep(isWet: true), "The last rain falls all around");
        faded();
        Assert.False(IsDrawnAfterAStep(isWet: true));

        bool IsDrawnAfterAStep(bool isWet)
        {
            // The count restarts before the move and the tick, so it covers this step only.
            // ChangedBlock marks the move as one into another block.
            drawn = 0;
            chunk.CanPrecipitate.Returns(isWet);
            player.TransformChanged += Raise.Event<Action<PlayerMove>>(new PlayerMove { ChangedBlock = true });
            _heaven.GoTo(6000);
            return drawn > 0;
        }
    }

    [Theory]
    [InlineData(6)]
    [InlineData(20)]
    public void CloudsAreSolidInTheMiddle(int size)
    {
        var texture = new CloudTextureGenerator().GenerateTexture(size, 0.5f);
        Assert.Equal(Color32.White, texture.GetPixel(size / 2, size / 2));
        // One fully transparent pixel is enough here; together with the solid centre it rules out
        // a uniform texture.
        Assert.Contains(texture.Pixels.ToArray(), pixel => pixel.A == 0);
    }
}
