/*
 * Tests how the controller for block interaction decides about digging, renting, building, using
 * and throwing. It runs on a real map and a real ray collision service, while player, tools,
 * network actions and sounds are substitutes set up in the constructor. The player stands still,
 * and the substituted ray hits the block at Target whatever finger position is passed in, so tests
 * change the block, the item in hand or the player's state and check the result. The clock is not
 * advanced, so digging times are made by dating the start back.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Injection;
using GameEngine.Maths;
using GameEngine.Timing;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Controller.SFX;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Service.UserInput;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Voxmoor.View.Game;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Entities;

public class BlockInteractionTests
{
    /// <summary>
    /// The block fills the cell from 20 to 21 in height and from 4 to 5 along Z, about 2.5 in front
    /// of the eyes.
    /// </summary>
    private static readonly Vector3i Target = new(2, 20, 4);

    private readonly TestWorld _world = new();
    private readonly IPlayerController _player = Substitute.For<IPlayerController>();
    private readonly IToolsService _tools = Substitute.For<IToolsService>();
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly BlockInteractionController _controller;
    /// <summary>
    /// Read through a lambda by the player substitute, so a test can change the item after the
    /// controller has been built.
    /// </summary>
    private ItemStack _inHand = ItemStack.Empty;
    private float _now;

    public BlockInteractionTests()
    {
        EngineSystems.Reset();
        _world[Target] = (Ids.StoneId, 0);
        var eyes = new Vector3(2.5f, 21.5f, 1.5f);
        _player.IsAlive.Returns(true);
        _player.Initialized.Returns(true);
        _player.CanInteractWithBlock([]).ReturnsForAnyArgs(true);
        _player.CurrentItem.Returns(_ => _inHand);
        _player.InteractionLength.Returns(8);
        _player.ServerPosition.Returns(eyes);
        _player.GetAimingDirection.Returns(Vector3.UnitZ);
        _player.GetPlayerDirection().Returns(CardinalDirections.North);
        // Digging takes 1 second whatever the block or tool, the limit that the calls of Dug are
        // measured against.
        _player.GetCurrentToolDigTime(null!).ReturnsForAnyArgs(1);
        // From the eyes at (2.5, 21.5, 1.5) the ray falls 0.6 over 2.7 along Z. At Z = 4 it is at
        // a height of about 20.94, just under the top edge, so it enters the block through its
        // front face.
        _player.ScreenPointToRay(default).ReturnsForAnyArgs(new Ray(eyes, Vector3.Normalize(new Vector3(2.5f, 20.9f, 4.2f) - eyes)));
        _player.IsThrowableItemInHand.Returns(_ => _inHand.Item.Id == Ids.SnowBallId);
        _player.Inventory.GetArmorSlotByItemStack(null!).ReturnsForAnyArgs(int.MinValue);
        _tools.SetupProtocolSettings.InteractionDistance.Returns(6);
        _controller = new BlockInteractionController(
            Substitute.For<IBlockInteractionView>(), _world.Map, _player, new RayBoxCollisionService(_world.Map),
            Substitute.For<IBlocksProcessService>(), Substitute.For<IBlockDataFactory>(), _actions, Substitute.For<IBlockSfxController>(),
            Substitute.For<IEnvironmentController>(), _tools,
            new LazyInject<IBlockBackgroundController>(Substitute.For<IBlockBackgroundController>()));
        // Each test gets a signal bus of its own, so no subscription is carried from one test to
        // another.
        _controller.Initialize(new MySignals(new SignalBus()));
        _now = FrameTime.Time;
    }

    [Fact]
    public void ABlockBreaksWhenItWasDugForItsTime()
    {
        var pick = _controller.GetInteractionBlockInfoByFingerPosition(default, false);
        Assert.Equal(Target, pick!.Value.BlockPosition);
        _controller.DigStart(Target, pick.Value.HitPoint);
        // A try that comes too early fails but does not cancel the digging: the next one, at the
        // full second, succeeds without another DigStart.
        Assert.Equal(InteractionResult.Failed, _controller.TryRemoveBlock(default, Dug(0.9f)));
        Assert.Equal(InteractionResult.Success, _controller.TryRemoveBlock(default, Dug(1)));
        // Single shows that the failed try did not touch the map, and the one change puts air in
        // the block's place.
        Assert.Equal((Target, BlockFactory.AirId, (byte)0, true), Assert.Single(_world.Changes));
    }

    [Fact]
    public void OnlyTheBlockThatWasBegunBreaks()
    {
        // The block below is begun once before the test puts stone there and once after. The ray
        // still hits Target, which was not the block begun, so nothing may break.
        _controller.DigStart(Target + Vector3i.Down, Vector3.Zero);
        _world[Target + Vector3i.Down] = (Ids.StoneId, 0);
        _controller.DigStart(Target + Vector3i.Down, Vector3.Zero);
        Assert.Equal(InteractionResult.Failed, _controller.TryRemoveBlock(default, Dug(1)));
        _controller.DigStart(Target, Vector3.Zero);
        // Stopping forgets the block begun, so the full digging time no longer helps.
        _controller.DigStop();
        Assert.Equal(InteractionResult.Failed, _controller.TryRemoveBlock(default, Dug(1)));
        // With a reach of 1 the block, some 2.5 away, is too far, even though it is begun and dug
        // for long enough.
        _tools.SetupProtocolSettings.InteractionDistance.Returns(1);
        _controller.DigStart(Target, Vector3.Zero);
        Assert.Equal(InteractionResult.Failed, _controller.TryRemoveBlock(default, Dug(1)));
    }

    [Fact]
    public void PrizesMayBeDugInRentedChunksAndStoneMayNot()
    {
        // Target lies at X = 2 and Z = 4, which is in chunk (0, 0), so the rent set here governs
        // it.
        var chunk = _world.Map.GetChunk(0, 0);
        (chunk.RentStatus, chunk.RenterId) = (ChunkRentStatus.RentedByOtherPlayer, 77);
        var info = new RaycastBlockInfo(Target, Vector3.Zero, 2, CardinalDirections.Top);
        Assert.Equal(InteractionResult.RentedChunk, _controller.GetChunkRentStatus(info, out var renter));
        Assert.Equal(77, renter);
        // The kind of block is looked at as well as the chunk: the same rented place now allows
        // digging.
        _world[Target] = (Ids.LuckyBlockId, 0);
        Assert.Equal(InteractionResult.Success, _controller.GetChunkRentStatus(info, out _));
        chunk.RentStatus = ChunkRentStatus.RentedByCurrentPlayer;
        _world[Target] = (Ids.StoneId, 0);
        Assert.Equal(InteractionResult.SuccessInMyChunk, _controller.GetChunkRentStatus(info, out _));
    }

    [Fact]
    public void TheNewBlockGoesBesideBeforeOrInPlaceOfTheOld()
    {
        // The hit at height 21 is on the top face of the cell from 20 to 21, so the new block goes
        // above. The info is passed by reference because the call also fills in Side, which starts
        // as None.
        var info = new RaycastBlockInfo(Target, new Vector3(2.5f, 21, 4.5f), 2, CardinalDirections.None);
        Assert.Equal(Target + Vector3i.Up, _controller.CalculateBuildPosition(ref info));
        // A sneaking player builds ahead, in the direction he faces, though the hit point is still
        // on top.
        _player.IsSneaking.Returns(true);
        Assert.Equal(Target + CardinalDirections.North, _controller.CalculateBuildPosition(ref info));
        Assert.Equal(CardinalDirections.North, info.Side);
        _player.IsSneaking.Returns(false);
        // Grass gives way to the new block, so the position is that of the grass itself.
        _world[Target] = (Ids.GrassId, 1);
        Assert.Equal(Target, _controller.CalculateBuildPosition(ref info));
        // With this dye in hand the grass is kept, and the position moves to the side that was
        // hit. The hit point is taken from the grass's own selection box, so it lies on top of
        // that box whatever its height.
        _inHand = HeldItems.Stack(Ids.Dye, 15);
        var grass = _world.Map.GetBlock(Target).GetSelectedBoundingBoxes(Target, 1)[0];
        info.HitPoint = grass.Center with { Y = grass.Max.Y };
        Assert.Equal(Target + Vector3i.Up, _controller.CalculateBuildPosition(ref info));
    }

    [Fact]
    public void CakesAreForTheHungryAndIronDoorsForLevers()
    {
        _world[Target] = (Ids.CakeId, 0);
        Assert.False(_controller.PerformActionOnBlockPosition(Target));
        _player.IsHungry.Returns(true);
        Assert.True(_controller.PerformActionOnBlockPosition(Target));
        // The count covers both tries, so it also proves that the refused one, without hunger,
        // sent nothing.
        _actions.ReceivedWithAnyArgs(1).UseBlockAction(default, default);
        _world[Target] = (Ids.IronDoorId, 0);
        Assert.False(_controller.PerformActionOnBlockPosition(Target));
        var opened = new List<short>();
        // A chest is not used by an action but reported through this event, with the block's id.
        _controller.OpenEntity += (id, _) => opened.Add(id);
        _world[Target] = (Ids.ChestId, 0);
        Assert.True(_controller.PerformActionOnBlockPosition(Target));
        Assert.Equal([Ids.ChestId], opened);
    }

    [Fact]
    public void OneThrowInASecond()
    {
        // Five snowballs leave enough for a second throw, so its refusal comes from the time
        // between throws and not from an empty hand.
        _inHand = HeldItems.Stack(Ids.SnowBallId, size: 5);
        Assert.True(_controller.TryToThrowItem());
        Assert.False(_controller.TryToThrowItem());
        Assert.Single(_actions.ReceivedCalls());
    }

    /// <summary>
    /// The delay is added to the time dated back, so that seconds is what remains once it is taken
    /// off. Dug(0.9f) starts 1.15 before now; less the delay of 0.25 that is 0.9, short of the 1
    /// needed.
    /// </summary>
    private DigEventArgs Dug(float seconds) => new() { DigTimeDelay = 0.25f, TimeDigStart = _now - 0.25f - seconds };
}
