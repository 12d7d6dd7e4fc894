/*
 * Checks how creatures find their way, keep apart, stay in pens, fall and fight, on floors drawn
 * as text or in small lands made by a height function. Draw writes a drawing into the player's
 * room and returns its corner, and On turns a sign of the same drawing into a place. The tests
 * then make creatures, give them a reason to move by a blow or an owner, and call Tick themselves,
 * so that only the chosen ones act. Way and Lane are also driven directly, step by step. Work on
 * the room stays within Loop.Ask, and its results are judged afterwards or on the spot.
 */
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>
/// Creatures on a drawn floor high in the air: # is a wall, D an open door, ~ deep water, = a bridge, L lava, n a low roof, c a carpet under one,
/// h a gap one and a half blocks high, o the player and m the creature. In pens f is a fence, g a closed gate, b a bale of hay, B two of them,
/// s deep snow, w a flood and l a lily pad.
/// They act within one turn of the game's thread, so that no machine is too slow for them.
/// </summary>
public class CreatureWaysTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// Creatures stand at height Floor. Draw fills Depth layers below it, the lowest with stone, so
    /// that gorges and deep water go down five blocks.
    /// </summary>
    private const int Floor = 100, Depth = 6;

    [Theory]
    [InlineData("behind a tree", true, "..........", "..o...#..m", "..........")]
    [InlineData("behind a wall", true, "......#.....", "......#.....", "o.....#....m", "......#.....", "............")]
    [InlineData("at a house whose door is aside", true,
        ".............", "..#######....", "..#.....#....", "..#o....#...m", "..#.....#....", "..###D###....", ".............")]
    [InlineData("at a house whose walls touch only at their edges", false,
        ".#######...", "#.......#..", "#.......#..", "#.......#..", "#...o...#..",
        "#.......#..", "#.......#..", "#.......#..", ".#######...", "...........", "..........m")]
    [InlineData("across a lake", true, "..~~~~~..", "o.~~~~~.m", "..~~~~~..")]
    [InlineData("beyond a footbridge", true, "..   ....", "o.===..m.", "..   ....")]
    [InlineData("beyond a gorge", false, "..   ....", "o.   ..m.", "..   ....")]
    [InlineData("across a pond with lily pads, out to a snowy bank", true, "###########", "o.s~ll~lls.m", "###########")]
    [InlineData("behind a doorway with a carpet", true, ".....#....", "o....c...m", ".....#....")]
    [InlineData("across lava", false, "..LLL....", "o.LLL...m", "..LLL....")]
    public async Task AFollowerComesWhereAWayLeads(string where, bool comes, params string[] rows)
    {
        var (client, player) = await fixture.Enter(where);
        await using var _ = client;
        // These differ in size and in their reason to come: some follow an owner and some hunt.
        foreach (var type in new[] { pMapEntityType.Wolf, pMapEntityType.Horse, pMapEntityType.IronGolem, pMapEntityType.Vindicator })
        {
            var nearest = await fixture.Server.Realm.Loop.Ask(() =>
            {
                var corner = Draw(player.Room, rows);
                var mob = new Mob(player.Room, MobKind.All[type], On(corner, rows, 'm'));
                (player.Place, player.SparedTill) = (On(corner, rows, 'o'), int.MaxValue);
                // A wild creature comes because the player has struck it. The others are made his
                // own and follow him.
                if (mob.Kind.Temper == Temper.Wild)
                    mob.Hurt(1, pDamageType.Hit, player);
                else
                    mob.BelongTo(player);
                // Min runs through all 400 ticks, which are 20 seconds of the game, and keeps the
                // smallest distance. A creature that came near and went off again therefore still
                // counts as having come.
                return Enumerable.Range(0, 20 * 20).Min(tick =>
                {
                    mob.Tick(tick);
                    return mob.Place.DistanceTo(player.Place);
                });
            });
            // The comparison with 4.1 is made first and its result compared with what is expected.
            // At the gorge the player stands at x 0.5 and the far bank begins at x 5, so a
            // creature held up there is at least 4.5 away and does not count.
            Assert.True(nearest < 4.1 == comes, $"A {type} {where} came as near as {nearest:0.0}.");
        }
    }

    [Fact]
    public async Task FollowersComeOverAndRoundAllThatLiesAbout()
    {
        // A sign is drawn the more often the more often it stands here: single bales, for example,
        // three times for two double ones.
        const string things = "..............bbbBBffsl";
        var (client, player) = await fixture.Enter("rambler");
        await using var _ = client;
        // The seed fixes the drawing, so a failure that names its seed can be drawn again. The
        // queries run only when ToList asks for their results, and this has to stay inside Ask to
        // keep the work on the game's thread.
        var lost = await fixture.Server.Realm.Loop.Ask(() => Enumerable.Range(0, 60).SelectMany(seed =>
        {
            var random = new Random(seed);
            var rows = Enumerable.Range(0, 12).Select(_ => new string(random.GetItems<char>(things, 14))).ToArray();
            var corner = Draw(player.Room, rows);
            // The player stands at x 12 and the pack starts at x 1 of the same row. Top reads the
            // blocks, so the drawing must be finished before.
            player.Place = Top(12);
            return new[] { pMapEntityType.Wolf, pMapEntityType.Horse }.Where(type =>
            {
                // Three of a kind start at the very same spot, so they also have to get out of
                // each other's way.
                var pack = Enumerable.Range(0, 3).Select(_ => new Mob(player.Room, MobKind.All[type], Top(1))).ToList();
                pack.ForEach(mob => player.Room.Life.Add(mob));
                pack.ForEach(mob => mob.BelongTo(player));
                // All three must be near in the same tick. Any stops there, or gives up after 300
                // ticks, which are 15 seconds.
                var come = Enumerable.Range(0, 20 * 15).Any(tick =>
                {
                    pack.ForEach(mob => mob.Tick(tick));
                    return pack.TrueForAll(mob => mob.Place.DistanceTo(player.Place) < 4.1);
                });
                // The pack leaves the room before the next kind is tried, so that it stands in
                // nobody's way.
                pack.ForEach(mob => player.Room.Life.Remove(mob));
                return !come;
            }).Select(type => $"{type} {seed}");

            Place Top(int x)
            {
                // The search starts three blocks above the floor, higher than the two bales that
                // are the highest thing drawn, and goes down to whatever lies there. So nobody
                // starts inside a block.
                var sky = Place.On(corner + (x, 3, 6));
                return sky with { Y = Ground.Below(player.Room.Chunks, sky) };
            }
        }).ToList());
        Assert.Empty(lost);
    }

    [Fact]
    public async Task NobodyIsSafeBesideAnOpenDoor()
    {
        string[] rows = ["......m....", "...###D###.", "...#.....#.", "...#.....#.", "...#######."];
        var (client, player) = await fixture.Enter("lurker");
        await using var _ = client;
        var lost = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, rows);
            // Where the doorpost is between him and the door, as near to the wall as he gets.
            (player.Place, player.SparedTill) = (Place.On(corner) with { X = corner.X + 5.5, Z = corner.Z + 2.3 }, int.MaxValue);
            var mob = new Mob(player.Room, MobKind.All[pMapEntityType.Vindicator], On(corner, rows, 'm'));
            // The blow gives the vindicator a reason to hunt the player, whom it must reach round
            // the doorpost.
            mob.Hurt(1, pDamageType.Hit, player);
            for (var tick = 0; tick < 20 * 20; tick++)
                mob.Tick(tick);
            return Vitals.Most - player.Vitals.Health;
        });
        Assert.NotEqual(0, lost);
    }

    [Theory]
    [InlineData("in the open", 0, ".............", "...o........m", ".............")]
    [InlineData("on a roof", 4, ".............", "...o........m", ".............")]
    [InlineData("high above them", 12, ".............", "...o....m....", ".............")]
    [InlineData("in a house with an open door", 0,
        ".............", "..#######....", "..#.....#....", "..#o....#...m", "..#.....#....", "..###D###....", ".............")]
    [InlineData("in a closed hut", 0, "..###........", "..#o#.......m", "..###........")]
    [InlineData("on an islet", 0, ".~~~~~~~~~~..", ".~~~~~~~~~~..", ".~~~o~~~~~~.m", ".~~~~~~~~~~..", ".~~~~~~~~~~..")]
    [InlineData("on a tower with stairs behind it", 4, "............", ".#####......", "m##o###nBb..", ".#####......", "............")]
    public async Task WhoHuntSomebodyTogetherStandBesideEachOther(string where, int height, params string[] rows)
    {
        var (client, player) = await fixture.Enter(where);
        await using var _ = client;
        // Small packs must find places of their own round the player. The pack of 20 shows only
        // that a crowd settles down.
        foreach (var (type, size) in new[] { (pMapEntityType.Vindicator, 3), (pMapEntityType.IronGolem, 3), (pMapEntityType.Vindicator, 20) })
        {
            var (apart, farthest, rests) = await fixture.Server.Realm.Loop.Ask(() =>
            {
                var corner = Draw(player.Room, rows);
                (player.Place, player.SparedTill) = (On(corner, rows, 'o'), int.MaxValue);
                // Height lifts him straight up from his drawn cell. He is not ticked here, so he
                // stays there even where nothing is under him.
                player.Place = player.Place with { Y = player.Place.Y + height };
                var pack = Enumerable.Range(0, size).Select(_ => new Mob(player.Room, MobKind.All[type], On(corner, rows, 'm'))).ToList();
                pack.ForEach(mob => player.Room.Life.Add(mob));
                // A blow without harm is enough to set the pack on him.
                pack.ForEach(mob => mob.Hurt(0, pDamageType.Hit, player));
                // Moved keeps the last tick in which anybody changed place.
                var (tick, moved) = (0, 0);
                // A crowd may take longer.
                for (; tick < 20 * 20 || (tick < 20 * 60 && tick - moved < 20 * 2); tick++)
                {
                    // The places are copied before anybody acts, so that a move of any one can be
                    // seen afterwards.
                    var places = pack.ConvertAll(mob => mob.Place);
                    pack.ForEach(mob => mob.Tick(tick));
                    if (pack.Where((mob, i) => mob.Place != places[i]).Any())
                        moved = tick;
                }
                pack.ForEach(mob => player.Room.Life.Remove(mob));
                // Apart is the distance between the two that stand closest. Farthest leaves the
                // height out, since the player may be on a roof or a tower.
                return (pack.Min(mob => pack.Where(other => other != mob).Min(other => other.Place.DistanceTo(mob.Place))),
                    pack.Max(mob => mob.Place.DistanceTo(player.Place with { Y = mob.Place.Y })), tick - moved >= 20 * 2);
            });
            // A crowd has no room for that, but comes to rest.
            Assert.True(rests && (size > 3 || (apart > 0.25 && farthest < 3.5)),
                $"{size} {type} {where}: {apart:0.00} apart, {farthest:0.0} away, at rest: {rests}.");
        }
    }

    [Fact]
    public async Task WhoWaitAtAFenceComeAsSoonAsItIsOpened()
    {
        string[] rows = ["....fffff....", "....f...f....", "....f...f....", "m...f.o.f....", "....f...f....", "....f...f....", "....fffff...."];
        var (client, player) = await fixture.Enter("opener");
        await using var _ = client;
        // The fence is opened after 10, 11 and so on up to 15 seconds, so that it does not depend
        // on one lucky moment. Three seconds are left for coming, and the slowest spider of all
        // six runs is judged.
        var farthest = await fixture.Server.Realm.Loop.Ask(() => Enumerable.Range(10, 6).Max(seconds =>
        {
            var corner = Draw(player.Room, rows);
            (player.Place, player.SparedTill) = (On(corner, rows, 'o'), int.MaxValue);
            var pack = Enumerable.Range(0, 4).Select(_ => new Mob(player.Room, MobKind.All[pMapEntityType.Spider], On(corner, rows, 'm'))).ToList();
            pack.ForEach(mob => player.Room.Life.Add(mob));
            pack.ForEach(mob => mob.Hurt(0, pDamageType.Hit, player));
            for (var tick = 0; tick < 20 * (seconds + 3); tick++)
            {
                // The cell at x 4 of the fourth row is the fence between the pack and the player.
                if (tick == 20 * seconds)
                    player.Room.Chunks.Set(corner + (4, 0, 3), Ids.AirId, 0);
                pack.ForEach(mob => mob.Tick(tick));
            }
            pack.ForEach(mob => player.Room.Life.Remove(mob));
            return pack.Max(mob => mob.Place.DistanceTo(player.Place));
        }));
        Assert.InRange(farthest, 0, 2.5);
    }

    [Fact]
    public Task WhoGoTogetherAlongALedgeStayOnIt() => fixture.Server.Realm.Loop.Ask(() =>
    {
        // The ledge is three blocks higher than the land. It is two blocks wide up to x 15 and
        // only one from x 16 on, where those who went side by side have to fall in behind each
        // other.
        var room = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (x, z) => z == 8 || (z == 9 && x < 16) ? 63 : 60).Room;
        var start = Place.On(new BlockPos(8, 64, 8));
        var pack = Enumerable.Range(0, 6).Select(_ => new Mob(room, MobKind.All[pMapEntityType.Silverfish], start)).ToList();
        // The creatures are added to the room so that the lanes can take account of the others.
        pack.ForEach(mob => room.Life.Add(mob));
        var lanes = pack.ConvertAll(mob => new Lane(mob));
        for (var step = 0; step < 80; step++)
            lanes.ForEach(lane => lane.Follow(start with { X = 30.5 }, 2));
        // Nobody may lag behind, and a height that is still 64 shows that nobody has stepped down
        // to the land at 61.
        Assert.All(pack, mob => Assert.Equal((true, start.Y), (mob.Place.X > 29, mob.Place.Y)));
        return true;
    });

    [Theory]
    [InlineData(Ids.FenceId)]
    [InlineData(Ids.StillLavaId)]
    public Task WhoStandBesideEachOtherDoNotPassAFenceOrLavaThatIsPutThere(int id) => fixture.Server.Realm.Loop.Ask(() =>
    {
        var room = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60).Room;
        // The goal lies within the cells at x 20, where the barrier will be put. Nine zombies
        // cannot all stand there, so some remain before it.
        var goal = Place.On(new BlockPos(20, 61, 20)) with { X = 20.7 };
        var pack = Enumerable.Range(0, 9).Select(i => new Mob(room, MobKind.All[pMapEntityType.Zombie], goal with { X = 12, Z = 18 + i })).ToList();
        pack.ForEach(mob => room.Life.Add(mob));
        var lanes = pack.ConvertAll(mob => new Lane(mob));
        for (var step = 0; step < 40; step++)
            lanes.ForEach(lane => lane.Follow(goal, 2));
        // The barrier runs along z from 0 to 63, far beyond the pack on both sides, so that going
        // round it is no way out.
        for (var z = 0; z < 64; z++)
            room.Chunks.Set(new BlockPos(20, 61, z), id, 0);
        // Those who already stand in the cells of the barrier are left out. Only the ones before
        // it are sent on to x 25.
        var outside = pack.FindAll(mob => mob.Place.X < 20);
        for (var step = 0; step < 20; step++)
            lanes.ForEach(lane => lane.Follow(goal with { X = 25 }, 2));
        // The check of all would also pass on an empty list, so there has to be somebody outside.
        Assert.NotEmpty(outside);
        Assert.All(outside, mob => Assert.InRange(mob.Place.X, 0, 20));
        return true;
    });

    [Fact]
    public Task WhoGallopsAwayBehindAWallIsFollowedWithoutALongRest() => fixture.Server.Realm.Loop.Ask(() =>
    {
        // The wall stands at x 20 from z 18 to 22 and is four blocks high, so the zombie at x 19
        // has to walk round one of its ends.
        var wild = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (x, z) => x == 20 && z is > 17 and < 23 ? 64 : 60);
        var zombie = new Mob(wild.Room, MobKind.All[pMapEntityType.Zombie], Place.On(new BlockPos(19, 61, 20)));
        var way = new Way(zombie);
        // The goal leaps from x 24 to 28 after three steps, when the way is already chosen. A long
        // rest before looking for a new one would leave the zombie on the near side of the wall
        // when the 30 steps are over.
        for (var step = 0; step < 30; step++)
            way.Follow(new Place(step < 3 ? 24 : 28, 61.85, 20.5), 2);
        // The wall's cells end at x 21, so anything beyond that is past it.
        Assert.InRange(zombie.Place.X, 21, 28);
        return true;
    });

    [Fact]
    public async Task WhoIsPushedOverAnEdgeFallsOrComesBack()
    {
        var (client, player) = await fixture.Enter("pusher");
        await using var _ = client;
        var hanging = await fixture.Server.Realm.Loop.Ask(() =>
        {
            // The floor ends at x 6, and behind it is a drop of five blocks.
            var corner = Draw(player.Room, ["......     ", "......     ", "......     "]);
            // The starts go from x 4.0 to 5.9 in steps of a tenth, so the push carries the pandas
            // to different distances from the edge.
            return Enumerable.Range(0, 20).Select(i =>
            {
                var panda = new Mob(player.Room, MobKind.All[pMapEntityType.Panda], Place.On(corner + (0, 0, 1)) with { X = corner.X + 4 + (i / 10.0) });
                // The blow comes from the west end of the floor and throws the panda east, towards
                // the edge.
                panda.Push(panda.Place with { X = corner.X }, 1.3);
                for (var tick = 0; tick < 20 * 60 * 5; tick++)
                    panda.Tick(tick);
                // A panda hangs if, after five minutes, it is still at floor height or above
                // although its middle is beyond the edge.
                return panda.Place;
            }).Count(place => place.Y >= Floor && place.X > corner.X + 6);
        });
        Assert.Equal(0, hanging);
    }

    [Fact]
    public Task NobodyMakesLandByGoingThere() => fixture.Server.Realm.Loop.Ask(() =>
    {
        var wild = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60);
        var zombie = new Mob(wild.Room, MobKind.All[pMapEntityType.Zombie], Place.On(new BlockPos(2, 61, 8)));
        var way = new Way(zombie);
        // The goal at x -9 lies in the chunk to the west, which this land does not have yet. The
        // zombie walks towards it from x 2.
        for (var step = 0; step < 50; step++)
            way.Follow(zombie.Place with { X = -9 }, 2);
        // The choice of what to do next must not make land either, also for a creature that flies.
        Habits.Choose(new Mob(wild.Room, MobKind.All[pMapEntityType.Bee], zombie.Place));
        // Peek only looks, so null shows that neither the walk nor the choice has made the chunk.
        Assert.Null(wild.Room.Chunks.Peek(new ChunkPos(-1, 0)));
        return true;
    });

    [Fact]
    public async Task AWidePigIsDrivenThroughAGate()
    {
        string[] rows = ["...#......", "o.mD......", "...#......"];
        var (client, player) = await fixture.Enter("drover");
        await using var _ = client;
        var way = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, rows);
            var before = On(corner, rows, 'm');
            // Not quite in the middle, as animals stand.
            var pig = new Mob(player.Room, MobKind.All[pMapEntityType.Pig], before with { Z = before.Z + 0.03 });
            player.Place = On(corner, rows, 'o');
            // The blow comes from the player in the west, so the pig flees east, where the doorway
            // is the only gap in the wall.
            pig.Hurt(1, pDamageType.Hit, player);
            for (var tick = 0; tick < 60; tick++)
                pig.Tick(tick);
            return pig.Place.X - before.X;
        });
        // The pig starts at x 2.5 and the doorway is the cell from 3 to 4. Two blocks of way bring
        // it to 4.5, which is through.
        Assert.InRange(way, 2, 8);
    }

    /// <summary>Who mounts an animal that is in a wall rides through that wall.</summary>
    [Fact]
    public async Task AnimalsStayInTheirPenOutOfItsWallsAndOutOfLava()
    {
        string[] rows = [".######.", "#......#", "#......#", "#......#", "#......#", "#....LL#", "#....LL#", ".######."];
        var (client, player) = await fixture.Enter("herdsman");
        await using var _ = client;
        var harm = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, rows);
            var harm = new List<string>();
            // The player is put 100 blocks below the pen, so that his nearness does not guide the
            // animals.
            player.Place = player.Place with { Y = 0 };
            // These are the kinds that can be fed and do not fly, as a wall would not hold the
            // others.
            foreach (var kind in MobKind.All.Values.Where(kind => kind.Food.Count > 0 && !kind.Flies))
            {
                var mob = new Mob(player.Room, kind, Place.On(corner + (2, 0, 2)));
                // The least distance of its middle from the outer edge of the drawing: one block
                // of wall and half its width, with 0.01 to spare. A width of 0.9 gives 1.44, so it
                // may be between 1.44 and 6.56.
                var free = 1 + (BodySizes.Of((int)kind.Type).Width / 2) - 0.01;
                // Each kind gets five minutes. Every 400 ticks it is struck: in the western half
                // by a push from the east, which throws it away from the lava, and elsewhere by a
                // harmless blow that frightens it.
                for (var tick = 0; tick < 20 * 60 * 5; tick++)
                {
                    mob.Tick(tick);
                    double x = mob.Place.X - corner.X, z = mob.Place.Z - corner.Z;
                    // Lost health tells of the lava, since the blows here do no harm.
                    if (Math.Min(x, z) < free || Math.Max(x, z) > 8 - free || mob.Health < mob.MaxHealth)
                    {
                        harm.Add($"{kind.Type} at {x:0.0}, {z:0.0} with {mob.Health} after {tick}");
                        break;
                    }
                    // Blows throw it against the walls, and it looks for a way out.
                    if (tick % 400 == 0 && x < 4)
                        mob.Push(mob.Place with { X = mob.Place.X + 1, Z = mob.Place.Z + player.Room.Random.NextDouble() }, 2);
                    else if (tick % 400 == 0)
                        mob.Hurt(0, pDamageType.Hit, player);
                }
            }
            return harm;
        });
        Assert.Empty(harm);
    }

    [Theory]
    [InlineData("without corner posts", ".........", "..ffff...", ".f....f..", ".f....f..", ".f..m.f..", ".f....f..", "..ffff...", ".........")]
    [InlineData("a step from bales",
        "..........", ".fffffff..", ".f.....f..", ".f.bbb.f..", ".f.bmb.f..", ".f.bbb.f..", ".f.....f..", ".fffffff..", "..........")]
    [InlineData("below a pile",
        "..........", ".fffffff..", ".f.....f..", ".f.BBB.f..", ".f.BBm.f..", ".f.BBB.f..", ".f.....f..", ".fffffff..", "..........")]
    [InlineData("down a slope", "........", ".ffggff.", ".#bbbb#.", ".#BBBB#.", ".#bbbb#.", ".#..m.#.", ".######.", "........")]
    [InlineData("down a hill",
        "..........", ".fffffff..", ".fBBb..f..", ".fBBb..f..", ".fBBb.mf..", ".fBBb..f..", ".fffffff..", "..........")]
    [InlineData("in deep snow", "..........", ".ffffff...", ".fssssf...", ".fs..sf...", ".fs.msf...", ".fssssf...", ".ffffff...", "..........")]
    [InlineData("under water", "..........", ".ffffff...", ".fwwwwf...", ".fwwwwf...", ".fwwmwf...", ".fwwwwf...", ".ffffff...", "..........")]
    public async Task AFenceHoldsAnimals(string where, params string[] rows)
    {
        var (client, player) = await fixture.Enter($"farmer {where}");
        await using var _ = client;
        var strays = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, rows);
            // Finds a row whose fence starts at x 1, as its last f marks the eastern side. Without
            // corner posts the second row begins at x 2, so the third is taken.
            var first = rows[1].IndexOf('f') == 1 ? rows[1] : rows[2];
            player.Place = player.Place with { Y = 0 };
            var kinds = new[] { pMapEntityType.Pig, pMapEntityType.Cow, pMapEntityType.Chicken, pMapEntityType.Rabbit };
            // Each kind is tried grown and as a baby, since a small body may get through where a
            // big one does not.
            return kinds.SelectMany(type => new[] { false, true }, (type, isBaby) =>
            {
                // Starts above the drawing and goes down to the ground, so that the animal stands
                // on whatever is in its cell.
                var start = On(corner, rows, 'm') with { Y = Floor + 3 };
                var mob = new Mob(player.Room, MobKind.All[type], start with { Y = Ground.Below(player.Room.Chunks, start) }, isBaby);
                // The animal has ten minutes to get out, and is frightened every 30 seconds.
                for (var tick = 0; tick < 20 * 60 * 10; tick++)
                {
                    mob.Tick(tick);
                    if (tick % 600 == 0)
                        mob.Hurt(0, pDamageType.Hit, player);
                }
                double x = mob.Place.X - corner.X, z = mob.Place.Z - corner.Z;
                // The cells of the fence itself still count as inside, so that one who leans over
                // it is no stray. Null stands for an animal that stayed, and OfType drops it from
                // the list.
                return x > 1 && x < first.LastIndexOf('f') + 1 && z > 1 && z < rows.Length - 1 ? null : $"{type} at {x:0.0}, {z:0.0}";
            }).OfType<string>().ToList();
        });
        Assert.Empty(strays);
    }

    [Fact]
    public async Task RoundWhomSomethingClosesComesOutWithinHisPen()
    {
        string[] rows = ["........", ".fffff..", ".f...f..", ".f...f..", ".f...f..", ".fffff..", "........"];
        // Each entry has a block, its data and the number of cells it fills from the animal's feet
        // upwards. Both directions of the gate are tried.
        var shut = new (int Id, int Data, int Height)[]
        {
            (Ids.FenceGateId, 0, 1), (Ids.FenceGateId, 1, 1), (Ids.FenceId, 0, 1), (Ids.WoodDoorId, 0, 2), (Ids.SandId, 0, 1), (Ids.StoneId, 0, 3),
            (Ids.GlassPaneId, 0, 2),
        };
        var (client, player) = await fixture.Enter("gatekeeper");
        await using var _ = client;
        var stuck = await fixture.Server.Realm.Loop.Ask(() => shut.SelectMany(
            _ => new[] { pMapEntityType.Pig, pMapEntityType.Horse, pMapEntityType.Sheep, pMapEntityType.Chicken },
            (block, type) =>
            {
                // Drawn anew for each pair, which takes away the block that closed round the last
                // animal.
                var corner = Draw(player.Room, rows);
                // In the corner of the pen, so that two of its sides are fences.
                var mob = new Mob(player.Room, MobKind.All[type], Place.On(corner + (2, 0, 2)));
                // A first tick lets the animal settle beside the fences, and only then is the cell
                // taken in which it really stands.
                mob.Tick(0);
                var cell = mob.Place.Block;
                // The block is written straight into the animal's cell. A door gets 8 more in its
                // upper cell, as in a drawing.
                for (var y = 0; y < block.Height; y++)
                    player.Room.Chunks.Set(cell + (0, y, 0), block.Id, block.Data | (block.Id == Ids.WoodDoorId ? 8 * y : 0));
                for (var tick = 0; tick < 100; tick++)
                    mob.Tick(tick);
                double x = mob.Place.X - corner.X, z = mob.Place.Z - corner.Z;
                // Only a body 0.4 wide but as high as the animal has to be free, so a wide one may
                // still touch something at its sides.
                var isFree = Ground.HasRoom(player.Room.Chunks, mob.Place, new BodySize((float)mob.Headroom, 0.4f));
                // The fences stand in the cells at 1 and 5, so 1.5 and 5.5 are their middles.
                // Whoever is beyond them has left the pen, even if he is free.
                return isFree && Math.Min(x, z) > 1.5 && Math.Max(x, z) < 5.5 ? null : $"{type} in {block.Id} at {x:0.0}, {z:0.0}";
            }).OfType<string>().ToList());
        Assert.Empty(stuck);
    }

    [Fact]
    public async Task ACarpetIsLaidUnderAnAnimalAndDoesNotDriveItAway()
    {
        var (client, player) = await fixture.Enter("weaver");
        await using var _ = client;
        var (before, after) = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, ["...", "...", "..."]);
            // The cat stands at 1.4 and not in the middle of its cell, so that a correction
            // towards the middle would show.
            var cat = new Mob(player.Room, MobKind.All[pMapEntityType.Ocelot], Place.On(corner + (1, 0, 1)) with { X = corner.X + 1.4 });
            var before = cat.Place;
            cat.BelongTo(player);
            cat.ChangeTask();
            player.Room.Chunks.Set(before.Block, Ids.CarpetId, 0);
            for (var tick = 0; tick < 20; tick++)
                cat.Tick(tick);
            return (before, cat.Place);
        });
        // Only the height may change, by a sixteenth of a block for the carpet.
        Assert.Equal(before with { Y = Floor + 0.0625 }, after);
    }

    /// <summary>On a slope a crown reaches down to the ground. In cold lands there is snow under it.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(1, Ids.SnowId)]
    [InlineData(1, Ids.SnowId, 3)]
    public Task RoundWhomATreeGrowsComesOutOfItsCrown(int lowest, int cover, int data = 0) => fixture.Server.Realm.Loop.Ask(() =>
    {
        var room = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60).Room;
        foreach (var type in new[] { pMapEntityType.Horse, pMapEntityType.Pig, pMapEntityType.Chicken })
        {
            var mob = new Mob(room, MobKind.All[type], Place.On(new BlockPos(20, 61, 20)));
            // Counts through 5 by 5 cells in four layers, with the animal's column in the middle.
            // For example, 37 gives x 0, y 1 and z 0, the cell just above its feet. Layers below
            // lowest get the cover instead of leaves.
            for (var i = 0; i < 5 * 5 * 4; i++)
                room.Chunks.Set(mob.Place.Block + ((i % 5) - 2, i / 25, (i / 5 % 5) - 2), i / 25 < lowest ? cover : Ids.LeavesId, i / 25 < lowest ? data : 0);
            // One second has to be enough to come out.
            for (var tick = 0; tick < 20; tick++)
                mob.Tick(tick);
            Assert.True(Ground.HasRoom(room.Chunks, mob.Place, mob.Body), $"{type} at {mob.Place}");
        }
        return true;
    });

    [Fact]
    public Task RoundWhomATreeGrowsInAPenDoesNotGetOntoItsFence() => fixture.Server.Realm.Loop.Ask(() =>
    {
        var room = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (_, _) => 60).Room;
        for (var x = 20; x < 26; x++)
        {
            // A ring of fence from 20 to 25, with slabs inside. These are half a block high, so
            // that the pig stands at 61.5 and the step onto the fence is smaller than from the
            // ground.
            for (var z = 20; z < 26; z++)
                room.Chunks.Set(new BlockPos(x, 61, z), x is 20 or 25 || z is 20 or 25 ? Ids.FenceId : Ids.SlabId, 0);
        }
        var pig = new Mob(room, MobKind.All[pMapEntityType.Pig], Place.On(new BlockPos(21, 61, 22)) with { X = 21.4, Y = 61.5 });
        // The leaves fill the row along the western fence at the height of the pig's body, so it
        // has to move, either further into the pen or onto the fence.
        for (var z = 21; z < 25; z++)
            room.Chunks.Set(new BlockPos(21, 62, z), Ids.LeavesId, 0);
        for (var tick = 0; tick < 20; tick++)
            pig.Tick(tick);
        // The unchanged height shows that it stayed on the slabs.
        Assert.Equal((true, 61.5), (Ground.HasRoom(room.Chunks, pig.Place, pig.Body), pig.Place.Y));
        return true;
    });

    [Theory]
    [InlineData(pMapEntityType.Zombie, false)]
    [InlineData(pMapEntityType.Witch, false)]
    [InlineData(pMapEntityType.Silverfish, true)]
    public async Task NobodyPassesAGapThatIsTooLowForHim(pMapEntityType type, bool passes)
    {
        // The gap is between a slab, which ends at 0.5, and a stone that begins at 2, which leaves
        // one and a half blocks.
        string[] rows = ["####h####", "o...h...m", "####h####"];
        var (client, player) = await fixture.Enter($"{type}'s prey");
        await using var _ = client;
        var nearest = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, rows);
            (player.Place, player.SparedTill) = (On(corner, rows, 'o'), 0);
            var mob = new Mob(player.Room, MobKind.All[type], On(corner, rows, 'm'));
            mob.Hurt(1, pDamageType.Hit, player);
            for (var tick = 0; tick < 20 * 20; tick++)
                mob.Tick(tick);
            return mob.Place.X - corner.X;
        });
        // The gap is at x 4. Whoever ends at less than that has come through to the player's side.
        Assert.Equal(passes, nearest < 4);
    }

    [Fact]
    public async Task AFallHurtsByItsBlocks()
    {
        var (client, player) = await fixture.Enter("cliff");
        await using var _ = client;
        var lost = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, ["..."]);
            // The heights lie on both sides of the limit: the first three blocks cost nothing and
            // each further one costs 1, so a fall of 4 costs 1 and one of 20 costs 17.
            return new[] { 3, 4, 10, 20 }.Select(height =>
            {
                var horse = new Mob(player.Room, MobKind.All[pMapEntityType.Horse], Place.On(corner + (1, height, 0)));
                for (var tick = 0; tick < 100; tick++)
                    horse.Tick(tick);
                return horse.MaxHealth - horse.Health;
            }).ToList();
        });
        Assert.Equal([0, 1, 7, 17], lost);
    }

    [Theory]
    [InlineData("seen", 14, false, true)]
    [InlineData("hidden", 14, true, false)]
    [InlineData("hidden but near", 3, true, true)]
    public async Task APotionHidesFromMonstersThatAreNotNear(string who, int distance, bool isInvisible, bool isHurt)
    {
        var (client, player) = await fixture.Enter(who);
        await using var _ = client;
        var lost = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, ["..............."]);
            (player.Place, player.SparedTill) = (Place.On(corner), 0);
            if (isInvisible)
                player.Vitals.Effects.Add(pStatusEffectType.Invisibility, 0, 1000);
            // Nobody strikes this one first, so it attacks only if it notices the player by
            // itself.
            var mob = new Mob(player.Room, MobKind.All[pMapEntityType.Vindicator], Place.On(corner + (distance, 0, 0)));
            for (var tick = 0; tick < 20 * 8; tick++)
                mob.Tick(tick);
            return Vitals.Most - player.Vitals.Health;
        });
        // Any loss of health within eight seconds means that he was found.
        Assert.Equal(isHurt, lost > 0);
    }

    [Fact]
    public async Task AGolemStrikesThroughNoWallButUnderALowRoof()
    {
        var (client, player) = await fixture.Enter("golem's");
        await using var _ = client;
        // The fights run one after the other on the same cells, and each draws its own floor
        // first.
        var fights = await fixture.Server.Realm.Loop.Ask(() => (Fight("..#.."), Fight("....."), Fight("nnnnn")));
        Assert.Equal((false, true, true), fights);

        bool Fight(string row)
        {
            // The row is repeated three times and stone lies all round, so a wall in its middle
            // closes the whole width.
            var corner = Draw(player.Room, [row, row, row]);
            var monster = new Mob(player.Room, MobKind.All[pMapEntityType.Silverfish], Place.On(corner + (3, 0, 1)));
            var golem = new Mob(player.Room, MobKind.All[pMapEntityType.IronGolem], Place.On(corner + (1, 0, 1)));
            // The monster is added to the room so that the golem can find it. Only the golem is
            // ticked, so the monster stays where it is.
            player.Room.Life.Add(monster);
            for (var tick = 0; tick < 100; tick++)
                golem.Tick(tick);
            player.Room.Life.Remove(monster);
            return monster.Health < monster.MaxHealth;
        }
    }

    [Theory]
    [InlineData(pMapEntityType.Vindicator)]
    [InlineData(pMapEntityType.IronGolem)]
    public async Task NobodyIsHurtWhereWallsTouchOnlyAtTheirEdges(pMapEntityType type)
    {
        // Player and attacker stand in cells that meet only at an edge, and both cells beside that
        // edge are stone.
        string[] rows = ["m#..", "#o#.", ".#.."];
        var (client, player) = await fixture.Enter($"{type}'s neighbour");
        await using var _ = client;
        var isHurt = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var corner = Draw(player.Room, rows);
            (player.Place, player.SparedTill) = (On(corner, rows, 'o'), 0);
            // The silverfish shares the player's cell and gives the golem somebody to strike, as
            // the player does for the vindicator.
            var monster = new Mob(player.Room, MobKind.All[pMapEntityType.Silverfish], player.Place);
            player.Room.Life.Add(monster);
            var mob = new Mob(player.Room, MobKind.All[type], On(corner, rows, 'm'));
            Projectile.Throw(mob, (pMapEntityType.Arrow, 0), player);
            // The arrow is taken from the room's beings, because the room is not ticked here and
            // the test has to move it by hand.
            var arrow = player.Room.Life.All.Values.OfType<Projectile>().Last();
            for (var tick = 0; tick < 20 * 20; tick++)
            {
                mob.Tick(tick);
                arrow.Tick(tick);
            }
            player.Room.Life.Remove(monster);
            return (player.Vitals.Health < Vitals.Most, monster.Health < monster.MaxHealth);
        });
        Assert.Equal((false, false), isHurt);
    }

    [Theory]
    [InlineData(Ids.StoneId)]
    [InlineData(Ids.SlabId)]
    [InlineData(Ids.GlassPaneId)]
    public async Task NoVexIsCalledThroughAWall(int window)
    {
        var (client, player) = await fixture.Enter($"besieged {window}");
        await using var _ = client;
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            // The wall at x 21 goes through the whole land and is four blocks high. One of its
            // cells is then replaced by the block under test, so that a thin or half block is
            // tried as well.
            var land = new Wilderness(player.Room.Realm, RoomKind.Survival, (x, _) => x == 21 ? 64 : 60);
            land.Room.Chunks.Set(new BlockPos(21, 62, 20), window, 0);
            // At 20.7 the evoker stands close against the wall, where places round it would lie on
            // the other side. The victim is on its own side, further along z.
            var evoker = new Mob(land.Room, MobKind.All[pMapEntityType.Evoker], new Place(20.7, 61, 20.5));
            var victim = land.Enter(player.Session);
            victim.Place = evoker.Place with { Z = 24.5 };
            evoker.Hurt(1, pDamageType.Hit, victim);
            // The evoker is not added to the room itself, so the first creatures found there are
            // the ones it has called.
            for (var tick = 0; !land.Room.Life.Mobs.Any(); tick++)
                evoker.Tick(tick);
            var vexes = land.Room.Life.Mobs.ToList();
            // Each vex gets a tick that adds up to 0 with its Id, so both are at the same point of
            // their rhythm.
            vexes.ForEach(vex => vex.Tick(-(int)vex.Id));
            Assert.Equal(2, vexes.Count);
            // The wall's cell goes from 21 to 22. A vex may touch it up to its middle, but not be
            // beyond.
            Assert.All(vexes, vex => Assert.InRange(vex.Place.X, 19, 21.5));
            return true;
        });
    }

    /// <summary>
    /// Draws at Floor above the spawn place, with x along a row and z from row to row, and returns
    /// the cell of the first sign. It writes 18 by 16 cells at each call, including air, and so
    /// wipes out the last drawing.
    /// </summary>
    private static BlockPos Draw(Room room, string[] rows)
    {
        var corner = room.SpawnPlace.Block with { Y = Floor };
        for (var x = -2; x < 16; x++)
        {
            for (var z = -2; z < 14; z++)
            {
                // Outside the drawing there is no row or no sign, which counts as a wall. So stone
                // four blocks high stands round it, and short rows are filled up.
                var sign = rows.ElementAtOrDefault(z)?.ElementAtOrDefault(x) is { } drawn and not '\0' ? drawn : '#';
                for (var y = -Depth; y < 4; y++)
                {
                    // The first arm that fits wins, so water and lava come before the arm that
                    // puts stone under the floor. A bridge lies at height 0, one step above the
                    // banks, with air below. A door needs a sign to its left, which tells how its
                    // wall runs: with a wall there its halves get 5 and 13, otherwise 4 and 12.
                    var (id, data) = (sign, y) switch
                    {
                        (_, -Depth) => (Ids.StoneId, 0),
                        ('~', < 0) => (Ids.StillWaterId, 0),
                        ('l', < 0) => (Ids.StillWaterId, 0),
                        ('l', 0) => (Ids.LilyPadId, 0),
                        ('L', -1) => (Ids.StillLavaId, 0),
                        (not ' ' and not '=', < 0) or ('#', _) => (Ids.StoneId, 0),
                        ('=', 0) or ('n' or 'h' or 'c', 2) => (Ids.StoneId, 0),
                        ('c', 0) => (Ids.CarpetId, 0),
                        ('h', 0) => (Ids.SlabId, 0),
                        ('f', 0) => (Ids.FenceId, 0),
                        ('g', 0) => (Ids.FenceGateId, 0),
                        ('b' or 'B', 0) or ('B', 1) => (Ids.HayBale, 0),
                        ('s', 0) => (Ids.SnowId, 3),
                        ('w', 0) => (Ids.StillWaterId, 0),
                        // Open, it stands beside the gap: in a wall from west to east on another side than in one from north to south.
                        ('D', 0 or 1) => (Ids.WoodDoorId, 4 | (rows[z][x - 1] == '#' ? 1 : 0) | (8 * y)),
                        _ => (Ids.AirId, 0),
                    };
                    room.Chunks.Set(corner + (x, y, z), id, data);
                }
            }
        }
        return corner;
    }

    /// <summary>
    /// Gives the place of the first such sign, looking row by row, at floor height. The sign has to
    /// be in the drawing: without it the index is -1 and the lookup throws.
    /// </summary>
    private static Place On(BlockPos corner, string[] rows, char sign)
    {
        var z = Array.FindIndex(rows, row => row.Contains(sign));
        return Place.On(corner + (rows[z].IndexOf(sign), 0, z));
    }
}
