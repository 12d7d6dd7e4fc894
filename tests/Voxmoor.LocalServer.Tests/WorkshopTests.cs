/*
 * Tries out blocks that hold or make something, and the requests that move, craft, mix and use
 * items. Most tests enter a room as a player of their own, put items straight into slots on the
 * game's loop, then send a request and wait for the event that answers it. Some call the request
 * handlers or a container's Tick directly, where the exact result or the timing counts. Do, Open,
 * Move and Mix are the shared steps: run on the loop, stand a block there, describe a move, and
 * send a mixing request from the right place. All of them work on the one server of the fixture.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pInventoryType;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Blocks that hold or make something.</summary>
public class WorkshopTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// Runs the work on the realm's loop and hands back its result. Ask needs a result, so work
    /// that has none returns true or 0.
    /// </summary>
    private Task<T> Do<T>(Func<T> work) => fixture.Server.Realm.Loop.Ask(work);

    /// <summary>Stands a block beside the player and opens it.</summary>
    private async Task<(BlockPos At, pBlockEntity Content)> Open(RawClient client, Player player, int id)
    {
        var at = player.Place.Block + (2, 0, 0);
        await Do(() =>
        {
            // Put sets the block and Built then reports it as the player's work. Both run in one
            // piece of work on the loop, so nothing else there comes between them.
            player.Room.Edits.Put(at, id, 2, 0);
            player.Room.Built(player, at, id);
            return true;
        });
        // Chunk and index within it name the block, here and in the other requests about blocks.
        await client.Send(new pOpenBlockEntityAction { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index });
        return (at, (await client.Expect<pBlockEntityOpenedEvent>()).BlockEntity);
    }

    /// <summary>
    /// ChunkPosition and EntityId say which block is meant by ChunkInv. Moves within the bag or
    /// from the catalogue pass default, since they involve no block.
    /// </summary>
    private static pMoveItemsAction Move(BlockPos at, pInventoryType from, int source, pInventoryType to, int target, pItemStack items) => new()
    {
        From = from,
        SourceSlot = source,
        To = to,
        TargetSlot = target,
        Items = items,
        ChunkPosition = at.Chunk.ToMessage(),
        EntityId = at.Index,
    };

    [Fact]
    public async Task AFurnaceSmeltsWhileItsFuelLasts()
    {
        var (client, player) = await fixture.Enter("smith");
        await using var _ = client;
        await Do(() => player.Inventory[0] = Stacks.Make(Ids.IronOreId, 2));
        await Do(() => player.Inventory[1] = Stacks.Make(Ids.CoalId));
        var (at, furnace) = await Open(client, player, Ids.FurnaceId);
        // Slot 0 takes what is smelted, slot 1 the fuel, and slot 2 gives out the result.
        Assert.Equal((pBlockEntityType.Furnace, 3), (furnace.Type, furnace.Inventory.ItemStacks.Count));

        // Nothing may be put into the output slot. The refused ore stays in the bag and is moved
        // again below.
        await client.Send(Move(at, PlayerInv, 0, ChunkInv, 2, Stacks.Make(Ids.IronOreId, 2)));
        Assert.Equal(ActionError.InventoryConstraintViolation, (await client.Expect<pMoveItemsFailedEvent>()).ErrorCode);
        await client.Send(Move(at, PlayerInv, 0, ChunkInv, 0, Stacks.Make(Ids.IronOreId, 2)));
        await client.Send(Move(at, PlayerInv, 1, ChunkInv, 1, Stacks.Make(Ids.CoalId)));
        // Putting in the ore alone lights nothing; the timer appears once there is fuel too.
        var lit = await client.Expect<pBlockEntityUpdatedEvent>(e => e.Entity.Furnace?.CookingTimer != null);
        Assert.Equal(200, lit.Entity.Furnace.CookingTimer.EndTime - lit.Entity.Furnace.CookingTimer.StartTime);
        // The lower 16 bits of BlockTdl are the block's id, so the rest is masked off. A burning
        // furnace is a block with another id.
        Assert.Equal(Ids.FurnaceActiveId, (await client.Expect<pPutBlockEvent>(e => (e.BlockTdl & 0xFFFF) == Ids.FurnaceActiveId)).BlockTdl & 0xFFFF);

        for (var made = 1; made <= 2; made++)
        {
            // One piece takes 200, as checked above, so each skip finishes one ingot and the
            // output grows to 1, then 2.
            player.Room.Clock.Skip(200);
            // A copy for the lambda, which would otherwise capture the loop's own variable and see
            // it change.
            var count = made;
            await client.Expect<pBlockEntityUpdatedEvent>(
                e => e.Entity.Inventory.ItemStacks[2] is { Size: var size, Item.Type: Ids.IronIngotId } && size == count);
        }
        // Naming no slots and no items asks for all that the block holds.
        await client.Send(new pMoveItemsAction { From = ChunkInv, To = PlayerInv, ChunkPosition = at.Chunk.ToMessage(), EntityId = at.Index });
        await client.Expect<pInventoryUpdatedEvent>(e => e.ItemStack.Any(stack => stack is { Size: 2, Item.Type: Ids.IronIngotId }));
    }

    [Fact]
    public async Task APieceOfCoalSmeltsEightThingsAlsoThroughTheNight()
    {
        var (client, player) = await fixture.Enter("sleeping smith");
        await using var _ = client;
        var (at, _) = await Open(client, player, Ids.FurnaceId);
        var (coal, iron) = await Do(() =>
        {
            var furnace = player.Room.Containers.At(at)!;
            (furnace.Slots[0], furnace.Slots[1]) = (Stacks.Make(Ids.IronOreId, 20), Stacks.Make(Ids.CoalId, 3));
            // The first tick lights the furnace, and the time skipped afterwards counts from here.
            furnace.Tick();
            // Eight pieces take 8 × 200 = 1600, so 1605 is just past the end of the first coal. A
            // single tick has to catch up on all of it.
            player.Room.Clock.Skip(1605);
            furnace.Tick();
            var first = furnace.Slots[2].Size;
            // The other 12 need 2400, far less than is skipped. The three coals do 8, 8 and 4
            // pieces, so neither fuel nor ore is left and 20 ingots lie in the output.
            player.Room.Clock.Skip(10_000);
            furnace.Tick();
            return (furnace.Slots[1].Size, (first, furnace.Slots[2].Size));
        });
        Assert.Equal((0, (8, 20)), (coal, iron));
    }

    [Fact]
    public async Task AHopperTakesWhatFitsBesideWhatDoesNot()
    {
        var (client, player) = await fixture.Enter("sorter");
        await using var _ = client;
        var (at, _) = await Open(client, player, Ids.HopperBlockId);
        var taken = await Do(() =>
        {
            var hopper = player.Room.Containers.At(at)!;
            // With 60 stones in each slot there is room for more stone but no free slot for
            // anything else.
            for (var slot = 0; slot < hopper.Slots.Size; slot++)
                hopper.Slots[slot] = Stacks.Make(Ids.StoneId, 60);
            // The diamond is added first, so a hopper that gave up at the first thing that doesn't
            // fit would miss the stone.
            foreach (var thing in (int[])[Ids.DiamondId, Ids.StoneId])
                player.Room.Life.Add(new DroppedItem(player.Room, Place.On(at.Up), Stacks.Make(thing)));
            hopper.Tick();
            return hopper.Slots.Count(Ids.StoneId, 0, 0, hopper.Slots.Size);
        });
        // Stands before the assertion, so the room is cleared of the diamond even if the count is
        // wrong.
        await ServerFixture.Clear(player.Room);
        // Five slots of 60 make 300, and the one stone from the ground makes 301.
        Assert.Equal(301, taken);
    }

    /// <summary>
    /// The rows give the stack in the source slot, then the one in the target slot, and last the
    /// two sizes after the move, source first. With 20 stones onto 60, four fit and "16 64" is
    /// left. Where 20 pumpkins meet a worn helmet, one goes on the head, 19 stay, and the helmet
    /// lands in some other slot, which only the total shows.
    /// </summary>
    [Theory]
    [InlineData(Ids.StoneId, 20, 0, Ids.StoneId, 64, 10, "64 20")] // full: exchanged
    [InlineData(Ids.StoneId, 20, 0, Ids.StoneId, 60, 10, "16 64")]
    [InlineData(Ids.PumpkinId, 20, 0, Ids.IronHelmet, 1, Player.HelmetSlot, "19 1")] // one piece is worn
    [InlineData(Ids.IronHelmet, 1, Player.HelmetSlot, Ids.PumpkinId, 20, 0, "1 19")]
    [InlineData(0, 0, Player.HelmetSlot, Ids.PumpkinId, 20, 0, "1 19")]
    [InlineData(Ids.PumpkinId, 1, Player.HelmetSlot, Ids.PumpkinId, 20, 0, "0 21")]
    [InlineData(Ids.PumpkinId, 1, Player.HelmetSlot, Ids.PumpkinId, 64, 0, "1 64")]
    public async Task AMoveLosesNothing(int thing, int count, int slot, int other, int otherCount, int target, string after)
    {
        var (client, player) = await fixture.Enter("mover");
        await using var _ = client;
        var (counts, total) = await Do(() =>
        {
            var slots = player.Inventory;
            // An emptied bag leaves room for what is pushed aside, and the sum below then counts
            // nothing but the two stacks.
            for (var i = 0; i < slots.Size; i++)
                slots[i] = Stacks.Empty();
            (slots[slot], slots[target]) = (thing == 0 ? Stacks.Empty() : Stacks.Make(thing, count), Stacks.Make(other, otherCount));
            // Null means that the move was accepted. The request gets a clone, so it doesn't share
            // its stack with the slot that the move changes.
            Assert.Null(MoveRequests.Move(player, Move(default, PlayerInv, slot, PlayerInv, target, slots[slot].Clone())));
            return ($"{slots[slot].Size} {slots[target].Size}", Enumerable.Range(0, slots.Size).Sum(i => slots[i].Size));
        });
        Assert.Equal((after, count + otherCount), (counts, total));
    }

    /// <summary>Windows only ask to sort the bag, and to take all out of a chest.</summary>
    [Fact]
    public async Task NoBagIsEmptiedAsAWhole()
    {
        var (client, player) = await fixture.Enter("packer");
        await using var _ = client;
        await Do(() => player.Inventory[3] = player.Inventory[12] = Stacks.Make(Ids.StoneId, 40));
        // The answers don't matter here, whether refusal or not: after all the targets have been
        // tried, both stacks of 40 must still be in the bag.
        foreach (var target in Enum.GetValues<pInventoryType>())
            await Do(() => MoveRequests.Move(player, new pMoveItemsAction { From = PlayerInv, To = target }));
        Assert.Equal(80, await Do(() => player.Inventory.Count(Ids.StoneId, null, 0, Player.Slots)));
    }

    [Fact]
    public async Task EqualThingsGoNeitherBackIntoAnOutputNorAllOntoOneHead()
    {
        var (client, player) = await fixture.Enter("tidy smith");
        await using var _ = client;
        var (at, _) = await Open(client, player, Ids.FurnaceId);
        var (error, sizes) = await Do(() =>
        {
            // The full 64 ingots in the bag can't take the 30 from the output, and exchanging the
            // two would put ingots back into it. On the head is one pumpkin, with 20 of its kind
            // in the bag.
            var (bag, furnace) = (player.Inventory, player.Room.Containers.At(at)!.Slots);
            (furnace[2], bag[0]) = (Stacks.Make(Ids.IronIngotId, 30), Stacks.Make(Ids.IronIngotId, 64));
            (bag[Player.HelmetSlot], bag[1]) = (Stacks.Make(Ids.PumpkinId), Stacks.Make(Ids.PumpkinId, 20));
            // Source and target are the same slot. That must not gather the other pumpkins onto
            // the head, so its size stays 1.
            MoveRequests.Move(player, Move(at, PlayerInv, Player.HelmetSlot, PlayerInv, Player.HelmetSlot, Stacks.Make(Ids.PumpkinId)));
            var refusal = MoveRequests.Move(player, Move(at, ChunkInv, 2, PlayerInv, 0, Stacks.Make(Ids.IronIngotId, 30)));
            return (refusal, (furnace[2].Size, bag[0].Size, bag[Player.HelmetSlot].Size));
        });
        Assert.Equal((ActionError.InventoryConstraintViolation, (30, 64, 1)), (error, sizes));
    }

    [Fact]
    public async Task WhatIsUsedUpLeavesRoomForTheResult()
    {
        var (client, player) = await fixture.Enter("carpenter");
        await using var _ = client;
        var recipe = CraftingRecipes.All.First(recipe => recipe.Result.ItemId == Ids.WorkBenchId).Id;
        // Four planks are used up entirely, and the workbench takes their slot. Of five, one would
        // remain and block it, so crafting is refused and all five are still there. ToArray makes
        // the lazy Select run here on the loop and not later on the test's thread.
        var results = await Do(() => new[] { 4, 5 }.Select(planks =>
        {
            // Filled anew for each try, which also overwrites what the try before has made. Only
            // slot 7 can then be freed.
            for (var i = 0; i < Player.MainSlots; i++)
                player.Inventory[i] = Stacks.Make(Ids.StoneId, 64);
            player.Inventory[7] = Stacks.Make(Ids.WoodenPlanksId, planks);
            return (ItemRequests.Craft(player, new pCraftItemAction { RecipeId = recipe }), player.Inventory[7].Item.Type, player.Inventory[7].Size);
        }).ToArray());
        Assert.Equal([(null, Ids.WorkBenchId, 1), (ActionError.NotEnoughInventorySpace, Ids.WoodenPlanksId, 5)], results);
    }

    [Fact]
    public async Task ACauldronDyesAndTipsAndDoesNotMixPotions()
    {
        const int poison = 8196, strength = 8201, red = 1;
        var (client, player) = await fixture.Enter("brewer");
        await using var _ = client;
        var at = player.Place.Block + (2, 0, 0);
        await Do(() =>
        {
            player.Room.Edits.Put(at, Ids.CauldronId, 0, 0);
            return true;
        });

        var dyed = await Use(Ids.BucketWaterId);
        // Plain water has no colour yet, so the value after the dye is the one to compare with the
        // helmet.
        Assert.Equal(0, dyed.Cauldron.Potion.Rgb);
        dyed = await Use(Ids.Dye, red);
        await Use(Ids.LeatherHelmet);
        Assert.Equal(dyed.Cauldron.Potion.Rgb, await Do(() => player.Hand.Item.Rgb));
        // The block's data is the level of what is in it. Dyeing the helmet has used some, and 2
        // is left.
        Assert.Equal(2, await Do(() => player.Room.Chunks[at].Data));

        await Do(() =>
        {
            // Sets the cauldron back to empty, so the potion doesn't meet the dyed water.
            player.Room.Edits.Put(at, Ids.CauldronId, 0, 0);
            return true;
        });
        await Use(Ids.PotionId, poison);
        await Use(Ids.ArrowId, 0, 10);
        // The second argument of Count is the metadata: the tipped arrows carry that of the
        // potion. All ten are tipped at once.
        Assert.Equal(10, await Do(() => player.Inventory.Count(Ids.ArrowId, poison, 0, Player.MainSlots)));
        // More of the same potion is accepted. Only the different one that follows makes the
        // cauldron explode, which also empties it.
        await Use(Ids.PotionId, poison);
        Assert.True((await Use(Ids.PotionId, strength)).Cauldron.Exploding);
        Assert.Equal(0, await Do(() => player.Room.Chunks[at].Data));

        // Puts the item into the hand, applies it to the cauldron and returns the next update. It
        // waits for that update, so it only suits uses that change the cauldron.
        async Task<pBlockEntity> Use(int item, int metadata = 0, int count = 1)
        {
            await Do(() => player.Inventory[player.HandSlot] = Stacks.Make(item, count, metadata));
            await client.Send(new pApplyItemToBlockAction { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index, Item = new pItem { Type = item } });
            return (await client.Expect<pBlockEntityUpdatedEvent>()).Entity;
        }
    }

    /// <summary>Red dye in red water, bone meal on grass that is full of flowers, shears on a string that is cut.</summary>
    [Theory]
    [InlineData(Ids.CauldronId, 3, Ids.Dye, 1)]
    [InlineData(Ids.DirtWithGrassId, 0, Ids.Dye, 15)]
    [InlineData(Ids.TripwireId, 4, Ids.ShearsId, 0)]
    public async Task WhatChangesNothingIsNotUsedUp(int block, int data, int item, int metadata)
    {
        var (client, player) = await fixture.Enter($"waster of {item} {metadata}");
        await using var _ = client;
        // Eight blocks up, away from the ground, so the grass block has no others beside it.
        var at = player.Place.Block + (2, 8, 0);
        var uses = await Do(() =>
        {
            // Moves the player next to the block, which would otherwise be far above him.
            player.Place = Place.On(at + (-1, 0, 0));
            player.Room.Edits.Set(at, block, data);
            player.Inventory[player.HandSlot] = Stacks.Make(item, 64, metadata);
            // The meadow is one block wide, and bone meal doesn't always hit it.
            return Enumerable.Range(0, 50).Count(_ =>
            {
                var hand = player.Hand;
                ApplyRequests.Apply(player, new pApplyItemToBlockAction { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index, Item = hand.Item });
                return player.Hand != hand;
            });
        });
        Assert.Equal(1, uses);
    }

    [Fact]
    public async Task ThePrivateChestGrowsForMoneyAndKeepsItsContent()
    {
        var (client, player) = await fixture.Enter("collector");
        await using var _ = client;
        // Slot 26 is the last of the 27 that the chest starts with, so growing must keep even the
        // content at its edge.
        await Do(() => player.PrivateChest[26] = Stacks.Make(Ids.DiamondId, 3));
        // Each purchase needs the version and the item ids from this event, so it is read before
        // the first one.
        var services = (await client.Expect<pShopsDataEvent>()).Shops.First(shop => shop.Type == pShopType.ServicesShop);

        await Buy(12);
        var chest = (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.PrivateChest != null)).Player.PrivateChest.ItemStacks;
        // 27 and the 12 bought make 39, with the three diamonds still in their old slot.
        Assert.Equal((39, 3), (chest.Count, chest[26].Size));
        await client.Expect<pPurchaseSucceededEvent>();
        // The three slots on top come only once, and no more than all can be had.
        foreach (var slots in (int[])[12, 39])
        {
            await Buy(slots);
            Assert.Equal(ActionError.AccountLimitReached, (await client.Expect<pPurchaseFailedEvent>()).ErrorCode);
        }
        // 39 and 27 make 66, which is the most: even the smaller purchase of 9 is refused
        // afterwards.
        await Buy(27);
        await client.Expect<pPurchaseSucceededEvent>();
        Assert.Equal(66, await Do(() => player.PrivateChest.Size));
        await Buy(9);
        Assert.Equal(ActionError.AccountLimitReached, (await client.Expect<pPurchaseFailedEvent>()).ErrorCode);

        Task Buy(int slots) => client.Send(new pPurchaseAction
        {
            ShopId = (int)services.Type,
            ShopItemId = services.Items.First(item => item.Type == pProductType.PrivateChestSlot && item.Quantity == slots).Id,
            ShopVersion = services.Version,
            Quantity = 1,
        });
    }

    [Fact]
    public async Task AChestKeepsAndSpillsWhatWasPutIn()
    {
        var (client, player) = await fixture.Enter("keeper");
        await using var _ = client;
        await Do(() => player.Inventory[3] = Stacks.Make(Ids.DiamondId, 5));
        var (at, chest) = await Open(client, player, Ids.ChestId);
        Assert.Equal(27, chest.Inventory.ItemStacks.Count);
        Assert.All(chest.Inventory.ItemStacks, stack => Assert.Equal(0, stack.Size));

        // More than there is, and another thing than there is.
        await client.Send(Move(at, PlayerInv, 3, ChunkInv, 7, Stacks.Make(Ids.DiamondBlockId, 5)));
        await client.Expect<pMoveItemsFailedEvent>();
        // Asks for 64 while only 5 are there, so 5 arrive. The refused request before it has left
        // the slot as it was.
        await client.Send(Move(at, PlayerInv, 3, ChunkInv, 7, Stacks.Make(Ids.DiamondId, 64)));
        Assert.Equal(5, (await client.Expect<pBlockEntityUpdatedEvent>()).Entity.Inventory.ItemStacks[7].Size);
        // A request that names no block takes away the one that is there, and the chest's content
        // must then lie on the ground.
        await client.Send(new pPutBlockAction { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index });
        Assert.Equal(5,
            (await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.ItemEntity?.ItemStack.Item.Type == Ids.DiamondId)).Entity.ItemEntity.ItemStack.Size);

        // One that stands in an old house, and that nobody has opened.
        Assert.True(await Do(() =>
        {
            // Set alone, without Built or Open, leaves a chest that no player has built or looked
            // into.
            player.Room.Edits.Set(at, Ids.ChestId, 2);
            var before = player.Room.Life.All.Count;
            player.Room.Dug(player, at, Ids.ChestId);
            // More than one new thing in the room means that the chest spilled content of its own,
            // and not merely itself.
            return player.Room.Life.All.Count - before > 1;
        }));
    }

    [Fact]
    public async Task TheCatalogueAddsToAStackAndTakesItBack()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "decorator");
        await client.JoinAsync(RoomKind.Creative);
        // Equal things add up in the slot, 1 and then 2. Another thing replaces them and starts
        // again at 1, so the first sand doesn't make 3.
        foreach (var (item, size) in new[] { (Ids.StoneId, 1), (Ids.StoneId, 2), (Ids.SandId, 1), (Ids.SandId, 2) })
        {
            await client.Send(Move(default, CatalogInv, 7, PlayerInv, 5, Stacks.Make(item)));
            var stack = Assert.Single((await client.Expect<pInventoryUpdatedEvent>()).ItemStack);
            Assert.Equal((item, size), (stack.Item.Type, stack.Size));
        }
        // The client counts as if it moved them onto the one in the catalogue.
        await client.Send(Move(default, PlayerInv, 5, CatalogInv, 7, Stacks.Make(Ids.SandId)));
        Assert.True(Assert.Single((await client.Expect<pInventoryUpdatedEvent>()).ItemStack).IsEmpty());
    }

    /// <summary>Chest over hopper over furnace, a hopper with fuel at its side, a hopper under it: ore goes in, iron comes out.</summary>
    [Fact]
    public async Task HoppersFeedAFurnaceAndEmptyIt()
    {
        var (client, player) = await fixture.Enter("founder");
        await using var _ = client;
        var room = player.Room;
        // High up and to the side, so the tower has space from one block below the furnace to two
        // above it.
        var furnace = player.Place.Block + (-5, 12, -5);
        // Built has to follow Set, as in Open, before the container at that place is used.
        void Build((int, int, int) offset, int id, int data)
        {
            room.Edits.Set(furnace + offset, id, data);
            room.Built(player, furnace + offset, id);
        }
        await Do(() =>
        {
            // A hopper with data 0 empties downwards. Data 3 points the one at the side towards
            // the furnace, so its coal goes into the fuel slot.
            Build((0, 2, 0), Ids.ChestId, 2);
            Build((0, 1, 0), Ids.HopperBlockId, 0);
            Build((0, 0, 0), Ids.FurnaceId, 2);
            Build((0, 0, 1), Ids.HopperBlockId, 3);
            Build((0, -1, 0), Ids.HopperBlockId, 0);
            room.Containers.At(furnace + (0, 2, 0))!.Slots[20] = Stacks.Make(Ids.IronOreId, 2);
            // The coal falls onto the side hopper, so this also needs it to pick things up from
            // above.
            room.Life.Drop(Stacks.Make(Ids.CoalId), Place.On(furnace + (0, 1, 1)));
            return true;
        });
        // Passing 60 ticks gives the hoppers time to move things, and skipping 200 finishes a
        // piece that is in the fire. Two ores need two such rounds, and the others leave time for
        // the way there.
        for (var i = 0; i < 4; i++)
        {
            await ServerFixture.Pass(room, 60);
            room.Clock.Skip(200);
        }
        // Once more without a skip, so the lower hopper can fetch the last ingot.
        await ServerFixture.Pass(room, 40);
        Assert.Equal(2, await Do(() => room.Containers.At(furnace.Down)!.Slots.Count(Ids.IronIngotId, null, 0, 5)));
    }

    [Theory]
    [InlineData(RoomKind.Creative, 3)]
    [InlineData(RoomKind.Survival, 2)]
    public async Task AFlowerInAPotIsSpentInSurvivalOnly(long room, int left)
    {
        // The room is part of the name, so the two rows don't share a player and his bag.
        await using var client = await RawClient.LogInAsync(fixture.Server, $"florist {room}");
        await client.JoinAsync(room);
        // Joining by hand returns only the message, so the player object is looked up among those
        // online.
        var player = await Do(() => fixture.Server.Realm.Online[client.Id].Player!);
        await Do(() => player.Inventory[0] = Stacks.Make(Ids.DandelionId, 3));
        var at = player.Place.Block + (2, 0, 0);
        await Do(() =>
        {
            player.Room.Edits.Set(at, Ids.FlowerPotId);
            player.Room.Built(player, at, Ids.FlowerPotId);
            return 0;
        });
        await client.Send(Move(at, PlayerInv, 0, ChunkInv, 0, Stacks.Make(Ids.DandelionId)));
        await client.Expect<pBlockEntityUpdatedEvent>(e => e.Entity.Inventory.ItemStacks[0].Holds(Ids.DandelionId));
        // One flower of three goes into the pot. In survival 2 are left, in creative still 3.
        Assert.Equal(left, await Do(() => player.Inventory[0].Size));
    }

    [Fact]
    public async Task EnchantingAndRepairingCostWhatTheySay()
    {
        var (client, player) = await fixture.Enter("wizard");
        await using var _ = client;
        // A sword with 100 wear in its metadata, so that the repair at the end has something to
        // mend.
        await Do(() => player.Inventory[0] = Stacks.Make(Ids.IronSwordId, 1, 100));
        await Do(() => player.Inventory[1] = Stacks.Make(Ids.IronIngotId, 3));
        await Do(() => player.Inventory[2] = Stacks.Make(Ids.Dye, 10, 4));

        // Ingredient slot -1 stands for enchanting, and without a HintId the request only asks for
        // offers.
        await Mix(client, player, new pMixItemsAction { RequestId = 1, SourceSlot = 0, IngredientSlot = -1 });
        var offers = await client.Expect<pMixItemsHintEvent>();
        Assert.Equal([1, 2, 3], offers.Result.Select(offer => offer.Id));
        await Mix(client, player, new pMixItemsAction { RequestId = 2, SourceSlot = 0, IngredientSlot = -1, HintId = 2 });
        // Offer 2 is the second in the list, hence index 1. The player starts with 2500 coins.
        Assert.Equal(2500 - offers.Result[1].Price, (await client.Expect<pUserAccountUpdatedEvent>()).UserAccount.Coins);
        var after = await client.Expect<pInventoryUpdatedEvent>(e => e.Slot.Contains(2));
        // Slot and ItemStack run side by side: the place of a slot number in the one is the place
        // of its stack in the other.
        Assert.Equal(offers.Result[1].Result, after.ItemStack[after.Slot.IndexOf(0)]);
        // The second offer costs two of the ten dyes, besides the coins.
        Assert.Equal(8, after.ItemStack[after.Slot.IndexOf(2)].Size);

        // With an ingredient the same request repairs. One of three ingots is used, and the wear
        // must come out below 100.
        await Mix(client, player, new pMixItemsAction { RequestId = 1001, SourceSlot = 0, IngredientSlot = 1, HintId = 1 });
        after = await client.Expect<pInventoryUpdatedEvent>(e => e.Slot.Contains(1) && e.ItemStack[e.Slot.IndexOf(1)].Size == 2);
        Assert.InRange(after.ItemStack[after.Slot.IndexOf(0)].Item.Metadata, 0, 99);
    }

    [Fact]
    public async Task OnlyOneOfAStackIsEnchantedMendedOrWornOut()
    {
        var (client, player) = await fixture.Enter("librarian");
        await using var _ = client;
        await Do(() => player.Inventory[0] = Stacks.Make(Ids.BookId, 5));
        await Do(() => player.Inventory[1] = Stacks.Make(Ids.Dye, 10, 4));
        await Mix(client, player, new pMixItemsAction { RequestId = 1, SourceSlot = 0, IngredientSlot = -1, HintId = 1 });
        await client.Expect<pInventoryUpdatedEvent>(e => e.Slot.Contains(1));
        // One book stays in the slot and is enchanted, while the four plain ones move elsewhere in
        // the bag.
        Assert.Equal((1, 4), await Do(() => (player.Inventory[0].Size, player.Inventory.Count(Ids.BookId, 0, 0, Player.MainSlots))));

        var life = ItemKinds.Find(Ids.ShearsId)!.Durability;
        await Do(() => player.Inventory[0] = Stacks.Make(Ids.ShearsId, 3));
        // Wear returns whether the piece broke. All but one point of its life leaves it whole, and
        // the next point breaks it.
        Assert.False(await Do(() => player.Wear(0, life - 1)));
        Assert.True(await Do(() => player.Wear(0)));
        // Only one of the three was worn down, so two are left, both with metadata 0 and thus
        // unused.
        Assert.Equal(2, await Do(() => player.Inventory.Count(Ids.ShearsId, 0, 0, Player.MainSlots)));
    }

    [Fact]
    public async Task EnchantmentsAreSoldAsShownAndOthersFollow()
    {
        var (client, player) = await fixture.Enter("regular customer");
        await using var _ = client;
        var shown = new HashSet<pItem>();
        // Each round starts with the same new sword and the same dyes, so a different offer can
        // only come from the purchase before.
        for (var purchase = 0; purchase < 5; purchase++)
        {
            await Do(() => (player.Inventory[0], player.Inventory[1]) = (Stacks.Make(Ids.DiamondSwordId), Stacks.Make(Ids.Dye, 10, 4)));
            await Mix(client, player, new pMixItemsAction { RequestId = 1, SourceSlot = 0, IngredientSlot = -1 });
            var offer = (await client.Expect<pMixItemsHintEvent>()).Result[0];
            await Mix(client, player, new pMixItemsAction { RequestId = 2, SourceSlot = 0, IngredientSlot = -1, HintId = offer.Id });
            // Waits until the very item that was shown is in the bag. If something else were sold,
            // this would not be met.
            await client.Expect<pInventoryUpdatedEvent>(news => news.ItemStack.Any(stack => stack.Item.Equals(offer.Result.Item)));
            shown.Add(offer.Result.Item);
        }
        // The set keeps equal items once. At least two different ones in five rounds show that the
        // offers don't stay the same.
        Assert.InRange(shown.Count, 2, 5);
    }

    [Fact]
    public async Task NobodyPaysForARepairThatChangesNothing()
    {
        var (client, player) = await fixture.Enter("miser");
        await using var _ = client;
        await Do(() => player.Inventory[0] = Stacks.Make(Ids.IronSwordId));
        // A second new sword has nothing to mend, and the book's enchantment gives this sword
        // nothing. Both times the list of offers must be empty.
        foreach (var added in new[] { Stacks.Make(Ids.IronSwordId), ServerFixture.Enchanted(Ids.EnchantedBookId, pEnchantment.Thorns, 2) })
        {
            await Do(() => player.Inventory[1] = added);
            await Mix(client, player, new pMixItemsAction { RequestId = 1, SourceSlot = 0, IngredientSlot = 1 });
            Assert.Empty((await client.Expect<pMixItemsHintEvent>()).Result);
        }
    }

    [Theory]
    [InlineData(Ids.LeatherBoots, Ids.LeatherId)]
    [InlineData(Ids.ChainHelmet, Ids.IronIngotId)]
    [InlineData(Ids.ShieldId, Ids.WoodenPlanksId)]
    [InlineData(Ids.ElytraId, Ids.PhantomMembraneId)]
    [InlineData(Ids.StonePickId, Ids.CobbleId)]
    public async Task WornThingsAreMendedWithWhatTheyAreMadeOfForLessThanTheyAreWorth(short worn, short material)
    {
        var (client, player) = await fixture.Enter($"mender{worn}");
        await using var _ = client;
        await Do(() => player.Inventory[0] = Stacks.Make(worn, 1, 40));
        await Do(() => player.Inventory[1] = Stacks.Make(material, 3));
        await Mix(client, player, new pMixItemsAction { RequestId = 1, SourceSlot = 0, IngredientSlot = 1 });
        var offer = Assert.Single((await client.Expect<pMixItemsHintEvent>()).Result);
        // The wear was 40, so an offer must leave less than that. The price is at least one coin
        // and at most a third of what the thing is worth.
        Assert.InRange(offer.Result.Item.Metadata, 0, 39);
        Assert.InRange(offer.Price, 1, Worth.Of(worn) / 3);
    }

    [Fact]
    public async Task EnchantedThingsDoWhatTheyPromise()
    {
        var (client, player) = await fixture.Enter("enchanted");
        await using var _ = client;
        var gentle = ServerFixture.Enchanted(Ids.DiamondPickId, pEnchantment.SilkTouch, 1).Item;
        // With this enchantment the glowing ore comes out as the ordinary one and stone as itself.
        // The fixed seed makes the result repeatable.
        Assert.Equal([(Ids.GlowingRedstoneOreId, Ids.RedstoneOreId), (Ids.StoneId, Ids.StoneId)],
            new[] { Ids.GlowingRedstoneOreId, Ids.StoneId }.Select(block => (block, Assert.Single(Harvest.Of(block, 0, gentle, new Random(1))).ItemId)));
        var leaves = Assert.Single(Harvest.Of(Ids.LeavesId, 10, Stacks.Make(Ids.ShearsId).Item, new Random(1)));
        // Data 10 is 8 + 2, and only the 2 is kept in the item that drops.
        Assert.Equal((Ids.LeavesId, 2), (leaves.ItemId, leaves.Metadata));

        await Do(() => player.Inventory[Player.HelmetSlot] = ServerFixture.Enchanted(Ids.IronHelmet, pEnchantment.FireProtection, 5));
        // Level 5 holds off 0.4 of the damage by lava and lets 0.6 pass, compared to five
        // decimals. A hit is another kind of damage and passes whole.
        Assert.Equal(0.6, await Do(() => Enchantments.Passing(player, pDamageType.Lava)), 5);
        Assert.Equal(1, await Do(() => Enchantments.Passing(player, pDamageType.Hit)));

        var cow = await ServerFixture.Place(player, pMapEntityType.Cow, 2);
        await Do(() => player.Inventory[player.HandSlot] = ServerFixture.Enchanted(Ids.WoodSwordId, pEnchantment.FireAspect, 2));
        await client.Send(new pHitEntityAction { EntityId = cow.Id, ChunkPosition = player.Place.ToMessage().ChunkPosition });
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == cow.Id && e.Entity is { HasIsBurning: true, IsBurning: true });
    }

    [Fact]
    public async Task BurningArrowsSetFireToWhatTheyHit()
    {
        var (client, player) = await fixture.Enter("archer");
        await using var _ = client;
        var cow = await ServerFixture.Place(player, pMapEntityType.Cow, 3);
        await Do(() => player.Inventory[player.HandSlot] = ServerFixture.Enchanted(Ids.BowId, pEnchantment.Flame, 1));
        await Do(() => player.Inventory[5] = Stacks.Make(Ids.ArrowId, 2));
        // Moves the cow two blocks towards negative Z just before the shot, which flies that way
        // and slightly down.
        await Do(() => cow.Place = player.Place with { Z = player.Place.Z - 2 });
        await client.Send(new pShootAction { Vector = new pVector { Y = -0.3f, Z = -0.9f } });
        await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.EntityId == cow.Id && e.Entity is { HasIsBurning: true, IsBurning: true });
        Assert.Equal(1, await Do(() => player.Inventory[5].Size));
    }

    [Fact]
    public async Task HoneyCuresPoisonAndLeavesItsBottle()
    {
        var (client, player) = await fixture.Enter("eater");
        await using var _ = client;
        await Do(() => player.Inventory[player.HandSlot] = Stacks.Make(Ids.Fish, 1, 3));
        await Do(() =>
        {
            // Makes the player hungry first. The test waits until his food is below 20 before he
            // eats.
            player.Vitals.Tire(40);
            return true;
        });
        await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HasFoodPoints && e.Player.FoodPoints < 20);
        await client.Send(new pConsumeHandItemAction());
        // Shows that the fish has poisoned him; otherwise the cure below would prove nothing.
        await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.StatusEffects?.StatusEffects.Any(effect => effect.Type == pStatusEffectType.Poison) == true);
        await Do(() => player.Inventory[player.HandSlot] = Stacks.Make(Ids.HoneyBottleItemId));
        await client.Send(new pConsumeHandItemAction());
        // All is also true for an empty list, so it doesn't matter whether other effects remain,
        // as long as an update with the effects arrives.
        await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.StatusEffects?.StatusEffects.All(effect => effect.Type != pStatusEffectType.Poison) == true);
        await client.Expect<pInventoryUpdatedEvent>(e => e.ItemStack.Any(stack => stack.Holds(Ids.GlassBottleId)));
    }

    [Fact]
    public async Task WhoBakesACakeKeepsHisBuckets()
    {
        var (client, player) = await fixture.Enter("baker");
        await using var _ = client;
        var recipe = Data.Recipes.CraftingRecipes.All.First(r => r.Result.ItemId == Ids.CakeItemId);
        await Do(() =>
        {
            // The recipe needs a workbench, so one is set within reach before the request is sent.
            player.Room.Edits.Set(player.Place.Block + (2, 0, 0), Ids.WorkBenchId);
            foreach (var part in recipe.Ingredients)
                player.Give(Stacks.Make(part.ItemId, part.Count));
            return true;
        });
        await client.Send(new pCraftItemAction { RecipeId = recipe.Id });
        await client.Expect<pCraftingSucceededEvent>();
        // The three milk buckets of the recipe come back empty, and no milk is left beside the
        // cake.
        Assert.Equal((1, 3, 0), await Do(() => (Count(Ids.CakeItemId), Count(Ids.BucketEmptyId), Count(Ids.BucketMilkId))));

        int Count(int item) => player.Inventory.Count(item, null, 0, Player.MainSlots);
    }

    /// <summary>Sends the request from beside the block that it needs.</summary>
    private async Task Mix(RawClient client, Player player, pMixItemsAction request)
    {
        // Three blocks above the player, with stone below for the block to stand on.
        var at = player.Place.Block + (0, 3, 0);
        await Do(() =>
        {
            player.Room.Edits.Set(at.Down, Ids.StoneId);
            // A negative ingredient slot means enchanting and gets a table, any other an anvil.
            // The block is set anew for each request, so a test can switch between the two.
            player.Room.Edits.Set(at, request.IngredientSlot < 0 ? Ids.EnchantmentTableId : Ids.AnvilId);
            return true;
        });
        (request.ChunkPosition, request.BlockIndex) = (at.Chunk.ToMessage(), at.Index);
        await client.Send(request);
    }
}
