using Voxmoor.Data;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Requests;

/// <summary>
/// Two players on one map swap things. Offers are checked against what is really in the inventories, when they are made and
/// again at the swap.
/// </summary>
internal static class TradeRequests
{
    public static ActionError? Trade(Session session, pTradeContract? contract)
    {
        if (contract == null || session.Player is not { } me)
            return ActionError.StaleClientData;
        if (!me.Room.Players.TryGetValue(contract.PartnerId, out var partner) || partner == me || partner.Account.RejectsTrading)
            return ActionError.UserNotFound;

        if (contract is { HasMyDecision: true, MyDecision: false })
        {
            Tell(me, partner, isRefusal: true);
            End(me, partner);
            return null;
        }
        if (me.Vitals.IsInBattle)
        {
            // Clients take the refusal itself for a mistake of theirs.
            me.Inform(new Line("ActionErrors/InBattleRestriction"));
            return ActionError.StaleClientData;
        }
        if (partner.Vitals.IsInBattle)
            return ActionError.StaleClientData;
        if (partner.Session.Trade is not { } his || his.PartnerId != me.Id)
        {
            // The partner hasn't invited this player, so the request is an invitation.
            if (partner.Session.Trade is { IsOpen: true })
                return ActionError.UserNotFound;
            session.Trade = new TradeSide(partner.Id);
            Tell(me, partner);
            return null;
        }
        var mine = session.Trade is { } known && known.PartnerId == partner.Id ? known : session.Trade = new TradeSide(partner.Id);
        mine.IsOpen = his.IsOpen = true;
        if (contract is { HasMyDecision: true, MyDecision: true })
        {
            // He must agree to what is on the table now, not to what was there before.
            if (!SameOffer(contract.PartnerItems, his.Offer) || !SameOffer(contract.MyItems, mine.Offer))
                return ActionError.StaleClientData;
            mine.Decision = true;
            if (his.Decision == true)
                return Swap(me, mine, partner, his);
        }
        else
        {
            var slots = contract.MyItems?.ItemStacks.Take(Limits.TradeSlots).Select(stack => stack.IsEmpty() ? Stacks.Empty() : stack.Clone()).ToList() ?? [];
            if (!Has(me, slots))
                return ActionError.StaleClientData;
            mine.Slots = slots;
            mine.Decision = his.Decision = null;
        }
        Tell(me, partner);
        return null;
    }

    private static bool SameOffer(pInventory? claimed, IEnumerable<pItemStack> offer) =>
        (claimed?.ItemStacks.Where(stack => !stack.IsEmpty()) ?? []).SequenceEqual(offer);

    private static bool Has(Player player, IEnumerable<pItemStack> offer) => offer
        .Where(stack => !stack.IsEmpty())
        .GroupBy(stack => stack.Item)
        .All(group => SlotsWith(player.Inventory, group.Key).Sum(slot => player.Inventory[slot].Size) >= group.Sum(stack => (long)stack.Size));

    /// <summary>Where this very item is, as worn and enchanted as it is.</summary>
    private static IEnumerable<int> SlotsWith(Inventory slots, pItem item) =>
        Enumerable.Range(0, Player.MainSlots).Where(slot => !slots[slot].IsEmpty() && slots[slot].Item.Equals(item));

    private static ActionError? Swap(Player me, TradeSide mine, Player partner, TradeSide his)
    {
        if (!Has(me, mine.Offer) || !Has(partner, his.Offer))
        {
            Tell(me, partner, isRefusal: true);
            End(me, partner);
            return ActionError.StaleClientData;
        }
        // Tried on copies first: nothing may end on the ground.
        if (!GiveAndTake(me, Copy(me), mine.Offer, his.Offer) || !GiveAndTake(partner, Copy(partner), his.Offer, mine.Offer))
        {
            End(me, partner);
            RequestTable.Refuse(partner.Session, new pMessage { Type = pMessage.Types.Type.TradeAction }, ActionError.NotEnoughInventorySpace);
            return ActionError.NotEnoughInventorySpace;
        }
        GiveAndTake(me, me.Inventory, mine.Offer, his.Offer);
        GiveAndTake(partner, partner.Inventory, his.Offer, mine.Offer);
        me.SendInventory();
        partner.SendInventory();
        Tell(me, partner);
        End(me, partner);
        return null;
    }

    private static Inventory Copy(Player player) => Inventory.Of(player.Inventory.ToMessage(), Player.Slots);

    /// <returns>Whether all that the player gets has found room.</returns>
    private static bool GiveAndTake(Player player, Inventory slots, IEnumerable<pItemStack> given, IEnumerable<pItemStack> taken)
    {
        Take(slots, given, player.HandSlot);
        return taken.All(stack => slots.Add(stack, 0, Player.MainSlots) == 0);
    }

    /// <remarks>
    /// An offer doesn't tell its slot. Among equal items those go whose stack is as large as the offer, then those that are least
    /// at hand: the backpack's before the hotbar's, and the held one last.
    /// </remarks>
    private static void Take(Inventory inventory, IEnumerable<pItemStack> offer, int handSlot)
    {
        foreach (var stack in offer)
        {
            var left = stack.Size;
            var slots = SlotsWith(inventory, stack.Item)
                .OrderByDescending(slot => inventory[slot].Size == stack.Size)
                .ThenByDescending(slot => inventory[slot].Size > stack.Size)
                .ThenBy(slot => slot == handSlot)
                .ThenBy(slot => slot < Limits.HotbarSlots);
            foreach (var slot in slots.ToList())
            {
                var taken = Math.Min(left, inventory[slot].Size);
                inventory.Reduce(slot, taken);
                left -= taken;
                if (left == 0)
                    break;
            }
        }
    }

    private static void End(Player me, Player partner)
    {
        me.Session.Trade = null;
        if (partner.Session.Trade?.PartnerId == me.Id)
            partner.Session.Trade = null;
    }

    /// <summary>Each side sees the trade from its own place.</summary>
    private static void Tell(Player source, Player partner, bool isRefusal = false)
    {
        foreach (var (to, other) in (ReadOnlySpan<(Player, Player)>)[(source, partner), (partner, source)])
        {
            var mine = to.Session.Trade?.PartnerId == other.Id ? to.Session.Trade : null;
            var his = other.Session.Trade?.PartnerId == to.Id ? other.Session.Trade : null;
            // Clients also refuse a trade that has just ended for want of room. The other one knows the true reason.
            if (to != source && mine == null && his == null)
                continue;
            var contract = new pTradeContract { PartnerId = other.Id, MyItems = Describe(mine), PartnerItems = Describe(his) };
            if ((to == source && isRefusal ? false : mine?.Decision) is { } decision)
                contract.MyDecision = decision;
            if ((to != source && isRefusal ? false : his?.Decision) is { } partnerDecision)
                contract.PartnerDecision = partnerDecision;
            to.Send(new pTradeEvent { SourcePlayer = new pPlayer { User = source.Session.Realm.People.Describe(source.Account) }, Contract = contract });
        }
    }

    private static pInventory Describe(TradeSide? side)
    {
        var slots = new pInventory();
        for (var i = 0; i < Limits.TradeSlots; i++)
            slots.ItemStacks.Add(side != null && i < side.Slots.Count ? side.Slots[i].Clone() : Stacks.Empty());
        return slots;
    }
}
