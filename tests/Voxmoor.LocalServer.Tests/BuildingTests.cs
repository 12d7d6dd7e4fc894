/*
 * Plays through building, digging, dying, buying and crafting over real connections and judges the
 * server by the events it sends. Cell turns a place near the player into a chunk and an index, Put
 * makes the request for that cell, and Change awaits the event about it. Some awaits discard their
 * result: they take an earlier event out of the way, so that the next await for the same cell or
 * kind sees the later one. Room 1 serves the tests that build freely and room 2 those in survival.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>Digging, building, making and taking, as a client sees them.</summary>
public class BuildingTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private static (pChunkPosition Chunk, int Index) Cell(pMapPosition place, int dx, int dy, int dz)
    {
        // Works in world coordinates so that a step may cross into the next chunk: chunk -1, place
        // 15 and dx 1 give block 0, which is cell 0 of chunk 0. The shift and the mask below also
        // hold for negative numbers, as -1 becomes chunk -1, cell 15.
        int x = (place.ChunkPosition.X * 16) + (int)place.X + dx, z = (place.ChunkPosition.Z * 16) + (int)place.Z + dz;
        return (new pChunkPosition { X = x >> 4, Z = z >> 4 }, Column.IndexOf(x & 15, (int)place.Y + dy, z & 15));
    }

    /// <summary>
    /// A block travels as one number with the id in the low 16 bits and its data above them.
    /// </summary>
    private static pPutBlockAction Put((pChunkPosition Chunk, int Index) cell, int id, int data = 0) =>
        new() { ChunkPosition = cell.Chunk, BlockIndex = cell.Index, BlockTdl = id | (data << 16) };

    /// <summary>
    /// Both the chunk and the index have to match, since each chunk has a cell with the same index.
    /// </summary>
    private static Task<pPutBlockEvent> Change(RawClient client, (pChunkPosition Chunk, int Index) cell) =>
        client.Expect<pPutBlockEvent>(e => e.ChunkPosition.Equals(cell.Chunk) && e.BlockIndex == cell.Index);

    [Fact]
    public async Task BlocksComeWithTheirOtherHalf()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "carpenter");
        await using var witness = await RawClient.LogInAsync(fixture.Server, "witness");
        var place = (await client.JoinAsync(1)).Player.Position;
        await witness.JoinAsync(1);
        var lower = Cell(place, 1, 0, 1);
        var upper = Cell(place, 1, 1, 1);

        await client.Send(Put(lower, Ids.WoodDoorId, 1));
        Assert.Equal(Ids.WoodDoorId | (1 << 16), (await Change(client, lower)).BlockTdl);
        // The upper half has bit 8 set on top of the lower half's data, so 1 becomes 9 here, and 2
        // becomes 10 for the tall plant further down.
        Assert.Equal(Ids.WoodDoorId | (9 << 16), (await Change(witness, upper)).BlockTdl);
        // Takes the event of the placing, which would otherwise be mistaken for the answer to the
        // use below.
        await Change(witness, lower);
        await client.Send(new pUseBlockAction { ChunkPosition = lower.Chunk, BlockIndex = lower.Index });
        // Using the door sets its open bit: 1 and 4 make 5.
        Assert.Equal(Ids.WoodDoorId | (5 << 16), (await Change(witness, lower)).BlockTdl);
        // The upper half's event from the opening is taken here, so that the next one for that
        // cell is the removal.
        await Change(witness, upper);
        await client.Send(Put(lower, 0));
        Assert.Equal(0, (await Change(witness, upper)).BlockTdl);

        // The whole column below, and what stands on it falls with it.
        await client.Send(Put(Cell(place, 1, 0, 1), Ids.StoneId));
        await client.Send(Put(Cell(place, 1, 1, 1), Ids.TorchId, 5));
        // Waits until the torch stands, so that the 0 awaited below can only come from its
        // falling.
        await Change(witness, Cell(place, 1, 1, 1));
        await client.Send(Put(Cell(place, 1, 0, 1), 0));
        Assert.Equal(0, (await Change(witness, Cell(place, 1, 1, 1))).BlockTdl);

        // What replaces half of a tall plant leaves nothing of the other half.
        await client.Send(Put(lower, Ids.DoublePlantsId, 2));
        Assert.Equal(Ids.DoublePlantsId | (10 << 16), (await Change(witness, upper)).BlockTdl);
        await client.Send(Put(lower, Ids.StoneId));
        Assert.Equal(0, (await Change(witness, upper)).BlockTdl);
    }

    [Fact]
    public async Task ARefusalShowsWhatReallyStandsThere()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "digger");
        var place = (await client.JoinAsync(1)).Player.Position;
        // Going down by the player's whole height leads to layer 0, which is too far away to be
        // dug.
        var bedrock = Cell(place, 0, -(int)place.Y, 0);
        await client.Send(Put(bedrock, 0));
        Assert.Equal(ActionError.PutBlockDistanceExceeded, (await client.Expect<pPutBlockFailedEvent>()).ErrorCode);
        // The refusal is followed by the block as the server has it, so a client that has already
        // shown it as gone can put it back.
        Assert.Equal(Ids.BedrockId, (await Change(client, bedrock)).BlockTdl);

        // The cell right under his feet is where the ground is, so nothing can be placed into it.
        await client.Send(Put(Cell(place, 0, -1, 0), Ids.GlassId));
        Assert.Equal(ActionError.InvalidPlacement, (await client.Expect<pPutBlockFailedEvent>()).ErrorCode);
        // No block has the id 9999. The cell itself is free, so the event after the refusal tells
        // 0.
        await client.Send(Put(Cell(place, 0, 3, 0), 9999));
        Assert.Equal(ActionError.InvalidBlockType, (await client.Expect<pPutBlockFailedEvent>()).ErrorCode);
        Assert.Equal(0, (await Change(client, Cell(place, 0, 3, 0))).BlockTdl);
    }

    [Fact]
    public async Task SurvivalStartsWithBareHands()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "settler");
        var data = await client.JoinAsync(2);
        Assert.Equal((20, 20, pGameMode.Survival), (data.Player.Health, data.Player.FoodPoints, data.Room.GameMode));
        // The ground beside his feet, one block along X and one down.
        var ground = Cell(data.Player.Position, 1, -1, 0);

        // Nothing in hand, nothing to build with.
        await client.Send(Put(Cell(data.Player.Position, 1, 2, 0), Ids.StoneId));
        await client.Expect<pPutBlockFailedEvent>();

        await client.Send(Put(ground, 0));
        var drop = await client.Expect<pMapEntityUpdatedEvent>(e => e.Entity.ItemEntity != null);
        Assert.True(drop.Entity.EntityId < 0);
        Assert.Equal(Ids.DirtId, drop.Entity.ItemEntity.ItemStack.Item.Type);
        // The drop is picked up by its id and its chunk. The removal then names the client as the
        // one who got it, and the dirt lands in slot 0.
        await client.Send(new pPickItemAction { EntityId = drop.Entity.EntityId, ChunkPosition = drop.Entity.Position.ChunkPosition });
        Assert.Equal(client.Id, (await client.Expect<pMapEntityRemovedEvent>()).ConsumerId);
        var inventory = await client.Expect<pInventoryUpdatedEvent>();
        Assert.Equal((0, Ids.DirtId, 1), (inventory.Slot[0], inventory.ItemStack[0].Item.Type, inventory.ItemStack[0].Size));

        // Now there is something to build with, exactly once.
        await client.Send(Put(ground, Ids.DirtId));
        // Digging has sent a 0 for this same cell that has not been awaited so far, so only a
        // block other than air counts.
        Assert.Equal(Ids.DirtId, (await client.Expect<pPutBlockEvent>(e => e.BlockIndex == ground.Index && e.BlockTdl != 0)).BlockTdl);
        // The one piece of dirt is used up, which is told as a stack of size 0 in its slot.
        Assert.Equal(0, (await client.Expect<pInventoryUpdatedEvent>()).ItemStack[0].Size);
    }

    [Fact]
    public async Task DeathAndReturn()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "unlucky");
        var place = (await client.JoinAsync(2)).Player.Position;
        // He reports a fall without having moved. A height of 8.2 costs 6 points, which leaves 14
        // of 20.
        await client.Send(new pPlayerMoveAction { PlayerPosition = place, FallHeight = 8.2f, Duration = 100 });
        // The pattern is there to name the event, so that two of its fields can be compared at
        // once. It matches any value, so the default is never used.
        Assert.Equal((pDamageType.Fall, 6.0), ((await client.Expect<pEntityDamagedEvent>()) is var hurt ? (hurt.DamageType, hurt.DamageAmount) : default));
        Assert.Equal(14, (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.HasHealth)).Player.Health);
        await client.Send(new pSuicideAction());
        Assert.True((await client.Expect<pEntityDamagedEvent>()).IsFatal);
        // The cell is within reach, so the refusal is due to his being dead and not to the
        // distance.
        await client.Send(Put(Cell(place, 1, -1, 0), 0));
        Assert.Equal(ActionError.InvalidVitalStatus, (await client.Expect<pPutBlockFailedEvent>()).ErrorCode);
        await client.Send(new pRespawnAction());
        // Only an update that carries a position is the return itself.
        var back = (await client.Expect<pMyPlayerUpdatedEvent>(e => e.Player.Position != null)).Player;
        Assert.Equal((20, 20), (back.Health, back.FoodPoints));
    }

    [Fact]
    public async Task ThingsBoughtAndMadeArePaidFor()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "trader");
        // The shops are awaited before joining, as they come with the login and not with the room.
        var shops = await client.Expect<pShopsDataEvent>();
        await client.JoinAsync(2);
        var shop = shops.Shops.First(s => s.Type == pShopType.GlobalShop);
        // Offers lie in groups, and some may have no item, so the type is asked for with care.
        var log = shop.Items.SelectMany(group => group.Subitems).First(item => item.Item?.Type == Ids.WoodId);
        await client.Send(new pPurchaseAction { ShopId = (int)shop.Type, ShopItemId = log.Id, ShopVersion = shop.Version, Quantity = 2 });
        // The account starts with 2500 coins, and both logs are paid at the price from the shop's
        // own data.
        Assert.Equal(2500 - (2 * log.Price.Amount), (await client.Expect<pUserAccountUpdatedEvent>()).UserAccount.Coins);
        await client.Expect<pPurchaseSucceededEvent>();
        // Takes the inventory update of the purchase, so that the one read after crafting belongs
        // to the planks.
        await client.Expect<pInventoryUpdatedEvent>();

        var recipe = Data.Recipes.CraftingRecipes.All.First(r => r.Result.ItemId == Ids.WoodenPlanksId);
        // In bulk the recipe uses up all the logs at once: two logs at four planks each make the
        // stack of 8.
        await client.Send(new pCraftItemAction { RecipeId = recipe.Id, IsBulk = true });
        await client.Expect<pCraftingSucceededEvent>();
        Assert.Contains((await client.Expect<pInventoryUpdatedEvent>()).ItemStack, stack => stack.Item.Type == Ids.WoodenPlanksId && stack.Size == 8);
        // No log is left, so the same recipe has to fail now.
        await client.Send(new pCraftItemAction { RecipeId = recipe.Id });
        await client.Expect<pCraftingFailedEvent>();
    }
}
