/*
 * Taps the block at Hit with an item and checks the result, the blocks put and the requests made.
 * A test first sets _world, _facing, _camera or _body as it needs, then calls Use, which builds a
 * player from these fields, runs MapItem.Use and notes the calls to the blocks service in
 * _changes. That service is a substitute that just records, so a noted block does not enter
 * _world, and a second tap meets the cells as the test left them. The list keeps growing over
 * several taps unless it is cleared between them.
 */
using System.Numerics;
using GameEngine.Maths;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Map;
using Voxmoor.Tools.Extensions;
using Voxmoor.Tools.Map;
using Xunit;
using static Voxmoor.Enums.CardinalDirections;

namespace Voxmoor.Tests.World;

/// <summary>What a tap with an item does to the world at once, and what the server is asked for.</summary>
public class ItemUseTests
{
    private static readonly Vector3i Hit = new(5, 64, 5);

    private readonly TestWorld _world = new();
    private readonly ItemSet _items;
    /// <summary>
    /// Sent is the flag given to PutBlockData, and true for each ApplyItemToBlock. The order of
    /// entries is the order of the calls, which some tests compare.
    /// </summary>
    private readonly List<(Vector3i Position, short Id, byte Metadata, bool Sent)> _changes = [];
    private CardinalDirections _facing = North;
    private Vector2 _camera;
    /// <summary>
    /// Left at its default it lies at the origin, far from Hit, so the player blocks nothing unless
    /// a test places him.
    /// </summary>
    private Bounds _body;

    public ItemUseTests()
    {
        _items = TestItems.Create(_world);
        _world[Hit] = (Ids.StoneId, 0);
    }

    /// <summary>
    /// A block of 0 means that nothing may be put, as for the carrot and the nether wart tapped
    /// onto stone. The upper half adds 8 to a slab and 4 to stairs. A banner keeps its variant in
    /// the upper four bits, so 14 * 16 + 4 = 228.
    /// </summary>
    [Theory]
    [InlineData(Ids.StoneId, 3, Top, false, Ids.StoneId, 3)]
    [InlineData(Ids.SlabId, 1, East, true, Ids.SlabId, 1 | 8)]
    [InlineData(Ids.SlabId, 1, East, false, Ids.SlabId, 1)]
    [InlineData(Ids.WoodStairsId, 0, South, true, Ids.WoodStairsId, 2 | 4)]
    [InlineData(Ids.BannerItemId, 14, Top, false, Ids.BannerId, 14 * 16 + 4)]
    [InlineData(Ids.SignItemId, 0, Top, false, Ids.SignId, 4)]
    [InlineData(Ids.CarrotId, 0, North, false, 0, 0)]
    [InlineData(Ids.NetherWartItemId, 0, Top, false, 0, 0)]
    public void PutsBlocksBeforeTheTappedSide(
        short item, short variant, CardinalDirections side, bool upperHalf, short block, byte metadata)
    {
        // A turn of 90 degrees is four sixteenths of a circle, which is the 4 that the sign and
        // the banner expect.
        _camera = new Vector2(0, 90);
        var isPlaced = Use(item, variant, side, upperHalf, out _);

        Assert.Equal(block != 0, isPlaced);
        // The block goes into the cell next to Hit on the tapped side. The sign is the one item
        // here whose block is put without being sent.
        if (isPlaced)
            Assert.Equal((Hit + side, block, metadata, item != Ids.SignItemId), Assert.Single(_changes));
        else
            Assert.Empty(_changes);
    }

