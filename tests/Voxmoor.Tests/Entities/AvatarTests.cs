/*
 * Tests the avatar that shows another player: its pose, gestures, held tool, armour, riding, death
 * and reuse from a pool. The constructor builds a real EnemyBlockView with a humanoid body and a
 * block body, while materials, item meshes, teleport rings and engine events are substitutes. No
 * frame runs by itself: a test raises Update on the event substitute, calls OnLateUpdate, or steps
 * the game loop when time has to pass. A life of the avatar runs from Init through Enabled to
 * OnPutToPool, and the tests on reuse keep that order.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.Tests.World;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Entities;

public class AvatarTests
{
    private readonly TestWorld _world = new();
    private readonly EnemyBlockView _view;
    private readonly ITeleportSFXController _rings = Substitute.For<ITeleportSFXController>();
    private readonly IEngineEventService _events = Substitute.For<IEngineEventService>();

    public AvatarTests()
    {
        // Engine state is shared between tests, so it is reset before anything is created in it.
        EngineSystems.Reset();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var material = new Material("Entity/Opaque");
        var materials = Substitute.For<IMaterialResources>();
        // One material answers for each member that returns a Material, so no test depends on
        // which one a body part asks for.
        materials.ReturnsForAll(material);
        _ = new PlayerSkins(materials);
        var meshBuilder = Substitute.For<IItemMeshBuilder>();
        meshBuilder.ReturnsForAll(new Mesh());
        var meshes = new ToolMeshFactory();
        var body = new PlayerBody(TemplateLibrary.Instantiate("Entity/PlayerModel").GetComponent<PlayerBodyTemplate>()!, meshes);
        var block = new BlockPlayerBody(TemplateLibrary.Instantiate("Entity/BlockPlayerBody").GetComponent<BlockPlayerBodyTemplate>()!);
        var container = new Container();
        container.Bind<IBlockPlayerBody>().ToInstance(block);
        container.Bind<Holder>();
        // The block body goes in lazily, through Holder, while the humanoid body is handed over
        // directly and is the one worn at first.
        _view = new EnemyBlockView(
            new EngineSceneObject(new SceneObject("Enemy")), new Enemy(_world.Map), _events, materials, body,
            container.Resolve<Holder>().Body, new SmoothMovementInterpolator(), _world.Blocks, meshBuilder);
        // The id 7 matters later: the teleport ring is created for it, and the mount names it as
        // its driver.
        _view.Init(new EnemyInfo(7, "Ada", 0), _rings);
        _view.Enabled = true;
    }

    /// <summary>
    /// DeltaAngle brings the yaw into the range from -180 to 180, so 350 would read as -10.
    /// Rounding to whole degrees hides float noise.
    /// </summary>
    private float BodyYaw => MathF.Round(Rotations.DeltaAngle(0, Rotations.ToEuler(_view.CurrentPlayerBody.Obj.Transform.Rotation).Y));

    [Fact]
    public void TheBodyTrailsTheHeadBy60DegreesAtMost()
    {
        // The head's yaw of 59 is within the 60 degrees allowed, so the body stays at 0. The next
        // yaw of 70 exceeds them by 10, and the body follows by just that much.
        _view.SetRotation(new Vector3(350, 59, 0));
        _events.Update += Raise.Event<Action>();
        Assert.Equal(0, BodyYaw);
        _view.SetRotation(new Vector3(170, 70, 0));
        _events.Update += Raise.Event<Action>();
        Assert.Equal(10, BodyYaw);
        // The head is posed in the late update, after the body has turned. The pitch of 170 that
        // was set must come out limited to 60.
        _view.OnLateUpdate();
        Assert.Equal(60, Rotations.ToEuler(_view.CurrentPlayerBody.Head.Rotation).X, 1);
    }

    [Fact]
    public void GesturesThatEndAtOnceLeaveTheHandAsItWas()
    {
        _view.SetHandGesture(HandGesture.StartDigging);
        _view.SetHandGesture(HandGesture.TeleportIn);
        // Single proves that digging made no ring; the next line checks the arguments of the one
        // call there was.
        Assert.Single(_rings.ReceivedCalls());
        _rings.Received().Create(7, Arg.Any<Vector3>(), HandGesture.TeleportIn);
        // Teleporting is passed on to the rings and does not replace the running gesture, whereas
        // the shake below ends the digging and leaves no gesture behind.
        Assert.Equal(HandGesture.StartDigging, _view.Enemy.CurrentHandGesture);
        _view.SetHandGesture(HandGesture.OneTimeShake);
        Assert.Equal(HandGesture.NoGesture, _view.Enemy.CurrentHandGesture);
        // Nothing to aim with.
        _view.SetHandGesture(HandGesture.StartAiming);
        Assert.Equal(HandGesture.NoGesture, _view.Enemy.CurrentHandGesture);
    }

    [Fact]
    public void TheNextPlayerInheritsNothing()
    {
        _view.EnableRenderer(false);
        _view.Enemy.IsFlying = _view.Enemy.IsSwimming = true;
        // A frame has to run in the flying and swimming state, so that its visible effects exist
        // before the avatar is pooled and the reset has something to undo.
        _events.Update += Raise.Event<Action>();
        _view.OnPutToPool();
        _view.Init(new EnemyInfo(8, "Bo", 0), Substitute.For<ITeleportSFXController>());
        _view.Enabled = true;
        _events.Update += Raise.Event<Action>();
        Assert.True(_view.CurrentPlayerBody.BodyRenderer.SceneObject.ActiveInHierarchy);
        Assert.Equal((false, false, default), (_view.Enemy.IsFlying, _view.Enemy.IsSwimming, _view.Enemy.ActiveParticles));
    }

    [Fact]
    public void WhoWasDeadAtFirstSightIsNamedOnceHeLives()
    {
        // The constructor has already given the avatar a player, so that life must end before Init
        // may begin another.
        _view.OnPutToPool();
        var record = new pPlayer { User = new pUser { Id = 8 }, Health = 0 };
        _view.Init(new EnemyInfo(record, Substitute.For<IItemStackFactory>(), FriendshipStatus.None), _rings);
        Assert.False(_view.NickCanBeShown);
        _view.Resurrect();
        Assert.True(_view.NickCanBeShown);
    }

    [Fact]
    public void WhatTheHandsDoIsSeenOnceTheAvatarIsShown()
    {
        // Armour and gesture arrive while the avatar is disabled; the animator must hold them once
        // it is enabled, without their being sent again.
        _view.Enabled = false;
        var shield = HeldItems.Stack(Ids.ShieldId);
        // The first of the five slots is the one for the shield; the helmet comes second, as in
        // Wearing.
        _view.WearArmor([shield, ItemStack.Empty, ItemStack.Empty, ItemStack.Empty, ItemStack.Empty]);
        _view.SetHandGesture(HandGesture.StartShielding);
        _view.Enabled = true;
        var animator = _view.CurrentPlayerBody.Animator;
        Assert.Equal(
            ((int)HandGesture.StartShielding, true), (animator.GetInt(AnimatorParams.HandGesture), animator.GetBool(AnimatorParams.HoldingLeftShield)));
    }

    [Fact]
    public void AWeaponLooksAsFarDrawnAsItIs()
    {
        _view.SetHandItem(HeldItems.Stack(Ids.CrossbowId));
        _view.SetHandGesture(HandGesture.StartAiming);
        AssertHeld(ToolType.CrossbowStep1, ItemCrossbow.AimingRotation);
        // Stepping the loop moves the clock by 1.2, and the Update event after it lets the view
        // notice. Without the second the tool would keep its first step.
        GameLoop.Step(1.2f);
        _events.Update += Raise.Event<Action>();
        AssertHeld(ToolType.CrossbowStep2, ItemCrossbow.AimingRotation);
        // His armour has suffered, and all that he has on him is told again.
        _view.SetHandItem(HeldItems.Stack(Ids.CrossbowId));
        AssertHeld(ToolType.CrossbowStep2, ItemCrossbow.AimingRotation);
        // Another weapon starts from its own first step, though the aiming gesture has not been
        // changed in between.
        _view.SetHandItem(HeldItems.Stack(Ids.BowId));
        AssertHeld(ToolType.BowStepOne, Quaternion.Identity);
        // So another slot is told.
        _view.SetHandItem(HeldItems.Stack(Ids.CrossbowId));
        // The shake ends the aiming, so the crossbow must be seen undrawn and in its resting
        // rotation.
        _view.SetHandGesture(HandGesture.OneTimeShake);
        _view.SetHandGesture(HandGesture.NoGesture);
        AssertHeld(ToolType.Crossbow, ItemCrossbow.DefaultRotation);

        // Compares the tool model and the local rotation of its scene object together, since
        // aiming changes both for a crossbow.
        void AssertHeld(ToolType type, Quaternion rotation) => Assert.Equal(
            (type, rotation), (_view.CurrentPlayerBody.CurrentToolType, _view.CurrentPlayerBody.ToolSceneObject.Transform.LocalRotation));
    }

    [Fact]
    public void AFriendsOutlineCanBeSeen()
    {
        _view.SetHighlight(true);
        Assert.True(_view.CurrentPlayerBody.BodyRenderer.Properties.GetFloat(ShaderProperty.OutlineWidth) > 0);
    }

    /// <summary>Nothing else takes down the name of one who is invisible from the first moment.</summary>
    [Fact]
    public void AnAvatarThatWasSeenIsUnseenAtFirstInItsNextLife()
    {
        var camera = new SceneObject("Eyes").AddComponent<Camera>();
        // Four units back along Z and one up, with no rotation, the camera has the avatar in view;
        // the step that follows is needed for visibility to be worked out.
        camera.Transform.Position = _view.Obj.Transform.Position + new Vector3(0, 1, -4);
        GameLoop.Step();
        Assert.True(_view.IsVisible);
        _view.OnPutToPool();
        Assert.False(_view.IsVisible);
    }

    [Fact]
    public void ABlockOnTheHeadHidesThePlayer()
    {
        // The light is set before the block is put on, so the block body has to take over a value
        // that was given to the avatar earlier.
        _view.SetLight(Color.Black);
        _view.WearArmor(Wearing(HeldItems.Get(Ids.StoneId, () => new Item(Ids.StoneId, Ids.StoneId))));
        Assert.Equal(PlayerBodyType.Block, _view.CurrentPlayerBody.BodyType);
        // A block that shines in the dark would be found at once.
        Assert.Equal(Color.Black, ((IBlockPlayerBody)_view.CurrentPlayerBody).BlockMeshRenderer.GetColor());
        Assert.True(_view.Enemy.IsInBlockBody);
        Assert.False(((IEntityNickname)_view).IsVisible);
        var died = 0;
        _view.DeathAnimationFinished += (_, _) => died++;
        // No frame is run after this, so in a block body the end of the death animation must be
        // reported from within Die, and just once.
        _view.Die();
        Assert.Equal(1, died);
        _view.Resurrect();
        // Swapping the block for a real helmet must bring back the humanoid body, with the
        // helmet's mesh on it.
        _view.WearArmor(Wearing(HeldItems.Get(306, () => new ItemArmor(306, ArmorType.Helmet, ArmorMaterial.Iron))));
        Assert.Equal(PlayerBodyType.Humanoid, _view.CurrentPlayerBody.BodyType);
        Assert.Equal("Helmet", _view.CurrentPlayerBody.Helmet.Renderer.Mesh?.Name);
    }

    [Fact]
    public void ElytraShowWingsInsteadOfAChestPlate()
    {
        var body = _view.CurrentPlayerBody;
        var materials = Substitute.For<IMaterialResources>();
        // A chest plate is put on first, so that the elytra have meshes to take away; otherwise
        // the null check below would prove nothing.
        body.ChangeArmor(materials, ArmorType.ChestPlate,
            new ItemStack(HeldItems.Get(307, () => new ItemArmor(307, ArmorType.ChestPlate, ArmorMaterial.Iron)), 1, 0, null, null, null));
        Assert.All(body.ArmorModels[ArmorType.ChestPlate], model => Assert.NotNull(model.Renderer.Mesh));
        body.ChangeArmor(materials, ArmorType.ChestPlate, new ItemStack(HeldItems.Get(Ids.ElytraId), 1, 0, null, null, null));
        Assert.All(body.ArmorModels[ArmorType.ChestPlate], model => Assert.Null(model.Renderer.Mesh));
        Assert.True(body.ElytraRenderer.SceneObject.ActiveSelf);
        body.RotateElytra(90);
        // The wings turn by a tween, so the angle is read after a step of 0.6, when it must stand
        // at the maximum.
        GameEngine.Tweening.Tweens.Step(0.6f);
        Assert.Equal(PlayerBody.ElytraMaxRotationAngle, ((PlayerBody)body).ElytraRotation, 2);
    }

    [Fact]
    public void ARiderFacesAsTheMountDoes()
    {
        var animal = new SceneObject("Mount");
        _view.SetRotation(new Vector3(0, 90, 0));
        Mount(animal);
        _events.Update += Raise.Event<Action>();
        // The avatar drives the mount, so the mount takes its yaw. On foot the body would trail at
        // 90 - 60 = 30; in the saddle it faces 90 like the animal.
        Assert.Equal((90, 90), (MathF.Round(animal.Transform.EulerAngles.Y), BodyYaw));
    }

    [Theory]
    [InlineData(false, 6)]
    [InlineData(true, 4)]
    public void WhoGetsOffIsStillAsHighAsTheSeatUnlessHeIsDead(bool dies, float height)
    {
        Mount(new SceneObject("Mount"));
        var seat = new Vector3(0, 6, 0);
        _view.UpdatePositionAndRotation(new MapPosition(seat, Vector3.Zero));
        // Gives the interpolator a move that ends at seat height. The frames further down play it
        // out, and it must not lift a dead rider from 4 back to 6.
        _view.MoveTo(new EntityMove(seat, Vector3.Zero));
        if (dies)
            _view.Die();
        else
            _view.SetRidingEntity(null);
        Assert.Equal(height, _view.Obj.Transform.Position.Y);
        // What he has told before is still being played.
        for (var i = 0; i < 60; i++)
            _events.Update += Raise.Event<Action>();
        Assert.Equal(height, _view.Obj.Transform.Position.Y, 0.1f);
    }

    private void Mount(SceneObject animal)
    {
        var mount = Substitute.For<IRidingEntityView>();
        mount.Obj.Returns(new EngineSceneObject(animal));
        mount.MountedPointGO.Returns(new SceneObject("Seat", animal));
        mount.ModelScale.Returns(Vector3.One);
        // NSubstitute returns the same nested substitute on each read, so the driver set here is
        // what the view sees. Being equal to the avatar's id, it makes the avatar the driver and
        // not a passenger.
        mount.RidingEntity.DriverId = 7;
        mount.RidingEntity.MountedOffset.Returns(new Vector3(0, 2, 0));
        _view.SetRidingEntity(mount);
    }

    private static List<ItemStack> Wearing(Item helmet) =>
        [ItemStack.Empty, new ItemStack(helmet, 1, 0, null, null, null), ItemStack.Empty, ItemStack.Empty, ItemStack.Empty];

    /// <summary>
    /// Lets the container make the lazy wrapper: resolving this class injects it, and the property
    /// hands it to the view's constructor.
    /// </summary>
    private sealed class Holder(LazyInject<IBlockPlayerBody> body)
    {
        public LazyInject<IBlockPlayerBody> Body { get; } = body;
    }
}
