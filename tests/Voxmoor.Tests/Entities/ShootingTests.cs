using GameEngine;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Resources;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Data;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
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
    private readonly List<float> _shots = [];
    private readonly IPlayer _player;
    private readonly IMaterialResources _materials;
    private ItemStack _inHand = ItemStack.Empty;
    private PlayerHand? _hand;
    private bool _isInvisible;
    private bool _isSpectator;
    private bool _isCharging;
    private Action? _update;

    public ShootingTests()
    {
        EngineSystems.Reset();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var material = new Material("Entity/Opaque");
        _materials = Fake.Of<IMaterialResources>((method, _) => method.ReturnType == typeof(Material) ? material
            : method.Name == "get_HandChunkletMaterial" ? Fake.Of<IChunkletMaterial>((_, _) => material) : null);
        _player = Fake.Of<IPlayer>((method, arguments) =>
        {
            if (method.Name == "set_RangeWeaponIsCharging")
                _isCharging = (bool)arguments[0]!;
            return method.Name switch
            {
                "get_CurrentItem" => _inHand,
                "get_RangeWeaponIsCharging" => _isCharging,
                "get_IsMoving" or "get_IsGravity" => true,
                "get_SpeedMultiplier" => 1.5f,
                "get_Invisibility" => _isInvisible,
                "get_SpectatorModeEnabled" => _isSpectator,
                _ => null,
            };
        });
    }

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
        view.TryToLaunchArrow();
        Assert.Equal(0.5f, Assert.Single(_shots), 1);
        view.StopRangeWeaponAnimation();
        view.PlayChargeRangeWeaponAnimation();
        Run(0.5f, frame);
        // Even the fastest steps don't loosen the string.
        view.PlayWalkAnimation();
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
        Run(2.3f);
        Assert.Empty(_shots);
        Run(1);
        Assert.Equal([1f], _shots);
    }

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
        (_isInvisible, _isSpectator) = (isInvisible, isSpectator);
        view.UpdateSkin();
        Assert.Equal(isSeen, _hand!.ModelSceneObject.ActiveSelf);
        view.UpdateHandItem();
        view.Enabled = true;
        Assert.Equal(isSeen, _hand.ModelSceneObject.ActiveSelf);
    }

    private void Run(float seconds, float frame = 0.05f)
    {
        for (var time = 0f; time < seconds; time += frame)
        {
            GameLoop.Step(frame);
            _update?.Invoke();
        }
    }

    private IAnimationView Create(bool isFirstPerson)
    {
        IAnimationView view;
        if (isFirstPerson)
        {
            _hand = new PlayerHand(new EngineSceneObject(TemplateLibrary.Instantiate("Entity/PlayerHand")));
            view = new FpAnimationView(
                _hand, Fake.Of<IHandBuilder>((_, _) => Fake.Of<IMeshData>()), _materials, Fake.Of<IPlayerEntityView>(), _meshes, _player,
                Fake.Of<IGenericFactory<IPumpkinBlurController>>(), Fake.Of<IEntityFoodParticles>());
        }
        else
        {
            var events = Fake.Of<IEngineEventService>((method, arguments) =>
            {
                if (method.Name == "add_Update")
                    _update += (Action)arguments[0]!;
                return null;
            });
            view = new TpAnimationView(_materials, _meshes, _player, events, Fake.Of<IEntityFoodParticles>());
            view.SetPlayerBody(new PlayerBody(TemplateLibrary.Instantiate("Entity/PlayerModel").GetComponent<PlayerBodyTemplate>()!, _meshes));
        }

        view.Init();
        view.Enabled = true;
        view.RangeWeaponCharged += _shots.Add;
        return view;
    }
}