    /// <summary>
    /// Pitch 50 still gives a level dispenser and 51 one that faces up. 300 is the same angle as
    /// -60, and it faces down.
    /// </summary>
    [Theory]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(300, -1)]
    public void DispensersFaceWhereThePlayerLooks(float pitch, int vertical)
    {
        var block = _world.Blocks[Ids.DispenserId];
        _camera = new Vector2(pitch, 0);
        Assert.True(Use(Ids.DispenserId, 0, Top, false, out _));
        // The expected number comes from the block's own GetMetadata, so the test checks the
        // choice of side and not how a side is encoded.
        var expected = block.GetMetadata(vertical switch { 1 => Top, -1 => Bottom, _ => North }, Hit, 0).DataLo;
        Assert.Equal(expected, Assert.Single(_changes).Metadata);
    }

    [Fact]
    public void TwoSlabsBecomeOneBlockWhichOnlyTheClientKnowsYet()
    {
        // Equal variants merge in the tapped cell: the single slab is sent first, then the double
        // one is put without sending. Variant 2 does not match the slab of variant 1, so it goes
        // into the cell above.
        _world[Hit] = (Ids.SlabId, 1);
        Assert.True(Use(Ids.SlabId, 1, Top, false, out _));
        Assert.Equal([(Hit, Ids.SlabId, 1, true), (Hit, Ids.DoubleSlabId, 1, false)], _changes);

        _changes.Clear();
        Assert.True(Use(Ids.SlabId, 2, Top, false, out _));
        Assert.Equal((Hit + Vector3i.Up, Ids.SlabId, (byte)2, true), Assert.Single(_changes));
    }

    [Fact]
    public void DoorsAndBedsFillTwoCells()
    {
        Assert.True(Use(Ids.WoodDoorItemId, 0, Top, false, out _));
        // Just the lower half is sent; the upper half is put by the client alone, with metadata of
        // its own.
        Assert.Equal(
            [(Hit + Vector3i.Up, true), (Hit + Vector3i.Up * 2, false)], _changes.Select(change => (change.Position, change.Sent)));
        Assert.NotEqual(_changes[0].Metadata, _changes[1].Metadata);

        _changes.Clear();
        _facing = East;
        // The bed reaches one cell to the east, so there has to be ground under that cell too.
        _world[Hit + Vector3i.Right] = (Ids.StoneId, 0);
        Assert.True(Use(Ids.BedItemId, 0, Top, false, out _));
        Assert.Equal([Hit + Vector3i.Up, Hit + Vector3i.Up + Vector3i.Right], _changes.Select(change => change.Position));
    }

    [Fact]
    public void NothingIsPutWhereThePlayerStands()
    {
        // The feet are on top of the tapped block, in the very cell that each item would fill.
        _body = Standing(1);
        foreach (var item in new[] { Ids.StoneId, Ids.SlabId, Ids.WoodStairsId, Ids.WoodDoorItemId, Ids.BedItemId })
        {
            // Gives the bed ground under its second cell, so that it is refused because of the
            // player and not for lack of a floor.
            _world[Hit + Vector3i.Forward] = (Ids.StoneId, 0);
            Assert.False(Use(item, 0, Top, false, out var result));
            Assert.Equal(InteractionResult.PlaceInYourPosition, result);
        }

        Assert.Empty(_changes);
    }

    /// <summary>
    /// A slab with half 0 leaves 64.5 to 65 free, and feet at 64.5 stand in it, while feet at 62.2
    /// are well below. With half 8 the free part is 64 to 64.5: a player with feet at 62.7 reaches
    /// into it, and one at 65 stands above it.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f, false)]
    [InlineData(0, -1.8f, true)]
    [InlineData(8, -1.3f, false)]
    [InlineData(8, 1, true)]
    public void ASecondSlabNeedsRoomInItsOwnHalf(byte half, float feet, bool expected)
    {
        _world[Hit] = (Ids.SlabId, half);
        _body = Standing(feet);
        Assert.Equal(expected, Use(Ids.SlabId, 0, half == 0 ? Top : Bottom, false, out _));
    }

    /// <summary>
    /// A sentMetadata of -1 means that nothing may reach the blocks service. This also occurs with
    /// Success, as for the axe on stone, so the result alone does not tell whether the server was
    /// asked.
    /// </summary>
    [Theory]
    [InlineData(Ids.IronAxeId, 0, Ids.WoodId, 1, InteractionResult.Success, 1)]
    [InlineData(Ids.IronAxeId, 0, Ids.WoodId, 0x21, InteractionResult.Failed, -1)]
    [InlineData(Ids.IronAxeId, 0, Ids.StoneId, 0, InteractionResult.Success, -1)]
    [InlineData(Ids.IronHoeId, 0, Ids.DirtId, 1, InteractionResult.Success, 1)]
    [InlineData(Ids.IronHoeId, 0, Ids.DirtId, 2, InteractionResult.Success, -1)]
    [InlineData(Ids.ShearsId, 0, Ids.BeehiveId, 0x14, InteractionResult.Success, 0x14)]
    [InlineData(Ids.ShearsId, 0, Ids.BeehiveId, 4, InteractionResult.ApplyItemError, -1)]
    [InlineData(Ids.PotionId, 0, Ids.CauldronId, 7, InteractionResult.Success, 3)]
    [InlineData(Ids.PotionId, 0, Ids.StoneId, 0, InteractionResult.ApplyItemError, -1)]
    [InlineData(Ids.ArrowId, 0, Ids.CauldronId, 4, InteractionResult.ApplyItemError, -1)]
    [InlineData(Ids.GlassBottleId, 0, Ids.WaterId, 0, InteractionResult.Success, 0)]
    [InlineData(Ids.GlassBottleId, 0, Ids.WaterId, 2, InteractionResult.Success, -1)]
    [InlineData(Ids.BucketEmptyId, 0, Ids.WaterId, 0, InteractionResult.Success, 0)]
    [InlineData(Ids.BucketEmptyId, 0, Ids.WaterId, 3, InteractionResult.Success, -1)]
    [InlineData(Ids.BucketWaterId, 0, Ids.CauldronId, 2, InteractionResult.Success, 2)]
    [InlineData(Ids.BucketLavaId, 0, Ids.CauldronId, 0, InteractionResult.Success, -1)]
    [InlineData(Ids.Dye, 15, Ids.SaplingId, 0, InteractionResult.Success, 0)]
    [InlineData(Ids.Dye, 1, Ids.CauldronId, 7, InteractionResult.Success, -1)]
    [InlineData(Ids.Dye, 1, Ids.StoneId, 0, InteractionResult.ApplyItemError, -1)]
    [InlineData(Ids.LeatherHelmet, 0, Ids.CauldronId, 3, InteractionResult.Success, 3)]
    [InlineData(Ids.LeatherHelmet, 0, Ids.StoneId, 0, InteractionResult.EquipItem, -1)]
    [InlineData(Ids.ShieldId, 0, Ids.StoneId, 0, InteractionResult.EquipItem, -1)]
    [InlineData(Ids.HomePointId, 0, Ids.StoneId, 0, InteractionResult.HomePoint, -1)]
    public void AsksTheServerToApplyOtherItems(
        short item, short variant, short hitBlock, byte hitMetadata, InteractionResult expected, int sentMetadata)
    {
        _world[Hit] = (hitBlock, hitMetadata);
        var isUsed = Use(item, variant, Top, false, out var result);

        // Use returns true for Success and HomePoint alone; EquipItem comes with false although it
        // is no failure.
        Assert.Equal((expected, expected is InteractionResult.Success or InteractionResult.HomePoint), (result, isUsed));
        if (sentMetadata < 0)
            Assert.Empty(_changes);
        else
            Assert.Equal((Hit, hitBlock, (byte)sentMetadata, true), Assert.Single(_changes));
    }

    [Theory]
    [InlineData(Ids.GrassId, InteractionResult.HomePoint)]
    [InlineData(Ids.FlowersId, InteractionResult.Failed)]
    [InlineData(Ids.StoneId, InteractionResult.Failed)]
    public void HomePointsStandOnlyWhereABlockCouldBeBuilt(short blockAbove, InteractionResult expected)
    {
        // Hit itself stays stone, so the outcome depends on the cell above it alone.
        _world[Hit + Vector3i.Up] = (blockAbove, 0);
        Use(Ids.HomePointId, 0, Top, false, out var result);
        Assert.Equal(expected, result);
    }

    [Fact]
    public void BucketsPourIntoTheCellBeforeTheSide()
    {
        Assert.True(Use(Ids.BucketWaterId, 0, East, false, out _));
        // With a torch in the cell beside Hit, the water has to go into the cell above the torch.
        // Both pours stay in _changes and are compared together.
        _world[Hit + Vector3i.Right] = (Ids.TorchId, 5);
        Assert.True(Use(Ids.BucketWaterId, 0, East, false, out _));
        Assert.Equal([Hit + Vector3i.Right, Hit + Vector3i.Right + Vector3i.Up], _changes.Select(change => change.Position));
    }

    /// <param name="feet">How high they are above the floor of the tapped cell.</param>
    private static Bounds Standing(float feet) => new((Vector3)Hit + new Vector3(0.5f, feet + 0.9f, 0.5f), new Vector3(0.5f, 0.9f, 0.5f));

    private bool Use(short item, short metadata, CardinalDirections side, bool upperHalf, out InteractionResult result)
    {
        var player = Substitute.For<IPlayerController>();
        player.GetPlayerDirection().Returns(_facing);
        // Answers from the boxes that the item code passes in, so a test decides by _body alone
        // whether the player is in the way.
        player.BoundingBoxIntersectsWith([]).ReturnsForAnyArgs(
            call => call.Arg<IReadOnlyList<Bounds>>().Any(box => box.OverlapsWithPrecision(_body)));
        player.CameraRotation.Returns(_camera);
        player.CurrentRotationY.Returns(_camera.Y);
        var blocks = Substitute.For<IBlocksProcessService>();
        blocks.WhenForAnyArgs(it => it.PutBlockData(0, 0, default, false, false, null))
            .Do(call => _changes.Add(((Vector3i)call[2], (short)call[0], (byte)call[1], (bool)call[3])));
        // The third argument packs the id into the low 16 bits and the metadata above them: 17
        // with metadata 1 is 65553, which splits back into 17 and 1.
        blocks.WhenForAnyArgs(it => it.ApplyItemToBlock(default, null!, 0))
            .Do(call => _changes.Add(((Vector3i)call[0], (short)((int)call[2] & 0xFFFF), (byte)((int)call[2] >> 16), true)));
        var mapItem = new MapItem(_items[item], metadata, null, null, null);
        return mapItem.Use(
            side, Hit, upperHalf ? EnumBlockHalf.Top : EnumBlockHalf.Bottom, _world.Map, new BlockDataFactory(_world.Blocks), player, blocks,
            out result);
    }
}
