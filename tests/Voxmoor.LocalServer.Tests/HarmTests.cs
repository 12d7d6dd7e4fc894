/*
 * Runs combat and damage rules against a real server fixture, with two players who meet on a
 * platform in the sky. Duel brings both in, rebuilds the platform and runs the test's body inside
 * the realm's loop, so the body may change players, blocks and vitals directly. The helpers Hit,
 * Shoot, Light and Use go through the request handlers, while Pass ticks the room by hand so that
 * flights, fuses and burning move on. The room outlives a duel, so a body that changes its PvpMode
 * puts it back, and Duel clears the ground anew and sends both players away at the end.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>What hurts a player, what protects him, and whose deed it is. The map's time passes as the tests say.</summary>
public class HarmTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// Adds up the loss of twenty equal blows for each chest layer, because one small blow may be
    /// too coarse to tell two layers apart. The layers of a case must be listed from weakest to
    /// strongest, starting with none.
    /// </summary>
    [Fact]
    public async Task EachLayerOfProtectionLessensEachKindOfSmallHarm()
    {
        (pDamageType Type, int Harm, pItemStack[] Layers)[] cases =
        [
            (pDamageType.Hit, 3, [Stacks.Empty(), Stacks.Make(Ids.LeatherChestPlate), Stacks.Make(Ids.IronChestPlate), Stacks.Make(Ids.DiamondChestPlate),
                ServerFixture.Enchanted(Ids.DiamondChestPlate, pEnchantment.Protection, 2)]),
            (pDamageType.Fire, 1, [Stacks.Empty(), ServerFixture.Enchanted(Ids.IronChestPlate, pEnchantment.FireProtection, 1),
                ServerFixture.Enchanted(Ids.IronChestPlate, pEnchantment.FireProtection, 4)]),
            (pDamageType.Fall, 1, [Stacks.Empty(), ServerFixture.Enchanted(Ids.IronBoots, pEnchantment.FeatherFalling, 1),
                ServerFixture.Enchanted(Ids.IronBoots, pEnchantment.FeatherFalling, 4)]),
        ];
        await Duel("protected", (player, _) =>
        {
            foreach (var (type, harm, layers) in cases)
            {
                var losses = layers.Select(layer =>
                {
                    player.Inventory[Player.ChestSlot] = layer;
                    return Enumerable.Range(0, 20).Sum(_ =>
                    {
                        // Each loss is counted from Vitals.Most, so the player has to be full
                        // again before the next blow. The ticks in between keep one blow apart
                        // from the last.
                        Pass(player.Room, 10);
                        player.Vitals.Heal(Vitals.Most);
                        player.Vitals.Hurt(harm, type);
                        return Vitals.Most - player.Vitals.Health;
                    });
                }).ToList();
                // Without a layer nothing is lessened: twenty blows of 3 must cost exactly 60.
                Assert.Equal(20 * harm, losses[0]);
                // This demands a strict fall. Two layers that do equally well, as in 60, 50, 50,
                // fail too, since Distinct shortens the expected list to 60, 50.
                Assert.Equal(losses.Distinct().OrderDescending(), losses);
            }
        });
    }

    /// <summary>
    /// In each case the last harm comes indirectly, by burning, falling, a potion, thorns or an
    /// explosion, and the kill must still be counted for the rival.
    /// </summary>
    [Theory]
    [InlineData("fire")]
    [InlineData("fall")]
    [InlineData("potion")]
    [InlineData("thorns")]
    [InlineData("dynamite")]
    public async Task WhatAPlayerBeganKillsForHim(string cause)
    {
        var rivalClient = await Duel($"killer by {cause}", (rival, victim) =>
        {
            // Most causes find the victim with one point left. Fire and fall begin with a blow, so
            // he keeps more there, or that blow could kill him before the burning or the fall
            // does.
            victim.Vitals.Hurt(cause is "fire" or "fall" ? 14 : Vitals.Most - 1, pDamageType.Starve);
            switch (cause)
            {
                case "fire":
                    Hit(rival, victim, ServerFixture.Enchanted(Ids.WoodSwordId, pEnchantment.FireAspect, 2));
                    break;
                case "fall":
                    Hit(rival, victim, Stacks.Empty());
                    // The blow before makes the rival answerable for the fall. By the rule of
                    // three free blocks, a fall of 30 costs 27 points.
                    victim.Vitals.Moved(victim.Place, new pPlayerMoveAction { FallHeight = 30 });
                    break;
                case "potion":
                    Shoot(rival, Stacks.Make(Ids.SplashItemId, 1, PotionIds.Harming));
                    break;
                case "thorns":
                    // The roles are turned round here: the victim strikes, and the rival's armour
                    // must kill him for it.
                    rival.Inventory[Player.ChestSlot] = ServerFixture.Enchanted(Ids.IronChestPlate, pEnchantment.Thorns, 9);
                    Hit(victim, rival, Stacks.Empty());
                    break;
                case "dynamite":
                    Light(rival, victim.Place.Block + (0, 0, 1));
                    break;
            }
            // Long enough for the burning and the fuse to run their course; the other causes may
            // be over already.
            Pass(rival.Room, 100);
            Assert.True(victim.Vitals.IsDead);
            Assert.Equal((1, 1), (rival.Account.ReadStats().PvpFrags, victim.Account.ReadStats().PvpDeaths));
        });
        await using var _ = rivalClient;
        // The same deed as the client sees it: the fatal event has to name the rival both by id
        // and by the attacker's own data.
        var death = await rivalClient.Expect<pEntityDamagedEvent>(e => e.IsFatal);
        Assert.Equal(rivalClient.Id, death.AttackerId);
        Assert.Equal(rivalClient.Id, death.Attacker.Player.User.Id);
        // The dead must be shown as no longer burning. HasIsBurning tells a false that was sent
        // from a field that was left out.
        if (cause == "fire")
            await rivalClient.Expect<pPlayerUpdatedEvent>(e => e.Player is { HasIsBurning: true, IsBurning: false } && e.Player.User.Id == death.EntityId);
    }

    /// <summary>
    /// Each case sets off the same TNT beside the friend by another route, and the rival's part in
    /// it must survive the whole chain. The friend is spared through friendship, or in one case
    /// because fighting is disabled in the room.
    /// </summary>
    [Theory]
    [InlineData("flint")]
    [InlineData("flint where nobody fights")]
    [InlineData("string")]
    [InlineData("observer")]
    public async Task FireAndDynamiteSpareFriendsButNotWhoLitThem(string fuse) => await Duel($"pyromaniac with {fuse}", (rival, friend) =>
    {
        var (room, tnt) = (rival.Room, friend.Place.Block + (0, 0, 1));
        var mode = room.Record.PvpMode;
        if (fuse == "flint where nobody fights")
            room.Record.PvpMode = pPvpMode.PvpDisabled;
        else
            rival.Account.Friends[friend.Id] = new Friendship { Status = pFriendStatus.Approved };
        Shoot(rival, Stacks.Make(Ids.FireChargeId));
        // The fire charge flies at the friend first. No fire may lie in the box of 5 by 3 by 5
        // blocks around his feet, or it would harm him later and blur what the TNT does.
        Assert.DoesNotContain(Ids.FireId, from x in Enumerable.Range(-2, 5)
                                          from y in Enumerable.Range(0, 3)
                                          from z in Enumerable.Range(-2, 5)
                                          select (short)room.Chunks[friend.Place.Block + (x, y, z)].Id);
        if (fuse.StartsWith("flint"))
        {
            Light(rival, tnt);
        }
        else if (fuse == "observer")
        {
            // The order matters: the TNT and the observer have to stand before the stone comes,
            // because placing the stone is the change that sets the observer off. Only the stone
            // carries the rival's id.
            room.Edits.Set(tnt, Ids.TNTId);
            room.Edits.Set(tnt + (-1, 0, 0), Ids.ObserverId, Towards(Ids.ObserverId, -1));
            room.Edits.Set(tnt + (-2, 0, 0), Ids.StoneId, 0, rival.Id);
        }
        else
        {
            // A trap: string between two hooks, the second one on a block before a repeater.
            var hook = Towards(Ids.TripwireHookId, 1);
            (int Id, int Data)[] trap =
            [
                (Ids.TripwireHookId, hook ^ 2), (Ids.TripwireId, 0), (Ids.TripwireId, 0), (Ids.TripwireHookId, hook), (Ids.StoneId, 0),
                (Ids.RepeaterId, Towards(Ids.RepeaterId, 1)), (Ids.TNTId, 0),
            ];
            // The seven parts lie in a row that ends at the TNT: index 0 is six blocks before it,
            // index 6 is the TNT itself. The string used below, at -5, is thus index 1.
            for (var x = 0; x < trap.Length; x++)
                room.Edits.Set(tnt + (x - 6, 0, 0), trap[x].Id, trap[x].Data);
            // The trap gets a few ticks to settle before the rival touches the string.
            Pass(room, 5);
            room.Switches.Use(rival, tnt + (-5, 0, 0), Ids.TripwireId, 0);
        }

        // The fuse burns down. Then the friend must be whole and the rival hurt; he may even die,
        // but that gives him no kill.
        Pass(room, 90);
        room.Record.PvpMode = mode;
        Assert.Equal(Vitals.Most, friend.Vitals.Health);
        Assert.InRange(rival.Vitals.Health, 0, Vitals.Most - 1);
        Assert.Equal(0, rival.Account.ReadStats().PvpFrags);

        // Finds the block data whose step points along x in the given direction, trying 0 to 5.
        // First throws if no data fits, so a wrong block id ends the test at once.
        static int Towards(int id, int x) => Enumerable.Range(0, 6).First(data => BlockDirections.StepOf(id, data) == (x, 0, 0));
    });

    [Theory]
    [InlineData(Ids.FlintAndSteelId)]
    [InlineData(Ids.BucketLavaId)]
    [InlineData(Ids.AnvilId)]
    public async Task WhomNobodyMayFightNeitherFireNorLavaNorAnAnvilTouches(int item) => await Duel($"villain with {item}", (villain, victim) =>
    {
        var (room, feet, mode) = (villain.Room, victim.Place.Block, villain.Room.Record.PvpMode);
        // The peaceful round has to come first: the second one hurts the victim, and his lost
        // health would make a later peaceful check fail.
        foreach (var mayFight in new[] { false, true })
        {
            room.Record.PvpMode = mayFight ? mode : pPvpMode.PvpDisabled;
            if (item == Ids.AnvilId)
                room.Edits.Set(feet + (0, 5, 0), Ids.AnvilId, 0, villain.Id);
            else
                Use(villain, item, feet);
            Pass(room, 40);
            // Fire or lava left at his feet counts as harm as much as lost health does, so both
            // must be absent while nobody may fight.
            Assert.Equal(mayFight, Cells.Burns(room.Chunks[feet].Id) || victim.Vitals.Health < Vitals.Most);
            room.Edits.Remove(feet);
        }
        // He may still warm himself.
        room.Record.PvpMode = pPvpMode.PvpDisabled;
        Use(villain, Ids.FlintAndSteelId, villain.Place.Block);
        // Put back before the assertion, so that a failure there doesn't leave the room without
        // fighting.
        room.Record.PvpMode = mode;
        Assert.Equal(Ids.FireId, room.Chunks[villain.Place.Block].Id);
    });

    /// <summary>
    /// The user id given with a block decides whom it may harm, and 0 stands for nobody. In the
    /// case of nobody the two are friends as well, which shows that friendship shields only from
    /// the friend's own blocks.
    /// </summary>
    [Theory]
    [InlineData("an enemy", true)]
    [InlineData("a friend", false)]
    [InlineData("nobody", true)]
    public async Task LavaWaitsForAFriendToGoAndAnAnvilSparesHim(string cause, bool isHarmed) => await Duel($"sent by {cause}", (sender, other) =>
    {
        var (room, feet, userId) = (sender.Room, other.Place.Block, cause == "nobody" ? 0 : sender.Id);
        if (cause != "an enemy")
            sender.Account.Friends[other.Id] = new Friendship { Status = pFriendStatus.Approved };
        // Nobody's lava was there just before.
        room.Edits.Set(feet + (0, 5, 0), Ids.LavaId);
        // The anvil takes the cell of the ownerless lava, so its own user id has to replace what
        // was noted there. Otherwise a friend's anvil would pass for nobody's and harm him.
        room.Edits.Set(feet + (0, 5, 0), Ids.AnvilId, 0, userId);
        Pass(room, 40);
        Assert.Equal(isHarmed, other.Vitals.Health < Vitals.Most);
        // The landed anvil must go, or it would fill the very cell that the lava is to reach.
        room.Edits.Remove(feet);
        room.Edits.Set(feet + (0, 5, 0), Ids.LavaId, 0, userId);
        Pass(room, 100);
        // Whoever walls himself off doesn't make it his own.
        room.Edits.Set(feet + (1, 3, 0), Ids.StoneId, 0, other.Id);
        Pass(room, 100);
        Assert.Equal(isHarmed, Cells.IsLava(room.Chunks[feet].Id));
        // Once he is gone, the lava must come down in all cases, also where it had been held back
        // for the friend.
        other.Place = room.SpawnPlace;
        Pass(room, 100);
        Assert.True(Cells.IsLava(room.Chunks[feet].Id));
    });

    /// <summary>
    /// The wall is a list of x and z pairs, each raised three blocks high. In the last case the
    /// explosion is at (1, 1) and the pillars at (0, 1) and (1, 0), so the straight line to the
    /// body runs through the edge where they meet.
    /// </summary>
    [Theory]
    [InlineData("nothing", 0, 2)]
    [InlineData("a wall", 0, 2, -2, 1, -1, 1, 0, 1, 1, 1, 2, 1)]
    [InlineData("two walls that touch at their edges", 1, 1, 0, 1, 1, 0)]
    public async Task AWallStandsBetweenABodyAndAnExplosion(string between, int x, int z, params int[] wall) => await Duel($"behind {between}", (player, _) =>
    {
        var (room, feet) = (player.Room, player.Place.Block);
        for (var i = 0; i < wall.Length; i += 2)
        {
            for (var y = 0; y < 3; y++)
                room.Edits.Set(feet + (wall[i], y, wall[i + 1]), Ids.StoneId);
        }
        // A cow in the player's place shows that mobs are sheltered by the same walls.
        var cow = new Mob(room, MobKind.All[pMapEntityType.Cow], player.Place);
        room.Life.Add(cow);
        room.Explosions.Explode(Place.On(feet + (x, 0, z)) with { Y = feet.Y + 0.5 }, 4, null);
        Assert.Equal((wall.Length > 0, wall.Length > 0), (player.Vitals.Health == Vitals.Most, cow.Health == cow.MaxHealth));
        room.Life.Remove(cow);
    });

    /// <summary>
    /// The arrow carries harm, fire from the bow and poison from its tip. A raised shield must stop
    /// all three at the cost of one point of wear, and the shot still puts both players in battle.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task AShieldStopsAllThatAnArrowCarriesAndWears(bool isShielded) => await Duel($"archer {isShielded}", (archer, target) =>
    {
        target.Inventory[Player.ShieldSlot] = Stacks.Make(Ids.ShieldId);
        target.Gesture = isShielded ? HandGesture.StartShielding : HandGesture.NoGesture;
        archer.Inventory[5] = Stacks.Make(Ids.ArrowId, 1, PotionIds.Poison);
        Shoot(archer, ServerFixture.Enchanted(Ids.BowId, pEnchantment.Flame, 1));
        Assert.Equal((isShielded, !isShielded, !isShielded),
            (target.Vitals.Health == Vitals.Most, target.Vitals.IsBurning, target.Vitals.Effects.Has(pStatusEffectType.Poison)));
        Assert.Equal(isShielded ? 1 : 0, target.Inventory[Player.ShieldSlot].Item.Metadata);
        Assert.Equal((true, true), (archer.Vitals.IsInBattle, target.Vitals.IsInBattle));
    });

    /// <summary>
    /// Each row drinks two potions in turn and expects the better one to stay, whichever came
    /// first. A higher level outweighs a longer time: level 2 with 1800 ticks isn't replaced by
    /// level 1 with 9360.
    /// </summary>
    [Fact]
    public async Task ALesserDoseTakesNothingAway() => await Duel("drinker", (player, _) =>
    {
        var effects = player.Vitals.Effects;
        foreach (var (first, second, level, ticks) in new[]
        {
            (PotionIds.FireResist | PotionIds.Longer, PotionIds.FireResist, 1, 9360),
            (PotionIds.Swiftness, PotionIds.Swiftness | PotionIds.Longer, 1, 9360),
            (PotionIds.Strength | PotionIds.Stronger, PotionIds.Strength | PotionIds.Longer, 2, 1800),
        })
        {
            effects.Drink(first);
            effects.Drink(second);
            var active = Assert.Single(effects.ToMessage().StatusEffects);
            // Level counts from zero in the message. No tick passes between drinking and reading,
            // so the full time is still left.
            Assert.Equal((level, ticks), (active.Level + 1, active.TicksLeft));
            effects.Clear();
        }

        // The apple with data 1 is eaten first, and its absorption of 16 must outlast the plain
        // one.
        foreach (var apple in (int[])[1, 0])
        {
            player.Inventory[player.HandSlot] = Stacks.Make(Ids.GoldAppleId, 1, apple);
            ItemRequests.Consume(player);
        }
        Assert.Equal(16, player.Vitals.Absorption);
    });

    /// <summary>
    /// The harm is the height less three, with a started block counted whole: 3.5 costs 1 point. A
    /// tiny excess is let go, so 3.0002 costs nothing and 4.0002 costs 1. Slime takes all of it
    /// away unless the player sneaks.
    /// </summary>
    [Theory]
    [InlineData(3.0002, Ids.StoneId, pMovementType.None, 0)]
    [InlineData(3.5, Ids.StoneId, pMovementType.None, 1)]
    [InlineData(4.0002, Ids.StoneId, pMovementType.None, 1)]
    [InlineData(9.0002, Ids.StoneId, pMovementType.None, 6)]
    [InlineData(9.0002, Ids.SlimeBlockId, pMovementType.None, 0)]
    [InlineData(9.0002, Ids.SlimeBlockId, pMovementType.Sneaking, 6)]
    [InlineData(9.0002, Ids.SlimeBlockId, pMovementType.None, 0, 1.2)]
    public async Task ThreeBlocksOfAFallAreFreeAndSlimeIsSoft(
        float height, short ground, pMovementType movement, int points, double thrownUp = 0) =>
        await Duel($"falls {height} {ground} {movement} {thrownUp}", (player, _) =>
        {
            var feet = player.Place.Block;
            player.Room.Edits.Set(feet.Down, ground);
            // Who is thrown up beside a pane is above it then, too.
            player.Room.Edits.Set(feet + (1, 0, 0), Ids.GlassPaneId);
            // At 0.8 he stands near the pane's side of his block, and thrown up by 1.2 he is
            // higher than the pane's cell.
            player.Place = player.Place with { X = feet.X + 0.8, Y = player.Place.Y + thrownUp };
            player.Vitals.Moved(player.Place, new pPlayerMoveAction { FallHeight = height, Type = movement });
            Assert.Equal(points, Vitals.Most - player.Vitals.Health);
        });

    [Fact]
    public async Task TheEdgeOfAPitIsHardThoughThereIsSlimeAtItsBottom() => await Duel("falls on an edge", (player, _) =>
    {
        var pit = player.Place.Block.Down;
        player.Room.Edits.Set(pit, 0);
        player.Room.Edits.Set(pit.Down, Ids.SlimeBlockId);
        // His middle is over the pit, but at 0.1 his body still reaches over the stone next to it.
        // That stone must count, so a fall of 9 costs the full 6 points.
        player.Place = player.Place with { X = pit.X + 0.1 };
        player.Vitals.Moved(player.Place, new pPlayerMoveAction { FallHeight = 9 });
        Assert.Equal(6, Vitals.Most - player.Vitals.Health);
    });

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task APearlThatHitsSomebodyTakesALivingThrowerThere(bool isAlive) => await Duel($"thrower {isAlive}", (thrower, target) =>
    {
        var from = thrower.Place;
        // With no ticks the pearl is still in flight, so the thrower can die before it lands.
        Shoot(thrower, Stacks.Make(Ids.EnderPearlId), ticks: 0);
        if (!isAlive)
            thrower.Vitals.Hurt(Vitals.Deadly, pDamageType.Fall);
        Pass(thrower.Room, 20);
        Assert.Equal((isAlive ? target.Place : from).Block, thrower.Place.Block);
    });

    [Fact]
    public async Task APearlTakesItsThrowerAsFarAsHisBodyHasRoomAndLeavesHisLookAlone() => await Duel("pearl diver", (thrower, partner) =>
    {
        var (room, start) = (thrower.Room, thrower.Place);
        // Out of the pearl's way, or it would end at him instead of flying down the corridor.
        partner.Place = room.SpawnPlace;
        // A corridor two blocks high, and only one at its end.
        for (var z = 1; z <= 8; z++)
        {
            // The ceiling is at height 2 for z from 1 to 5 and at height 1 from 6 on. A standing
            // body therefore fits no farther than z = 5, which is the place expected below.
            for (var x = -1; x <= 1; x++)
                room.Edits.Set(start.Block + (x, z > 5 ? 1 : 2, z), Ids.StoneId);
        }

        thrower.Place = start with { Pitch = 20 };
        Shoot(thrower, Stacks.Make(Ids.EnderPearlId), ticks: 0);
        // How his body lies isn't where he looks.
        (thrower.Movement, thrower.Place) = (pMovementType.Elytring, start with { Yaw = 30, Pitch = 64 });
        Pass(room, 20);
        Assert.True(Ground.HasRoom(room.Chunks, thrower.Place, BodySizes.Player));
        // The yaw is the one he has on landing, not at the throw, and the pitch of his gliding
        // body is levelled to 0.
        Assert.Equal((start.X, start.Block.Z + 5, 30, 0), (thrower.Place.X, thrower.Place.Block.Z, thrower.Place.Yaw, thrower.Place.Pitch));
    });

    /// <summary>Puts two new players on a stone floor in the sky, the second one three blocks to the north of the first.</summary>
    /// <returns>The first one's client.</returns>
    private async Task<RawClient> Duel(string name, Action<Player, Player> fight)
    {
        // Whoever calls gets the first client still open and can read the events of the fight from
        // it. The partner's connection closes when this method ends.
        var (client, first) = await fixture.Enter(name);
        var (other, second) = await fixture.Enter($"{name}'s partner");
        await using var _ = other;
        await fixture.Server.Realm.Loop.Ask(() =>
        {
            var floor = first.Room.SpawnPlace.Block with { Y = Column.Height - 20 };
            for (var x = -5; x <= 5; x++)
            {
                for (var z = -5; z <= 8; z++)
                {
                    // Stone goes in the lowest layer and air in the six above it, which also wipes
                    // out what an earlier duel left there.
                    for (var y = 0; y < 7; y++)
                        first.Room.Edits.Set(floor + (x, y, z), y == 0 ? Ids.StoneId : 0);
                }
            }

            (first.Place, second.Place) = (Place.On(floor.Up), Place.On(floor + (0, 1, 3)));
            try
            {
                fight(first, second);
            }
            finally
            {
                // Out of the way of the next two: the server notices only later that they are gone.
                first.Place = second.Place = first.Room.SpawnPlace;
            }

            return 0;
        });
        return client;
    }

    /// <summary>
    /// Ticks the room directly, without waiting for real time. It has to run inside the realm's
    /// loop, as the bodies given to Duel do.
    /// </summary>
    private static void Pass(Room room, int ticks)
    {
        for (var tick = 0; tick < ticks; tick++)
            room.Tick();
    }

    /// <summary>
    /// Replaces what the attacker holds and strikes through the request handler. A null answer is
    /// demanded, so a refused blow fails here and not in some later check.
    /// </summary>
    private static void Hit(Player attacker, Player target, pItemStack weapon)
    {
        attacker.Inventory[attacker.HandSlot] = weapon;
        Assert.Null(EntityRequests.Hit(attacker, new pHitEntityAction { EntityId = target.Id, ChunkPosition = target.Place.Chunk.ToMessage() }));
    }

    /// <summary>
    /// Shoots along +z, where Duel puts the partner, so the first player needs no aiming. With
    /// ticks at 0 the shot stays in the air for the caller to deal with.
    /// </summary>
    private static void Shoot(Player shooter, pItemStack weapon, int ticks = 20)
    {
        shooter.Inventory[shooter.HandSlot] = weapon;
        Assert.Null(EntityRequests.Shoot(shooter, new pShootAction { Vector = new pVector { Z = 1 } }));
        Pass(shooter.Room, ticks);
    }

    /// <summary>
    /// The TNT is set without a user id, so only the lighting links it to the player.
    /// </summary>
    private static void Light(Player player, BlockPos tnt)
    {
        player.Room.Edits.Set(tnt, Ids.TNTId);
        Use(player, Ids.FlintAndSteelId, tnt);
    }

    /// <summary>
    /// Applies the item as a client would, naming the block that is in the cell at this moment, so
    /// the cell must be set up beforehand.
    /// </summary>
    private static void Use(Player player, int item, BlockPos at)
    {
        player.Inventory[player.HandSlot] = Stacks.Make(item);
        Assert.Null(ApplyRequests.Apply(player, new pApplyItemToBlockAction
        {
            ChunkPosition = at.Chunk.ToMessage(),
            BlockIndex = at.Index,
            BlockTdl = player.Room.Chunks[at].Id,
            Item = player.Hand.Item,
        }));
    }
}
