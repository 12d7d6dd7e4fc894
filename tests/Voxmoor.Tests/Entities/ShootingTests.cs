/*
 * Runs the first-person and third-person animation views against a substituted player and checks
 * the strength of shots, the visible hand and the running animations. A test sets the held item or
 * gesture, calls Create for one of the views, and advances time with Run. Create leaves the hand
 * or the body in a field for the assertions, and collects the reported charges in _shots. Items
 * are read through the player substitute at the moment of the call, so a test only assigns
 * _inHand.
 */
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Resources;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Materials;
using Xunit;

namespace Voxmoor.Tests.Entities;

/// <summary>Bows and crossbows shoot alike, however the player sees itself.</summary>
public class ShootingTests
{
    private readonly ToolMeshFactory _meshes = new();
    /// <summary>
    /// Charges reported by RangeWeaponCharged, in order, from the views that Create has made in
    /// this test.
    /// </summary>
    private readonly List<float> _shots = [];
    private readonly IPlayer _player = Substitute.For<IPlayer>();
    private readonly IMaterialResources _materials = Substitute.For<IMaterialResources>();
    private readonly IEngineEventService _events = Substitute.For<IEngineEventService>();
    private ItemStack _inHand = ItemStack.Empty;
    /// <summary>
    /// Set by Create for the first-person view only, as _body is for the other; the tests use the
    /// one that matches their view.
    /// </summary>
    private PlayerHand? _hand;
    private PlayerBody? _body;

    public ShootingTests()
    {
        // The engine and the template library are reached through static calls, so the
        // constructor, which runs before each test, resets the engine before registering
        // templates.
        EngineSystems.Reset();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var material = new Material("Entity/Opaque");
        // Members that return a Material now give this one. HandChunkletMaterial has members of
        // its own, so it needs the same setup separately.
        _materials.ReturnsForAll(material);
        _materials.HandChunkletMaterial.ReturnsForAll(material);
        _player.CurrentItem.Returns(_ => _inHand);
        _player.IsMoving.Returns(true);
        _player.IsGravity.Returns(true);
        _player.SpeedMultiplier.Returns(1.5f);
    }

