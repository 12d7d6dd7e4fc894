/*
 * Plays through a trade between two players on the real Trade model, with only the server actions
 * substituted. The constructor puts 20 apples into inventory slot 3 and asks user 5 to trade.
 * Moving takes two calls of TryMove: the first picks a slot, the second names the target. The
 * tests check what the offers show and which actions are sent.
 */
using Voxmoor.Data;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Trade.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tests.World;
using Xunit;

namespace Voxmoor.Tests.Models;

public class TradeTests
{
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly Trade _trade;
    private readonly InventorySlot _slot;

    public TradeTests()
    {
        var items = TestItems.Create(new TestWorld());
        _trade = new Trade(_actions, new ItemStackFactory());
        _trade.Initialize(41);
        _trade.UpdatePlayerInventorySlot(3, new ItemStack(items[Ids.AppleId], 20, null, null, null, null));
        _slot = _trade.MainSlots.ElementAt(3);
        _trade.SendTradingRequest(new User(new pUser { Id = 5 }));
        // Forgets the trading request, so that the tests see only the calls they cause themselves.
        _actions.ClearReceivedCalls();
    }

    [Fact]
    public void OffersShowWhatStaysInTheInventory()
    {
        _trade.TryMove(_slot);
        // The progress is the share of the stack to move: a quarter of 20 is 5. The inventory slot
        // keeps showing 20 and is only shaded.
        _trade.SetSlotProgress(_slot, 0.25f);
        _trade.TryMove(_trade.MyOfferItems[2]);
        Assert.Equal((5, 20, true), (_trade.MyOfferItems[2].ItemStack.StackSize, _slot.ItemStack.StackSize, _slot.IsShaded));

        // Moving the offer back onto its slot withdraws it and takes the shading away.
        _trade.TryMove(_trade.MyOfferItems[2]);
        _trade.TryMove(_slot);
        Assert.Equal((true, false), (_trade.MyOfferItems[2].ItemStack.IsEmpty, _slot.IsShaded));
        // One trading action for the offer and one for the withdrawal. The inventory itself is
        // never moved.
        _actions.ReceivedWithAnyArgs(2).SendTradingAction(null!);
        _actions.DidNotReceiveWithAnyArgs().MoveInventoryItemsAction(default);
    }

    [Fact]
    public void AStackIsOnOfferOnce()
    {
        // The second round offers the same stack at another place, which empties place 2 instead
        // of offering the apples twice.
        foreach (var place in new[] { 2, 5 })
        {
            _trade.TryMove(_slot);
            _trade.TryMove(_trade.MyOfferItems[place]);
        }

        Assert.Equal([5], _trade.MyOfferItems.Where(offer => !offer.ItemStack.IsEmpty).Select(offer => offer.Index));
        Assert.True(_slot.IsShaded);
    }

    [Fact]
    public void ItemsOfThePartnerStayWhereTheyAre()
    {
        _trade.UpdateTradeContract(new pTradeContract
        {
            PartnerItems = new pInventory { ItemStacks = { new pItemStack { Item = new pItem { Type = Ids.CoalId }, Size = 3 } } },
        });
        // A slot of the partner cannot be picked, so the next call has nothing to put down and no
        // action is sent.
        _trade.TryMove(_trade.PartnerOfferItems[0]);
        _trade.TryMove(_slot);
        Assert.Empty(_actions.ReceivedCalls());
        Assert.Equal(3, _trade.PartnerOfferItems[0].ItemStack.StackSize);
        _trade.Clear();
        Assert.True(_trade.PartnerOfferItems[0].ItemStack.IsEmpty);
        Assert.Null(_trade.Partner);
    }
}
