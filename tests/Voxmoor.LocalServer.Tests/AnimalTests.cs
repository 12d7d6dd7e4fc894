/*
 * Plays short scenes with animals, monsters, arrows, boats and a falling anvil in the rooms of one
 * server that the tests share. A test enters as a named player, sets the scene, and then either
 * sends a request and waits for the event that answers it, or calls the game's objects directly
 * inside Loop.Ask. There it can tick an entity by hand, so that minutes of game time pass at once
 * and nothing else on the loop comes between the steps. Many scenes remove what they have placed,
 * as it would otherwise stay in the room.
 */
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class AnimalTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private GameThread Loop => fixture.Server.Realm.Loop;

    [Fact]
    public async Task AHorseAndADonkeyHaveAMuleThatGrowsUpAndGetHungryAgain()
    {
        var (client, player) = await fixture.Enter("breeder");
        await using var _ = client;
        var horse = await ServerFixture.Place(player, pMapEntityType.Horse, 2);
        var donkey = await ServerFixture.Place(player, pMapEntityType.Donkey, 3);
        // Two carrots, one for each parent.
        await Loop.Ask(() => player.Inventory[player.HandSlot] = Stacks.Make(Ids.GoldenCarrot, 2));
        foreach (var parent in new[] { horse, donkey })
        {
            await client.Send(new pApplyItemToEntityAction
            {
                EntityId = parent.Id,
                ChunkPosition = parent.Place.Chunk.ToMessage(),
                Item = new pItem { Type = Ids.GoldenCarrot }
            });
            // Waits until this parent is in love before the next is fed, so both are ready for
            // each other at the end.
            await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == parent.Id && e.Entity.IsInLove);
            // The first has strolled away meanwhile, and comes back for the second.
            if (parent == horse)
                await Loop.Ask(() => horse.Place = horse.Place with { X = player.Place.X - 10 });
        }
        var born = await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity is { Type: pMapEntityType.Mule, Maturity: 1 });

        client.Forget();
        var mule = player.Room.Life.Find<Mob>(born.Entity.EntityId)!;
        await Loop.Ask(() =>
        {
            foreach (var (animal, minutes) in new[] { (horse, 1), (mule, 10) })
            {
                // 20 ticks make a second. The horse gets 20 * 61 = 1220 ticks and the mule 20 *
                // 601 = 12020, one second more than the minute and the ten minutes they need.
                for (var tick = 0; tick < 20 * ((60 * minutes) + 1); tick++)
                {
                    // Brings the animal back before each tick, so that it can't stroll away during
                    // the long run.
                    animal.Place = player.Place;
                    animal.Tick(tick);
                }
            }
            return 0;
        });
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == horse.Id && e.Entity.IsHungry);
        // Clients build the adult from this record alone.
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity is { Type: pMapEntityType.Mule, Maturity: 2, Health: > 0, Inventory: not null });
    }

    [Fact]
    public async Task ASaddleMakesAHorseObeyItsRiderAndTheRideDoesNotHurtIt()
    {
        var (client, player) = await fixture.Enter("rider");
        await using var _ = client;
        var horse = await ServerFixture.Place(player, pMapEntityType.Horse, 1);
        // The player mounts before there is a saddle, and has the saddle in the slot from which
        // the request below takes it.
        await Loop.Ask(() =>
        {
            player.Inventory[0] = Stacks.Make(Ids.SaddleId);
            return player.Room.Riding.Change(player, horse);
        });
        // The horse's load is addressed as a chunk inventory, with EntityId naming the animal;
        // slot 0 is the one for the saddle.
        await client.Send(new pMoveItemsAction
        {
            From = pInventoryType.PlayerInv,
            SourceSlot = 0,
            To = pInventoryType.ChunkInv,
            TargetSlot = 0,
            EntityId = horse.Id,
            ChunkPosition = horse.Place.Chunk.ToMessage(),
            Items = Stacks.Make(Ids.SaddleId),
        });
        // The rider becomes the driver only through the saddle, so this event shows that it has
        // arrived.
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == horse.Id && e.Entity.DriverId == client.Id);

        var start = horse.Place;
        await Loop.Ask(() =>
        {
            // The rider sits 0.85 above the horse's feet and one block further on. The horse must
            // follow to that x and yet end at its old height.
            var seat = start with { X = start.X + 1, Y = start.Y + 0.85 };
            // 100 ticks with the rider's steps and 100 without, so harm from a fall would show in
            // either half.
            for (var tick = 0; tick < 200; tick++)
            {
                // Rides for a while, and then stands.
                if (tick < 100)
                {
                    player.Place = seat;
                    // On a horse that falls, the rider's steps have no kind.
                    player.Room.Moved(player, player.Place, new pPlayerMoveAction { Type = pMovementType.None });
                }
                horse.Tick(tick);
            }
            return 0;
        });
        // The height is rounded to three places because taking the seat's 0.85 off again may leave
        // a tiny remainder.
        Assert.Equal((horse.MaxHealth, start.X + 1, start.Y), (horse.Health, horse.Place.X, Math.Round(horse.Place.Y, 3)));
    }

    /// <summary>
    /// The roof is the lowest height above the mount's block at which a stone does the rider no
    /// harm. For the camel, a stone at 3 costs nothing and one at 2 costs one health; for the pig
    /// it is 2 and 1.
    /// </summary>
    [Theory]
    [InlineData(pMapEntityType.Camel, 3)]
    [InlineData(pMapEntityType.Pig, 2)]
    public async Task BlowsShotsAndALowRoofDoNotPartARiderFromHisMount(pMapEntityType type, int roof)
    {
        var (client, player) = await fixture.Enter($"knight on a {type}");
        await using var _ = client;
        var mount = await ServerFixture.Place(player, type, 1);
        await Loop.Ask(() =>
        {
            var (room, place) = (player.Room, mount.Place);
            mount.Load[0] = Stacks.Make(Ids.SaddleId);
            Assert.True(room.Riding.Change(player, mount));
            player.Place = place with { Y = place.Y + BodySizes.SeatOf((float)mount.Height) };
            // A push must not move a mount that carries a rider, so its place has to be exactly
            // the same afterwards.
            mount.Push(place with { X = place.X + 1 }, 1.3);
            Assert.Equal(place, mount.Place);

            // The rider shoots steeply down from 1.6 above his seat. The arrow has to end up stuck
            // without having hurt the animal under him.
            var arrow = new Projectile(room, pMapEntityType.Arrow, player.Place with { Y = player.Place.Y + 1.6 }, (0.1, -2, 0), player, null, 3);
            room.Life.Add(arrow);
            for (var tick = 0; tick < 4; tick++)
                arrow.Tick(tick);
            Assert.Equal((true, mount.MaxHealth), (arrow.IsStuck, mount.Health));

            // The client measures him as if he stood on its back.
            player.Contacts.Walled = true;
            // The order matters: these two are measured while he rides, the others after he has
            // dismounted.
            Assert.Equal((0, 1), (HarmBelow(roof), HarmBelow(roof - 1)));
            // He slides down from its back.
            room.Riding.Dismount(player);
            Assert.Equal(0, HarmBelow(roof));
            // On foot, nobody bends his head.
            player.Contacts.Walled = true;
            Assert.Equal(1, HarmBelow(roof));
            // Takes the mount out of the shared room; the result only serves Ask, which wants one.
            return room.Life.Remove(mount);

            // Sets a stone at this height over the mount's block, lets the player's vitals tick
            // once, and returns the health lost. The stone is taken away again, so one measurement
            // doesn't disturb the next, and health need not be full since only the difference
            // counts.
            int HarmBelow(int height)
            {
                var health = player.Vitals.Health;
                room.Chunks.Set(place.Block + (0, height, 0), Ids.StoneId, 0);
                player.Vitals.Tick(10);
                room.Chunks.Set(place.Block + (0, height, 0), 0, 0);
                return health - player.Vitals.Health;
            }
        });
    }

    [Fact]
    public async Task NobodyTakesTheSaddleOfAnothersHorse()
    {
        var (client, owner) = await fixture.Enter("owner");
        await using var _ = client;
        var (other, thief) = await fixture.Enter("thief");
        await using var __ = other;
        var horse = await ServerFixture.Place(owner, pMapEntityType.Horse, 2);
        var errors = await Loop.Ask(() =>
        {
            horse.BelongTo(owner);
            horse.Load[0] = Stacks.Make(Ids.SaddleId);
            // The thief stands where the owner does, so distance can't be the reason for the
            // refusal.
            thief.Place = owner.Place;
            // The thief has to try first, as the owner's move empties the slot. ToList makes both
            // moves happen here on the loop and not later, when the result is compared.
            return new[] { thief, owner }.Select(player => MoveRequests.Move(player, new pMoveItemsAction
            {
                From = pInventoryType.ChunkInv,
                SourceSlot = 0,
                To = pInventoryType.PlayerInv,
                TargetSlot = 5,
                EntityId = horse.Id,
                ChunkPosition = horse.Place.Chunk.ToMessage(),
            })).ToList();
        });
        // Null stands for a move without an error.
        Assert.Equal([ActionError.InvalidRequest, null], errors);
    }

    [Fact]
    public async Task WhoSetsAnAnimalDownIsTheOneWhoTamesIt()
    {
        var (client, buyer) = await fixture.Enter("buyer");
        await using var _ = client;
        var (other, passer) = await fixture.Enter("passer");
        await using var __ = other;
        var owners = await Loop.Ask(() =>
        {
            // The horse is never added to the room, so nothing but the loop below acts on it.
            var horse = new Mob(buyer.Room, MobKind.All[pMapEntityType.Horse], buyer.Place) { Bringer = buyer };
            // The passer tries first and must leave the owner at 0 after all his 100 tries; only
            // then comes the buyer's turn.
            return new[] { passer, buyer }.Select(player =>
            {
                // A single try need not succeed, so there are up to 100, and they end as soon as
                // the horse has an owner.
                for (var i = 0; i < 100 && horse.OwnerId == 0; i++)
                    horse.TryToTame(player);
                return horse.OwnerId;
            }).ToArray();
        });
        Assert.Equal([0, client.Id], owners);
    }

    [Fact]
    public async Task AnimalsStayWhereverTheyAreAndMonstersVanish()
    {
        var (client, player) = await fixture.Enter("shepherd");
        await using var _ = client;
        var left = await Loop.Ask(() =>
        {
            var (room, home) = (player.Room, player.Place);
            var mobs = new[] { pMapEntityType.Cow, pMapEntityType.Cow, pMapEntityType.Zombie }.Select(type => ServerFixture.PlaceNow(player, type, 2)).ToList();
            // Where no land is loaded it waits.
            var far = mobs[1].Place = home with { X = home.X - 400 };
            // The ids are noted before the spawner runs. The zombie is missing from them because
            // it isn't recorded, and not because it has vanished already.
            var saved = room.Life.ToRecords().Select(record => record.EntityId).ToHashSet();
            for (var tick = 0; tick < 40; tick++)
                mobs[1].Tick(tick);
            // The player is 200 blocks away for just one tick of the spawner, which is enough for
            // the zombie to vanish while the cow near his old place stays.
            player.Place = home with { X = home.X + 200 };
            new Spawner(room).Tick();
            player.Place = home;
            Assert.Equal(far, mobs[1].Place);
            return mobs.Select(mob => (!mob.IsGone, saved.Contains(mob.Id))).ToArray();
        });
        await ServerFixture.Clear(player.Room);
        // Each pair says whether the mob is still there and whether it was among the records: yes
        // for both cows, no for the zombie.
        Assert.Equal([(true, true), (true, true), (false, false)], left);
    }

    [Fact]
    public async Task APetComesOnlyWhereThereIsRoomBesideItsOwner()
    {
        var (client, player) = await fixture.Enter("miner");
        await using var _ = client;
        var camel = await ServerFixture.Place(player, pMapEntityType.Camel, 3);
        var (alone, together) = await Loop.Ask(() =>
        {
            camel.BelongTo(player);
            // At height 5 the player stands inside the ground, so the only free space is what the
            // test digs.
            var cell = player.Place.Block with { Y = 5 };
            player.Place = Place.On(cell);
            // The two calls build on each other: the first digs only the player's own cell, the
            // second the one beside it. The camel must stay away after the first and come after
            // the second.
            return (ComesInto(cell), ComesInto(cell + (1, 0, 0)));
        });
        Assert.Equal((false, true), (alone, together));

        bool ComesInto(BlockPos cell)
        {
            player.Room.Edits.Set(cell, 0);
            player.Room.Edits.Set(cell.Up, 0);
            // Runs one whole round of StepTicks, so it doesn't matter on which of its ticks the
            // camel acts.
            for (var tick = 0; tick < Mob.StepTicks; tick++)
                camel.Tick(tick);
            return camel.Place.DistanceTo(player.Place) < 2;
        }
    }

    [Fact]
    public async Task AHorsesArmourTakesMostOfABlow()
    {
        var (client, player) = await fixture.Enter("groom");
        await using var _ = client;
        var horse = await ServerFixture.Place(player, pMapEntityType.Horse, 2);
        var lost = await Loop.Ask(() =>
        {
            var before = horse.Health;
            // Slot 1 of the load is for the armour; slot 0 is the saddle's.
            horse.Load[1] = Stacks.Make(Ids.DiamondHorseArmorId);
            horse.Hurt(10, pDamageType.Hit, null);
            return before - horse.Health;
        });
        // Of a blow of 10 at most half may get through, but some of it must.
        Assert.InRange(lost, 0.1, 5);
    }

    [Fact]
    public async Task AGolemIsBuiltOfIronGuardsItsBuilderAndForgivesHimABlow()
    {
        var (client, player) = await fixture.Enter("smith");
        await using var _ = client;
        // The head is two blocks above the player's feet and two blocks away, which leaves room
        // below it for the body.
        var head = player.Place.Block + (0, 2, -2);
        await Loop.Ask(() =>
        {
            // One block under the head, one below that, and an arm on each side of the upper one:
            // a T of four iron blocks.
            foreach (var part in new[] { (0, -1, 0), (0, -2, 0), (1, -1, 0), (-1, -1, 0) })
                player.Room.Edits.Set(head + part, Ids.IronBlockId);
            return player.Inventory[player.HandSlot] = Stacks.Make(Ids.PumpkinId);
        });
        // The pumpkin comes last and through a request, as putting it on top is what brings the
        // figure to life.
        await client.Send(new pPutBlockAction { ChunkPosition = head.Chunk.ToMessage(), BlockIndex = head.Index, BlockTdl = Ids.PumpkinId });
        var golem = (await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.Type == pMapEntityType.IronGolem && e.Entity.OwnerId == client.Id)).Entity;
        // The iron must be gone from the world, or the golem would cost its builder nothing.
        Assert.Equal(0, player.Room.Chunks[head.Down].Id);

        var monster = await ServerFixture.Place(player, pMapEntityType.Silverfish, 3);
        // The attacker is checked too, so that harm from elsewhere doesn't pass for the golem's
        // work.
        await client.Expect<pEntityDamagedEvent>(e => e.EntityId == monster.Id && e.AttackerId == golem.EntityId);

        var guard = player.Room.Life.Find<Mob>(golem.EntityId)!;
        var (before, after) = await Loop.Ask(() =>
        {
            var health = player.Vitals.Health;
            (player.SparedTill, guard.Place) = (0, player.Place with { X = player.Place.X + 1 });
            // The builder hits the golem that stands one block beside him, with his own protection
            // ended just before. If he then loses no health in 199 ticks, it is because the golem
            // lets him be.
            guard.Hurt(1, pDamageType.Hit, player);
            for (var tick = 1; tick < 200; tick++)
                guard.Tick(tick);
            return (health, player.Vitals.Health);
        });
        Assert.Equal(before, after);
        await Loop.Ask(() => player.Room.Life.Remove(guard));
    }

    [Fact]
    public async Task WitchesDrinkEndermenVanishAndHorsesRearWhenHurt()
    {
        var (client, player) = await fixture.Enter("teaser");
        await using var _ = client;
        (pMapEntityType Type, Func<pMapEntityUpdatedEvent, bool> Answer)[] cases =
        [
            (pMapEntityType.Witch, e => e.Entity.MobAnimation == pMobAnimation.Eating),
            (pMapEntityType.Enderman, e => e.IsTeleport),
            (pMapEntityType.Camel, e => e.Entity.MobAnimation == pMobAnimation.Jump),
        ];
        // Keeps the player spared for the whole test, so that a provoked monster can't kill him
        // before the last case.
        await Loop.Ask(() => player.SparedTill = int.MaxValue);
        foreach (var (type, answer) in cases)
        {
            var mob = await ServerFixture.Place(player, type, 4);
            await Loop.Ask(() =>
            {
                // Takes 60 percent of the health and names no culprit, which provokes the answer
                // but leaves the mob alive.
                mob.Hurt(mob.MaxHealth * 0.6, pDamageType.Shot, null);
                mob.Effects.Drink(PotionIds.Swiftness);
                return 0;
            });
            await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == mob.Id && answer(e));
            // The one effect is the swiftness it has just been given; clients must be told of it
            // as well.
            await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == mob.Id && e.Entity.StatusEffects?.StatusEffects.Count == 1);
            // Removed before the next case, so that its later doings can't mix with those of the
            // next mob.
            await Loop.Ask(() => player.Room.Life.Remove(mob));
        }
    }

    [Fact]
    public async Task APiercingArrowPassesOneBodyForEachLevel()
    {
        var (client, player) = await fixture.Enter("archer");
        await using var _ = client;
        await Loop.Ask(() =>
        {
            // High in the air there is no ground to stop the arrow. It starts half a block above
            // the pigs' feet, and they stand 2, 4 and 6 blocks ahead of it.
            var start = player.Place with { Y = 120.5 };
            var pigs = Enumerable.Range(1, 3)
                .Select(i => new Mob(player.Room, MobKind.All[pMapEntityType.Pig], start with { X = start.X + (2 * i), Y = 120 })).ToList();
            pigs.ForEach(pig => player.Room.Life.Add(pig));
            // Enchantments are stored as one byte for each kind, with the level at the index of
            // its pEnchantment value.
            var levels = new byte[26];
            levels[(int)pEnchantment.Piercing] = 1;
            // At 2.9 blocks a tick it reaches about one pig with each tick, so four ticks are
            // enough for all three.
            var arrow = new Projectile(player.Room, pMapEntityType.Arrow, start, (2.9, 0, 0), player, null, 3)
            {
                Weapon = new pItem { Enchantments = Google.Protobuf.ByteString.CopyFrom(levels) },
            };
            player.Room.Life.Add(arrow);
            for (var tick = 0; tick < 4 && !arrow.IsGone; tick++)
                arrow.Tick(tick);

            Assert.Equal(1, arrow.Describe().ProjectileEntity.PiercingLevel);
            // Level 1 lets the arrow through one body. The first pig and the second, where it
            // ends, lose 3 of their 10 each, and the third is untouched.
            Assert.Equal([7, 7, 10], pigs.Select(pig => pig.Health));
            return pigs.TrueForAll(pig => player.Room.Life.Remove(pig));
        });
    }

    [Fact]
    public async Task AMultishotCrossbowFansOutThreeArrowsAndOnlyOneCanBeFound()
    {
        var (client, player) = await fixture.Enter("fanner");
        await using var _ = client;
        var arrows = await Loop.Ask(() =>
        {
            var levels = new byte[26];
            levels[(int)pEnchantment.Multishot] = 1;
            var loaded = new pItem { Type = Ids.CrossbowId, Rgb = 0, Enchantments = Google.Protobuf.ByteString.CopyFrom(levels) };
            player.Inventory[player.HandSlot] = new pItemStack { Size = 1, Item = loaded };
            // The shot goes straight along z, so the x of each arrow's speed shows to which side
            // it was fanned out. Null means that the shot was accepted.
            Assert.Null(Requests.EntityRequests.Shoot(player, new pShootAction { Vector = new pVector { Z = 1 } }));
            var shot = player.Room.Life.All.Values.OfType<Projectile>().Where(arrow => arrow.Describe().ProjectileEntity.ShooterId == player.Id).ToList();
            shot.ForEach(arrow => player.Room.Life.Remove(arrow));
            // Sorted by side: left, middle, right. The middle arrow must have an x of exactly 0,
            // as Math.Sign gives 0 for nothing else, and it alone isn't extra.
            return shot.Select(arrow => (Math.Sign(arrow.Describe().ProjectileEntity.InitialVelocity.X), arrow.IsExtra)).Order().ToList();
        });
        Assert.Equal([(-1, true), (0, false), (1, true)], arrows);
    }

    [Fact]
    public async Task AnAnvilWithoutHoldFallsOnWhoStandsBelow()
    {
        var (client, player) = await fixture.Enter("smith");
        await using var _ = client;
        await Loop.Ask(() =>
        {
            var feet = player.Place.Block;
            // Clears the four blocks from the feet upwards, so that nothing holds the anvil that
            // is put into the fifth.
            for (var dy = 0; dy < 4; dy++)
                player.Room.Edits.Set(feet + (0, dy, 0), Ids.AirId);
            player.Room.Edits.Set(feet + (0, 4, 0), Ids.AnvilId);
            return true;
        });
        // Nothing is ticked by hand here: the fall has to come from the room's own running after
        // the edit.
        await client.Expect<pEntityDamagedEvent>(e => e.EntityId == player.Id && e.DamageType == pDamageType.Anvil);
    }

    [Fact]
    public async Task ABoatRisesKeepsItsWoodAndTakesNoDeadPassenger()
    {
        // The same number must turn up twice: as the colour of the boat and as the metadata of the
        // item it leaves.
        const int acacia = 4;
        var (client, player) = await fixture.Enter("sailor");
        await using var _ = client;
        var bottom = player.Place.Block + (2, 3, 0);
        var boat = await Loop.Ask(() =>
        {
            // Two blocks of water stand one above the other and the boat starts in the lower, so
            // it has a whole block to rise through.
            player.Room.Chunks.Set(bottom, Ids.StillWaterId, 0);
            player.Room.Chunks.Set(bottom.Up, Ids.StillWaterId, 0);
            var sunk = new Boat(player.Room, Place.On(bottom), acacia);
            player.Room.Life.Add(sunk);
            // Kills the player beforehand, for the request to board further down.
            player.Vitals.Hurt(100, pDamageType.Drown);
            return sunk;
        });
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == boat.Id && e.Entity.Color == acacia);
        // The upper water ends at bottom.Y + 2, so a height above 1.7 means that the boat has come
        // up close to the surface.
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == boat.Id && e.Entity.Position.Y > bottom.Y + 1.7);

        // The boat is there and still whole, so the error must be about the dead player and not
        // about the boat.
        await client.Send(new pEntityCommandAction { EntityId = boat.Id, ChunkPosition = bottom.Chunk.ToMessage(), Command = pEntityCommand.ChangeRider });
        Assert.Equal(ActionError.InvalidVitalStatus, (await client.Expect<pActionFailedEvent>()).ErrorCode);
        await Loop.Ask(() =>
        {
            boat.Hit(10, player);
            return 0;
        });
        // The boat has to break first; only then does its item lie in the world, which the last
        // wait looks for.
        await client.Expect<pEntityDamagedEvent>(e => e.EntityId == boat.Id && e.IsFatal);
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.ItemEntity?.ItemStack.Item is { Type: Ids.BoatId, Metadata: acacia });
    }

    [Fact]
    public async Task ABoatIsPutBesideItsSailorAndNotOnHisHead()
    {
        var (client, player) = await fixture.Enter("swimmer");
        await using var _ = client;
        await Loop.Ask(() =>
        {
            var here = player.Place.Block;
            player.Inventory[player.HandSlot] = Stacks.Make(Ids.BoatId);
            // The boat is applied to the block in which the player stands, the case where it could
            // most easily end up on top of him.
            Assert.Null(ApplyRequests.Apply(player,
                new pApplyItemToBlockAction { ChunkPosition = here.Chunk.ToMessage(), BlockIndex = here.Index, Item = new pItem { Type = Ids.BoatId } }));
            // Other boats may be in the room, so the one with the highest id is taken as the
            // newest.
            var boat = player.Room.Life.All.Values.OfType<Boat>().MaxBy(boat => boat.Id)!;
            // The larger of the two distances counts: 0.3 along x and 1.5 along z give 1.5, which
            // passes. Below 1 on both axes the boat would overlap its sailor.
            Assert.InRange(Math.Max(Math.Abs(boat.Place.X - player.Place.X), Math.Abs(boat.Place.Z - player.Place.Z)), 1, 2);
            return player.Room.Life.Remove(boat);
        });
    }
}
