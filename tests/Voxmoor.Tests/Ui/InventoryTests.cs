/*
 * Plays both sides of an inventory: UpdatePlayerInventorySlot brings what the server sends,
 * TryMove what the player touches. A first touch picks a slot and a second one may turn into a
 * request to move. The constructor hooks a substitute service so that requested moves land in
 * _moves, which the palette and the anvils from CreateAnvil share. xUnit creates the class anew
 * for each test, so that list starts empty, but it keeps growing within a test.
 */
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Module.Map.HUD.Hotbar.Model;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.MobInventory.Model;
using Voxmoor.Module.Map.Repair.Model;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.Ui;

/// <summary>What touches of slots ask of the server.</summary>
public sealed class InventoryTests
{
    private const int Size = 41;

    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly List<MoveItemsStack> _moves = [];
    private readonly Palette _palette;

    public InventoryTests()
    {
        // Asks for no move: Arg.Do makes NSubstitute run _moves.Add with the argument of each
        // later call. It must stand before the first touch, or that request would go unrecorded.
        _actions.MoveInventoryItemsAction(Arg.Do<MoveItemsStack>(_moves.Add));
        _palette = new Palette(_actions);
        _palette.Initialize(Size);
    }

    [Fact]
    public void TheSecondTouchMovesWhatTheFirstOnePicked()
    {
        _palette.Put(3, Things(1, 20));
        _palette.TryMove(_palette[3]);
        Assert.Empty(_moves);
        Assert.True(_palette[3].Selected);

        _palette.TryMove(_palette[7]);

        var move = Assert.Single(_moves);
        // No progress was set on the slot, so the whole stack of 20 goes.
        Assert.Equal((3, 7, 20), (move.SourceSlot, move.TargetSlot, move.ItemStack!.StackSize));
    }

    [Fact]
    public void OnlyAsMuchMovesAsThereIsRoomFor()
    {
        _palette.Put(0, Things(1, 20));
        _palette.Put(1, Things(1, 60));
        _palette.TryMove(_palette[0]);
        _palette.TryMove(_palette[1]);
        // The target holds 60 of the same things and takes 4 more up to 64, so 16 of the 20 stay
        // behind.
        Assert.Equal(4, _moves[0].ItemStack!.StackSize);
    }

    [Fact]
    public void APartOfAStackIsWholeItems()
    {
        // For every size and every number of items, the part that stands for the number gives that number back.
        for (var size = 2; size <= 64; size++)
        {
            for (var count = 1; count <= size; count++)
            {
                // A quotient like 1/3 has no exact float, so multiplying it by the size can end
                // just below the count. Simply cutting off the fraction would then lose an item.
                Assert.Equal(count,
                    new InventorySlot(0, InventoryType.Player) { ItemStack = Things(1, size), Progress = (float)count / size }.SelectedStackSize);
            }
        }

        // The counterpart: 0.59 of 10 is 5.9 and still gives 5, so rounding to the nearest number
        // would be wrong too.
        Assert.Equal(5, new InventorySlot(0, InventoryType.Player) { ItemStack = Things(1, 10), Progress = 0.59f }.SelectedStackSize);
    }

    [Fact]
    public void TouchingASlotTwiceOrTwoEmptyOnesAsksForNothing()
    {
        _palette.Put(3, Things(1, 20));
        _palette.TryMove(_palette[3]);
        _palette.TryMove(_palette[3]);
        Assert.False(_palette[3].Selected);
        _palette.TryMove(_palette[8]);
        _palette.TryMove(_palette[9]);
        Assert.Empty(_moves);
        // With two empty slots the pick just wanders from the first to the second.
        Assert.Equal((false, true), (_palette[8].Selected, _palette[9].Selected));
    }

    [Fact]
    public void WhatTheServerRepeatsStaysPicked()
    {
        _palette.Put(3, Things(1, 20));
        _palette.TryMove(_palette[3]);
        _palette.SetSlotProgress(_palette[3], 0.25f);
        // The same stack arrives again. Both the pick and the quarter chosen must outlive it,
        // which gives 20 * 0.25 = 5 below.
        _palette.Put(3, Things(1, 20));
        _palette.TryMove(_palette[7]);
        Assert.Equal((3, 7, 5), (_moves[0].SourceSlot, _moves[0].TargetSlot, _moves[0].ItemStack!.StackSize));
    }

    [Fact]
    public void WhatTheServerUnmarksIsNoLongerPicked()
    {
        // Two answers end a pick: a stack that differs from the known one, 19 instead of 20, and a
        // reset of the inventory.
        foreach (var answer in new Action[] { () => _palette.Put(3, Things(1, 19)), _palette.ResetInventory })
        {
            _palette.Put(3, Things(1, 20));
            _palette.TryMove(_palette[3]);
            answer();
            _palette.TryMove(_palette[7]);
            Assert.Empty(_moves);
            // With nothing picked, the touch before has picked slot 7 itself. This one unpicks it,
            // so that the next round starts without a pick.
            _palette.TryMove(_palette[7]);
        }
    }

