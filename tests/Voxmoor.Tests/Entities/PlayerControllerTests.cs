/*
 * Drives a real PlayerController and a real Player whose view, inventory, options and services are
 * substitutes. The constructor wires them before each test, and the tests then call the controller
 * and look at the player's state, the recorded gestures and field of view, or the calls that
 * reached the view. The substitutes read fields of this class, so a test changes the held item or
 * the armour by writing to _inHand or _armor. Time stands still unless a test moves it, by raising
 * Tick on the time controller or by stepping the tweens.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Config;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Entities;

public class PlayerControllerTests
{
    private static readonly ItemStack Shield = HeldItems.Stack(Ids.ShieldId);
    /// <summary>
    /// Three loaves in a stack of up to 64, against a stew whose stack holds only one: the eating
    /// test depends on this difference.
    /// </summary>
    private static readonly ItemStack Bread = HeldItems.Food(Ids.BreadId, 64, 3);
    private static readonly ItemStack Stew = HeldItems.Food(Ids.MushroomStewId, 1, 1);

    private readonly IPlayerView _view = Substitute.For<IPlayerView>();
    private readonly List<HandGesture> _gestures = [];
    private readonly TestWorld _world = new();
    /// <summary>
    /// The inventory substitute hands out this same array, so a write to a slot is visible to the
    /// controller, which is then told by UpdateArmor.
    /// </summary>
    private readonly ItemStack[] _armor = [.. Enumerable.Repeat(ItemStack.Empty, 5)];
    private readonly Player _player;
    private readonly PlayerController _controller;
    private ItemStack _inHand = ItemStack.Empty;
    private CameraMode _mode;
    private int _fieldOfView;
    private readonly IToolsService _tools = Substitute.For<IToolsService>();

    public PlayerControllerTests()
    {
        // Engine systems and Prefs are static and outlive a test's instance, so they are put back
        // to known values before the player and controller are built.
        EngineSystems.Reset();
        Prefs.FieldOfView.Value = 60;
        Prefs.CameraMode.Value = 0;
        Prefs.IsFlying.Value = false;
        var rules = _tools.SetupProtocolSettings;
        rules.GravityAcceleration.Returns(-0.08f);
        rules.InteractionDistance.Returns(5);
        rules.MaxHitDistance.Returns(4);
        rules.MinTicksBetweenHits.Returns(3);
        var inventory = Substitute.For<IPlayerInventory>();
        // The lambda is evaluated at each read, so later changes of _inHand are seen; a plain
        // value would stay at the empty stack.
        inventory.CurrentItem.Returns(_ => _inHand);
        inventory.ArmorInventory.Returns(_armor);
        var signals = new MySignals(new SignalBus());
        _player = new Player(_world.Map, Substitute.For<IAccount>(), _tools, new SmoothMovementInterpolator(), inventory, signals);
        var camera = new SceneObject("Camera");
        var entityView = Substitute.For<IPlayerEntityView>();
        entityView.CameraObj.Returns(camera);
        entityView.Camera.Returns(camera.AddComponent<Camera>());
        var skin = new PlayerSkin(new ResourceLocation("Assets/Resources/Images/skin_0.png"), Substitute.For<IMaterialResources>());
        var options = Substitute.For<IOptions>();
        options.PlayerSkin.Returns(skin);
        _view.PlayerCameraMode.Returns(_ => _mode);
        _view.CanInteract(default).ReturnsForAnyArgs(true);
        // Both overloads, with and without a duration, write to _fieldOfView, so the tests need
        // not care which one the controller picks.
        _view.SetFieldOfView(Arg.Do<int>(degrees => _fieldOfView = degrees));
        _view.SetFieldOfView(Arg.Do<int>(degrees => _fieldOfView = degrees), Arg.Any<float>());
        var views = Substitute.For<IGenericFactory<IPlayerView>>();
        // The factory is asked for a view by the name of a camera mode. One substitute serves for
        // all modes, and the name is parsed into _mode so that the view reports the mode it was
        // last created for.
        views.Create(null!).ReturnsForAnyArgs(call =>
        {
            _mode = Enum.Parse<CameraMode>((string)call[0]);
            return _view;
        });
        _controller = new PlayerController(
            _player, views, options, Substitute.For<IEnvironmentController>(), entityView, _tools,
            Substitute.For<ITeleportSFXController>(), Substitute.For<IProcessActionService>());
        _controller.Initialize(signals);
        // Subscribed after Initialize, so gestures set during the start are not in the list.
        _controller.HandGestureChanged += () => _gestures.Add(_controller.CurrentHandGesture);
        _player.SetPositionAndBounds(new Vector3(0.5f, 10, 0.5f));
    }

    [Fact]
    public void SpeedIsTheProductOfAllThatSlowsOrHastens()
    {
        _controller.MovementSpeed = 2 * PlayerController.DefaultPlayerSpeed;
        Assert.Equal(2, _player.SpeedMultiplier, 4);
        _controller.SetSneakMode(true);
        // The player's own CurrentItem and the inventory's are separate here, so both are set to
        // the bread.
        _inHand = _player.CurrentItem = Bread;
        _player.FoodPoints = 10;
        _controller.EatingStart();
        // The base factor of 2 comes down to 0.5, so sneaking and eating together leave a quarter.
        // Sprinting alone gives 2.6 / 2 = 1.3, and spectating 5 / 2 = 2.5.
        Assert.Equal(0.5f, _player.SpeedMultiplier, 4);
        _controller.EatingStop();
        _controller.SetSneakMode(false);
        _controller.StartSprinting();
        Assert.Equal(2.6f, _player.SpeedMultiplier, 4);
        // With 6 food points the sprint ends, which brings the factor back to 2, and a new one is
        // refused.
        _controller.UpdateFoodPoints(6);
        Assert.Equal(2, _player.SpeedMultiplier, 4);
        _controller.StartSprinting();
        Assert.False(_player.IsSprinting);
        _controller.SpectatorModeEnabled = true;
        Assert.Equal(5, _player.SpeedMultiplier, 4);
    }

    [Fact]
    public void SpeedWidensTheViewAndSlownessNarrowsIt()
    {
        var effects = new pStatusEffects();
        effects.StatusEffects.Add(new pStatusEffect { Type = pStatusEffectType.MovementSpeed, Level = 2, TicksLeft = 100 });
        _controller.UpdatePlayerInfo(new pPlayer { StatusEffects = effects });
        // The set 60 degrees plus 20 for speed at level 2. Sprinting adds 10, to 90; when the
        // effect goes, the sprint's 10 remain, to 70; with no health left it is the bare 60 again.
        Assert.Equal(80, _fieldOfView);
        _controller.StartSprinting();
        Assert.Equal(90, _fieldOfView);
        _controller.UpdatePlayerInfo(new pPlayer { StatusEffects = new pStatusEffects() });
        Assert.Equal(70, _fieldOfView);
        _player.Health = 0;
        _controller.CancelShooting();
        Assert.Equal(60, _fieldOfView);
    }

    [Fact]
    public void WhoLetsGoOfAllKeysAtAnEdgeDoesNotSlideOverIt()
    {
        // A single block with its top at 10 and nothing around it, so a player who slides off
        // falls clearly below 9.99.
        _world[new Vector3i(0, 9, 0)] = (Ids.StoneId, 0);
        _controller.SetSneakMode(true);
        // On open ground this push would settle at 0.05 / (1 - 0.546), about 0.11 blocks a tick.
        // Forty ticks would make some four blocks, more than enough to reach the edge half a block
        // away.
        for (var tick = 0; tick < 40; tick++)
            Slide(0.05f);
        _controller.SetSneakMode(false);
        for (var tick = 0; tick < 20; tick++)
            Slide(0);
        Assert.InRange(_player.BoundingBox.Min.Y, 9.99f, 10.01f);

        void Slide(float push)
        {
            // Does by hand what a physics tick does: adds the push to what is left of the motion,
            // sets a downward pull, moves with collisions, then damps. The damping comes last, so
            // the next tick starts with 0.546 of the motion.
            _player.Motion = new Vector3(0, -0.08f, _player.Motion.Z + push);
            _player.MoveEntity(_player.Motion);
            _player.Motion *= 0.546f;
        }
    }

    [Fact]
    public void AShieldGoesDownForASwing()
    {
        _inHand = Shield;
        _controller.SetSneakMode(true);
        _view.Received().StartRightHandShieldBlocking();
        _view.DidNotReceive().StartLeftHandShieldBlocking();
        // A shield in the armour slot is held in the left hand, and it takes over although the
        // right hand still has one too.
        _armor[ArmorType.Shield.ToArmorSlot()] = Shield;
        _controller.UpdateArmor();
        _view.Received().StartLeftHandShieldBlocking();
        _view.ClearReceivedCalls();
        _controller.Activate(false, true);
        _view.Received().StartLeftHandShieldBlocking();
        _gestures.Clear();
        _controller.PlayAttackAnimation();
        // The shield is lowered first, then the swing is played and ended at once. The shield
        // comes up again only after a delay of about a quarter of a second: not yet at 0.24, but
        // by 0.26.
        Assert.Equal([HandGesture.NoGesture, HandGesture.OneTimeShake, HandGesture.NoGesture], _gestures);
        Tweens.Step(0.24f);
        Assert.Equal(3, _gestures.Count);
        Tweens.Step(0.02f);
        Assert.Equal(HandGesture.StartShielding, _gestures[^1]);
        _controller.SetSneakMode(false);
        Assert.Equal(HandGesture.NoGesture, _controller.CurrentHandGesture);
    }

    [Fact]
    public void AfterASingleStewTheNextMealWaits()
    {
        _player.FoodPoints = 10;
        _inHand = _player.CurrentItem = Bread;
        _controller.EatingStart();
        _controller.EatingStop();
        // Bread can be eaten again at once, so the wait below comes from the stew and not from
        // eating as such.
        Assert.True(_controller.ItemCanBeEaten);
        _inHand = _player.CurrentItem = Stew;
        _controller.EatingStart();
        _controller.EatingStop();
        // The block lasts five ticks: it is checked before each of them, and the fifth lifts it.
        for (var i = 0; i < 5; i++)
        {
            Assert.False(_controller.ItemCanBeEaten);
            _tools.TimeController.Tick += Raise.Event<Action>();
        }

        Assert.True(_controller.ItemCanBeEaten);
        // One tick more must do no harm, and the last line checks that the controller has taken
        // its handler off Tick.
        _tools.TimeController.Tick += Raise.Event<Action>();
        _tools.TimeController.ReceivedWithAnyArgs().Tick -= null;
    }

    [Fact]
    public void AnotherItemIsAnnouncedAndTheSameIsNot()
    {
        var updates = 0;
        _controller.CurrentItemUpdated += () => updates++;
        _inHand = Bread;
        _controller.SelectInventoryItem(1, false);
        _controller.SelectInventoryItem(2, false);
        // Slots 1 and 2 both yield the same bread, so only the first selection is announced.
        // Passing true announces it even when nothing has changed.
        Assert.Equal(1, updates);
        _controller.SelectInventoryItem(2, true);
        Assert.Equal(2, updates);
    }

    [Fact]
    public void TheCameraModeChangesTheView()
    {
        var changes = 0;
        _controller.CameraModeChanged += _ => changes++;
        _controller.SetCameraMode(CameraMode.FirstPerson);
        // The preference set in the constructor already selected this mode, so no change is
        // raised.
        Assert.Equal(0, changes);
        _controller.SpectatorModeEnabled = true;
        _controller.SetCameraMode(CameraMode.ThirdPerson);
        Assert.Equal(1, changes);
        Assert.Equal(CameraMode.ThirdPerson, _controller.PlayerCameraMode);
        Assert.True(_controller.Enabled);
    }

    [Fact]
    public void WalkingBackwardsIsAsFastAndEndsASprint()
    {
        _controller.StartSprinting();
        // The vector is (sideways, forward). Sideways changes its sign, so 1 becomes a strafing of
        // -1, and backwards keeps the full -1.
        _controller.SetForwardAndStrafing(new Vector2(1, -1));
        Assert.Equal(-1, _player.MoveForward);
        Assert.Equal(-1, _player.MoveStrafing);
        Assert.False(_player.IsSprinting);
    }

    [Fact]
    public void WhoDiesInTheAirLiesOnTheGroundBelow()
    {
        _world[new Vector3i(0, 3, 0)] = (Ids.StoneId, 0);
        _controller.Die();
        // The stone fills the cell at height 3, so its top is at 4. The x and z are those of the
        // cell, 0 rather than the 0.5 where he stood.
        Assert.Equal(new Vector3(0, 4, 0), _controller.Position);
    }

    [Fact]
    public void WhoDiesInTheSaddleLiesWhereHisMountStands()
    {
        var camel = new CamelMob(_world.Map);
        camel.SetPositionAndBounds(new Vector3(0.5f, 4, 0.5f));
        var mount = Substitute.For<IRidingEntityView>();
        mount.RidingEntity.Returns(camel);
        mount.Obj.Returns(new EngineSceneObject(new SceneObject("Mount") { Transform = { Position = camel.Position } }));
        _controller.SetRidingEntity(mount);
        Assert.Equal(camel.Position + camel.MountedOffset, _controller.Position);
        _player.IsGrounded = true;
        // Health is at 0 before the mount is taken away, so this is the dismount of a dead rider:
        // he must end at the camel's own position, not at the height of the seat.
        _player.Health = 0;
        _controller.SetRidingEntity(null);
        _controller.Die();
        Assert.Equal(camel.Position, _controller.Position);
    }

    [Fact]
    public void NewRulesMoveTheLimits()
    {
        // Centred five blocks from the player's centre: out of reach for a hit, limited to 4, but
        // within the 5 allowed for blocks.
        var box = new Bounds(_player.BoundingBox.Center + new Vector3(0, 0, 5), Vector3.One);
        Assert.False(_controller.CanInteractWithEntity(box));
        Assert.True(_controller.CanInteractWithBlock([box]));
        // The new value is in place before the event is raised, so a handler that reads it gets 6.
        _tools.SetupProtocolSettings.MaxHitDistance.Returns(6);
        _tools.ProtocolSettingsInitialized += Raise.Event<Action>();
        Assert.True(_controller.CanInteractWithEntity(box));
    }
}
