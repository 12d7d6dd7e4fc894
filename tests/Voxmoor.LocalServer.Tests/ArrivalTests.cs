/*
 * Checks where a player, his mount, his boat or his pet ends up when he enters a room again or his
 * pet jumps after him. Most tests let the fixture bring in a player, build a small stone floor
 * high in the air with Build, put blocks, beings and the player on it, and send him through Leave
 * and Join or through Withdraw and Rejoin. The room's state is touched inside Do, which hands the
 * work to the realm's loop. Joining gives the session another Player object, so the code reads
 * session.Player again after it, while Rejoin is handed the old one.
 */
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Whoever comes onto a map comes to a place where he can live, and to his own if it is one.</summary>
public class ArrivalTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// Bits of a block's data, not whole kinds: a door with 4 set stands open, and a slab or hatch
    /// with 8 set hangs in the upper half of its cell.
    /// </summary>
    private const int Open = 4, UpperHalf = 8;

    /// <summary>Blocks of all shapes, each with the number of ways in which it can stand.</summary>
    private static readonly (int Id, int Kinds)[] Ruins =
    [
        (Ids.AirId, 1), (Ids.StoneId, 1), (Ids.SlabId, 16), (Ids.WoodStairsId, 8), (Ids.FenceId, 1), (Ids.GlassPaneId, 1), (Ids.CobbleStoneWallId, 1),
        (Ids.TrapDoorId, 16), (Ids.FenceGateId, 8), (Ids.SnowId, 8), (Ids.CarpetId, 1), (Ids.LadderId, 6), (Ids.StillWaterId, 1),
    ];

    /// <summary>On a stone floor with lava all around the middle, what is there, how high the player's feet are, and where he comes back.</summary>
    [Theory]
    [InlineData("nothing", 0, 0, 1, 1)]
    [InlineData("a slab", Ids.SlabId, 0, 1.5, 1.5)]
    [InlineData("a carpet", Ids.CarpetId, 0, 1.0625, 1.0625)]
    [InlineData("snow", Ids.SnowId, 2, 1.25, 1.25)]
    [InlineData("a ladder", Ids.LadderId, 2, 1.25, 1.25)]
    [InlineData("an open door", Ids.WoodDoorId, Open, 1, 1)]
    [InlineData("a chest, which is lower than a block", Ids.ChestId, 2, 1.875, 2)]
    [InlineData("a carpet since he took the cell for his home", Ids.CarpetId, 0, 1, 1.0625)]
    [InlineData("the ground below his wings", 0, 0, 30, 1)]
    [InlineData("a wall that was built where he stood", Ids.StoneId, 0, 1, 2)]
    [InlineData("a slab in a low room", Ids.SlabId, 0, 1.5, 1.5, Ids.SlabId)]
    [InlineData("a ladder below a hatch", Ids.LadderId, 2, 2, 2, Ids.TrapDoorId)]
    [InlineData("a fence", Ids.FenceId, 0, 2.125, 2.125)]
    public async Task WhoLeavesComesBackWhereHeWas(string what, int id, int data, double feet, double expected, int ceiling = 0)
    {
        // The case's text is also the name with which the player enters, so each case has a player
        // of its own.
        var (client, player) = await fixture.Enter(what);
        await using var _ = client;
        var (floor, back) = await Do(() =>
        {
            // Heights count from the bottom of the floor block, so 1 is the top of the bare floor
            // and 1.5 the top of a slab on it. A player saved at 1.875 on a chest is expected at
            // 2, a full block up. The lava around the middle makes any step aside a wrong answer.
            var floor = Build(player, Ids.StillLavaId);
            player.Room.Chunks.Set(floor.Up, id, data);
            // With no ceiling given this writes air, which Build has left there anyway. A slab in
            // the upper half begins at 3.5, so feet at 1.5 have exactly 2 blocks of room.
            player.Room.Chunks.Set(floor + (0, 3, 0), ceiling, UpperHalf);
            player.Place = Place.On(floor) with { Y = floor.Y + feet };
            return (floor, Return(player).Place);
        });
        Assert.Equal(Place.On(floor) with { Y = floor.Y + expected }, back);
    }

    /// <summary>In random ruins high above the ground, whatever he stands on, and whatever is put there while he is away.</summary>
    [Fact]
    public async Task NobodyComesBackInABlockNorLowerThanHeWas()
    {
        // Each round builds a ruin, drops the player's body to the ground in it and checks two
        // things: a place with room comes back unchanged, and after one more block at his feet or
        // head he is still in free space and not far below.
        var (client, player) = await fixture.Enter("archaeologist");
        await using var _ = client;
        await Do(() =>
        {
            // The fixed seed gives the same ruins in each run, so a failure can be repeated.
            var (room, random, stood) = (player.Room, new Random(1), 0);
            for (var i = 0; i < 1500; i++)
            {
                // Building with nothing around also clears the eight layers above the floor, and
                // with them the blocks of the last round.
                var floor = Build(player, around: 0);
                // Up to 59 blocks fall within the 7 by 7 floor and three layers above it. Height 0
                // is the floor itself, so air, water or a fence may replace its stone and leave
                // holes.
                for (var stones = random.Next(60); stones > 0; stones--)
                    Put(floor + (random.Next(-3, 4), random.Next(0, 4), random.Next(-3, 4)));
                // The point lies less than 2.5 blocks from the floor's middle on each axis, away
                // from the rim, and 1 to 4 blocks above the floor's bottom.
                var sky = new Place(floor.X + (random.NextDouble() * 4) - 1.5, floor.Y + 1 + random.Next(4), floor.Z + (random.NextDouble() * 4) - 1.5);
                var place = sky with { Y = Ground.Below(room.Chunks, sky, BodySizes.Player.Width) };
                // Rounds in which he would fall through a hole or be stuck from the start are
                // skipped, as they say nothing about a good place.
                if (place.Y < floor.Y || !Ground.HasRoom(room.Chunks, place, BodySizes.Player))
                    continue;
                stood++;
                // Nothing has changed yet, so the very same place must come back, without even a
                // small shift.
                Assert.Equal(place, room.StandingRoom.FreePlace(place));

                // The new block goes into the cell of his feet or the one above. It may be air or
                // something thin, in which case he may well stay where he is.
                Put(place.Block + (0, random.Next(2), 0));
                var back = room.StandingRoom.FreePlace(place);
                Assert.True(Ground.HasRoom(room.Chunks, back, BodySizes.Player), $"{back} is in something");
                // He may be moved down, but by no more than the height of a jump, so that he can
                // get back up by himself.
                Assert.True(back.Y >= place.Y - Ground.Jump, $"{back} is far below {place}");
            }
            // Without this the test would pass even if nearly all rounds were skipped above.
            Assert.True(stood > 500, $"only {stood} stood");
            return true;

            void Put(BlockPos at)
            {
                // The count is the exclusive upper end for the random data: 16 for a slab gives 0
                // to 15, and 1 gives just 0.
                var (id, kinds) = Ruins[random.Next(Ruins.Length)];
                room.Chunks.Set(at, id, random.Next(kinds));
            }
        });
    }

    [Fact]
    public async Task WhoStandsOnTheTopmostBlocksComesBackOnThem()
    {
        var (client, player) = await fixture.Enter("climber");
        await using var _ = client;
        Assert.Equal(Column.Height, await Do(() =>
        {
            // The block fills the last layer, from Column.Height - 1 to Column.Height, so its top
            // is the very height expected. The player is put 1.801 below that top and has to be
            // lifted onto it.
            var top = player.Place.Block with { Y = Column.Height - 1 };
            player.Room.Chunks.Set(top, Ids.StoneId, 0);
            // Clients tell no higher place.
            player.Place = Place.On(top) with { Y = Column.Height - 1.801 };
            return Return(player).Place.Y;
        }));
    }

    [Fact]
    public async Task WhoStandsOnTheVeryEdgeOfATowerComesBackOnIt()
    {
        var (client, player) = await fixture.Enter("acrobat");
        await using var _ = client;
        await Do(() =>
        {
            var edge = Place.On(Build(player, around: 0).Up);
            // The floor ends 3.5 blocks from the middle of its centre cell. The further 0.28125
            // puts his own middle over empty air, so just the side of his body still rests on the
            // tower. The number is a multiple of 1/32 and stays exact as a double, which the plain
            // comparison below relies on.
            edge = player.Place = edge with { X = edge.X + 3.5 + 0.28125 };
            Assert.Equal(edge, Return(player).Place);
            return true;
        });
    }

    [Fact]
    public async Task WhoLeavesInABoatSitsInItAgainAndAFriendComesOntoItsDeck()
    {
        var (client, player) = await fixture.Enter("sailor");
        await using var _ = client;
        await Do(() =>
        {
            var room = player.Room;
            const int depth = 6;
            var floor = Build(player, Ids.StillWaterId, depth);
            // Build leaves the middle column empty, so the water there is filled in by hand up to
            // the same depth.
            for (var y = 1; y <= depth; y++)
                room.Chunks.Set(floor + (0, y, 0), Ids.StillWaterId, 0);
            var boat = new Boat(room, Place.On(floor) with { Y = floor.Y + depth + Boat.Waterline }, wood: 0);
            room.Life.Add(boat);
            player.Place = boat.Place;
            Assert.True(room.Riding.Change(player, boat));
            // As after a restart of the server.
            var records = room.Life.ToRecords().ToList();
            room.Leave(player);
            Assert.True(room.Life.Remove(boat));
            records.ForEach(room.Life.Restore);
            // Saving comes before trimming, so that the floor and the water can be loaded again
            // once the chunks are dropped from memory. The Peek below proves that the boat's chunk
            // is really gone before the player joins.
            room.Realm.Saver.Save().Wait();
            room.Chunks.Trim(0, _ => false);
            Assert.Null(room.Chunks.Peek(boat.Place.Chunk));
            room.Join(player.Session);
            // Both variables still hold objects from before the restart. The player is read from
            // his session and the boat is found through the id of what he rides.
            player = player.Session.Player!;
            boat = room.Life.Find<Boat>(player.TransportId)!;
            Assert.Equal((player.Id, boat.Place), (boat.DriverId, player.Place));

            // The next id stands for somebody other than the driver. He must come to the boat's
            // middle and at least its height above its place, thus onto it and not into it or the
            // water.
            var friend = room.StandingRoom.Near(player.Place, player.Id + 1);
            Assert.Equal((boat.Place.X, boat.Place.Z), (friend.X, friend.Z));
            Assert.InRange(friend.Y - boat.Place.Y, BodySizes.Boat.Height, 2);

            return room.Life.Remove(boat);
        });
    }

    [Theory]
    [InlineData(pMapEntityType.SmallBoat, false)]
    [InlineData(pMapEntityType.SmallBoat, true)]
    [InlineData(pMapEntityType.Horse, false)]
    [InlineData(pMapEntityType.Horse, true)]
    public async Task WhereSomebodyHasBuiltMeanwhileARiderComesBackBesideItAndSoDoesHisMount(pMapEntityType type, bool isLineCut)
    {
        // Runs both ways of coming back, a cut line and a full leave, for a boat on water and a
        // horse on land, while a stone pillar rises where they were.
        var (client, player) = await fixture.Enter($"rider {type} {isLineCut}");
        await using var _ = client;
        await Do(() =>
        {
            var room = player.Room;
            var isBoat = type == pMapEntityType.SmallBoat;
            var sea = isBoat ? Ids.StillWaterId : 0;
            var floor = Build(player, sea);
            // Build leaves the middle cell empty, which would be a hole in the water under the
            // boat. For a horse this writes air once more.
            room.Chunks.Set(floor.Up, sea, 0);
            var place = Place.On(floor.Up);
            Being mount = isBoat ? new Boat(room, place with { Y = place.Y + Boat.Waterline }, wood: 0) : new Mob(room, MobKind.All[type], place);
            (mount as Mob)?.BelongTo(player);
            room.Life.Add(mount);
            Assert.True(room.Riding.Change(player, mount));
            // A rider in a boat shares the boat's place, while one on a horse sits higher by the
            // seat that belongs to the horse's height.
            player.Place = mount.Place with { Y = mount.Place.Y + (isBoat ? 0 : BodySizes.SeatOf(BodySizes.Horse.Height)) };

            // Both cases begin with Withdraw. GiveUp follows only if the line was not cut, and
            // decides whether the old player is taken up again by Rejoin or a new one comes
            // through Join.
            room.Withdraw(player);
            if (!isLineCut)
                room.GiveUp(player);
            // Four blocks of stone fill the column where both were, up to 5 above the floor's
            // bottom.
            for (var y = 1; y <= 4; y++)
                room.Chunks.Set(floor + (0, y, 0), Ids.StoneId, 0);
            if (isLineCut)
                room.Rejoin(player.Session, player);
            else
                room.Join(player.Session);

            player = player.Session.Player!;
            // The mount's own ticks are run by hand here, to give it time to settle before its
            // place is checked.
            for (var tick = 0; tick < 20; tick++)
                mount.Tick(tick);
            foreach (var at in new[] { player.Place, mount.Place })
            {
                // Beside the pillar means in another column, and between 1 and 2 above the floor's
                // bottom: neither lifted onto the pillar nor fallen off the floor.
                Assert.NotEqual((floor.X, floor.Z), (at.Block.X, at.Block.Z));
                Assert.InRange(at.Y, floor.Y + 1, floor.Y + 2);
            }
            // Mounting must still be accepted, so neither of them may be left in a state that
            // forbids it.
            Assert.True(room.Riding.Change(player, mount));
            return room.Life.Remove(mount);
        });
    }

    [Fact]
    public async Task WhoseLineWasCutComesBackOutOfAWallAndSwimsAndGlidesOn()
    {
        var (client, player) = await fixture.Enter("cut off");
        await using var _ = client;
        await Do(() =>
        {
            const int wall = 3;
            // Together with the loop below this makes a solid block of stone, 7 by 7 and 3 high,
            // so there is no free cell at the side and the way out is up: from the lowest cell to
            // 3 blocks higher.
            var floor = Build(player, Ids.StoneId, wall);
            for (var y = 1; y <= wall; y++)
                player.Room.Chunks.Set(floor + (0, y, 0), Ids.StoneId, 0);
            var cell = Place.On(floor.Up);
            foreach (var movement in new[] { pMovementType.Walking, pMovementType.Swimming })
                Assert.Equal(cell with { Y = cell.Y + wall }, Restore(cell, movement));

            // Just this one cell becomes water with stone still above and around it. A swimmer
            // fits there and must not be moved, although the same movement was lifted out of stone
            // before.
            player.Room.Chunks.Set(floor.Up, Ids.StillWaterId, 0);
            Assert.Equal(cell, Restore(cell, pMovementType.Swimming));

            // His body's angle isn't his look: he would dive.
            var sky = cell with { Y = 120 };
            Assert.Equal(sky, Restore(sky with { Pitch = 64 }, pMovementType.Elytring));
            return true;

            Place Restore(Place lostAt, pMovementType movement)
            {
                (player.Place, player.Movement) = (lostAt, movement);
                // The same Player goes through both calls, so the movement set above is still his
                // when he is taken up again. The result is read from the message made for him, and
                // not from his Place.
                player.Room.Withdraw(player);
                player.Room.Rejoin(player.Session, player);
                return Place.Of(player.ToSelf().Position);
            }
        });
    }

    [Theory]
    [InlineData("walks", 0, 1, true)]
    [InlineData("rows", Ids.StillWaterId, 4, false)]
    [InlineData("glides over land", 0, 30, false)]
    [InlineData("glides over lava", Ids.StillLavaId, 30, false)]
    public async Task APetJumpsToItsFarOwnerOnlyIfThereIsGroundBesideHim(string how, int around, int height, bool jumps)
    {
        var (client, player) = await fixture.Enter($"owner who {how}");
        await using var _ = client;
        Assert.Equal(jumps, await Do(() =>
        {
            var room = player.Room;
            // The water or lava stands 4 high around the middle, but in the middle column just the
            // lowest cell is filled, by the next line.
            var floor = Build(player, around, height: 4);
            room.Chunks.Set(floor.Up, around, 0);
            // He looks down, and his dog must not have its nose in the ground from then on.
            player.Place = Place.On(floor) with { Y = floor.Y + height, Pitch = 50 };
            var boat = new Boat(room, player.Place, wood: 0);
            // The boat is made in each case but comes into the room only over water. Removing it
            // below does nothing of note in the other cases, and the answer is ignored.
            if (around == Ids.StillWaterId)
                room.Life.Add(boat);

            // 30 blocks along X is far beyond the floor, so the dog starts on whatever ground
            // Ground.Below finds there.
            var start = player.Place with { X = player.Place.X + 30, Pitch = 0 };
            var dog = new Mob(room, MobKind.All[pMapEntityType.Wolf], start with { Y = Ground.Below(room.Chunks, start) });
            dog.BelongTo(player);
            for (var tick = 0; tick < 8; tick++)
                dog.Tick(tick);
            room.Life.Remove(boat);
            Assert.Equal(0, dog.Place.Pitch);
            // The start is taken at the dog's present height, so only the way along the ground
            // counts. More than 10 blocks tells a jump across some 30 from a few steps.
            return dog.Place.DistanceTo(start with { Y = dog.Place.Y }) > 10;
        }));
    }

    [Fact]
    public async Task WhoComesBackBurningIsSoonOut()
    {
        var (client, player) = await fixture.Enter("torch");
        await using var _ = client;
        Assert.Equal((Vitals.Most - 1, false), await Do(() =>
        {
            // The fire is lit with 100, yet after 60 ticks on the new Player it must be out and
            // have cost exactly one point of health.
            player.Vitals.Ignite(100);
            var back = Return(player);
            back.IsReady = true;
            for (var tick = 1; tick <= 60; tick++)
                back.Vitals.Tick(tick);
            return (back.Vitals.Health, back.Vitals.IsBurning);
        }));
    }

    /// <summary>
    /// Lets the player leave and join again at once. The given object is out of date afterwards, so
    /// callers go on with the returned one.
    /// </summary>
    private static Player Return(Player player)
    {
        player.Room.Leave(player);
        player.Room.Join(player.Session);
        return player.Session.Player!;
    }

    /// <summary>A floor in the air, and something else on it around the middle.</summary>
    private static BlockPos Build(Player player, int around, int height = 1)
    {
        // The column comes from where the player is now, so this has to be called before he is
        // moved. The floor reaches 3 blocks to each side.
        var floor = player.Place.Block with { Y = 90 };
        for (var x = -3; x <= 3; x++)
        {
            for (var z = -3; z <= 3; z++)
            {
                player.Room.Chunks.Set(floor + (x, 0, z), Ids.StoneId, 0);
                // Clears as well as builds: with height 1 the first layer gets the block and
                // layers 2 to 8 get air, and the middle column is air in all of them.
                for (var y = 1; y < 9; y++)
                    player.Room.Chunks.Set(floor + (x, y, z), (x, z) == (0, 0) || y > height ? 0 : around, 0);
            }
        }

        return floor;
    }

    /// <summary>
    /// Loop.Ask wants a function with a result, which is why tests with nothing to tell return
    /// true.
    /// </summary>
    private Task<T> Do<T>(Func<T> work) => fixture.Server.Realm.Loop.Ask(work);
}