    [Fact]
    public void NothingStaysDarkForASlotThatIsNoLongerPicked()
    {
        var bags = new MobInventory(Substitute.For<IProcessActionService>(), Substitute.For<IPlayer>());
        bags.Initialize(Size);
        bags.UpdatePlayerInventorySlot(12, Things(1, 20));
        // The stack is put in once, before the loop. That slot 12 turns dark again in the second
        // round shows that Clear takes away the shade and leaves the items.
        foreach (var end in new[] { bags.Clear, bags.ResetInventory })
        {
            bags.TryMove(bags.MobIconSlots.First());
            Assert.Equal([12], Dark());
            end();
            Assert.Empty(Dark());
        }

        IEnumerable<int> Dark() => bags.MainSlots.Where(slot => slot.IsShaded).Select(slot => slot.Index);
    }

    [Fact]
    public void WhatAnInputStandsForMayNotBeGatheredElsewhere()
    {
        var repair = CreateAnvil();
        // Slots 1 and 2 hold one kind, 3 and 4 another; the metadata is what tells them apart.
        foreach (var (slot, metadata) in new[] { (1, 1), (2, 1), (3, 2), (4, 2) })
            repair.UpdatePlayerInventorySlot(slot, Things((short)metadata, 3));
        var slots = repair.MainSlots.ToList();
        repair.TryMove(slots[1]);
        // Slot 1 now lends its stack to the ingredient input and is shaded for it.
        repair.TryMove(repair.RepairSlots[(int)RepairButtonType.Ingredient]);

        // Gathering the other kind does not concern the lent stack, so the input stays.
        repair.GroupSimilar(slots[3]);
        Assert.True(slots[1].IsShaded);
        // Slot 2 holds the lent kind. Gathering it would take the items the input stands for, so
        // the input is given up and its lender lit again.
        repair.GroupSimilar(slots[2]);
        Assert.False(slots[1].IsShaded);
        Assert.All(repair.RepairSlots, slot => Assert.True(slot.ItemStack.IsEmpty));
    }

    [Fact]
    public void AnInputIsLentUntilItIsPutBackOrElsewhere()
    {
        var repair = CreateAnvil();
        repair.UpdatePlayerInventorySlot(1, Things(1, 3));
        var (lender, free, input) = (repair.MainSlots.ElementAt(1), repair.MainSlots.ElementAt(5), repair.RepairSlots[(int)RepairButtonType.Source]);
        // The order matters, as _moves is not emptied between the rounds: putting the input back
        // on its lender asks for nothing, and putting it on a free slot brings the count to 1.
        foreach (var (end, moves) in new[] { (lender, 0), (free, 1) })
        {
            repair.TryMove(lender);
            repair.TryMove(input);
            repair.ResetInventory();
            // The input shows the 3 items while the lender still has them, merely shaded: nothing
            // has moved on the server. A reset must not break this loan.
            Assert.Equal((3, 3, true), (input.ItemStack.StackSize, lender.ItemStack.StackSize, lender.IsShaded));

            repair.TryMove(input);
            repair.TryMove(end);
            Assert.Equal((true, false, moves), (input.ItemStack.IsEmpty, lender.IsShaded, _moves.Count));
        }

        // The request names the lender, slot 1, as its source, since the input is no place the
        // server moved anything to.
        Assert.Equal((1, 5, 3), (_moves[0].SourceSlot, _moves[0].TargetSlot, _moves[0].ItemStack!.StackSize));
    }

    [Fact]
    public void OneSlotOfTheHotbarIsInHand()
    {
        var hotbar = new Hotbar(Substitute.For<IProcessActionService>());
        hotbar.SelectSlot(5);
        hotbar.SelectSlot(9);
        // Neither 9 nor -1 is taken as a slot, and both must leave the earlier choice alone
        // instead of clearing it.
        hotbar.SelectSlot(-1);
        Assert.Equal(5, hotbar.SelectedSlot);
        Assert.Equal([5], hotbar.Slots.Where(slot => slot.Selected).Select(slot => slot.Index));

        // New contents must not cost the slot its mark.
        hotbar.Update(5, Things(1, 3));
        Assert.True(hotbar.Slots[5].Selected);
    }

    private Repair CreateAnvil()
    {
        var repair = new Repair(Substitute.For<IAccount>(), Substitute.For<IItemStackFactory>(), _actions);
        repair.Initialize(Size);
        return repair;
    }

    /// <summary>
    /// Equal metadata makes stacks of the same kind. The size is cast to a byte, which holds the
    /// tests' sizes of up to 64.
    /// </summary>
    private ItemStack Things(short metadata, int size) => new(new SampleItem(), (byte)size, metadata, null, null, null);

    /// <summary>No entry in the table of all items, but not the empty one either.</summary>
    private sealed class SampleItem() : Item(-5);

    /// <summary>
    /// Gives the tests slots by index and a short name for the server's update. Slots are read
    /// directly, so OnSlotUpdated has nothing to do.
    /// </summary>
    private sealed class Palette(IProcessActionService service) : InventoryPalette(service)
    {
        public InventorySlot this[int index] => Slots[index];

        public void Put(int index, ItemStack stack) => UpdatePlayerInventorySlot(index, stack);

        protected override void OnSlotUpdated(InventorySlot slot)
        {
        }
    }
}
