/*
 * Plays two players at random around one chest and checks after each step that the number of
 * marked emeralds in the world has not changed. The test builds its own land, hands out the
 * emeralds and then loops: Act tries one deed, the land ticks once, and the stacks in both
 * inventories, on the ground and in the chest are added up. Act returns the name of a deed that
 * succeeded or null, and the gathered names show at the end that each kind of deed worked at least
 * once. All of this is one job on the realm's loop, so the test drives the ticks itself.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Requests;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pInventoryType;

namespace Voxmoor.LocalServer.Tests;

public class MarkedThingsTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// Mark is stored in the Rgb of the emeralds and the sum goes by it alone, so other things that
    /// lie about, such as a dug up chest, don't count.
    /// </summary>
    private const int Mark = 77, Each = 100, Steps = 4000;

    private static readonly BlockPos Chest = new(64, 61, 64);

    /// <summary>Two players do all that moves things, at random.</summary>
    [Fact]
    public async Task WhateverTwoPlayersDoNoneIsLostOrGained()
    {
        await using var ann = await RawClient.LogInAsync(fixture.Server, "ann");
        await using var bob = await RawClient.LogInAsync(fixture.Server, "bob");
        var realm = fixture.Server.Realm;
        await realm.Loop.Ask(() =>
        {
            // The ground ends at y 60, so the cell of the chest at y 61 is the first free one
            // above it.
            var land = new Wilderness(realm, RoomKind.Survival, (_, _) => Chest.Y - 1);
            // The seed is fixed, so a failure at some step comes back at the same step.
            var (room, dice, sessions) = (land.Room, new Random(5), new[] { realm.Online[ann.Id], realm.Online[bob.Id] });
            foreach (var column in land.Columns)
                column.Ids.AsSpan().Replace((short)Ids.StoneId, (short)Ids.ObsidianId);
            foreach (var session in sessions)
            {
                Enter(room, session);
                session.Player!.Inventory[0] = Marked(60);
                // 60 and 40 make the 100 of each player, in two stacks that moves and sorting can
                // split and merge.
                session.Player.Inventory[1] = Marked(Each - 60);
            }

            var seen = new HashSet<string>();
            for (var step = 0; step < Steps; step++)
            {
                var me = dice.Next(2);
                var deed = Act(room, sessions[me], sessions[1 - me], dice);
                if (deed != null)
                    seen.Add(deed);
                land.Tick();
                // A thing may be in an inventory, on the ground or in the chest; without a chest
                // the last part is empty. Offers in an open trade are not added, so what is
                // offered has to stay in its owner's inventory until the swap.
                var there = sessions.SelectMany(session => session.Player!.Inventory.ToMessage().ItemStacks)
                    .Concat(room.Life.All.Values.OfType<DroppedItem>().Select(item => item.Stack))
                    .Concat(room.Containers.At(Chest)?.Slots.ToMessage().ItemStacks ?? []);
                Assert.True(there.Where(stack => stack.Item.Rgb == Mark).Sum(stack => stack.Size) == 2 * Each, $"Step {step}: {deed}");
            }
            // Four moves, pick, sort, offer, agree, swap, die, rise, return, build, dig and blow
            // up make 15. Whoever adds a deed to Act must raise this number.
            Assert.Equal(15, seen.Count);
            return 0;
        });
    }

    private static pItemStack Marked(int count) => new() { Size = count, Item = new pItem { Type = Ids.EmeraldId, Rgb = Mark } };

    private static void Enter(Room room, Session session)
    {
        session.LeaveMap();
        room.Join(session);
        room.Ready(session.Player!);
    }

    /// <summary>Returns what was done, or nothing when it was refused.</summary>
    private static string? Act(Room room, Session session, Session other, Random dice)
    {
        var player = session.Player!;
        // x is off by -2 to 2 and z by 1 or 2, so the player is near the chest but not in its
        // cell.
        player.Place = Place.On(Chest + (dice.Next(-2, 3), 0, dice.Next(1, 3)));
        // A part of up to 69 can be more than the slot holds, so refusals are tried as well as
        // moves.
        var (slot, target, part) = (dice.Next(6), dice.Next(6), dice.Next(1, 70));
        // When the guard of a case fails, the step ends in the default and does nothing. Death,
        // for example, needs a 10 and then one chance in five, about 57 times in 4000 steps.
        switch (dice.Next(14))
        {
            case 0:
                return Move(PlayerInv, PlayerInv);
            case 1:
                return Move(PlayerInv, ChunkInv);
            case 2:
                return Move(ChunkInv, PlayerInv);
            case 3:
                return Move(PlayerInv, DropInv);
            case 4 or 5:
                // A random key for each item makes MinBy a random choice; with nothing on the
                // ground it gives null and the step counts as refused.
                return room.Life.All.Values.OfType<DroppedItem>().MinBy(_ => dice.Next()) is { } item
                    ? Done("pick", ItemRequests.Pick(player, new pPickItemAction { EntityId = item.Id, ChunkPosition = item.Place.Chunk.ToMessage() }))
                    : null;
            case 6:
                // A move within the inventory that names no items asks for sorting.
                return Done("sort", MoveRequests.Move(player, new pMoveItemsAction { From = PlayerInv, To = PlayerInv }));
            case 7:
                return Trade(null);
            case 8 or 9:
                return Trade(true);
            case 10 when dice.Next(5) == 0:
                player.Vitals.Hurt(100, pDamageType.Fall);
                return "die";
            case 11:
                return Done("rise", room.Travel.Respawn(player, new pRespawnAction()));
            case 12 when dice.Next(3) == 0:
                Enter(room, session);
                return "return";
            case 13 when room.Chunks[Chest].Id == 0:
                room.Edits.Put(Chest, Ids.ChestId, 2, player.Id);
                room.Built(player, Chest, Ids.ChestId);
                return "build";
            case 13 when dice.Next(2) == 0:
                room.Dug(player, Chest, Ids.ChestId);
                return "dig";
            case 13:
                room.Explosions.Explode(Place.On(Chest.Up), 3, null);
                return "blow up";
            default:
                return null;
        }

        string? Move(pInventoryType from, pInventoryType to) => Done($"{from} to {to}", MoveRequests.Move(player, new pMoveItemsAction
        {
            From = from,
            SourceSlot = slot,
            To = to,
            TargetSlot = target,
            Items = new pItemStack { Size = part },
            ChunkPosition = Chest.Chunk.ToMessage(),
            EntityId = Chest.Index,
        }));

        string? Trade(bool? decision)
        {
            // An offer names part of one slot. A decision instead repeats both offers as they
            // stand now, each seen from this player's side, with an empty list where there is
            // none.
            var contract = new pTradeContract { PartnerId = other.Player!.Id, MyItems = new pInventory(), PartnerItems = new pInventory() };
            if (decision is { } yes)
            {
                contract.MyDecision = yes;
                contract.MyItems.ItemStacks.Add(session.Trade?.Offer ?? []);
                contract.PartnerItems.ItemStacks.Add(other.Trade?.Offer ?? []);
            }
            else
            {
                contract.MyItems.ItemStacks.Add(player.Inventory[slot].Of(part));
            }
            // Read before the request goes in, because the second agreement completes the trade
            // and the partner's decision may be gone afterwards.
            var isSecond = other.Trade?.Decision == true;
            return Done(decision == null ? "offer" : isSecond ? "swap" : "agree", TradeRequests.Trade(session, contract));
        }
    }

    private static string? Done(string deed, ActionError? refusal) => refusal == null ? deed : null;
}
