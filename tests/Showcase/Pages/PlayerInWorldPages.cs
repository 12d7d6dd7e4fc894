/*
 * Puts the local player into freshly generated land and shows it through the first, third or
 * second person camera. Show generates the land around the spawn point, binds the player's
 * services into the world's own container, and then places, initializes and activates a real
 * PlayerController. Bind supplies the real views, body and movement, and substitutes for accounts,
 * network actions and other things the picture doesn't need. The order matters: preferences,
 * bindings and time have to be ready before the controller is resolved.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Materials;

namespace Showcase.Pages;

/// <summary>The local player in generated land, as each camera shows it.</summary>
internal static class PlayerInWorldPages
{
    /// <summary>
    /// Used for both the spawn point and the land. Two different seeds would put the player at a
    /// height that doesn't fit the ground.
    /// </summary>
    private const long Seed = 7;

    [ShowcasePage("player-first")]
    public static void First(Stage stage) => Show(stage, CameraMode.FirstPerson);

    [ShowcasePage("player-third")]
    public static void Third(Stage stage) => Show(stage, CameraMode.ThirdPerson);

    [ShowcasePage("player-second")]
    public static void Second(Stage stage) => Show(stage, CameraMode.SecondPerson);

    private static void Show(Stage stage, CameraMode mode)
    {
        // The player brings its own camera, so the stage's is switched off and lends only its
        // background colour further down.
        stage.Camera.Enabled = false;
        var world = WorldPages.Create(stage, 5, 0);
        var spawn = new Generator(Seed).Spawn;
        // Shifting by 4 gives the chunk of 16 blocks that holds the spawn: x 37 is in chunk 2, and
        // x -3 in chunk -1.
        world.Generate(Seed, spawn.X >> 4, spawn.Z >> 4);
        WorldPages.Show(world);
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        Prefs.CameraMode.Value = mode;
        Prefs.FieldOfView.Value = 60;
        var container = world.Container;
        Bind(container);
        container.Resolve<IEngineEventService>().Initialize(new SceneObject("Scripts"));
        ServerTime.Update(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds());
        container.Resolve<ITimeController>().SetPaused(false);
        var controller = container.Resolve<PlayerController>();
        // The lower four bits are the place within the chunk, also for negative numbers: 37 gives
        // 5 and -3 gives 13. Half a block more puts the player in the middle of the block, and one
        // more in height puts it on top.
        controller.SetPosition(new Vector3((spawn.X & 15) + 0.5f, spawn.Y + 1, (spawn.Z & 15) + 0.5f));
        controller.Initialize(false);
        controller.SetRotation(8, (int)spawn.Yaw);
        controller.UpdateArmor();
        controller.Activate(false, true);
        (controller.Camera.Clear, controller.Camera.BackgroundColor) = (CameraClear.SolidColor, stage.Camera.BackgroundColor);
        // Starts walking forward at 60, once the player has had time to settle, which leaves 30
        // frames of the 90 for the walk to show.
        stage.Later(() => controller.SetForwardAndStrafing(new Vector2(0, 1)), 60);
        stage.Frames = 90;
    }

    /// <summary>
    /// Works on the container of an already created world, since it resolves the block set, item
    /// meshes, signals and materials from it.
    /// </summary>
    private static void Bind(GameEngine.Injection.Container container)
    {
        container.Bind<ITimeController>().To<TimeController>().Single();
        // Built by a method so that the substitute can hand out the container's real time
        // controller. The same controller is the one set running in Show.
        container.Bind<IToolsService>().ToMethod(static context =>
        {
            var time = context.Container.Resolve<ITimeController>();
            var tools = Substitute.For<IToolsService>();
            tools.TimeController.Returns(time);
            tools.SetupProtocolSettings.GravityAcceleration.Returns(-0.08f);
            tools.SetupProtocolSettings.InteractionDistance.Returns(6);
            tools.SetupProtocolSettings.MaxHitDistance.Returns(4);
            return tools;
        }).Single();
        container.BindSubstitute<IItemSet>();
        // A real item set is needed to make the sword and armour, while the container itself
        // offers only a substitute for IItemSet.
        var items = new ItemSet(
            new ItemFactory(), container.Resolve<Voxmoor.Model.Map.Block.IBlockSet>(), container.Resolve<IItemMeshBuilder>(),
            container.Resolve<Zorv.Signal.MySignals>(),
            Substitute.For<Voxmoor.Model.Map.IItemBlockValidator>());
        var sword = new ItemStack(items[Ids.DiamondSwordId], 1, 0, null, null, null);
        // The first two places stay empty and the last three hold 307, 308 and 309. The zeros must
        // stay, because the position in the array tells the pieces apart.
        ItemStack[] armor = [.. new short[] { 0, 0, 307, 308, 309 }.Select(id => id == 0 ? ItemStack.Empty : new ItemStack(items[id], 1, 0, null, null, null))];
        var inventory = container.BindSubstitute<IPlayerInventory>();
        inventory.CurrentItem.Returns(sword);
        inventory.ArmorInventory.Returns(armor);
        var materials = container.Resolve<IMaterialResources>();
        // The constructor fills what the static PlayerSkins.Get reads, so it has to run before the
        // options below ask for skin 0.
        _ = new PlayerSkins(materials);
        container.BindSubstitute<IOptions>().PlayerSkin.Returns(PlayerSkins.Get(0));
        container.BindSubstitute<IAccount>();
        container.BindSubstitute<IProcessActionService>();
        container.BindSubstitute<ITeleportSFXController>();
        container.BindSubstitute<IEntityFoodParticles>();
        // Any member that returns a Color32 gives white, so the player isn't tinted by its
        // surroundings.
        container.BindSubstitute<IEnvironmentController>().ReturnsForAll(Color32.White);
        container.BindSubstitute<IPumpkinBlurController>();
        container.Bind<IEntityMovementInterpolator>().To<SmoothMovementInterpolator>();
        container.BindSelfAndInterfaces<Player>().Single();
        container.Bind<IPlayerEntityView>().To<PlayerEntityView>().Single();
        container.Bind<IPlayerHand>().To<PlayerHand>().Single();
        // All three views are bound to the same interface and told apart by id, so the ids must
        // match those asked for where the views are injected.
        container.Bind<IPlayerView>().To<FPPlayerView>().Id("FirstPerson").Single();
        container.Bind<IPlayerView>().To<TPPlayerView>().Id("ThirdPerson").Single();
        container.Bind<IPlayerView>().To<SPPlayerView>().Id("SecondPerson").Single();
        // Into limits a binding to the views named there. The first person view gets its own
        // animation, while the third and second person views use the same type.
        container.Bind<IAnimationView>().To<FpAnimationView>().Into(typeof(FPPlayerView)).Single();
        container.Bind<IAnimationView>().To<TpAnimationView>().Into(typeof(TPPlayerView), typeof(SPPlayerView)).Cached();
        container.Bind<IPlayerCameraView>().To<FPCameraView>().Into(typeof(FPPlayerView)).Single();
        container.Bind<IPlayerCameraView>().To<TPCameraView>().Into(typeof(TPPlayerView)).Cached();
        container.Bind<SPCameraView>().Single();
        container.Bind<IPlayerBody>().To<PlayerBody>();
        // The body is built from a named template, which is why Show registers the template
        // library before it resolves the controller.
        container.Bind<PlayerBodyTemplate>().ToTemplate("Entity/PlayerModel", "PlayerBody");
        container.Bind<IBlockPlayerBody>().To<BlockPlayerBody>();
        container.Bind<BlockPlayerBodyTemplate>().ToTemplate("Entity/BlockPlayerBody", "BlockPlayerBody");
        container.Bind<IToolMeshFactory>().To<ToolMeshFactory>().Single();
        container.Bind<IHandBuilder>().To<HandBuilder>().Single();
        container.Bind<IWaterPush>().To<WaterPush>();
        container.Bind<Voxmoor.Service.Map.IRayBoxCollisionService>().To<Voxmoor.Service.Map.RayBoxCollisionService>().Single();
        container.Bind<PlayerController>().Single();
    }
}
