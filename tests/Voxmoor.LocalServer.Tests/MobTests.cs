/*
 * Checks how creatures appear, fight, die and are credited, partly through what a client is told
 * and partly on the room's own state. Most tests enter a player, place a mob near him or run a
 * Spawner, and then either wait for events or call Tick by hand. Where a whole simulation runs
 * inside one Loop.Ask, the room's own ticks can't come in between, so thousands of steps are quick
 * and undisturbed. Tests that fill a room clear it before they assert, since a failed assertion
 * would skip whatever follows it.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class MobTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public async Task APigShowsWalksAndLeavesMeat()
    {
        var (client, player) = await fixture.Enter("hunter");
        await using var _ = client;
        var pig = await ServerFixture.Place(player, pMapEntityType.Pig, 2);
        var first = await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == pig.Id);
        // The first message about a pig has to carry even a flag such as burning, which is why its
        // presence is checked and not its value.
        Assert.Equal((pMapEntityType.Pig, 10, true), (first.Entity.Type, first.Entity.Health, first.Entity.HasIsBurning));

        await fixture.Server.Realm.Loop.Ask(() => player.Inventory[player.HandSlot] = Stacks.Make(Ids.DiamondSwordId));
        // A blow may fail to kill, so this goes on until the damage event says that it was fatal.
        // The pig is put back within reach after each blow, ready for the next.
        while (true)
        {
            await client.Send(new pHitEntityAction { EntityId = pig.Id, ChunkPosition = first.Entity.Position.ChunkPosition });
            await ServerFixture.Pass(player.Room, 10);
            // It runs away: go after it.
            await fixture.Server.Realm.Loop.Ask(() => pig.Place = player.Place with { Z = player.Place.Z - 1.5 });
            if ((await client.Expect<pEntityDamagedEvent>(e => e.EntityId == pig.Id)).IsFatal)
                break;
        }
        // A ConsumerId of 0 means that nobody picked it up: the pig died.
        Assert.Equal(0, (await client.Expect<pMapEntityRemovedEvent>(e => e.Id == pig.Id)).ConsumerId);
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.ItemEntity?.ItemStack.Item.Type == Ids.RawPorkchopId);
    }

    [Fact]
    public async Task TheFireThatAPlayerLitKillsForHimAndOnlyMonstersCount()
    {
        var (client, player) = await fixture.Enter("fire raiser");
        await using var _ = client;
        var zombies = new[] { await ServerFixture.Place(player, pMapEntityType.Zombie, 6), await ServerFixture.Place(player, pMapEntityType.Zombie, 6) };
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            // The chicken is killed by the player's own hand and still must not count, as it is no
            // monster.
            ServerFixture.PlaceNow(player, pMapEntityType.Chicken, 6).Hurt(100, pDamageType.Hit, player);
            // One point from the player ties this zombie to him. The fire names no attacker, so
            // its death goes to him and that of the other zombie to nobody.
            zombies[0].Hurt(1, pDamageType.Hit, player);
            foreach (var zombie in zombies)
                zombie.Hurt(zombie.Health, pDamageType.Fire, null);
            return 0;
        });
        Assert.Equal(1, (await client.Expect<pAchievementEvent>(e => e.Task.Id == "kill_zombie")).Task.Progress);
        // Three creatures died, and one of them counts.
        Assert.Equal(1, player.Account.ReadStats().PveFrags);
    }

    [Fact]
    public async Task BatsAndEndermenLeaveRoomForTheHerds()
    {
        var (client, player) = await fixture.Enter("farmer");
        await using var _ = client;
        var animals = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var far = player.Place with { X = player.Place.X + 40 };
            for (var i = 0; i < 20; i++)
                player.Room.Life.Add(new Mob(player.Room, MobKind.All[i % 2 == 0 ? pMapEntityType.Bat : pMapEntityType.Enderman], far));
            var spawner = new Spawner(player.Room);
            // The spawner is the test's own, and each call stands for one second, so this is ten
            // minutes.
            for (var second = 0; second < 600; second++)
                spawner.Tick();
            return player.Room.Life.Mobs.Count(mob => mob.Kind.Food.Count > 0);
        });
        await ServerFixture.Clear(player.Room);
        Assert.InRange(animals, 10, 20);
    }

    [Fact]
    public async Task OnAMapFullOfAnimalsThereIsRoomForWhatAPlayerBuilds()
    {
        var (client, player) = await fixture.Enter("drover");
        await using var _ = client;
        var isThere = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var spawner = new Spawner(player.Room);
            for (var second = 0; second < 10_000; second++)
            {
                spawner.Tick();
                // Wherever he goes, there are none yet.
                foreach (var mob in player.Room.Life.Mobs)
                    mob.Place = player.Place with { X = player.Place.X + 100 };
            }
            // Looks the golem up by its id, because a mob that the full room had refused would
            // still exist as an object but not in Life.
            return player.Room.Life.Find<Mob>(ServerFixture.PlaceNow(player, pMapEntityType.IronGolem, 2).Id) != null;
        });
        await ServerFixture.Clear(player.Room);
        Assert.True(isThere);
    }

    [Fact]
    public async Task HerdsComeToSnowyMeadowsToo()
    {
        var (client, player) = await fixture.Enter("skier", RoomKind.SurvivalPro);
        await using var _ = client;
        var animals = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var chunks = player.Room.Chunks;
            foreach (var column in player.Feed.Subscribed.Select(chunks.ColumnAt))
            {
                for (var index = 1; index < Column.CellCount; index++)
                {
                    // The pattern covers both ids before the && applies: the cell is air or grass,
                    // and the one below it is a grass block. The loop starts at 1 so that index -
                    // 1 stays within the array.
                    if (column.Ids[index] is 0 or Ids.GrassId && column.Ids[index - 1] == Ids.DirtWithGrassId)
                        column.Ids[index] = Ids.SnowId;
                }
            }
            var spawner = new Spawner(player.Room);
            for (var second = 0; second < 600; second++)
                spawner.Tick();
            // Only animals whose own cell holds snow count, so the snow must not have kept them
            // from finding a place.
            return player.Room.Life.Mobs.Count(mob => mob.IsAnimal && chunks[mob.Place.Block].Id == Ids.SnowId);
        });
        await ServerFixture.Clear(player.Room);
        Assert.InRange(animals, 10, 20);
    }

    [Fact]
    public Task ATraderStandsOnAnEdgeUntilItIsDugAway() => fixture.Server.Realm.Loop.Ask(() =>
    {
        // West of x 20 the ground is one block higher, which makes an edge at the trader's feet.
        var room = new Wilderness(fixture.Server.Realm, RoomKind.Survival, (x, _) => x < 20 ? 61 : 60).Room;
        // The middle of the trader is over the lower ground, but part of the body reaches over x
        // 19, whose top is at y 62, and that is enough to stand on.
        var trader = new Trader(room, new Place(20.2, 62, 20.5));
        room.Life.Add(trader);
        trader.Tick(20);
        Assert.False(trader.IsGone);

        room.Chunks.Set(new BlockPos(19, 61, 20), 0, 0);
        trader.Tick(40);
        // The room is asked and not the variable, so this holds whether the trader itself dropped
        // or another took its place; there must be exactly one, on the top of the lower ground.
        Assert.Equal(61, Assert.Single(room.Life.All.Values.OfType<Trader>()).Place.Y);
        return true;
    });

    [Fact]
    public async Task EachOfAGroupComesWhereItHasRoom()
    {
        var (client, player) = await fixture.Enter("hiker");
        await using var _ = client;
        var (all, stuck) = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var room = player.Room;
            var (all, stuck) = (0, 0);
            var spawner = new Spawner(room);
            for (var second = 0; second < 2000; second++)
            {
                spawner.Tick();
                // Copied to a list, because Remove changes the collection being walked. Removing
                // each mob at once also keeps the spawner from reaching its limit.
                foreach (var mob in room.Life.Mobs.ToList())
                {
                    all++;
                    stuck += Ground.HasRoom(room.Chunks, mob.Place, mob.Body) ? 0 : 1;
                    room.Life.Remove(mob);
                }
            }
            return (all, stuck);
        });
        Assert.Equal(0, stuck);
        // Without enough arrivals, the count of 0 stuck would say little.
        Assert.True(all > 100, $"only {all} came");
    }

    [Fact]
    public async Task ASkeletonBendsItsBowForEachShot()
    {
        var (client, player) = await fixture.Enter("target");
        await using var _ = client;
        var archer = await ServerFixture.Place(player, pMapEntityType.Skeleton, 8);
        for (var shot = 0; shot < 2; shot++)
        {
            // The three events are awaited in this order, and the return to NoAnimation has to
            // come before the second round, so each arrow needs an aim of its own.
            await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == archer.Id && e.Entity.MobAnimation == pMobAnimation.Aiming);
            await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.Type == pMapEntityType.Arrow);
            await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == archer.Id && e.Entity.MobAnimation == pMobAnimation.NoAnimation);
        }

        await ServerFixture.Clear(archer.Room);
    }

    [Fact]
    public async Task OneBottleOfAWitchIsOverBeforeTheNextAndTakesHalfTheHealth()
    {
        var (client, player) = await fixture.Enter("beginner");
        await using var _ = client;
        var bottles = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var witch = ServerFixture.PlaceNow(player, pMapEntityType.Witch, 8);
            // She drinks when she isn't swift.
            witch.Effects.Drink(PotionIds.Swiftness);
            HashSet<long> seen = [];
            // 300 ticks, driven by hand: the witch, then her bottles, then the effects on the
            // player.
            for (var tick = 0; tick < 20 * 15; tick++)
            {
                witch.Tick(tick);
                // Copied first, since a bottle that breaks leaves the collection during its tick.
                // The set of ids counts one bottle once, however many ticks it flies.
                foreach (var bottle in player.Room.Life.All.Values.OfType<Projectile>().ToArray())
                {
                    seen.Add(bottle.Id);
                    bottle.Tick(tick);
                }
                player.Vitals.Effects.Tick(tick);
            }
            player.Room.Life.Remove(witch);
            return seen.Count;
        });
        Assert.Equal(1, bottles);
        // One bottle may take about half the health, and its poison must have ended within the
        // time.
        Assert.InRange(player.Vitals.Health, 10, 12);
        Assert.False(player.Vitals.Effects.Has(pStatusEffectType.Poison));
    }

    [Fact]
    public async Task AScorpionComesAndBites()
    {
        var (client, player) = await fixture.Enter("prey");
        await using var _ = client;
        var monster = await ServerFixture.Place(player, pMapEntityType.Scorpion, 7);
        var bite = await client.Expect<pEntityDamagedEvent>(e => e.EntityId == client.Id);
        Assert.Equal((monster.Id, pDamageType.Hit), (bite.AttackerId, bite.DamageType));
        Assert.True((await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HasInBattleTillTick)).Player.InBattleTillTick > 0);
        await client.Send(new pLeaveMapAction());
        Assert.Equal(ActionError.InBattleRestriction, (await client.Expect<pLeaveMapFailedEvent>()).ErrorCode);
        // The monster goes first; another bite would start the battle time anew and the skip would
        // not end it.
        await fixture.Server.Realm.Loop.Ask(() => monster.Room.Life.Remove(monster));
        player.Room.Clock.Skip(300);
        // The field has to be present with the value 0: a message without it would not tell the
        // client that the battle is over.
        await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player is { HasInBattleTillTick: true, InBattleTillTick: 0 });
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task WallsProtectAPlayerAndSentriesMindOnlyWhatTheyGuard(bool isWalled)
    {
        var (client, player) = await fixture.Enter($"neighbour {isWalled}");
        await using var _ = client;
        var (room, feet) = (player.Room, player.Place.Block);
        // Three layers of 3 by 3 around the player, without the middle of each layer (4, 13 and
        // 22), where he stands: 24 cells. For example, 14 gives x 1, y 1, z 0.
        var wall = from i in Enumerable.Range(0, 27) where i % 9 != 4 select feet + ((i % 3) - 1, i / 9, (i / 3 % 3) - 1);
        await Build(isWalled ? Ids.StoneId : 0);
        var monster = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var placed = ServerFixture.PlaceNow(player, pMapEntityType.Scorpion, isWalled ? 1.8 : 6);
            // Behind walls the monster is free to attack but can't reach him. In the open it has a
            // post 18 blocks away and must leave him alone.
            placed.Post = isWalled ? null : player.Place with { Z = player.Place.Z - 18 };
            return placed;
        });
        await ServerFixture.Pass(room, 60);
        Assert.Equal(Vitals.Most, player.Vitals.Health);

        // With neither post nor wall the same monster does bite, which shows that it was the wall
        // or the post that held it back before.
        monster.Post = null;
        await Build(0);
        await client.Expect<pEntityDamagedEvent>(e => e.EntityId == client.Id && e.AttackerId == monster.Id);
        await fixture.Server.Realm.Loop.Ask(() => room.Life.Remove(monster));

        Task<bool> Build(int id) => fixture.Server.Realm.Loop.Ask(() =>
        {
            foreach (var cell in wall)
                room.Edits.Set(cell, id);
            return true;
        });
    }

    [Fact]
    public async Task WhoKeepsHittingIsHardlyBitten()
    {
        var (client, player) = await fixture.Enter("fighter");
        await using var _ = client;
        var monster = await ServerFixture.Place(player, pMapEntityType.Scorpion, 2);
        // By the map's own ticks: on a busy machine, blows sent over the network come too late.
        var isOver = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            for (var blow = 0; blow < 9; blow++)
            {
                // The blows fall at ticks 0, 11, 22 and so on to 88 after this job. The place of
                // the monster is read when each blow falls, as it moves meanwhile.
                player.Room.After(blow * 11,
                    () => EntityRequests.Hit(player, new pHitEntityAction { EntityId = monster.Id, ChunkPosition = monster.Place.Chunk.ToMessage() }));
            }

            player.Room.After(9 * 11, () =>
            {
                // Stops the biting at tick 99, so the health values compared below stay as they
                // are.
                player.Room.Life.Remove(monster);
                isOver.SetResult();
            });
            return 0;
        });
        await isOver.Task;

        Assert.InRange(monster.Health, 0, 9);
        Assert.InRange(player.Vitals.Health, 14, 20);
    }
}