    /// <summary>
    /// Each view is run with short and long frames, because the strength must follow the time drawn
    /// and not the number of frames.
    /// </summary>
    [Theory]
    [InlineData(true, 0.05f)]
    [InlineData(false, 0.05f)]
    [InlineData(true, 0.25f)]
    [InlineData(false, 0.25f)]
    public void ABowIsAsStrongAsItWasDrawnAndNeverStronger(bool isFirstPerson, float frame)
    {
        _inHand = HeldItems.Stack(Ids.BowId);
        var view = Create(isFirstPerson);
        view.PlayChargeRangeWeaponAnimation();
        Run(0.5f, frame);
        view.TryToLaunchArrow();
        // The second launch must report nothing: Assert.Single below fails if one draw gives two
        // shots.
        view.TryToLaunchArrow();
        Assert.Equal(0.5f, Assert.Single(_shots), 1);
        view.StopRangeWeaponAnimation();
        view.PlayChargeRangeWeaponAnimation();
        Run(0.5f, frame);
        // Even the fastest steps don't loosen the string.
        view.PlayWalkAnimation();
        // Together with the half second before, the bow is drawn for about three seconds, yet the
        // charge must be exactly 1, the upper limit.
        Run(2.5f, frame);
        view.TryToLaunchArrow();
        Assert.Equal(1, _shots[^1]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACrossbowIsLoadedOnce(bool isFirstPerson)
    {
        _inHand = HeldItems.Stack(Ids.CrossbowId);
        var view = Create(isFirstPerson);
        view.PlayChargeRangeWeaponAnimation();
        // No launch is requested in this test: the crossbow reports by itself once loaded. Nothing
        // may come in the first 2.3 seconds, and exactly one full charge by about 3.3.
        Run(2.3f);
        Assert.Empty(_shots);
        Run(1);
        Assert.Equal([1f], _shots);
    }

    [Fact]
    public void ABodyShowsHowFarItsWeaponIsDrawn()
    {
        _inHand = HeldItems.Stack(Ids.BowId);
        var view = Create(isFirstPerson: false);
        view.PlayChargeRangeWeaponAnimation();
        Assert.Equal(ToolType.BowStepOne, _body!.CurrentToolType);
        Run(0.7f);
        Assert.Equal(ToolType.BowStepTwo, _body.CurrentToolType);
        view.TryToLaunchArrow();
        Assert.Equal(ToolType.Bow, _body.CurrentToolType);
    }

    /// <summary>
    /// An invisible player's empty hand is hidden but a held bow keeps it visible. For a spectator
    /// the hand is hidden even with a bow, so that rule outweighs the item.
    /// </summary>
    [Theory]
    [InlineData(0, false, false, true)]
    [InlineData(0, true, false, false)]
    [InlineData(Ids.BowId, true, false, true)]
    [InlineData(0, false, true, false)]
    [InlineData(Ids.BowId, false, true, false)]
    public void OfTheInvisibleOnlyWhatTheyHoldIsSeenAndNothingOfSpectators(short item, bool isInvisible, bool isSpectator, bool isSeen)
    {
        _inHand = item == 0 ? ItemStack.Empty : HeldItems.Stack(item);
        var view = Create(isFirstPerson: true);
        view.UpdateHandItem();
        (_player.Invisibility, _player.SpectatorModeEnabled) = (isInvisible, isSpectator);
        view.UpdateSkin();
        Assert.Equal(isSeen, _hand!.ModelSceneObject.ActiveSelf);
        // Updating the item and enabling the view again must not bring back what UpdateSkin has
        // hidden, so visibility is checked twice.
        view.UpdateHandItem();
        view.Enabled = true;
        Assert.Equal(isSeen, _hand.ModelSceneObject.ActiveSelf);
    }

    [Fact]
    public void AShieldInTheRightHandIsUpAgainAfterABlow()
    {
        _player.CurrentHandGesture = HandGesture.StartShielding;
        var view = Create(isFirstPerson: true);
        // The second round starts from a shield that is already raised, and must end just as high,
        // more than 0.4 above the default offset.
        for (var i = 0; i < 2; i++)
        {
            view.UpdateHandGestureAnimation();
            view.StartRightHandShieldBlocking();
            Run(0.5f);
            Assert.True(_hand!.ItemSceneObjectTransform.LocalPosition.Y > PlayerHand.DefaultItemSceneObjectOffset.Y + 0.4f);
        }
    }

    [Fact]
    public void AnotherCameraShowsTheMealAndTheStepsThatGoOn()
    {
        // Gesture and movement are set before Create and no animation is requested afterwards, so
        // a new view has to take both from the player by itself.
        _player.CurrentHandGesture = HandGesture.StartEating;
        _player.MoveForward = 1;
        Create(isFirstPerson: true);
        Assert.True(_hand!.Animation.IsPlaying("EatBegin"));

        Create(isFirstPerson: false);
        var animator = _body!.Animator;
        Assert.Equal((1, 1.5f), (animator.GetFloat(AnimatorParams.Forward), animator.GetFloat(AnimatorParams.MovementSpeedMultiplier)));
    }

    [Theory]
    [InlineData(HandGesture.NoGesture)]
    [InlineData(HandGesture.StartEating)]
    public void TheHandIsInViewHoweverNarrowTheWindowIs(HandGesture gesture)
    {
        _inHand = HeldItems.Stack(Ids.IronSwordId);
        _player.CurrentHandGesture = gesture;
        Create(isFirstPerson: true).UpdateHandItem();
        Run(0.3f);
        var places = new[] { 16 / 9f, 4 / 3f, 1, 0.5f }.Select(aspect =>
        {
            // Gives the viewport the wanted ratio in pixels on any screen. On 1600 by 900, an
            // aspect of 4/3 gives a width of 4/3 * 900 / 1600 = 0.75, which is 1200 by 900 pixels.
            // The frame after it lets the hand react before its place is read.
            _hand!.Camera.Viewport = new Rect(0, 0, aspect * Screen.Height / Screen.Width, 1);
            Run(0.05f);
            return _hand.Camera.WorldToViewportPoint(_hand.ModelSceneObject.Transform.Position).X;
        }).ToArray();
        // Viewport coordinates run from 0 to 1 across the picture, so the hand must stay in the
        // right half.
        Assert.All(places, place => Assert.InRange(place, 0.5f, 1));
    }

    /// <summary>
    /// Steps whole frames until the time is reached, so 0.5 seconds at 0.25 make two steps. The
    /// Update event is raised as well because the third-person view is given _events, while the
    /// first-person one is not.
    /// </summary>
    private void Run(float seconds, float frame = 0.05f)
    {
        for (var time = 0f; time < seconds; time += frame)
        {
            GameLoop.Step(frame);
            _events.Update += Raise.Event<Action>();
        }
    }

    /// <summary>
    /// Builds a view, with its body set before Init, and enables it. The subscription comes last,
    /// so charges reported during setup would not be recorded. A second call replaces the hand or
    /// body but adds to the same _shots.
    /// </summary>
    private IAnimationView Create(bool isFirstPerson)
    {
        IAnimationView view;
        if (isFirstPerson)
        {
            _hand = new PlayerHand(new EngineSceneObject(TemplateLibrary.Instantiate("Entity/PlayerHand")));
            view = new FpAnimationView(
                _hand, Substitute.For<IHandBuilder>(), _materials, Substitute.For<IPlayerEntityView>(), _meshes, _player,
                Substitute.For<IGenericFactory<IPumpkinBlurController>>(), Substitute.For<IEntityFoodParticles>());
        }
        else
        {
            view = new TpAnimationView(_materials, _player, _events, Substitute.For<IEntityFoodParticles>());
            _body = new PlayerBody(TemplateLibrary.Instantiate("Entity/PlayerModel").GetComponent<PlayerBodyTemplate>()!, _meshes);
            view.SetPlayerBody(_body);
        }

        view.Init();
        view.Enabled = true;
        view.RangeWeaponCharged += _shots.Add;
        return view;
    }
}
