using System.Numerics;
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Data;
using Voxmoor.Enums;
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
    private readonly List<HandGesture> _rings = [];
    private Action? _update;

    public AvatarTests()
    {
        EngineSystems.Reset();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        var material = new Material("Entity/Opaque");
        var materials = Fake.Of<IMaterialResources>((method, _) => method.ReturnType == typeof(Material) && !method.Name.Contains("FX") ? material : null);
        _ = new PlayerSkins(materials);
        var events = Fake.Of<IEngineEventService>((method, arguments) =>
        {
            if (method.Name == "add_Update")
                _update += (Action)arguments[0]!;
            return null;
        });
        var meshes = new ToolMeshFactory();
        var body = new PlayerBody(TemplateLibrary.Instantiate("Entity/PlayerModel").GetComponent<PlayerBodyTemplate>()!, meshes);
        var block = new BlockPlayerBody(TemplateLibrary.Instantiate("Entity/BlockPlayerBody").GetComponent<BlockPlayerBodyTemplate>()!);
        var container = new Container();
        container.Bind<IBlockPlayerBody>().ToInstance(block);
        container.Bind<Holder>();
        _view = new EnemyBlockView(
            new EngineSceneObject(new SceneObject("Enemy")), new Enemy(_world.Map), events, materials, body,
            container.Resolve<Holder>().Body, new SmoothMovementInterpolator(), _world.Blocks, Fake.Of<IItemMeshBuilder>((_, _) => new Mesh()));
        var rings = Fake.Of<ITeleportSFXController>((_, arguments) =>
        {
            _rings.Add((HandGesture)arguments[2]!);
            return null;
        });
        _view.Init(new EnemyInfo(7, "Ada", 0), rings);
        _view.Enabled = true;
    }

    private float BodyYaw => MathF.Round(Rotations.DeltaAngle(0, Rotations.ToEuler(_view.CurrentPlayerBody.Obj.Transform.Rotation).Y));

    [Fact]
    public void TheBodyTrailsTheHeadBy60DegreesAtMost()
    {
        _view.SetRotation(new Vector3(350, 59, 0));
        _update!();
        Assert.Equal(0, BodyYaw);
        _view.SetRotation(new Vector3(170, 70, 0));
        _update!();
        Assert.Equal(10, BodyYaw);
        _view.OnLateUpdate();
        Assert.Equal(60, Rotations.ToEuler(_view.CurrentPlayerBody.Head.Rotation).X, 1);
    }

    [Fact]
    public void GesturesThatEndAtOnceLeaveTheHandAsItWas()
    {
        _view.SetHandGesture(HandGesture.StartDigging);
        _view.SetHandGesture(HandGesture.TeleportIn);
        Assert.Equal([HandGesture.TeleportIn], _rings);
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
        _update!();
        _view.OnPutToPool();
        _view.Init(new EnemyInfo(8, "Bo", 0), Fake.Of<ITeleportSFXController>());
        _view.Enabled = true;
        _update!();
        Assert.True(_view.CurrentPlayerBody.BodyRenderer.SceneObject.ActiveInHierarchy);
        Assert.Equal((false, false, default), (_view.Enemy.IsFlying, _view.Enemy.IsSwimming, _view.Enemy.ActiveParticles));
    }

    [Fact]
    public void ABlockOnTheHeadHidesThePlayer()
    {
        _view.WearArmor(Wearing(HeldItems.Get(Ids.StoneId, () => new Item(Ids.StoneId, Ids.StoneId))));
        Assert.Equal(PlayerBodyType.Block, _view.CurrentPlayerBody.BodyType);
        Assert.True(_view.Enemy.IsInBlockBody);
        Assert.False(((IEntityNickname)_view).IsVisible);
        var died = 0;
        _view.DeathAnimationFinished += (_, _) => died++;
        _view.Die();
        Assert.Equal(1, died);
        _view.Resurrect();
        _view.WearArmor(Wearing(HeldItems.Get(306, () => new ItemArmor(306, ArmorType.Helmet, ArmorMaterial.Iron))));
        Assert.Equal(PlayerBodyType.Humanoid, _view.CurrentPlayerBody.BodyType);
        Assert.Equal("Helmet", _view.CurrentPlayerBody.Helmet.Renderer.Mesh?.Name);
    }

    [Fact]
    public void ElytraShowWingsInsteadOfAChestPlate()
    {
        var body = _view.CurrentPlayerBody;
        var materials = Fake.Of<IMaterialResources>();
        body.ChangeArmor(materials, ArmorType.ChestPlate,
            new ItemStack(HeldItems.Get(307, () => new ItemArmor(307, ArmorType.ChestPlate, ArmorMaterial.Iron)), 1, 0, null, null, null));
        Assert.All(body.ArmorModels[ArmorType.ChestPlate], model => Assert.NotNull(model.Renderer.Mesh));
        body.ChangeArmor(materials, ArmorType.ChestPlate, new ItemStack(HeldItems.Get(Ids.ElytraId), 1, 0, null, null, null));
        Assert.All(body.ArmorModels[ArmorType.ChestPlate], model => Assert.Null(model.Renderer.Mesh));
        Assert.True(body.ElytraRenderer.SceneObject.ActiveSelf);
        body.RotateElytra(90);
        GameEngine.Tweening.Tweens.Step(0.6f);
        Assert.Equal(PlayerBody.ElytraMaxRotationAngle, ((PlayerBody)body).ElytraRotation, 2);
    }

    private static List<ItemStack> Wearing(Item helmet) =>
        [ItemStack.Empty, new ItemStack(helmet, 1, 0, null, null, null), ItemStack.Empty, ItemStack.Empty, ItemStack.Empty];

    private sealed class Holder(LazyInject<IBlockPlayerBody> body)
    {
        public LazyInject<IBlockPlayerBody> Body { get; } = body;
    }
}
