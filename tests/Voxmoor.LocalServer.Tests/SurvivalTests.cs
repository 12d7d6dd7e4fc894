/*
 * Plays through survival on a running server: death and what becomes of a player's things, shops,
 * brewing, treasures, beds, and what other players get to see. A test enters one or more players,
 * arranges the scene inside Realm.Loop.Ask, which runs on the game thread, sends requests as a
 * client would, and checks events or state. The tests share the fixture's server and its rooms, so
 * whoever drops things removes them again. Buy at the end makes a purchase and waits until it has
 * succeeded.
 */
using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>
/// Several tests count the dropped items of the whole room. A new test that leaves things lying
/// about can therefore break another one.
/// </summary>
public class SurvivalTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private Realm Realm => fixture.Server.Realm;

    /// <summary>
    /// The potion's name picks the branches below: drunk and carried act before the death, the
    /// names that start with "bought" after it. "none" is the counter-check, in which the things
    /// stay on the ground.
    /// </summary>
    [Theory]
    [InlineData("drunk", true)]
    [InlineData("carried", true)]
    [InlineData("bought afterwards", true)]
    [InlineData("bought on his return", true)]
    [InlineData("bought in lava", true)]
    [InlineData("bought over a hopper", true)]
    [InlineData("none", false)]
    public async Task APotionOfProtectionSavesThingsAndIsUsedUp(string potion, bool areSaved)
    {
        var (client, player) = await fixture.Enter($"mortal with {potion}");
        await using var _ = client;
        await Realm.Loop.Ask(() =>
        {
            if (potion == "drunk")
            {
                // Protection comes first and the milk after it, so the case also shows that
                // drinking milk doesn't take the protection away.
                player.Belongings.Protect();
                player.Inventory[player.HandSlot] = Stacks.Make(Ids.BucketMilkId);
                ItemRequests.Consume(player);
            }
            // One stack in the pockets and one piece of armour that is worn, since both kinds of
            // slots must be emptied and filled again.
            player.Inventory[0] = Stacks.Make(Ids.DiamondId, 7);
            player.Inventory[Player.HelmetSlot] = Stacks.Make(Ids.IronHelmet);
            if (potion == "carried")
                player.Give(Stacks.Make(Ids.InventoryProtectionPotionId));
            player.Vitals.Hurt(100, pDamageType.Fall);
            var (chunks, here) = (player.Room.Chunks, player.Place.Block);
            // A hopper right below the dead player works once. It must not swallow things that a
            // potion can still save.
            if (potion == "bought over a hopper")
                new Hopper(player.Room, here.Down).Tick();
            if (potion != "bought in lava")
                return 0;
            var before = chunks[here].Id;
            // Lava stands in the block of the death while each thing there ticks once. The old
            // block is put back afterwards, as the room is shared.
            chunks.Set(here, Ids.StillLavaId, 0);
            // The list is a copy, so a tick may take an item out of the population without
            // disturbing the loop.
            foreach (var item in player.Room.Life.All.Values.OfType<DroppedItem>().ToList())
                item.Tick(player.Room.Ticks);
            chunks.Set(here, before, 0);
            return 0;
        });
        if (potion == "bought on his return")
        {
            // Leaves, lets the things go through their saved records, and comes back. He is still
            // dead then, and the things must still be known as his.
            await client.Send(new pLeaveMapAction());
            await client.Expect<pMapLeftEvent>();
            await Realm.Loop.Ask(() => WakeFromRecords(player.Room.Life));
            await client.JoinAsync(2, radius: 2);
            // Looks the player up again, so that the checks below read the one who is in the room
            // now.
            player = await Realm.Loop.Ask(() => Realm.Online[client.Id].Player!);
            Assert.True(player.Vitals.IsDead);
        }

        // The four cases that begin with "bought" pay for the potion only now, after the death,
        // and get everything back.
        if (potion.StartsWith("bought", StringComparison.Ordinal))
            await Buy(client, offer => offer.Item?.Type == Ids.InventoryProtectionPotionId);

        // Somebody else is needed to show that what lies there can't be picked up by others.
        var (other, friend) = await fixture.Enter($"friend of {potion}");
        await using var __ = other;
        await Realm.Loop.Ask(() =>
        {
            // The slots are read in order: the diamonds of slot 0 come before the helmet, whose
            // slot lies further back.
            var things = player.Inventory.ToMessage().ItemStacks.Where(stack => !stack.IsEmpty()).Select(stack => (stack.Item.Type, stack.Size));
            Assert.Equal(areSaved ? [(Ids.DiamondId, 7), (Ids.IronHelmet, 1)] : [], things);
            // An iron helmet gives 2 points, and only when worn. So it has returned to its own
            // slot, not just into the pockets.
            Assert.Equal(areSaved ? 2 : 0, player.Vitals.ArmourPoints());
            var dropped = player.Room.Life.All.Values.OfType<DroppedItem>().ToList();
            Assert.Equal(areSaved ? 0 : 2, dropped.Count);
            // By which his death window knows that a potion would still save something.
            Assert.All(dropped, item => Assert.Equal(player.Id, item.Describe().OwnerId));
            // When the things were saved the list is empty and this passes at once; it matters for
            // "none", where both things lie on the ground.
            Assert.All(dropped, item => Assert.Equal(ActionError.PermissionDenied, ItemRequests.Pick(friend, new pPickItemAction
            {
                EntityId = item.Id,
                ChunkPosition = item.Place.Chunk.ToMessage(),
            })));
            return dropped.TrueForAll(item => player.Room.Life.Remove(item));
        });

        // As after a restart of the server.
        static bool WakeFromRecords(Population life)
        {
            // The records are put into a list before anything is removed. A sequence read later
            // could find the population already empty.
            var records = life.ToRecords().ToList();
            foreach (var item in life.All.Values.OfType<DroppedItem>().ToList())
                life.Remove(item);
            records.ForEach(life.Restore);
            return true;
        }
    }

    [Fact]
    public async Task SavedThingsReturnToTheirSlotsWhateverTheDeadPlayerHasBoughtMeanwhile()
    {
        var (client, player) = await fixture.Enter("customer");
        await using var _ = client;
        await Realm.Loop.Ask(() =>
        {
            // The pick dies with slot 0 as its home. The bread comes into the empty pockets
            // afterwards, and yet at the end the pick is in slot 0 and the bread in slot 1.
            player.Inventory[0] = Stacks.Make(Ids.IronPickId);
            player.Vitals.Hurt(100, pDamageType.Fall);
            return player.Give(Stacks.Make(Ids.BreadId));
        });
        await Buy(client, offer => offer.Item?.Type == Ids.InventoryProtectionPotionId);
        var things = await Realm.Loop.Ask(() => (player.Inventory[0].Item.Type, player.Inventory[1].Item.Type));
        Assert.Equal((Ids.IronPickId, Ids.BreadId), things);
    }

    [Fact]
    public async Task WhatADeadPlayerBuysBesideFullPocketsWaitsAtHisFeet()
    {
        var (client, player) = await fixture.Enter("hoarder");
        await using var _ = client;
        await Realm.Loop.Ask(() =>
        {
            // He dies 20 blocks from where he entered. Bread left at the place of death could thus
            // be told from bread at his feet after the respawn.
            player.Place = player.Place with { X = player.Place.X + 20 };
            // 64 stones for each main slot, so once they are saved there is no room for anything
            // else.
            player.Give(Stacks.Make(Ids.StoneId, 64 * Player.MainSlots));
            return player.Vitals.Hurt(100, pDamageType.Fall);
        });
        // The order matters: the bread is bought while the pockets are empty from death, and the
        // potion then brings back stones that need all of the slots.
        await Buy(client, offer => offer.Item?.Type == Ids.BreadId);
        await Buy(client, offer => offer.Item?.Type == Ids.InventoryProtectionPotionId);
        await Realm.Loop.Ask(() =>
        {
            Assert.Equal(64 * Player.MainSlots, player.Inventory.Count(Ids.StoneId, null, 0, Player.MainSlots));
            player.Room.Travel.Respawn(player, new pRespawnAction());
            // The bread is looked for after the respawn. It must be the only thing on the ground
            // in the room and lie exactly where the player now stands.
            var bread = Assert.Single(player.Room.Life.All.Values.OfType<DroppedItem>());
            Assert.Equal((Ids.BreadId, player.Place), (bread.Stack.Item.Type, bread.Place));
            return player.Room.Life.Remove(bread);
        });
    }

    [Fact]
    public async Task TheHarderMapHasItsOwnShopAndNoPotionSavesThingsThere()
    {
        var (client, player) = await fixture.Enter("daredevil", RoomKind.SurvivalPro);
        await using var _ = client;
        await Realm.Loop.Ask(() =>
        {
            Assert.Equal(pShopType.ProShop, player.Room.ToMessage().ShopType);
            // He carries a potion and is protected as well, and still the diamond is gone after
            // his death. Neither way works on this map.
            player.Inventory[0] = Stacks.Make(Ids.InventoryProtectionPotionId);
            player.Inventory[1] = Stacks.Make(Ids.DiamondId);
            player.Belongings.Protect();
            player.Vitals.Hurt(100, pDamageType.Fall);
            Assert.True(player.Inventory[1].IsEmpty());
            // On this map he can't choose to rise where he fell either.
            var here = new pRespawnAction { Position = player.Place.Block.ToMessage() };
            Assert.Equal(ActionError.InvalidPlayerPosition, player.Room.Travel.Respawn(player, here));

            // Remembers what lay there before, such as the things from his death, so that only the
            // prizes are counted.
            var known = player.Room.Life.All.Keys.ToHashSet();
            // What a lucky block holds is left to chance, so 200 are opened. Each must yield
            // exactly one thing, and none of them the potion.
            for (var i = 0; i < 200; i++)
                player.Room.Dug(player, player.Place.Block, Ids.LuckyBlockId);
            var prizes = player.Room.Life.All.Values.Where(being => !known.Contains(being.Id)).OfType<DroppedItem>().ToList();
            Assert.Equal(200, prizes.Count);
            Assert.DoesNotContain(Ids.InventoryProtectionPotionId, prizes.Select(prize => prize.Stack.Item.Type));
            Assert.All(prizes, prize => player.Room.Life.Remove(prize));
            return 0;
        });
    }

    /// <summary>
    /// The numbers are the wear before and after. New wings get 2 points, wings at 430 stop at 431
    /// and are still there, and walking costs nothing.
    /// </summary>
    [Theory]
    [InlineData(pMovementType.Elytring, 0, 2)]
    [InlineData(pMovementType.Elytring, 430, 431)]
    [InlineData(pMovementType.Walking, 0, 0)]
    public async Task GlidingWearsTheElytraButNeverBreaksIt(pMovementType movement, int before, int after)
    {
        var (client, player) = await fixture.Enter($"glider {movement} {before}");
        await using var _ = client;
        var wings = await Realm.Loop.Ask(() =>
        {
            player.Inventory[Player.ChestSlot] = Stacks.Make(Ids.ElytraId, 1, before);
            // Five moves with a Duration of 500 make 2500 together. The wear must add up over
            // several moves, since each test looks only at the sum.
            for (var i = 0; i < 5; i++)
                player.Vitals.Moved(player.Place with { X = player.Place.X - 10 }, new pPlayerMoveAction { Type = movement, Duration = 500 });
            return player.Inventory[Player.ChestSlot].Item;
        });
        Assert.Equal((Ids.ElytraId, after), (wings.Type, wings.Metadata));
    }

    [Fact]
    public async Task EverySaplingGrowsItsOwnWoodAndALuckyBlockHoldsOnePrize()
    {
        var (client, player) = await fixture.Enter("forester");
        await using var _ = client;
        await Realm.Loop.Ask(() =>
        {
            // High up in the column, where no hill is likely to stand in a tree's way.
            var (room, at) = (player.Room, player.Place.Block with { Y = Column.Height - 20 });
            // The position in Woods.All is the number of the sapling, so the order of that list is
            // part of what is tested.
            foreach (var (sapling, wood) in Woods.All.Index())
            {
                // The trees stand 16 blocks apart along Z, so that none grows into the next and
                // changes the block that is checked.
                var place = at + (0, 0, 16 * sapling);
                room.Nature.GrowTree(place, sapling);
                Assert.Equal((Ids.WoodId, wood.LogMetadata), room.Chunks[place]);
            }
            // Takes the place of the first tree's trunk. That is fine, as it has been checked
            // already.
            room.Edits.Set(at, Ids.LuckyBlockId);
            // Whatever is in the room after digging and not in this list came from the block. It
            // must be a single thing, and not another lucky block.
            var before = room.Life.All.Values.ToList();
            room.Dug(player, at, Ids.LuckyBlockId);
            var prize = Assert.IsType<DroppedItem>(Assert.Single(room.Life.All.Values.Except(before)));
            Assert.NotEqual(Ids.LuckyBlockId, prize.Stack.Item.Type);
            return room.Life.Remove(prize);
        });
    }

    [Fact]
    public async Task EachMemberOfACollectionCountsOnce()
    {
        var (client, player) = await fixture.Enter("gatherer");
        await using var _ = client;
        var logs = await Realm.Loop.Ask(() =>
        {
            // There are four different numbers, 0, 1, 17 and 19, but 17 is 16 + 1 and counts as
            // wood 1 once more. That leaves three kinds, and the task is still pending.
            foreach (var metadata in (int[])[0, 0, 1, 17, 1, 19])
            {
                player.Give(Stacks.Make(Ids.WoodId, 1, metadata));
                player.SendInventory();
            }
            return player.Account.Tasks["get_all_wood_types"];
        });
        Assert.Equal((3, pTaskState.Pending), (logs.Progress, logs.State));
    }

    /// <summary>
    /// Gathers what the crafting goals ask for, both their collections and their single targets,
    /// and takes away all that some recipe makes. Whatever is left would be a goal that nobody can
    /// reach.
    /// </summary>
    [Fact]
    public void WhatAnAchievementAsksToMakeHasARecipe() => Assert.Empty(Goals.Achievements.Where(goal => goal.Type == pTaskType.Craft)
        .SelectMany(goal => goal.Collection.Append(goal.Target)).Except(CraftingRecipes.All.Select(recipe => (int)recipe.Result.ItemId)));

    [Fact]
    public async Task GemsBuySkinsAndChangingMoneyBackAndForthLoses()
    {
        var (client, player) = await fixture.Enter("collector");
        await using var _ = client;
        // The account is given 25 gems, and the same assignment yields the number to compare with
        // later.
        var (coins, gems) = (player.Account.Coins, player.Account.Gems = 25);
        // Gems to coins and back again: the gems are 25 as before, but 100 coins are gone. If the
        // first offer brings 200 coins, the second takes 300.
        await Buy(client, offer => offer.Name == "Coins200");
        await Buy(client, offer => offer.Name == "Gems2");
        Assert.Equal((coins - 100, gems), (player.Account.Coins, player.Account.Gems));

        // The skin sits in the upper byte of Rgb, above the three bytes of a colour: 2 << 24 is
        // skin 2 without a colour.
        await Buy(client, offer => offer.Item is { Type: Ids.IronHelmet, Rgb: 2 << 24 });
        Assert.True(player.Account.Gems < gems);
        // Wears the helmet through a request, as a client would. It was the first thing to enter
        // the pockets and so lies in slot 0.
        await client.Send(new pMoveItemsAction
        {
            From = pInventoryType.PlayerInv,
            SourceSlot = 0,
            To = pInventoryType.PlayerInv,
            TargetSlot = Player.HelmetSlot,
            Items = player.Inventory[0].Clone(),
        });
        await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.ArmorPoints == 2);
        // The skin must survive the move; the armour points alone would also fit a plain helmet.
        Assert.Equal(2 << 24, player.Inventory[Player.HelmetSlot].Item.Rgb);
    }

    /// <summary>
    /// Each row lists items from cheap to dear. Zip pairs each item with its successor, so six
    /// items give five pairs, and the first of a pair must be worth at least 1 and less than the
    /// second. Equal worths fail: with 8 and 8 the range would be 1 to 7.
    /// </summary>
    [Theory]
    [InlineData(Ids.StickId, Ids.FeatherId, Ids.IronIngotId, Ids.GoldIngotId, Ids.DiamondId, Ids.DiamondBlockId)]
    [InlineData(Ids.Fish, Ids.CookedFish, Ids.GoldOreId, Ids.GoldAppleId)]
    [InlineData(Ids.WoodPickId, Ids.IronPickId, Ids.IronChestPlate, Ids.DiamondPickId, Ids.ElytraId)]
    public void PricesRiseWithWorth(params short[] items) =>
        Assert.All(items.Zip(items[1..]), pair => Assert.InRange(Worth.Of(pair.First), 1, Worth.Of(pair.Second) - 1));

    [Fact]
    public async Task BoughtIngredientsBrewIntoASplashPotion()
    {
        var (client, player) = await fixture.Enter("alchemist");
        await using var _ = client;
        int[] ingredients = [Ids.NetherWartItemId, Ids.SugarId, Ids.Gunpowder];
        // Bought one by one into empty pockets, so the powder is in slot 0, the potion in slot 1
        // and the ingredients from slot 2 on. Metadata 0 picks the plain potion among those on
        // sale.
        foreach (var item in (int[])[Ids.BlazePowderId, Ids.PotionId, .. ingredients])
            await Buy(client, offer => offer.Item is { Metadata: 0 } sold && sold.Type == item);

        var brewed = await Realm.Loop.Ask(() =>
        {
            // Slot 4 takes the blaze powder as fuel, slot 1 the bottle and slot 0 the ingredient.
            // The stand is ticked by hand below.
            var stand = new BrewingStand(player.Room, player.Place.Block);
            (stand.Slots[4], stand.Slots[1]) = (player.Inventory[0], player.Inventory[1]);
            for (var step = 0; step < ingredients.Length; step++)
            {
                // Each ingredient needs two ticks: the first begins the brewing, the clock then
                // skips the whole brewing time, and the second finishes it. Their order counts:
                // wart makes the base, sugar gives it swiftness, and gunpowder turns it into a
                // splash potion.
                stand.Slots[0] = player.Inventory[2 + step];
                stand.Tick();
                player.Room.Clock.Skip(BrewingRecipes.BrewingTicks);
                stand.Tick();
            }
            return stand.Slots[1].Item;
        });
        Assert.Equal((Ids.SplashItemId, PotionIds.Swiftness), (brewed.Type, brewed.Metadata));
    }

    [Fact]
    public async Task WhatIsThrownAwayLandsOutOfReachButNotBehindAWall()
    {
        var (client, player) = await fixture.Enter("thrower");
        await using var _ = client;
        // Without a wall the bread must land a little beyond the radius in which it would be
        // picked up again at once, and no further than 3 blocks away. Snow doesn't stop it either;
        // stone does, at 1.5 blocks.
        Assert.InRange(await Throw(0), Settings.PickUpRadius + 0.1, 3);
        Assert.InRange(await Throw(Ids.SnowId), Settings.PickUpRadius + 0.1, 3);
        Assert.InRange(await Throw(Ids.StoneId), 0, 1.5);

        async Task<double> Throw(int wall)
        {
            await Realm.Loop.Ask(() =>
            {
                // Clears the blocks ahead at the height of the head, from 0.5 to 3.5, and with
                // them the wall of the previous throw. The new wall then stands 1.5 ahead, and 0
                // means none.
                for (var distance = 0.5; distance < 4; distance += 0.5)
                    player.Room.Edits.Set(player.Place.Ahead(distance).Block + (0, 1, 0), 0);
                player.Room.Edits.Set(player.Place.Ahead(1.5).Block + (0, 1, 0), wall);
                return player.Inventory[0] = Stacks.Make(Ids.BreadId);
            });
            await client.Send(new pMoveItemsAction
            {
                From = pInventoryType.PlayerInv,
                SourceSlot = 0,
                To = pInventoryType.DropInv,
                TargetSlot = -1,
                Items = Stacks.Make(Ids.BreadId),
            });
            // Other things may appear in the room too, so the event is chosen by who threw it.
            var thrown = await client.Expect<pMapEntityUpdatedEvent>(e => e.SourceEntityId == player.Id);
            return await Realm.Loop.Ask(() =>
            {
                var bread = player.Room.Life.All[thrown.Entity.EntityId];
                player.Room.Life.Remove(bread);
                // The heights are made equal first, so that only the distance over ground counts
                // and not how far the bread has fallen.
                return (bread.Place with { Y = player.Place.Y }).DistanceTo(player.Place);
            });
        }
    }

    [Fact]
    public async Task AMapFullOfThingsStillKeepsWhatAPlayerLosesInHisDeath()
    {
        var (client, player) = await fixture.Enter("litterbug");
        await using var _ = client;
        var life = player.Room.Life;
        var lost = await Realm.Loop.Ask(() =>
        {
            // Litters one spot with 2000 things that belong to nobody, so that a limit on dropped
            // things, if reached, would strike before he dies.
            for (var i = 0; i < 2000; i++)
                life.Drop(Stacks.Make(Ids.StoneId), player.Place);
            player.Inventory[0] = Stacks.Make(Ids.DiamondId, 7);
            player.Vitals.Hurt(100, pDamageType.Fall);
            // Counts only what is marked as his, and counts pieces, not stacks: one stack of 7
            // diamonds gives 7.
            var kept = life.All.Values.OfType<DroppedItem>().Where(item => item.Owner?.Id == player.Id).Sum(item => item.Stack.Size);
            // Removes the litter as well, since the room is shared. The list is a copy, because
            // the loop takes items out of the collection it came from.
            life.All.Values.OfType<DroppedItem>().ToList().ForEach(item => life.Remove(item));
            return kept;
        });
        Assert.Equal(7, lost);
    }

    [Fact]
    public async Task ASignPostLeadsToATreasureThatPaysOnce()
    {
        var (client, player) = await fixture.Enter("seeker");
        await using var _ = client;
        var room = player.Room;
        // A try may find no fitting place. Any stops at the first success, so no second treasure
        // is hidden.
        Assert.True(await Realm.Loop.Ask(() => Enumerable.Range(0, 100).Any(_ => room.Treasure.TryToHide(player.Place))));
        // The place of the chest is taken from the message, as a player would learn it, and not
        // from the treasure itself.
        var chest = Place.Of((await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.SignPost)).Position).Block;
        Assert.Equal((Ids.ChestId, BlocksDataValue.GlowingChest), (room.Chunks[chest].Id, room.Chunks[chest].Data & BlocksDataValue.GlowingChest));

        var gems = player.Account.Gems;
        await client.Send(new pTeleportAction { TargetChunkPosition = chest.Chunk.ToMessage(), TargetBlockIndex = chest.Index });
        await client.Expect<pTeleportSucceededEvent>();
        // The last steps, past the robbers, are the player's own.
        Assert.InRange(player.Place.DistanceTo(Place.On(chest.Up)), 0, 40);
        await Realm.Loop.Ask(() =>
        {
            room.Travel.Put(player, Place.On(chest.Up));
            return 0;
        });
        // The teleport may have ended up to 40 blocks away, so the client asks for the chest's own
        // chunk before it opens the chest.
        await client.Send(new pSubscribeChunksAction { ChunkPositions = { chest.Chunk.ToMessage() } });
        // Opens the chest twice. It shows its contents both times, but the gems are added once and
        // the glow is gone afterwards.
        for (var look = 0; look < 2; look++)
        {
            await client.Send(new pOpenBlockEntityAction { ChunkPosition = chest.Chunk.ToMessage(), BlockIndex = chest.Index });
            Assert.Contains((await client.Expect<pBlockEntityOpenedEvent>()).BlockEntity.Inventory.ItemStacks, stack => !stack.IsEmpty());
        }
        Assert.Equal((gems + Treasure.Gems, 0), (player.Account.Gems, room.Chunks[chest].Data & BlocksDataValue.GlowingChest));
    }

    [Fact]
    public async Task WhoHeardOfATreasureHearsThatItIsGone()
    {
        var (client, player) = await fixture.Enter("late");
        await using var _ = client;
        var treasure = player.Room.Treasure;
        Assert.True(await Realm.Loop.Ask(() => Enumerable.Range(0, 100).Any(_ => treasure.TryToHide(player.Place))));
        // Waits for the sign post first. That way the next text to come can only be the news that
        // the treasure is gone.
        await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.SignPost);
        await Realm.Loop.Ask(() =>
        {
            treasure.Clear();
            return 0;
        });
        Assert.Contains("gone", Assert.Single((await client.Expect<pTextMessageEvent>()).Body));
    }

    [Fact]
    public async Task TheRobbersGoWithTheirTreasure()
    {
        // Robbers need a server with monsters, so this test starts its own.
        await using var game = await RoundServer.StartAsync(options => options with { HasMobs = true });
        var client = await game.LogIn();
        await client.JoinAsync(RoundServer.Survival);
        await game.With(client, player =>
        {
            var (treasure, life) = (player.Room.Treasure, player.Room.Life);
            Assert.Contains(Enumerable.Range(0, 500), _ => treasure.TryToHide(player.Place));
            // He stands on the chest itself, near enough for the guards to appear at the
            // treasure's next tick.
            player.Place = Place.On(treasure.At!.Value);
            treasure.Tick(20);
            // Intersect keeps each kind once, in the order in which the monsters are listed. So
            // all kinds of guards must be there, in the order of Treasure.Guards.
            Assert.Equal(Treasure.Guards, life.Mobs.Select(mob => mob.Type).Intersect(Treasure.Guards));
            treasure.Clear();
            Assert.DoesNotContain(life.Mobs, mob => Treasure.Guards.Contains(mob.Type));
        });
    }

    [Fact]
    public async Task WhoWasAwayWhenATreasureWentHearsOfItOnHisReturn()
    {
        var (client, player) = await fixture.Enter("away");
        var room = player.Room;
        Assert.True(await Realm.Loop.Ask(() => Enumerable.Range(0, 100).Any(_ => room.Treasure.TryToHide(player.Place))));
        await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.SignPost);
        await client.DisposeAsync();
        await Realm.Loop.Ask(() =>
        {
            // After the client is closed the server may or may not have taken the player out
            // already. He must be away before the treasure is cleared, or he would hear of it at
            // once.
            if (room.Players.ContainsKey(player.Id))
                room.Leave(player);
            room.Treasure.Clear();
            return 0;
        });
        // The same name leads back to the same account, which is how the server can know what he
        // had been told.
        var (again, _) = await fixture.Enter("away");
        await using var _ = again;
        await again.Expect<pTextMessageEvent>(e => e.Body.Any(line => line.Contains("gone")));
    }

    [Fact]
    public async Task WhoDiesIsToldOfATreasureAgainOnlyIfHeWasOnHisWay()
    {
        var (client, player) = await fixture.Enter("ghost");
        await using var _ = client;
        var treasure = player.Room.Treasure;
        // He hears of what was hidden while he lay dead, doesn't care, and at last goes there.
        foreach (var (isHidden, isNear, hears) in new[] { (true, false, true), (false, false, false), (false, true, true) })
        {
            // Goes to a standing place at the treasure's lookout before he dies, which counts as
            // being on his way.
            if (isNear)
                await Realm.Loop.Ask(() => player.Place = player.Room.StandingRoom.Near(treasure.Lookout(treasure.At!.Value)!.Value, player.Id));
            await client.Send(new pSuicideAction());
            // Waits until he is dead, because in the first round the treasure has to be hidden
            // between his death and his return.
            await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HasHealth && e.Player.Health <= 0);
            if (isHidden)
                Assert.True(await Realm.Loop.Ask(() => Enumerable.Range(0, 100).Any(_ => treasure.TryToHide(player.Place))));
            await client.Send(new pRespawnAction());
            await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.Position != null);
            // A marker that is sent after the respawn. If a sign post comes before it he was told,
            // if the marker comes first he was not, and no time limit is needed to prove the
            // silence.
            var end = new pTextMessageEvent { Body = { $"{isHidden} {isNear}" } };
            await Realm.Loop.Ask(() =>
            {
                player.Send(end);
                return 0;
            });
            // Messages are compared by their contents, so the marker is recognised although the
            // client has received a copy. Its text differs in each round.
            Assert.Equal(hears, !(await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.SignPost || e.Equals(end))).Equals(end));
        }
    }

    [Fact]
    public async Task WhoGivesUpDidNotDieByMonstersOrFalls()
    {
        var (client, player) = await fixture.Enter("quitter");
        await using var _ = client;
        // One player dies twice and the count goes on. It stays 0 after giving up and becomes 1
        // after the fall, so the first death isn't counted later either.
        foreach (var (cause, deaths) in new[] { (pDamageType.Suicide, 0), (pDamageType.Fall, 1) })
        {
            Assert.Equal(deaths, await Realm.Loop.Ask(() =>
            {
                player.Vitals.Hurt(Vitals.Deadly, cause);
                player.Vitals.Revive();
                return player.Account.ReadStats().PveDeaths;
            }));
        }
    }

    [Fact]
    public async Task TheLastBedIsAHomePointAndTheSpawnZoneStaysWhereItIs()
    {
        var (client, player) = await fixture.Enter("sleeper");
        await using var _ = client;
        // Two beds, one after the other. Each is placed from where the player then stands, so the
        // second is not a mirror of the first.
        foreach (var step in new[] { 3, -3 })
        {
            var bed = player.Place.Block + (step, 4, 0);
            var beside = bed + (1, 0, 0);
            await Realm.Loop.Ask(() =>
            {
                player.Room.Edits.Put(bed, Ids.BedBlockId, 0, 0);
                player.Place = Place.On(beside);
                return 0;
            });
            await client.Send(new pUseBlockAction { ChunkPosition = bed.Chunk.ToMessage(), BlockIndex = bed.Index });
            var points = (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HomePoints != null)).Player.HomePoints.HomePoints;
            // There is one home point after each bed, and it is the place beside the latest one:
            // the second bed replaces the first.
            Assert.Equal(beside.ToMessage(), Assert.Single(points).Position);
            await client.Expect<pTextMessageEvent>(e => e.Type == pTextMessageType.Info);
        }

        await client.Send(new pSuicideAction());
        await client.Send(new pRespawnAction());
        var woken = Place.Of((await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.Position != null)).Player.Position);
        // A respawn without a chosen position leads to the room's spawn place, within 2.5 blocks,
        // although a home point exists by now.
        Assert.InRange(woken.DistanceTo(player.Room.SpawnPlace), 0, 2.5);
    }

    [Fact]
    public async Task TheNightEndsOnceNobodyIsUpAnyMore()
    {
        var (client, early) = await fixture.Enter("early to bed");
        await using var _ = client;
        var (other, late) = await fixture.Enter("late to bed");
        await using var __ = other;
        var (room, beds) = (early.Room, early.Room.Beds);
        // Three ways to stop being up: to lie down, to die and to leave. Leaving comes last, since
        // he isn't in the room any more after it.
        var ends = new Action[] { () => beds.LieDown(early), () => early.Vitals.Hurt(Vitals.Deadly, pDamageType.Suicide), () => room.Leave(early) };
        // Select runs only when it is read, so ToList has to stay inside Ask. Otherwise the rounds
        // would run on the test's own thread.
        var nights = await Realm.Loop.Ask(() => ends.Select(end =>
        {
            // Undoes the death of the previous round. Each round starts with both alive and the
            // clock set back to night.
            early.Vitals.Revive();
            room.Clock.SkipTo(18000);
            beds.LieDown(early);
            // He gets up by walking 5 blocks away. Coming back to the bed later doesn't put him to
            // sleep again, so the night must still last at the second tick.
            early.Place = early.Place with { X = early.Place.X + 5 };
            beds.LieDown(late);
            beds.Tick();
            // He only comes by his bed.
            early.Place = early.Place with { X = early.Place.X - 5 };
            beds.Tick();
            var whileOneIsUp = room.IsDay;
            end();
            beds.Tick();
            // It is night while he is up and day after the tick that follows his end, in each of
            // the three rounds.
            return (whileOneIsUp, room.IsDay);
        }).ToList());
        Assert.All(nights, night => Assert.Equal((false, true), night));
    }

    [Fact]
    public async Task WhoArrivesUnderALowRoofStandsBesideThatPlace()
    {
        var (client, player) = await fixture.Enter("cave");
        await using var _ = client;
        var floor = player.Place.Block + (0, 20, 0);
        var home = await Realm.Loop.Ask(() =>
        {
            // Builds a closed box with floor, walls and roof. Inside it is 3 x 3 blocks wide and
            // two high, at heights 1 and 2.
            for (var x = -2; x <= 2; x++)
            {
                for (var z = -2; z <= 2; z++)
                {
                    for (var y = 0; y <= 3; y++)
                    {
                        if (y is 0 or 3 || Math.Abs(x) == 2 || Math.Abs(z) == 2)
                            player.Room.Edits.Set(floor + (x, y, z), Ids.StoneId);
                    }
                }
            }

            // The bed in the middle takes height 1, so above it only height 2 is free under the
            // roof at 3, too low to stand in.
            player.Room.Edits.Put(floor.Up, Ids.BedBlockId, 0, 0);
            return player.Room.StandingRoom.Near(Place.On(floor.Up.Up), player.Id).Block;
        });
        // He is on the floor, not on the bed or the roof, and one step from the middle in X, in Z
        // or in both.
        Assert.Equal(floor.Y + 1, home.Y);
        Assert.Equal(1, Math.Max(Math.Abs(home.X - floor.X), Math.Abs(home.Z - floor.Z)));
    }

    [Fact]
    public async Task WhoComesHomeToAHouseWithAGuestInItStaysWithinItsWalls()
    {
        var (client, guest) = await fixture.Enter("guest");
        await using var _ = client;
        var floor = guest.Place.Block + (0, 20, 0);
        var homes = await Realm.Loop.Ask(() =>
        {
            // The walls are a ring at distance 2 and there is no roof, but the floor reaches to 5.
            // So there is good ground outside the house as well, which must not be chosen.
            for (var x = -5; x <= 5; x++)
            {
                for (var z = -5; z <= 5; z++)
                {
                    for (var y = 0; y <= 3; y++)
                    {
                        if (y == 0 || Math.Max(Math.Abs(x), Math.Abs(z)) == 2)
                            guest.Room.Edits.Set(floor + (x, y, z), Ids.StoneId);
                    }
                }
            }

            BlockPos[] corners = [floor + (1, 1, 1), floor + (-1, 1, 1), floor + (1, 1, -1), floor + (-1, 1, -1)];
            return corners.Select(corner =>
            {
                guest.Place = Place.On(corner);
                // Asks for somebody with another id, so the guest counts as a person in the way
                // and not as the one who arrives.
                var home = guest.Room.StandingRoom.Near(guest.Place, guest.Id + 1).Block;
                // Adds the steps along X and Z: from a corner to the middle of the 3 x 3 room it
                // is 1 + 1 = 2.
                return Math.Abs(home.X - corner.X) + Math.Abs(home.Z - corner.Z);
            }).ToArray();
        });
        // Within the walls, and as far from the guest as there is room.
        Assert.Equal([2, 2, 2, 2], homes);
    }

    [Fact]
    public async Task LateComersSeeHowAPlayerFaresAndWayPointsKeepTheirSwitch()
    {
        var (client, player) = await fixture.Enter("ghost");
        await using var _ = client;
        // The first point is switched on, the second leaves the switch out, which means off. Both
        // must come back as they were sent.
        await client.Send(new pSetWayPointsAction
        {
            WayPoints =
            {
                new pWayPoint { Name = "Shown", Position = player.Place.Block.ToMessage(), IsEnabled = true },
                new pWayPoint { Name = "Listed", Position = player.Place.Block.Up.ToMessage() },
            },
        });
        var points = (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.WayPoints != null)).Player.WayPoints.WayPoints;
        Assert.Equal([true, false], points.Select(point => point.IsEnabled));

        await Realm.Loop.Ask(() =>
        {
            // Sets up what a late comer can't have seen begin: an effect, the fire and the way he
            // moves.
            player.Vitals.Effects.Add(pStatusEffectType.FireResistance, 0, 2000);
            player.Vitals.Ignite(2000);
            player.Room.Moved(player, player.Place, new pPlayerMoveAction { Type = pMovementType.Flying });
            return 0;
        });
        await using var late = (await fixture.Enter("late")).Client;
        var seen = (await late.Expect<pPlayerUpdatedEvent>(e => e.IsNew && e.Player.User.Id == client.Id)).Player;
        Assert.Equal((true, pStatusEffectType.FireResistance), (seen.IsBurning, Assert.Single(seen.StatusEffects.StatusEffects).Type));
        // How he moves comes in an event of its own beside his record, so it is checked
        // separately.
        Assert.Equal(pMovementType.Flying, (await late.Expect<pPlayerMoveEvent>(e => e.UserId == client.Id)).Type);

        await client.Send(new pLeaveMapAction());
        await client.Expect<pMapLeftEvent>();
        client.Forget();
        // His own answer to joining must show the fire too, so it outlasts leaving the map and
        // coming back.
        Assert.True((await client.JoinAsync(2)).Player.IsBurning);
    }

    /// <summary>A client has forgotten who went far away, and would make a nameless figure of any part of his record.</summary>
    [Fact]
    public async Task WhoComesBackFromAfarHasHisName()
    {
        var (client, player) = await fixture.Enter("wanderer");
        await using var _ = client;
        await using var friend = (await fixture.Enter("friend at home")).Client;
        // The friend knows the wanderer's whole record first, so the server has reason to think
        // that parts of it would do later.
        await friend.Expect<pPlayerUpdatedEvent>(e => e.IsNew && e.Player.User.Id == client.Id);
        await Realm.Loop.Ask(() =>
        {
            // 200 blocks are meant to be out of the friend's sight; only then does his return
            // count as a new appearance.
            player.Room.Travel.Put(player, player.Place with { X = player.Place.X + 200 });
            return 0;
        });
        friend.Forget();

        // Death and respawn bring him back to the spawn place, where the friend still is.
        await client.Send(new pSuicideAction());
        await client.Send(new pRespawnAction());
        // Takes the first update about him, whatever it holds. If it were only a part of his
        // record, the name would be missing and the test fail.
        Assert.True((await friend.Expect<pPlayerUpdatedEvent>(e => e.Player.User.Id == client.Id)).Player.User.HasNickname);
    }

    /// <summary>
    /// Buys one piece of the first offer in the global shop that fits, as the player of this
    /// client. It returns after the success event, so the caller can use what was bought at once.
    /// </summary>
    private async Task Buy(RawClient client, Func<pShopItem, bool> isWanted)
    {
        var shop = Realm.Shops.Catalogue.Shops.Single(known => known.Type == pShopType.GlobalShop);
        await client.Send(new pPurchaseAction
        {
            ShopId = (int)shop.Type,
            ShopItemId = All(shop.Items).First(isWanted).Id,
            ShopVersion = shop.Version,
            Quantity = 1
        });
        await client.Expect<pPurchaseSucceededEvent>();

        // Offers may hold further offers. Each is listed before those within it, so A with B and
        // C, followed by D, gives A, B, C, D. An offer without any ends the descent.
        static IEnumerable<pShopItem> All(IEnumerable<pShopItem> offers) => offers.SelectMany(offer => All(offer.Subitems).Prepend(offer));
    }
}
