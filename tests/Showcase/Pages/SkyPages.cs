/*
 * Renders generated land under the game's own sky for a chosen hour, weather and direction. Each
 * page only passes its values to Show, which builds the world around the spawn point, sets up the
 * camera, binds the sky's services and controllers, and starts the environment. Bindings come
 * before the environment controller is created, because it draws on them. Clock then holds the
 * hour still, and Strike adds a lightning bolt for thunder.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Core.Tasks;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Module.Map.StatusEffects;
using Voxmoor.Protocol;
using Voxmoor.Service.Environment;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.View.Environment;
using Zorv;
using Zorv.Signal;

namespace Showcase.Pages;

/// <summary>The land under the real sky, at all hours and in all weathers.</summary>
internal static class SkyPages
{
    /// <summary>
    /// Chunks generated around the spawn. The look radius is set to one less, so land exists one
    /// step beyond what is shown.
    /// </summary>
    private const int Radius = 7;

    /// <summary>
    /// The number after the stage is the tick of the day, and the next one is the yaw in degrees.
    /// </summary>
    [ShowcasePage("sky-dawn")] public static void Dawn(Stage stage) => Show(stage, 23100, 90);
    [ShowcasePage("sky-morning")] public static void Morning(Stage stage) => Show(stage, 1500, 80);
    [ShowcasePage("sky-noon")] public static void Noon(Stage stage) => Show(stage, 6000, 20);
    [ShowcasePage("sky-dusk")] public static void Dusk(Stage stage) => Show(stage, 12700, -90);
    [ShowcasePage("sky-late")] public static void Late(Stage stage) => Show(stage, 14100, -60);
    [ShowcasePage("sky-night")] public static void Night(Stage stage) => Show(stage, 14900, 110, pitch: 0.22f);
    [ShowcasePage("sky-stars")] public static void Stars(Stage stage) => Show(stage, 18500, 200, pitch: 0.25f);
    [ShowcasePage("sky-rain")] public static void Rain(Stage stage) => Show(stage, 6000, 20, pWeatherState.Precipitation);
    [ShowcasePage("sky-thunder")] public static void Thunder(Stage stage) => Show(stage, 9000, 20, pWeatherState.Thunder);
    [ShowcasePage("sky-snow")] public static void Snow(Stage stage) => Show(stage, 6000, 20, pWeatherState.Precipitation, isCold: true);
    [ShowcasePage("sky-sick")] public static void Sick(Stage stage) => Show(stage, 6000, 20, isSick: true);
    [ShowcasePage("sky-clouds")] public static void Clouds(Stage stage) => Show(stage, 5000, 150, pitch: 0.35f);

    /// <summary>
    /// The pitch is the height of the view direction for each unit forward, not an angle: 0.22
    /// looks up by about 12 degrees and the default of -0.04 looks down by about 2.
    /// </summary>
    private static void Show(Stage stage, int tick, float yaw, pWeatherState weather = pWeatherState.Clear, float pitch = -0.04f,
        bool isCold = false, bool isSick = false)
    {
        Log.Default.MinLevel = Log.DefaultLogLevel = Log.Level.Error;
        TemplateLibrary.RegisterAll(typeof(Voxmoor.Templates.Theme).Assembly);
        // Preferences are set before the world is created, so that it is built with them.
        Prefs.ChunkletLookRadius.Value = Radius - 1;
        Prefs.EnableClouds.Value = true;
        Prefs.Shadows.Value = true;
        var world = WorldPages.Create(stage, Radius, 0);
        // Uses the same seed as the world below, so the spawn found here lies on the land that is
        // generated.
        var spawn = new Generator(WorldPages.Seed).Spawn;
        // Shifting by 4 divides by 16 and rounds down, also below zero: block 37 is in chunk 2 and
        // block -3 in chunk -1.
        world.Generate(WorldPages.Seed, spawn.X >> 4, spawn.Z >> 4);
        WorldPages.Show(world);
        // Where rain stops.
        foreach (var chunk in world.Chunklets.Select(chunklet => world.Map.GetChunk(chunklet.Position.X, chunklet.Position.Z)).Distinct())
        {
            // Several chunklets lie in one chunk, so Distinct has left each chunk once. Each
            // column gets the height just above its highest block: 70 gives 71.
            for (var x = 0; x < 16; x++)
            {
                for (var z = 0; z < 16; z++)
                    chunk.PrecipitationHeightMap[x][z] = (short)(chunk.HighestNonEmptyBlockPositionY(x, z) + 1);
            }
        }

        // Only the place within the chunk is used, so the spawn chunk counts as the origin: block
        // 37 gives 5.5 and block -3 gives 13.5. The half centres the eye on the block, and 7 lifts
        // it above the ground.
        var eye = new Vector3((spawn.X & 15) + 0.5f, spawn.Y + 7, (spawn.Z & 15) + 0.5f);
        stage.LookFrom(eye, eye + Vector3.Transform(new Vector3(0, pitch, 1), Rotations.FromEuler(0, yaw, 0)));
        // Only depth is cleared, so a sky drawn earlier stays behind the land. The next line
        // leaves the Sky and Ui layers out of this camera for the same reason.
        stage.Camera.Clear = CameraClear.DepthOnly;
        stage.Camera.CullingMask &= ~Layers.Mask(Layers.Sky, Layers.Ui);
        // Rain, snow and thunder get many more frames, as the weather is switched on only at the
        // end of this method and needs time to show.
        stage.Frames = weather == pWeatherState.Clear ? 12 : 160;

        var heaven = new Heaven { Tick = tick };
        stage.Camera.SceneObject.AddComponent<Clock>().Heaven = heaven;
        var container = world.Container;
        // High above the sea it is cold enough for snow.
        container.Resolve<IWeatherSettings>().Initialize(isCold ? -10000 : 63);
        var events = container.Resolve<IEngineEventService>();
        events.Initialize(new SceneObject("Events"));
        container.Bind<Tasks>().Single();
        // Resolved just to create the object now; the result isn't needed here.
        container.Resolve<Tasks>();
        heaven.Tools.TimeController.Ticks.Returns(100);
        heaven.Tools.TimeController.ServerTicks.Returns(100);
        container.Bind<IToolsService>().ToInstance(heaven.Tools);
        // The controllers ask for the player's place both in engine and in map coordinates, so
        // both are derived from the same eye point.
        var block = Vector3i.Engine2MapPosition(eye);
        var player = container.BindSubstitute<IPlayerController>();
        player.Position.Returns(eye);
        player.Position3I.Returns(block);
        player.HeadPosition3I.Returns(block);
        player.Enabled.Returns(true);
        container.BindSubstitute<IBlocksProcessService>();
        // Half of it is over.
        var nausea = new StatusEffect(0, 100, pStatusEffectType.Nausea, 0);
        // Without the sickness the answer is an explicit null, meaning that the effect isn't
        // active.
        container.BindSubstitute<IPlayer>().Get(pStatusEffectType.Nausea).Returns(isSick ? nausea : null);
        // Parts bound as Single are shared by all who ask for them. Everything from here to the
        // sky camera must be bound before the environment controller is created.
        container.Bind<IRender>().To<Render>().Single();
        container.Bind<ICloudTextureGenerator>().To<CloudTextureGenerator>().Single();
        container.Bind<IEnvironmentSceneObjectFactory>().To<EnvironmentSceneObjectFactory>().Single();
        container.Bind<IEnvironmentControllersFactory>().To<EnvironmentControllersFactory>().Single();
        container.Bind<ISunLightService>().To<SunLightService>().Single();
        container.Bind<ICloudSceneObject>().To<CloudSceneObject>();
        container.Bind<ISunSceneObject>().To<SunSceneObject>();
        container.Bind<IStarSceneObject>().To<StarSceneObject>();
        container.Bind<IMoonSceneObject>().To<MoonSceneObject>();
        container.Bind<IWeatherView>().To<WeatherView>().Single();
        container.Bind<IWeatherController>().To<WeatherController>().Single();
        container.Bind<ICloudsController>().To<CloudsController>().Single();
        container.Bind<ISunController>().To<SunController>();
        container.Bind<IMoonController>().To<MoonController>();
        container.Bind<IStarsController>().To<StarsController>();
        container.Bind<ISkyCameraController>().To<SkyCameraController>().Single();

        var environment = container.Instantiate<SurvivalEnvironmentController>();
        environment.UpdateChunkHeight(128);
        environment.EnableAndSetCameraContainer(new EngineTransform(stage.Camera.SceneObject));
        // Comes after the controller has been given its height and its camera.
        environment.ToggleWeatherState(weather);
        if (isSick)
        {
            // The view has to exist before the signal is published, or it would miss it.
            container.Instantiate<NauseaStatusEffectView>();
            container.Resolve<MySignals>().Publish(new StatusEffectsUpdatedSignal());
        }

        // The offset is turned by the same yaw as the camera, so the bolt stands 34 ahead and a
        // little to one side whichever way the page looks.
        if (weather == pWeatherState.Thunder)
            Strike(eye + Vector3.Transform(new Vector3(6, -6, 34), Rotations.FromEuler(0, yaw, 0)), stage);
    }

    /// <summary>
    /// Reads stage.Frames when it is called, so Show must have set it by then. With 160 frames the
    /// bolt plays at 156, late enough to still be seen at the end.
    /// </summary>
    private static void Strike(Vector3 at, Stage stage)
    {
        var bolt = TemplateLibrary.Instantiate("Entity/Lightning");
        bolt.Transform.Position = at;
        var system = bolt.GetComponentInChildren<GameEngine.Particles.ParticleSystem>()!;
        stage.Later(() => system.Play(), stage.Frames - 4);
    }

    /// <summary>
    /// Moves the heaven to its own unchanged tick on each update, which keeps the page at its hour
    /// however many frames it runs. The property is nullable because AddComponent creates the clock
    /// before Show can set it, and until then an update does nothing.
    /// </summary>
    private sealed class Clock : Component
    {
        public Heaven? Heaven { get; set; }

        protected override void OnUpdate() => Heaven?.GoTo(Heaven.Tick);
    }
}
