/*
 * Checks what becomes of blocks when their support falls, water or an explosion reaches them, a
 * tree grows, or a bucket is poured over them. Most tests build a scene around one fixed position
 * in a new wilderness, disturb it, let time pass, and compare the blocks left with the items
 * dropped. The bucket test works in the room that a logged-in player enters instead. Scenes are
 * built and read on the realm's loop.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>What somebody put there stays, or falls to the ground.</summary>
public class KeepingTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private static readonly BlockPos Middle = new(40, 61, 40);

    /// <summary>A row of things on sand: the sand falls, water runs over them, dynamite goes off among them.</summary>
    [Theory]
    [InlineData("fall")]
    [InlineData("flood")]
    [InlineData("blast")]
    public Task WhatNobodyDugStandsOrLiesOnTheGround(string cause) => On(RoomKind.Survival, land =>
    {
        (short Id, int Data)[] things =
        [
            (Ids.TorchId, 5), (Ids.RedstoneDustBlockId, 0), (Ids.CarpetId, 3), (Ids.BannerId, 0), (Ids.CropsBlockId, 2), (Ids.RepeaterId, 0),
            (Ids.FlowerPotId, 0), (Ids.SignId, 0), (Ids.WoodDoorId, 1), (Ids.SaplingId, 2), (Ids.SnowId, 3),
        ];
        var (room, row) = (land.Room, things.Select((thing, i) => (thing.Id, thing.Data, At: Middle + (i, 0, 0))).ToList());
        foreach (var (id, data, at) in row)
        {
            room.Edits.Set(at.Down, Ids.SandId);
            room.Edits.Put(at, id, data, 0);
            // The plant sits in the pot's container, so the block's own drops don't cover it. It
            // is added to the expected items by hand below.
            if (id == Ids.FlowerPotId)
                room.Containers.At(at)!.Slots[0] = Stacks.Make(Ids.DandelionId);
        }

        // The blast starts at the sixth of eleven things, with five on either side. For the fall,
        // the block at height 59 goes, which leaves the sand at 60 without support.
        if (cause == "blast")
            room.Explosions.Explode(Place.On(Middle + (5, 0, 0)), 8, null);
        else if (cause == "flood")
            row.ForEach(thing => room.Edits.Set(thing.At + (0, 0, 1), Ids.WaterId));
        else
            row.ForEach(thing => room.Edits.Remove(thing.At.Down.Down));
        land.Rest();

        var gone = row.Where(thing => room.Chunks[thing.At].Id != thing.Id).ToList();
        // A flood has to carry off at least three of the eleven things, while a fall or a blast
        // must take the whole row.
        Assert.InRange(gone.Count, cause == "flood" ? 3 : row.Count, row.Count);
        var expected = gone.SelectMany(thing => BlockDrops.Of(thing.Id, thing.Data, room.Random)).Select(drop => (int)drop.ItemId);
        // Except compares kinds and ignores amounts: each kind that a vanished thing should drop
        // must lie there at least once, and further items do no harm.
        Assert.Empty(expected.Concat(gone.Exists(thing => thing.Id == Ids.FlowerPotId) ? [Ids.DandelionId] : []).Except(Items(room)));
    });

    [Fact]
    public Task ATreeTakesOnlyThePlaceThatIsLeft() => On(RoomKind.Survival, land =>
    {
        var (room, chest, roof) = (land.Room, Middle + (1, 0, 0), Middle + (0, 5, 0));
        room.Edits.Set(chest, Ids.ChestId);
        room.Containers.Begin(chest, Ids.ChestId);
        room.Containers.At(chest)!.Slots[0] = Stacks.Make(Ids.DiamondId, 64);
        room.Edits.Set(Middle, Ids.SaplingId, 5);
        room.Edits.Set(roof, Ids.GlassId);
        // With glass five blocks above the sapling, none of fifty attempts may report success.
        Assert.DoesNotContain(true, Enumerable.Range(0, 50).Select(_ => room.Nature.Fertilize(Middle, Ids.SaplingId, 5)));

        room.Edits.Remove(roof);
        room.Edits.Put(Middle + (0, 0, 1), Ids.SnowId, 3, 0);
        // One attempt need not be enough, so this repeats until something else stands in the
        // sapling's place.
        while (room.Chunks[Middle].Id == Ids.SaplingId)
            room.Nature.Fertilize(Middle, Ids.SaplingId, 5);
        // The trunk has replaced the sapling, while the chest right beside it keeps its place and
        // all 64 diamonds. The snow on another side gave way and left a snowball.
        Assert.Equal((Ids.WoodId, Ids.ChestId, 64), (room.Chunks[Middle].Id, room.Chunks[chest].Id, room.Containers.At(chest)!.Slots[0].Size));
        Assert.Contains(Ids.SnowBallId, Items(room));
    });

    [Fact]
    public Task ATreeWhoseVinesGrowOverOldOnesLeavesNone() => On(RoomKind.Survival, land =>
    {
        // Below its crown.
        foreach (var (side, height) in new[] { -1, 1 }.SelectMany(side => Enumerable.Range(1, 3).Select(height => (side, height))))
            land.Room.Edits.Set(Middle + (side, height, 0), Ids.VinesId, 2);
        // Old vines hang on two sides at heights 1 to 3, six in all, where the new tree's own
        // vines may meet them. Replacing a vine with a vine must not drop the old one.
        land.Room.Nature.GrowTree(Middle, 3);
        Assert.Empty(Items(land.Room));
    });

    /// <summary>Also where blocks drop nothing.</summary>
    [Theory]
    [InlineData(RoomKind.Creative)]
    [InlineData(RoomKind.Survival)]
    public async Task ACrownFallsAfterABlastButAHedgeStays(long id)
    {
        // The login has to come first, because the body given to On is a synchronous action and
        // can't await.
        await using var client = await RawClient.LogInAsync(fixture.Server, "gardener");
        await On(id, land =>
        {
            var (room, hedge) = (land.Room, Middle + (0, 0, 5));
            room.Nature.GrowTree(Middle, 0);
            var crown = land.Count(block => block == Ids.LeavesId);
            room.Edits.Put(hedge, Ids.LeavesId, 1, 1);
            // Reports the leaves as built by a player. They must outlast the ticks below, unlike
            // those that the tree grew.
            room.Built(new Player(fixture.Server.Realm.Online[client.Id], room), hedge, Ids.LeavesId);

            room.Explosions.Explode(Place.On(Middle + (0, 2, 0)), 4, null);
            for (var tick = 0; tick < 600; tick++)
                land.Tick();
            Assert.InRange(crown, 10, 100);
            // No wood is left, and the one leaf block is the hedge. The crown's size was taken
            // before the blast, so the range check proves that there was a crown to lose.
            Assert.Equal((0, 1), (land.Count(block => block == Ids.WoodId), land.Count(block => block == Ids.LeavesId)));
            Assert.Equal(id == RoomKind.Survival, Items(room).Any());
        });
    }

    /// <summary>A torch stands firm, a lilac and piled-up snow give way, and water leaves nothing.</summary>
    [Theory]
    [InlineData(RoomKind.Creative, Ids.TorchId, 5, 0)]
    [InlineData(RoomKind.Survival, Ids.TorchId, 5, 0, Ids.SandId)]
    [InlineData(RoomKind.Creative, Ids.DoublePlantsId, 1, 1)]
    [InlineData(RoomKind.Survival, Ids.DoublePlantsId, 1, 1, Ids.DoublePlantsId)]
    [InlineData(RoomKind.Survival, Ids.SnowId, 7, 1, Ids.SnowBallId)]
    [InlineData(RoomKind.Survival, Ids.StillWaterId, 0, 1)]
    public Task WhereSandLandsOneOfTheTwoIsAnItem(long map, int id, int data, int landed, int item = 0) => On(map, land =>
    {
        land.Room.Edits.Put(Middle, id, data, 0);
        land.Room.Edits.Set(Middle + (0, 3, 0), Ids.SandId);
        land.Rest();
        // Counting works because the land has no other sand. Over a torch the count is 0 and the
        // sand itself becomes the item; over a lilac it is 1 and the lilac drops. In creative
        // rooms neither leaves an item.
        Assert.Equal(landed, land.Count(block => block == Ids.SandId));
        Assert.Equal(item == 0 ? [] : [item], Items(land.Room));
    });

    [Fact]
    public async Task WhatABucketIsPouredOverIsAnItemButALilyPadStays()
    {
        var (client, player) = await fixture.Enter("pourer");
        await using var _ = client;
        var (room, at) = (player.Room, player.Place.Block + (2, 0, 0));
        var (items, above) = await fixture.Server.Realm.Loop.Ask(() =>
        {
            room.Edits.Set(at.Down, Ids.StoneId);
            Pour(Ids.DoublePlantsId, 1);
            Pour(Ids.SnowId, 3);
            room.Edits.Set(at.Up, Ids.LilyPadId);
            Pour(Ids.WaterId, 1);
            // Items is evaluated lazily, so ToList makes it read the room here, on the loop, and
            // not later in the assertion.
            return (Items(room).ToList(), room.Chunks[at.Up].Id);
        });
        // Three pours leave two items, in the order of pouring, as the water poured over in the
        // third drops nothing.
        Assert.Equal([Ids.DoublePlantsId, Ids.SnowBallId], items);
        Assert.Equal(Ids.LilyPadId, above);

        void Pour(int id, int data)
        {
            room.Edits.Put(at, id, data, 0);
            player.Inventory[player.HandSlot] = Stacks.Make(Ids.BucketWaterId);
            Assert.Null(ApplyRequests.Apply(player, new pApplyItemToBlockAction
            {
                ChunkPosition = at.Chunk.ToMessage(),
                BlockIndex = at.Index,
                BlockTdl = id,
                Item = player.Hand.Item,
            }));
            // The third pour starts from water with data 1, so the 0 shows that the block was
            // really replaced.
            Assert.Equal((Ids.WaterId, 0), room.Chunks[at]);
        }
    }

    [Fact]
    public Task ABrookThroughSnowAndAFelledTreeUnderItLeaveNoSnowballs() => On(RoomKind.Survival, land =>
    {
        var (room, log) = (land.Room, Middle + (20, 0, 20));
        room.Edits.Set(log, Ids.WoodId);
        // Cell 7, for example, gives x = 2 and z = 1. Each of the 25 cells puts snow on the ground
        // at one site, and leaves with snow on top around the log at the other.
        foreach (var (x, z) in Enumerable.Range(0, 25).Select(cell => (cell % 5, cell / 5)))
        {
            room.Edits.Set(Middle + (x, 0, z), Ids.SnowId);
            room.Edits.Set(log + (x - 2, 1, z - 2), Ids.LeavesId);
            room.Edits.Set(log + (x - 2, 2, z - 2), Ids.SnowId);
        }
        room.Edits.Set(Middle + (2, 1, 2), Ids.WaterId);
        room.Edits.Remove(log);
        for (var tick = 0; tick < 600; tick++)
            land.Tick();
        Assert.Equal(0, land.Count(block => block == Ids.SnowId));
        // Other items may lie about, such as what the leaves drop; just snowballs are ruled out.
        Assert.DoesNotContain(Ids.SnowBallId, Items(room));
    });

    private static IEnumerable<int> Items(Room room) => room.Life.All.Values.OfType<DroppedItem>().Select(item => item.Stack.Item.Type);

    /// <summary>
    /// Ask expects a result, hence the 0. The land gets height 60 in every column, one below
    /// Middle, so that things put at Middle stand on the ground.
    /// </summary>
    private Task On(long id, Action<Wilderness> test) => fixture.Server.Realm.Loop.Ask(() =>
    {
        test(new Wilderness(fixture.Server.Realm, id, (_, _) => Middle.Y - 1));
        return 0;
    });
}
