/*
 * Builds and digs on the client's map and compares it with the server's, cell by cell, in a small
 * yard around the player. EnterYard comes first, as it sets the two origins to which the other
 * methods add their offsets. Prepare then clears the yard, sets the supports and fills the hand;
 * Use, Tap and Dig act on the client. ExpectAgreement waits until Differences finds nothing, and
 * WhileDead runs the same actions while the server refuses them. Each test case has a game of its
 * own.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Map;
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.World;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Tools.Map;
using Xunit;
using Item = Voxmoor.Model.Map.Item.Item;

namespace Voxmoor.Tests.Program;

/// <summary>
/// What the client builds and digs at once is what the server has afterwards, also when it refuses. A refusal is an error in the
/// log, unless the player has died.
/// </summary>
public sealed class PlacingTests : IDisposable
{
    /// <summary>
    /// The number of cases into which the items are split. The item at index 6 belongs to share 2,
    /// since 6 % 4 is 2. AllShares and the filter both use this number, so that no item is left
    /// out.
    /// </summary>
    private const int Shares = 4;

    /// <summary>Blocks before the player, out of reach of each other, and the side of each that is built on.</summary>
    private static readonly (Vector3i At, int Id, CardinalDirections Side)[] Supports =
    [
        (new(-3, 0, 3), Ids.DirtWithGrassId, CardinalDirections.Top),
        (new(0, 0, 3), Ids.FarmlandId, CardinalDirections.Top),
        (new(3, 0, 3), Ids.SandId, CardinalDirections.Top),
        (new(-3, 2, -3), Ids.StoneId, CardinalDirections.North),
        (new(0, 3, -3), Ids.StoneId, CardinalDirections.Bottom),
        (new(3, 2, -3), Ids.StoneId, CardinalDirections.East),
    ];

    /// <summary>
    /// x and z run from -5 to 5 and y from 0 to 5, which makes 11 * 6 * 11 = 726 cells. They take
    /// in the supports and the cells built on, and a change outside them goes unnoticed.
    /// </summary>
    private static readonly Vector3i[] Yard =
        [.. from x in Enumerable.Range(-5, 11) from y in Enumerable.Range(0, 6) from z in Enumerable.Range(-5, 11) select new Vector3i(x, y, z)];

    /// <summary>
    /// Growth is off, because a plant that grew by itself would change cells that the test didn't
    /// touch.
    /// </summary>
    private readonly WholeGame _game = new(server: options => options with { HasGrowth = false });
    /// <summary>
    /// The same place in the client's coordinates and, below, in the server's; the two need not be
    /// equal. Offsets from it mean the same cell on both sides.
    /// </summary>
    private Vector3i _feet;
    private BlockPos _serverFeet;

    public static TheoryData<int> AllShares => [.. Enumerable.Range(0, Shares)];

    private IMap Map => _game.Get<IMap>();

    private IPlayerController Player => _game.Get<IPlayerController>();

    public void Dispose() => _game.Dispose();

    [Theory]
    [MemberData(nameof(AllShares))]
    public void EveryItemLeavesBothSidesWithTheSameCells(int share)
    {
        EnterYard();
        // Items that place no block have 0 here and are left out before the rest is shared out by
        // index.
        var items = BlockItems.AllItemIds.Where(id => BlockItems.PlacedBlock(id) != 0).Where((_, index) => index % Shares == share);
        foreach (var item in items.Select(id => Item.GetById(id)!))
        {
            // The last variant is the likeliest to be mistaken for a direction.
            var variant = (short)Enumerable.Range(0, item.SubItemsCount).LastOrDefault(value => item.IsValidInventoryMetadata((short)value));
            var what = $"{item.Id}:{variant} {item.GetName(variant)}";
            Prepare(item.Id, variant);
            // The refusal comes first, while the yard is empty: what the client put must vanish
            // again before the same blocks are put in earnest.
            WhileDead(Put, $"{what} refused");
            Put();
            ExpectAgreement($"{what} put");
            // From here on the blocks stand, so a refused tap or dig has to bring them back and
            // not just clear them away.
            WhileDead(() =>
            {
                foreach (var (at, _, side) in Supports)
                    Tap(at + side);
            }, $"{what} not used");
            WhileDead(() =>
            {
                foreach (var (at, _, side) in Supports)
                    Dig(at + side);
            }, $"{what} not dug");
            // Without its support a block may go too, so here the refusal may have to restore two
            // cells for each dig.
            WhileDead(() =>
            {
                foreach (var (at, _, _) in Supports)
                    Dig(at);
            }, $"{what} with its support not dug");
            // The first support is built on at its top, so this clicks the item's own block, which
            // may merge with it as slabs do.
            Use(Supports[0].At + Vector3i.Up, CardinalDirections.Top);
            ExpectAgreement($"{what} put on itself");
            // One block is dug directly; the others are left to lose their supports in the loop
            // that follows.
            Dig(Supports[1].At + Vector3i.Up);
            foreach (var (at, _, _) in Supports)
                Dig(at);
            ExpectAgreement($"{what} without its support");
        }
    }

    [Fact]
    public void WhatCouldNotBeDugHoldsWhatItHeld()
    {
        EnterYard();
        Vector3i[] holders = [new(-1, 0, 2), new(0, 0, 2), new(1, 0, 2)];
        _game.OnServer(player =>
        {
            var room = player.Room;
            foreach (var (at, id) in holders.Zip([Ids.SignId, Ids.FlowerPotId, Ids.CauldronId]))
            {
                // The stone is set before the holder, so that a sign, pot or cauldron has ground
                // to stand on; the second pass below digs this stone.
                room.Edits.Set(OnServer(at).Down, Ids.StoneId);
                room.Edits.Set(OnServer(at), id);
            }

            room.Containers.WriteSign(OnServer(holders[0]), "Hello");
            var pot = room.Containers.At(OnServer(holders[1]))!;
            pot.Slots[0] = Stacks.Make(Ids.CactusId);
            pot.Tell();
            var cauldron = (Cauldron)room.Containers.At(OnServer(holders[2]))!;
            cauldron.Liquid = new pItem { Rgb = 0xFF0000 };
            cauldron.Tell();
        });
        var shown = _game.Get<IChunkletsController>();
        _game.Until(AreFull, "what they hold");

        // The first pass digs the holders themselves, the second the stone beneath them, by which
        // the client must lose them as well.
        foreach (var step in new[] { Vector3i.Zero, Vector3i.Down })
        {
            WhileDead(() =>
            {
                foreach (var at in holders)
                    Dig(at + step);
                // The client must have dropped something at once. Without this check the wait
                // below would also pass if the digging had done nothing.
                Assert.False(AreFull());
            }, "what was not dug");
            _game.Until(AreFull, "what they held");
        }

        // Some servers leave out the item that isn't there.
        var pot = _game.OnServer(player => player.Room.Containers.At(OnServer(holders[1]))!.ToMessage());
        // A stack without an item must be read as an empty pot, and its entry must stay in the
        // client's table.
        pot.Inventory.ItemStacks[0] = new pItemStack();
        _game.OnServer(player => player.Send(new pBlockEntityUpdatedEvent { Entity = pot }));
        _game.Until(() => shown.FlowerPotsContent[_feet + holders[1]].IsEmpty, "the empty pot");

        // Looks at whether the three entries exist, not at what they say.
        bool AreFull() => shown.SignBlockText.ContainsKey(_feet + holders[0]) && shown.FlowerPotsContent.ContainsKey(_feet + holders[1])
            && shown.CauldronsInfos.ContainsKey(_feet + holders[2]);
    }

    [Fact]
    public void TwoSlabsMakeADoubleOneAndCostTwo()
    {
        EnterYard();
        Prepare(Ids.WoodSlabId, 2);
        var at = Supports[0].At;
        Use(at, CardinalDirections.Top);
        // The second slab is used on the first, one cell above the dirt, and must merge with it
        // there and not take the next cell.
        Use(at + Vector3i.Up, CardinalDirections.Top);
        ExpectAgreement("two slabs");

        // The merged block keeps the variant 2 of its slabs.
        Assert.Equal((Ids.DoubleWoodSlabId, 2), Cell(at + Vector3i.Up));
        // The hand started with 64, and 64 - 2 = 62 are left by the server's count.
        Assert.Equal(62, _game.OnServer(player => player.Hand.Size));
    }

    private void Put()
    {
        foreach (var (at, _, side) in Supports)
            Use(at, side);
    }

    /// <summary>The client doesn't know yet that its player has died, and all that it does is refused.</summary>
    private void WhileDead(Action act, string what)
    {
        SetHealth(0);
        act();
        // The agreement is awaited before the health comes back, or a request still on its way
        // would be granted.
        ExpectAgreement(what);
        SetHealth(20);
    }

    private void SetHealth(int health) => _game.OnServer(player => player.Vitals.Restore(new pPlayer { Health = health }));

    /// <summary>
    /// OnBlockActivated gives the position that changed, or null when the block doesn't react; then
    /// the server is told nothing. The position is sent as a chunk and a place within it.
    /// </summary>
    private void Tap(Vector3i at)
    {
        var cell = Map.GetBlockData(_feet + at);
        if (Map.GetBlock(cell.Id).OnBlockActivated(_feet + at, cell, CardinalDirections.North, "") is { } changed)
            _game.Get<IProcessActionService>().UseBlockAction(Chunk.ToLocalPosition(changed), Chunk.ToChunkPosition(changed));
    }

    private void EnterYard()
    {
        _game.Enter(MenuCard.Survival);
        // Both origins are read once, so the yard stays where it is even if the player moves
        // later.
        _feet = Player.Position3I;
        _serverFeet = _game.OnServer(player => player.Place.Block);
    }

    private void Prepare(short item, short variant)
    {
        _game.OnServer(player =>
        {
            // The list is a copy, because removing a being changes the collection that is being
            // walked.
            foreach (var being in player.Room.Life.All.Values.ToList())
                player.Room.Life.Remove(being);
            foreach (var at in Yard)
            {
                // For a cell that is no support, Find gives the default tuple with the id 0, which
                // is an empty cell. So one loop both clears the yard and builds the supports.
                var id = Array.Find(Supports, support => support.At == at).Id;
                // Cells that are already right are passed over, so just the remains of the last
                // item are edited.
                if (player.Room.Chunks[OnServer(at)] is var cell && (cell.Id != id || cell.Data != 0))
                    player.Room.Edits.Set(OnServer(at), id);
                if (at.Y == 0 && player.Room.Chunks[OnServer(at).Down].Id != Ids.StoneId)
                    player.Room.Edits.Set(OnServer(at).Down, Ids.StoneId);
            }

            player.Inventory[player.HandSlot] = Stacks.Make(item, 64, variant);
            player.SendInventory();
        });
        // Use takes whatever the client holds, so the new item must have arrived before the yard
        // is used.
        _game.Until(() => Player.IsHolding(item), $"item {item} in the hand");
        ExpectAgreement("an empty yard");
    }

    private void Use(Vector3i at, CardinalDirections side)
    {
        // An empty cell has no side to click, so nothing is done.
        if (Map.GetBlockData(_feet + at).IsEmpty)
            return;
        Player.CurrentItem.UseItem(
            side, _feet + at, EnumBlockHalf.Bottom, Map, _game.Get<IBlockDataFactory>(), Player, _game.Get<IBlocksProcessService>(), out _);
        // The server hears of a sign only when its editor is closed.
        if (Map.GetBlockData(_feet + at + side) is { Id: Ids.SignId or Ids.WallSignId } sign)
            Map.PutBlockData(sign.Id, sign.Metadata, _feet + at + side, sendEvent: true, notifyNeighbour: true);
    }

    private void Dig(Vector3i at)
    {
        // An earlier dig may have taken this block along, so an empty cell is passed over.
        if (Map.GetBlock(_feet + at) is { IsEmpty: false } block)
            block.BreakBlock(_feet + at, true);
    }

    private (int Id, int Data) Cell(Vector3i at) => (Map.GetBlockData(_feet + at).Id, Map.GetBlockData(_feet + at).Metadata);

    private BlockPos OnServer(Vector3i at) => _serverFeet + (at.X, at.Y, at.Z);

    private void ExpectAgreement(string what)
    {
        // Kept outside the condition, so that the differences of the last look are at hand for the
        // message when the time runs out.
        var differences = "";
        try
        {
            _game.Robot.Until(() => (differences = _game.OnServer(Differences)).Length == 0, what, 20);
        }
        catch (RobotException)
        {
            Assert.Fail($"{what}: {differences}");
        }

        // Equal cells are not enough: a refusal that was put right in time still shows up among
        // the problems.
        Assert.True(_game.Problems.Length == 0, $"{what}: {_game.Problems}");
    }

    /// <summary>
    /// While a block falls, its cells are still changing, so that counts as a difference of its
    /// own. The server's data go through ChunkPacker.Shown before they are compared, as what it
    /// stores need not be what the client has.
    /// </summary>
    private string Differences(LocalServer.Play.Players.Player player) => player.Room.Life.All.Values.Any(being => being is FallingBlock)
        ? "a block still falls"
        : string.Join("; ", from at in Yard
                            let there = player.Room.Chunks[OnServer(at)]
                            let server = (there.Id, Data: ChunkPacker.Shown(there.Id, there.Data))
                            where Cell(at) != server
                            select $"at {at} the client has {Cell(at)}, the server {server}");
}
